namespace LarderLane;

/// <summary>The topmost layer. Everybody calls the same two operations with a mode; what happens then, the tip of that mode knows itself.</summary>
public sealed class TipManager : Component, ISole<TipManager>
{
    public static TipManager? instance => ISole<TipManager>.Instance;

    readonly Dictionary<TipMode, Tip> _tips = [];

    public SceneObject? maskBg;
    public RectTransform? rTrans;

    protected override void Start()
    {
        rTrans = (RectTransform)Transform;
        maskBg = Object.Find("MaskBg");
        maskBg?.SetActive(false);
        Enabled = false;
        foreach (var child in Object.Children)
            if (child.Get<Tip>() is { } tip) _tips.Add(tip.mode, tip);
    }

    // ---- the tips by name

    public Transform? normalTip => Place(TipMode.Normal);
    public Transform? netErrorTip => Place(TipMode.NetError);
    public Transform? WallWalkTip => Place(TipMode.WallWalkNewTip);
    public Transform? bounsCardBagTip => Place(TipMode.BounsCardBagTip);
    public Transform? dinnerFinishTip => Place(TipMode.DinnerFoodTip);
    public Transform? taskTip => Place(TipMode.TaskCompleteTip);
    public Transform? unlockCharacterTip => Place(TipMode.UnlockCharacter);
    public Transform? achieveTip => Place(TipMode.AchieveCompleteTip);
    public Transform? TutorialTip => Place(TipMode.TutorialHandTip);
    public Transform? upgradeLevelTip => Place(TipMode.UpgradeLevelTip);
    public Transform? noSymbolTIP => Place(TipMode.NoSymbolTip);
    public Transform? cdkeyErrorTip => Place(TipMode.CDKeyError);
    public Transform? BubbleVideo_Tip => Place(TipMode.BubbleVideo_Tip);
    public Image? achieveTipIcon => achieveTip?.Object.Find("Image")?.Get<Image>();
    public List<string> normalTipList => Find<Toast>()?.Waiting ?? [];
    public GoodsRewardTip? claimRewardTip => Find<GoodsRewardTip>();
    public FBLigionRewardTip? claimRewardTip_facebookreward => Find<FBLigionRewardTip>();
    public LevelInfoTip? levelInfoTip => Find<LevelInfoTip>();
    public CloseShopVideoTip? closeShopVideoTip => Find<CloseShopVideoTip>();
    public UnlockTip? unlockTip => Find<UnlockTip>();
    public OlderUpgradeVersionReward? olderNewVersionTip => Find<OlderUpgradeVersionReward>();
    public VsitorAndYoungPayTip? VisitorAndYoungPayTip => Find<VsitorAndYoungPayTip>();
    public GameDataConflictTip? dataConflictTip => Find<GameDataConflictTip>();

    Transform? Place(TipMode mode) => _tips.GetValueOrDefault(mode)?.Transform;
    T? Find<T>() where T : Tip => _tips.Values.OfType<T>().FirstOrDefault();

    // ---- showing and closing

    public static void ShowTip(TipMode mode, object? first = null, object? second = null, object? third = null, Action? action = null,
        bool isLevel = false, bool isLackIngredient = false)
    {
        if (instance is not { IsDestroyed: false } layer) return;
        if (layer._tips.GetValueOrDefault(mode) is { WaitsForRun: true } && AfterRun.IsFarOff)
        {
            AfterRun.Do(() => ShowTip(mode, first, second, third, action, isLevel, isLackIngredient));
            return;
        }
        if (MainScreen.instance is { } menu) menu.isFocus = false;
        layer.Object.SetLast();
        if (!layer._tips.TryGetValue(mode, out var tip)) return;
        tip.Appear(new(first, second, third, action, isLevel, isLackIngredient));
        if (tip.IsModal) layer.SetMaskBgShown();
        if (tip is { TakesFocus: true, IsShown: true }) UIScreenController.Instance?.TopScreenLooseFocus();
    }

    public static void CloseTip(TipMode mode, SceneObject? button = null, Action? action = null, object? first = null)
    {
        if (instance is not { IsDestroyed: false } layer) return;
        if (MainScreen.instance is { } menu) menu.isFocus = true;
        if (!layer._tips.TryGetValue(mode, out var tip)) return;
        bool wasShown = tip.IsShown;
        tip.Vanish(button, action);
        if (tip.TakesFocus && wasShown && !tip.IsShown) UIScreenController.Instance?.TopScreenGainFocus();
        if (tip.IsModal) layer.SetMaskBgShown();
    }

    /// <summary>The front one of the tips that wait to be closed.</summary>
    public Tip? Front
    {
        get
        {
            for (int i = Object.Children.Count - 1; i >= 0; i--)
                if (Object.Children[i].Get<Tip>() is { IsModal: true, IsShown: true } tip) return tip;
            return null;
        }
    }

    public bool FindTipShown() => Front != null;

    public bool SetMaskBgShown()
    {
        var front = Front;
        bool shown = front != null || netErrorTip is { Object.Active: true };
        maskBg?.Show(shown);
        if (front != null && maskBg != null)
        {
            maskBg.SetFirst();
            maskBg.SiblingIndex = front.Object.SiblingIndex - 1;        // a tip behind another one is as far away as the screen
        }
        return shown;
    }

    /// <summary>A tip is gone: the menu's scenery can be tapped again, unless something else covers it.</summary>
    public void GiveMenuFocusBack()
    {
        if (MainScreen.instance is { } menu && !FindTipShown() && UIScreenController.Instance is not { isShowingPopup: true }) menu.isFocus = true;
    }

    /// <summary>A tap beside the tip. True when a tip was in the way.</summary>
    public bool OnBack()
    {
        if (Front is not { } tip) return SetMaskBgShown();
        if (tip.GoesWithTap) tip.OnBack();
        return true;
    }

    public void OnCloseTopTip() => OnBack();

    // ---- where questions lead

    public void OnGoToUpgradeLevel()
    {
        CloseTip(TipMode.UpgradeLevelTip);
        DinnerScreen.IsfromLevelToshowTip = true;
        UIScreenController.Instance?.PushScreen(nameof(UITypeName.DinnerScreen));
    }

    public void OnGoToShopInCardBag()
    {
        CloseTip(TipMode.NoSymbolTip);
        XGlobal.shopTabReadyShow = ShopTabType.Card;
        XGlobal.SetMissing(PriceType.symbols);
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.ShopPopup));
        MsgFacade.sendMsg(MsgType.Inshopbyself, InShopType.AutoInGem);
    }
}
