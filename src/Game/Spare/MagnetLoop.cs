/*
 * Loops its clip on the source that LoopSource makes in Awake, and leaves the background music as
 * it is.
 */
namespace LarderLane;

/// <summary>The coin magnet.</summary>
public sealed class MagnetLoop : LoopSource
{
    public AudioClip? magnetLoop;
    public float magnetVolume = 0.4f, magnetMinPitch = 0.8f, magnetMaxPitch = 1.1f;

    protected override AudioSource MakeSource() => new() { Clip = magnetLoop, Volume = magnetVolume, Loop = true, SpatialBlend = 0.5f };

    public override void Play()
    {
        // Drawn anew before each start, so the sound begins at its new pitch.
        Source.Pitch = Rng.Looks.Range(magnetMinPitch, magnetMaxPitch);
        base.Play();
    }
}
