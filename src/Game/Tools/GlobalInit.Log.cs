namespace LarderLane;

public sealed partial class GlobalInit
{
    /// <summary>Nothing is logged before start-up has begun.</summary>
    public static bool showDebugUnEditor;

    public static void Log(string? text)
    {
        if (showDebugUnEditor) Engine.Log.Write(text ?? "");
    }

    public static void Log(object? value) => Log(value?.ToString());
    public static void Log(string? text, object? context) => Log(text);

    public static void LogError(string? text)
    {
        if (showDebugUnEditor) Engine.Log.Error(text ?? "");
    }

    public static void LogError(object? value) => LogError(value?.ToString());
    public static void LogError(string? text, object? context) => LogError(text);

    public static void LogWarning(string? text) { }

    /// <summary>The usual line for a fault that the game can live with.</summary>
    public static void LogCaught(string where, Exception fault) => LogError($"Catched:::{where}:::{fault.Message}\n{fault.StackTrace}");
}
