namespace LarderLane;

/// <summary>Keeps the sound player's many log lines out unless somebody wants them.</summary>
public sealed class EditorValueCtl
{
    public static bool showDebug_XAudioPlayer;

    public static bool ShowDebug_xAudioPlayer(string text) => showDebug_XAudioPlayer || !text.Contains("XAudioPlayer");
}
