namespace LarderLane;

/// <summary>From the start button through the camera pan to the first step.</summary>
partial class Game
{
    internal const float PanSpeed = 0.6f;
    const float SecondsToWiden = 0.6f, SecondsToPanel = 0.2f;
    const float TabletView = 71;

    /// <param name="scoreBonus">What a wheel has added to the multiplier, for this run only.</param>
    public void StartGame(int scoreBonus = 0)
    {
        scoreLotteryAdd = scoreBonus;
        Handoutctl = false;
        CoinPool.Instance?.OpencloseUpdate(true);
        PauseScreen.pause2GameOver = false;
        XGlobal.layZpre = -10000;
        LumoSdk.curAdType = AdType.Gameover_open;
        LocalDB.SetNextADinterTime_Gameover();
        StartNewRun(false);
        if (IngameScreen.instance is { } shown) shown.initPower = false;
        UIScreenController.Instance?.PushScreen(nameof(UITypeName.IngameUI));
        if (IngameScreen.instance is { } screen) screen.panel.LocalScale = Vector3.Zero;
        SaveMeManager.ResetSaveMeForNewRun();
    }

    public void StartNewRun(bool duel) => Guarded(ExceptionID.StartNewRun, () =>
    {
        character.showChar(true);
        CoinPool.Instance?.OpencloseUpdate(true);
        SetMaincharacterRootShow(true);
        PauseScreen.pause2GameOver = false;
        IsStartChangeSpeed = IsEndChangeSpeed = false;
        SaveMeManager.IS_PURCHASE_RUNNING_INGAME = false;
        IsInTopMenu.Value = false;
        IsInGame.Value = true;
        var who = PlayerInfo.Instance.currentCharacter;
        if (who == 0) AudioPlayer.Instance?.PlaySound("ChristmasGameStart", 0.5f, 1, 1);
        curvedRunway.spline = null;
        curvedRunway.curvedCameraConfig = null;
        character.characterModel?.ResetSpecailAnimationAndEffect();
        LocalDB.ResetRomoteConfig_Billing(RemoteConfigVideoAndBilling.Video_SaveMe_Enable);

        MainScreen.playerStayTime = -1;
        MainScreen.firstFullAd20sShown = true;
        SaveMeButton.videoRevived = false;
        gameRunningSeconds = inCityTime = 0;
        XGlobal.fastGoScore = 0;
        showNum = 1;
        gamereviveTimes = gameHeadflyType = gamedoubleCoinTimes = gamedoubleScoreTimes = 0;
        isGameOverCounted = false;
        StartRoutine(Intro());
        gameOverDoubleCardShow = true;
        XGlobal.IsUseHeadFlyNoWatchVideo = false;
        if (who is >= 0 and <= 2) TasksManager.Instance.PlayerDidThis(MissionType.QuilloRunTimes + who);
    });

    public void InitGameStartData()
    {
        var player = PlayerInfo.Instance;
        selectRunCharacterTriatSkill = player.GetCurrentTraitSkill();
        UseOneTimesRevive = player.GetAbilities((CharacterType)player.currentCharacter, player.currentThemeIndex,
            CharacterAbility.AutoRevive) is { } revive ? (int)revive.value : 0;
    }

    public void SetMaincharacterRootShow(bool isshow)
    {
        character.Object.SetActive(isshow);
        characterRendering.PlayXiaHuaEffect(false);
        if (character.characterModel is not { } model) return;
        model.boomFlypack?.SetActive(false);
        model.leaveMineCar?.SetActive(false);
        if (model.meshMineCar is { } cart) cart.Enabled = false;
    }

    /// <summary>The way out when a run can't be started: the normal game over, without an offer to go on.</summary>
    public void ExceptionGoGameOver()
    {
        try
        {
            var screens = UIScreenController.Instance;
            screens?.ClosePopup(null);
            screens?.GoToMainMenuFromGame(this);
            PauseScreen.pause2GameOver = true;
            WillDie();
            screens?.GameOverTriggered();
        }
        catch (Exception exception) { Upload(ExceptionID.ExceptionGoGameOver, exception); }
    }

    /// <summary>Runs a step of the start; when it fails, it is reported and the run ends. False then.</summary>
    bool Guarded(ExceptionID id, Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception exception)
        {
            Upload(id, exception);
            ExceptionGoGameOver();
            return false;
        }
    }

    static void Upload(ExceptionID id, Exception exception) =>
        XGlobal.instance.UploadCatchedException(id, exception.Message, exception.StackTrace ?? "");

    IEnumerator Intro()
    {
        var pan = new Pan { End = Time.Now };
        OnceRunMeterNum = 0;
        CoinPool.LastCointiBagZ = 0;
        CoinPool.CanChangeToCoinBag = false;
        TimeLineController.IsInRoof = false;
        if (MainButtomButtonCtrl.instance is { } bar) bar.hasInit = false;
        buttonCtrl?.Object.Show(false);

        bool crashed = !Guarded(ExceptionID.Intro1, () => BeginIntro(pan));
        while (!crashed && Time.Now < pan.End)
        {
            crashed = !Guarded(ExceptionID.Intro2, pan.Widen);
            yield return null;
        }
        if (crashed)
        {
            yield return null;
            yield return null;
            yield break;
        }
        Guarded(ExceptionID.Intro3, () => EndIntro(pan));
        yield return null;
    }

    void BeginIntro(Pan pan)
    {
        ChangeState(null);
        hitCardBagtype = CardBagType.None;
        followZ.Enabled = true;
        onceRunGetCollection = 0;
        stats.Reset();
        StopAllAttachment();
        isDead = false;
        type = Character.CriticalHitType.None;
        PlayerInfo.Instance.hasDoubleCoins = false;
        character.ResetPickupEffects();

        SpawnUpgradeManager.Instance.Restart();
        trackController.Restart();
        trackController.ResetALLtrack();
        trackController.LayTrackPieces(0);
        currentSpeed = currentLevelSpeed = speed.min;
        startTime = internalStartTime = Time.Now;
        character.Restart();
        fallingRun.ResetFalling();

        float panLength = PlayPan();
        DelayInvoke.delayDo(static () =>
        {
            if (IngameScreen.instance is { } screen) screen.panel.LocalScale = Vector3.One;
        }, panLength + SecondsToPanel, true);
        topMenu.OnNewGameStart();
        lastControllerTime = Time.Now;
        InitAssets.Instance.SetStartSceneCityShader(1, false);
        OnIntroRun?.Invoke();

        pan.End = Time.Now + panLength / PanSpeed;
        pan.Camera = characterCamera.Camera;
        if (XGlobal.IsPad(pan.Camera.Aspect)) pan.StartView = pan.EndView = TabletView;
        else
        {
            pan.StartView = pan.Camera.FieldOfView;
            pan.EndView = characterCamera.currentCameraFollowPlayerConfig.NormalConfig.cameraFOV / pan.Camera.Aspect;
        }
    }

    float PlayPan()
    {
        string name = PlayerInfo.Instance.currentCharacter switch { 1 => "startPan_1_Bexel", 2 => "startPan_2_Tamsy", _ => "startPan_0_Quillo" };
        if (characterCamera.Animation is not { } player || player[name] is not { } clip) return 0;
        clip.Speed = PanSpeed;
        player.Play(name);
        return clip.Length;
    }

    void EndIntro(Pan pan)
    {
        pan.Camera!.FieldOfView = pan.EndView;
        characterCamera.StartRun(character.Transform.Position, Quaternion.Identity);
        stats.Reset();
        topMenu.Continue();
        isReadyForSlideinPowerups = !trackController.IsRunningOnTutorialTrack;
        InitGameStartData();
        ChangeState(running);
        UIScreenController.isGetBtnPressed = false;
    }

    /// <summary>The camera pan at the start: the view widens in its last moment.</summary>
    sealed class Pan
    {
        public float End, StartView = 60, EndView = 60;
        public Camera? Camera;

        public void Widen() => Camera!.FieldOfView = Maths.Lerp(EndView, StartView, (End - Time.Now) / SecondsToWiden);
    }
}
