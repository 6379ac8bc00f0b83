namespace LarderLane;

/// <summary>The high jump off a spring.</summary>
public sealed partial class SpringJump : RunMode<SpringJump>
{
    public PropType powerType;
    public bool willShowPickup, isActive;
    public JumpCoinsManager? coinsManager;

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
