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
        public bool isSent, isCredited;
    }

    static readonly Stored<List<Best>> stored = new("BestRuns");

    /// <summary>A run has come so far. It may go on, and then its later points take the place of these.</summary>
    public static void Note(int score)
    {
        var bests = stored.Value;
        long now = LocalDB.GetCurTimeSeconds();
        if (bests.Exists(best => DayOf(best.at) == DayOf(now) && best.score >= score)) return;
        bests.RemoveAll(best => DayOf(best.at) == DayOf(now));
        bests.Add(new() { at = now, score = score });
        if (bests.Count > DaysKept) bests.RemoveAt(0);              // the one noted first, whatever its date says
        stored.Value = bests;

        static long DayOf(long seconds) => (seconds - LocalDB.ServerTimeToAmericaTime) / SecondsOfDay;
    }

    /// <summary>Lets the player have them as his best ones, for whatever reason he doesn't yet. A run that goes on sees to itself.</summary>
    public static void Credit()
    {
        if (TasksManager.Instance.inRun) return;
        XGlobal.instance.GetWeekStart_SetRankTag();
        var player = PlayerInfo.Instance;
        var bests = stored.Value;
        foreach (var best in bests)
        {
            player.highestScore = best.score;
            if (!IsRecent(best) || WeekOf(best) != XGlobal.instance.GetWeekDate()) continue;
            if (!best.isCredited && best.score > player.WeekhighestScore) TasksManager.Instance.PlayerDidThis(MissionType.BeatOwnHighscore);
            player.WeekhighestScore = best.score;
            best.isCredited = true;
        }
        stored.Value = bests;
    }

    /// <summary>Tells the service what it may not have heard, as soon as it knows the player and he knows its date.</summary>
    public static void Send()
    {
        if (!LocalDB.getAppStartServiceTime || XGlobal.instance.myselfPlayer is not { uid: not "" }) return;
        Credit();
        foreach (var week in stored.Value.Where(static best => !best.isSent && IsRecent(best)).GroupBy(WeekOf))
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

    /// <summary>Not when a clock was wrong, today's or that of the run: then its week comes when its day does.</summary>
    static bool IsRecent(Best best) => LocalDB.GetCurTimeSeconds() - best.at is >= 0 and < DaysKept * SecondsOfDay;

    /// <summary>By the service's clock, whatever this machine's says.</summary>
    static string WeekOf(Best best) => XGlobal.WeekTag(LocalDB.ServerDay.AddSeconds(best.at - LocalDB.GetCurTimeSeconds()));
}
