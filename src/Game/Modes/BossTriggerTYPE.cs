namespace LarderLane;

/// <summary>Marks for the guard on the track.</summary>
public enum BossTriggerTYPE
{
    None, Trigger_BigObs, Trigger_SmallObs, Trigger_boom, Trigger_Start, Trigger_End, Trigger_SpaceStart, Trigger_SpaceEnd,
    Trigger_UfoLaser,
}
