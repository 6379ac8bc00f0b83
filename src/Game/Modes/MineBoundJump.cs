namespace LarderLane;

/// <summary>The long jump of the mine cart.</summary>
public sealed partial class MineBoundJump : RunMode<MineBoundJump>
{
    /// <summary>Stores the next jump.</summary>
    public void SetBoundJumpData(float jumpHeight, float jumpDistance, float totalDistance, Vector3 position, bool isoutCtl, float Curspeed,
        MultipleSwipeDir swipedir, Transform? endTrans) { }   // [Later]

    public Action? OnMineBoundStart, OnMineBoundStop;

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
