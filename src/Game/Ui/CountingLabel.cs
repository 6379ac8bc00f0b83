namespace LarderLane;

/// <summary>Counts a number up or down to its new value. What the label shows first is there at once.</summary>
public sealed class CountingLabel : Component
{
    const float Seconds = 0.7f;

    long _shown, _aim;
    bool _isShowing;
    Routine? _counting;

    public string before = "", after = "";

    /// <summary>Shows a number on a label, counted if the label can do that.</summary>
    public static void Show(Text? label, long number)
    {
        if (label?.Get<CountingLabel>() is { } counting) counting.Show(number);
        else label?.SetNumber(number);
    }

    /// <summary>The next number is there at once: the player has seen it elsewhere.</summary>
    public static void Forget(Text? label)
    {
        if (label?.Get<CountingLabel>() is { } counting) counting._isShowing = false;
    }

    public void Show(long number)
    {
        if (_isShowing && number == _aim) return;
        _aim = number;
        _counting?.Stop();
        if (_isShowing && Object.IsActiveInHierarchy) _counting = StartRoutine(Count(_shown));
        else Write(number);
        _isShowing = true;
    }

    IEnumerator Count(long from)
    {
        for (float time = 0; time < Seconds; time += Time.UnscaledDelta)
        {
            Write(from + (long)MathF.Round((_aim - from) * Easing.OutCubic(time / Seconds)));
            yield return null;
        }
        Write(_aim);
    }

    void Write(long number)
    {
        _shown = number;
        Get<Text>()?.SetNumber(number, before, after);
    }

    protected override void OnDisable()
    {
        if (_isShowing && _shown != _aim) Write(_aim);
        _isShowing = false;                     // what changed meanwhile was seen elsewhere
    }
}
