/*
 * Gives LoopSource a source for the start clip, and follows the base Play with Duck, using the two
 * times set here.
 */
namespace LarderLane;

/// <summary>A run begins.</summary>
public sealed class StartSound : LoopSource
{
    public AudioClip? startSound;
    public float startVolume = 1, startFadeUpTime = 2, startPuseTime = 1;

    protected override AudioSource MakeSource() => new() { Clip = startSound, Volume = startVolume, SpatialBlend = 0.5f };

    public override void Play()
    {
        base.Play();
        Duck(startFadeUpTime, startPuseTime);
    }
}
