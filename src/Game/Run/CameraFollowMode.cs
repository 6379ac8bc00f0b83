namespace LarderLane;

/// <summary>How the run camera follows the runner.</summary>
public enum CameraFollowMode
{
    TunnelTransition, TopMenu, Normal, FlyUp, Flying, FlyDown, StairDown, StairUp, TransitionDown, TransitionUp, SpringUp,
    SpringDown, SpeedUp, SpeedDown, SpeedUpEndless, SpeedDownEndless, SpeedChangeEnd, WallUp, WallDown, Fighting,
    FinishLine, Overdrive, FallingUpTunnel, FallingUpTunnelEnd, FallingStart, FallingEnd, TimeLineToNormal,
}
