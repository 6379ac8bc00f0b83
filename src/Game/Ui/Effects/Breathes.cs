namespace LarderLane;

/// <summary>Grows and shrinks a little all the time, to be noticed.</summary>
public sealed class Breathes : Component
{
    public float Depth = 0.03f, Speed = 4;

    protected override void LateUpdate() => Object.LocalScale = new(1 + Depth * MathF.Sin(Time.UnscaledNow * Speed));

    protected override void OnDisable() => Object.LocalScale = Vector3.One;
}
