namespace LarderLane;

/// <summary>Lines of foam that spread and vanish with the spray that belongs to them.</summary>
public sealed class WakeLines : Component
{
    const float SecondsToSpread = 0.4f;

    public ParticleSystem spray = null!;
    float _spread;

    protected override void OnEnable() => _spread = 0;

    protected override void LateUpdate()
    {
        _spread = Maths.MoveTowards(_spread, spray.IsPlaying ? 1 : 0, Time.Delta / SecondsToSpread);
        Object.LocalScale = new(_spread, 1, _spread);
    }
}
