namespace LarderLane.Engine;

/// <summary>Moves everything that plays clips, once a frame after the routines.</summary>
public sealed class Animations
{
    readonly List<IAnimated> _all = [], _now = [], _new = [];

    internal void Add(IAnimated animated)
    {
        _all.Add(animated);
        _new.Add(animated);
    }

    internal void Remove(IAnimated animated)
    {
        _all.Remove(animated);
        _new.Remove(animated);
    }

    internal void Sample(float seconds)
    {
        _new.Clear();
        _now.AddRange(_all);                                // events may switch others on and off
        foreach (var animated in _now) Animate(animated, animated.RealTime ? Time.UnscaledDelta : seconds);
        _now.Clear();
    }

    /// <summary>What was switched on since then is not drawn unposed.</summary>
    internal void ShowNew()
    {
        if (_new.Count == 0) return;
        _now.AddRange(_new);
        _new.Clear();
        foreach (var animated in _now) Animate(animated, 0);
        _now.Clear();
    }

    static void Animate(IAnimated animated, float seconds)
    {
        if (animated is not Component { IsActiveAndEnabled: true } component) return;
        try { animated.Animate(seconds); }
        catch (Exception exception) { World.Current.Report(exception, component); }
    }
}
