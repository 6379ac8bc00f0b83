namespace LarderLane;

/// <summary>
/// The shop: offers, the day's small things, gems and coins below each other. The same object is a screen behind its tab and a popup over
/// other screens. What follows when somebody leaves it, and its offers, are in files of their own.
/// </summary>
public sealed partial class ShopScreen : MoneyShop
{
    const float SecondsToUnlockTabs = 0.4f, SecondsToScroll = 0.25f;

    public static ShopScreen? instance { get; private set; }

    /// <summary>Where the solid boxes stop being seen.</summary>
    public Transform ModelHide_3D = null!;

    /// <summary>The bar at the top hangs below what covers a part of the display.</summary>
    public bool hasSetNotch;

    /// <summary>Entered for coins, not for gems.</summary>
    public bool inshopIscoin;

    /// <summary>The player came by himself, not because something could not be paid.</summary>
    public static bool inshopbyself = true;

    /// <summary>Gems or coins were bought since the last visit that ended with offers.</summary>
    public bool inshophavepay;

    public SceneObject cardPanel = null!, CardredPoint = null!, FreeVideo_Card = null!, FreeVideo_Gem = null!;
    public List<UICardItem> cardItemList = [];
    public Transform shopallcontent = null!;
    public TabStrip Tabs = null!;

    /// <summary>Leads back from a popup; a screen is left by the tabs below it.</summary>
    public SceneObject Cross = null!;

    /// <summary>What the dots promise: a bag that waits, or a video that can be watched now.</summary>
    public static bool HasGifts => LocalDB.IsHasAnyCardToOpen()
        || LocalDB.HasNetwork && LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag) && UICardItem.HasFreeVideo;

    bool IsPopup => UIScreenController.Instance?.HasPopupName(nameof(UITypeName.ShopPopup)) == true;

    protected override void Awake()
    {
        base.Awake();
        instance ??= this;
        curIndex = 0;
    }

    public override void InitFooter()
    {
        base.InitFooter();
        hasSetNotch = LumoSdk.Instance.HasNotch();
    }

    public override void Show()
    {
        base.Show();
        Cross.Active = IsPopup;
        ReFreshAllItem();
        UpdateNums();
        ShowOffers();
        StartRoutine(ShowPanels());
        GuidedPath.StopPointing();
        DelayInvoke.delayDo(static () =>
        {
            if (MainButtomButtonCtrl.instance is not { } tabs) return;
            tabs.RefreshToturailStep();
            tabs.isInMove = false;
        }, SecondsToUnlockTabs, true);
        var edge = ModelHide_3D.Position;
        Drawing.SetGlobal("_boxClipRange", new Vector4(edge.X, edge.Y, edge.X, edge.Y));
        LumoSdk.Instance.CloseBanner();
        (coinFlyPos, gemFlyPos) = (coinAmount?.Transform, GemAmout?.Transform);
    }

    /// <summary>One panel a frame, or opening the shop would be felt.</summary>
    IEnumerator ShowPanels()
    {
        yield return null;
        gemPanel.Active = XGlobal.HasStore;
        yield return null;
        coinPanel.Active = XGlobal.HasStore;
        yield return null;
        ChangeToTab();
    }

    public override void GainFocus()
    {
        base.GainFocus();
        UpdateNums();
        if (XGlobal.ShopNoPos) XGlobal.ShopNoPos = false;
        else ChangeToTab();
    }

    public override void Hide()
    {
        base.Hide();
        XGlobal.shopTabReadyShow = ShopTabType.None;
        XGlobal.SetMissing(null);
        Tween.StopAll(shopallcontent.Object);
        shopallcontent.LocalPosition = new(0, PlaceOf(ShopTabType.Card), 0);            // the next visit begins at the top
        Tabs.Choose((int)ShopTabType.Card, false);
    }

    public override void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        switch (type)
        {
            case MsgType.UpdateNums:
                UpdateNums();
                if (isActive) ReFreshAllItem();
                break;
            case MsgType.PaySuccess or MsgType.SaveMePaySuccess when body is int billingId:
                PaySuccess(billingId);
                break;
            case MsgType.Inshopbyself when body is InShopType way and not InShopType.None:
                inshopbyself = way is InShopType.SelfinGem or InShopType.SelfinCoin;
                inshopIscoin = way is InShopType.SelfinCoin or InShopType.AutoInCoin;
                break;
        }
    }

    // ---- what is shown

    public void UpdateNums()
    {
        FreshCoin();
        CardredPoint.Active = HasGifts;
    }

    public void ReFreshAllItem()
    {
        foreach (var item in cardItemList) item.refreshAllBtn();
    }

    public void UpdateFreevideoShow()
    {
        bool hasGems = UICardItem.GemVideos < UICardItem.VideosADay, hasCoins = UICardItem.CoinVideos < UICardItem.VideosADay;
        cardPanel.Active = hasGems || hasCoins;
        FreeVideo_Card.Active = hasGems;
        FreeVideo_Gem.Active = hasCoins;
    }

    // ---- to a panel

    public void ChangeToTab() => ChangeTab(XGlobal.shopTabReadyShow);

    /// <summary>Only what is missing decides; without that the shop stays where it is.</summary>
    public void ChangeTab(ShopTabType tab)
    {
        if (XGlobal.gemNotEnough) ScrollTo(ShopTabType.Gem);
        else if (XGlobal.coinNotEnough) ScrollTo(ShopTabType.Coin);
        else if (XGlobal.symbolNotEnough) ScrollTo(ShopTabType.Card);
    }

    public void OnGemToggleValueChange(bool isOn) => ScrollTo(ShopTabType.Gem);
    public void OnCoinToggleValueChange(bool isOn) => ScrollTo(ShopTabType.Coin);
    public void OnCardToggleValueChange(bool isOn) => ScrollTo(ShopTabType.Card);
    public void OnIngredientCardToggleValueChange(bool isOn) => ScrollTo(ShopTabType.Card);
    public void BuyFailed(bool isgem) => ScrollTo(isgem ? ShopTabType.Gem : ShopTabType.Coin);

    void ScrollTo(ShopTabType tab)
    {
        if (tab == ShopTabType.Card) XGlobal.symbolNotEnough = false;
        if (!XGlobal.HasStore) return;                  // there is only one panel
        Tabs.Choose((int)tab, false);
        Tween.StopAll(shopallcontent.Object);
        Tween.Move(shopallcontent.Object, new(0, PlaceOf(tab), 0), SecondsToScroll, Easing.OutCubic, true);
    }

    /// <summary>The content's height at which a panel is in view. Seen from its end, as what stands above may be hidden.</summary>
    float PlaceOf(ShopTabType tab)
    {
        float all = ((RectTransform)shopallcontent).Height, panel = ((RectTransform)coinPanel.Transform).Height;
        float half = ((RectTransform)shopallcontent.Parent!).Height / 2, upwards = half - panel * 0.6f;          // in a tall window more is in view
        return MathF.Min(all - half, all - panel * tab switch { ShopTabType.Gem => 1.4f, ShopTabType.Coin => 0.6f, _ => 2.6f } + upwards);
    }

    /// <summary>The tabs follow a finger that scrolls.</summary>
    public void OnScrolled()
    {
        float at = shopallcontent.LocalPosition.Y;
        var nearest = ShopTabType.Card;
        for (var tab = ShopTabType.Gem; tab <= ShopTabType.Coin; tab++)
            if (MathF.Abs(at - PlaceOf(tab)) < MathF.Abs(at - PlaceOf(nearest))) nearest = tab;
        Tabs.Choose((int)nearest, false);
    }

    // ---- buying

    public void OnPay(AttributeValue? product)
    {
        if (UIScreenController.Instance is { } screens && screens.GetCurrentPopupName() == nameof(UITypeName.OpenCardPopup)) screens.ClosePopup();
        if (product == null)
        {
            GlobalInit.LogError("Card Data is Null, Add AttributeValue Component First");
            return;
        }
        onPayPos = product.Object.Position;
        if (product.intValue > 0) XGlobal.instance.DoBilling(product.intValue);
    }

    public override void PaySuccess(int billingId)
    {
        if (!Object.IsActiveInHierarchy) return;
        XGlobal.SetMissing(null);
        inshophavepay |= MoneyPack.Of(billingId) != null;
        base.PaySuccess(billingId);
        ShowOffers();                                   // nobody needs a look twice
    }

    // ---- parts of an older shop

    public void Setbtn(bool shown) { }
    public void ResetTab() { }
    public void UpdateVideoMultipleData() { }
}
