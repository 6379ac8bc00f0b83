/*
 * Walks towards the walker's target, setting a fresh velocity each physics step, until Check finds
 * the place reached or passed.
 */
namespace LarderLane;

/// <summary>Walks to this place.</summary>
public sealed class Move : Walk
{
    public float moveSpeed;

    /// <summary>In a hurry: twice as fast.</summary>
    public bool onStop;

    public override void OnStart(PointsManager walker) => Begin(walker, false);

    public override bool OnUpdate(PointsManager walker)
    {
        walker.RotatoToTarget();
        walker.Move(Time.FixedDelta * moveSpeed * (onStop ? 2 : 1));
        // This may already begin the next step; the velocity set above is still applied once.
        walker.Check();
        return true;
    }

    public override void OnEnd(PointsManager walker) => walker.StopSound();

    public override void OnImility(PointsManager walker)
    {
        walker.SetTransformTo(Transform);
        walker.StopSound();
    }
}
