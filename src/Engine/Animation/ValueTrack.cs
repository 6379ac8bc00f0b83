using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A property that glides from key to key: a place, a size, a colour.</summary>
sealed class ValueTrack<T>(string target, Func<T, Vector4> get, Action<T, Vector4> set, Func<float, float> easing,
    (float Time, Vector4 Value)[] keys) : ClipTrack(target) where T : class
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
