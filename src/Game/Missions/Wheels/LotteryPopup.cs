namespace LarderLane;

/// <summary>The lucky wheel: a video for a spin, and sometimes another one for a second.</summary>
public sealed partial class LotteryPopup : WheelPopup
{
    const int SpinsAnOpening = 2;

    List<GoodsData> _won = [];

    public override List<Card> Entries => GlobalData.Instance.lotteryData;

    public override void Show()
    {
        base.Show();
        luck.InitItem();
        for (int i = 0; i < Entries.Count; i++) luck.itemList[i].InitShow(i);
    }

    public override void OnDrawn(Card won)
    {
        _won = [XGlobal.ToGoods(won)];
        TipManager.instance?.claimRewardTip?.Promise(_won);
    }

    public override void OnFinish(Card won)
    {
        var goods = _won[0];
        if (won.IsMoney && goods.goodsNum > 0) NexoCloud.Instance.Statistics(won.type == CardType.Gem ? "GemGet_tab" : "CoinGet_tab", goods.goodsNum);
        TipManager.ShowTip(TipMode.ClaimReward, _won, GoodsRewardPos.None, false);
        if (luck.showTime >= SpinsAnOpening) return;
        LumoSdk.Instance.TrackEvent("Video_GameOver_LotteryShowAgain");
        luck.btnRandom.Object.Active = LocalDB.IsShowToGetRemoteConfig(RemoteConfigVideoAndBilling.Video_GameOver_LotteryAgain_Enable);
    }
}
