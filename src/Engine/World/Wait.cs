namespace LarderLane.Engine;

/// <summary>What a routine can yield besides null (the next frame), another routine or an enumerator.</summary>
public abstract class Wait
{
    internal abstract bool IsOver { get; }
    internal virtual void Begin() { }

    public static Wait Seconds(float seconds) => new GameTime(seconds);
    public static Wait RealSeconds(float seconds) => new RealTime(seconds);
    public static Wait For(Task work) => new Work(work);

    /// <summary>
    /// Whether work on another thread is done. A game that nobody plays stands still for it: there, too, the same steps are to be the same run.
    /// </summary>
    internal static bool HasEnded(Task work) => work.IsCompleted || !World.Current.Options.InRealTime && Task.WaitAny(work) == 0;

    sealed class GameTime(float seconds) : Wait
    {
        double _end;
        internal override void Begin() => _end = Time.All.Now + seconds;
        internal override bool IsOver => Time.All.Now >= _end - 1e-6;
    }

    sealed class RealTime(float seconds) : Wait
    {
        double _end;
        internal override void Begin() => _end = Time.RealNow + seconds;
        internal override bool IsOver => Time.RealNow >= _end - 1e-6;
    }

    sealed class Work(Task work) : Wait
    {
        internal override bool IsOver => HasEnded(work);
    }
}
