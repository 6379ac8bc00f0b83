using System.Globalization;

namespace LarderLane.Service;

/// <summary>Rankings: each keeps everybody's best score, and who had it first stands above.</summary>
sealed class Boards(Database data, Rivals rivals, Func<long> now)
{
    const int MostRows = 1000, UsualRows = 100, DaysKept = 30, MostForUser = 30;

    /// <summary>Weeks and days turn at this time after midnight.</summary>
    const int SecondsLate = 7 * 3600;

    public readonly record struct Row(long User, long Score, long Place);

    /// <summary>
    /// A ranking is named by tag, span and date, or by its tag alone: then it is this week's. Whoever names it finds the rivals there.
    /// </summary>
    public string Named(Fields fields)
    {
        string week = WeekOf(now()), board = fields.Has("rank_key")
            ? $"{fields.Text("rank_key")}|week|{week}"
            : $"{fields.Text("rank_tag")}|{fields.Text("rank_type")}|{fields.Text("date")}";
        rivals.Join(board, week);
        return board;
    }

    /// <summary>Year and week, such as "202511". Both are those of its Monday, as the games count them.</summary>
    internal static string WeekOf(long seconds)
    {
        var day = DateTime.UnixEpoch.AddSeconds(seconds - SecondsLate);
        var monday = day.AddDays(-((int)day.DayOfWeek + 6) % 7);
        int week = CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(monday, CalendarWeekRule.FirstDay, DayOfWeek.Monday);
        return $"{monday.Year}{week:00}";
    }

    /// <summary>False for somebody who makes up rankings.</summary>
    public bool Submit(long user, Fields fields)
    {
        string board = Named(fields);
        if (data.Number("SELECT count(*) FROM scores WHERE user = @0 AND board <> @1", user, board) >= MostForUser) return false;
        data.Run("""
            INSERT INTO scores(board, user, score, at) VALUES(@0, @1, @2, @3)
            ON CONFLICT DO UPDATE SET score = excluded.score, at = excluded.at WHERE excluded.score > score
            """, board, user, fields.Number("score", 0, int.MaxValue), now());
        return true;
    }

    public void Leave(long user, Fields fields) => data.Run("DELETE FROM scores WHERE board = @0 AND user = @1", Named(fields), user);

    public long? ScoreOf(long user, string board) => data.Number("SELECT score FROM scores WHERE board = @0 AND user = @1", board, user);

    public long? PlaceOf(long user, string board) => data.Number("""
        SELECT 1 + (SELECT count(*) FROM scores WHERE board = @0 AND score > own.score)
                 + (SELECT count(*) FROM scores WHERE board = @0 AND score = own.score AND (at, user) < (own.at, own.user))
        FROM scores AS own WHERE board = @0 AND user = @1
        """, board, user);

    public List<Row> List(Fields fields)
    {
        string board = Named(fields);
        long rows = RowsOf(fields);
        return IsAscending(fields) ? FromBelow(board, rows) : Slice(board, 0, rows);
    }

    /// <summary>Those above and below a player, and himself.</summary>
    public List<Row> Around(long user, Fields fields)
    {
        string board = Named(fields);
        if (PlaceOf(user, board) is not { } place) return [];
        long first = Math.Max(1, place - fields.Number("start", 0, MostRows));
        var rows = Slice(board, first - 1, place - first + 1 + fields.Number("end", 0, MostRows));
        if (IsAscending(fields)) rows.Reverse();
        return rows;
    }

    /// <summary>The best placed whose scores lie between two, whichever direction is asked for: a player finds his own place by it.</summary>
    public List<Row> Between(Fields fields)
    {
        string board = Named(fields);
        long most = fields.Number("end_score", int.MinValue, int.MaxValue), least = fields.Number("start_score", int.MinValue, int.MaxValue);
        long above = data.Number("SELECT count(*) FROM scores WHERE board = @0 AND score > @1", board, most)!.Value;
        var rows = Slice(board, above, RowsOf(fields));
        rows.RemoveAll(row => row.Score < least);
        return rows;
    }

    public List<Row> Of(IEnumerable<long> users, Fields fields)
    {
        string board = Named(fields);
        var rows = users.Distinct().Where(user => ScoreOf(user, board) != null)
            .Select(user => new Row(user, ScoreOf(user, board)!.Value, PlaceOf(user, board)!.Value)).OrderBy(static row => row.Place).ToList();
        if (IsAscending(fields)) rows.Reverse();
        return rows;
    }

    /// <summary>How old they are says the latest one, too: a clock that is ahead for one start takes nobody's points away.</summary>
    public void DropOld() =>
        data.Run("DELETE FROM scores WHERE at < min(@0, (SELECT max(at) FROM scores)) - @1", now(), DaysKept * 86400L);

    List<Row> Slice(string board, long skipped, long count)
    {
        long place = skipped;
        return data.Rows(r => new Row(r.GetInt64(0), r.GetInt64(1), ++place),
            "SELECT user, score FROM scores WHERE board = @0 ORDER BY score DESC, at, user LIMIT @2 OFFSET @1", board, skipped, count);
    }

    List<Row> FromBelow(string board, long count)
    {
        long all = data.Number("SELECT count(*) FROM scores WHERE board = @0", board)!.Value;
        var rows = Slice(board, Math.Max(0, all - count), count);
        rows.Reverse();
        return rows;
    }

    static long RowsOf(Fields fields) => fields.Number("num", 1, MostRows, UsualRows);
    static bool IsAscending(Fields fields) => fields.Number("order", 1, 2) == 2;
}
