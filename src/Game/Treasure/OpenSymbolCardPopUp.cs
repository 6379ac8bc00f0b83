namespace LarderLane;

/// <summary>
/// Opens shard boxes and the boxes of the timed slots: one card for each open step, drawn and handed out the moment it leaves the box.
/// </summary>
public sealed partial class OpenSymbolCardPopUp : UIBaseScreen
{
    const float SecondsToCount = 0.3f, SecondsToSum = 0.8f, SecondsToFastSum = 0.1f;

    /// <summary>The box that is open and the steps that are behind it. Whatever ends the program, the rest comes at the next start.</summary>
    static readonly Stored<int> openBox = new("OpenBoxKind"), openBoxStep = new("OpenBoxStep");

    public static OpenSymbolCardPopUp? instance;

    // ---- set by the template

    public TreasureStage Stage = null!;
    public DragOpenCardHandler openArea = null!;
    public SceneObject cardTransform = null!, rewardSumPanel = null!, openCardBtn = null!, GetNextBtn = null!, CloseBtn = null!, FastBtn = null!,
        doubleBtn = null!, itemRow = null!, hurryArea = null!, up = null!, down = null!;
    public SolidCard Body = null!;
    public RewardPanels Panels = null!;
    public Text rewardNum = null!, symbolCharNickName = null!, openCountText = null!;
    public List<OpenSymbolCardItem> openSymbolCardItems = [];

    /// <summary>From the box's mouth to the eye: the share of the way over the time, and how many such ways fit into a second.</summary>
    public Curve cardMoveCurve = null!;
    public float cardMoveSpeed = 2.2f;

    /// <summary>First and last size, first and last height.</summary>
    public Vector4 CtlCardMove = new(0, 1, -900, 110);

    public readonly List<StateAnimator> canspeedupAnimatorlist = [];

    // ---- what is being opened

    public CardBagType curCardBagType;
    public int openCount = 3, openIndex;
    int _firstStep;
    static bool _goesOn;
    CardType curCardType;
    SymbolType curSymbolType;
    int curRewardNum;
    bool isInMoveCard;
    SymbolQuality _quality;
    float _pace = 1;

    protected override void Awake() => instance ??= this;

    public void UpdateNums() => FreshCoin();

    static string ModelOf(CardBagType type) => type switch
    {
        CardBagType.CardBagBuleSymbol => "box_blue",
        CardBagType.CardBagPurpleSymbol => "box_purple",
        CardBagType.CardBagOrangeSymbol => "box_legend",
        CardBagType.BoxBagRare => "box_gold",
        _ => "box_wood",
    };

    public void ReplaceBoxMesh(CardBagType type) => Stage.Wear(ModelOf(type));

    // ---- coming and going

    public override void Init()
    {
        base.Init();
        Stage.SetUp(ModelOf(CardBagType.BoxBagNormal));
        Stage.Events.symbolCardPopup = this;
    }

    public override void Show()
    {
        if (isActive)                                   // a bag or the day's gift has lain over it: the box is as it was
        {
            base.Show();
            UIScreenController.Instance?.ScaleTopScreenToZero();
            return;
        }
        LocalDB.AdvanceFunnel(6, 22, 23);
        rewardSumPanel.Active = false;
        base.Show();
        foreach (var item in openSymbolCardItems) item.Object.Active = false;
        (itemRow.LocalPosition, itemRow.LocalScale) = (new(0, 475, 0), new(0.6f));
        curCardBagType = BagRequest.Now.Kind;
        isInMoveCard = false;
        if (!BoxBags.boxBagDict.TryGetValue(curCardBagType, out var box))
        {
            GlobalInit.LogError($"{curCardBagType} is no box.");
            Leave();
            return;
        }
        openCount = box.bagDatas.Length;
        openIndex = _firstStep = _goesOn ? openBoxStep : 0;
        _goesOn = false;
        Remember();
        PlayerInfo.Instance.Save();                     // the box has left its slot, and lies here
        ShowCount(false);
        (up.Active, down.Active) = (openCount > 0, openCount > 3);
        StartRoutine(DelayInvoke.startIgnoreTimeScale(() => ShowCount(true), SecondsToCount));
        UIScreenController.Instance?.ScaleTopScreenToZero();
        cardTransform.Active = Panels.Object.Active = rewardNum.Object.Active = hurryArea.Active = false;
        ReplaceBoxMesh(curCardBagType);
        Stage.Announce(null);
        foreach (var button in (ReadOnlySpan<SceneObject>)[openCardBtn, GetNextBtn, CloseBtn, FastBtn]) button.Active = false;
        openArea.Hide();
        XAudioPlayer.Instance.playSound("chest_show");
        PlayCardBagAnim(OpenCardPopup.CardBagState.Show, false, false, true);
        GuidedPath.Did(Deed.OpenedBag);
    }

    void Remember() => (openBox.Value, openBoxStep.Value) = openIndex < openCount ? ((int)curCardBagType, openIndex) : (0, 0);

    /// <summary>Brings back the box that was open when the program ended.</summary>
    public static void GoOn()
    {
        var box = (CardBagType)openBox.Value;
        if (box == CardBagType.None || UIScreenController.Instance is not { isShowingPopup: false }) return;
        if (!BoxBags.boxBagDict.TryGetValue(box, out var steps) || openBoxStep >= steps.bagDatas.Length)
        {
            openBox.Value = 0;
            return;
        }
        _goesOn = true;
        new BagRequest(box).Open();
    }

    void ShowCount(bool shown)
    {
        int left = Math.Max(0, openCount - openIndex);
        openCountText.SetNumber(left);
        openCountText.Object.Parent!.Active = shown && left > 0;
    }

    public override void Hide()
    {
        LocalDB.CheckPlayerCollectionUnlock();
        base.Hide();
        UIScreenController.Instance?.ResumeTopScreenScale();
    }

    /// <summary>Whoever wants to leave sees first what he got.</summary>
    public override void OnBack()
    {
        if (CloseBtn.Active) OnClickClose();
        else FastGetReward();
    }

    public void OnClickClose()
    {
        LocalDB.AdvanceFunnel(6, 25, 26);
        TasksManager.Instance.PlayerDidThis(MissionType.OpenBox);
        Leave();
        if (LocalDB.GetCardBagCount(CardBagType.BoxBagRare, true) == 0) return;
        LocalDB.UpdateCardBagCount(CardBagType.BoxBagRare, -1, true);
        new BagRequest(CardBagType.BoxBagRare).Open();
    }

    void Leave()
    {
        UIScreenController.Instance?.ClosePopup();
        Game.GoOnToResult();
    }
}
