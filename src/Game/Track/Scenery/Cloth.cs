namespace LarderLane;

/// <summary>Something thin before the run camera, which colours all of its picture as long as it is there: shadows and sparks, too.</summary>
public sealed class Cloth : Component
{
    Color _color;

    public Color Color
    {
        set
        {
            _color = value;
            if (Object.IsActiveInHierarchy) Drawing.ScreenTint = value;
        }
    }

    protected override void OnEnable() => Drawing.ScreenTint = _color;
    protected override void OnDisable() => Drawing.ScreenTint = default;
}
