namespace LarderLane;

/// <summary>Running along a wall.</summary>
public sealed partial class WallWalking : RunMode<WallWalking>
{
    /// <summary>Stores the wall to run on.</summary>
    public void SetData(SwipeDir dir, float height, float endZ) { }                                                                             // [Later]

    public Action<SwipeDir>? OnStartWall, OnJumpAheadStart, OnJumpAheadEnd, OnLeaveWall;

    public override IEnumerator Begin() => BackToRunning();         // [Later] the mode itself
}
