/*
 * Only hands its clip, volume, pause and fade to Jingle; SoundManager picks it as current sound
 * for LoopType.revive.
 */
namespace LarderLane;

/// <summary>The runner gets up again.</summary>
public sealed class ReviveLoop : Jingle
{
    public AudioClip? reviveSound;
    public float reviveVolume = 1, reviveFadeUpTime = 2, revivePauseTime = 1;

    protected override (AudioClip? Clip, float Volume) Tune => (reviveSound, reviveVolume);
    protected override (float Pause, float FadeUp) Room => (revivePauseTime, reviveFadeUpTime);
}
