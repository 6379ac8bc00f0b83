namespace LarderLane;

/// <summary>The panel that offers a head start in the first seconds of a run.</summary>
public sealed class SlideinPowerupHelper : Component
{
    static readonly Scoped<SlideinPowerupHelper?> shown = new();
    public static SlideinPowerupHelper? instance => shown.Value;

    public void HidePowerups() { }                                  // [Later] the panel itself
}
