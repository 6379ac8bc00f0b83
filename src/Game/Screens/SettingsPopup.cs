namespace LarderLane;

/// <summary>The settings.</summary>
public sealed partial class SettingsPopup
{
    static readonly Scoped<bool> isInPause = new();
    public static bool IsInPause { get => isInPause.Value; set => isInPause.Value = value; }
}
