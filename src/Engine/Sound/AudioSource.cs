namespace LarderLane.Engine;

/// <summary>Plays one clip at the place of its object, and any number of others beside it.</summary>
public sealed class AudioSource : Component
{
    int _startAt, _turn;
    Voice? _voice;

    public AudioClip? Clip { get; set; }
    public float Volume { get; set; } = 1;

    /// <summary>Heard at once: a copy that gets its pitch just after it began must not start with a wrong note.</summary>
    public float Pitch
    {
        get;
        set
        {
            field = value;
            if (Voice is { } voice) voice.Pitch = Math.Max(0, value);
        }
    } = 1;

    public bool Loop { get; set; }
    public bool Mute { get; set; }

    /// <summary>Silent while the world stands still.</summary>
    public bool StopsWithTime { get; set; }
    public bool PlayOnAwake { get; set; }

    /// <summary>Heard although everything else has been silenced.</summary>
    public bool IgnoresListener { get; set; }

    /// <summary>0 hears the sound as if it were at the ear, 1 from its place.</summary>
    public float SpatialBlend { get; set; }
    public RollOff RollOff { get; set; }

    /// <summary>Up to this distance a placed sound has its full loudness.</summary>
    public float MinDistance { get; set; } = 1;

    /// <summary>From here on a sound with linear roll-off is silent, one with logarithmic gets no softer.</summary>
    public float MaxDistance { get; set; } = 500;

    /// <summary>Softens everything above this frequency; 22000 leaves all as it is.</summary>
    public float LowPass { get; set; } = 22000;

    /// <summary>Seconds in which a stopped sound dies away. It counts as stopped at once, and another may begin meanwhile.</summary>
    public float FadeOut { get; set; }

    /// <summary>The voice of the source's own clip, as long as it has one.</summary>
    internal Voice? Voice => _voice != null && _voice.Turn == _turn && _voice.State is VoiceState.Playing or VoiceState.Paused ? _voice : null;

    public bool IsPlaying => Voice is { State: VoiceState.Playing };

    /// <summary>The position in samples; set before playing it is where the clip starts.</summary>
    public int TimeSamples
    {
        get => Voice?.Position ?? _startAt;
        set
        {
            int place = Math.Clamp(value, 0, Math.Max(0, (Clip?.Samples ?? 1) - 1));
            if (Voice is { } voice) voice.SeekTo = place;
            else _startAt = place;
        }
    }

    public float Time { get => Clip == null ? 0 : (float)TimeSamples / Clip.Rate; set => TimeSamples = Clip == null ? 0 : (int)(value * Clip.Rate); }

    /// <summary>Plays the clip from its beginning, or goes on when it was paused.</summary>
    public void Play()
    {
        if (Voice is { State: VoiceState.Paused }) Resume();
        else PlayDelayed(0);
    }

    public void PlayDelayed(float seconds)
    {
        if (Voice is { } old) old.State = VoiceState.Stopping;
        _voice = null;
        if (Clip == null || !IsActiveAndEnabled) return;
        _voice = World.Current.Sounds.Play(this, Clip, _startAt, seconds, 1);
        _turn = _voice?.Turn ?? 0;
        _startAt = 0;
        if (_voice != null) (_voice.Loop, _voice.Tail) = (Loop, (int)(FadeOut * Mixer.Rate));
    }

    /// <summary>Plays a clip beside whatever else this source plays, as often at a time as needed.</summary>
    public void PlayOneShot(AudioClip? clip, float volume = 1)
    {
        if (clip != null && IsActiveAndEnabled) World.Current.Sounds.Play(this, clip, 0, 0, volume);
    }

    public void Pause()
    {
        if (Voice is { } voice) voice.State = VoiceState.Paused;
    }

    public void Resume()
    {
        if (Voice is { } voice) voice.State = VoiceState.Playing;
    }

    public void Stop()
    {
        _startAt = 0;
        World.Current.Sounds.Stop(this);
        _voice = null;
    }

    protected internal override void OnEnable()
    {
        if (PlayOnAwake) Play();
    }

    protected internal override void OnDisable() => Stop();
}
