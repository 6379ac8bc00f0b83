namespace LarderLane;

/// <summary>The week's boards: who runs best, what that brings, and where the player stands.</summary>
public sealed partial class LeaderboardPopup : UIBaseScreen, ISole<LeaderboardPopup>
{
    const float SecondsOfArrival = 0.6f;

    public static LeaderboardPopup? instance => ISole<LeaderboardPopup>.Find();

    public GlobalBoard Global = null!, Second = null!;
    public FriendsBoard Friends = null!;

    public SceneObject loadingObj = null!, loadFailedObj = null!;

    /// <summary>The player's own row, always in view.</summary>
    public LeaderboardItem myInfoItem = null!;

    /// <summary>The week and what is left of it; the other boards write their names there.</summary>
    public LanguageLocal WeekOfYear = null!, WeekRewardLeftTime = null!;
    public SceneObject TimeLeft = null!;

    /// <summary>Shows how the player's row moves up after a run.</summary>
    public LeaderboardAniamtionItemctl Climb = null!;

    /// <summary>All between the two bars; without the lower one it is taller.</summary>
    public RectTransform Body = null!;
    public SceneObject Cross = null!;

    [NotCopied] RankPrizes? _prizes;
    double _listShown;

    public RankPrizes Prizes => _prizes ??= RankPrizes.Load();
    public List<int> showRankRewardIdx => Prizes.Starts;
    public Dictionary<int, int> showRankRewardKey_Value => Prizes.Ends;
    public Dictionary<int, List<GoodsData>> goodsRewardList => Prizes.Goods;

    public List<VornPlayer> globalRankDataList => Global.Players;
    public List<VornPlayer> fbRankDataList => Friends.Players;
    public int myGlobalRankIdx => Global.OwnPlace;
    public int myFBRankIdx => Friends.OwnPlace;

    static bool IsPopup => UIScreenController.Instance?.HasPopupName(nameof(UITypeName.LeaderboardScreen)) == true;

    // ---- coming and going

    public override void Show()
    {
        GlobalInit.Instance.ShowNoServicePopup();
        base.Show();
        Cross.Active = IsPopup;
        Body.OffsetMin = new(0, IsPopup ? 0 : TabBar.BarHeight);
        Global.Forget();
        Second.Forget();
        LocalDB.RequestTimeServer(0);
        XGlobal.instance.GetWeekStart_SetRankTag();
        Global.Tab.IsOn = true;
        ShowWeekData();
        Global.Request();
        Friends.Request();
        ShowPlayer();
        MainButtomButtonCtrl.Unlock();
        MainButtomButtonCtrl.instance?.RefreshToturailStep();
    }

    public override void Hide()
    {
        base.Hide();
        Global.Forget();
        Second.Forget();
    }

    public override void OnBack()
    {
        if (IsPopup) base.OnBack();
        else if (Opens.Ranking) MainButtomButtonCtrl.instance?.OnClickButtonByIndex(MainButtomButtonCtrl.Menu);
    }

    public void OnClose() => UIScreenController.Instance?.ClosePopup();

    // ---- the tabs

    public void OnGlobalToggleValueChange(bool isOn)
    {
        Global.OnTab(isOn);
        if (isOn) ShowWeekData();
    }

    public void OnVipToggleValueChange(bool isOn) => Switch(Second, isOn, "Leaderboard_World");
    public void OnFriendToggleValueChange(bool isOn) => Switch(Friends, isOn, "Leaderboard_Friends");

    void Switch(WeekBoard board, bool isOn, string title)
    {
        board.OnTab(isOn);
        if (isOn) ShowTitle(title);
    }

    void ShowTitle(string key)
    {
        TimeLeft.Active = false;
        WeekOfYear.ReplaceText(key, "");
    }

    WeekBoard? BoardOf(LeaderboardType type) => type switch
    {
        LeaderboardType.NormalGlobal => Global,
        LeaderboardType.SecondGlobal => Second,
        LeaderboardType.FBFriend => Friends,
        _ => null,
    };

    /// <summary>The board that is seen.</summary>
    WeekBoard? Chosen => Global.Tab.IsOn ? Global : Second.Tab.IsOn ? Second : Friends.Tab.IsOn ? Friends : null;

    // ---- what the rows ask

    public VornPlayer? GetRankedPlayer(LeaderboardType type, int index) => BoardOf(type)?.PlayerAt(index);
    public int GetRankDataCount(LeaderboardType type) => type == LeaderboardType.FBFriend ? 0 : BoardOf(type)?.Players.Count ?? 0;

    /// <summary>The player's place on a board, or on the one that is seen.</summary>
    public int OwnPlaceOn(LeaderboardType type) => (BoardOf(type) ?? Chosen)?.OwnPlace ?? -1;

    public void UpdateGlobalRankList()
    {
        SetWeekRewardData();
        Global.Fill();
    }

    public void SetWeekRewardData() => _prizes = null;

    /// <summary>The cells of a new list come one after the other; those that are scrolled into view are simply there.</summary>
    public bool HasNewList => Time.RealNow - _listShown < SecondsOfArrival;
    public int RowInView(LeaderboardItem row) => row.itemIdx - (BoardOf(row.rankType)?.List.FirstRow ?? 0);
    public void NoteNewList() => _listShown = Time.RealNow;

    // ---- what the boards show

    public void ShowOwnRow() => myInfoItem.UpdateData(XGlobal.instance.myselfPlayer, -1);

    public void ShowState(WeekBoard board)
    {
        loadingObj.Active = !board.IsLoaded;
        loadFailedObj.Active = board.IsLoaded && board.Players.Count == 0;
        if (!loadFailedObj.Active) return;
        loadFailedObj.GetInChildren<Image>()!.Sprite = Icons.Get(board.IsKnown ? "trophy" : "NoNetwork");
        loadFailedObj.GetInChildren<LanguageLocal>()!.ReplaceText(board.IsKnown ? "Leaderboard_Nobody" : "Leaderboard_Failed", "");
    }

    void ShowWeekData()
    {
        TimeLeft.Active = LocalDB.serverTime > 0;
        if (!TimeLeft.Active)
        {
            ShowTitle("Leaderboard_Cup");
            return;
        }
        var now = LocalDB.ServerDay;
        int days = (7 - (int)now.DayOfWeek) % 7, hours = 23 - now.Hour;
        XGlobal.NoteFirstRankWeek();
        WeekOfYear.ReplaceText("Leaderboard_Week", $"{XGlobal.ServerWeek.Week}");
        WeekRewardLeftTime.ReplaceTextLanguage("", "Leaderboard_LeftTime", days.ToString(), hours.ToString());
    }
}
