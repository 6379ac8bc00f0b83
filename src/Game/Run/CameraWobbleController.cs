namespace LarderLane;

/// <summary>Turns the run camera's look a little for a moment.</summary>
public sealed class CameraWobbleController : Component
{
    public float AnimationTime = 1, WobbleIntensity = 1, WobbleLength = 0.5f;
    public Curve WobbleX_AC = Curve.Constant(0), WobbleY_AC = Curve.Constant(0);

    public void Wobble() => AnimationTime = 0;

    /// <summary>Angles in degrees.</summary>
    public Vector3 UpdateWobbleController()
    {
        float t = AnimationTime;
        AnimationTime = MathF.Min(t + Time.Delta / WobbleLength, 1);
        return new Vector3(-WobbleX_AC.Evaluate(t), WobbleY_AC.Evaluate(t), 0) * WobbleIntensity;
    }
}
