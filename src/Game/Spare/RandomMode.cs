/*
 * Feeds PlayAll with clips picked at random. selectClip remembers the last pick, and starting anew
 * clears it, so the first pick is free.
 */
namespace LarderLane;

/// <summary>Clips in any order, none twice in a row.</summary>
public sealed class RandomMode : StageMenuSequence
{
    public Clip[] idelRummages = [];
    public Clip? selectClip;

    protected override void Start() => anim ??= Game.Instance?.characterAnimation;

    public override void StartPlayIdleRummagesAnimation()
    {
        if (Character.Instance is { } runner) PointsManager.SetTranformPQ(runner.Transform, Transform);
        AddClips(idelRummages);
        selectClip = null;
        base.StartPlayIdleRummagesAnimation();
    }

    public override IEnumerator Play() => PlayAll(Pick);

    Clip? Pick()
    {
        if (idelRummages.Length == 0) return null;
        // The range is one shorter when a last clip must be left out. With four clips and last = 1
        // the draw is 0, 1 or 2; 1 and 2 move up to 2 and 3, so the other three are equally
        // likely.
        int last = Array.IndexOf(idelRummages, selectClip),
            next = Rng.Looks.Range(0, last < 0 || idelRummages.Length == 1 ? idelRummages.Length : idelRummages.Length - 1);
        if (last >= 0 && idelRummages.Length > 1 && next >= last) next++;
        return selectClip = idelRummages[next];
    }

    public override void StopPlayIdleRummagesAnimation()
    {
        RemoveClips(idelRummages);
        base.StopPlayIdleRummagesAnimation();
    }
}
