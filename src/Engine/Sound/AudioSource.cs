namespace LarderLane.Engine;

public enum RollOff { Logarithmic, Linear }

/// <summary>Plays one clip at the place of its object.</summary>
public sealed class AudioSource : Component
{
    public AudioClip? Clip { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }
    public bool PlayOnAwake { get; set; }

    /// <summary>0 hears the sound as if it were at the ear, 1 from its place.</summary>
    public float SpatialBlend { get; set; }
    public RollOff RollOff { get; set; }

    /// <summary>Up to this distance a placed sound has its full loudness; beyond <see cref="MaxDistance"/> it gets no softer.</summary>
    public float MinDistance { get; set; } = 1;
    public float MaxDistance { get; set; } = 500;

    /// <summary>Cuts everything above this frequency; 22000 leaves all.</summary>
    public float LowPass { get; set; } = 22000;

    public bool IsPlaying { get; private set; }

    /// <summary>The position in samples.</summary>
    public int TimeSamples { get; set; }
    public float Time { get => Clip == null ? 0 : (float)TimeSamples / Clip.Rate; set => TimeSamples = Clip == null ? 0 : (int)(value * Clip.Rate); }

    public void Play() => IsPlaying = Clip != null;
    public void PlayDelayed(float seconds) { }

    /// <summary>Plays a clip beside whatever else this source plays, as often at a time as needed.</summary>
    public void PlayOneShot(AudioClip? clip, float volume = 1) { }
    public void Pause() { }
    public void Resume() { }
    public void Stop() => IsPlaying = false;
}
