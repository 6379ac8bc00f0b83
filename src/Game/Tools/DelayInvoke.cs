namespace LarderLane;

/// <summary>Calls something once after a while, whatever becomes of the scene that asked for it.</summary>
public sealed class DelayInvoke : Component
{
    public static DelayInvoke instance => field ??= Kept.Make<DelayInvoke>("DelayInvoke");

    /// <summary>Runs the callback after the delay. Without a delay it has run when this returns.</summary>
    public static Routine delayDo(Action? callback, float delay, bool ignoreTimeScale = false) =>
        instance.StartRoutine(ignoreTimeScale ? startIgnoreTimeScale(callback, delay) : start(callback, delay));

    /// <summary>The same wait for a component of the caller's own, with which it then ends.</summary>
    public static IEnumerator start(Action? callback, float delay)
    {
        float end = Time.Now + delay;
        while (Time.Now < end) yield return null;
        callback?.Invoke();
    }

    public static IEnumerator startIgnoreTimeScale(Action? callback, float delay)
    {
        double end = Time.RealNow + delay;
        while (Time.RealNow < end) yield return null;
        callback?.Invoke();
    }

    public static void stopCoroutine(Routine? handle) => handle?.Stop();
}
