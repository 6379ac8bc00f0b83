namespace LarderLane;

/// <summary>
/// The hub of the game's services: one object that stays as long as the program. Each service has a file of its own, those of other
/// subsystems in their folders.
/// </summary>
public sealed partial class XGlobal : Component, MsgMediator
{
    static XGlobal? _instance;
    public static XGlobal instance => _instance ??= Kept.Make<XGlobal>("XGlobal");

    protected override void Awake()
    {
        if (_instance != null)
        {
            GlobalInit.LogError("Already has XGlobal object.");
            Object.Destroy();
            return;
        }
        _instance = this;                 // what starts below already asks for the hub
        curDeviceType = DeviceType.Android;
        MsgFacade.registorMediator(this);
        LumoSdkListener.OnReceiveNotificationData += onReceiveNotificationData;
        LumoSdkListener.OnPaymentEvent += OnPaymentResult;
        LumoSdkListener.OnAdEvent += OnAdResult;
        LumoSdkListener.OnSNSEvent += OnSnsResult;
        playerScoreBooster = GetPlayerScoreBooster();
        LocalDB.SetTaskTypetoString();
        Init_achievement_dictionary();
        World.Current.UnhandledException += CatchUnHandledException;
    }

    protected override void Start() => DetectDeviceRatio();

    protected override void Update()
    {
        if (Input.WentDown(Key.Escape))
        {
            MsgFacade.sendMsg(MsgType.OnBack);
            PlayerInfo.Instance.SaveIfDirty();
            LocalDB.Save();
        }
        CountCookingDown(ref curFoodRemainCookSeconds);
        CountCookingDown(ref curFoodRemainCookSeconds_gold);
        checkFps();
    }

    protected override void LateUpdate()
    {
        PlayerInfo.Instance.KeepGains();
        LookAfterSaving();
    }

    protected override void OnApplicationPause(bool paused)
    {
        const float ignoredAfterStart = 10;
        if (paused || Time.RealNow <= ignoredAfterStart) return;
        Audio.ListenerVolume = 1;
        ResumeRun();
    }

    /// <summary>Lets the run go on unless the player has paused it himself, or a question or the tutorial waits for him.</summary>
    static void ResumeRun()
    {
        if (!Game.InTutorialPause && UIScreenController.Instance is { CurrentPopupName: not (nameof(UITypeName.PausePopup) or nameof(UITypeName.SprintTip)) })
            Game.Instance?.Pause(false);
    }

    protected override void OnDestroy()
    {
        if (_instance != this) return;
        try
        {
            PlayerInfo.Instance.SaveIfDirty();
            LocalDB.Save();
            LumoSdk.Instance.TrackEvent("Game_PerStart_Time", TimeBucket(Time.RealNow) + ",1");
        }
        catch (Exception fault) { UploadCatchedException(ExceptionID.UnHandled, fault.Message, fault.StackTrace ?? ""); }
    }

    static string TimeBucket(double seconds)
    {
        foreach (int limit in (ReadOnlySpan<int>)[16, 31, 61, 91, 121, 181, 241, 301, 601])
            if (seconds < limit) return "Less" + limit;
        return "More600";
    }

    // ---- messages

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        switch (type)
        {
            case MsgType.PaySuccess when body is int billingId:
                PayOutPack(billingId);
                break;
            case MsgType.DinnerCookFinished when body is bool gold:
                TipManager.ShowTip(TipMode.DinnerFoodTip);
                if (gold && curFoodRemainCookSeconds_gold > 0) curFoodRemainCookSeconds_gold = -1;
                else if (!gold && curFoodRemainCookSeconds > 0) curFoodRemainCookSeconds = -1;
                break;
            case MsgType.DinnerOrdered when DinnerScreen.IsGoldCook:
                StartCooking_glod();
                break;
            case MsgType.DinnerOrdered:
                StartCooking();
                break;
        }
    }

    // ---- cooking goes on whatever screen is open, while the game is paused, and while its window has no focus

    /// <summary>Seconds until the dish on a plate is ready; -1 when nothing cooks.</summary>
    public float curFoodRemainCookSeconds, curFoodRemainCookSeconds_gold;

    static void CountCookingDown(ref float seconds)
    {
        if (seconds <= 0) return;
        seconds -= Time.RealDelta;
        if (seconds >= 0.1f) return;
        seconds = -1;
        TipManager.ShowTip(TipMode.DinnerFoodTip);
    }

    // ---- languages as the account service numbers them

    public Dictionary<string, int> countryLanguageToid = [];

    public void Init() => countryLanguageToid = new()
    {
        ["Chinese(Simplified)"] = 1, ["Chinese(Traditional)"] = 2, ["Japanese"] = 3, ["English"] = 4, ["Spanish"] = 5, ["Indonesian"] = 6,
        ["Arabic"] = 7, ["Belarusian"] = 8, ["Irish"] = 9, ["Bulgariaa"] = 10, ["Icelandic"] = 11, ["Polish"] = 12, ["Faeroese"] = 13,
        ["Danish"] = 14, ["German"] = 15, ["Russian"] = 16, ["French"] = 17, ["Filipino"] = 18, ["Finnish"] = 19, ["Korean"] = 20,
        ["Dutch"] = 21, ["Czech"] = 22, ["Croatian"] = 23, ["Latin"] = 24, ["Malay"] = 25, ["Norwegian"] = 26, ["Portuguese"] = 27,
        ["Swedish"] = 28, ["Thai"] = 29, ["Turkish"] = 30, ["Ukrainian"] = 32, ["Greek"] = 33, ["Italian"] = 34, ["Vietnamese"] = 35,
    };

    public int GetPlayerScoreBooster() => GetPlayerCurLevel();
}
