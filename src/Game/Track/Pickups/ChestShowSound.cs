namespace LarderLane;

/// <summary>A chest shows what was in it.</summary>
public sealed class ChestShowSound : LoopSource
{
    public AudioClip? chestRewardShowSound;
    public float chestRewardVolume = 1, pauseTime = 3, fadeUpTime = 4;

    protected override AudioSource MakeSource() => new() { Clip = chestRewardShowSound, Volume = chestRewardVolume, SpatialBlend = 0.5f };

    public override void Play()
    {
        base.Play();
        Duck(fadeUpTime, pauseTime);
    }
}
