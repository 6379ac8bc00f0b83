namespace LarderLane;

// What the small things cost and bring. The reward popup hands them out.
partial class UICardItem
{
    public void OnClickVideoBuyGem()
    {
        NexoCloud.Instance.Report("Video_FreeGemShop_Click");
        XGlobal.instance.ShowRewardAd(() =>
        {
            NexoCloud.Instance.Report("GemGet_ShopReward", GemsAVideo);
            LocalDB.StartFreeGemAdTime();
            gemVideos.Value++;                          // lasts with the reward
            Give(new(GoodsType.Money, GoodsId.Gem, GemsAVideo));
            ShowLeft(gemVideos);
            shopscreen.UpdateFreevideoShow();
        });
    }

    /// <summary>Coins for a video.</summary>
    public void OnClickBuyIngredient()
    {
        NexoCloud.Instance.Report("Video_ShopFreeCoin_Click");
        XGlobal.instance.ShowRewardAd(() =>
        {
            NexoCloud.Instance.Report("CoinGet_ShopVideo", CoinsAVideo);
            coinVideos.Value++;
            Give(new(GoodsType.Money, GoodsId.Coin, CoinsAVideo));
            MsgFacade.sendMsg(MsgType.UpdateNums);
            ShowLeft(coinVideos);
            shopscreen.UpdateFreevideoShow();
        });
    }

    public void OnClickBuySymbol() => Buy(PriceType.gems, curSymbolPrice, "GemCost_Role", () =>
    {
        shardsBought.Value++;
        Give(new(GoodsType.Symbol, XGlobal.GetGoodsIdByName(curSymbolType.ToString()), ShardsAPurchase));
        ShowLeft(shardsBought);
        shopscreen.UpdateFreevideoShow();
        RefreshSymbolItem();
    });

    public void OnClickBuySprint() => Buy(PriceType.coins, curItemPrice, "CoinCost_Sprint", () =>
    {
        Give(new(GoodsType.HeadSprint, GoodsId.HeadSprint, 1));
        ResetSprintItem();
    });

    public void OnClickBuyMultiple() => Buy(PriceType.coins, curItemPrice, "CoinCost_Score", () =>
    {
        Give(new(GoodsType.HeadMultiple, GoodsId.HeadMultiple, 1));
        ResetMultipleItem();
    });

    public void OnClickBuyCoinToBag() => Buy(PriceType.gems, curItemPrice, "CoinCost_CointoBag", () =>
    {
        NexoCloud.Instance.RecordPoint("GemCost_CoinBox", curItemPrice);
        Give(new(GoodsType.HeadCointoBag, GoodsId.HeadCointoBag, 1));
        ResetCoinToBagItem();
    });

    /// <summary>Takes the price, or opens the popup that sells what is missing.</summary>
    static void Buy(PriceType money, int price, string statistic, Action bought)
    {
        PlayerInfo.Instance.curSpend_itemName = statistic;
        XGlobal.instance.DoBuy(money, price, () =>
        {
            NexoCloud.Instance.Report(statistic, price);
            bought();
        }, null);
    }

    static void Give(GoodsData goods) => TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { goods }, GoodsRewardPos.BubbleVideo, false);
}
