namespace LarderLane;

/// <summary>The four timed slots for boxes, and the three boxes of the shop. It is opened as a popup.</summary>
public sealed partial class CardOpenScreen : UIBaseScreen
{
    internal const float HoursBetweenFreeBoxes = 4;
    const int CardsInBox = 3, EpicPrice = 5000, LegendPrice = 100;

    static readonly Stored<bool> hadFreeBox = new("FirstBoxUI");
    static readonly LastDay dayOfKey = new("LastGetBoxKeyDate");

    public static CardOpenScreen? instance { get; private set; }

    // ---- set by the template

    public List<CardOpenItem> cardOpenItems = [];
    public SceneObject TutorialMask = null!;
    public Text freeBlue = null!, freePurple = null!, sliveBlue = null!, slivePurple = null!, sliveGold = null!;
    public Text goldBlue = null!, goldPurple = null!, goldGold = null!;
    public SceneObject FirstVideoBtn = null!, Free_btn = null!, box_1_Coin = null!, box_1_Key = null!, box_2_Coin = null!, box_2_Key = null!;
    public Text FirstTimeCD = null!, box_1_KeyNum = null!, box_2_KeyNum = null!;

    /// <summary>Seconds of waiting that one gem buys.</summary>
    public int oneGemSeconds = 900;

    bool sendFreeShowTrack;

    protected override void Awake() => instance ??= this;

    // ---- coming and going

    public override void Show()
    {
        LocalDB.AdvanceFunnel(6, 20, 21);
        LocalDB.AdvanceFunnel(22, 26, 27);
        base.Show();
        sendFreeShowTrack = false;
        Refresh();
        MainButtomButtonCtrl.Unlock();
        WriteContents();
    }

    public override void GainFocus()
    {
        base.GainFocus();
        Refresh();
    }

    void Refresh()
    {
        PlayerInfo.Instance.SortAllBox();
        CheckNewDay();
        InitAllCardItem();
        RefreshTutorialStep();
        FreshFirstBoxUI();
        if (!LocalDB.getAppStartServiceTime) LocalDB.RequestTimeServer(0);
    }

    /// <summary>Only the guide keeps somebody here.</summary>
    public override void OnBack()
    {
        if (!TutorialMask.Active) OnClose();
    }

    public void OnClose()
    {
        CloseTurtorial();
        UIScreenController.Instance?.ClosePopup();
        LocalDB.AdvanceFunnel(27, 27, 28);
    }

    public void OnClickShowBoxInfo()
    {
        if (!TutorialStep.OpenBox.IsNow) UIScreenController.Instance?.PushPopup(nameof(UITypeName.CardTipsPopup));
    }

    // ---- what is shown

    public void InitAllCardItem()
    {
        foreach (var slot in cardOpenItems) slot.ShowUIItemState();
        ShowKeys();
    }

    /// <summary>What comes in over it, such as a level's reward, may be a key.</summary>
    public override void FreshCoin()
    {
        base.FreshCoin();
        ShowKeys();
    }

    void ShowKeys()
    {
        Show(XGlobal.EpicBoxKeys, box_1_Coin, box_1_Key, box_1_KeyNum);
        Show(XGlobal.LegendBoxKeys, box_2_Coin, box_2_Key, box_2_KeyNum);

        static void Show(int keys, SceneObject price, SceneObject key, Text number)
        {
            price.Active = keys <= 0;
            key.Active = keys > 0;
            number.SetNumber(keys, "X");
        }
    }

    void WriteContents()
    {
        Tell(CardBagType.CardBagBuleSymbol, freeBlue, freePurple);
        Tell(CardBagType.CardBagPurpleSymbol, sliveBlue, slivePurple, sliveGold);
        Tell(CardBagType.CardBagOrangeSymbol, goldBlue, goldPurple, goldGold);
    }

    /// <summary>How many cards of each rarity can come at once; of those that can't yet, from which level on they do.</summary>
    static void Tell(CardBagType box, params ReadOnlySpan<Text> labels)
    {
        if (!BoxBags.boxBagDict.TryGetValue(box, out var content)) return;
        int level = XGlobal.instance.GetPlayerCurLevel();
        for (int i = 0; i < labels.Length; i++)
        {
            var quality = SymbolQuality.blue + i;
            BoxBag[] cards = [.. content.bagDatas.SelectMany(static step => step.bags).Where(card =>
                card.cardType == CardType.CharSymbol && GlobalData.Instance.GetSymbolQualityByType(card.characterSymbolType) == quality)];
            BoxBag[] possible = [.. cards.Where(card => card.getLevel <= level)];
            labels[i].Value = possible.Length > 0 ? $"{possible.Min(static card => card.getMin)}-{possible.Max(static card => card.getMax)}"
                : string.Format(LanguageLocal.TextOf("CodeText_FoodUnlockTip"), cards.Min(static card => card.getLevel));
        }
    }

    /// <summary>Every day brings a key for an epic box.</summary>
    public void CheckNewDay()
    {
        if (!dayOfKey.IsBefore(Time.Date)) return;
        dayOfKey.Note(Time.Date);
        LocalDB.AddToStock(XGlobal.EpicBoxKeys, 1);
    }

    protected override void Update() => FreshFirstBoxUI();

    /// <summary>The free box comes again after some hours, or at once for a video.</summary>
    public void FreshFirstBoxUI()
    {
        double left = hadFreeBox.Exists ? (PlayerInfo.Instance.LastFirstOpenBoxDate - Time.UtcDate).TotalSeconds : -1;
        bool waits = left >= 0;
        Free_btn.Active = !waits;
        FirstVideoBtn.Active = FirstTimeCD.Object.Parent!.Active = waits;
        if (!waits) return;
        CountdownLabel.Write(FirstTimeCD, (float)left);
        if (sendFreeShowTrack) return;
        sendFreeShowTrack = true;
        NexoCloud.Instance.Report("Video_Freebox_Show");
    }

    // ---- the boxes of the shop

    static bool IsOnline => GlobalInit.Instance.ShowNoNetWorkGetPopup();
    static void Open(CardBagType box) => GlobalInit.Instance.OpenBoxPop(box, CardsInBox);

    public void OpenShopBox_firstFree()
    {
        if (!IsOnline) return;
        PlayerInfo.Instance.ResetFirstOpenBoxDate(HoursBetweenFreeBoxes);
        hadFreeBox.Value = true;
        Open(CardBagType.CardBagBuleSymbol);
    }

    public void OpenShopBox_first()
    {
        if (!IsOnline) return;
        NexoCloud.Instance.Report("Video_Freebox_Click");
        XGlobal.instance.ShowRewardAd(static () => Open(CardBagType.CardBagBuleSymbol));
    }

    public void OpenShopBox_sceond() => Buy(PriceType.coins, EpicPrice, "CoinCost_chip", CardBagType.CardBagPurpleSymbol);
    public void OpenShopBox_third() => Buy(PriceType.gems, LegendPrice, "GemCost_chip", CardBagType.CardBagOrangeSymbol);
    public void OpenShopBox_sceond_ByKey() => Unlock(XGlobal.EpicBoxKeys, CardBagType.CardBagPurpleSymbol);
    public void OpenShopBox_third_ByKey() => Unlock(XGlobal.LegendBoxKeys, CardBagType.CardBagOrangeSymbol);

    static void Buy(PriceType money, int price, string report, CardBagType box)
    {
        if (IsOnline) XGlobal.instance.DoBuy(money, price, () =>
        {
            NexoCloud.Instance.Report(report, price);
            Open(box);
        }, null);
    }

    static void Unlock(Stored<int> keys, CardBagType box)
    {
        if (!IsOnline || keys <= 0) return;
        keys.Value--;
        Open(box);
    }

    // ---- the guide

    /// <summary>A hand points at the first box, and after that at the way out.</summary>
    public void RefreshTutorialStep()
    {
        const float secondsToArrive = 0.4f;
        bool hasBox = PlayerInfo.Instance.HasBox();
        if (hasBox) GuidedPath.Did(Deed.SawBoxes);
        TutorialMask.Active = hasBox && TutorialStep.OpenBox.IsNow;
        if (GuidedPath.TargetIn(Object) != null) DelayInvoke.delayDo(() => GuidedPath.PointIn(Object), secondsToArrive, true);
        else CloseTurtorial();
    }

    public void CloseTurtorial() => GuidedPath.StopPointing();
}
