namespace LarderLane;

/// <summary>Numbers that move over time, as routines for the caller to run.</summary>
public static class myTween
{
    /// <summary>Called at the end of every tween on game time.</summary>
    public static Action? complete;

    public static IEnumerator To(float duration, Action<float> callback) => To(duration, 0, 1, callback);

    public static IEnumerator To(float duration, float start, float end, Action<float> callback)
    {
        float begin = Time.Now;
        while (Time.Now < begin + duration)
        {
            callback(Maths.Lerp(start, end, (Time.Now - begin) / duration));
            yield return null;
        }
        callback(end);
        complete?.Invoke();
    }

    /// <summary>Moves while the game is paused, too.</summary>
    public static IEnumerator RealtimeTo(float duration, float start, float end, Action<float> callback)
    {
        double begin = Time.RealNow;
        while (Time.RealNow < begin + duration)
        {
            callback(Maths.Lerp(start, end, (float)(Time.RealNow - begin) / duration));
            yield return null;
        }
        callback(end);
    }
}
