namespace LarderLane;

/// <summary>The gift of the day.</summary>
public sealed partial class DailyLandingPopup
{
    /// <summary>Its reward is on the way to the counter.</summary>
    public static bool isInFly;       // [Later] the popup
}
