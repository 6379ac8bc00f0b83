using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Turns an object by its own momentum, slowing down little by little.</summary>
public sealed class FreeSpin : Component
{
    /// <summary>Radians a second about the world's axes.</summary>
    public Vector3 AngularVelocity { get; set; }

    /// <summary>The share of its speed that it loses in a second.</summary>
    public float Drag { get; set; } = 0.05f;

    protected internal override void FixedUpdate()
    {
        float speed = AngularVelocity.Length();
        if (speed < 1e-4f) return;
        Transform.Rotation = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(AngularVelocity / speed, speed * Time.FixedDelta) * Transform.Rotation);
        AngularVelocity *= MathF.Max(0, 1 - Drag * Time.FixedDelta);
    }
}
