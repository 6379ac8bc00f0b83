namespace LarderLane;

/// <summary>
/// The topmost layer: toasts that wait for each other, notices that go by themselves, tips that stay until they are closed, and the
/// tutorial's hand. Everybody calls the same two operations with a mode. The notices are in a file of their own.
/// </summary>
public sealed partial class TipManager : Component
{
    static readonly Scoped<TipManager?> _instance = new();
    public static TipManager? instance => _instance.Value;

    // tips that stay until they are closed
    public GoodsRewardTip? claimRewardTip;
    public FBLigionRewardTip? claimRewardTip_facebookreward;
    public LevelInfoTip? levelInfoTip;
    public CloseShopVideoTip? closeShopVideoTip;
    public UnlockTip? unlockTip;
    public OlderUpgradeVersionReward? olderNewVersionTip;
    public VsitorAndYoungPayTip? VisitorAndYoungPayTip;
    public GameDataConflictTip? dataConflictTip;
    public Transform? upgradeLevelTip, noSymbolTIP, cdkeyErrorTip, BubbleVideo_Tip;

    public SceneObject? maskBg;
    public RectTransform? rTrans;

    protected override void Start()
    {
        _instance.Value = this;
        rTrans = (RectTransform)Transform;
        maskBg = Object.Find("MaskBg");
        maskBg?.SetActive(false);
        Enabled = false;
        normalTipList.Clear();
        normalTip?.Object.SetActive(false);
    }

    public static void ShowTip(TipMode mode, object? first = null, object? second = null, object? third = null, Action? action = null,
        bool isLevel = false, bool isLackIngredient = false)
    {
        if (instance is not { IsDestroyed: false } layer) return;
        if (MainScreen.instance is { } menu) menu.isFocus = false;
        layer.Object.SetLast();
        layer.Show(mode, first, second, third, action, isLevel, isLackIngredient);
    }

    public static void CloseTip(TipMode mode, SceneObject? button = null, Action? action = null, object? first = null)
    {
        if (instance is not { IsDestroyed: false } layer) return;
        if (MainScreen.instance is { } menu) menu.isFocus = true;
        layer.Close(mode, button, action);
    }

    void Show(TipMode mode, object? first, object? second, object? third, Action? action, bool isLevel, bool isLackIngredient)
    {
        switch (mode)
        {
            case TipMode.Normal: ShowToast(first as string); break;
            case TipMode.NetError: ShowBriefly(netErrorTip, ref netErrorTimer, 1); break;
            case TipMode.WallWalkNewTip: ShowBriefly(WallWalkTip, ref wallWalkTimer, 2); break;
            case TipMode.BounsCardBagTip: ShowBonus((int)first!, (int)second!); break;
            case TipMode.DinnerFoodTip: ShowDinnerReady(); break;
            case TipMode.TaskCompleteTip: ShowTaskCompleted((MissionContentType)first!, (int)third!); break;
            case TipMode.AchieveCompleteTip: ShowAchievement((MissionType)second!); break;
            case TipMode.UnlockCharacter: ShowShard((SymbolType)first!); break;
            case TipMode.TutorialHandTip: PointAt((Vector3)first!, second as TutorialArrowDir? ?? TutorialArrowDir.None, third as SceneObject); break;

            case TipMode.ClaimReward:
                claimRewardTip?.UpdateData(true, first as List<GoodsData>, second as GoodsRewardPos? ?? GoodsRewardPos.None, third as bool? ?? false,
                    action, isLevel, isLackIngredient);
                SetMaskBgShown();
                break;
            case TipMode.ClaimReward_facebookreward:
                claimRewardTip_facebookreward?.UpdateData(true, first as List<GoodsData>, second as GoodsRewardPos? ?? GoodsRewardPos.None,
                    third as bool? ?? false, action);
                SetMaskBgShown();
                break;
            case TipMode.LevelInfo:
                levelInfoTip?.Show((bool)first!, (int)second!, (int)third!, false);
                SetMaskBgShown();
                action?.Invoke();
                break;
            case TipMode.OlderNewVersionReward:
                olderNewVersionTip?.UpdateDate(true);
                SetMaskBgShown();
                break;
            case TipMode.VisitorAndYoungPayTip:
                VisitorAndYoungPayTip?.ShowPayTip(true, (bool)first!, (int)second!, (int)third!);
                SetMaskBgShown();
                break;

            case TipMode.CDKeyError: SetModal(cdkeyErrorTip, true); break;
            case TipMode.UpgradeLevelTip: SetModal(upgradeLevelTip, true); break;
            case TipMode.NoSymbolTip:
                if (first is SymbolType symbol and not SymbolType.None && noSymbolTIP?.Object.FindDeep("SymbolIcon")?.Get<Image>() is { } icon)
                    icon.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(symbol);
                SetModal(noSymbolTIP, true);
                break;
            case TipMode.CloseShopVideoTip:
                SetShopVideo((bool)first!);
                SetModal(closeShopVideoTip?.Transform, true);
                break;
            case TipMode.UnlockTip:
                if (unlockTip == null || Game.Instance is { IsInGame.Value: true } || GameDataConflictTip.isUpdatagamedata) break;
                unlockTip.Object.Active = true;
                unlockTip.Show((int)first!, (int)second!);
                UIScreenController.Instance?.TopScreenLooseFocus();
                SetMaskBgShown();
                break;
            case TipMode.BubbleVideo_Tip: ShowBubbleVideo(); break;
        }
    }

    void Close(TipMode mode, SceneObject? button, Action? action)
    {
        switch (mode)
        {
            case TipMode.Normal: normalTip?.Object.SetActive(false); break;
            case TipMode.NetError: Hide(netErrorTip); break;
            case TipMode.WallWalkNewTip: Hide(WallWalkTip); break;
            case TipMode.TutorialHandTip:
                if (TutorialTip == null) break;
                foreach (var arrow in TutorialTip.Object.Children) arrow.Active = false;
                TutorialTip.Object.Active = false;
                break;

            case TipMode.ClaimReward:
                claimRewardTip?.UpdateData(false, null, GoodsRewardPos.None, false, null, false, false);
                SetMaskBgShown();
                break;
            case TipMode.ClaimReward_facebookreward:
                claimRewardTip_facebookreward?.UpdateData(false, null, GoodsRewardPos.None, false, null);
                SetMaskBgShown();
                break;
            case TipMode.LevelInfo:
                levelInfoTip?.Hide();
                SetMaskBgShown();
                action?.Invoke();
                break;
            case TipMode.OlderNewVersionReward:
                olderNewVersionTip?.UpdateDate(false);
                SetMaskBgShown();
                break;
            case TipMode.VisitorAndYoungPayTip:
                VisitorAndYoungPayTip?.ShowPayTip(false, true, 0, 0);
                SetMaskBgShown();
                break;

            case TipMode.CDKeyError: SetModal(cdkeyErrorTip, false); break;
            case TipMode.UpgradeLevelTip: SetModal(upgradeLevelTip, false); break;
            case TipMode.NoSymbolTip: SetModal(noSymbolTIP, false); break;
            case TipMode.CloseShopVideoTip:
                SetShopVideo(true);
                SetModal(closeShopVideoTip?.Transform, false);
                break;
            case TipMode.UnlockTip: CloseUnlockTip(); break;
            case TipMode.BubbleVideo_Tip:
                BubbleVideo_Tip?.Object.Show(false);
                SetMaskBgShown();
                if (button == null && BubbleVideo_Tip != null) GiveConsolationGem();
                break;
        }
    }

    // ---- the mask behind tips that stay

    static bool IsShown(Transform? tip) => tip is { Object.Active: true };
    static bool IsShown(Component? tip) => tip is { Object.Active: true };

    /// <summary>Whether a tip waits to be closed.</summary>
    public bool FindTipShown() =>
        IsShown(claimRewardTip) || IsShown(levelInfoTip) || IsShown(upgradeLevelTip) || IsShown(noSymbolTIP) || IsShown(cdkeyErrorTip)
        || IsShown(BubbleVideo_Tip)
        || IsShown(unlockTip) || IsShown(claimRewardTip_facebookreward) || IsShown(olderNewVersionTip) || IsShown(VisitorAndYoungPayTip);

    public bool SetMaskBgShown()
    {
        bool shown = FindTipShown() || IsShown(netErrorTip) || IsShown(dataConflictTip);
        maskBg?.Show(shown);
        return shown;
    }

    void SetModal(Transform? tip, bool shown)
    {
        if (tip == null) return;
        tip.Object.Show(shown);
        SetMaskBgShown();
        if (shown) UIScreenController.Instance?.TopScreenLooseFocus();
        else UIScreenController.Instance?.TopScreenGainFocus();
    }

    /// <summary>A tap beside the tip. True when a tip was in the way.</summary>
    public bool OnBack()
    {
        if (!FindTipShown()) return SetMaskBgShown();
        if (IsShown(claimRewardTip))
        {
            CloseTip(TipMode.ClaimReward);
            claimRewardTip!.OnBack();
        }
        else if (IsShown(levelInfoTip)) CloseTip(TipMode.LevelInfo);
        else if (IsShown(upgradeLevelTip)) CloseTip(TipMode.UpgradeLevelTip);
        else if (IsShown(noSymbolTIP)) CloseTip(TipMode.NoSymbolTip);
        else if (IsShown(cdkeyErrorTip)) CloseTip(TipMode.CDKeyError);
        else if (IsShown(BubbleVideo_Tip)) CloseTip(TipMode.BubbleVideo_Tip);
        return true;
    }

    public void OnCloseTopTip() => OnBack();

    // ---- single tips

    void SetShopVideo(bool gems)
    {
        if (closeShopVideoTip == null) return;
        closeShopVideoTip.IsCoin = !gems;
        closeShopVideoTip.Object.FindDeep("PanelCoin")?.SetActive(!gems);
        closeShopVideoTip.Object.FindDeep("PanelGem")?.SetActive(gems);
    }

    void CloseUnlockTip()
    {
        if (unlockTip == null || Game.Instance is { IsInGame.Value: true }) return;
        unlockTip.Object.Show(false);
        if (LocalDB.GetTutorialStep() == 4)
        {
            LocalDB.UpdateTutorialStep(13);
            MainButtomButtonCtrl.instance?.RefreshToturailStep();
        }
        UIScreenController.Instance?.TopScreenGainFocus();
        SetMaskBgShown();
    }

    void ShowBubbleVideo()
    {
        if (BubbleVideo_Tip == null) return;
        const int mostGems = 10;
        int gems = Math.Clamp(XGlobal.BubbleVideo_baseKeyNum_Config + 2 * LocalDB.GetBubbleVideoContinueTimesOneDay(), 0, mostGems);
        if (BubbleVideo_Tip.Object.FindDeep("VideoBtn")?.Find("Text")?.Get<Text>() is { } label) label.SetNumber(gems, "x");
        XGlobal.FREE_BubbleGEMS_NUM = gems;
        BubbleVideo_Tip.Object.Active = true;
        SetMaskBgShown();
    }

    /// <summary>Who doesn't want the video gets one gem.</summary>
    void GiveConsolationGem()
    {
        var gem = new GoodsData(GoodsType.Money, GoodsId.Gem, 1);
        var counter = UIScreenController.Instance?.GetTopUIGemTxt()?.Transform.Position ?? Vector3.Zero;
        CoinsAnimation.Play(fly_type.Gem, Transform.Position, counter, 8, 0.03f, () =>
        {
            XGlobal.instance.ClaimGoodsReward([gem], GoodsRewardPos.BubbleVideo);
            UIScreenController.Instance?.RefreshTopUICoinGemNum();
            MsgFacade.sendMsg(MsgType.UpdateNums);
        }, false, null);
    }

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
        XGlobal.NotEnoughSymbolToShop = XGlobal.symbolNotEnough = true;
        if (Game.Instance is { } game) game.isMainScreenPushShop = false;
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.ShopPopup));
        MsgFacade.sendMsg(MsgType.Inshopbyself, InShopType.AutoInGem);
    }
}
