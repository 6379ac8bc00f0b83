using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A soft round shadow on the ground below its object.</summary>
public sealed class BlobShadow : Renderer
{
    public float Size { get; set; } = 4;

    /// <summary>Height of the ground in the world; the object's own height when there is none.</summary>
    public float? Ground { get; set; }

    public override Bounds Bounds => new(Transform.Position - new Vector3(Size, 0, Size), Transform.Position + new Vector3(Size, 0, Size));
}
