namespace LarderLane;

/// <summary>Lets an event of a clip start particles.</summary>
public sealed class AnimationEventDriver : Component
{
    public ParticleSystem? ps;

    public void PlayParticleSystem() => ps?.Play();
}
