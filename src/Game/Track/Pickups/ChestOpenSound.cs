namespace LarderLane;

/// <summary>A chest opens.</summary>
public sealed class ChestOpenSound : LoopSource
{
    public AudioClip? chestOpenSound;
    public float chestVolume = 1, pauseTime = 3, fadeUpTime = 4;

    protected override AudioSource MakeSource() => new() { Clip = chestOpenSound, Volume = chestVolume, SpatialBlend = 0.5f };

    public override void Play()
    {
        base.Play();
        Duck(fadeUpTime, pauseTime);
    }
}
