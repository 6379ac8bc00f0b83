using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Changes something over a time, once a frame. The first call comes at once, the last one has exactly the end value. A tween goes on
/// while its object is hidden and ends without a word when that is destroyed. A routine can wait for what these operations return.
/// </summary>
public static class Tween
{
    static readonly Scoped<List<(object Target, Routine Routine)>> running = new(() => []);

    public static Routine Value(float from, float to, float seconds, Action<float> set, Func<float, float>? easing = null, bool realTime = false,
        object? target = null, Action? then = null)
    {
        var all = running.Value;
        all.RemoveAll(static t => t.Routine.IsFinished);
        var routine = World.Current.Routines.Start(null, null, Steps(from, to, seconds, set, easing ?? Easing.Linear, realTime, target, then));
        if (target != null && !routine.IsFinished) all.Add((target, routine));
        return routine;
    }

    /// <summary>Moves an object below its parent.</summary>
    public static Routine Move(SceneObject what, Vector3 to, float seconds, Func<float, float>? easing = null,
        bool realTime = false, Action? then = null)
    {
        var from = what.LocalPosition;
        return Value(0, 1, seconds, t => what.LocalPosition = Maths.LerpUnclamped(from, to, t), easing, realTime, what, then);
    }

    /// <summary>Moves an object to a place in the world.</summary>
    public static Routine MoveTo(SceneObject what, Vector3 to, float seconds, Func<float, float>? easing = null,
        bool realTime = false, Action? then = null)
    {
        var from = what.Position;
        return Value(0, 1, seconds, t => what.Position = Maths.LerpUnclamped(from, to, t), easing, realTime, what, then);
    }

    public static Routine Scale(SceneObject what, Vector3 to, float seconds, Func<float, float>? easing = null,
        bool realTime = false, Action? then = null)
    {
        var from = what.LocalScale;
        return Value(0, 1, seconds, t => what.LocalScale = Maths.LerpUnclamped(from, to, t), easing, realTime, what, then);
    }

    /// <summary>Turns an object below its parent to some angles, the short way.</summary>
    public static Routine Rotate(SceneObject what, Vector3 angles, float seconds, Func<float, float>? easing = null,
        bool realTime = false, Action? then = null)
    {
        var (from, to) = (what.Transform.LocalRotation, Maths.Euler(angles));
        return Value(0, 1, seconds, t => what.Transform.LocalRotation = t == 1 ? to : Quaternion.Slerp(from, to, t), easing, realTime, what, then);
    }

    public static Routine Color(Vector4 from, Vector4 to, float seconds, Action<Vector4> set, Func<float, float>? easing = null,
        bool realTime = false, object? target = null, Action? then = null) =>
        Value(0, 1, seconds, t => set(t == 1 ? to : Vector4.Lerp(from, to, t)), easing, realTime, target, then);

    /// <summary>Ends all tweens of a target where they are; what should have followed does not.</summary>
    public static void StopAll(object target)
    {
        foreach (var (owner, routine) in running.Value)
            if (owner == target) routine.Stop();
    }

    static IEnumerator Steps(float from, float to, float seconds, Action<float> set, Func<float, float> easing, bool realTime,
        object? target, Action? then)
    {
        for (float time = 0; time < seconds; time += realTime ? Time.UnscaledDelta : Time.Delta)
        {
            if (IsGone(target)) yield break;
            set(from + (to - from) * easing(time / seconds));
            yield return null;
        }
        if (IsGone(target)) yield break;
        set(to);
        then?.Invoke();
    }

    static bool IsGone(object? target) => target is SceneObject { IsDestroyed: true } or Component { IsDestroyed: true };
}
