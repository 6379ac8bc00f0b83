/*
 * Draws one row of the road and lets the player claim from it. ScrollCellIndex redraws the whole
 * row from its index; it runs when the row is enabled, and again for each row when LevelInfoTip
 * refreshes after a claim. levelTipPopUp and curIndex must therefore be set before the row is
 * enabled. A claim isn't limited to this row: LevelInfoTip gathers the goods, and this class hands
 * them out, reports them and shows them.
 */
namespace LarderLane;

/// <summary>A milestone on the road of levels: the dishes, the city and the goods that it brings.</summary>
public sealed class LevelInfoFoodItem : Component
{
    /// <summary>Its place in the road's list of levels.</summary>
    public int curIndex;

    public LevelInfoTip levelTipPopUp = null!;
    public Text levelNum = null!, scoreMultipleText = null!;

    /// <summary>Whatever looks grey until the level is reached.</summary>
    public List<Graphic> levelLook = [];
    public SceneObject unlockScreen = null!, getRewardBtn = null!;
    public Image unlockScreenImg = null!, mark = null!;
    /// <summary>
    /// These lists and unlockFoodLevel run in parallel: slot i uses position i of each, so none may
    /// be shorter than unlockFoodBg.
    /// </summary>
    public List<Image> unlockFoodBg = [], unlockFoodImage = [];
    public List<Text> unlockFoodLevel = [];
    public List<GoodsCell> unlockReward = [];

    /// <summary>
    /// The list runs from the highest level down, so index 0 is the top of the road.
    /// </summary>
    int Level => levelTipPopUp.hasRewardLevels[curIndex];
    bool IsReached => XGlobal.instance.GetPlayerCurLevel() >= Level;

    protected override void OnEnable() => ScrollCellIndex(curIndex);

    public void ScrollCellIndex(int index)
    {
        // Level reads curIndex, so the index has to be stored first.
        curIndex = index;
        int level = Level;
        levelNum.SetNumber(level);
        scoreMultipleText.SetNumber(level, "x");
        UpdateUnlockFoodInfo(level);
        var city = UnlockTip.CheckLevelScreen(level);
        unlockScreen.Active = city != null;
        unlockScreenImg.Sprite = city?.unlockshowSprite;
        UpdateUnlockRewardInfo(level);
        bool isAhead = !IsReached;
        foreach (var look in levelLook) look.Grey = isAhead;
    }

    void UpdateUnlockFoodInfo(int level)
    {
        var dishes = UnlockTip.CheckLevelFood(level);
        var ingredients = UnlockTip.CheckUnlockIngredient(level);
        // Dishes take the first slots and ingredients follow. With 2 dishes, 1 ingredient and 4
        // slots, slot 2 shows ingredient 0 and slot 3 is hidden. Whatever exceeds the slots isn't
        // shown.
        for (int i = 0; i < unlockFoodBg.Count; i++)
        {
            bool isDish = i < dishes.Count;
            unlockFoodBg[i].Object.Active = i < dishes.Count + ingredients.Count;
            // Past the last ingredient there is nothing to read, and the index below would run out
            // of range.
            if (!unlockFoodBg[i].Object.Active) continue;
            unlockFoodBg[i].Sprite = Skins.Wells[isDish ? Tones.Orange : Tones.Leaf];
            var ingredient = isDish ? null : ingredients[i - dishes.Count];
            unlockFoodImage[i].Sprite = ingredient == null ? dishes[i].sprite : ingredient.sprite;
            unlockFoodLevel[i].Value = ingredient == null ? $"<icon=Experience>+{dishes[i].addExp}"
                : LanguageLocal.TextOf(ingredient.LanguageKey_Title, ingredient.Title);
        }
    }

    void UpdateUnlockRewardInfo(int level)
    {
        var goods = GlobalData.Instance.GetLevelRewardList(level);
        // Goods beyond the number of cells aren't drawn, but a claim still brings them.
        for (int i = 0; i < unlockReward.Count; i++)
        {
            unlockReward[i].Object.Active = i < goods.Count;
            if (unlockReward[i].Object.Active) unlockReward[i].Show(goods[i]);
        }
        getRewardBtn.Active = LevelInfoTip.IsOpen(level);
        mark.Object.Active = !getRewardBtn.Active;
        // Seen only while the button is hidden: a check on a level already reached, a lock on one
        // still ahead.
        mark.Sprite = Icons.Get(IsReached ? "check" : "lock");
    }

    /// <summary>A claim counts up to the present level, so all that waits on the road comes with it, and nobody loses anything.</summary>
    public void OnClaimReward()
    {
        // The levels are marked as claimed before the goods are handed out, so a second tap gets
        // an empty list and gives nothing twice.
        List<GoodsData> goods = LevelInfoTip.ClaimAll();
        if (goods.Count > 0)
        {
            XGlobal.instance.ClaimGoodsReward(goods, GoodsRewardPos.LevelReward);
            levelTipPopUp.HideTutrialMask();
            foreach (var line in goods) Report(line);
            TipManager.ShowTip(TipMode.ClaimReward, GoodsRewardTip.Gather(goods), GoodsRewardPos.LevelReward, false, null, isLevel: true);
            MsgFacade.sendMsg(MsgType.UpdateNums);
            MsgFacade.sendMsg(MsgType.UpdateIngredientNums);
        }
        levelTipPopUp.Refresh();
    }

    /// <summary>
    /// Coins and gems are reported, each under its own event; other goods pass without a report.
    /// </summary>
    static void Report(GoodsData line)
    {
        if (line.goodsId == GoodsId.Coin) NexoCloud.Instance.Report("CoinGet_reward", line.goodsNum);
        else if (line.goodsId == GoodsId.Gem) NexoCloud.Instance.Statistics("GemGet_level", line.goodsNum);
    }
}
