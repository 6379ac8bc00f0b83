/*
 * Handles the video offer of a bubble. A click closes the tip and asks for the video with Give as
 * the callback; Give draws a weighted prize, shows it for claiming and updates the day's bubble
 * record. Declining updates the same record, with true instead of false.
 */
namespace LarderLane;

/// <summary>Plays the video for a bubble's prize, which is drawn only afterwards.</summary>
public sealed class RewardBubbleVideoBtnHelper : Component
{
    const int EntryWithoutChances = 1;

    public SceneObject? videoLoadingMaskObj;

    public bool CheckHasRewardAd() => RewardedVideo.IsReady(videoLoadingMaskObj);

    public void OnClick()
    {
        // The check decides only about the click report, and may raise the loading cover;
        // ShowRewardAd is called either way.
        if (CheckHasRewardAd()) NexoCloud.Instance.Report("Video_BubbleRewards_Click");
        TipManager.CloseTip(TipMode.BubbleVideo_Tip, Object);
        XGlobal.instance.ShowRewardAd(Give);
    }

    void Give()
    {
        // No draw, or a card type not named here, gives an empty list, and the tip is shown all
        // the same.
        List<GoodsData> goods = GetEndAngle() is not { } won ? [] : won.type switch
        {
            CardType.Gem or CardType.Coin => [XGlobal.ToGoods(won)],
            CardType.CharSymbol => [new(GoodsType.Symbol, ConverSymbolTypeToGoodId(won.characterSymbolType), won.rewardNum)],
            _ => [],
        };
        NexoCloud.Instance.Statistics("GemGet_look", XGlobal.FREE_BubbleGEMS_NUM);
        TipManager.ShowTip(TipMode.ClaimReward, goods, GoodsRewardPos.BubbleVideo, false);
        LumoSdk.Instance.TrackEvent("Video_BubbleRewards_Success", null);
        LocalDB.UpdateBubbleVideoContinueTimesOneDay(false);
    }

    /// <summary>Draws a prize.</summary>
    public Card? GetEndAngle()
    {
        var prizes = GlobalData.Instance.mainBubbleRewardData;
        // If the weighted pick yields nothing, the entry at index 1 is taken; a table with fewer
        // than two entries gives null instead of throwing.
        return XGlobal.PickByWeight(prizes, static prize => prize.percentNum) ?? prizes.ElementAtOrDefault(EntryWithoutChances);
    }

    public GoodsId ConverSymbolTypeToGoodId(SymbolType shard) => shard switch
    {
        SymbolType.B_Bofu => GoodsId.B_Bofu,
        SymbolType.T_Zarl => GoodsId.T_Zarl,
        _ => GoodsId.Q_Tovin,
    };

    public void OnCloseNoVideo() => LocalDB.UpdateBubbleVideoContinueTimesOneDay(true);
}
