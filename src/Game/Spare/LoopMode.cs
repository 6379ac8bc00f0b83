/*
 * Feeds a single clip to StageMenuSequence: it is added before the base class starts, handed to
 * PlayAll through a function, and removed before the base class stops.
 */
namespace LarderLane;

/// <summary>The same clip again and again.</summary>
public sealed class LoopMode : StageMenuSequence
{
    public Clip loopClip = null!;

    public override void StartPlayIdleRummagesAnimation()
    {
        AddClips(loopClip);
        base.StartPlayIdleRummagesAnimation();
    }

    public override IEnumerator Play() => PlayAll(() => loopClip);

    public override void StopPlayIdleRummagesAnimation()
    {
        RemoveClips(loopClip);
        base.StopPlayIdleRummagesAnimation();
    }
}
