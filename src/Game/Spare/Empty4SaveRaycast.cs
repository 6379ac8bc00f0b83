namespace LarderLane;

/// <summary>Keeps an otherwise empty object.</summary>
public sealed class Empty4SaveRaycast : Component
{
    protected override void Start() => Enabled = false;
}
