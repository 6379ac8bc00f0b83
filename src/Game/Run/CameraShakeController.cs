namespace LarderLane;

/// <summary>Shakes the run camera after hits and in falls. Its curves end at 0, or the camera would stay displaced.</summary>
public sealed class CameraShakeController : Component
{
    /// <summary>Place in the shake, 1 at rest.</summary>
    public float AnimationTime = 1, FallingAnimationTime = 1;
    public float ShakeIntensity = 1, FallingShakeIntensity = 1;

    /// <summary>Seconds.</summary>
    public float ShakeLength = 0.5f, FallingShakeLength = 0.5f;
    public Curve ShakeX_AC = Curve.Constant(0), FallingShakeX_AC = Curve.Constant(0), FallingShakeY_AC = Curve.Constant(0),
        FallingShakeZ_AC = Curve.Constant(0);

    public void Shake() => AnimationTime = 0;
    public void StopShake() => AnimationTime = 1;
    public void FallingShake() => FallingAnimationTime = 0;
    public void StopFallingShake() => FallingAnimationTime = 1;

    public Vector3 UpdateShakeController()
    {
        var offset = new Vector3(ShakeX_AC.Evaluate(AnimationTime), 0, 0) * ShakeIntensity;
        AnimationTime = MathF.Min(AnimationTime + Time.Delta / ShakeLength, 1);
        return offset;
    }

    public Vector3 UpdateFallingShakeController()
    {
        float t = FallingAnimationTime;
        FallingAnimationTime = MathF.Min(t + Time.Delta / FallingShakeLength, 1);
        return new Vector3(FallingShakeX_AC.Evaluate(t), FallingShakeY_AC.Evaluate(t), FallingShakeZ_AC.Evaluate(t)) * FallingShakeIntensity;
    }
}
