using System.Text.Json.Nodes;

namespace LarderLane.Service;

/// <summary>
/// Letters to the players: everybody's prize for a finished week, and what the operator writes. Each kind of letter reaches a player once;
/// a deleted one stays as a mark, so that it never comes again.
/// </summary>
sealed class Mail(Database data, Seed seed, Func<long> now)
{
    const string PrizeSender = "WeekRankReward", PrizeBoard = "1", WeekBoard = PrizeBoard + "|week|", WeekKind = "week:";
    const int DaysKept = 60, SecondsOfDay = 86400;

    /// <summary>So long after their week somebody's points still count for it: he has played without a network.</summary>
    const int WeeksLate = 4;

    readonly record struct Letter(long Id, string Kind, long Place, long Score, long At);
    readonly record struct Result(long User, string Week, long Score, long At, long Place);

    /// <summary>
    /// Sends the prizes of all weeks before this one. Clocks go wrong: a letter that names a place before its week is over comes again at the
    /// end, and the mark of a deleted one stays as long as there is a ranking that would bring it back.
    /// </summary>
    public void DeliverPrizes(string week) => data.Whole(() =>
    {
        const string ofPrizes = $"DELETE FROM mail WHERE kind GLOB '{WeekKind}*'",
            hasRanking = $"EXISTS (SELECT 1 FROM scores WHERE board = replace(kind, '{WeekKind}', '{WeekBoard}') AND scores.user = mail.user)";
        data.Run($"{ofPrizes} AND kind >= @0 AND NOT taken AND {hasRanking}", WeekKind + week);
        data.Run($"{ofPrizes} AND at < @0 AND taken AND NOT {hasRanking}", Oldest);
        foreach (var result in ResultsBefore(week))
            data.Run("INSERT OR IGNORE INTO mail(user, kind, place, score, at) VALUES(@0, @1, @2, @3, @4)",
                result.User, WeekKind + result.Week, result.Place, result.Score, now());
        return true;
    });

    /// <summary>Where those who have a device ended. A ranking whose scores came in other weeks than its own was never one.</summary>
    IEnumerable<Result> ResultsBefore(string week) =>
        data.Rows(static r => new Result(r.GetInt64(0), r.GetString(1)[WeekBoard.Length..], r.GetInt64(2), r.GetInt64(3), r.GetInt64(4)), """
            SELECT * FROM (SELECT user, board, score, at, row_number() OVER (PARTITION BY board ORDER BY score DESC, at, user)
                FROM scores WHERE board GLOB @0 AND board < @1)
            WHERE user IN (SELECT user FROM devices)
            """, WeekBoard + "*", WeekBoard + week)
            .Where(static result => IsInTime(result.Week, result.At));

    static bool IsInTime(string week, long at) =>
        Enumerable.Range(0, WeeksLate + 1).Any(late => week == Boards.WeekOf(at - late * 7 * SecondsOfDay));

    /// <summary>Somebody's points have come after the prizes of their week: he gets his now, or his letter names the better place.</summary>
    public void DeliverLate(long user, string board, Boards boards)
    {
        if (board.Split('|') is not [PrizeBoard, "week", var week] || week == Boards.WeekOf(now()) || !IsInTime(week, now())) return;
        data.Run("""
            INSERT INTO mail(user, kind, place, score, at) VALUES(@0, @1, @2, @3, @4)
            ON CONFLICT(user, kind) DO UPDATE SET place = excluded.place, score = excluded.score WHERE NOT taken AND excluded.place < place
            """, user, WeekKind + week, boards.PlaceOf(user, board)!, boards.ScoreOf(user, board)!, now());
    }

    long Oldest => now() - DaysKept * SecondsOfDay;

    /// <summary>A player's letters by their ids, the latest first.</summary>
    public JsonObject List(long user, string language)
    {
        foreach (var (letter, _) in seed.Letters)
            if (letter != PrizeSender)
                data.Run("INSERT OR IGNORE INTO mail(user, kind, place, score, at) VALUES(@0, @1, 0, 0, @2)", user, letter, now());
        var list = new JsonObject();
        foreach (var letter in data.Rows(static r => new Letter(r.GetInt64(0), r.GetString(1), r.GetInt64(2), r.GetInt64(3), r.GetInt64(4)),
            "SELECT id, kind, place, score, at FROM mail WHERE user = @0 AND NOT taken AND at >= @1 ORDER BY id DESC", user, Oldest))
            if (Write(letter, language) is { } written) list[$"{letter.Id}"] = written;
        return list;
    }

    JsonObject? Write(Letter letter, string language)
    {
        bool isPrize = letter.Kind.StartsWith(WeekKind, StringComparison.Ordinal);
        string sender = isPrize ? PrizeSender : letter.Kind;
        if (seed.Letters[sender] is not JsonObject text) return null;               // the operator has withdrawn it
        return new()
        {
            ["efrom"] = sender, ["type"] = isPrize ? letter.Kind : "", ["tag"] = isPrize ? PrizeBoard : "",
            ["rank"] = $"{letter.Place}", ["score"] = $"{letter.Score}", ["stime"] = Date(letter.At), ["etime"] = Date(letter.At + DaysKept * SecondsOfDay),
            ["emails"] = new JsonObject { ["eTitle"] = Seed.InLanguage(text["title"], language), ["eContent"] = Seed.InLanguage(text["text"], language) },
            ["goods"] = isPrize ? seed.PrizeFor(letter.Place) : text["goods"]?.DeepClone() ?? false,
        };
    }

    /// <summary>True for the one who deletes a letter that is there.</summary>
    public bool Delete(long user, long id) => data.Run("UPDATE mail SET taken = 1 WHERE id = @0 AND user = @1 AND NOT taken", id, user) == 1;

    static string Date(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToString("yyyy-MM-dd HH:mm:ss");
}
