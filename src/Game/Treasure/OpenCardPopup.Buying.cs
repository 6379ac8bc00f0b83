namespace LarderLane;

/// <summary>What is offered below the cards: the same bag again, one more for a video after a run, or the way back.</summary>
partial class OpenCardPopup
{
    const string ButtonsShow = "Base Layer.CardOpen_BtnGroup_Show";

    /// <summary>Whoever has ticked this gets the video without a question.</summary>
    static readonly Stored<bool> knowsVideoBag = new("CheckVideoCardGameOver");

    void ChooseButtons()
    {
        bool isSingle = Bag.Size == 1;
        if (Bag.Kind == CardBagType.VideoBag)
        {
            Offer();
            btnOverCloseShow = true;
            return;
        }
        if (IsPack) Offer(btnTenbuy, btnBack);
        else if (isSingle && IsRunShown) OfferAfterRun();
        else if (isSingle) Offer(btnOnebuy, btnBack);
        btnOverCloseShow = isSingle && IsRunShown;
        if (Bag.Kind == CardBagType.CardBagDailyFree)
        {
            Offer();
            btnOverCloseShow = true;
        }
        if (IsPack || isSingle) ShowPrice(IsPack ? btnTenbuy : btnOnebuy);
        if (!LeadsToNextBag) return;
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
        var (money, price) = Price;
        bool costs = Owned == 0;
        button.Find("Again")!.Active = button.Find("Price")!.Active = costs;
        button.Find("Next")!.Active = !costs;
        button.Find("Price")!.Get<PriceTag>()!.Show(money, price);
    }

    // ---- again

    public void OnBuyOneCard() => OnPay(btnOnebuy);
    public void OnBuyTenCard() => OnPay(btnTenbuy);

    void OnPay(SceneObject button)
    {
        if (cardBagOpening || Bag.Kind == CardBagType.None) return;
        BagRequest.Now = Bag;
        if (Owned > 0)
        {
            InitState();
            return;
        }
        PlayerInfo.Instance.curSpend_itemName = (IsPack ? "BuyTen_" : "BuyOne_") + Bag.Kind;
        var (money, price) = Price;
        XGlobal.instance.DoBuy(money, price, () =>
        {
            LocalDB.UpdateCardBagCount(Bag.Kind, 1, !IsPack);
            PaySuccess();
            UIEffectsManage.Instance?.PayEffect(money, button.Position);
        }, PayFail);
    }

    public void PaySuccess() => InitState();

    public void PayFail() => BagRequest.Clear();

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
        BagRequest.Now = Bag with { Kind = CardBagType.VideoBag, Size = 1 };
        LocalDB.UpdateCardBagCount(CardBagType.VideoBag, 1, true);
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
