namespace LarderLane;

/// <summary>Keeps an effect with a bone of the runner. Height and way ahead follow at once; sideways it lags softly.</summary>
public sealed class ParticleFollow : Component
{
    public Transform? Target;
    public float TweenTime = 0.05f, tweenVelocity;
    public Vector3 offset;

    /// <summary>It begins where it belongs; where it was last may be another lane.</summary>
    protected override void OnEnable()
    {
        tweenVelocity = 0;
        if (Target != null) Transform.Position = Target.Position + offset;
    }

    protected override void OnDisable() => tweenVelocity = 0;

    protected override void LateUpdate()
    {
        if (Target == null) return;
        var to = Target.Position + offset;
        float from = Transform.Position.X;
        float x = Maths.SmoothDamp(from, Target.Position.X, ref tweenVelocity, TweenTime, Time.Delta);
        if (float.IsNaN(x)) (x, tweenVelocity) = (from, 0);
        Transform.Position = to with { X = x };
    }
}
