namespace LarderLane;

/// <summary>Turns about one of its own axes.</summary>
public sealed class AutoRotate : Component
{
    public enum Axis { X, Y, Z }

    public Axis axis = Axis.Y;

    /// <summary>Degrees a second.</summary>
    public float angularSpeed = 100;
    public bool ignoreTimeScale;

    protected override void Update()
    {
        float angle = angularSpeed * (ignoreTimeScale ? Time.UnscaledDelta : Time.Delta);
        Transform.Rotate(axis switch { Axis.X => new(angle, 0, 0), Axis.Y => new(0, angle, 0), _ => new(0, 0, angle) });
    }
}
