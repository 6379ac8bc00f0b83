namespace LarderLane;

/// <summary>What the ground answers to the runner's feet. The clips say when they touch it.</summary>
public sealed class Footsteps : Component
{
    const int DustOfStep = 3, DustOfLanding = 9;
    const float LoudnessOfLanding = 2;

    public AudioSource source = null!;
    public List<AudioClip> steps = [];
    public AudioClip? landing;
    public ParticleSystem dust = null!;

    int _latest;

    static bool IsHeard => Game.Instance is { IsInGame.Value: true, isDead: false };

    /// <summary>Never the same one twice in a row: that would sound like a machine.</summary>
    public void Step()
    {
        if (!IsHeard || !Character.Instance.IsGrounded) return;
        _latest = (_latest + Rng.Looks.Range(1, steps.Count)) % steps.Count;
        Touch(steps[_latest], 1, DustOfStep);
    }

    public void Land()
    {
        if (IsHeard) Touch(landing, LoudnessOfLanding, DustOfLanding);
    }

    void Touch(AudioClip? sound, float volume, int puffs)
    {
        if (LocalDB.soundOn) source.PlayOneShot(sound, volume);
        dust.Emit(puffs);
    }
}
