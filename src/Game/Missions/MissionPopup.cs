namespace LarderLane;

/// <summary>Today's tasks with the reward for all of them, and the achievements. What waits is claimed here.</summary>
public sealed class MissionPopup : UIBaseScreen
{
    const float SecondsToOpen = 1.5f, SecondsToScroll = 5, ScrollStep = 100, Pause = 0.1f, SecondsOfArrival = 0.5f;

    /// <summary>Who has this many achievements before the first that waits is led to it, until it stands this far above the lower edge.</summary>
    const int FarAway = 5, RowsBelow = 4;

    public LoopList taskList = null!, achieveList = null!;
    public Toggle taskToggleBtn = null!, achieveToggleBtn = null!;

    /// <summary>The reward for all tasks of the day.</summary>
    public SceneObject taskRewardPanel = null!, taskRewardClaim = null!, taskRewardBadge = null!, taskRewardTaken = null!, untilTomorrow = null!;
    public Gauge totalTaskProcessSlider = null!;
    public Text totalTaskProcessTxt = null!, allTasksTxt = null!;
    public SceneObject taskRedPointObj = null!, achieveRedPointObj = null!;
    public StateAnimator? popupAnim;
    public Image TotalRewardImg = null!;
    public Text TotalRewardText = null!;

    /// <summary>It scrolls by itself to the first achievement that waits.</summary>
    public bool achieveAutoScrolling;
    public int lastClaimedRewardAchieveIdx = -1;
    public bool animating;
    public MissionContentType curContentType;

    Routine? _opening, _scrolling, _coasting;
    double _listShown;

    /// <summary>The cells still come one after the other.</summary>
    public bool HasNewList => Time.RealNow - _listShown < SecondsOfArrival && !LeadsAway;

    bool LeadsAway => curContentType == MissionContentType.Achieve && XGlobal.firstAchieveRewardNoGettedIdx >= FarAway;

    static List<int> Today => XGlobal.instance.taskIdxes;
    static int Achievements => GlobalData.Instance.achievementDataList.Count;

    /// <summary>The last achievement counts the tasks of the day and belongs to them.</summary>
    static ShownMission AllTasks => new(MissionContentType.Achieve, Achievements - 1);

    public MissionContentType GetCurContentType() => curContentType;

    /// <summary>The mission of a row, as a place in its list of the catalogue.</summary>
    public int MissionAt(int row) => curContentType == MissionContentType.Achieve ? row % (Achievements - 1) : Today[row % Today.Count];

    /// <summary>How far below the first visible row another one stands.</summary>
    public int PlaceInView(int row) => row - (curContentType == MissionContentType.Achieve ? achieveList : taskList).FirstRow;

    // ---- coming and going

    public override void Show()
    {
        animating = true;
        if (popupAnim != null) popupAnim.Enabled = true;
        base.Show();
        taskRewardPanel.Active = false;
        lastClaimedRewardAchieveIdx = -1;
        StopScrolling();
        XGlobal.instance.CheckMissionProgress();
        taskList.Object.Active = achieveList.Object.Active = false;
        taskToggleBtn.IsOn = achieveToggleBtn.IsOn = false;
        taskToggleBtn.IsOn = true;
        _opening?.Stop();
        _opening = DelayInvoke.delayDo(() =>
        {
            animating = false;
            if (popupAnim != null) popupAnim.Enabled = false;
        }, SecondsToOpen, true);
        ShowAllTasks();
        UpdateRedPoint();
    }

    public override void Hide()
    {
        lastClaimedRewardAchieveIdx = -1;
        StopScrolling();
        base.Hide();
    }

    public void OnClose() => OnBack();

    // ---- the two lists

    public void OnTaskToggleValueChange(bool on)
    {
        taskList.Object.Active = on;
        if (!on) return;
        StopScrolling();
        lastClaimedRewardAchieveIdx = -1;
        if (Achievements == 0 || Today.Count == 0) return;
        Fill(MissionContentType.Task, taskList, Today.Count);
        ShowAllTasks();
    }

    public void OnAchieveToggleValueChange(bool on)
    {
        achieveList.Object.Active = on;
        if (!on) return;
        lastClaimedRewardAchieveIdx = -1;
        if (Achievements == 0) return;
        Fill(MissionContentType.Achieve, achieveList, Achievements - 1);
        taskRewardPanel.Active = untilTomorrow.Active = false;
        ScrollToAchieveRewardItem();
    }

    void Fill(MissionContentType content, LoopList list, int count)
    {
        curContentType = content;
        _listShown = Time.RealNow;
        list.Count = count;
        list.Refill();
    }

    public void UpdateRedPoint()
    {
        taskRedPointObj.Active = XGlobal.taskRewardNoGettedCount > 0;
        achieveRedPointObj.Active = XGlobal.achieveRewardNoGettedCount > 0;
        ScrollToAchieveRewardItem();
    }

    /// <summary>A cell has given its reward.</summary>
    public void NoteClaimed(int row)
    {
        if (curContentType == MissionContentType.Achieve) lastClaimedRewardAchieveIdx = row;
        else ShowAllTasks();
        UpdateRedPoint();
    }

    // ---- the way to the first achievement that waits

    public void ScrollToAchieveRewardItem()
    {
        _scrolling?.Stop();
        if (curContentType != MissionContentType.Achieve || !achieveToggleBtn.IsOn) return;
        if (lastClaimedRewardAchieveIdx < 0) achieveList.VerticalPosition = 1;
        if (!isActive || !LeadsAway) return;
        _scrolling = DelayInvoke.delayDo(() =>
        {
            if (lastClaimedRewardAchieveIdx >= XGlobal.firstAchieveRewardNoGettedIdx) return;
            _scrolling = Tween.Value(0, 1, SecondsToScroll, share =>
            {
                if (achieveList.VerticalPosition > 0 && share < 1) ScrollOn();
                else ReachAchieveTargetStopScroll();
            }, null, true, Object);
        }, Pause, true);
    }

    void ScrollOn()
    {
        achieveAutoScrolling = true;
        achieveList.Inertia = false;
        achieveList.ScrollBy(ScrollStep);
    }

    public void ReachAchieveTargetStopScroll()
    {
        _scrolling?.Stop();
        achieveAutoScrolling = false;
        _coasting?.Stop();
        _coasting = DelayInvoke.delayDo(() => achieveList.Inertia = true, Pause, true);
    }

    void StopScrolling()
    {
        _scrolling?.Stop();
        achieveAutoScrolling = false;
        achieveList.Inertia = true;
    }

    /// <summary>A row came into view.</summary>
    public void NoteFilled(int row)
    {
        if (achieveAutoScrolling && row >= XGlobal.firstAchieveRewardNoGettedIdx + RowsBelow) ReachAchieveTargetStopScroll();
    }

    // ---- the reward for all tasks

    void ShowAllTasks()
    {
        if (Achievements == 0 || curContentType != MissionContentType.Task || !taskToggleBtn.IsOn) return;
        var all = AllTasks;
        untilTomorrow.Active = all.IsClaimed && XGlobal.taskRewardNoGettedCount == 0;
        taskRewardPanel.Active = !untilTomorrow.Active;
        totalTaskProcessSlider.Show(all.Done / (float)all.Goal);
        allTasksTxt.Value = all.Description;
        totalTaskProcessTxt.Value = $"{all.Done}/{all.Goal}";
        TotalRewardImg.Sprite = XGlobal.GetGoodsSprite(all.Data.rewardType, all.Data.rewardId);
        TotalRewardText.SetNumber(all.Data.rewardCount, "x");
        taskRewardClaim.Active = all.Data.type == MissionType.ReachTaskSet && all.IsClaimable;
        totalTaskProcessSlider.Object.Active = !taskRewardClaim.Active;
        taskRewardBadge.Active = !all.IsClaimed;
        taskRewardTaken.Active = all.IsClaimed;
    }

    /// <summary>The reward popup hands it out, and keeps it when the program ends before.</summary>
    public void OnGetTaskCompleteAchieveReward()
    {
        if (curContentType != MissionContentType.Task || Achievements == 0 || AllTasks is not { Data.type: MissionType.ReachTaskSet } all) return;
        var reward = all.Reward;
        if (!all.Claim()) return;
        if (reward.goodsId == GoodsId.Gem) NexoCloud.Instance.Report("GemGet_Task", reward.goodsNum);
        XGlobal.instance.CheckMissionProgress();
        ShowAllTasks();
        UpdateRedPoint();
        TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { reward }, GoodsRewardPos.Task, false);
    }

    // ---- what flies to the counters

    public void ShowGettedReward(GoodsType type, GoodsId id, int num, Vector3 flyStartPos)
    {
        Action landed = Purse.Await(new GoodsData(type, id, num));
        switch (type)
        {
            case GoodsType.Money when id is GoodsId.Coin or GoodsId.Gem:
                FlyReward(id == GoodsId.Gem ? 1 : 0, flyStartPos, landed);
                break;
            case GoodsType.Ingredient or GoodsType.BuildIngredient:
                Vector3 tab = MainButtomButtonCtrl.instance?.btnAnis.ElementAtOrDefault(MainButtomButtonCtrl.Map)?.Transform.Position ?? default;
                CoinsAnimation.Play(XGlobal.ConvertEnumType<fly_type>(id.ToString()), flyStartPos, tab, backUpdateNum: landed);
                break;
            default:
                landed();
                break;
        }
    }

    void FlyReward(int fType, Vector3 flyStartPos, Action landed)
    {
        bool isGem = fType == 1;
        var counter = isGem ? GemAmout : coinAmount;
        var icon = isGem ? fly_type.Gem : fly_type.Coin;
        CoinsAnimation.Play(icon, flyStartPos, counter?.Transform.Position ?? default, backUpdateNum: landed);
    }
}
