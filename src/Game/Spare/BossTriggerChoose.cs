namespace LarderLane;

/// <summary>What lies ahead of the guards, lane by lane.</summary>
[CopiedWithOwner]
public sealed class BossTriggerChoose
{
    public bool right, mid, left;
    public BossTriggerTYPE right_curobstacle, mid_curobstacle, left_curobstacle;
}

/// <summary>What the guards meet in a lane. A file of its own would have the name of <see cref="BossTriggerType"/> on some disks.</summary>
public enum BossTriggerTYPE
{
    None, Trigger_BigObs, Trigger_SmallObs, Trigger_boom, Trigger_Start, Trigger_End, Trigger_SpaceStart, Trigger_SpaceEnd, Trigger_UfoLaser,
}
