namespace LarderLane;

/// <summary>
/// The loading screen: asks a new player's age, loads the game's scenes behind a progress bar, and then makes room for the game.
/// </summary>
public sealed partial class LoadScene : Component
{
    const float baseSliderValue = 0.15f, longestWait = 15, toNextTime = 1;

    /// <summary>Every scene of the game is there.</summary>
    public static bool finished { get; private set; }

    /// <summary>The first social login has just happened, and the main menu owes its reward.</summary>
    public static bool firstfbloginreward;

    public Slider slider = null!;
    public SceneObject levelTip = null!;
    public List<string> tipLanguageKeys = [];
    public AgeScreen? ageScreen;
    public StateAnimator? titleAnim;
    public SceneObject? preloadRoot;

    // the login panel; without one the way leads straight into the game
    public SceneObject? loginBtnPanel, fbLoginBtn, loginMaskObj;
    public Image? avatarImg;
    public Text? playerNameTxt;
    public StateAnimator? loginBtnAnim;

    readonly List<SceneLoad> aoList = [];
    Routine? loginFbCor;

    protected override void Awake() => slider.Value = baseSliderValue;

    protected override void Start()
    {
        levelTip.Active = false;
        if (titleAnim != null) titleAnim.Enabled = false;
        loginBtnPanel?.SetActive(false);
        if (ageScreen != null && LocalDB.GetUserBornYear() < 0) ageScreen.Show();
        else StartLoading();
    }

    /// <summary>Called here or by the age screen when it is done.</summary>
    public void StartLoading()
    {
        if (titleAnim != null) titleAnim.Enabled = true;
        LocalDB.AdvanceFunnel(2, 2, 3);
        StartRoutine(LoadSceneAsync());
        StartRoutine(LoadTipShow());
    }

    IEnumerator LoadSceneAsync()
    {
        yield return Wait.Seconds(0.1f);
        var start = GlobalInit.Instance;
        foreach (string scene in (string[])["Merge", "Map", .. start.debug ? [] : start.citiesScenename])
            aoList.Add(World.Current.Scenes.Load(scene, false));
        if (start.debug) aoList.Add(World.Current.Scenes.Load(start.cityScenename));

        slider.Value = 0;
        for (float passed = 0; passed < longestWait;)
        {
            passed += Time.Delta;
            slider.Value = passed / 15.8f;
            if (CheckAllScreenProgress()) passed = longestWait;
            yield return null;
        }
        slider.Value = 0.95f;
        foreach (var load in aoList) load.AllowActivation = true;
        while (!CheckAllScreenIsDone()) yield return null;
        slider.Value = 1;
        XGlobal.instance.UpdateRemoteConfig();
        yield return Wait.RealSeconds(0.2f);
        Finish();
        GC.Collect();
        GlobalInit.Log($"Start Time:::{Time.RealNow}");
    }

    /// <summary>A scene that can't be loaded counts as loaded: the game goes on with what there is.</summary>
    bool CheckAllScreenProgress() => aoList.TrueForAll(static load => load.Progress >= 0.9f || load.Failed);
    bool CheckAllScreenIsDone() => aoList.TrueForAll(static load => load.IsDone || load.Failed);

    void Finish()
    {
        finished = true;
        if (ageScreen == null && LocalDB.GetUserBornYear() < 0)
        {
            UIScreenController.Instance?.PushScreen(nameof(UITypeName.AgeScreen));
            ReleaseSpace();
        }
        else if (loginBtnPanel != null)
        {
            slider.Object.Active = false;
            loginBtnPanel.Active = true;
            fbLoginBtn?.SetActive(false);
            if (LocalDB.isFBUser) OnFbLogin(false);
        }
        else EnterGame();
    }

    /// <summary>Another tip every second, not the same twice in a row.</summary>
    IEnumerator LoadTipShow()
    {
        yield return Wait.Seconds(0.1f);
        levelTip.Active = true;
        titleAnim?.Play("Level_Tip");
        if (levelTip.Get<LanguageLocal>() is not { } tip || tipLanguageKeys.Count == 0) yield break;
        int shown = TutorialStep.FirstRun.IsNow ? 0 : Time.UtcDate.Second % tipLanguageKeys.Count;        // few starts last until the second one
        while (true)
        {
            tip.ReplaceText(tip.languageKey = tipLanguageKeys[shown], "");
            yield return Wait.Seconds(toNextTime);
            int next = Rng.Looks.Range(0, tipLanguageKeys.Count);
            shown = next == shown ? (next + tipLanguageKeys.Count - 1) % tipLanguageKeys.Count : next;
        }
    }

    public void EnterGame()
    {
        LocalDB.AdvanceFunnel(3, 3, 4);
        if (Game.Instance is { } game)
        {
            MainScreen.playerStayTime = -1;
            ReleaseSpace();
            game.StartCamMove = true;
        }
        else
        {
            Log.Error("The game can't begin, because a part of it did not load: the messages above say which.");
            World.Current.QuitRequested = true;
            return;
        }
        XGlobal.instance.StartCheckFps(10);
        GameLogic.Release?.Effect.CacheAll();
    }

    void ReleaseSpace()
    {
        foreach (var picture in Object.GetAllInChildren<RawImage>()) picture.Texture?.Unload();
        preloadRoot?.Destroy();
        Object.Destroy();
    }

    public void OnPrivacy() => WebPage.OpenPrivacy();
    public void OnPrivo() => WebPage.OpenChildPrivacy();
}
