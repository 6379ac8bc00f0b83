/*
 * Offers what the first card lacks for a rewarded video or a purchase. Appear takes a snapshot of
 * the table's shortage, and the list, the price and the goods all come from it. Both ways of
 * paying end in Take, which grants the goods and replaces this bubble with the one for claiming
 * rewards.
 */
namespace LarderLane;

/// <summary>The bubble at the dinner table was caught: what the first card lacks is there for a video, or for gems.</summary>
public sealed class LackIngredientVideoTip : Tip
{
    /// <summary>So long no bubble comes.</summary>
    internal const float MinutesOfPeace = 2;

    public ShortageView list = null!;

    Shortage _lack = new([]);

    public override void Appear(TipContent content)
    {
        base.Appear(content);
        // A copy, so changes to the table's dictionary while the bubble is open don't alter what
        // is granted; without a table it is empty.
        _lack = new(new Dictionary<IngredientType, int>(DinnerScreen.instace?.lackIngredientNumDict ?? []));
        list.Show(_lack);
    }

    public void OnVideo()
    {
        NexoCloud.Instance.Report("Video_Dinnerfood_Click");
        XGlobal.instance.ShowRewardAd(Take);
    }

    public void OnBuy() => _lack.Buy(Take, () => TipManager.CloseTip(mode));

    void Take()
    {
        List<GoodsData> goods = [.. _lack.Missing.Select(static line =>
            new GoodsData(GoodsType.Ingredient, GlobalData.Instance.CoverIngredientToGoodId(line.Key), line.Value))];
        PlayerInfo.Instance.ShowNeedIngredientTime = Time.UtcDate.AddMinutes(MinutesOfPeace);
        XGlobal.instance.ClaimGoodsReward(goods, GoodsRewardPos.LevelReward);
        MsgFacade.sendMsg(MsgType.UpdateIngredientNums);
        TipManager.CloseTip(mode);
        TipManager.ShowTip(TipMode.ClaimReward, goods, GoodsRewardPos.LevelReward, isLackIngredient: true);
        DinnerScreen.instace?.IngredientTipNotFly();
    }
}
