namespace LarderLane;

/// <summary>Plays clips one after another on a figure that stands still. Its owner starts it and steps it once a frame.</summary>
public abstract class StageMenuSequence : Component
{
    public float animationTime;
    public ClipPlayer? anim;
    public IEnumerator? animationRoutine;
    public bool isPlay;

    public virtual void StartPlayIdleRummagesAnimation()
    {
        animationRoutine = Play();
        OnUpdate();
    }

    public virtual IEnumerator Play()
    {
        yield return null;
    }

    public virtual void StopPlayIdleRummagesAnimation()
    {
        isPlay = false;
        animationTime = 0;
    }

    public void OnUpdate() => animationRoutine?.MoveNext();
    public void OnNewGameStart() => StopPlayIdleRummagesAnimation();

    /// <summary>Plays what is next, each clip to its end, until somebody stops it.</summary>
    protected IEnumerator PlayAll(Func<Clip?> next)
    {
        isPlay = true;
        while (isPlay && next() is { } clip)
        {
            anim?.Play(clip.Name);
            for (animationTime = clip.Length; animationTime > 0;)
            {
                animationTime -= Time.Delta;
                yield return null;
            }
            yield return null;
        }
        isPlay = false;
        animationRoutine = null;
    }

    protected void AddClips(params ReadOnlySpan<Clip> clips)
    {
        foreach (var clip in clips)
            if (anim?.HasClip(clip.Name) == false) anim.AddClip(clip);
    }

    protected void RemoveClips(params ReadOnlySpan<Clip> clips)
    {
        foreach (var clip in clips) anim?.RemoveClip(clip.Name);
    }
}
