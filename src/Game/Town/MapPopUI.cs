namespace LarderLane;

/// <summary>The map of the cities with its buttons.</summary>
public sealed partial class MapPopUI : UIBaseScreen, MsgMediator
{
    const float SecondsToUnlock = 0.4f;

    /// <summary>Above the bar that shows how much of the city stands.</summary>
    const float NamePlace = 15;

    /// <summary>The player looks at the first room that he has built.</summary>
    public static bool first;

    public static MapPopUI? instance { get; private set; }

    /// <summary>The cities in the order of the arrows.</summary>
    public CityTransitionType[] transitionTypes = [.. GlobalData.Instance.cityRoomPriceInfos.Select(static city => city.cityType)];

    public Image ToturialMask = null!;
    public Text buildIngredientTxt = null!;
    public MapRoomItem[] curMapRoomItems = [];
    public SceneObject roomPanel = null!, goal = null!, clickLeft = null!, clickRight = null!, dinnerButton = null!;
    public Gauge buildProgress = null!;
    public Image buildCompleteCharImg = null!;
    public LanguageLocal unlockCharLocal = null!, cityNameLocal = null!, cloudLocal = null!;
    public SceneObject cloudObj = null!, speech = null!, roleComplete = null!, roleLock = null!, prizeCard = null!;

    public InterfaceParticles confetti = null!;

    /// <summary>New players build the first room, for whatever they have.</summary>
    public static bool IsLesson => TutorialStep.Now is TutorialStep.Map or TutorialStep.Building or TutorialStep.Purchase;

    static FoodMapController? Map => FoodMapController.Instance;
    static CityTransitionType City => Map?.curCityType ?? CityTransitionType.MainCity_Enter;

    /// <summary>The way to the dinner table leads over the map: what the guests do there is read meanwhile.</summary>
    protected override void Awake()
    {
        instance ??= this;
        Model.ReadAhead(Hero.All.Select(DiningRoom.ClipsOf), soonSeen: false);
        MsgFacade.registorMediator(this);
    }

    protected override void OnDestroy() => MsgFacade.removeMediator(this);

    /// <summary>What comes in over the map, such as a level's reward, may pay for the next step.</summary>
    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        if (type == MsgType.UpdateNums && isActive) ShowPrices();
    }

    public override void Show()
    {
        base.Show();
        AudioPlayer.Instance?.PlayMusic("menu_map", false);
        LocalDB.AdvanceFunnel(6, 11, 12);
        levelHelper?.ResetLevelTextScale();
        isInUpdate = false;
        UpdateNum();
        ShowCity();
        GuidedPath.Did(Deed.SawMap);
        ToturialMask.Object.Active = IsLesson;
        MainButtomButtonCtrl.instance?.RefreshToturailStep();
        DelayInvoke.delayDo(() =>
        {
            if (MainButtomButtonCtrl.instance is { } bar) bar.isInMove = false;
            if (isActive) GuidedPath.PointIn(Object);
        }, SecondsToUnlock, true);
    }

    /// <summary>Everything that belongs to the city on the map.</summary>
    void ShowCity()
    {
        var city = City;
        var data = GlobalData.Instance;
        bool exists = city != CityTransitionType.None_Enter, complete = LocalDB.CityReward[city];
        SetRoomInfo(city);
        CheckBuildProgress(city);
        cloudObj.Active = !roomPanel.Active;
        cloudLocal.ReplaceText(cloudLocal.languageKey = data.GetBuildRoomUnlockTipKey(city) ?? "", "");
        roleLock.Active = !complete;
        roleComplete.Active = complete;
        prizeCard.Active = GivesCards(city);
        buildCompleteCharImg.Object.LocalScale = new(prizeCard.Active ? 0.66f : 1);
        goal.Active = exists;
        buildProgress.Object.Active = unlockCharLocal.Object.Active = !complete;
        var name = cityNameLocal.Object;
        name.LocalPosition = name.LocalPosition with { Y = complete ? 0 : NamePlace };
        int place = Array.IndexOf(transitionTypes, city);
        clickLeft.Active = place > 0 && Opens.Cities;
        clickRight.Active = place >= 0 && place < transitionTypes.Length - 1 && Opens.Cities;
        dinnerButton.Active = Opens.Kitchen;
    }

    public override void Hide()
    {
        Object.Active = false;                  // at once like the map: its price tags belong to no other street
        base.Hide();
        Map?.Leave();
        AudioPlayer.Instance?.PlayMusic("Start_station_bg", false);         // the shop and the rankings have no tune of their own
    }

    public override void GainFocus()
    {
        base.GainFocus();
        ShowPrices();
    }

    void ShowPrices()
    {
        UpdateNum();
        if (!roomPanel.Active) return;                  // a closed city, or one that is still to come
        foreach (var item in curMapRoomItems) item.CheckCurItemRedPointShow(City, item.curRoomIndex);
    }

    /// <summary>The map is a screen, not a popup: the way back is the menu's tab.</summary>
    public override void OnBack() => MainButtomButtonCtrl.GoHome();
    public void OnClickClose() => OnBack();

    public void UpdateNum()
    {
        FreshCoin();
        buildIngredientTxt.SetNumber(Purse.BuildIngredients);
    }

    /// <summary>The buttons at the rooms; none in a city that is still locked.</summary>
    public void SetRoomInfo(CityTransitionType city)
    {
        roomPanel.Active = Atlas.Of(city) is { Map: not "", IsOpen: true };
        if (!roomPanel.Active) return;
        var places = MapLayout.Of(Atlas.Of(city)!.Map).rooms;
        for (int i = 0; i < curMapRoomItems.Length; i++)
        {
            var item = curMapRoomItems[i];
            item.Object.LocalPosition = new(places[i].button[0] - MapView.Width / 2, MapView.Height / 2 - places[i].button[1], 0);
            item.SetRoomInfo(city, i + 1);
        }
    }

    public void OnClickLeft() => ChangeCity(-1);
    public void OnClickRight() => ChangeCity(1);

    void ChangeCity(int step)
    {
        int place = Array.IndexOf(transitionTypes, City) + step;
        if (isInUpdate || !Opens.Cities || Map is not { IsChanging: false } map || place < 0 || place >= transitionTypes.Length) return;
        foreach (var thing in (ReadOnlySpan<SceneObject>)[roomPanel, cloudObj, clickLeft, clickRight]) thing.Show(false);
        map.ChangeCity(transitionTypes[place], ShowCity);
    }

    /// <summary>Not while a room is built, as nobody could leave the table then.</summary>
    public void OnDinner()
    {
        if (!isInUpdate) UIScreenController.Instance?.PushScreen(nameof(UITypeName.DinnerScreen));
    }
}
