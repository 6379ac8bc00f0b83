namespace LarderLane;

/// <summary>
/// The best run of each day for some weeks. Who closes the game before his result, or plays while the account service is silent, finds his
/// points later: they count for the week in which he made them.
/// </summary>
static class BestRuns
{
    const int DaysKept = 28, SecondsOfDay = 86400;

    sealed class Best
    {
        public long at;
        public int score;
        public bool isSent;
    }

    static readonly Stored<List<Best>> stored = new("BestRuns");

    /// <summary>A run has come so far. It may go on, and then its later points take the place of these.</summary>
    public static void Note(int score)
    {
        var bests = stored.Value;
        long now = LocalDB.GetCurTimeSeconds();
        if (bests.Exists(best => DayOf(best.at) == DayOf(now) && best.score >= score)) return;
        bests.RemoveAll(best => DayOf(now) - DayOf(best.at) is 0 or > DaysKept);
        bests.Add(new() { at = now, score = score });
        stored.Value = bests;

        static long DayOf(long seconds) => (seconds - LocalDB.ServerTimeToAmericaTime) / SecondsOfDay;
    }

    /// <summary>Lets the player have them as his best ones, for whatever reason he doesn't yet.</summary>
    public static void Credit()
    {
        XGlobal.instance.GetWeekStart_SetRankTag();
        var player = PlayerInfo.Instance;
        foreach (var best in stored.Value)
        {
            player.highestScore = best.score;
            if (IsAhead(best) || WeekOf(best) != XGlobal.instance.GetWeekDate()) continue;
            if (best.score > player.WeekhighestScore) TasksManager.Instance.PlayerDidThis(MissionType.BeatOwnHighscore);
            player.WeekhighestScore = best.score;
        }
    }

    /// <summary>Tells the service what it may not have heard, as soon as it knows the player and he knows its date.</summary>
    public static void Send()
    {
        if (!LocalDB.getAppStartServiceTime || XGlobal.instance.myselfPlayer is not { uid: not "" }) return;
        Credit();
        foreach (var week in stored.Value.Where(static best => !best.isSent && !IsAhead(best)).GroupBy(WeekOf))
        {
            int score = week.Max(static best => best.score);
            Submit(XGlobal.XReadOnly.VIP_GLOBAL_RANK_TAG, week.Key, score, null);
            Submit(XGlobal.XReadOnly.NORMAL_GLOBAL_RANK_TAG, week.Key, score, answer =>
            {
                if (CloudAnswer.Read(answer) is not { Status: CloudAnswer.Good }) return;
                var bests = stored.Value;
                foreach (var best in bests) best.isSent |= best.score <= score && WeekOf(best) == week.Key;
                stored.Value = bests;
                PlayerInfo.Instance.NoteGain();
            });
        }
    }

    public static void Submit(string board, string week, int score, Action<string>? answer) =>
        VornCloud.Instance.SubmitScoreAES(answer, LocalDB.serverTime, LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(),
            new(board, RankType.week, week), score, -1, 1);

    /// <summary>A clock was wrong, today's or that of the run, whose week comes when its day does.</summary>
    static bool IsAhead(Best best) => best.at > LocalDB.GetCurTimeSeconds();

    /// <summary>By the service's clock, whatever this machine's says.</summary>
    static string WeekOf(Best best) => XGlobal.WeekTag(LocalDB.ServerDay.AddSeconds(best.at - LocalDB.GetCurTimeSeconds()));
}
