namespace LarderLane;

/// <summary>
/// Lets its object arrive whenever it is switched on: it fades in, grows or slides, and swings a little past its place. What moves the
/// object meanwhile is kept.
/// </summary>
public sealed class Appears : Component
{
    /// <summary>Its first size, as a share of its own.</summary>
    public float From = 0.72f;

    /// <summary>Where it comes from, in canvas units beside its place.</summary>
    public Vector2 Shift;
    public float Delay, Seconds = 0.34f;

    Vector3 _size;
    Vector2 _shifted;
    bool _arriving;

    protected override void OnEnable()
    {
        if (!_arriving) _size = Object.LocalScale;
        _arriving = true;
        StartRoutine(Arrive());
    }

    // The next time it starts from where it belongs.
    protected override void OnDisable()
    {
        if (_arriving) Set(1, 1);
        _arriving = false;
    }

    IEnumerator Arrive()
    {
        for (float time = -Delay; time < Seconds; time += Time.UnscaledDelta)
        {
            float share = Math.Max(0, time / Seconds);
            Set(Easing.OutBack(share), Math.Min(1, share * 2.5f));
            yield return null;
        }
        Set(1, 1);
        _arriving = false;
    }

    void Set(float way, float alpha)
    {
        if (From != 1) Object.LocalScale = _size * Maths.LerpUnclamped(From, 1, way);
        if (Shift != default)
        {
            var shift = Shift * (1 - way);
            Object.LocalPosition += new Vector3(shift - _shifted, 0);
            _shifted = shift;
        }
        if (Get<CanvasGroup>() is { } group) group.Alpha = alpha;
    }
}
