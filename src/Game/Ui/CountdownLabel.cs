namespace LarderLane;

/// <summary>Says how long something still takes, as "2d 5h", "3h 20m" or "04:59".</summary>
public sealed class CountdownLabel : Component
{
    const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    DateTime _end;
    int _shown = -1;
    Action? _over;

    public int SecondsLeft => (int)Math.Ceiling(Math.Max(0, (_end - Time.UtcDate).TotalSeconds));

    public void Start(double seconds, Action? over = null)
    {
        _end = Time.UtcDate.AddSeconds(seconds);
        _over = over;
        _shown = -1;
        Enabled = true;
        Update();
    }

    /// <summary>Hours, minutes and seconds, for whoever counts himself.</summary>
    public static void Write(Text label, float seconds)
    {
        int left = (int)Math.Max(0, seconds);
        Span<char> text = stackalloc char[16];
        if (text.TryWrite($"{left / Hour:00}:{left % Hour / Minute:00}:{left % Minute:00}", out int length)) label.SetCharacters(text[..length]);
    }

    protected override void Update()
    {
        int left = SecondsLeft;
        if (left == _shown || Get<Text>() is not { } label) return;
        _shown = left;
        Span<char> text = stackalloc char[24];
        int length;
        bool written = left >= Day ? text.TryWrite($"{left / Day}d {left % Day / Hour}h", out length)
            : left >= Hour ? text.TryWrite($"{left / Hour}h {left % Hour / Minute}m", out length)
            : text.TryWrite($"{left / Minute:00}:{left % Minute:00}", out length);
        if (written) label.SetCharacters(text[..length]);
        if (left > 0) return;
        Enabled = false;
        var over = _over;
        _over = null;
        over?.Invoke();
    }
}
