namespace LarderLane;

/// <summary>The lists that each special way of running exchanges, and those that plain running puts back.</summary>
partial class ChangeCharModel
{
    /// <summary>Back to running: 1 in super shoes, 2 on a water board.</summary>
    public void OnSwitchToRunning(int runID)
    {
        var (names, clips) = (animations!, defaultAnimations);
        names.RUN = runID switch { 1 => SuperShoesAnimations.Run, 2 => WaterBoardAnimations.Run, _ => clips.Run };
        names.JUMP = clips.Jump;
        names.ROLL = clips.Roll;
        names.HANGTIME = clips.Hangtime;
        names.LAND = clips.Landing;
        names.DODGE_LEFT = clips.DodgeLeft;
        names.DODGE_RIGHT = clips.DodgeRight;
        names.STUMBLE = clips.Stumble;
        names.STUMBLE_LEFT_CORNER = clips.StumbleLeftCorner;
        names.STUMBLE_RIGHT_CORNER = clips.StumbleRightCorner;
        names.STUMBLE_LEFT_SIDE = clips.StumbleLeftSide;
        names.STUMBLE_RIGHT_SIDE = clips.StumbleRightSide;
        names.STUMBLE_Death = clips.StumbleDeath;
        names.HIT_MID = InitializeClips(clips.hitMid);
        names.HIT_UPPER = InitializeClips(clips.hitUpper);
        names.HIT_LOWER = InitializeClips(clips.hitLower);
        names.HIT_MOVING = InitializeClips(clips.hitMoving);
        names.SPEEDUPENDLESS = InitializeClips(clips.speedUpEndless);
        names.STUMBLE_MIX = InitializeClips(clips.stumbleMix);
    }

    public void FlypackOnFlyEndtoLanding() => animations!.JetpackLanding = jetpackAnimations.JetpackLanding;

    // nothing flies a saucer or swings on a sling
    public void OnSwitchSlingRun() { }
    public void OnSwitchUFOkRun() { }

    public void OnSwitchToPogostickJump()
    {
        var (names, clips) = (animations!, pogostickClips);
        names.RUN = clips.Run;
        names.DODGE_LEFT = clips.DodgeLeft;
        names.DODGE_RIGHT = clips.DodgeRight;
        names.HANGTIME = clips.Hangtime;
        names.STUMBLE_MIX = InitializeClips(defaultAnimations.stumbleMix);
    }

    public void OnSwitchToMineBoundJump()
    {
        var (names, clips) = (animations!, MineBoundJumpAnimations);
        names.RUN = clips.Run;
        names.DODGE_LEFT = clips.DodgeLeft;
        names.DODGE_RIGHT = clips.DodgeRight;
        names.HANGTIME = clips.Hangtime;
        names.STUMBLE_MIX = InitializeClips(defaultAnimations.stumbleMix);
    }

    public void OnSwitchToFlypack()
    {
        var (names, clips) = (animations!, jetpackAnimations);
        names.RUN = clips.Run;
        names.FLYUP = clips.FlyUp;
        names.FLYDOWN = clips.FlyDown;
        names.DODGE_LEFT = clips.DodgeLeft;
        names.DODGE_RIGHT = clips.DodgeRight;
        names.STUMBLE_MIX = InitializeClips(defaultAnimations.stumbleMix);
    }

    public void OnSwitchFallingRun()
    {
        var (names, clips) = (animations!, FallingRunAnimations);
        names.RUN = clips.Run;
        names.DODGE_LEFT = clips.DodgeLeft;
        names.DODGE_RIGHT = clips.DodgeRight;
        names.HANGTIME = clips.Hangtime;
        names.JUMP = clips.Jump;
        names.ROLL = clips.Roll;
        names.FALLING = clips.Falling;
        names.FALLINGLANDING = clips.FallingLanding;
        names.LAND = clips.Landing;
        names.STUMBLE = clips.Stumble;
        names.STUMBLE_LEFT_SIDE = clips.StumbleLeftSide;
        names.STUMBLE_RIGHT_SIDE = clips.StumbleRightSide;
        names.STUMBLE_LEFT_CORNER = clips.StumbleLeftCorner;
        names.STUMBLE_RIGHT_CORNER = clips.StumbleRightCorner;
        names.STUMBLE_Death = clips.StumbleDeath;
        names.STUMBLE_MIX = InitializeClips(defaultAnimations.stumbleMix);
    }

    public void OnSwitchSharkRun()
    {
        var (names, clips) = (animations!, SharkRunAnimations);
        names.RUN = clips.Run;
        names.DODGE_LEFT = clips.DodgeLeft;
        names.DODGE_RIGHT = clips.DodgeRight;
        names.HANGTIME = clips.Hangtime;
        names.JUMP = clips.Jump;
        names.ROLL = clips.Roll;
        names.LAND = clips.Landing;
        names.SHARKSTART = clips.SharkStart;
        names.SHARKEND = clips.SharkEnd;
        names.SHARKEXIT = clips.SharkExit;
        names.STUMBLE_MIX = clips.StumbleMix;
        names.STUMBLE_LEFT_CORNER = clips.StumbleLeftCorner;
        names.STUMBLE_RIGHT_CORNER = clips.StumbleRightCorner;
        names.STUMBLE_Death = clips.StumbleDeath;
        names.HIT_MID = clips.HitMid;
        names.HIT_LOWER = clips.HitLower;
        names.HIT_MOVING = clips.HitMoving;
        names.HIT_UPPER = clips.HitUpper;
    }

    public void OnSwitchMineCarRun()
    {
        var (names, clips) = (animations!, MineCarRunAnimations);
        names.RUN = clips.Run;
        names.DODGE_LEFT = clips.DodgeLeft;
        names.DODGE_RIGHT = clips.DodgeRight;
        names.HANGTIME = clips.Hangtime;
        names.JUMP = clips.Jump;
        names.ROLL = clips.Roll;
        names.LAND = clips.Landing;
        names.STUMBLE = clips.Stumble;
        names.STUMBLE_LEFT_SIDE = clips.StumbleLeftSide;
        names.STUMBLE_RIGHT_SIDE = clips.StumbleRightSide;
        names.STUMBLE_LEFT_CORNER = clips.StumbleLeftCorner;
        names.STUMBLE_RIGHT_CORNER = clips.StumbleRightCorner;
        names.STUMBLE_Death = clips.StumbleDeath;
        names.HIT_MID = clips.HitMid;
        names.HIT_LOWER = clips.HitLower;
        names.HIT_MOVING = clips.HitMoving;
        names.HIT_UPPER = clips.HitUpper;
        names.SPEEDUPENDLESS = clips.SpeedUpEndLess;
        names.MINEFALLING = clips.MineFallWater;
        names.STUMBLE_MIX = InitializeClips(defaultAnimations.stumbleMix);
    }

    public void OnSwitchToWaterBoard()
    {
        var (names, clips) = (animations!, WaterBoardAnimations);
        names.RUN = clips.Run;
        names.STUMBLE_MIX = InitializeClips(defaultAnimations.stumbleMix);
    }
}
