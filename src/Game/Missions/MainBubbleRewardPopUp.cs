namespace LarderLane;

/// <summary>What the bubble over the menu holds: coins, or a little of everything, for a video.</summary>
public sealed class MainBubbleRewardPopUp : UIBaseScreen
{
    public SceneObject Panel_1 = null!, Panel_2 = null!, symbolPart = null!;
    public TabStrip tabs = null!;
    public Text text_Reward1CoinNum = null!, text_Reward2CoinNum = null!, text_Reward2GemNum = null!, text_Reward2SymbolNum = null!;
    public Image image_Reward2Symbol = null!;

    public List<GoodsData> good_1 = [], good_2 = [];

    /// <summary>Whose cards may be among the second ones.</summary>
    public List<BoxBag> bags = [];
    public SymbolType curSelectSymbol;
    public int curRewardNum;

    public override void Show()
    {
        base.Show();
        if (LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)) NexoCloud.Instance.Report("Video_BubbleRewards_Show");
        tabs.Choose(0);
        ShowPanel(0);
        text_Reward1CoinNum.SetNumber(good_1[0].goodsNum, "x");
        text_Reward2CoinNum.SetNumber(good_2[0].goodsNum, "x");
        text_Reward2GemNum.SetNumber(good_2[1].goodsNum, "x");
        DrawSymbol();
    }

    public void ShowPanel(int index)
    {
        Panel_1.Active = index == 0;
        Panel_2.Active = index == 1;
    }

    void DrawSymbol()
    {
        var bag = OpenSymbolBoxBag();
        symbolPart.Active = bag != null;
        if (bag == null) return;
        curSelectSymbol = bag.characterSymbolType;
        curRewardNum = Rng.Range(bag.getMin, bag.getMax);
        text_Reward2SymbolNum.SetNumber(curRewardNum, "x");
        image_Reward2Symbol.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(curSelectSymbol);
    }

    /// <summary>One of the bags that the player's level allows.</summary>
    public BoxBag? OpenSymbolBoxBag()
    {
        int level = XGlobal.instance.GetPlayerCurLevel();
        return XGlobal.PickByWeight(bags.FindAll(bag => bag.getLevel <= level), static bag => bag.percentNum);
    }

    public static GoodsId ConverSymbolTypeToGoodId(SymbolType symbol) => GlobalData.Instance.ConverSymbolTypeToGoodId(symbol);

    public void GetBubbleReward()
    {
        if (LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)) NexoCloud.Instance.Report("Video_BubbleRewards_Click");
        List<GoodsData> goods = Panel_1.Active ? [good_1[0]] : [good_2[0], good_2[1]];
        if (!Panel_1.Active && symbolPart.Active) goods.Add(new(GoodsType.Symbol, ConverSymbolTypeToGoodId(curSelectSymbol), curRewardNum));
        XGlobal.instance.ShowRewardAd(() => Claim(goods));
    }

    static void Claim(List<GoodsData> goods)
    {
        foreach (var line in goods)
            if (line.goodsId is GoodsId.Coin or GoodsId.Gem)
                NexoCloud.Instance.Statistics(line.goodsId == GoodsId.Coin ? "CoinGet_bubble" : "GemGet_bubble", line.goodsNum);
        LocalDB.UpdateBubbleVideoTimesOneDay(LocalDB.GetBubbleVideoTimesOneDay() + 1);
        UIScreenController.Instance?.ClosePopup();
        TipManager.ShowTip(TipMode.ClaimReward, goods, GoodsRewardPos.BubbleVideo, false);
        LumoSdk.Instance.TrackEvent("Video_BubbleRewards_Success");
        LocalDB.UpdateBubbleVideoContinueTimesOneDay(true);
    }

    public void OnClose() => OnBack();
}
