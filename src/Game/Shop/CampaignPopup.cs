namespace LarderLane;

/// <summary>Sells the pack of a campaign, and says how long there is still time.</summary>
public abstract class CampaignPopup(int billingId) : UIBaseScreen, MsgMediator
{
    /// <summary>The places for its goods.</summary>
    public List<GoodsCell> Gifts = [];
    public Text timeTXT = null!;

    CollectionManage.Pack? _pack;
    int _shownHours;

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
        _pack = Offer.Pack;
        if (_pack == null)
        {
            if (!LocalDB.getAppStartServiceTime) TipManager.ShowTip(TipMode.NetError);
            Leave();
            return;
        }
        _shownHours = -1;
        var goods = CampaignOffer.GoodsOf(_pack);
        for (int i = 0; i < Gifts.Count; i++)
        {
            Gifts[i].Object.Active = i < goods.Count;
            if (i < goods.Count) Gifts[i].Show(goods[i]);
        }
        ShowStage(goods);
    }

    protected abstract void ShowStage(List<GoodsData> goods);

    protected override void Update()
    {
        if (_pack == null) return;
        var left = Campaigns.TimeLeft(_pack);
        if (left <= TimeSpan.Zero)
        {
            _pack = null;
            Campaigns.Renew(() =>
            {
                if (isActive) ShowPopUI();
            });
        }
        else if ((int)left.TotalHours != _shownHours)
        {
            _shownHours = (int)left.TotalHours;
            timeTXT.Value = Campaigns.Write(left);
        }
    }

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
