namespace LarderLane;

/// <summary>The last day on which something has happened, kept as "year,day of the year". A clock that was set back brings no new day.</summary>
public sealed class LastDay(string key)
{
    readonly Stored<string> text = new(key, "0,0");

    public bool IsBefore(DateTime today)
    {
        int[] last = [.. text.Value.Split(',').Select(static part => part.AsNumber() ?? 0)];
        return (today.Year, today.DayOfYear).CompareTo((last[0], last[^1])) > 0;
    }

    public void Note(DateTime today) => text.Value = $"{today.Year},{today.DayOfYear}";
}
