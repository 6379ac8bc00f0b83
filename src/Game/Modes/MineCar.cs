namespace LarderLane;

/// <summary>A ride in the mine cart.</summary>
public sealed partial class MineCar : CharacterAttachment<MineCar>
{
    public bool InMinCar;

    public override bool ShouldPauseInFlypack => false;

    public override IEnumerator Begain()
    {
        yield break;                                                // [Later] the power-up itself
    }
}
