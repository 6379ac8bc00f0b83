namespace LarderLane;

/// <summary>Lays a blob shadow on whatever is below: it shows where a jump will end.</summary>
public sealed class GroundShadow : Component
{
    const float Reach = 300;

    static readonly int ground = Engine.Layers.Mask(Layers.Default, Layers.Obstacle);

    BlobShadow? _blob;

    protected override void LateUpdate()
    {
        _blob ??= Get<BlobShadow>()!;
        var from = Transform.Position + Vector3.UnitY;
        _blob.Ground = Physics.Raycast(from, -Vector3.UnitY, Reach, out var hit, ground) ? hit.Point.Y : null;
    }
}
