namespace LarderLane;

/// <summary>The older sign-in streak, an award a day.</summary>
public static class DailyLandingAwards
{
    public const string path = "Text/dailyLanding";

    static DailyLandingAward[] table { get => field ??= []; set; }
    public static DailyLandingAward[] awards => table;

    public static bool LoadFile()
    {
        if (Json.Parse(Resources.Load<string>(path)) is not JsonArray { Count: > 0 } days) return false;
        table = [.. days.Select(static day => new DailyLandingAward().Parse((string)day!))];
        return true;
    }

    /// <summary>The award of a day, counted from 1.</summary>
    public static DailyLandingAward? GetDailyLandingAwardByID(int day) => day >= 1 && day <= awards.Length ? awards[day - 1] : null;
}
