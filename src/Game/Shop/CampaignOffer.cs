using static LarderLane.XGlobal.XReadOnly;

namespace LarderLane;

/// <summary>
/// A pack that the account service offers for some days under a title, and everybody can buy once. What somebody pays for is noted
/// first, since the server may offer something else when he gets it.
/// </summary>
public sealed record CampaignOffer(int BillingId, string Title)
{
    static readonly CampaignOffer[] all = [new(CampaignFood, "food"), new(CampaignRole, "role")];

    static readonly Stored<List<GoodsData>> chosen = new("CampaignGoods");
    static readonly Stored<DateTime> chosenUntil = new("CampaignGoodsEnd"), boughtUntil = new("CampaignBought");

    public static CampaignOffer? Of(int billingId) => Array.Find(all, offer => offer.BillingId == billingId);

    /// <summary>What it holds just now; none when it isn't offered or was bought.</summary>
    public CollectionManage.Pack? Pack =>
        XGlobal.HasStore && Campaigns.Offer(Title) is { } pack && GoodsOf(pack).Count > 0 && pack.endPackTime > boughtUntil[BillingId] ? pack : null;

    /// <summary>What this version of the game doesn't know is left out.</summary>
    public static List<GoodsData> GoodsOf(CollectionManage.Pack pack) =>
        [.. pack.goods.Select(static good => GlobalData.Instance.GetGoodsDataById(good.id, good.number)).Where(static goods => goods.goodsNum > 0)];

    public void Buy()
    {
        if (Pack == null) return;
        Note(Pack);
        XGlobal.instance.DoBilling(BillingId);
    }

    void Note(CollectionManage.Pack pack)
    {
        chosen[BillingId].Value = GoodsOf(pack);
        chosenUntil[BillingId].Value = pack.endPackTime;
    }

    /// <summary>Hands over what was paid for, also after a restart.</summary>
    public void PayOut()
    {
        if (!chosen[BillingId].Exists && Pack is { } pack) Note(pack);
        if (chosen[BillingId].Value is not { Count: > 0 } goods) return;            // it stays owed until the server says what it is
        chosen[BillingId].Delete();
        boughtUntil[BillingId].Value = chosenUntil[BillingId];
        PaidGoods.Settle(BillingId);                                // the popup writes down at once that it keeps them now
        MainScreen.instance?.ShowCampaigns();
        TipManager.ShowTip(TipMode.ClaimReward, goods, GoodsRewardPos.CharacterScreen, false);
    }
}
