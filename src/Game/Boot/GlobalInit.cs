namespace LarderLane;

/// <summary>Brings all services up in their one order when the first scene is made, and stays as long as the program.</summary>
public sealed partial class GlobalInit : Component, ISole<GlobalInit>
{
    public static GlobalInit Instance => ISole<GlobalInit>.Instance!;

    /// <summary>Until the main menu has said once that there is no network.</summary>
    public static bool firstShowNoNewWork = true;

    /// <summary>Loads only one city, for work on it.</summary>
    public bool debug;
    public string cityScenename = "";
    public List<string> citiesScenename = [];

    /// <summary>Words that are masked in the names that players type.</summary>
    public string[]? SentiWords;
    public bool startGame;

    /// <summary>Whole seconds after the start at which the server told its time.</summary>
    public long StartGetServiceTime;

    protected override void Awake()
    {
        showDebugUnEditor = true;
        LumoSdk.Instance.Init();
        AccountHost.Begin();
        Time.TargetFrameRate = 60;
        Object.KeepAcrossScenes();
        LocalDB.Init();
        XGlobal.instance.Init();
        CheckDeviceChange();
        LoadTables();
        Game.ReturnFromTrial();
        LocalDB.ResetRomoteConfig_Billing(RemoteConfigVideoAndBilling.Billing_BlackFriday_Enable);
        CharacterScreen.SaleCounted.Value = false;
        CharacterScreen.DiscountOffers.Value = DinnerScreen.OffersShown.Value = 0;
        InAppManager.Init();
        GameAwakeTrackEvent();
        FirstInstall();
        if (new Stored<string>("DailyTaskRewardIngredient") is { Exists: false } reward) reward.Value = nameof(IngredientType.Cereal);
        ResetCharacterLevel();
        DelayInvoke.delayDo(InitNewCharUpgradeNum, 0.5f, true);
        LocalDB.UpdateLoadingTimesNoClickFreeVideo();
        DelayInvoke.delayDo(LocalDB.RequestBattlePassData, 5, true);
        DelayInvoke.delayDo(static () =>
        {
            if (Campaigns.AreOver) Campaigns.Ask();             // the first question may have found nobody
        }, 10, true);
        resetcutomattributedata();
        if (LocalDB.Once("NewDailyBonesContinues")) LocalDB.NewDailyContinuesReset();
        ChooseLanguage();
        CheckBuildRoom();
        XGlobal.instance.InitTaskData();
    }

    protected override void Start() => LumoSdk.Instance.UM_startLevel("start");

    protected override void OnApplicationQuit()
    {
        LumoSdk.Instance.UM_finishLevel("start");
        PlayerInfo.Instance.SaveIfDirty();
        LocalDB.Save();
    }

    static void LoadTables()
    {
        Upgrades.LoadFile();
        Helmets.LoadFile();
        Characters.LoadFile();
        CharacterThemes.LoadFile();
        DailyLandingAwards.LoadFile();
        BoxBags.LoadFile();
    }

    static void FirstInstall()
    {
        if (!LocalDB.Once("FistInstallDate")) return;
        PlayerInfo.Instance.firstInstallDate = Time.UtcDate;
        TasksManager.Instance.PlayerDidThis(MissionType.HaveCharacters);
        NexoCloud.Instance.Report("NewPlayerInstall");
    }

    /// <summary>Counts of the play and the spending of minors and visitors begin anew when their time has come.</summary>
    public void CheckDeviceChange() => MinorLimits.Refresh();

    // ---- language

    static void ChooseLanguage()
    {
        if (!LocalDB.Once("CheckLocalLanguageByCountry")) LanguageManager.instance!.CurrentLanguage = LocalDB.GetLocalLanguage();
        else CheckLocalLanguage();
    }

    /// <summary>The first start's language, by the country. As long as nobody has told it, the player's system knows what he reads.</summary>
    static void CheckLocalLanguage()
    {
        string language = LocalDB.countryCode switch
        {
            "CN" => "Chinese(Simplified)",
            "IT" => "Italian",
            "FR" => "French",
            "IN" => "Indonesian",
            "ES" => "Spanish",
            "RU" => "Russian",
            "JP" => "Japanese",
            "KR" => "Korean",
            "PT" => "Portuguese",
            "NONE" when World.Current.Options.InRealTime => LanguageManager.For(Device.Language, Device.Country),
            _ => "English",
        };
        LanguageManager.instance!.CurrentLanguage = language;
        LocalDB.UpdateLocalLanguage(language);
        MsgFacade.sendMsg(MsgType.LanguageChange);
    }

    // ---- network

    /// <summary>Without a network the game is still let go on as long as the tutorial lasts.</summary>
    public bool IsNetGood => LumoSdk.Instance.IsNetworkConnected() || !LocalDB.IsTutorialCompelete();

    /// <summary>The same, and a tip for the player when it isn't good.</summary>
    public bool ShowNoNetWorkGetPopup()
    {
        if (IsNetGood) return true;
        TipManager.ShowTip(TipMode.NetError);
        return false;
    }

    /// <summary>The same for what the account service alone has to tell.</summary>
    public bool ShowNoServicePopup() => AccountHost.IsNear || ShowNoNetWorkGetPopup();

    public void BackMainCharacter() { }
    public void UnlockAllEXP() { }
    public void Checkvideo() { }
}
