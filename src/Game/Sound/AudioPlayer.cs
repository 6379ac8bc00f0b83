namespace LarderLane;

/// <summary>
/// The run's sounds, called by the names of their clips. Each has one source; sounds that overlap, such as those of coins, play as
/// copies. The player's two switches decide about every start. Its music is in a file of its own.
/// </summary>
public sealed partial class AudioPlayer : Component, ISole<AudioPlayer>
{
    /// <summary>How one clip is played.</summary>
    [CopiedWithOwner]
    public sealed class AudioClipInfo
    {
        public AudioClip? Clip;
        public float minPitch = 0.8f, maxPitch = 1.1f, minVolume = 0.5f, maxVolume = 0.7f;
        public bool playOnAwake, loop;
        public RollOff Rollof = RollOff.Linear;
    }

    const int VoicePrefix = 15;                     // letters before the action in the name of a character's voice
    static readonly float[] callPitches = [1, 1.05f, 0.97f, 1.02f];            // nobody calls out twice alike
    const float BetweenCopies = 0.04f, SecondsOfLastNotes = 0.5f, SecondsToBreakOff = 0.1f;
    const string Coin = "Zintra_Hr_coin", LaneChange = "Zintra_Hr_run_dodge", FallingStone = "stone_fall", Fanfare = "stinger_";

    public static AudioPlayer? Instance => ISole<AudioPlayer>.Instance;
    public static AudioPlayer? instance => ISole<AudioPlayer>.Instance;

    public List<AudioClipInfo> sounds = [], musics = [];
    public List<AudioSource> soundSrcs = [], musicSrcs = [];
    public List<AudioSoundRecycle> audioSoundRecycles = [];

    /// <summary>When a character was last heard jumping, sliding or changing lanes.</summary>
    public float startControllSoundTime;

    readonly List<(AudioRecycleItem Item, float End)> _playing = [];
    List<AudioSource> _loops = [];

    /// <summary>Frequent calls, and coins, were recorded several times: "…_move", "…_move_2" and so on.</summary>
    Dictionary<string, AudioSource[]> _takes = [];
    SceneObject _recycle = null!;
    int _calls, _copies;
    float _fanfareEnd;

    public static bool soundOn => LocalDB.soundOn;
    public static bool musicOn => LocalDB.musicOn;

    protected override void Awake()
    {
        if (Object.Find("Sound") == null) soundSrcs = MakeSources("Sound", sounds);
        _loops = [.. soundSrcs.Where(static source => source.Loop)];
        _takes = soundSrcs.GroupBy(static source => source.Name.TrimEnd('_', '2', '3')).ToDictionary(static takes => takes.Key, static takes => takes.ToArray());
        if (Object.Find("Music") == null) musicSrcs = MakeSources("Music", musics);
        foreach (var tune in musicSrcs) tune.FadeOut = SecondsOfLastNotes;
        _recycle = Object.Find("Recycle") ?? Child(Object, "Recycle");
        WarmUp(Coin);
        WarmUp(LaneChange);
    }

    List<AudioSource> MakeSources(string name, List<AudioClipInfo> records)
    {
        var group = Child(Object, name);
        var sources = new List<AudioSource>();
        foreach (var record in records)
        {
            if (record.Clip == null) continue;
            sources.Add(Child(group, record.Clip.Name).Add(new AudioSource
            {
                Clip = record.Clip, Loop = record.loop, PlayOnAwake = record.playOnAwake, RollOff = record.Rollof,
                Volume = Rng.Looks.Range(record.minVolume, record.maxVolume), Pitch = Rng.Looks.Range(record.minPitch, record.maxPitch),
                FadeOut = SecondsToBreakOff, StopsWithTime = record.loop && records == sounds,
            }));
        }
        return sources;
    }

    static SceneObject Child(SceneObject parent, string name)
    {
        var child = new SceneObject(name);
        child.SetParent(parent, false);
        return child;
    }

    // ---- finding

    public AudioSource? GetAudioSource(string name) => GetAudioSource(name, soundSrcs);

    /// <summary>A name that nobody knows means the first sound of the list. A falling stone takes a source that is still silent.</summary>
    public AudioSource? GetAudioSource(string soundName, List<AudioSource> sources)
    {
        AudioSource? found = null;
        foreach (var source in sources)
        {
            if (source.Clip?.Name != soundName) continue;
            found = source;
            if (soundName != FallingStone || !source.IsPlaying) break;
        }
        return found ?? (sources.Count > 0 ? sources[0] : null);
    }

    // ---- one source a sound

    public void PlaySound(string? name, bool restart)
    {
        if (!string.IsNullOrEmpty(name) && soundOn) PlaySound(GetAudioSource(name), restart);
    }

    public void PlaySound(AudioSource? source, bool restart)
    {
        if (!soundOn || source == null || !restart && source.IsPlaying) return;
        Begin(source);
    }

    public void PlaySound(string? name, float delay, bool restart) =>
        PlaySoundDelay(string.IsNullOrEmpty(name) ? null : GetAudioSource(name), delay, restart);

    public void PlaySoundDelay(AudioSource? source, float delay, bool restart)
    {
        if (soundOn && source != null) StartRoutine(After(delay, () => PlaySound(source, restart)));
    }

    /// <summary>Sounds do not fade: it plays at once.</summary>
    public void PlaySound(string name, float fadeDownTime, float pauseTime, float fadeupTime)
    {
        if (soundOn && GetAudioSource(name) is { } source) Restart(source);
    }

    public void ReStartAudio(string name)
    {
        StopSound(name);
        PlaySound(name, true);
    }

    public void StopSound(string name) => StopSound(GetAudioSource(name));
    public void StopSound(AudioSource? source) => source?.Stop();
    public void StopSoundDelay(AudioSource? source, float delay) => StartRoutine(After(delay, () => source?.Stop()));
    public void PauseSound(string name) => PauseSound(GetAudioSource(name));
    public void PauseSound(AudioSource? source) => source?.Pause();
    public bool IsPlaying(string name) => IsPlaying(GetAudioSource(name));
    public bool IsPlaying(AudioSource? source) => source is { IsPlaying: true };

    public void Loop(string name)
    {
        if (GetAudioSource(name) is { } source) source.Loop = true;
    }

    void Begin(AudioSource source)
    {
        Restart(source);
        if (!source.Loop) StopSoundDelay(source, source.Clip!.Length);
        if (source.Name.StartsWith(Fanfare, StringComparison.Ordinal)) _fanfareEnd = Time.UnscaledNow + source.Clip!.Length;
    }

    static void Restart(AudioSource source)
    {
        source.Stop();
        source.Play();
    }

    static IEnumerator After(float delay, Action action)
    {
        yield return Wait.Seconds(delay);
        action();
    }

    /// <summary>A loop with a place of its own falls silent with the player's switch, too.</summary>
    public void Obey(AudioSource loop) => _loops.Add(loop);

    // ---- overlapping copies

    public void PlaySound(string name, Vector3 position) => PlaySoundASR(GetAudioSource(name), position);
    public void PlaySound(string name, float pitch, Vector3 position) => PlaySoundASR(GetAudioSource(name), pitch, position);
    public void PlaySound(string name, float delay, float pitch, Vector3 position) => PlaySoundASRDelay(GetAudioSource(name), delay, pitch, position);

    public void PlaySoundASR(AudioSource? source, Vector3 position) => PlaySoundASR(source, source?.Pitch ?? 1, position);

    public void PlaySoundASR(AudioSource? source, float pitch, Vector3 position)
    {
        if (source == null || !soundOn) return;
        var pool = GetOrNewAudioSourceRecycle(source);
        if (pool.Retain() is not { } item) return;
        item.audio.Object.Position = position;
        item.audio.Pitch = pitch;
        if (_takes.TryGetValue(source.Name, out var takes)) item.audio.Clip = takes[++_copies % takes.Length].Clip;
        // a whole ring of coins trickles in; all at once they would be one bang
        float delay = Math.Max(0, pool.Next - Time.Now);
        pool.Next = Time.Now + delay + BetweenCopies;
        if (delay > 0) item.audio.PlayDelayed(delay);
        _playing.Add((item, Time.Now + delay + source.Clip!.Length));
    }

    public void PlaySoundASRDelay(AudioSource? source, float delay, float pitch, Vector3 position)
    {
        if (soundOn) StartRoutine(After(delay, () => PlaySoundASR(source, pitch, position)));
    }

    // A list and no routines: coins are taken several times a second.
    protected override void Update()
    {
        Muffle();
        foreach (var loop in _loops) loop.Mute = !soundOn;
        for (int i = _playing.Count - 1; i >= 0; i--)
        {
            if (Time.Now < _playing[i].End) continue;
            _playing[i].Item.Release();
            _playing.RemoveAt(i);
        }
    }

    public AudioSoundRecycle? GetAudioSourceRecycle(string name)
    {
        foreach (var pool in audioSoundRecycles)
            if (pool.origGo?.Name == name) return pool;
        return null;
    }

    public AudioSoundRecycle AddAudioSourceRecycle(AudioSource source)
    {
        var pool = new AudioSoundRecycle { origGo = source.Object };
        Child(_recycle, source.Name + "_recycle").Add(pool);
        audioSoundRecycles.Add(pool);
        return pool;
    }

    public AudioSoundRecycle? AddAudioSourceRecycle(string name) => GetAudioSource(name) is { } source ? AddAudioSourceRecycle(source) : null;
    public AudioSoundRecycle GetOrNewAudioSourceRecycle(AudioSource source) => GetAudioSourceRecycle(source.Name) ?? AddAudioSourceRecycle(source);
    public AudioSoundRecycle? GetOrNewAudioSourceRecycle(string name) =>
        GetAudioSource(name) is { } source ? GetOrNewAudioSourceRecycle(source) : null;

    public void WarmUp(string name) => GetOrNewAudioSourceRecycle(name)?.WarmUp();

    // ---- voices

    public void PlayCharModelSound(string? name, bool restart)
    {
        if (string.IsNullOrEmpty(name)) GlobalInit.LogError("CharModelSourceClip is null");
        else PlayCharModelSound(GetAudioSource(name), restart);
    }

    /// <summary>A voice is never cut short, and characters do not comment on each of many quick moves.</summary>
    public void PlayCharModelSound(AudioSource? source, bool restart)
    {
        if (!soundOn || source?.Clip is not { } clip) return;
        if (clip.Name.Length > VoicePrefix + 1 && clip.Name.AsSpan(VoicePrefix) is "jump" or "move" or "slide")
        {
            if (Time.Now - startControllSoundTime <= clip.Length + Rng.Looks.Range(1, 4)) return;
            startControllSoundTime = Time.Now;
        }
        var takes = _takes.GetValueOrDefault(clip.Name) ?? [source];
        foreach (var take in takes)
            if (take.IsPlaying) return;
        source = takes[++_calls % takes.Length];
        source.Pitch = callPitches[_calls % callPitches.Length];
        Begin(source);
    }

    public void StopCharModelSound(string name) => StopSound(name);
    public void StopCharModelSound(AudioSource? source) => source?.Stop();
}
