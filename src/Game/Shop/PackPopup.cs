namespace LarderLane;

/// <summary>Sells a pack of gifts for real money: what is inside, what it costs, and one button.</summary>
public abstract class PackPopup : UIBaseScreen, MsgMediator
{
    const float SecondsUntilClose = 1;

    public readonly record struct Offer(GiftPack Pack, SceneObject Panel, Button Buy);

    /// <summary>From the first level to the last.</summary>
    public List<Offer> Offers = [];

    /// <summary>The crosses. They come a little later, when everybody has seen what he closes.</summary>
    public SceneObject[] clsoeBtns = [];

    /// <summary>Opens one of them by itself, where there is a store.</summary>
    public static void Suggest(UITypeName popup)
    {
        if (XGlobal.HasStore) UIScreenController.Instance?.PushPopup(popup.ToString());
    }

    protected bool IsInFront => UIScreenController.Instance is { } screens && isActive && screens.GetCurrentPopupName() == Object.Name;

    protected override void Awake() => MsgFacade.registorMediator(this);
    protected override void OnDestroy() => MsgFacade.removeMediator(this);

    /// <summary>The best pack for the player's level.</summary>
    protected virtual GiftPack Choose()
    {
        int level = XGlobal.instance.GetPlayerCurLevel();
        return Offers.FindLast(offer => offer.Pack.FromLevel <= level).Pack ?? Offers[0].Pack;
    }

    public override void Show()
    {
        base.Show();
        var chosen = Choose();
        foreach (var offer in Offers)
        {
            offer.Panel.Active = offer.Pack == chosen;
            offer.Buy.Interactable = true;
        }
        foreach (var cross in clsoeBtns) cross.Active = false;
        DelayInvoke.delayDo(() =>
        {
            foreach (var cross in clsoeBtns) cross.Active = true;
        }, SecondsUntilClose, true);
    }

    public void Buy(Offer offer)
    {
        offer.Buy.Interactable = false;
        XGlobal.instance.DoBilling(offer.Pack.BillingId);
    }

    public override void OnBack() => OnClose();
    public virtual void OnClose() => UIScreenController.Instance?.ClosePopup();

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type is not (MsgType.PaySuccess or MsgType.PayFailed or MsgType.PayCancel) || body is not int billingId
            || !Offers.Exists(offer => offer.Pack.BillingId == billingId)) return;
        Paid(type, billingId);
        foreach (var offer in Offers) offer.Buy.Interactable = true;
    }

    /// <summary>A payment for one of its packs has ended. Another screen may have sold it, so only a popup in front closes.</summary>
    protected virtual void Paid(MsgType result, int billingId)
    {
        if (result == MsgType.PaySuccess && IsInFront) UIScreenController.Instance!.ClosePopup();
    }
}
