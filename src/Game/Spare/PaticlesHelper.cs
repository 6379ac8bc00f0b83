namespace LarderLane;

/// <summary>All particles below an object at once.</summary>
public sealed class PaticlesHelper : Component
{
    public List<ParticleSystem> particles = [];
    public List<float> constants = [];

    protected override void Awake()
    {
        particles = Object.GetAllInChildren<ParticleSystem>();
        constants = particles.ConvertAll(static system => system.Emission);
    }

    public void Play() => particles.ForEach(static system => system.Play());
    public void Stop() => particles.ForEach(static system => system.Stop());

    /// <summary>As many particles a second as the share says.</summary>
    public void SetEmission(float share)
    {
        for (int i = 0; i < particles.Count; i++) particles[i].Emission = constants[i] * share;
    }

    public void SetEmission() => SetEmission(1);
}
