namespace LarderLane;

/// <summary>
/// Opens card bags. What is drawn belongs to the player before the first card is shown; the reveal only tells him. How the cards come out
/// and what can be bought afterwards stands in files of its own.
/// </summary>
public sealed partial class OpenCardPopup : UIBaseScreen
{
    public enum CardBagState { Show, TipOpen, Open, KeepOpen, Close }

    const int PackSize = 10;

    /// <summary>How many owned bags the present opening takes.</summary>
    public static int curReadyCardBagCount = 1;

    // ---- set by the template

    public TreasureStage Stage = null!;
    public StateAnimator BtnGroup = null!;
    public SceneObject btnOnebuy = null!, btnTenbuy = null!, btnVideoBuy = null!, btnGameoverVideoBuy = null!, btnGameoverClose = null!;
    public SceneObject btnBack = null!;
    public SceneObject startOpenBtn = null!, originCardStackItem = null!, cardStackPanel = null!, leftCardStackPos = null!, rightCardStackPos = null!;
    public SceneObject tapSkipObj = null!, openingMaskBtn = null!, firstCheckShowVideoTip = null!, videoCardRedPoint = null!;
    public Toggle showVideoToggle = null!;
    public DragOpenCardHandler dragOpenArea = null!;
    public DragCardStackHandler draggableCardStackPanel = null!;

    // ---- what is being opened

    /// <summary>What lies here, and is offered again as long as the popup is open.</summary>
    public static BagRequest Bag { get; private set; }

    bool cardBagOpening, btnOverCloseShow;

    public CardBagType CurrentBag => Bag.Kind;
    static bool IsPack => Bag.Size == PackSize;
    static bool LeadsToNextBag => Bag.Then == BagRequest.Way.NextBag;
    static int Owned => LocalDB.GetCardBagCount(Bag.Kind, !IsPack);

    static (PriceType Money, int Price) Price
    {
        get
        {
            var row = GlobalData.Instance.GetCardBag(Bag.Kind)!;
            return IsPack ? (row.buyTenPriceType, row.buyTenPriceNum) : (row.buyOnePriceType, row.buyOnePriceNum);
        }
    }

    StateAnimator cardBagAnim => Stage.Animator;
    static bool IsRunShown => UIScreenController.Instance?.TopScreenName == nameof(UITypeName.IngameUI);

    public void UpdateNums() => FreshCoin();

    // ---- coming and going

    public override void Init()
    {
        base.Init();
        Stage.SetUp(CardBag.ModelOf(CardBagType.CardBag1));
        Stage.Events.cardPopup = this;
        originCardStackItem.Get<CardStackItem>()!.FillPools();
    }

    public override void Show()
    {
        firstCheckShowVideoTip.Active = false;
        base.Show();
        InitState();
        btnGameoverClose.Active = BagRequest.Now.Kind is CardBagType.VideoBag or CardBagType.CardBag1 or CardBagType.CardBagDailyFree;
        UIScreenController.Instance?.ScaleTopScreenToZero();
        videoCardRedPoint.Active = LocalDB.HasNetwork && LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag);
    }

    public override void Hide()
    {
        base.Hide();
        cardBagOpening = false;
        Bag = default;
        cardBagAnim.Enabled = false;
        UIScreenController.Instance?.ResumeTopScreenScale();
    }

    public override void OnBack() => OnClose();

    /// <summary>The next bag of the player's, or back to where the popup came from.</summary>
    public void OnClose()
    {
        if (cardBagOpening) return;
        bool isChain = LeadsToNextBag;
        UIScreenController.Instance?.ClosePopup();
        if (!isChain || !Game.OpenHeldBags()) Game.GoOnToResult();
    }

    public override void FreshCoin()
    {
        base.FreshCoin();
        ShowPlus();
    }

    /// <summary>The way to the shop is open when there is nothing left to open.</summary>
    void ShowPlus()
    {
        bool shown = BtnGroup.Object.Active && !LeadsToNextBag && !IsRunShown && Opens.Buying;
        Show(levelHelper?.shopCoinBtn, OnBuyCoin);
        Show(levelHelper?.shopGemBtn, OnBuyGem);

        void Show(SceneObject? plus, Action clicked)
        {
            if (plus == null) return;
            plus.Active = shown;
            plus.Get<Button>()!.Clicked = clicked;
        }
    }

    // ---- the request

    /// <summary>Takes the bag that somebody has put up and lets it fall into view.</summary>
    public void InitState()
    {
        if (BagRequest.Now.Kind == CardBagType.None) return;
        Bag = BagRequest.Now;
        UpdateNums();
        foreach (var thing in (ReadOnlySpan<SceneObject>)[startOpenBtn, tapSkipObj, openingMaskBtn, originCardStackItem, leftCardStackPos,
            rightCardStackPos]) thing.Active = false;
        dragOpenArea.Hide();
        Stage.Wear(CardBag.ModelOf(Bag.Kind));
        Stage.Announce(null);
        cardBagAnim.Enabled = false;
        if (Bag.Size <= 0)
        {
            draggableCardStackPanel.Object.Active = true;
            PlayCardBagAnim(CardBagState.KeepOpen, true, false, true);
            return;
        }
        cardStackPanel.LocalPosition = Vector3.Zero;
        draggableCardStackPanel.Hide();
        XAudioPlayer.Instance.playSound(nameof(XGlobal.GameSound.sfx_ui_cardPack_show));
        PlayCardBagAnim(CardBagState.Show, false, false, false);
        RecycleStacks();
        After(0.01f, () => PlayCardBagAnim(CardBagState.Show, false, true, true));
        BtnGroup.Object.Active = false;
        ShowPlus();
    }
}
