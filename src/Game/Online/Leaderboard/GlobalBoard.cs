namespace LarderLane;

/// <summary>
/// A board of all players. The service is asked for it once a day, so the player's best score of the week is placed here: he sees himself
/// climb right after a run.
/// </summary>
public sealed class GlobalBoard : WeekBoard
{
    const int Full = 100;

    /// <summary>A copy that hasn't come by then is none.</summary>
    const float SecondsToRead = 1;

    public string Tag = XGlobal.XReadOnly.NORMAL_GLOBAL_RANK_TAG;

    /// <summary>The first board shows what its places bring.</summary>
    bool HasPrizes => Tag == XGlobal.XReadOnly.NORMAL_GLOBAL_RANK_TAG;

    protected override string Title => HasPrizes ? "GLOBAL RANK" : "VIP RANK";
    protected override float SecondsOfRest => 0.5f;
    protected override int CellCount => HasPrizes ? Screen.Prizes.CellCount(Players.Count) : Players.Count;

    public override void Request()
    {
        Begin();
        if (XGlobal.instance.myselfPlayer is not { } self)
        {
            ReadAgain();
            return;
        }
        self.rankIdx = -1;
        GlobalInit.Log($"start request {Title} data, time: {Time.Now}");
        WaitAtMost(Patience, ReadAgain);
        XGlobal.instance.RequestWeekRanking(Tag, Take, ReadAgain);
    }

    protected override void ReadAgain()
    {
        WaitAtMost(SecondsToRead, ShowAnswer);
        XGlobal.ReadWeekRanking(Tag, Take);
    }

    void Take(string answer)
    {
        Read(answer);
        ShowAnswer();
    }

    public override void OnTab(bool isOn)
    {
        // The second board is asked for when somebody wants to see it.
        if (isOn && !HasPrizes) Request();
        base.OnTab(isOn);
    }

    // ---- the player's own row

    protected override void FindOwnPlace()
    {
        var profile = PlayerInfo.Instance;
        var found = Players.Find(static player => player.uid == LocalDB.uniqueCloudUid);
        if (found != null && !XGlobal.HasTodaysRanking(Tag))
        {
            Players.Remove(found);                  // an older copy may hold his score of last week
            found = null;
        }
        if (found != null && HasPrizes)
        {
            XGlobal.instance.myselfPlayer = found;
            profile.WeekhighestScore = found.score;
        }
        var self = XGlobal.instance.myselfPlayer ??= new(new(LocalDB.uniqueCloudUid) { country = LocalDB.countryCode }, Full, isMe: true);
        self.playerLevel = XGlobal.instance.GetPlayerCurLevel();
        self.name = LocalDB.playerChangedName;
        self.score = Math.Max(found?.score ?? 0, profile.WeekhighestScore);
        if (Players.Count == 0) return;

        int row = found == null ? Players.Count : Players.IndexOf(found);
        if (Players.Count >= Full)
        {
            if (self.score < Players[Full - 1].score)
            {
                AskForOwnPlace();
                return;
            }
            row = Math.Min(row, Full - 1);
        }
        if (row == Players.Count) Players.Add(self);
        else Players[row] = self;
        for (; row > 0 && Players[row - 1].score < self.score; row--)
        {
            (Players[row - 1], Players[row]) = (self, Players[row - 1]);
            Players[row].rankIdx = row + 1;
        }
        self.rankIdx = OwnPlace = row + 1;
    }

    /// <summary>Far below the others only the service knows it.</summary>
    void AskForOwnPlace() => VornCloud.Instance.RequestRankListWithScore(answer =>
    {
        if ((CloudAnswer.DataOf(answer) as JsonObject)?.Select(static row => row.Value).OfType<JsonObject>().FirstOrDefault() is not { } row
            || row["level"]?.ToString().AsNumber() is not { } place) return;
        OwnPlace = place;
        XGlobal.instance.myselfPlayer?.rankIdx = place;
        Screen.ShowOwnRow();
    }, LocalDB.serverTime, LocalDB.uniqueCloudUid, VornCloud.Instance.GetDeviceUid(), new(Tag), RankOrder.Asc, 1,
        PlayerInfo.Instance.WeekhighestScore, 1);

    protected override void ShowClimb()
    {
        if (!HasPrizes || OwnPlace <= 0 || OwnPlace > Players.Count) return;
        int former = OwnPlace + Players.Skip(OwnPlace).Count(static player => player.score >= XGlobal.formerHighScore);
        if (former > OwnPlace) Screen.Climb.Play(former, OwnPlace);
    }
}
