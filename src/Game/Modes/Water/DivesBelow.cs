namespace LarderLane;

/// <summary>A swimmer in the middle lane goes below whatever stands there, instead of through it.</summary>
public sealed class DivesBelow : Component
{
    const float Sight = 54, Length = 24, Depth = 16, Speed = 70, AboveAll = 60;

    /// <summary>Where the last thing is behind it.</summary>
    float _freeFrom;
    float _depth;

    protected override void OnEnable() => _freeFrom = 0;

    protected override void Update()
    {
        float z = Transform.Position.Z;
        if (Character.ColliderBelow(new(0, AboveAll, z + Sight)) is { Object.Tag: not Tags.Ground }) _freeFrom = z + Sight + Length;
        float before = _depth;
        _depth = Maths.MoveTowards(_depth, z < _freeFrom ? Depth : 0, Speed * Time.Delta);
        Transform.LocalPosition -= new Vector3(0, _depth - before, 0);
    }
}
