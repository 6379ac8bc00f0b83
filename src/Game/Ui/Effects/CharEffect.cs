namespace LarderLane;

/// <summary>A puff at the runner's feet.</summary>
[CopiedWithOwner]
public sealed class CharEffect
{
    public Vector3 offsetFromChar;
    public ParticleSystem? ps;
}
