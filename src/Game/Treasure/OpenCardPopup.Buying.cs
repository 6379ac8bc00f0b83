namespace LarderLane;

/// <summary>What is offered below the cards: the same bag again, one more for a video after a run, or the way back.</summary>
partial class OpenCardPopup
{
    const string ButtonsShow = "Base Layer.CardOpen_BtnGroup_Show";

    /// <summary>Whoever has ticked this gets the video without a question.</summary>
    static readonly Stored<bool> knowsVideoBag = new("CheckVideoCardGameOver");

    void ChooseButtons()
    {
        bool isPack = curCardBagOpenTimes == PackSize, isSingle = curCardBagOpenTimes == 1;
        if (curCardBagType == CardBagType.VideoBag)
        {
            Offer();
            btnOverCloseShow = true;
            return;
        }
        if (isPack) Offer(btnTenbuy, btnBack);
        else if (isSingle && IsRunShown) OfferAfterRun();
        else if (isSingle) Offer(btnOnebuy, btnBack);
        btnOverCloseShow = isSingle && IsRunShown;
        if (curCardBagType == CardBagType.CardBagDailyFree)
        {
            Offer();
            btnOverCloseShow = true;
        }
        if (isPack || isSingle) ShowPrice(isPack ? btnTenbuy : btnOnebuy);
        if (!XGlobal.PayToOpenCard) return;
        btnOverCloseShow = true;
        btnBack.Active = btnOnebuy.Active = btnTenbuy.Active = false;
    }

    void Offer(params ReadOnlySpan<SceneObject> shown)
    {
        foreach (var button in (ReadOnlySpan<SceneObject>)[btnOnebuy, btnTenbuy, btnVideoBuy, btnGameoverVideoBuy, btnBack])
            button.Active = shown.Contains(button);
    }

    /// <summary>Once a run there is another bag for a video.</summary>
    void OfferAfterRun()
    {
        Offer();
        if (!Game.Instance.gameOverDoubleCardShow || !LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)) return;
        Game.Instance.gameOverDoubleCardShow = false;
        Offer(btnGameoverVideoBuy);
        NexoCloud.Instance.Report("Video_Gameover_cardShow");
    }

    /// <summary>What the next bag costs; nothing while the player has more of them.</summary>
    void ShowPrice(SceneObject button)
    {
        var (money, price) = PriceOf(curCardBagType, curCardBagOpenTimes);
        bool costs = Owned(curCardBagType, curCardBagOpenTimes) == 0;
        button.Find("Again")!.Active = button.Find("Price")!.Active = costs;
        button.Find("Next")!.Active = !costs;
        button.Find("Price")!.Get<PriceTag>()!.Show(money, price);
    }

    // ---- again

    public void OnBuyOneCard() => OnPay(btnOnebuy);
    public void OnBuyTenCard() => OnPay(btnTenbuy);

    void OnPay(SceneObject button)
    {
        if (cardBagOpening || NoinitcurCardBagType == CardBagType.None) return;
        var (type, size) = (NoinitcurCardBagType, NoinitCardBagOpenTimes);
        (XGlobal.curReadyCardBagType, XGlobal.curCardBagReadyOpenTimes) = (type, size);
        if (Owned(type, size) > 0)
        {
            XGlobal.InOpenCardnoOUT = true;
            InitState();
            return;
        }
        PlayerInfo.Instance.curSpend_itemName = (size == PackSize ? "BuyTen_" : "BuyOne_") + type;
        var (money, price) = PriceOf(type, size);
        XGlobal.instance.DoBuy(money, price, () =>
        {
            LocalDB.UpdateCardBagCount(type, 1, size != PackSize);
            PaySuccess();
            UIEffectsManage.Instance?.PayEffect(money, button.Position);
        }, PayFail);
    }

    public void PaySuccess() => InitState();

    public void PayFail()
    {
        XGlobal.curReadyCardBagType = CardBagType.None;
        XGlobal.InOpenCardnoOUT = true;
    }

    // ---- one more for a video

    public void OnVideoBuyCard()
    {
        if (cardBagOpening) return;
        btnGameoverClose.Active = btnOverCloseShow = true;
        NexoCloud.Instance.Report("Video_Gameover_cardClick");
        if (knowsVideoBag) ShowVideo();
        else firstCheckShowVideoTip.Active = true;
    }

    public void TipCheckVideoBuy()
    {
        CloseTip();
        ShowVideo();
    }

    public void OnCloseTipCheckVideoBuy()
    {
        CloseTip();
        btnGameoverClose.Active = btnOverCloseShow = true;
    }

    void CloseTip()
    {
        knowsVideoBag.Value = showVideoToggle.IsOn;
        firstCheckShowVideoTip.Active = false;
    }

    void ShowVideo() => XGlobal.instance.ShowRewardAd(() =>
    {
        (XGlobal.curReadyCardBagType, XGlobal.curCardBagReadyOpenTimes) = (CardBagType.VideoBag, 1);
        LocalDB.UpdateCardBagCount(CardBagType.VideoBag, 1, NoinitCardBagOpenTimes == 1);
        InitState();
    });

    // ---- money

    public void OnBuyGem() => OpenShop(ShopTabType.Gem, InShopType.SelfinGem);
    public void OnBuyCoin() => OpenShop(ShopTabType.Coin, InShopType.SelfinCoin);

    void OpenShop(ShopTabType shelf, InShopType where)
    {
        if (cardBagOpening) return;
        XGlobal.shopTabReadyShow = shelf;
        Game.Instance.isMainScreenPushShop = false;
        OnClose();
        MainButtomButtonCtrl.instance?.OnClickButtonByIndex(MainButtomButtonCtrl.Shop);
        MsgFacade.sendMsg(MsgType.Inshopbyself, where);
    }
}
