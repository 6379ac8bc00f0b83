namespace LarderLane;

/// <summary>Marks a place on the track for the guards.</summary>
public sealed class BossCtl : Component
{
    public static BossCtl? Instance;
}
