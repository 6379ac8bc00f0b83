namespace LarderLane;

/// <summary>A row of the battle pass: the head of both tracks, or a level with its two rewards.</summary>
public sealed class BattlePassRewardItem : ScrollCellCallBack
{
    public const float HeadHeight = 84;

    public Text medalLevel = null!, distance = null!;
    public int medalLevelNum, curMedalLevelMeter;

    /// <summary>What is seen in the head, and what in a level.</summary>
    public List<SceneObject> TopObj = [], InfoObj = [];
    public List<GoodsData> goodsDatas = [];

    public Image normalCoinRewardImg = null!, medalCoinRewardImg = null!;
    public Image normalFoodRewardImg = null!, medalFoodRewardImg = null!;
    public SceneObject normalSymbolObj = null!, medalSymbolObj = null!;
    public Image normalSymbolRewardImg = null!, medalSymbolRewardImg = null!;
    public Text normalRewardNum = null!, medalRewardNum = null!;
    public SceneObject normalAni = null!, medalAni = null!;
    public Image normalLight = null!, medalLight = null!;
    public Image normalBg = null!, medalBg = null!;
    public List<Sprite> normalBgSprite = [], medalBgSprite = [];
    public SceneObject normalRewardClaimed = null!, medalRewardClaimed = null!;
    public SceneObject normalRewardLocked = null!, medalRewardLocked = null!;
    public int normalRewardId, normalRewardAmount, medalRewardId, medalRewardAmount;

    public BattlePassRoad road = null!;

    bool IsReached => PlayerInfo.Instance.BattlePassMeter >= curMedalLevelMeter;

    public override void ScrollCellIndex(int row)
    {
        bool isHead = row == 0;
        foreach (var part in TopObj) part.Active = isHead;
        foreach (var part in InfoObj) part.Active = !isHead;
        ((RectTransform)Transform).Height = isHead ? HeadHeight : BattlePassPopUp.RowStep;
        if (isHead) Object.SetFirst();
        if (isHead || BattlePassPopUp.instance?.dataList is not { } levels) return;

        var level = levels[row - 1];
        (medalLevelNum, curMedalLevelMeter) = (level.Number, level.Distance);
        medalLevel.SetNumber(medalLevelNum);
        distance.Get<LanguageLocal>()!.ReplaceText("Pass_Distance", Text.Write(level.Distance));
        (normalRewardId, normalRewardAmount) = (level.Free.Id, level.Free.Amount);
        (medalRewardId, medalRewardAmount) = (level.Medal.Id, level.Medal.Amount);
        ShowTrack(false, level.Free);
        ShowTrack(true, level.Medal);
        road.Show(levels, row - 1);
    }

    void ShowTrack(bool isMedal, BattlePassReward reward)
    {
        var (coin, food, symbol, symbolIcon, number, background, backgrounds) = isMedal
            ? (medalCoinRewardImg, medalFoodRewardImg, medalSymbolObj, medalSymbolRewardImg, medalRewardNum, medalBg, medalBgSprite)
            : (normalCoinRewardImg, normalFoodRewardImg, normalSymbolObj, normalSymbolRewardImg, normalRewardNum, normalBg, normalBgSprite);
        var (glow, light, claimed, locked) = isMedal ? (medalAni, medalLight, medalRewardClaimed, medalRewardLocked)
            : (normalAni, normalLight, normalRewardClaimed, normalRewardLocked);

        var kind = reward.IsKnown ? reward.Goods.goodsType : GoodsType.None;
        coin.Object.Active = food.Object.Active = symbol.Active = false;
        switch (kind)
        {
            case GoodsType.Money or GoodsType.BoxKey: Put(coin, coin.Object); break;
            case GoodsType.Ingredient: Put(food, food.Object); break;
            case GoodsType.Symbol or GoodsType.BuildIngredient: Put(symbolIcon, symbol); break;
        }
        number.SetNumber(reward.Amount, "X");
        background.Sprite = backgrounds[0];

        bool isTaken = BattlePassSeason.Taken(medalLevelNum, isMedal);
        claimed.Active = isTaken;
        glow.Active = light.Object.Active = IsReached && !isTaken;
        locked.Active = !IsReached;

        void Put(Image place, SceneObject slot)
        {
            place.Sprite = XGlobal.GetGoodsSprite(kind, reward.Goods.goodsId);
            slot.Active = true;
        }
    }

    // ---- claiming

    public void OnClickGetFreeReward() => Claim(false);
    public void OnClickGetMedalReward() => Claim(true);

    void Claim(bool isMedal)
    {
        var taken = BattlePassSeason.Taken(medalLevelNum, isMedal);
        if (IsReached && !taken)
        {
            NexoCloud.Instance.Report("Claim_Battlepass_reward");
            NexoCloud.Instance.Report((isMedal ? "Reward_Medal_" : "Reward_free_") + medalLevelNum);
            taken.Value = true;             // the reward popup stores the goods, and this along with them
            if (isMedal) GetRewardById(medalRewardId, medalRewardAmount);
            else GetRewardById(normalRewardId, normalRewardAmount);
            TasksManager.Instance.PlayerDidThis(MissionType.GetBattlePassReward, 1);
        }
        BattlePassPopUp.instance?.RefreshScrollRect();
    }

    /// <summary>Offers a reward in the reward popup, which grants it.</summary>
    public void GetRewardById(int id, int amount)
    {
        var reward = new BattlePassReward(id, amount);
        goodsDatas = reward.IsKnown ? [reward.Goods] : [];
        string? earned = goodsDatas is not [{ goodsType: GoodsType.Money } money] ? null
            : money.goodsId == GoodsId.Gem ? "GemGet_BattlePass" : "CoinGet_BattlePass";
        if (earned != null) NexoCloud.Instance.Report(earned, amount);
        TipManager.ShowTip(TipMode.ClaimReward, goodsDatas, GoodsRewardPos.CharacterScreen, false);
    }

    public Sprite? GetRewardSpriteById(string id) =>
        int.TryParse(id, out int number) && new BattlePassReward(number, 1).IsKnown ? GlobalData.Instance.GetRewardSpriteById(id) : null;
}
