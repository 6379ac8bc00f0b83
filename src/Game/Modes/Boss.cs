namespace LarderLane;

/// <summary>The guard who runs after the player.</summary>
public sealed partial class Boss : Component, ISole<Boss>
{
    public static Boss? Instance => ISole<Boss>.Instance;
}
