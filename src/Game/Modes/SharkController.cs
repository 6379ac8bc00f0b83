namespace LarderLane;

/// <summary>The shark that tows the runner.</summary>
public sealed partial class SharkController : Component, ISole<SharkController>
{
    public static SharkController? Instance => ISole<SharkController>.Find();

    /// <summary>How fast the leap at the beginning plays; the runner's clip keeps its time.</summary>
    public float AniSpeed = 1;

    /// <summary>From this frame on the runner's last clip plays at another speed.</summary>
    public float exitFrame = 75, exitSpeed = 0.75f;
    public bool changeExitAniSpeed;

    public void PlaySharkAnimation() { }                            // [Later] the leap
}
