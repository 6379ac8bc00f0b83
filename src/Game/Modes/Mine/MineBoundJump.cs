namespace LarderLane;

/// <summary>The leap out of one mine cart into the next. Nobody steers, and it lasts until the runner sits again.</summary>
public sealed class MineBoundJump : PadJump<MineBoundJump>
{
    public Transform? EndTrans;
    public Action? OnMineBoundStart, OnMineBoundStop;

    protected override bool IgnoresSwipes => true;
    protected override float EndZ => EndTrans?.Position.Z ?? startPosition.Z + totalDistance;
    protected override float EndHeight => EndTrans?.Position.Y ?? startPosition.Y;

    /// <summary>However high he joined it, the arc ends in the next cart.</summary>
    protected override void FitArc(float share)
    {
        if (EndTrans != null) jumpDistance = (EndTrans.Position.Z - character.z) / (1 - share);
    }

    // who misses the next cart runs on instead of falling for ever
    protected override bool HasArrived => MineCar.Instance.InMinCar || character.Transform.Position.Y < EndHeight;

    public void SetBoundJumpData(float jumpHeight, float jumpDistance, float totalDistance, Vector3 startPosition, bool isOutCtl, float speed,
        MultipleSwipeDir endPos, Transform? endTrans)
    {
        EndTrans = endTrans;
        SetBoundJumpData(jumpHeight, jumpDistance, totalDistance, startPosition, isOutCtl, speed, endPos);
    }

    protected override void NotifyOnStart()
    {
        CharacterRendering.Instance.PlayMineMagnetEffect(false);
        if (character.characterModel.mineMeshCoinMagnet is { } magnet) magnet.Enabled = false;
        OnMineBoundStart?.Invoke();
    }

    protected override void NotifyOnStop()
    {
        OnMineBoundStop?.Invoke();
        character.ResetCharPosByX();
    }
}
