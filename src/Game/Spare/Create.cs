/*
 * OnStart draws a random wait between the two intervals, and OnUpdate holds until IsOver says it
 * has passed. Then OnImility sets up the walker's model, turned half round, and the walker goes on
 * to its next point. Calling OnImility directly skips the wait.
 */
namespace LarderLane;

/// <summary>Brings the walker's figure onto the stage after a while.</summary>
public sealed class Create : Point
{
    static readonly Vector3 turned = new(0, 180, 0);

    public float minInterval, maxInterval, time;

    public override void OnStart(PointsManager walker) => time = Rng.Looks.Range(minInterval, maxInterval);

    public override bool OnUpdate(PointsManager walker)
    {
        if (!IsOver(ref time)) return false;
        OnImility(walker);
        walker.GoToNextPoint();
        return false;
    }

    public override void OnImility(PointsManager walker) => walker.InitializedModel(Vector3.Zero, turned);
}
