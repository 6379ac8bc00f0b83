namespace LarderLane.Service;

/// <summary>
/// How often something happened in all games together, and what players suggest. Anybody can send such things: there is a limit to how much
/// is kept.
/// </summary>
sealed class Reports(Database data, Func<long> now)
{
    const int MostEvents = 2000, MostSuggestions = 10000, SuggestionsADay = 5, LongestSuggestion = 2000, SecondsOfDay = 86400;

    public bool NoteEvent(Fields form)
    {
        string name = form.Text(form.Has("event1") ? "event1" : form.Has("event2") ? "event2" : "event3");
        return data.Run("""
            INSERT INTO events(name, times, amount) SELECT @0, 1, @1
            WHERE EXISTS(SELECT 1 FROM events WHERE name = @0) OR (SELECT count(*) FROM events) < @2
            ON CONFLICT(name) DO UPDATE SET times = times + 1, amount = amount + excluded.amount
            """, name, form.Number("num_count", int.MinValue, int.MaxValue), MostEvents) == 1;
    }

    public bool NoteSuggestion(Fields form) => data.Run("""
        INSERT INTO suggestions(sender, name, text, at) SELECT @0, @1, @2, @3
        WHERE (SELECT count(*) FROM suggestions) < @4 AND (SELECT count(*) FROM suggestions WHERE sender = @0 AND at > @5) < @6
        """, form.Text("uid"), form.Text("nickname", mayBeEmpty: true), form.Text("response", LongestSuggestion), now(), MostSuggestions,
        now() - SecondsOfDay, SuggestionsADay) == 1;

    /// <summary>Events by name with how often and how much, then suggestions, the latest first.</summary>
    public List<string> List() =>
    [
        .. data.Rows(static row => $"{row.GetString(0)} {row.GetInt64(1)} {row.GetInt64(2)}",
            "SELECT name, times, amount FROM events ORDER BY name"),
        .. data.Rows(static row => $"\"{row.GetString(0)}\" {row.GetString(1)}", "SELECT name, text FROM suggestions ORDER BY id DESC"),
    ];
}
