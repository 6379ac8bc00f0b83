namespace LarderLane;

/// <summary>The gems for the first social login. They wait until they are taken, also for the next start.</summary>
public sealed class FBLigionRewardTip : Tip
{
    public const int Gems = 10;

    public List<GoodsData> goodsDatas = [];

    /// <summary>Shows the gems to somebody who has logged in, unless he has had them.</summary>
    public static void Offer()
    {
        if (LocalDB.IsGetFirstFBloginReward()) return;
        NexoCloud.Instance.Statistics("GemGet_fb_login", Gems);
        TipManager.ShowTip(TipMode.ClaimReward_facebookreward, Gift, GoodsRewardPos.FbLoginReward);
    }

    public override bool GoesWithTap => false;
    public override void OnBack() => ClainReward();

    public void UpdateData(bool show, List<GoodsData>? goods, GoodsRewardPos rewardPos, bool freeDoubleReward, Action? claimAction) =>
        Object.Show(show);

    static List<GoodsData> Gift => [new(GoodsType.Money, GoodsId.Gem, Gems)];

    public void ClainReward()
    {
        TipManager.CloseTip(TipMode.ClaimReward_facebookreward);
        ClaimReward(Gift, GoodsRewardPos.FbLoginReward, false);
    }

    public void ClaimReward(List<GoodsData> goods, GoodsRewardPos from, bool isDouble, bool isLevel = false, bool isLackIngredient = false)
    {
        if (LocalDB.IsGetFirstFBloginReward()) return;
        XGlobal.instance.ClaimGoodsReward(goods, from, isDouble);
        LocalDB.SetGetFirstFBloginReward();
        var counter = UIScreenController.Instance?.GetTopUIGemTxt()?.Transform.Position ?? Vector3.Zero;
        CoinsAnimation.Play(fly_type.Gem, Transform.Position, counter, backUpdateNum: Purse.Await(goods));
    }
}
