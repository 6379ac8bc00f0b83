namespace LarderLane;

/// <summary>Sells the pack of a campaign, and says how long there is still time.</summary>
public abstract class CampaignPopup(int billingId) : UIBaseScreen, MsgMediator
{
    /// <summary>The places for its goods.</summary>
    public List<GoodsCell> Gifts = [];
    public CampaignClock timeTXT = null!;

    protected CampaignOffer Offer => CampaignOffer.Of(billingId)!;

    protected override void Awake() => MsgFacade.registorMediator(this);
    protected override void OnDestroy() => MsgFacade.removeMediator(this);

    public override void Show()
    {
        base.Show();
        ShowPopUI();
    }

    /// <summary>Without an offer it closes.</summary>
    public void ShowPopUI()
    {
        var pack = Offer.Pack;
        timeTXT.Follow(pack, Renew);
        if (pack == null)
        {
            if (!LocalDB.getAppStartServiceTime) TipManager.ShowTip(TipMode.NetError);
            Leave();
            return;
        }
        var goods = CampaignOffer.GoodsOf(pack);
        for (int i = 0; i < Gifts.Count; i++)
        {
            Gifts[i].Object.Active = i < goods.Count;
            if (i < goods.Count) Gifts[i].Show(goods[i]);
        }
        ShowStage(goods);
    }

    protected abstract void ShowStage(List<GoodsData> goods);

    void Renew() => Campaigns.Renew(() =>
    {
        if (isActive) ShowPopUI();
    });

    public void OnClickBuy() => Offer.Buy();
    public void OnClickClsoe() => Leave();
    public override void OnBack() => Leave();

    /// <summary>Its goods are handed out by whoever keeps the payments, so that they come without this popup, too.</summary>
    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.PaySuccess && body is int paid && paid == billingId) Leave();
    }

    /// <summary>Something else may lie in front of it.</summary>
    void Leave() => UIScreenController.Instance?.RemovePopup(Object.Name);
}
