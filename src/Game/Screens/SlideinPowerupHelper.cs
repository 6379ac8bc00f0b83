namespace LarderLane;

/// <summary>The panel that offers a head start in the first seconds of a run.</summary>
public sealed class SlideinPowerupHelper : Component, ISole<SlideinPowerupHelper>
{
    public static SlideinPowerupHelper? instance => ISole<SlideinPowerupHelper>.Instance;

    public void HidePowerups() { }                                  // [Later] the panel itself
}
