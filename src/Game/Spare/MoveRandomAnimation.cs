/*
 * Lets clips instead of steps carry the walker from one point to the next. OnInit hands over the
 * clips, OnStart notes the starting place and fades into one of them at random, and OnUpdate
 * places the walker by that starting point until the clip's time is over.
 */
namespace LarderLane;

/// <summary>Plays one of several clips that carry the figure about by its head bone.</summary>
public sealed class MoveRandomAnimation : Point
{
    const float Fade = 0.2f;

    public Clip[] clipNames = [];
    public bool removeClipAtLast;
    public Vector3 initPos;
    public Clip? clip;
    public float time;

    public override void OnInit(PointsManager walker)
    {
        foreach (var each in clipNames) walker.TargetAnim?.AddClip(each);
        move = true;
    }

    public override void OnStart(PointsManager walker)
    {
        initPos = walker.Transform.Position;
        // Without clips, time keeps the value it had, and OnUpdate goes by that alone.
        if (clipNames.Length == 0) return;
        clip = clipNames[Rng.Looks.Range(0, clipNames.Length)];
        walker.TargetAnim?.CrossFade(clip.Name, Fade);
        time = clip.Length;
    }

    public override bool OnUpdate(PointsManager walker)
    {
        walker.SetPositionAccordingRefrence(initPos);
        walker.RotatoToPoint();
        if (IsOver(ref time)) walker.GoToNextPoint();
        return true;
    }

    public override void OnEnd(PointsManager walker) => OnImility(walker);

    public override void OnImility(PointsManager walker)
    {
        // Takes back the offset left on the reference bone, so that it does not add to the next
        // point's movement.
        if (walker.Refrence is { } head) head.LocalPosition = Vector3.Zero;
    }

    public override void OnWholeEnd(PointsManager walker)
    {
        if (!removeClipAtLast) return;
        foreach (var each in clipNames) walker.TargetAnim?.RemoveClip(each);
    }
}
