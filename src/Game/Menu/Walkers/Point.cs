namespace LarderLane;

/// <summary>
/// A step of a walker's way through the menu: while it is current, it says what the walker does. Group 0 is a plain sequence, an odd
/// group a chain, an even one a loop; the chain -1 clears the stage for a run.
/// </summary>
public abstract partial class Point : Component
{
    /// <summary>The walker comes here by himself; otherwise he is put here when the step begins.</summary>
    public bool move;
    public int group;

    public virtual void OnStart(PointsManager walker) { }
    public virtual void OnEnd(PointsManager walker) { }

    /// <summary>Once a physics step. True lets the walker move by the way that was set.</summary>
    public virtual bool OnUpdate(PointsManager walker) => false;

    /// <summary>Does at once what would have been done, when the walker skips ahead.</summary>
    public virtual void OnImility(PointsManager walker) { }
    public virtual void OnInit(PointsManager walker) { }
    public virtual void OnWholeEnd(PointsManager walker) { }

    /// <summary>Counts down in physics steps; true when the time is up.</summary>
    protected static bool IsOver(ref float time)
    {
        if (time <= 0) return true;
        time -= Time.FixedDelta;
        return false;
    }
}
