namespace LarderLane;

/// <summary>A ride in the mine cart.</summary>
public sealed partial class MineCar : CharacterAttachment<MineCar>
{
    public bool InMinCar;

    /// <summary>The cart rumbles while it is on the rails.</summary>
    public bool PlayMineRunSound = true;

    public event Action? OnMineCarStart, OnMineCarStop;

    public override bool ShouldPauseInFlypack => false;

    public override IEnumerator Begain()
    {
        yield break;                                                // [Later] the power-up itself
    }
}
