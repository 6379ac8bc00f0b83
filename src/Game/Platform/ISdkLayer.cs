namespace LarderLane;

/// <summary>
/// What stands behind <see cref="LumoSdk"/>: calls by name, and answers that may come later as messages to <see cref="LumoSdkListener"/>.
/// </summary>
interface ISdkLayer
{
    object? Call(string method, params ReadOnlySpan<object?> arguments);
}
