/*
 * Hands the reward clip, its volume and its timings to Jingle, which plays it while the background
 * music gives way.
 */
namespace LarderLane;

/// <summary>A chest shows what was in it.</summary>
public sealed class ChestShowSound : Jingle
{
    public AudioClip? chestRewardShowSound;
    public float chestRewardVolume = 1, pauseTime = 3, fadeUpTime = 4;

    protected override (AudioClip? Clip, float Volume) Tune => (chestRewardShowSound, chestRewardVolume);
    /// <summary>
    /// Read anew at each Play, unlike Tune, which is read when the source is made.
    /// </summary>
    protected override (float Pause, float FadeUp) Room => (pauseTime, fadeUpTime);
}
