namespace LarderLane;

/// <summary>Higher jumps.</summary>
public sealed partial class SuperShoes : CharacterAttachment<SuperShoes>
{
    public bool IsActive { get; private set; }

    public void StopUse() => IsActive = false;                      // [Later] takes the shoes off

    public event Action? OnSwitchToSuperShoes, SuperShoesOnStop;

    public override bool ShouldPauseInFlypack => true;

    public override IEnumerator Begain()
    {
        yield break;                                                // [Later] the power-up itself
    }
}
