namespace LarderLane;

/// <summary>What the runner's moves look like in each special way of running.</summary>
partial class ChangeCharModel
{
    /// <summary>Back to running: 1 in super shoes, 2 on a water board.</summary>
    public void OnSwitchToRunning(int runID)
    {
        animations!.Take(defaultAnimations, AnimationClipLists.OfRunning);
        if (runID == 1) animations.Take(SuperShoesAnimations);
        if (runID == 2) animations.Take(WaterBoardAnimations);
    }

    public void OnSwitchToPogostickJump() => Ride(pogostickClips);
    public void OnSwitchToMineBoundJump() => Ride(MineBoundJumpAnimations);
    public void OnSwitchToFlypack() => Ride(jetpackAnimations);
    public void FlypackOnFlyEndtoLanding() => animations!.Take(jetpackAnimations, Motion.JetpackLanding);
    public void OnSwitchFallingRun() => Ride(FallingRunAnimations);
    public void OnSwitchSharkRun() => Ride(SharkRunAnimations);
    public void OnSwitchMineCarRun() => Ride(MineCarRunAnimations);
    public void OnSwitchToWaterBoard() => Ride(WaterBoardAnimations);

    // nothing flies a saucer or swings on a sling
    public void OnSwitchSlingRun() { }
    public void OnSwitchUFOkRun() { }

    void Ride(RunClips clips)
    {
        animations!.Take(defaultAnimations, Motion.StumbleMix);
        animations.Take(clips);
    }
}
