namespace LarderLane;

/// <summary>What a runner can be seen doing. Clips and their names are kept by it.</summary>
public enum Motion
{
    Run, BackRun, SuperRun, Jump, Hangtime, Land, Roll, DodgeLeft, DodgeRight, Grind, GetOn,
    StartWallRunLeft, WallRunLeft, EndWallRunLeft, StartWallRunRight, WallRunRight, EndWallRunRight,
    Stumble, StumbleLeftSide, StumbleRightSide, StumbleLeftCorner, StumbleRightCorner, StumbleMix, StumbleDeath,
    HitMid, HitUpper, HitLower, HitMoving, FallWater, DeathFire,
    Intro, GetCardBag, GetFoodBasket, SpeedUpEndless, SpeedDownEndless, TurboHeadstart,
    FlyUp, FlyDown, JetpackLanding, Falling, FallingLanding, MineFalling, SharkStart, SharkEnd, SharkExit, UFOStart, UFOAttack,
    CurvedRun, CurvedJump, CurvedFly, CurvedLand, CurvedHangTime, CurvedFlyToHang, CurvedRoll, CurvedSprint, CurvedRollToRun,
}
