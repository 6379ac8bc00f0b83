namespace LarderLane;

/// <summary>
/// The dinner table: the player's character sits behind two plates, and below them lie the cards that propose what to cook. Guidance, the
/// bubble of what is missing, and the way in and out of eating stand in files of their own.
/// </summary>
public sealed partial class DinnerScreen : UIBaseScreen, ISole<DinnerScreen>, MsgMediator
{
    const float SecondsToOpen = 0.04f;

    public static DinnerScreen? instace => ISole<DinnerScreen>.Instance;

    /// <summary>Whether the gold plate gets the next dish, or is eaten from.</summary>
    public static bool IsGoldCook;

    /// <summary>The player comes here to gain levels, and is shown how.</summary>
    public static bool IsfromLevelToshowTip;

    /// <summary>The recipe book was opened by its own button, not to order for one plate.</summary>
    public static bool recipeOrder;

    public static PlateState curPlateState;

    static readonly Stored<int> recipeGuideSeen = new("ShowRecipeGuider");

    public NormalPlate plate = null!;
    public Dinner_GoldPlate_ctl glodPlatectl = null!;
    public DinnerTutorialMission TutorialMission = null!;
    public DinnerMissionController DinnerMissionTabel = null!;
    public CharEatingManager room = null!;

    /// <summary>What belongs to the plates lies above all screens, just below the popups.</summary>
    public RectTransform tableRTrans = null!;
    public StateAnimator? ui_Ani;
    public SceneObject? RecipeRedPoint;

    /// <summary>The bag into which ingredients fly.</summary>
    public Transform? BagPostion;

    public FoodDragHandler foodDragger => plate.foodDragger!;
    public FoodDragHandler Gold_foodDragger => glodPlatectl.foodDragger!;

    static UIScreenController? Screens => UIScreenController.Instance;

    protected override void Awake() => MsgFacade.registorMediator(this);
    protected override void OnDestroy() => MsgFacade.removeMediator(this);

    // ---- coming and going

    public override void Init()
    {
        base.Init();
        room.Object.SetParent(null, false);
        if (Screens?.popupAnchor is not { } layer) return;
        tableRTrans.Object.SetParent(layer, false);
        tableRTrans.Object.SetFirst();
        tableRTrans.Stretch();
        foreach (var plate in Plates) plate.Transform.Position = CharEatingManager.OnCanvas(room.Seen(plate.dish!.Rest));
    }

    public override void Show()
    {
        CheckPlayerFoodReward();
        CharacterCamera.Instance?.SetCharCamView(false);
        isCanClikIngredient = true;
        if (Opens.Dishes) ShowCards();
        GuidedPath.Did(Deed.SawTable);
        TipNotFly = false;
        LumoSdk.Instance.CloseBanner();
        DelayInvoke.delayDo(Open, SecondsToOpen, true);
        base.Show();
        Time.Scale = 1;
        ShowTable(true);
        Open();
        ui_Ani?.Update(0);                                          // the cards are below from the first picture on
        AudioPlayer.Instance?.PlayMusic("Start_station_bg", false);
        foreach (var plate in Plates)
        {
            plate.Object.Active = true;
            plate.CheckData();
            plate.UpdateUIState(plate.State, true);
        }
        RefreshScreenToturailStep();
        ShowLeveltoDinnerTip();
        CheckShowIngerdientTip();
        HideTips();
        HideFlight();
        MainButtomButtonCtrl.Unlock();
    }

    void Open() => ui_Ani?.Play("Base Layer.Dine_Open");

    ServingPlate[] Plates => [plate, glodPlatectl];

    void ShowTable(bool shown)
    {
        tableRTrans.Object.Active = shown;
        if (shown) room.ShowEatCharRoot();
        else room.CloseEatCharRoot();
    }

    void ShowCards()
    {
        TutorialMission.Object.Active = false;
        DinnerMissionTabel.Object.Active = true;
        DinnerMissionTabel.ShowDinnerMissionInfo();
    }

    /// <summary>A popup has closed that may have changed anything.</summary>
    public override void GainFocus()
    {
        isCanClikIngredient = true;
        if (Opens.Dishes) ShowCards();
        LocalDB.IsShowBannerInMain("C");
        base.GainFocus();
        foreach (var plate in Plates) plate.CatchUp();
        UpdateRecipeRedPoint();
        RefreshScreenToturailStep();
        ShowLeveltoDinnerTip();
        CheckShowIngerdientTip();
        HideTips();
    }

    public override void LooseFocus()
    {
        LumoSdk.Instance.CloseBanner();
        base.LooseFocus();
        plate.Clear();
        MainButtomButtonCtrl.instance?.HideTutorialByStep(TutorialStepType.CloseLevelInfo);
        HideLeveltoDinnerTip();
    }

    public override void Hide()
    {
        AskForRating();
        LumoSdk.Instance.CloseBanner();
        XAudioPlayer.Instance.StopDinnerScreenAnimationSound();
        base.Hide();
        ShowTable(false);
        foreach (var plate in Plates)
        {
            plate.foodDragger!.UpdateDragReady(false);
            plate.Clear();
        }
        XGlobal.otherFoodFeed = false;
        HideLeveltoDinnerTip();
    }

    public override void OnBack() => OnClose();

    /// <summary>The road of levels has closed over the table.</summary>
    public void RefreshDinnerMissionInfo()
    {
        CheckShowIngerdientTip();
        DinnerMissionTabel.ShowDinnerMissionInfo();
        levelHelper?.UpdateState(Vector3.One, false, 0);
        MainButtomButtonCtrl.instance?.RefreshToturailStep();
    }

    // ---- messages

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        ServingPlate eaten = IsGoldCook ? glodPlatectl : plate;
        switch (type)
        {
            case MsgType.DinnerEatStart:
                eaten.EatStart();
                BlockIngredientTip();
                break;
            case MsgType.DinnerEatSuccess:
                eaten.EatSuccess();
                break;
            case MsgType.DinnerEatFailed: eaten.EatFailed(); break;
            case MsgType.DinnerMissionMakeFood: plate.FinishDinnerMission(); break;
            case MsgType.DinnerMissionGoldMakeFood: glodPlatectl.FinishDinnerMission(); break;
            case MsgType.DinnerNeedEatingTip: ShowEatTip(); break;
            case MsgType.DinnerTutorialMissionMakeFood:
                CloseShowToturialTip();
                plate.FinishDinnerMission();
                ShowCards();
                break;
            case MsgType.UpdateNums when isActive:                      // the level waits until the experience has flown there
                CountingLabel.Show(coinAmount, Purse.Coins);
                CountingLabel.Show(GemAmout, Purse.Gems);
                break;
            case MsgType.GameDataDownloadSuccess: RefreshScreenToturailStep(); break;
        }
    }

    // ---- buttons

    public void OnOpenRecipe()
    {
        recipeOrder = true;
        CloseShowToturialTip();
        Screens?.PushPopup(nameof(UITypeName.RecipePopup));
        if (XGlobal.instance.GetPlayerCurLevel() >= LevelOfRecipeGuide) recipeGuideSeen.Value = 1;
    }

    public void OnOrderDinner() => OrderFor(false);

    /// <summary>Opens the book for one plate.</summary>
    public void OrderFor(bool gold)
    {
        recipeOrder = false;
        IsGoldCook = gold;
        Screens?.PushPopup(nameof(UITypeName.RecipePopup));
        if (!gold) CloseShowToturialTip();
    }

    public void OnOpenBag() => Screens?.PushPopup(nameof(UITypeName.BagPopup));

    public void UpdateRecipeRedPoint() => RecipeRedPoint?.SetActive(LocalDB.IsHasAnyFoodToCook());

    public void OnClose()
    {
        HideLeveltoDinnerTip();
        IsfromLevelToshowTip = false;
        MainButtomButtonCtrl.GoHome();
        OfferSale();
    }

    /// <summary>An offer now and then, as people leave the table.</summary>
    static void OfferSale()
    {
        const int firstLevel = 4, mostPerStart = 2;
        const float secondsBetween = 180;
        if (Game.Instance is not { } game || XGlobal.instance.GetPlayerCurLevel() < firstLevel || OffersShown >= mostPerStart
            || Time.RealNow - game.showSuperOfferTime <= secondsBetween) return;
        game.showSuperOfferTime = (float)Time.RealNow;
        OffersShown.Value++;
        PackPopup.Suggest(UITypeName.SuperOfferPopup);
    }

    /// <summary>Since the program began, which sets it to 0.</summary>
    internal static readonly Stored<int> OffersShown = new("OncePlayShowSuperOfferNum");
}
