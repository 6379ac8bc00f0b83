namespace LarderLane;

// What new players can't use yet, the way through the lessons, and the marks that call to a tab.
public sealed partial class MainButtomButtonCtrl
{
    public SceneObject? DinnerRedPoint, DinnerYellow, CharacterRedPoint, CharacterYellow, CardOpenRedPoint;
    public Image? cardOpenLock, characterLock, dinnerLock, rankLock, cardOpenUnLock, characterUnLock, dinnerUnLock, rankUnLock;

    /// <summary>The first covers the whole bar. The others cover a sixth each; the chosen tab takes two of them.</summary>
    public Image? toturailMask, toturailDinnerMask;
    public List<Image> toturailDinnerMasks = [];

    const int None = -1;
    static readonly Color subdued = "8088AC";

    double _nextBoxes;
    (int, int, int, int, bool?) _seen;

    static string? TopScreen => UIScreenController.Instance?.TopScreenName;

    /// <summary>The marks depend on very many stored values, so they are worked out again only after something has changed.</summary>
    protected override void Update()
    {
        mainscreen ??= MainScreen.instance;
        var player = PlayerInfo.Instance;
        var now = (Storage.Version, player.amountOfCoins, player.amountOfKeys, curBtnIndex, _move?.IsFinished);
        if (now != _seen)
        {
            _seen = now;
            if (Opens.Everything) ShowCalls();
            else foreach (var mark in (ReadOnlySpan<SceneObject?>)[DinnerYellow, DinnerRedPoint]) mark?.SetActive(false);
        }
        if (Time.RealNow < _nextBoxes) return;
        _nextBoxes = Time.RealNow + 1;
        player.CheckVipOpenBoxAuto();
    }

    void ShowCalls()
    {
        if (DinnerYellow != null) DinnerYellow.LocalPosition = new(curBtnIndex == Ranking ? 60 : 180, -10, 0);
        if (CharacterYellow != null) CharacterYellow.LocalPosition = new(curBtnIndex == Shop ? -60 : -180, -10, 0);
        bool canBuild = MainScreen.CheckDinnerMission1CanCook();
        DinnerYellow?.SetActive(canBuild);
        DinnerRedPoint?.SetActive(canBuild);
        mainscreen?.InitCharModelRepPointData();
        SetSlider(curBtnIndex == Map && canBuild || curBtnIndex == Characters && LocalDB.IsHasAnyCharacterToUnlock());
    }

    /// <summary>Locks, masks and hands for the present step of the tutorial.</summary>
    public void RefreshToturailStep()
    {
        if (!HasBoxOpen()) ShowLook(false);
        _seen = default;
        toturailMask?.Object.SetActive(false);
        toturailDinnerMask?.Object.SetActive(true);
        foreach (var tab in btnAnis) tab.Object.SetFirst();
        CoverAllBut(None);

        ShowLock(cardOpenLock, cardOpenUnLock, Opens.Shop);
        ShowLock(characterLock, characterUnLock, Opens.Characters);
        ShowLock(dinnerLock, dinnerUnLock, Opens.Map);
        ShowLock(rankLock, rankUnLock, Opens.Ranking);
        if (GuidedPath.Lesson.Tab is { } hand) Lead(btnAnis.FindIndex(tab => tab.Object.Name == hand.Button));
    }

    /// <summary>To the tab of the lesson, and nowhere else. Only who is to run may stay where he is.</summary>
    void Lead(int tab)
    {
        bool inMenu = TopScreen == nameof(UITypeName.FrontUI), leads = inMenu && tab != Menu;
        GuidedPath.StopPointing();
        toturailMask?.Object.SetActive(leads);
        btnAnis[tab].Object.SetLast();
        if (leads) GuidedPath.PointIn(Object);
        else if (!TutorialStep.Basket.IsNow) CoverAllBut(tab);
        else if (!inMenu) PointBackToMenu();
    }

    /// <summary>The padlock of a tab that is still closed only rattles.</summary>
    public void OnTap(int tab)
    {
        const float seconds = 0.4f, degrees = 24;
        var padlock = tab switch { Shop => cardOpenLock, Characters => characterLock, Map => dinnerLock, Ranking => rankLock, _ => null };
        if (padlock is not { Enabled: true, Object.Active: true }) OnClickButtonByIndex(tab);
        else StartRoutine(myTween.To(seconds, share =>
            padlock.Object.LocalAngles = new(0, 0, degrees * (1 - share) * MathF.Sin(share * 6 * MathF.PI))));
    }

    static void ShowLock(Image? padlock, Image? look, bool open)
    {
        padlock?.Enabled = !open;
        look?.Enabled = look.Object.Children[0].Active = open;
    }

    void CoverAllBut(int tab)
    {
        bool covered = tab != None;
        for (int i = 0; i < toturailDinnerMasks.Count; i++) toturailDinnerMasks[i].Object.Active = covered && i != tab && i != tab + 1;
        // the chosen tab stays free, but mustn't outshine what the hand points at
        foreach (var part in (ReadOnlySpan<Image?>)[sliderFillImg, sliderLeftArrowImg, sliderRightArrowImg]) part?.Color = covered ? subdued : Color.White;
    }

    /// <summary>The player has built his first room and looks at it before he is shown the way back.</summary>
    void PointBackToMenu()
    {
        const int built = 1;
        bool admires = LocalDB.GetCityMapRoomInfo(CityTransitionType.MainCity_Enter, 1) == built;
        if (admires) MapPopUI.first = true;
        DelayInvoke.delayDo(() =>
        {
            if (TopScreen == nameof(UITypeName.MapPopUI)) GuidedPath.PointIn(Object);
            MapPopUI.first = false;
        }, admires ? 5 : 0.2f, true);
    }

    public void HideTutorialByStep(TutorialStepType type)
    {
        if (type == TutorialStepType.CloseLevelInfo && TutorialStep.Basket.IsNow) GuidedPath.StopPointing();
    }
}
