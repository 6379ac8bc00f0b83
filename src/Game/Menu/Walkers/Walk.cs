/*
 * Gives the walker's player the clip in OnInit and starts it, with the sound, through Begin, which
 * a derived step calls from its OnStart.
 */
namespace LarderLane;

/// <summary>What all ways of walking to a place have in common: a clip and a sound.</summary>
public abstract class Walk : Point
{
    public Clip? animClip;
    public AudioClipInfo? audioClip;
    public float animSpeed;
    public bool removeClipAtLast;

    public override void OnInit(PointsManager walker)
    {
        if (animClip != null) walker.TargetAnim?.AddClip(animClip);
        // Keeps SetPointStart from putting him on the place before he has walked there.
        move = true;
    }

    protected void Begin(PointsManager walker, bool loopsSound)
    {
        if (animClip != null)
        {
            walker.TargetAnim?.SetSpeed(animClip.Name, animSpeed);
            walker.TargetAnim?.Play(animClip.Name);
        }
        walker.PlaySound(audioClip, loopsSound);
    }

    public override void OnWholeEnd(PointsManager walker)
    {
        if (removeClipAtLast && animClip != null) walker.TargetAnim?.RemoveClip(animClip);
    }
}
