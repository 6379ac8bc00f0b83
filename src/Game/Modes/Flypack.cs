namespace LarderLane;

/// <summary>Flying with the jetpack.</summary>
public sealed partial class Flypack : RunMode<Flypack>
{
    public bool headStart, activateHeadstart, isActive, IsInLanding;
    public PropType powerType;
    public float characterChangeTrackLength = 30;
    public InAirCoinsManager? coinsManager;

    public void EndFly() { }                                        // [Later] ends the flight at once

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
