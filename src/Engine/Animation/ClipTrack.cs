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
