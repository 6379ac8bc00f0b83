namespace LarderLane;

/// <summary>
/// All characters in all their looks, one after the other on a stage. Here the player meets them, unlocks them, trains them and chooses
/// who runs. Who is shown needn't be who runs.
/// </summary>
public sealed partial class CharacterScreen : UIBaseScreen, MsgMediator
{
    const int LevelOfOffers = 8, OffersPerLaunch = 2;
    const float SecondsBetweenOffers = 180;

    internal static readonly Stored<int> DiscountOffers = new("OncePlayShowDiscountOfferNum");
    internal static readonly Stored<bool> SaleCounted = new("CharacterShowSaleFridayNum");

    public static CharacterScreen? instance { get; private set; }

    readonly CharacterScreenManager _characterScreenManager = CharacterScreenManager.Instance;

    public Text characterName = null!;
    public TabStrip heads = null!;
    public SkillCell[] skillCell = [];
    public SceneObject tutorialMask = null!, tutorialMask2 = null!;

    /// <summary>What the hand of the lessons points at.</summary>
    public Transform tipPanel = null!;

    public CharacterType CurrentCharacterType;
    public int CurrentThemeIndex;
    public Routine? showToturialTipCor;

    static MainButtomButtonCtrl? Tabs => MainButtomButtonCtrl.instance;

    protected override void Awake()
    {
        instance ??= this;
        MsgFacade.registorMediator(this);
        _characterScreenManager.AddOnCharacterUnlockedListener((_, _) => UpdateCharacterState());
    }

    protected override void OnDestroy() => MsgFacade.removeMediator(this);

    // ---- coming and going

    public override void Show()
    {
        CharacterCamera.Instance?.SetCharCamView(false);
        LocalDB.IsShowBannerInMain("B");
        LocalDB.AdvanceFunnel(6, 30, 31);
        base.Show();
        Time.Scale = 1;
        RefreshScreenToturailStep();
        getAllCharacterSymbolData();
        InitCharacter((CharacterType)PlayerInfo.Instance.currentCharacter, PlayerInfo.Instance.currentThemeIndex);
        AudioPlayer.Instance?.PlayMusic("Start_station_bg", false);
        MainButtomButtonCtrl.Unlock();
        UIModelController.Instance?.SetCharacterscreenChar(true);
    }

    public override void GainFocus()
    {
        base.GainFocus();
        InitCharacter(_characterScreenManager.CurrentShowCharacter, _characterScreenManager.CurrentShowThemeIdx);
        RefreshScreenToturailStep();
        LocalDB.IsShowBannerInMain("B");
    }

    public override void LooseFocus()
    {
        base.LooseFocus();
        XGlobal.instance.ShowBanner(false);
        Tabs?.RefreshToturailStep();
    }

    public override void Hide()
    {
        XAudioPlayer.Instance.StopCharacterScreenAnimationSound();
        base.Hide();
        UIModelController.Instance?.ClearModels();
    }

    public override void OnBack()
    {
        if (Opens.Everything) Tabs?.OnClickButtonByIndex(MainButtomButtonCtrl.Menu);
    }

    public void OnClose()
    {
        if (Game.GoOnToResult()) return;
        MainButtomButtonCtrl.GoHome();
        OfferDiscount();
        CountSale();
    }

    static void OfferDiscount()
    {
        if (Game.Instance is not { } game || XGlobal.instance.GetPlayerCurLevel() <= LevelOfOffers || DiscountOffers >= OffersPerLaunch
            || Time.RealNow - game.showSuperOfferTime <= SecondsBetweenOffers) return;
        game.showSuperOfferTime = (float)Time.RealNow;
        DiscountOffers.Value++;
        PackPopup.Suggest(UITypeName.DiscountOfferPopup);
    }

    /// <summary>The sale of characters counts who could have seen it.</summary>
    static void CountSale()
    {
        const RemoteConfigVideoAndBilling sale = RemoteConfigVideoAndBilling.Billing_BlackFriday_Enable;
        var player = PlayerInfo.Instance;
        bool hasAll = player.IsCollectionComplete(CharacterType.Bexel, 0) && player.IsCollectionComplete(CharacterType.Tamsy, 0);
        if (!Opens.Campaigns || hasAll || SaleCounted || LocalDB.IsShowToGetRemoteConfig_Billing(sale) < 0
            || !LocalDB.IsAutoPushToGetRemoteConfig_Billing(sale)) return;
        SaleCounted.Value = true;
        LocalDB.UpdateaddShowToGetRemoteConfig(sale);
    }

    protected override void Update()
    {
        if (hasFocus && Input.WentDown(Key.T)) Tabs?.OnClickButtonByIndex(MainButtomButtonCtrl.Shop);
    }

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (UIScreenController.Instance?.TopScreenName != nameof(UITypeName.CharacterScreen)) return;
        if (type == MsgType.UpdateNums) UpdateNums();
        else if (type == MsgType.PaySuccess && body is int billingId) CelebratePurchase(billingId);
    }

    public void UpdateNums() => FreshCoin();
    public void RefreshCharacterLevelHelper() => levelHelper?.UpdateState(Vector3.One, false, 0);

    // ---- who is shown

    public void OnLeftArrowClick() => OnArrowClick(-1);
    public void OnRightArrowClick() => OnArrowClick(1);

    void OnArrowClick(int step)
    {
        if (UIModelController.Instance is not { } models || TutorialStep.Skills.IsNow || models.IsInTurning()) return;
        Vector2 shown = new((int)CurrentCharacterType, CurrentThemeIndex);
        if (!(step > 0 ? models.Turn() : models.TurnBack())) return;
        var next = step > 0 ? models.GetNextIdx(shown) : models.GetPreIdx(shown);
        InitCharacter((CharacterType)next.X, (int)next.Y);
    }

    public void UpdateCharacterState() =>
        UIModelController.Instance?.ShowMenuCharacterModel(_characterScreenManager.CurrentShowCharacter, _characterScreenManager.CurrentShowThemeIdx);

    public void SetCurrentCharacterNickName(CharacterType character, int skin) =>
        characterName.Value = GlobalData.Instance.GetNickName(character, skin) ?? characterName.Value;

    public void OnSelectCharacter()
    {
        _characterScreenManager.SelectCharacter(CurrentCharacterType, CurrentThemeIndex);
        InitCharacter(CurrentCharacterType, CurrentThemeIndex);
        UIModelController.Instance?.MainCharacterNew?.CharacterScreenChooseAnimation();
    }

    /// <summary>One run with him for a short video. Who ran before comes back afterwards.</summary>
    public void TestPlay()
    {
        const string name = "Video_CharVideo_Click";
        NexoCloud.Instance.Report(name);
        XGlobal.instance.ShowRewardAd(() => Game.StartTrial(CurrentCharacterType, CurrentThemeIndex));
    }

    // ---- lessons

    public void RefreshScreenToturailStep()
    {
        GuidedPath.StopPointing();
        showToturialTipCor?.Stop();
        GuidedPath.Did(Deed.SawCharacters);
        tutorialMask.Active = tutorialMask2.Active = TutorialStep.Skills.IsNow;
        if (tutorialMask.Active) showToturialTipCor = DelayInvoke.delayDo(() => GuidedPath.PointIn(skillCell[0].Object), 0.2f);
        Tabs?.RefreshToturailStep();
    }

    public void CloseShowToturialTip() => Tabs?.RefreshToturailStep();
}
