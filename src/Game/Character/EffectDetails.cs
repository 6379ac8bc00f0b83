namespace LarderLane;

/// <summary>A short burst of one particle system.</summary>
[CopiedWithOwner]
public sealed class EffectDetails
{
    public float duration = 0.3f;
    public Curve? scaleCurve;
    public ParticleSystem? curParticle;

    /// <summary>When the latest burst is over.</summary>
    internal float end;
}
