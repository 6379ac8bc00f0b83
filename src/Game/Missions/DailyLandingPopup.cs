namespace LarderLane;

/// <summary>The gift of the day.</summary>
public sealed partial class DailyLandingPopup
{
    static readonly Scoped<bool> flying = new();

    /// <summary>Its reward is on the way to the counter.</summary>
    public static bool isInFly { get => flying.Value; set => flying.Value = value; }       // [Later] the popup
}
