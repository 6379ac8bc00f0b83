/*
 * Only hands its clip, volume, pause and fade to Jingle; SoundManager picks it as current sound
 * for LoopType.start.
 */
namespace LarderLane;

/// <summary>A run begins.</summary>
public sealed class StartSound : Jingle
{
    public AudioClip? startSound;
    public float startVolume = 1, startFadeUpTime = 2, startPuseTime = 1;

    protected override (AudioClip? Clip, float Volume) Tune => (startSound, startVolume);
    protected override (float Pause, float FadeUp) Room => (startPuseTime, startFadeUpTime);
}
