namespace LarderLane;

/// <summary>Switches particles on and off at frames of clips.</summary>
public sealed class KeyframeParticleSystems : Component
{
    public ClipPlayer? targetAnimation;
    public List<ParticleSystem> targetParticleSystems = [];
    public List<KeyFrameBase> keyframes = [];
    float[] _emission = [];

    protected override void Start()
    {
        _emission = [.. targetParticleSystems.Select(static system => system.Emission)];
        for (int i = 0; i < keyframes.Count; i++)
            if (keyframes[i].TimeIn(targetAnimation) is { } time)
                Globals.TryAddAnimationEvent(targetAnimation!, keyframes[i].clip, time, nameof(DoKeyframeAnimation), i);
    }

    public void DoKeyframeAnimation(int index)
    {
        for (int i = 0; i < targetParticleSystems.Count; i++) targetParticleSystems[i].Emission = keyframes[index].state ? _emission[i] : 0;
    }
}
