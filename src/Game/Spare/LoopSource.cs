namespace LarderLane;

/// <summary>What the loops and jingles have in common: a source of their own, and the background music that makes room for them.</summary>
public abstract class LoopSource : Component, SoundLoop
{
    protected AudioSource Source { get; private set; } = null!;
    protected abstract AudioSource MakeSource();

    protected static IngameLoop? Background => SoundManager.Instance?.ingame;

    protected override void Awake() => Source = Object.Add(MakeSource());

    public virtual void Play() => Source.Play();
    public virtual void Stop() => Source.Stop();

    protected static void Duck(float fadeUpTime, float pauseTime)
    {
        if (Background is { } music) music.StartRoutine(music.MusicFader(fadeUpTime, pauseTime));
    }
}
