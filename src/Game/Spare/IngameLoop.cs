/*
 * Owns one looping source that Awake starts and that plays on from then: Play opens its low-pass
 * filter at the in-game volume, while Stop only muffles it at the menu volume. The MusicFader
 * routines move the volume frame by frame, the longer one around a silence. A clip asked for while
 * that one fades down waits in nextClip until the silence is over.
 */
namespace LarderLane;

/// <summary>The background music. It steps back for jingles and comes up again, perhaps with another tune.</summary>
public sealed class IngameLoop : Component, SoundLoop
{
    const float Open = 22000, Muffled = 900;

    public AudioClip? bgclip;
    public float menuMusicVolume = 0.3f, ingameMusicVolume = 0.3f, fadeDownTime = 0.5f;

    AudioSource backgroundMusic = null!;
    AudioClip? nextClip;
    bool hasPlayedIntro, infading;
    float musicVolume;

    protected override void Awake()
    {
        backgroundMusic = Object.Add(new AudioSource { Clip = bgclip, Loop = true });
        Apply(ingameMusicVolume);
        // The sound option works on the listener, so the music itself runs on unheard.
        Audio.ListenerVolume = Settings.optionSound ? 1 : 0;
        backgroundMusic.Play();
    }

    public void Play()
    {
        // The first Play goes on with what Awake started; later ones begin the tune again.
        if (hasPlayedIntro) backgroundMusic.TimeSamples = 0;
        hasPlayedIntro = true;
        backgroundMusic.LowPass = Open;
        Apply(ingameMusicVolume);
        ChangeAudioClip(bgclip);
    }

    /// <summary>The music goes on behind a wall.</summary>
    public void Stop()
    {
        // Before the first Play there is no run to step back from, so the music stays open.
        if (!hasPlayedIntro) return;
        backgroundMusic.LowPass = Muffled;
        Apply(menuMusicVolume);
    }

    public void ResetAudioClip() => ChangeAudioClip(bgclip);

    public void ChangeAudioClip(AudioClip? clip)
    {
        if (clip == backgroundMusic.Clip) return;
        // Changing now would cut the old tune off in mid-fade, so UpdateBackgroundMusic does it
        // later.
        if (infading)
        {
            nextClip = clip;
            return;
        }
        nextClip = null;
        backgroundMusic.Stop();
        backgroundMusic.Clip = clip;
        backgroundMusic.Play();
    }

    /// <summary>
    /// Fades down over fadeDownTime, stays silent for pauseTime, changes the tune if one is
    /// waiting, and rises over fadeupTime.
    /// </summary>
    public IEnumerator MusicFader(float fadeupTime, float pauseTime)
    {
        float start = musicVolume;
        infading = true;
        for (float share = 0; share < 1; share += Share(fadeDownTime))
        {
            Apply(Maths.SmoothStep(start, 0, share));
            yield return null;
        }
        // The loop ends without applying a share of 1, so the final volume is set here.
        Apply(0);
        // Must be cleared before UpdateBackgroundMusic, or ChangeAudioClip would only store the
        // clip again and it would then be forgotten.
        infading = false;
        yield return Wait.Seconds(pauseTime);
        UpdateBackgroundMusic();
        for (float share = 0; share < 1; share += Share(fadeupTime))
        {
            Apply(Maths.SmoothStep(0, ingameMusicVolume, share));
            yield return null;
        }
        Apply(ingameMusicVolume);
    }

    public IEnumerator MusicFader(float fadeupTime)
    {
        for (float share = 0; share < 1;)
        {
            share += Share(fadeupTime);
            // Starts each time from the volume just reached, so the rise is steeper than a
            // straight line: from 0 to 1 in quarter shares it gives 0.25, 0.625, 0.906 and 1.
            Apply(Maths.Lerp(musicVolume, ingameMusicVolume, share));
            yield return null;
        }
        Apply(ingameMusicVolume);
    }

    /// <summary>Goes on to the tune that has been asked for in the meantime.</summary>
    public void UpdateBackgroundMusic()
    {
        if (nextClip != null) ChangeAudioClip(nextClip);
        nextClip = null;
    }

    public void SetGameSoundVolume() => Apply(ingameMusicVolume);

    /// <summary>
    /// A duration of zero or less counts as a whole step, which ends a fade after one pass and
    /// avoids dividing by zero.
    /// </summary>
    static float Share(float seconds) => seconds <= 0 ? 1 : Time.Delta / seconds;

    /// <summary>
    /// Sets the field and the source together, so that a fade starts from the volume really in use.
    /// </summary>
    void Apply(float volume) => backgroundMusic.Volume = musicVolume = volume;
}
