namespace LarderLane.Engine;

/// <summary>What moves by itself once a frame, after the routines.</summary>
interface IAnimated
{
    void Animate(float seconds);
}

/// <summary>Moves everything that plays clips, once a frame after the routines.</summary>
public sealed class Animations
{
    readonly List<IAnimated> _all = [], _now = [];

    internal void Add(IAnimated animated) => _all.Add(animated);
    internal void Remove(IAnimated animated) => _all.Remove(animated);

    internal void Sample(float seconds)
    {
        _now.AddRange(_all);                                // events may switch others on and off
        foreach (var animated in _now)
        {
            if (animated is not Component { IsActiveAndEnabled: true } component) continue;
            try { animated.Animate(seconds); }
            catch (Exception exception) { World.Current.Report(exception, component); }
        }
        _now.Clear();
    }
}
