namespace LarderLane;

// One tune at a time: switched at once, faded in, or cross-faded. A new request, or switching music off, ends a fade that is under way.
public sealed partial class AudioPlayer
{
    public AudioSource? currentMusicAudioSource;

    /// <summary>What was asked for last, also while music is off.</summary>
    public AudioSource? NewcurrentMusicAudioSource;
    public bool isFading;
    public float currentMusicMaxVolume = 0.6f;

    const float Muffled = 450, Clear = 22000;           // the highest frequency that is heard fully
    const float MuffleSpeed = 8;

    Routine? _fade;

    public void GetCurrentMusic(string curPlayMusicName) => NewcurrentMusicAudioSource = GetAudioSource(curPlayMusicName, musicSrcs);

    public void PlayMusic(string name, bool restart) => PlayMusic(GetAudioSource(name, musicSrcs), restart);
    public void PlayMusic(string name, float fadeupTime) => PlayMusicFade(GetAudioSource(name, musicSrcs), fadeupTime);
    public void PlayMusic(string name, float fadeDownTime, float pauseTime, float fadeupTime) =>
        PlayMusicFade(GetAudioSource(name, musicSrcs), fadeDownTime, pauseTime, fadeupTime);

    public void PlayMusic(AudioSource? source, bool restart)
    {
        bool goesOn = source == NewcurrentMusicAudioSource && source == currentMusicAudioSource && IsPlaying(source);      // perhaps still fading in
        NewcurrentMusicAudioSource = source;
        if (!musicOn || source == null || goesOn) return;
        EndFade();
        if (!source.IsPlaying) SwitchTo(source);
    }

    public void PlayMusicFade(AudioSource? source, float fadeupTime)
    {
        if (isFading || IsCurrent(source))
        {
            PlayMusic(source, false);
            return;
        }
        NewcurrentMusicAudioSource = source;
        if (musicOn && source != null) _fade = StartRoutine(FadeIn(source, fadeupTime));
    }

    public void PlayMusicFade(AudioSource? source, float fadeDownTime, float pauseTime, float fadeupTime)
    {
        if (currentMusicAudioSource == null || isFading || IsCurrent(source))
        {
            PlayMusicFade(source, fadeupTime);
            return;
        }
        NewcurrentMusicAudioSource = source;
        if (musicOn && source != null) _fade = StartRoutine(CrossFade(source, fadeDownTime, pauseTime, fadeupTime));
    }

    public void StopCurrentMusic()
    {
        EndFade();
        currentMusicAudioSource?.Stop();
    }

    public void StopNewCurrentMusic()
    {
        EndFade();
        NewcurrentMusicAudioSource?.Stop();
    }

    /// <summary>Music has been switched on again.</summary>
    public void PlayMusicCur()
    {
        if (!musicOn || NewcurrentMusicAudioSource is not { } wanted) return;
        EndFade();
        SwitchTo(wanted);
    }

    /// <summary>A tune that plays already is not begun anew.</summary>
    bool IsCurrent(AudioSource? source) => source == currentMusicAudioSource && IsPlaying(source);

    /// <summary>While the run stands still or is lost, its tune comes as if through a door; and any tune makes room for a fanfare.</summary>
    void Muffle()
    {
        if (currentMusicAudioSource is not { } tune) return;
        float wanted = Time.Scale == 0 || Time.UnscaledNow < _fanfareEnd || Game.Instance is { isDead: true, IsInGame.Value: true } ? Muffled : Clear;
        tune.LowPass = Math.Abs(tune.LowPass - wanted) < wanted / 50 ? wanted
            : tune.LowPass * MathF.Pow(wanted / tune.LowPass, Math.Min(1, MuffleSpeed * Time.UnscaledDelta));
    }

    void SwitchTo(AudioSource source, float volume = -1)
    {
        if (currentMusicAudioSource is { } old)
        {
            old.Stop();
            old.Volume = currentMusicMaxVolume;
        }
        currentMusicAudioSource = source;
        source.LowPass = Clear;
        if (volume >= 0) source.Volume = volume;
        source.Play();
    }

    void EndFade()
    {
        _fade?.Stop();
        if (isFading && currentMusicAudioSource is { } current) current.Volume = currentMusicMaxVolume;
        isFading = false;
    }

    IEnumerator FadeIn(AudioSource source, float seconds)
    {
        isFading = true;
        yield return null;
        if (IsSilenced()) yield break;
        SwitchTo(source, 0);
        for (float share = 0; share < 1;)
        {
            share += Share(seconds);
            source.Volume = Maths.Lerp(0, currentMusicMaxVolume, share);
            yield return null;
            if (IsSilenced()) yield break;
        }
        isFading = false;
    }

    IEnumerator CrossFade(AudioSource source, float fadeDownTime, float pauseTime, float fadeupTime)
    {
        isFading = true;
        var old = currentMusicAudioSource!;
        float start = old.Volume;
        for (float share = 0; share < 1; share += Share(fadeDownTime))
        {
            old.Volume = Maths.SmoothStep(start, 0, share);
            yield return null;
            if (IsSilenced()) yield break;
        }
        old.Volume = 0;
        yield return Wait.Seconds(pauseTime);
        if (IsSilenced()) yield break;
        SwitchTo(source, 0);
        yield return Wait.Seconds(pauseTime);
        for (float share = 0; share < 1;)
        {
            if (IsSilenced()) yield break;
            share += Share(fadeupTime);
            source.Volume = Maths.SmoothStep(0, currentMusicMaxVolume, share);
            yield return null;
        }
        isFading = false;
    }

    static float Share(float seconds) => seconds <= 0 ? 1 : Time.Delta / seconds;

    bool IsSilenced()
    {
        if (musicOn) return false;
        StopCurrentMusic();
        return true;
    }
}
