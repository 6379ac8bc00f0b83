/*
 * Changes its speed by acc at each fixed step and moves the walker by the result.
 */
namespace LarderLane;

/// <summary>Walks to this place faster and faster, or slower and slower; the legs keep pace.</summary>
public sealed class VariableMove : Walk
{
    public float initialSpeed, acc, maxSpeed, speed;

    public VariableMove() => animSpeed = 1;

    public override void OnStart(PointsManager walker)
    {
        speed = initialSpeed;
        Begin(walker, true);
    }

    public override bool OnUpdate(PointsManager walker)
    {
        walker.RotatoToTarget();
        speed += acc * Time.FixedDelta;
        // Compares distances from the initial speed, so the limit holds both ways: from 2 to 5, a
        // speed of 5.1 becomes 5; from 5 to 2, 1.9 becomes 2.
        if (MathF.Abs(speed - initialSpeed) > MathF.Abs(maxSpeed - initialSpeed)) speed = maxSpeed;
        // At twice the initial speed the clip runs twice as fast; an initial speed of zero would
        // leave nothing to divide by.
        if (animClip != null && initialSpeed != 0) walker.TargetAnim?.SetSpeed(animClip.Name, speed * animSpeed / initialSpeed);
        walker.Move(speed * Time.FixedDelta);
        walker.Check();
        return true;
    }

    public override void OnImility(PointsManager walker)
    {
        walker.SetTransformToTarget();
        walker.StopSound();
    }
}
