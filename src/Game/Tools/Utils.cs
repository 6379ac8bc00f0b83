namespace LarderLane;

public static class Utils
{
    /// <summary>A stored date, or the given one when there is none or it can't be read.</summary>
    public static DateTime StringToDateTime(string? text, DateTime fallback) =>
        DateTime.TryParse(text, out var date) ? date : fallback;

    /// <summary>The one form in which dates are stored: month/day/year and 24-hour time, whatever the machine's language.</summary>
    public static string DateTimeToString(DateTime date) => date.ToString("MM/dd/yyyy HH:mm:ss");

    /// <summary>The first component of a type in the loaded scenes; a line in the log when there is none.</summary>
    public static T? FindObject<T>(Component? owner = null) where T : class
    {
        if (World.Current.Find<T>() is { } found) return found;
        GlobalInit.LogError(owner == null ? $"Could not find object of type {typeof(T).Name}."
            : $"Game object '{owner.Name}' could not find object of type {typeof(T).Name}.");
        return null;
    }

    /// <summary>The nearest one above the owner's own object.</summary>
    public static T? FindComponentInParents<T>(Component owner) where T : class => owner.Object.Parent?.GetInParents<T>();
}
