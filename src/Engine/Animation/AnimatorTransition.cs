namespace LarderLane.Engine;

/// <summary>
/// Goes to a state when a parameter has a value. With <see cref="From"/> only from there, whenever it holds; without, from anywhere
/// at the moment when the parameter is set.
/// </summary>
public sealed record AnimatorTransition(string Parameter, float Value, string To)
{
    public AnimatorTransition(string parameter, bool value, string to) : this(parameter, value ? 1 : 0, to) { }

    public string? From { get; init; }
}
