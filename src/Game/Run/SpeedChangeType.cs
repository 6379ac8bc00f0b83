namespace LarderLane;

/// <summary>Whether a speed zone sets the speed or adds to it.</summary>
public enum SpeedChangeType
{
    TargetSpeed, AddSpeed,
}
