using System.Numerics;

namespace LarderLane.Engine;

/// <summary>One property that a clip moves.</summary>
abstract class ClipTrack(string target)
{
    public readonly string Target = target;

    /// <summary>What the track works on: a scene object, its transform or the first component of the right type.</summary>
    public abstract object? Find(SceneObject at);

    /// <summary>Lays the value at a time over what is there, by a share from 0 to 1.</summary>
    public abstract void Apply(object on, float time, float share);

    private protected static object? Find<T>(SceneObject at) where T : class => at as T ?? at.Transform as T ?? at.Get<T>();

    /// <summary>The last key that is not after a time, -1 before the first.</summary>
    private protected static int KeyBefore<TValue>((float Time, TValue Value)[] keys, float time)
    {
        int at = keys.Length - 1;
        while (at >= 0 && keys[at].Time > time) at--;
        return at;
    }
}

sealed class ValueTrack<T>(string target, Func<T, Vector4> get, Action<T, Vector4> set, Func<float, float> easing, (float Time, Vector4 Value)[] keys) : ClipTrack(target) where T : class
{
    public override object? Find(SceneObject at) => Find<T>(at);

    public override void Apply(object on, float time, float share)
    {
        if (keys.Length == 0) return;
        int before = KeyBefore(keys, time);
        Vector4 value;
        if (before < 0) value = keys[0].Value;
        else if (before == keys.Length - 1) value = keys[before].Value;
        else
        {
            var (a, b) = (keys[before], keys[before + 1]);
            value = a.Value + (b.Value - a.Value) * easing((time - a.Time) / (b.Time - a.Time));
        }
        var owner = (T)on;
        set(owner, share >= 1 ? value : Vector4.Lerp(get(owner), value, share));
    }
}

sealed class SwitchTrack<T, TValue>(string target, Action<T, TValue> set, (float Time, TValue Value)[] keys) : ClipTrack(target) where T : class
{
    public override object? Find(SceneObject at) => Find<T>(at);

    public override void Apply(object on, float time, float share)
    {
        int before = KeyBefore(keys, time);
        if (before >= 0 && share >= 0.5f) set((T)on, keys[before].Value);
    }
}
