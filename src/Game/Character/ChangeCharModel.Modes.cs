namespace LarderLane;

/// <summary>The lists that each special way of running exchanges, and those that plain running puts back.</summary>
partial class ChangeCharModel
{
    /// <summary>Back to running: 1 in super shoes, 2 on a water board.</summary>
    public void OnSwitchToRunning(int runID)
    {
        var (names, clips) = (animations!, defaultAnimations);
        TakeMoves(clips);
        TakeStumbles(clips);
        TakeHits(clips);
        if (runID == 1) names.RUN = SuperShoesAnimations.Run;
        if (runID == 2) names.RUN = WaterBoardAnimations.Run;
        names.SPEEDUPENDLESS = InitializeClips(clips.speedUpEndless);
        TakeUsualStumble();
    }

    public void FlypackOnFlyEndtoLanding() => animations!.JetpackLanding = jetpackAnimations.JetpackLanding;

    // nothing flies a saucer or swings on a sling
    public void OnSwitchSlingRun() { }
    public void OnSwitchUFOkRun() { }

    public void OnSwitchToPogostickJump() => TakeHighJump(pogostickClips);
    public void OnSwitchToMineBoundJump() => TakeHighJump(MineBoundJumpAnimations);

    void TakeHighJump(RunClips clips)
    {
        TakeLanes(clips);
        animations!.HANGTIME = clips.Hangtime;
        TakeUsualStumble();
    }

    public void OnSwitchToFlypack()
    {
        TakeLanes(jetpackAnimations);
        animations!.FLYUP = jetpackAnimations.FlyUp;
        animations.FLYDOWN = jetpackAnimations.FlyDown;
        TakeUsualStumble();
    }

    public void OnSwitchFallingRun()
    {
        TakeMoves(FallingRunAnimations);
        TakeStumbles(FallingRunAnimations);
        animations!.FALLING = FallingRunAnimations.Falling;
        animations.FALLINGLANDING = FallingRunAnimations.FallingLanding;
        TakeUsualStumble();
    }

    public void OnSwitchSharkRun()
    {
        var (names, clips) = (animations!, SharkRunAnimations);
        TakeMoves(clips);
        TakeCornerStumbles(clips);
        TakeHits(clips);
        names.SHARKSTART = clips.SharkStart;
        names.SHARKEND = clips.SharkEnd;
        names.SHARKEXIT = clips.SharkExit;
        names.STUMBLE_MIX = clips.StumbleMix;
    }

    public void OnSwitchMineCarRun()
    {
        var (names, clips) = (animations!, MineCarRunAnimations);
        TakeMoves(clips);
        TakeStumbles(clips);
        TakeHits(clips);
        names.SPEEDUPENDLESS = clips.SpeedUpEndLess;
        names.MINEFALLING = clips.MineFallWater;
        TakeUsualStumble();
    }

    public void OnSwitchToWaterBoard()
    {
        animations!.RUN = WaterBoardAnimations.Run;
        TakeUsualStumble();
    }

    // ---- lists that go together

    void TakeLanes(RunClips clips)
    {
        animations!.RUN = clips.Run;
        animations.DODGE_LEFT = clips.DodgeLeft;
        animations.DODGE_RIGHT = clips.DodgeRight;
    }

    void TakeMoves(RunClips clips)
    {
        TakeLanes(clips);
        animations!.JUMP = clips.Jump;
        animations.HANGTIME = clips.Hangtime;
        animations.LAND = clips.Landing;
        animations.ROLL = clips.Roll;
    }

    void TakeStumbles(RunClips clips)
    {
        TakeCornerStumbles(clips);
        animations!.STUMBLE = clips.Stumble;
        animations.STUMBLE_LEFT_SIDE = clips.StumbleLeftSide;
        animations.STUMBLE_RIGHT_SIDE = clips.StumbleRightSide;
    }

    void TakeCornerStumbles(RunClips clips)
    {
        animations!.STUMBLE_LEFT_CORNER = clips.StumbleLeftCorner;
        animations.STUMBLE_RIGHT_CORNER = clips.StumbleRightCorner;
        animations.STUMBLE_Death = clips.StumbleDeath;
    }

    void TakeHits(RunClips clips)
    {
        animations!.HIT_MID = clips.HitMid;
        animations.HIT_UPPER = clips.HitUpper;
        animations.HIT_LOWER = clips.HitLower;
        animations.HIT_MOVING = clips.HitMoving;
    }

    void TakeUsualStumble() => animations!.STUMBLE_MIX = InitializeClips(defaultAnimations.stumbleMix);
}
