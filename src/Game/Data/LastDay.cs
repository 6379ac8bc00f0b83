namespace LarderLane;

/// <summary>
/// The last day on which something has happened, kept as "year,day of the year". A clock that was set back brings no new day. One that
/// was far ahead and is right again makes the stored day today's, so that the next one counts.
/// </summary>
public sealed class LastDay(string key)
{
    readonly Stored<string> text = new(key, "0,0");

    int[] Parts => [.. text.Value.Split(',').Select(static part => part.AsNumber() ?? 0)];

    public int DayOfYear => Parts[^1];

    public bool IsBefore(DateTime today)
    {
        if (IsAhead(today)) Note(today);
        return CompareTo(today) < 0;
    }

    /// <summary>By more than a journey around the world explains.</summary>
    public bool IsAhead(DateTime today) => CompareTo(today.AddDays(1)) > 0;

    int CompareTo(DateTime day) => (Parts[0], DayOfYear).CompareTo((day.Year, day.DayOfYear));

    public void Note(DateTime today) => text.Value = $"{today.Year},{today.DayOfYear}";
}
