namespace LarderLane;

/// <summary>Writes how long something still takes, without making garbage.</summary>
public static class CountdownLabel
{
    const int Minute = 60, Hour = 60 * Minute;

    /// <summary>Hours, minutes and seconds, such as "01:04:59".</summary>
    public static void Write(Text label, float seconds)
    {
        int left = (int)Math.Max(0, seconds);
        Span<char> text = stackalloc char[16];
        if (text.TryWrite($"{left / Hour:00}:{left % Hour / Minute:00}:{left % Minute:00}", out int length)) label.SetCharacters(text[..length]);
    }
}
