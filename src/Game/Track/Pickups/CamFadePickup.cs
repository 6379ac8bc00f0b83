namespace LarderLane;

/// <summary>A flash of white. Nobody can see what stands in it, so the road is free until a while after it, as behind a gate.</summary>
public sealed class CamFadePickup : IPickup
{
    const float SecondsToReact = 0.5f;

    public float fadeuptime = 0.4f, waittime = 0.2f, fadedowntime = 0.4f;

    public override void NotifyPickup(PickupParticles particles)
    {
        if (!canPickup) return;
        CharacterCamera.Instance.Get<CameraCulling>()?.SetToAndThenBack(Color.White, fadeuptime, waittime, fadedowntime);
        DelayInvoke.delayDo(ClearRoad, fadeuptime);
    }

    void ClearRoad()
    {
        float way = Game.Instance.currentSpeed * (waittime + fadedowntime + SecondsToReact);
        if (Game.Instance.IsInGame) TrackController.Instance.RemovePieceObstacles(Character.Instance.z + way, false);
    }
}
