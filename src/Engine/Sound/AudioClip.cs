namespace LarderLane.Engine;

/// <summary>A sound or a tune, loaded as "Sounds/Zintra_Hr_coin" or "Music/run_west".</summary>
public sealed class AudioClip(string name, int rate, int samples)
{
    public string Name => name;
    public int Rate => rate;

    /// <summary>Its length in samples of one channel.</summary>
    public int Samples => samples;
    public float Length => (float)samples / rate;
}
