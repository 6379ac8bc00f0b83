namespace LarderLane;

/// <summary>The menu's tune, which takes the place of the run's.</summary>
public sealed class TopMenuLoop : Component, SoundLoop
{
    public AudioClip? topmenuLoop;

    static IngameLoop? Background => SoundManager.Instance?.ingame;

    public void Play() => Background?.ChangeAudioClip(topmenuLoop);
    public void Stop() => Background?.ResetAudioClip();
}
