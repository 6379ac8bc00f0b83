/*
 * Gives LoopSource a source for the unlock clip, and on Play calls Duck with its own two times
 * after the base has played.
 */
namespace LarderLane;

/// <summary>Something has been unlocked.</summary>
public sealed class UnlockSound : LoopSource
{
    public AudioClip? unlockSound;
    public float unlockSoundVolume = 1, fadeUpTime = 4, pauseTime = 3;

    protected override AudioSource MakeSource() => new() { Clip = unlockSound, Volume = unlockSoundVolume, SpatialBlend = 0.5f };

    public override void Play()
    {
        base.Play();
        Duck(fadeUpTime, pauseTime);
    }
}
