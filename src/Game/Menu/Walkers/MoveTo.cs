/*
 * Puts the walker on his target, at height 0 and facing along the way from his old place, and goes
 * on at the first update.
 */
namespace LarderLane;

/// <summary>Is here at once.</summary>
public sealed class MoveTo : Point
{
    public override void OnStart(PointsManager walker) => walker.SetTransformToTarget();

    public override bool OnUpdate(PointsManager walker)
    {
        walker.GoToNextPoint();
        return false;
    }

    public override void OnImility(PointsManager walker) => walker.SetTransformTo(Transform);
}
