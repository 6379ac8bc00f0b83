/*
 * Gives LoopSource a source for the revive clip, and on Play calls Duck with its own two times
 * after the base has played.
 */
namespace LarderLane;

/// <summary>The runner gets up again.</summary>
public sealed class ReviveLoop : LoopSource
{
    public AudioClip? reviveSound;
    public float reviveVolume = 1, reviveFadeUpTime = 2, revivePauseTime = 1;

    protected override AudioSource MakeSource() => new() { Clip = reviveSound, Volume = reviveVolume, SpatialBlend = 0.5f };

    public override void Play()
    {
        base.Play();
        Duck(reviveFadeUpTime, revivePauseTime);
    }
}
