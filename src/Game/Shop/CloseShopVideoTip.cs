/*
 * Trades a rewarded video for 1000 coins or 10 gems. Appear picks the currency, and IsCoin then
 * decides the panel, the loading cover and the reward. The reward is handed over in the advert's
 * callback, which also closes the tip.
 */
namespace LarderLane;

/// <summary>Offers coins or gems for a video to somebody who leaves the shop.</summary>
public sealed class CloseShopVideoTip : Tip
{
    public SceneObject? videoLoadingMaskObjcoin, videoLoadingMaskObjgem;
    public bool IsCoin;

    SceneObject? Cover => IsCoin ? videoLoadingMaskObjcoin : videoLoadingMaskObjgem;

    public override bool TakesFocus => true;

    protected override void Start() => Enabled = false;

    /// <summary>Offers gems, or coins when the subject is false.</summary>
    public override void Appear(TipContent content)
    {
        // Only a boxed false means coins; true, null or anything else means gems. It is set before
        // the base call, since Cover depends on it.
        IsCoin = content.First is false;
        Object.Find("PanelCoin")?.SetActive(IsCoin);
        Object.Find("PanelGem")?.SetActive(!IsCoin);
        base.Appear(content);
    }

    public void OnClick()
    {
        if (!CheckHasRewardAd()) return;
        // The amount goes to both the statistics and the reward tip, so the two agree.
        var (id, amount, statistic, reported) = IsCoin ? (GoodsId.Coin, 1000, "CoinGet_shopclose", "Video_CloseShopCoin_Success")
            : (GoodsId.Gem, 10, "GemGet_shopclose", "Video_CloseShopGem_Success");
        XGlobal.instance.ShowRewardAd(() =>
        {
            NexoCloud.Instance.Statistics("", "", statistic, amount, 0, null);
            TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { new(GoodsType.Money, id, amount) }, GoodsRewardPos.ShopVideo, false);
            LumoSdk.Instance.TrackEvent(reported, null);
            Close();
        });
    }

    public bool CheckHasRewardAd() => RewardedVideo.IsReady(Cover);
    public void SetLoading(bool shown) => Cover?.SetActive(shown);

    public void Close() => TipManager.CloseTip(TipMode.CloseShopVideoTip);
}
