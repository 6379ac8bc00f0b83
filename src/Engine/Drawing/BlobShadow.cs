using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A soft round shadow on the ground below its object. It grows paler the higher the object is.</summary>
public sealed class BlobShadow : EffectRenderer
{
    const float VanishingHeight = 60, VanishingDistance = 260, AboveGround = 0.3f;

    static readonly Vector4 shade = new(0.17f, 0.14f, 0.3f, 0.45f);

    public float Size { get; set; } = 4;

    /// <summary>Height of the ground in the world; the object's own height when there is none.</summary>
    public float? Ground { get; set; }

    public override Bounds Bounds
    {
        get
        {
            var at = Place;
            return new(at - new Vector3(Size, 0, Size), at + new Vector3(Size, 0, Size));
        }
    }

    Vector3 Place => Transform.Position is var at && Ground is { } ground ? at with { Y = ground } : at;

    internal override void Collect(Effects into)
    {
        if (Vector3.DistanceSquared(Place, into.Eye) > VanishingDistance * VanishingDistance) return;
        float height = Transform.Position.Y - (Ground ?? Transform.Position.Y), left = 1 - Maths.Clamp01(height / VanishingHeight);
        into.AddBlob(Place + new Vector3(0, AboveGround, 0), Size * (0.7f + 0.3f * left), shade * (Vector4)Tint * new Vector4(1, 1, 1, left));
    }
}
