namespace LarderLane;

// The choice of the city in which the next run begins, and the moment at which a new one opens.
public sealed partial class MainScreen
{
    static readonly Stored<bool> hasLookedAtCities = new("ScreenArrowRedPoint");

    const float SecondsToUnlockBar = 0.4f, SecondsToAnnounce = 0.2f, BurstBeforeColour = 0.1f;

    /// <summary>How far the character is put aside when another city comes, so that he can step back into the middle.</summary>
    const float StepAside = 20;

    public SceneObject? nextScene, lastScene;

    /// <summary>A city that has just opened is being announced.</summary>
    public bool forceToNewScreen;

    /// <summary>Hidden while a city is announced; the first ones also in front of a locked city. The start button must be among them.</summary>
    public List<SceneObject> startSceneNeedHide = [], forceSceneNeedHide = [];
    public SceneObject? LockWestUI, LockVenicUI, LockRelicUI, LockGreatWallUI, LockComeSoon, BgUI;
    public LanguageLocal? LockTEXT, cityName;
    public float greyDelayTime = 1, pushPopDelayTime = 1, playAniDelayTime = 0.2f, shaderChangeTime = 1, shaderMaxLight = 3;
    public Curve shaderChangeCurve = Curve.Straight((0, 0), (0.35f, 1), (1, 0));
    public InterfaceParticles? unlockScreenParticle;

    static StartScenesCtl Cities => StartScenesCtl.Instance;

    public void ChangeSceneLeft() => ChangeScene(Cities.ChangeSceneLast());

    public void ChangeSceneRight()
    {
        ChangeScene(Cities.ChangeSceneNext());
        hasLookedAtCities.Value = true;
        HideArrowDot();
    }

    void ChangeScene(bool moved)
    {
        if (moved) Cities.SetShowPlace(false);
        freshChangeSceneBtn();
    }

    /// <summary>A city that is locked, or does not exist yet, can only be looked at.</summary>
    public void CheckStartScreenUnlock() => SetForceScene(Cities.Shown is { IsOpen: true } city ? city.Id : 0);

    public void SetForceScene(int city)
    {
        Cities.StartScene = city;
        Cities.SetShowPlace(true);
        Cities.ResetScene();
    }

    public void freshChangeSceneBtn()
    {
        forceToNewScreen = false;
        if (!Opens.Cities)
        {
            nextScene?.SetActive(false);
            lastScene?.SetActive(false);
            foreach (var thing in (ReadOnlySpan<SceneObject?>)[LockWestUI, LockVenicUI, LockRelicUI, LockGreatWallUI, LockComeSoon, BgUI,
                LockTEXT?.Object, cityName?.Object.Parent]) thing?.SetActive(false);
            DelayInvoke.delayDo(UnlockBar, SecondsToUnlockBar, true);
            return;
        }
        if (Cities.Places.FirstOrDefault(static city => city is { IsOpen: true, City.IsAnnounced: false }) is { } opened) Open(opened.City);
        if (Cities.lastStartScene != -1)
            Cities.StepAside(StepAside * Cities.lastStartScene.CompareTo(Cities.StartScene));

        bool unlocked = StartScenesCtl.GetCurLevelLock();
        if (forceToNewScreen) Announce();
        else ShowCity(unlocked);
        if (Bar is { } bar) bar.Object.Active = unlocked;
        ShowLocks(unlocked);
        ShowName();
    }

    /// <summary>The name drops in anew with each city. At home nobody needs it, and the last place has none yet.</summary>
    void ShowName()
    {
        if (cityName is not { Object.Parent: { } ribbon }) return;
        string key = Cities.Shown is { City: { UnlockKey: not "" } city } ? city.NameKey : "";
        if (cityName.languageKey != key) ribbon.Active = false;
        cityName.languageKey = key;
        ribbon.Active = key != "" && !forceToNewScreen;
    }

    static void UnlockBar()
    {
        if (Bar is { } bar) bar.isInMove = false;
    }

    void Open(CityProfile city)
    {
        forceToNewScreen = true;
        city.IsAnnounced = true;
        SetForceScene(city.Id);
        foreach (string name in (ReadOnlySpan<string>)["Game_UnlockSence", city.UnlockEvent]) NexoCloud.Instance.Report(name);
    }

    /// <summary>Nothing but the street and the character.</summary>
    void ClearStage()
    {
        Show(startSceneNeedHide, false);
        Show(forceSceneNeedHide, false);
        PlaceBar(false);
    }

    void Announce()
    {
        ClearStage();
        InitAssets.SetTrackShaderColor(false);
        int level = XGlobal.instance.GetPlayerCurLevel();
        DelayInvoke.delayDo(() => StartRoutine(ForceChangeScreenShader(level)), SecondsToAnnounce, true);
    }

    void ShowCity(bool unlocked)
    {
        DelayInvoke.delayDo(UnlockBar, SecondsToUnlockBar, true);
        Show(startSceneNeedHide, unlocked);
        Show(forceSceneNeedHide, true);
        PlaceBar(true);
        ShowRewardFromFriend();
        Cities.ResetLights();
        if (!Cities.IsRolling) InitAssets.SetTrackShaderColor(true);        // else the streets see to it as they pass
        lastScene?.SetActive(Cities.StartScene != Cities.Places[0].Id);
        nextScene?.SetActive(Cities.StartScene != Cities.Places[^1].Id);
    }

    void ShowLocks(bool unlocked)
    {
        LockTEXT?.Object.SetActive(!unlocked);
        BgUI?.SetActive(!unlocked);
        SceneObject?[] locks = [null, LockWestUI, LockVenicUI, LockRelicUI, LockGreatWallUI, LockComeSoon];
        for (int i = 0; i < locks.Length; i++) locks[i]?.SetActive(!unlocked && Cities.Places[i] == Cities.Shown);
        if (LockTEXT == null || Cities.Shown is not { City.LockText: { Length: > 0 } text }) return;
        LockTEXT.languageKey = text;            // it also follows a change of language
        LockTEXT.ReplaceTextLanguage(LocalDB.GetLocalLanguage(), text, "", "");
    }

    static void Show(List<SceneObject> things, bool on)
    {
        foreach (var thing in things) thing.SetActive(on);
    }

    /// <summary>Colour returns to the street, which shines for a moment, while the character cheers.</summary>
    public IEnumerator ForceChangeScreenShader(int level)
    {
        while (UIScreenController.Instance is { isShowingPopup: true }) yield return null;      // some levels bring a look, too
        bool burst = false;
        for (float time = 0; time < greyDelayTime; time += Time.Delta)
        {
            yield return null;
            if (burst || time <= greyDelayTime - BurstBeforeColour) continue;
            burst = true;
            unlockScreenParticle?.Play();
        }
        InitAssets.SetTrackShaderColor(true);
        DelayInvoke.delayDo(static () => Game.Instance?.curMainPlayer?.PlayUnLockNewScreenAnimation(), playAniDelayTime, true);
        DelayInvoke.delayDo(static () => UIScreenController.Instance?.PushPopup(nameof(UITypeName.UnlockNewScreenPopup)), pushPopDelayTime, true);
        for (float time = 0; time < shaderChangeTime; time += Time.Delta)
        {
            yield return null;
            float light = 1 + (shaderMaxLight - 1) * shaderChangeCurve.Evaluate(time / shaderChangeTime);
            foreach (var city in Cities.Places)
                if (city.City.Level == level) city.Shine(light);
        }
        Cities.ResetLights();
    }
}
