namespace LarderLane;

/// <summary>
/// The head starts on the panel. As a plain button it offers a flight; in the larger layout, which stands beside it on the panel,
/// four other buttons pay for a flight or a sprint and press this one.
/// </summary>
public sealed class SlideinPowerupButton : UIButtonSender
{
    const int FlightCoins = 500, SprintGems = 5;
    const string Sprint = "BtnGroup/HalfBestScore", Flight = "BtnGroup/Powerup1", Between = "Image";

    public static readonly Color INACTIVE_BUTTON_BACKGROUND_COLOR = "00000080", ACTIVE_BUTTON_BACKGROUND_COLOR = "FDE10FE5";

    public Image? _background, timecountBg;
    public int index;
    public PropType propType;
    public SlideinPowerupHelper? _helper;
    public bool hasInit, IsFastGo;
    public Button otherButtons_Gem = null!, otherButtons_Coin = null!, otherButtons_Video = null!, otherButtons_Free = null!;

    /// <summary>Asks whether to watch a video for the sprint.</summary>
    public CheckFastGoVideoPopUp? sprintTip;

    static Game game => Game.Instance;
    static bool HasVideo => LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag);
    SceneObject Place => Object.Parent!;
    Button Own => Get<Button>()!;

    internal StateAnimator? Panel => Place.Get<StateAnimator>();

    protected override void Awake() => Own.Clicked += OnPressButton;

    public void InitSlideinButton(SlideinPowerupHelper panel, int number, PropType type, Vector3 position)
    {
        if (hasInit) return;
        (_helper, index, propType, hasInit) = (panel, number, type, true);
        Own.Interactable = false;
    }

    public override void Send()
    {
        game.wasButtonClicked = true;
        if (hasInit) _helper!.SlideinPowerupClicked(index);
        else GlobalInit.LogError(Object.Name + " was used without being initialized");
    }

    // ---- head starts

    public void OnPressButton()
    {
        if (!game.CanHeadStart) return;
        if (IsFastGo) TrackController.Instance.FastGo();
        else game.PickupFlypack();
        Game.gameHeadflyType = IsFastGo ? 2 : 1;
        Hide();
        TasksManager.Instance.PlayerDidThis(MissionType.Headstart);
    }

    public void flyByfree(bool sprint)
    {
        SetOtherBtnInterable(false);
        IsFastGo = sprint;
        Own.Clicked?.Invoke();
    }

    public void flyByCoin() => Buy(PriceType.coins, FlightCoins, false);
    public void FastGoByGem() => Buy(PriceType.gems, SprintGems, true);

    void Buy(PriceType money, int price, bool sprint)
    {
        if (game.CanHeadStart) XGlobal.instance.DoBuy(money, price, () => flyByfree(sprint), null);
    }

    /// <summary>The first time it says what the video is for.</summary>
    public void FastGoByVideo()
    {
        if (!game.CanHeadStart) return;
        if (CheckFastGoVideoPopUp.IsKnown) XGlobal.instance.ShowRewardAd(FastGoBuyCheckVideo);
        else UIScreenController.Instance?.PushPopup(nameof(UITypeName.SprintTip));
    }

    public void FastGoBuyCheckVideo()
    {
        sprintTip?.Leave();
        game.TriggerPause(false);
        flyByfree(true);
        LumoSdk.Instance.TrackEvent("Video_HeadFly_Start_Successs");
    }

    public void FastGoSucess() => flyByfree(true);
    public void FlyByCoinSucess() => flyByfree(false);

    // ---- how it looks

    public void Show()
    {
        Own.Interactable = true;
        ResetPowerupButtonColor();
    }

    public void Hide()
    {
        SetOtherBtnInterable(false);
        Own.Interactable = false;
        _helper?.PlayPowerUpBtn(-1);
    }

    public void ResetPowerupButtonColor() => Paint(INACTIVE_BUTTON_BACKGROUND_COLOR);

    public void SetPowerupColor(bool animateIn)
    {
        if (animateIn) Paint(ACTIVE_BUTTON_BACKGROUND_COLOR);
        else if (_background != null)
            StartRoutine(AnimateColor(_background, ACTIVE_BUTTON_BACKGROUND_COLOR, INACTIVE_BUTTON_BACKGROUND_COLOR, 2));
    }

    void Paint(Color color)
    {
        if (_background != null) _background.Color = color;
    }

    public IEnumerator AnimateColor(Image image, Color from, Color to, float speed)
    {
        for (float factor = 0; factor < 1;)
        {
            factor += Time.Delta * speed;
            image.Color = Color.Lerp(from, to, factor);
            yield return null;
        }
    }

    public void SetOtherBtnInterable(bool on) =>
        otherButtons_Gem.Interactable = otherButtons_Coin.Interactable = otherButtons_Video.Interactable = otherButtons_Free.Interactable = on;

    public void InitShow(bool free)
    {
        bool both = SlideinPowerupHelper.CurShowIdx == 1;
        IsFastGo = false;
        ShowPowup1(both, free);
        ShowPowup0(!both);
    }

    /// <summary>The plain button.</summary>
    public void ShowPowup0(bool show)
    {
        if (Place.Get<Image>() is { } panel) panel.Enabled = !show;
        Own.Enabled = show;
        if (Get<Image>() is { } own) own.Enabled = show;
        if (Get<AnswersKeys>() is { } keys) keys.Enabled = show;
        for (int i = 0; i < 2; i++) Object.Children[i].Active = show;
    }

    /// <summary>Flight and sprint side by side.</summary>
    public void ShowPowup1(bool show, bool free = false)
    {
        if (Place.Get<Image>() is { } panel) panel.Enabled = show;
        Set("BtnGroup", show);
        Set(Between, show);
        SetOtherBtnInterable(true);
        if (!show) return;
        ShowPowup1_fastGo();
        ShowPowup1_flyGo(free);
    }

    public void ShowPowup1_fastGo()
    {
        Place.Find(Sprint + "/HalfBestScore/ScoreNum")!.Get<Text>()!.Value = SlideinPowerupHelper.SprintWorth();
        bool video = HasVideo, gems = !video && PlayerInfo.Instance.amountOfKeys >= SprintGems;
        otherButtons_Video.Object.Active = video;
        otherButtons_Gem.Object.Active = gems;
        Set(Sprint, video || gems);
        if (!video && !gems) Set(Between, false);
    }

    public void ShowPowup1_flyGo(bool free)
    {
        bool coins = !free && PlayerInfo.Instance.amountOfCoins >= FlightCoins;
        otherButtons_Free.Object.Active = free;
        otherButtons_Coin.Object.Active = coins;
        Set(Flight, free || coins);
        if (!free && !coins) Set(Between, false);
    }

    public void CloseAllShow()
    {
        ShowPowup0(false);
        ShowPowup1(false);
    }

    void Set(string part, bool on) => Place.Find(part)!.Active = on;
}
