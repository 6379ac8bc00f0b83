namespace LarderLane;

/// <summary>Between the runs: the menu in the run's street, the way from the crash to the result, and trying a character.</summary>
partial class Game
{
    const int MostBagsToOpen = 6;

    /// <summary>Set once by the loader when the game has been entered.</summary>
    public bool StartCamMove;

    /// <summary>The card bag picked up in this run.</summary>
    public CardBagType hitCardBagtype;

    /// <summary>The finished run has been counted: leaving through the pause menu and the death that follows are one game over.</summary>
    public bool isGameOverCounted;

    public static bool IsTestChar;
    public static CharacterType preCharacter;
    public static int preCharacterSkin;

    public void StartTopMenu()
    {
        StartRoutine(TopMenu());
        PlayerGameStautsReset();
        trackController.runTime = 0;
        trackController.GenerateBonusLevel = 0;
    }

    void PlayerGameStautsReset()
    {
        character.StopStumble();
        curNoSwipeDir = SwipeDir.None;
        flypack.IsInLanding = false;
    }

    IEnumerator TopMenu()
    {
        EnterMenu();
        while (!StartCamMove) yield return null;
        if (firstStart)
        {
            firstStart = false;
            UIScreenController.Instance?.ShowMainMenu();
        }
        OnMenuScreenShown?.Invoke();
        yield return null;
    }

    void EnterMenu()
    {
        SpareMemory.GiveBack();
        ChangeState(null);
        foreach (var state in running.Object.GetAllInChildren<CharacterState>()) state.Abandon();
        RewardManager.PayoutNonChestRewards();
        LocalDB.SetRunTimeTotal();
        GlobalInit.Instance?.BackMainCharacter();
        IsInGame.Value = false;
        IsInTopMenu.Value = true;
        followZ.Enabled = false;
        MineCar.Instance.InMinCar = false;
        LeaveTutorialPause();

        // the result counts in silence and has a tune of its own
        if (UIScreenController.Instance?.TopScreenName != nameof(UITypeName.GameoverUI)) AudioPlayer.Instance?.PlayMusic("Start_station_bg", 1);
        sharkRun.SharkRunStop();
        characterRendering.SetCharacterShadowSize(1, 1, 1);
        characterRendering.ResetCharacterShadowRotation();
        XGlobal.isShowAdFailed = false;
        mineOneWay = false;
        character.ShowSpeedLine(false);
        characterRendering.StopSpeedUpEffectWhenDie();
        characterCamera.CameraShakeController.StopShake();

        trackController.FoceToExitGoFast();
        trackController.DeactivateTrackPieces();
        attachment.StopWithNoEnding();
        attachment.Update();
        stats.ClearPowerups();
        character.DisableJetpakFall();
        flypack.coinsManager?.ReleaseCoins();
        springJump.coinsManager?.ReleaseCoins();
        cityOnceShowName.Clear();

        StageMenuSequence();
        characterCamera.SetCameraToTopMenu();
    }

    /// <summary>A run left while the tutorial or the pause popup held it must not leave the whole game frozen.</summary>
    void LeaveTutorialPause()
    {
        InTutorialPause = Handoutctl = false;
        if (paused) TriggerPause(false);
    }

    public void StageMenuSequence()
    {
        character.StopAllRoutines();
        character.characterModel.ShowBlobShadow();
        topMenu.StartPlayIdleRummagesAnimation();
        characterCamera.Enabled = false;
        OnStageMenuSequence?.Invoke();

        if (SuperShoes.Instance.IsActive)
        {
            SuperShoes.Instance.StopUse();
            character.isJumpingHigher = false;
        }
        Helmet.Instance.HardReset();
        flypack.activateHeadstart = false;
        stats.ClearPowerups();
        stats.pausePowerups = false;
    }

    // ---- the way to the result

    public void HandleGameover(bool forceIn)
    {
        if (forceIn) UIScreenController.Instance?.PushScreen(nameof(UITypeName.GameoverUI));
        else ShowCardBag();
    }

    /// <summary>Bags are opened before the result is shown, the one found in this run first.</summary>
    public void ShowCardBag()
    {
        int found = LocalDB.GetCardBagCount(hitCardBagtype, true);
        var bag = found > 0 ? hitCardBagtype : HeldBags.FirstOrDefault();
        BagRequest.Now = new(bag, Count: found > 0 ? Math.Min(found + 1, MostBagsToOpen) : LocalDB.GetCardBagCount(bag, true));
        if (bag == CardBagType.None) UIScreenController.Instance?.PushScreen(nameof(UITypeName.GameoverUI));
        else OnOpenCardShop(found > 0);
    }

    internal static IEnumerable<CardBagType> HeldBags =>
        GlobalData.Instance.cardBagList.Skip(1).Select(static bag => bag.type).Where(static type => LocalDB.GetCardBagCount(type, true) > 0);

    public void OnOpenCardShop(bool isHitBag) => (BagRequest.Now with { Then = BagRequest.Way.Result }).Open();

    /// <summary>Goes on to the result when the bags were opened on the way there; false when they were not.</summary>
    public static bool GoOnToResult()
    {
        bool goesOn = XGlobal.GameOverToOpenCard;
        BagRequest.Now = default;
        if (goesOn) Instance?.HandleGameover(true);
        return goesOn;
    }

    /// <summary>Readies the last held kind of bag after a purchase; false when there is none.</summary>
    public bool BuyGetCardBagShowopencardshop()
    {
        var bag = HeldBags.LastOrDefault();
        if (bag != CardBagType.None) BagRequest.Now = new(bag, Then: BagRequest.Way.NextBag);
        return bag != CardBagType.None;
    }

    /// <summary>Opens what the player holds, one kind after the other.</summary>
    public static bool OpenHeldBags()
    {
        bool holds = Instance.BuyGetCardBagShowopencardshop();
        if (holds) BagRequest.Now.Open();
        return holds;
    }

    // ---- trying a character for one run

    static readonly Stored<int> storedCharacter = new("preCharacter", -1), storedSkin = new("preCharacterSkin", -1);

    public static void TestCharacter(CharacterType characterType, int themeId)
    {
        var player = PlayerInfo.Instance;
        IsTestChar = true;
        preCharacter = (CharacterType)player.currentCharacter;
        preCharacterSkin = player.currentThemeIndex;
        (storedCharacter.Value, storedSkin.Value) = ((int)preCharacter, preCharacterSkin);
        if (UIModelController.Instance is { } models)
        {
            models.pretrycharacter = characterType;
            models.pretryindex = themeId;
            models.pretry = true;
        }
        CharacterScreenManager.Instance.SelectCharacter(characterType, themeId);
    }

    /// <summary>Runs once with someone whom the player may not own.</summary>
    public static void StartTrial(CharacterType characterType, int themeId)
    {
        const float secondsToDress = 0.12f;
        TestCharacter(characterType, themeId);
        DelayInvoke.delayDo(static () =>
        {
            CharacterCamera.Instance?.SetCharCamView(true);
            Instance.StartGame();
        }, secondsToDress);
    }

    public static void ResetTest(bool quit)
    {
        if (!IsTestChar) return;
        IsTestChar = false;
        ReturnFromTrial();
        if (!quit) CharacterScreenManager.Instance.SelectCharacter(preCharacter, preCharacterSkin);
    }

    /// <summary>Whoever ran before the trial is chosen again, also when the program was stopped in the middle of it.</summary>
    public static void ReturnFromTrial()
    {
        if (storedCharacter.Value is < 0 or > (int)CharacterType.Tamsy) return;
        PlayerInfo.Instance.currentCharacter = storedCharacter;
        PlayerInfo.Instance.currentThemeIndex = storedSkin;
        (storedCharacter.Value, storedSkin.Value) = (-1, -1);
        PlayerInfo.Instance.SaveSoon();
    }
}
