/*
 * Keeps the walker on the spot for a random time, drawn anew at each start between minInterval and
 * maxInterval, while an optional clip plays.
 */
namespace LarderLane;

/// <summary>Stands about for a while.</summary>
public sealed class Idel : Point
{
    public Clip? idelClip;
    public float minInterval, maxInterval;
    public bool removeClipAtLast;
    public float time;

    public override void OnInit(PointsManager walker)
    {
        if (idelClip != null) walker.TargetAnim?.AddClip(idelClip);
    }

    public override void OnStart(PointsManager walker)
    {
        time = Rng.Looks.Range(minInterval, maxInterval);
        if (idelClip != null) walker.TargetAnim?.Play(idelClip.Name);
    }

    public override bool OnUpdate(PointsManager walker)
    {
        // IsOver tests before it subtracts, so a time of 0 ends on the first update.
        if (IsOver(ref time)) walker.GoToNextPoint();
        return false;
    }

    public override void OnWholeEnd(PointsManager walker)
    {
        if (removeClipAtLast && idelClip != null) walker.TargetAnim?.RemoveClip(idelClip);
    }
}
