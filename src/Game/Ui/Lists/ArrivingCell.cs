namespace LarderLane;

/// <summary>A cell that arrives with a clip of its own when its list is new, each a little later than the one above it.</summary>
public abstract class ArrivingCell : ScrollCellCallBack
{
    const string Arriving = "Arriving";

    public StateAnimator? anim;

    /// <summary>How much later than the cell above it this one comes.</summary>
    public float itemAnimDelayTime = 0.005f;
    public Routine? animCoroutine;

    /// <summary>Counted from the first cell that is seen.</summary>
    protected abstract int PlaceInView { get; }

    public void DelayShowAnim()
    {
        if (anim == null) return;
        anim.Play(Arriving);
        anim.Speed = 0;                                 // its first picture, until its turn comes
        animCoroutine?.Stop();
        animCoroutine = DelayInvoke.delayDo(() => anim.Speed = 1, itemAnimDelayTime * PlaceInView, true);
    }
}
