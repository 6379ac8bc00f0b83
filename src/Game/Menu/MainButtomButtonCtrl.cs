namespace LarderLane;

/// <summary>
/// The five tabs below the menu: shop, characters, menu, city map, ranking. The chosen one is twice as wide as the others. A change locks
/// the bar until the screen that it has opened calls <see cref="Unlock"/>.
/// </summary>
public sealed partial class MainButtomButtonCtrl : Component, ISole<MainButtomButtonCtrl>
{
    public const int Shop = 0, Characters = 1, Menu = 2, Map = 3, Ranking = 4;
    const float ClipSpeed = 1.2f, SecondsToUnlock = 0.4f;

    /// <summary>The highlight's values of the outer tabs: a move all the way between them is slower.</summary>
    public const float FirstValue = 0, LastValue = 0.852f;

    public static MainButtomButtonCtrl? instance => ISole<MainButtomButtonCtrl>.Instance;

    public List<ClipPlayer> btnAnis = [], lineAnis = [];
    public List<BtnClips> btnClips = [], lineClips = [];

    /// <summary>The field under the chosen tab.</summary>
    public Slider? scrollbar;
    public float[] scrollBarVales = [];
    public Curve scrollBarCurve = Curve.Linear(0, 1);
    public float barMoveSpeed = 4, barMoveSpeed2 = 1.5f;

    public Text? selectBtnText;
    public string[] selectBtnTextKey = [];
    public LanguageLocal? languageLocal;
    public Color normalColor = Color.White, openBoxColor = Color.White;

    public Image? sliderFillImg, sliderLeftArrowImg, sliderRightArrowImg;
    public Sprite? blueFill, yellowFill, blueLeftArrow, yellowLeftArrow, blueRightArrow, yellowRightArrow;
    public SceneObject? lightMove;
    public MainScreen? mainscreen;

    public int curBtnIndex = Menu, preBtnIndex = Map;
    public bool isLeftToRight, isInMove, hasInit, isModelClickToMap, isInCreateMapRoom;

    Routine? _move;

    protected override void Awake()
    {
    }

    protected override void Start()
    {
        rankUnLock?.Object.SetActive(false);
        InitButtomButton();
    }

    /// <summary>A run begins: nobody points at a tab that is gone.</summary>
    protected override void OnDisable() => GuidedPath.StopPointing();

    public void InitButtomButton()
    {
        if (hasInit) return;
        hasInit = true;
        DinnerRedPoint?.SetActive(MainScreen.CheckDinnerMission1CanCook());
        foreach (var thing in (ReadOnlySpan<SceneObject?>)[DinnerYellow, lightMove, CardOpenRedPoint]) thing?.SetActive(false);
        languageLocal = selectBtnText?.Get<LanguageLocal>();
        Play(btnAnis[Menu], "UIMenuBtn_Start", 1);
        Widen(Menu, Menu);
        if (scrollbar != null) scrollbar.Value = scrollBarVales[Menu];
        ShowName(Menu);
    }

    /// <summary>Called by each screen that a tab opens: the next change may come.</summary>
    public static void Unlock() => DelayInvoke.delayDo(static () =>
    {
        if (instance is { } bar) bar.isInMove = false;
    }, SecondsToUnlock, true);

    public static bool HasBoxOpen() => PlayerInfo.Instance.HasBoxOpen();

    // ---- choosing a tab

    public void OnClickButtonByIndex(int tab)
    {
        if (isInMove || isInCreateMapRoom) isModelClickToMap = false;
        else Choose(tab, false);
    }

    /// <summary>From any tab, and from screens that belong to none.</summary>
    public static void GoHome()
    {
        if (instance is { curBtnIndex: not Menu } bar) bar.OnClickButtonByIndex(Menu);
        else UIScreenController.Instance?.PushScreen(nameof(UITypeName.FrontUI));
    }

    /// <summary>The same without any movement.</summary>
    public void OnClickButtonByIndexNow(int tab)
    {
        if (isInMove) isModelClickToMap = false;
        else Choose(tab, true);
    }

    void Choose(int tab, bool now)
    {
        Object.Active = true;                           // a locked city hides it, and the other screens have no way back without it
        lightMove?.SetActive(false);
        ShowLook(false);
        _seen = default;
        int old = curBtnIndex;
        (preBtnIndex, curBtnIndex) = (old, tab);
        if (tab == old)
        {
            if (TopScreen == nameof(UITypeName.DinnerScreen)) CheckShowScrenAndPop(tab, false);         // the table has no tab of its own
            isModelClickToMap = false;
            return;
        }
        isLeftToRight = tab > old;
        int first = Math.Min(old, tab), last = Math.Max(old, tab);
        for (int i = first; i <= last; i++)
        {
            var clips = btnClips[i];
            Play(btnAnis[i], isLeftToRight
                ? i == old ? clips.btn_RightOut : i == tab ? clips.btn_leftIn : clips.btn_leftIn_2
                : i == old ? clips.btn_leftOut : i == tab ? clips.btn_RightIn : clips.btn_RightIn_2, now);
            Widen(i, tab);
            if (i < last) Play(lineAnis[i], isLeftToRight ? lineClips[i].btn_leftOut : lineClips[i].btn_RightOut, now);
        }
        ShowName(tab);
        if (selectBtnText != null && (now || tab is not (Shop or Map))) selectBtnText.Color = normalColor;
        else if (selectBtnText != null && tab == Map && IsMapCalling) selectBtnText.Color = openBoxColor;
        CheckShowScrenAndPop(tab, isModelClickToMap);
        _move?.Stop();
        _move = StartRoutine(now ? MoveScrollBarNow(tab, scrollBarVales[tab]) : MoveScrollBar(tab, scrollBarVales[tab]));
        isModelClickToMap = false;
    }

    static void Play(ClipPlayer player, Clip? clip, bool now)
    {
        if (clip == null) return;
        if (now) PlayLast(player, clip.Name);
        else Play(player, clip.Name, ClipSpeed);
    }

    static void Play(ClipPlayer player, string clip, float speed)
    {
        if (player[clip] is not { } state) return;
        state.Speed = speed;
        player.Play(clip);
    }

    /// <summary>The clip's last picture.</summary>
    public static void PlayLast(ClipPlayer player, string clip)
    {
        if (player[clip] is not { } state) return;
        state.Time = state.Length;
        player.Play(clip);
    }

    /// <summary>The chosen tab can be tapped over its whole width.</summary>
    void Widen(int tab, int chosen) => btnAnis[tab].Object.Children[0].LocalScale = new(tab == chosen ? 2 : 1, 1, 1);

    void ShowName(int tab) => languageLocal?.ReplaceTextLanguage(LocalDB.GetLocalLanguage(), selectBtnTextKey[tab], "", "");

    public void ResetBtnLanguage() => ShowName(curBtnIndex);

    // ---- the highlight

    public IEnumerator MoveScrollBar(int tab, float target)
    {
        isInMove = true;
        float start = scrollbar?.Value ?? 0,
            speed = start == FirstValue && tab == Ranking || start == LastValue && tab == Shop ? barMoveSpeed2 : barMoveSpeed;
        for (float share = 0; share < 1;)
        {
            share += Time.Delta * speed;
            if (scrollbar != null) scrollbar.Value = Maths.LerpUnclamped(start, target, scrollBarCurve.Evaluate(Math.Min(1, share)));
            yield return null;
        }
        if (tab == Map && IsMapCalling) SetSliderYellow();
    }

    public IEnumerator MoveScrollBarNow(int tab, float target)
    {
        isInMove = true;
        if (scrollbar != null) scrollbar.Value = target;
        yield return null;
    }

    /// <summary>Something on the map waits for the player: a dish, or a room that can be built.</summary>
    static bool IsMapCalling =>
        DinnerScreen.curPlateState == DinnerScreen.PlateState.Open || Dinner_GoldPlate_ctl.curPlateState == DinnerScreen.PlateState.Open
            || MainScreen.CheckDinnerMission1CanCook();

    public void SetSliderYellow() => SetSlider(true);
    public void SetSliderBlue() => SetSlider(false);

    void SetSlider(bool calling)
    {
        ShowLook(calling);
        lightMove?.SetActive(calling);
        if (selectBtnText != null) selectBtnText.Color = calling ? openBoxColor : normalColor;
    }

    void ShowLook(bool yellow)
    {
        if (sliderFillImg != null) sliderFillImg.Sprite = yellow ? yellowFill : blueFill;
        if (sliderLeftArrowImg != null) sliderLeftArrowImg.Sprite = yellow ? yellowLeftArrow : blueLeftArrow;
        if (sliderRightArrowImg != null) sliderRightArrowImg.Sprite = yellow ? yellowRightArrow : blueRightArrow;
    }

    // ---- what the tabs open

    public void CheckShowScrenAndPop(int tab, bool fromStreet)
    {
        if (UIScreenController.Instance is not { } screens) return;
        switch (tab)
        {
            case Shop:
                screens.ClosePopup();
                screens.ClosePopup();
                screens.PushScreen(nameof(UITypeName.ShopPopup));
                break;
            case Characters:
                LocalDB.AdvanceFunnel(20, 29, 30);
                screens.ClosePopup();
                screens.PushScreen(nameof(UITypeName.CharacterScreen));
                break;
            case Menu:
                LocalDB.AdvanceFunnel(13, 13, 14);
                screens.ClosePopup();
                screens.PushScreen(nameof(UITypeName.FrontUI));
                CharacterCamera.Instance?.Animation?.Play(isLeftToRight ? "leftToMain" : "rightToMain");
                break;
            case Map:
                LocalDB.AdvanceFunnel(10, 10, 11);
                var map = FoodMapController.Instance;
                if (map != null) map.curCityType = ChooseCity(fromStreet);
                screens.ClosePopup();
                screens.PushScreen(nameof(UITypeName.MapPopUI));
                if (map is not { mapCamera: { } camera }) break;
                camera.Enabled = true;
                map.InitCityMapInfo(map.curCityType);
                break;
            case Ranking:
                NexoCloud.Instance.Statistics("Click_Limit");
                screens.ClosePopup();
                screens.PushScreen(nameof(UITypeName.LeaderboardScreen));
                break;
        }
    }

    /// <summary>The street's own city when that was tapped, otherwise the first one that is not finished.</summary>
    static CityTransitionType ChooseCity(bool fromStreet) => fromStreet
        ? (StartScenesCtl.Instance.Shown is { City: var shown } && shown != Atlas.ComingSoon ? shown : Atlas.Home).Type : NextCity;

    /// <summary>The first one that is not finished, or the last one when everything is built.</summary>
    internal static CityTransitionType NextCity => GlobalData.Instance.UnfinishedCity?.cityType ?? GlobalData.Instance.LastCity;

    // ---- campaigns

    /// <summary>Whether enough was collected in the activity that runs now to buy something with it.</summary>
    public bool CheckActiviCanBuy()
    {
        const int enough = 9;
        return Campaigns.Event is { } found && LocalDB.CollectionItems[found.cgId] > enough;
    }
}
