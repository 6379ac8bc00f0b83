namespace LarderLane;

/// <summary>
/// How often something has happened today, kept as one text of the day and the number. <c>today</c> says which day counts; another
/// day's number is worth nothing. A limit of 0 allows everything.
/// </summary>
public sealed class DailyCount(string key, Func<string> today, char separator = '-', int limit = 0, Stored<long>? last = null, int secondsBetween = 0)
{
    readonly Stored<string> text = new(key, $"-1{separator}0");

    /// <summary>As it is stored.</summary>
    public string Text => text;

    public int Times
    {
        get => Read() is var (day, times) && day == today() ? times : 0;
        set => text.Value = $"{today()}{separator}{value}";
    }

    /// <summary>The number of the last day that has one.</summary>
    public int LastTimes => Read().Times;

    public bool MayHappen => limit == 0 || Times < limit && (last == null || LocalDB.GetCurTimeSeconds() >= LocalDB.Past(last) + secondsBetween);

    public void Happened()
    {
        Times++;
        last?.Value = LocalDB.GetCurTimeSeconds();
    }

    (string Day, int Times) Read()
    {
        string[] parts = text.Value.Split(separator);
        return parts.Length == 2 && int.TryParse(parts[1], out int times) ? (parts[0], times) : ("", 0);
    }
}
