/*
 * Walks a walker to this point while its speed runs from initialSpeed towards maxSpeed. OnStart
 * resets the speed, so the point can be walked again, and each OnUpdate changes it by acc before
 * the step.
 */
namespace LarderLane;

/// <summary>Walks to this place faster and faster, or slower and slower; the legs keep pace.</summary>
public sealed class VariableMove : Point
{
    public Clip? animClip;
    public float animSpeed = 1;
    public AudioClipInfo? audioClip;
    public float initialSpeed, acc, maxSpeed, speed;
    public bool removeClipAtLast;

    public override void OnInit(PointsManager walker)
    {
        if (animClip != null) walker.TargetAnim?.AddClip(animClip);
        move = true;
    }

    public override void OnStart(PointsManager walker)
    {
        speed = initialSpeed;
        if (animClip != null)
        {
            walker.TargetAnim?.SetSpeed(animClip.Name, animSpeed);
            walker.TargetAnim?.Play(animClip.Name);
        }
        walker.PlaySound(audioClip, true);
    }

    public override bool OnUpdate(PointsManager walker)
    {
        walker.RotatoToTarget();
        speed += acc * Time.FixedDelta;
        // Compares distances from initialSpeed, so one test caps both directions: from 2 to 6 or
        // from 6 to 2, a change beyond 4 gives maxSpeed.
        if (MathF.Abs(speed - initialSpeed) > MathF.Abs(maxSpeed - initialSpeed)) speed = maxSpeed;
        // With initialSpeed 2 and animSpeed 1, speed 3 plays the clip at 1.5. A start from 0 would
        // divide by zero, so the clip then keeps animSpeed.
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

    public override void OnWholeEnd(PointsManager walker)
    {
        if (removeClipAtLast && animClip != null) walker.TargetAnim?.RemoveClip(animClip);
    }
}
