namespace LarderLane;

/// <summary>A flame that grows and shrinks along its length, never quite the same way.</summary>
public sealed class Flicker : Component
{
    protected override void LateUpdate()
    {
        float t = Time.Now;
        Transform.LocalScale = new(1, 1 + 0.06f * MathF.Sin(t * 23), 0.85f + 0.1f * MathF.Sin(t * 9) + 0.05f * MathF.Sin(t * 31));
    }
}
