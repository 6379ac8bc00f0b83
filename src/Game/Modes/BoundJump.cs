namespace LarderLane;

/// <summary>The long jump off a trampoline.</summary>
public sealed partial class BoundJump : RunMode<BoundJump>
{
    /// <summary>Stores the next jump.</summary>
    public void SetBoundJumpData(float jumpHeight, float jumpDistance, float totalDistance, Vector3 position, bool isoutCtl, float Curspeed,
        MultipleSwipeDir swipedir) { }   // [Later]

    public Action? OnStart, OnStop;

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
