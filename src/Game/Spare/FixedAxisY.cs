namespace LarderLane;

/// <summary>Keeps the turn it began with, whatever its parent does.</summary>
public sealed class FixedAxisY : Component
{
    Quaternion origiinRotate;

    protected override void Start() => origiinRotate = Transform.Rotation;
    protected override void Update() => Transform.Rotation = origiinRotate;
}
