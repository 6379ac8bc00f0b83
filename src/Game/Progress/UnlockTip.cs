/*
 * Announces a new level with the dishes or the city that it opens. Appear passes the level on to
 * Show, which fills the page and sets two flags, one for dishes and one for a city; these decide
 * which button is there and where OnNext leads. Off the map a city is shown by hiding the level
 * page in front of it, while on the map the player is sent to the menu. Close and Levelup_Next
 * both end the tip and let the map show its text again.
 */
namespace LarderLane;

/// <summary>A new level, and what it opens: dishes, or a city on a page of its own.</summary>
public sealed class UnlockTip : Tip
{
    public Text? levelTxt, scoreTxt, scoreNextTxt;

    /// <summary>The tip's panel; its page about the level, behind which lies that about the city; and the two ways on.</summary>
    public SceneObject? LevelupPanel, level, level_next, level_ok;

    /// <summary>Pictures of the new dishes, and of the city.</summary>
    public List<Image> dishes = [];
    public Image? city;

    public bool _isfoodunlock, _istrackunlock;
    public UnlockLevelInfo? curunlockinfo;
    public List<Food> curLevelFoodList = [];

    static GlobalData Data => GlobalData.Instance;
    static bool IsOnMap => UIScreenController.Instance?.TopScreenName == nameof(UITypeName.MapPopUI);

    public override bool TakesFocus => true;

    public override void Appear(TipContent content)
    {
        // During a run, or while isUpdatagamedata is set, the tip is neither activated nor filled.
        if (Game.Instance is { IsInGame.Value: true } || GameDataConflictTip.isUpdatagamedata) return;
        Object.Active = true;
        // The content has to carry two whole numbers, the level first and then the character.
        Show((int)content.First!, (int)content.Second!);
    }

    public override void Vanish(SceneObject? button, Action? action)
    {
        if (Game.Instance is { IsInGame.Value: true }) return;
        Object.Show(false);
        if (GuidedPath.Did(Deed.ReadLevel)) MainButtomButtonCtrl.instance?.RefreshToturailStep();
    }

    public override bool GoesWithTap => false;
    public override void OnBack() => Close();

    public void Show(int level, int character)
    {
        // Only -1 stands for a plain level tip; with any other number the panel is hidden and
        // nothing is filled in.
        if (character != -1)
        {
            LevelupPanel?.SetActive(false);
            return;
        }
        const int last = 99;
        // Levels above 99 share one entry: level 120 is counted as level_99. The player's current
        // level is counted, not the one passed in.
        NexoCloud.Instance.Statistics("level_" + Math.Min(last, XGlobal.instance.GetPlayerCurLevel()));
        curLevelFoodList = Data.GetFoodUnlockListAtPlayerLevel((CharacterType)PlayerInfo.Instance.currentCharacter, level);
        _isfoodunlock = curLevelFoodList.Count > 0;
        curunlockinfo = CheckLevelScreen(level);
        _istrackunlock = curunlockinfo != null;
        levelTxt?.SetNumber(level);
        // At level 7 the two score texts get 6 and 7, the step from the old level to the new.
        scoreTxt?.SetNumber(level - 1, "x");
        scoreNextTxt?.SetNumber(level, "x");
        // Switches the whole row, two levels above a picture, so the scene has to supply at least
        // one picture.
        dishes[0].Object.Parent!.Parent!.Active = _isfoodunlock;
        for (int i = 0; i < dishes.Count; i++)
        {
            // With three pictures and two new dishes the third frame is hidden. Dishes beyond the
            // number of pictures are not shown.
            dishes[i].Object.Parent!.Active = i < curLevelFoodList.Count;
            if (i < curLevelFoodList.Count) dishes[i].Sprite = curLevelFoodList[i].sprite;
        }
        if (city != null) city.Sprite = curunlockinfo?.unlockshowSprite;
        LevelupPanel?.SetActive(true);
        this.level?.SetActive(true);
        // The conditions are opposites, so just one of the two buttons is there.
        level_next?.SetActive(_isfoodunlock || _istrackunlock);
        level_ok?.SetActive(!_isfoodunlock && !_istrackunlock);
    }

    // ---- what a level opens

    public static List<Food> CheckLevelFood(int level) => Data.foodList.FindAll(dish => dish.unlockNum == level);
    public static List<Ingredient> CheckUnlockIngredient(int level) => Data.ingredientList.FindAll(ingredient => ingredient.unlockLevel == level);
    /// <summary>
    /// If several cities share the level, the last in the list counts; null means that the level
    /// opens none.
    /// </summary>
    public static UnlockLevelInfo? CheckLevelScreen(int level) =>
        Array.FindLast(Atlas.BehindGates, city => city.Level == level)?.Unlock!(Data);
    public static LevelRewardData? CheckLevelReward(int level) => Data.levelRewardDataList.Find(reward => reward.levelIdx == level);

    // ---- buttons

    void Close()
    {
        TipManager.CloseTip(TipMode.UnlockTip);
        if (FoodMapController.Instance is { } map) map.textShow = true;
    }

    public void OnClickOk() => Close();
    public void OnClose() => Close();
    public void foodToCook() => Close();

    /// <summary>From the level to the city that it opens. On the map that is the way back to the menu, where the city is announced.</summary>
    public void OnNext()
    {
        if (_istrackunlock && !IsOnMap) Food_Next();
        else Levelup_Next();
    }

    public void Levelup_Next()
    {
        TipManager.CloseTip(TipMode.UnlockTip);
        const int menu = 2;
        // Looks up the city by the player's current level, not by the flag that Show has set.
        if (IsOnMap && CheckLevelScreen(XGlobal.instance.GetPlayerCurLevel()) != null)
        {
            // The level info is closed before the menu takes over from the map.
            TipManager.CloseTip(TipMode.LevelInfo);
            MainButtomButtonCtrl.instance?.OnClickButtonByIndex(menu);
        }
        if (FoodMapController.Instance is { } map) map.textShow = true;
    }

    public void Food_Next()
    {
        // Hiding the level page uncovers the city page behind it; without a city the level page
        // has to stay.
        if (_istrackunlock) level?.SetActive(false);
    }

    public void trackToRun()
    {
        // The tip, the popup and the lent models are cleared away before the run starts.
        TipManager.CloseTip(TipMode.UnlockTip);
        UIScreenController.Instance?.ClosePopup();
        UIModelController.Instance?.ClearScreenModel();
        TapStartOnClick();
    }

    public void TapStartOnClick()
    {
        LumoSdk.Instance.TrackEvent("Main_GoBtn_Click", null);
        XGlobal.instance.RequestHighScoreRankList();
        Game.Instance.StartGame();
    }

    public void Hide()
    {
        Object.Active = false;
        // Over a run the tip also has to give back normal speed and end the pause; elsewhere
        // hiding is enough.
        if (UIScreenController.Instance?.TopScreenName != nameof(UITypeName.IngameUI)) return;
        Time.Scale = 1;
        Game.Instance?.TriggerPause(false);
    }

    public void ShowFoodInit() { }
    public void ShowTrackInit() { }
}
