/*
 * Only hands its clip, volume, pause and fade to Jingle; SoundManager picks it as current sound
 * for LoopType.unlock.
 */
namespace LarderLane;

/// <summary>Something has been unlocked.</summary>
public sealed class UnlockSound : Jingle
{
    public AudioClip? unlockSound;
    public float unlockSoundVolume = 1, fadeUpTime = 4, pauseTime = 3;

    protected override (AudioClip? Clip, float Volume) Tune => (unlockSound, unlockSoundVolume);
    protected override (float Pause, float FadeUp) Room => (pauseTime, fadeUpTime);
}
