/*
 * Walks a walker to this point at a steady speed. OnInit adds the clip to the walker's animation,
 * because OnStart later plays it by name only. Each OnUpdate turns, steps and then calls Check,
 * while OnImility skips the walk and sets the walker on the point directly.
 */
namespace LarderLane;

/// <summary>Walks to this place.</summary>
public sealed class Move : Point
{
    public Clip? animClip;
    public AudioClipInfo? audioClip;
    public float animSpeed, moveSpeed;

    /// <summary>In a hurry: twice as fast.</summary>
    public bool onStop;
    public bool removeClipAtLast;

    public override void OnInit(PointsManager walker)
    {
        if (animClip != null) walker.TargetAnim?.AddClip(animClip);
        move = true;
    }

    public override void OnStart(PointsManager walker)
    {
        if (animClip != null)
        {
            walker.TargetAnim?.SetSpeed(animClip.Name, animSpeed);
            walker.TargetAnim?.Play(animClip.Name);
        }
        walker.PlaySound(audioClip, false);
    }

    public override bool OnUpdate(PointsManager walker)
    {
        walker.RotatoToTarget();
        // Speed counts per second: moveSpeed 3 gives 3 units a second, or 6 with onStop, while the
        // clip keeps its animSpeed.
        walker.Move(Time.FixedDelta * moveSpeed * (onStop ? 2 : 1));
        walker.Check();
        return true;
    }

    public override void OnEnd(PointsManager walker) => walker.StopSound();

    public override void OnImility(PointsManager walker)
    {
        walker.SetTransformTo(Transform);
        walker.StopSound();
    }

    public override void OnWholeEnd(PointsManager walker)
    {
        if (removeClipAtLast && animClip != null) walker.TargetAnim?.RemoveClip(animClip);
    }
}
