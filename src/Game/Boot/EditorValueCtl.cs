namespace LarderLane;

/// <summary>Keeps the sound player's many log lines out unless somebody wants them.</summary>
public sealed class EditorValueCtl
{
    static readonly Scoped<bool> _show = new();
    public static bool showDebug_XAudioPlayer { get => _show.Value; set => _show.Value = value; }

    public static bool ShowDebug_xAudioPlayer(string text) => showDebug_XAudioPlayer || !text.Contains("XAudioPlayer");
}
