namespace LarderLane;

/// <summary>The settings.</summary>
public sealed partial class SettingsPopup
{
    static readonly Scoped<bool> isInPause = new(), isInGameOver = new();

    /// <summary>The pause popup is open.</summary>
    public static bool IsInPause { get => isInPause.Value; set => isInPause.Value = value; }

    /// <summary>The result of a run is shown.</summary>
    public static bool IsInGameOver { get => isInGameOver.Value; set => isInGameOver.Value = value; }
}
