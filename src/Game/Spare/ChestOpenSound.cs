/*
 * Hands its clip, volume and timings to Jingle, which plays the clip and makes the background
 * music give way.
 */
namespace LarderLane;

/// <summary>A chest opens.</summary>
public sealed class ChestOpenSound : Jingle
{
    public AudioClip? chestOpenSound;
    public float chestVolume = 1, pauseTime = 3, fadeUpTime = 4;

    /// <summary>
    /// Read once, when Awake makes the source; later changes to these fields do not reach it.
    /// </summary>
    protected override (AudioClip? Clip, float Volume) Tune => (chestOpenSound, chestVolume);
    protected override (float Pause, float FadeUp) Room => (pauseTime, fadeUpTime);
}
