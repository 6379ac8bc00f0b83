namespace LarderLane.Engine;

/// <summary>A property that changes at its keys: a sprite, an active flag.</summary>
sealed class SwitchTrack<T, TValue>(string target, Action<T, TValue> set, (float Time, TValue Value)[] keys) : ClipTrack(target) where T : class
{
    public override object? Find(SceneObject at) => Find<T>(at);

    public override void Apply(object on, float time, float share)
    {
        int before = KeyBefore(keys, time);
        if (before >= 0 && share >= 0.5f) set((T)on, keys[before].Value);
    }
}
