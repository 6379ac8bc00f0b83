namespace LarderLane;

/// <summary>The sparks and sounds of what the runner picks up.</summary>
public sealed partial class PickupParticles : Component
{
    public void ResetCoinEFX() { }                                  // [Later] puts the coin burst back
    public void PickedupCoin(IPickup pickup, bool nosound) { }      // [Later]
    public void PickedupPowerUp(bool IsCardBag, bool isPlaySound) { }   // [Later]
}
