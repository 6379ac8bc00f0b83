namespace LarderLane;

/// <summary>A flash of white.</summary>
public sealed class CamFadePickup : IPickup
{
    public float fadeuptime = 0.4f, waittime = 0.2f, fadedowntime = 0.4f;

    public override void NotifyPickup(PickupParticles particles)
    {
        if (canPickup) CharacterCamera.Instance.Get<CameraCulling>()?.SetToAndThenBack(Color.White, fadeuptime, waittime, fadedowntime);
    }
}
