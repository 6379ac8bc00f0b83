/*
 * Draws one day of the calendar and pays its gifts when it is claimed. ScrollCellIndex binds the
 * cell to a row and sets its state from the claimed days in LocalDB, Update keeps the countdown,
 * and OnClickClaimReward hands the goods to TipManager. The cell stores no claim of its own, so
 * the saved count has to change before the popup is refreshed.
 */
namespace LarderLane;

/// <summary>One day in the calendar of daily gifts.</summary>
public sealed class DailyLandingHelp : ScrollCellCallBack
{
    static readonly Stored<int> doubles = new("DoubleDailyAwards");

    public Text day = null!, ToNextTime = null!;

    /// <summary>Places for what the day gives, with their pictures and numbers.</summary>
    public List<SceneObject> rewardObj = [];
    /// <summary>
    /// Goes side by side with rewardObj and rewardNum: one slot number picks the place, its picture
    /// and its number.
    /// </summary>
    public List<Image> rewardImg = [];
    public List<Text> rewardNum = [];
    public SceneObject claimBtn = null!, getSign = null!, light = null!, wrapped = null!;

    /// <summary>Counted from 1.</summary>
    public int curDay;
    public List<DailyLandingAward> dailyLandingAwards = [];
    public List<GoodsData> goodsList = [];

    int _shownMinutes;

    /// <summary>
    /// Read anew at each call, so the number shown and the goods paid both follow the stored
    /// switch.
    /// </summary>
    static int Times => doubles == 1 ? 2 : 1;

    bool IsNext => curDay == LocalDB.GetDailyRewardContinuedays() + 1;

    public override void ScrollCellIndex(int row)
    {
        curDay = row + 1;
        day.Get<LanguageLocal>()!.ReplaceText("Text_Day", curDay.ToString());
        dailyLandingAwards = GlobalData.Instance.dailySignRewards[row].dailyLandingAwards;
        for (int i = 0; i < rewardObj.Count; i++)
        {
            rewardObj[i].Active = i < dailyLandingAwards.Count;
            if (i < dailyLandingAwards.Count) ShowAward(i, dailyLandingAwards[i]);
        }
        // With 3 days claimed and today's gift still open, days 1 to 3 are signed, day 4 has the
        // button and the light, and days from 5 on are wrapped. Once today is claimed, the next
        // day shows the countdown instead of the button.
        bool isClaimed = LocalDB.TodayIsRewarded();
        claimBtn.Active = light.Active = !isClaimed && IsNext;
        getSign.Active = LocalDB.GetDailyRewardContinuedays() >= curDay;
        ToNextTime.Object.Parent!.Active = isClaimed && IsNext;
        wrapped.Active = curDay > LocalDB.GetDailyRewardContinuedays() + 1;
        // No countdown is ever -1, so the next Update must write the text for the newly bound day.
        _shownMinutes = -1;
    }

    void ShowAward(int slot, DailyLandingAward award)
    {
        rewardNum[slot].Object.Active = true;
        rewardNum[slot].SetNumber(award.Amount * Times, "X");
        // Only the kind and id matter here, hence times 1. A chest has no goods and leaves before
        // the picture is set.
        if (award.ToGoods(1) is not { } goods) return;
        rewardImg[slot].Sprite = award.type == DailyLandingRewardType.Coins
            ? GlobalData.Instance.dailyRewardCoinSprite : XGlobal.GetGoodsSprite(goods.goodsType, goods.goodsId);
        rewardObj[slot].Get<GoodsCell>()!.Field.Sprite = Skins.Wells[GoodsCell.ToneOf(goods)];
    }

    protected override void Update()
    {
        if (!IsNext) return;
        var now = Time.Date;
        // Counts to 23:59:59 and drops the fraction: at 22:30:00 that is 89 minutes. The text is
        // rewritten only when the minute changes.
        int minutes = (int)(now.Date.AddDays(1).AddSeconds(-1) - now).TotalMinutes;
        if (minutes == _shownMinutes) return;
        _shownMinutes = minutes;
        ToNextTime.Value = Measures.HoursAndMinutes(minutes);
    }

    public void OnClickClaimReward()
    {
        // Stops a second press on the same day from paying again.
        if (LocalDB.TodayIsRewarded()) return;
        NexoCloud.Instance.Report("Main_DailyReward_Claim");
        LocalDB.UpdateDailyRewardContinuedays();
        goodsList = [];
        foreach (var award in dailyLandingAwards)
        {
            if (award.ToGoods(Times) is not { } goods) continue;
            goodsList.Add(goods);
            if (goods.goodsType == GoodsType.Money)
                NexoCloud.Instance.Statistics(goods.goodsId == GoodsId.Gem ? "GemGet_sign" : "CoinGet_sign", award.Amount);
        }
        TipManager.ShowTip(TipMode.ClaimReward, goodsList, GoodsRewardPos.DailyReward, false);
        TasksManager.Instance.PlayerDidThis(MissionType.DailyQuests);
        TasksManager.Instance.PlayerDidThis(MissionType.DailyQuestInRow);
        GameCloudDataManager.Instance.SendLocalGameData(false);
        XAudioPlayer.Instance.playSound("sfx_ui_stamp");
        DailyLandingPopup.instance?.RefreshDaily();
    }
}
