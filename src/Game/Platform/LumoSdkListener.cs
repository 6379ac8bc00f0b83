using System.Globalization;

namespace LarderLane;

/// <summary>
/// Turns the messages of what stands behind <see cref="LumoSdk"/> into events. A message is an operation's name and one text, its
/// fields separated by "|". Only that layer inside this program can send them: a message can grant a purchase.
/// </summary>
public sealed class LumoSdkListener : Component
{
    static readonly Scoped<LumoSdkListener> _instance = new(() => World.Current.Find<LumoSdkListener>() ?? Kept.Make<LumoSdkListener>("LumoSdkListener"));
    public static LumoSdkListener Instance => _instance.Value;

    sealed class Events
    {
        public Action<PaymentResult, int>? Payment;
        public Action<AdEventType, int, string, int>? Ad;
        public Action<SnsEventType, int>? Sns;
        public Action<NetworkStatus>? Network;
        public Action<string>? Notification, Prices, Extra;
        public Action<int, bool, string>? ServerResult;
        public Action<bool, int, string>? CacheUrl;
        public Action<bool, bool, string, string>? LeaderBoard;
        public Action<GoogleEventType>? SilentLogin, Login, Logout;
        public Action<GoogleEventType, string>? UpdateLeaderBoard, UpdateAchievement;
    }

    static readonly Scoped<Events> events = new(() => new Events());

    public static event Action<PaymentResult, int>? OnPaymentEvent { add => events.Value.Payment += value; remove => events.Value.Payment -= value; }

    /// <summary>What happened, the reward's id, the tag of the place, and the kind of advert.</summary>
    public static event Action<AdEventType, int, string, int>? OnAdEvent { add => events.Value.Ad += value; remove => events.Value.Ad -= value; }
    public static event Action<SnsEventType, int>? OnSNSEvent { add => events.Value.Sns += value; remove => events.Value.Sns -= value; }
    public static event Action<NetworkStatus>? OnNetworkStatusChanged
    {
        add => events.Value.Network += value;
        remove => events.Value.Network -= value;
    }
    public static event Action<string>? OnReceiveNotificationData
    {
        add => events.Value.Notification += value;
        remove => events.Value.Notification -= value;
    }
    public static event Action<string>? OnReceivePaymentsPrice { add => events.Value.Prices += value; remove => events.Value.Prices -= value; }
    public static event Action<string>? OnReceiveServerExtra { add => events.Value.Extra += value; remove => events.Value.Extra -= value; }
    public static event Action<int, bool, string>? OnReceiveServerResult
    {
        add => events.Value.ServerResult += value;
        remove => events.Value.ServerResult -= value;
    }
    public static event Action<bool, int, string>? OnCacheUrlResult
    {
        add => events.Value.CacheUrl += value;
        remove => events.Value.CacheUrl -= value;
    }
    public static event Action<bool, bool, string, string>? OnLeaderBoardEvent
    {
        add => events.Value.LeaderBoard += value;
        remove => events.Value.LeaderBoard -= value;
    }
    public static event Action<GoogleEventType>? OnSilentLoginGoogleEvent
    {
        add => events.Value.SilentLogin += value;
        remove => events.Value.SilentLogin -= value;
    }
    public static event Action<GoogleEventType>? OnLoginGoogleEvent { add => events.Value.Login += value; remove => events.Value.Login -= value; }
    public static event Action<GoogleEventType>? OnLogoutGoogleEvent { add => events.Value.Logout += value; remove => events.Value.Logout -= value; }
    public static event Action<GoogleEventType, string>? OnUpdateLeaderBoardEvent
    {
        add => events.Value.UpdateLeaderBoard += value;
        remove => events.Value.UpdateLeaderBoard -= value;
    }
    public static event Action<GoogleEventType, string>? OnUpdateAchievementEvent
    {
        add => events.Value.UpdateAchievement += value;
        remove => events.Value.UpdateAchievement -= value;
    }

    protected override void Awake() => LumoSdk.Instance.OnStart();

    protected override void OnApplicationPause(bool paused)
    {
        if (paused) LumoSdk.Instance.OnPause();
    }

    protected override void OnApplicationFocus(bool focused)
    {
        if (focused) LumoSdk.Instance.OnResume();
    }

    protected override void OnApplicationQuit()
    {
        LumoSdk.Instance.OnStop();
        LumoSdk.Instance.OnDestroy();
    }

    /// <summary>Takes one message. What nobody listens for is not even read.</summary>
    internal void Receive(string message, string text = "")
    {
        var now = events.Value;
        switch (message)
        {
            case "onPaymentSuccess": now.Payment?.Invoke(PaymentResult.Success, Number(text)); break;
            case "onPaymentFail": now.Payment?.Invoke(PaymentResult.Failed, Number(text)); break;
            case "onPaymentCanceled": now.Payment?.Invoke(PaymentResult.Cancel, Number(text)); break;
            case "onPaymentSystemError": now.Payment?.Invoke(PaymentResult.PaymentSystemError, -1); break;
            case "onPaymentSystemValid": now.Payment?.Invoke(PaymentResult.PaymentSystemValid, -1); break;

            case "onReceiveLoginResult": now.Sns?.Invoke(Number(text) == 0 ? SnsEventType.LoginSuccess : SnsEventType.LoginFailed, 0); break;
            case "onReceiveInviteResult": now.Sns?.Invoke(Number(text) == 0 ? SnsEventType.InviteSuccess : SnsEventType.InviteFailed, 0); break;
            case "onReceiveChallengeResult":
                now.Sns?.Invoke(Number(text) == 0 ? SnsEventType.ChallengeSuccess : SnsEventType.ChallengeFailed, 0);
                break;
            case "onReceiveLikeResult": now.Sns?.Invoke(Number(text) == 0 ? SnsEventType.LikeSuccess : SnsEventType.LikeFailed, 0); break;

            case "onReceiveReward": Reward(now.Ad, text); break;
            case "onFullAdClosed": now.Ad?.Invoke(AdEventType.FullAdClosed, -1, Tag(text), LumoSdk.ADTYPE_INTERTITIAL); break;
            case "onFullAdClicked": now.Ad?.Invoke(AdEventType.FullAdClicked, -1, Tag(text), LumoSdk.ADTYPE_INTERTITIAL); break;
            case "onVideoAdClosed": now.Ad?.Invoke(AdEventType.RewardAdClosed, -1, Tag(text), LumoSdk.ADTYPE_VIDEO); break;
            case "onBannerAdClicked": now.Ad?.Invoke(AdEventType.BannerAdClicked, -1, Tag(text), LumoSdk.ADTYPE_BANNER); break;
            case "onCrossAdClicked": now.Ad?.Invoke(AdEventType.CrossAdClicked, -1, Tag(text), LumoSdk.ADTYPE_OTHER); break;
            case "onAdShow":
                ByKind(now.Ad, text, AdEventType.FullAdShown, AdEventType.RewardAdShowStart, AdEventType.AdShown, AdEventType.AdShown,
                    AdEventType.AdShown, AdEventType.AdShown);
                break;
            case "onAdClicked":
                ByKind(now.Ad, text, AdEventType.FullAdClicked, AdEventType.VideoAdClicked, AdEventType.BannerAdClicked, AdEventType.IconAdClicked,
                    AdEventType.NativeAdClicked, AdEventType.FullAdClicked);
                break;
            case "onAdLoaded":
                ByKind(now.Ad, text, AdEventType.FullAdLoadCompleted, AdEventType.RewardAdLoadCompleted, AdEventType.AdLoadCompleted,
                    AdEventType.IconAdLoadCompleted, AdEventType.NativeAdLoadCompleted, AdEventType.AdLoadCompleted);
                break;

            case "onNetworkStatusChanged": now.Network?.Invoke(text == "" ? NetworkStatus.Online : (NetworkStatus)NumberOrZero(text)); break;
            case "onReceiveNotificationData": now.Notification?.Invoke(text); break;
            case "onReceiveBillPrices": now.Prices?.Invoke(text); break;
            case "onReceiveServerExtra": now.Extra?.Invoke(text); break;
            case "onServerResult" when now.ServerResult != null:
                var result = Fields(text, 3);
                now.ServerResult(Number(result[0]), Number(result[1]) == 0, result[2]);
                break;
            case "onCacheUrlResult" when now.CacheUrl != null:
                var cached = Fields(text, 3);
                bool isGood = Number(cached[1]) == 0;
                now.CacheUrl(isGood, Number(cached[0]), isGood ? cached[2] : "");
                break;

            case "onSubmitSuccess": now.LeaderBoard?.Invoke(true, true, text, ""); break;
            case "onSubmitFailure": now.LeaderBoard?.Invoke(true, false, text, ""); break;
            case "onLoadSuccess" when now.LeaderBoard != null:
                var loaded = Fields(text, 2);
                now.LeaderBoard(false, true, loaded[0], loaded[1]);
                break;
            case "onLoadFailure": now.LeaderBoard?.Invoke(false, false, text, ""); break;
            case "onSilentLoginGoogle":
                now.SilentLogin?.Invoke(Failed(text) ? GoogleEventType.SilentLoginFailed : GoogleEventType.SilentLoginSuccess);
                break;
            case "onLoginGoogle": now.Login?.Invoke(Failed(text) ? GoogleEventType.LoginFailed : GoogleEventType.LoginSuccess); break;
            case "onLogoutGoogle": now.Logout?.Invoke(Failed(text) ? GoogleEventType.LogoutFailed : GoogleEventType.LogoutSuccess); break;
            case "onUpdateLeaderBoard":
                Updated(now.UpdateLeaderBoard, text, GoogleEventType.UpdateLeaderBoardSuccess, GoogleEventType.UpdateLeaderBoardFailed);
                break;
            case "onUpdateAchievement":
                Updated(now.UpdateAchievement, text, GoogleEventType.UpdateAchievementSuccess, GoogleEventType.UpdateAchievementFailed);
                break;

            case "onServerResult" or "onCacheUrlResult" or "onLoadSuccess": break;     // nobody listens
            default: Log.Error($"There is no message \"{message}\"."); break;
        }
    }

    /// <summary>status|id|tag; a message without an id is a failure.</summary>
    static void Reward(Action<AdEventType, int, string, int>? raise, string text)
    {
        if (raise == null) return;
        string[] fields = text.Split('|');
        if (fields.Length < 2) raise(AdEventType.RewardAdShowFailed, -1, "Default", LumoSdk.ADTYPE_VIDEO);
        else raise(Number(fields[0]) == 0 ? AdEventType.RewardAdShowFinished : AdEventType.RewardAdShowFailed, Number(fields[1]),
            fields.Length > 2 ? fields[2] : "Default", LumoSdk.ADTYPE_VIDEO);
    }

    /// <summary>kind|tag; without them a full-screen advert at the default place.</summary>
    static void ByKind(Action<AdEventType, int, string, int>? raise, string text,
        AdEventType full, AdEventType video, AdEventType banner, AdEventType icon, AdEventType native, AdEventType other)
    {
        if (raise == null) return;
        string[] fields = text.Split('|');
        var (kind, tag) = fields.Length < 2 ? (LumoSdk.ADTYPE_INTERTITIAL, "Default") : (NumberOrZero(fields[0]), fields[1]);
        raise(kind switch { 1 => full, 2 => video, 3 => banner, 4 => icon, 5 => native, _ => other }, -1, tag, kind);
    }

    static void Updated(Action<GoogleEventType, string>? raise, string text, GoogleEventType success, GoogleEventType failure)
    {
        if (raise == null) return;
        if (text.Split('|') is [var id, var flag, ..]) raise(Failed(flag) ? failure : success, id);
        else raise(failure, "-1");
    }

    static string Tag(string text) => text == "" ? "Default" : text.Split('|')[0];
    static bool Failed(string flag) => flag is "" or "1";
    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    static int NumberOrZero(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;

    static string[] Fields(string text, int count)
    {
        string[] fields = text.Split('|');
        return fields.Length >= count ? fields : [.. fields, .. Enumerable.Repeat("", count - fields.Length)];
    }
}
