/*
 * Carries traffic both ways between the engine and the layer that LumoSdk holds. Pause, focus and
 * quit go out through LumoSdk, which times its advert on return by them. The other way, Receive
 * picks a message by its name, cuts the text at "|" with the helpers below, and raises at most one
 * static event. Because the events are static, a handler stays attached until it is removed,
 * whatever becomes of the component.
 */
namespace LarderLane;

/// <summary>
/// Turns the messages of what stands behind <see cref="LumoSdk"/> into events. A message is an operation's name and one text, its
/// fields separated by "|". Only that layer inside this program can send them: a message can grant a purchase.
/// </summary>
public sealed class LumoSdkListener : Component
{
    /// <summary>
    /// Found once and then kept: first a listener already in the world, and only without one a new
    /// one. LumoSdk.Init asks for it before opening the layer, so it is there for the first
    /// message.
    /// </summary>
    public static LumoSdkListener Instance => field ??= World.Current.Find<LumoSdkListener>() ?? Kept.Make<LumoSdkListener>("LumoSdkListener");

    /// <summary>What happened, the reward's id, the tag of the place, and the kind of advert.</summary>
    public static event Action<AdEventType, int, string, int>? OnAdEvent;
    /// <summary>
    /// The number is the one in the message, or -1 for the two results that concern the payment
    /// system itself.
    /// </summary>
    public static event Action<PaymentResult, int>? OnPaymentEvent;
    /// <summary>
    /// The number is 0 from each case in Receive; only the type tells what happened.
    /// </summary>
    public static event Action<SnsEventType, int>? OnSNSEvent;
    public static event Action<NetworkStatus>? OnNetworkStatusChanged;
    public static event Action<string>? OnReceiveNotificationData, OnReceivePaymentsPrice, OnReceiveServerExtra;
    public static event Action<int, bool, string>? OnReceiveServerResult;
    /// <summary>
    /// Success comes first here, though the message begins with the number. The text is empty after
    /// a failure.
    /// </summary>
    public static event Action<bool, int, string>? OnCacheUrlResult;
    /// <summary>
    /// The first flag is true for a submit and false for a load, the second tells whether it
    /// succeeded. The last text is filled only by a successful load.
    /// </summary>
    public static event Action<bool, bool, string, string>? OnLeaderBoardEvent;
    public static event Action<GoogleEventType>? OnSilentLoginGoogleEvent, OnLoginGoogleEvent, OnLogoutGoogleEvent;
    public static event Action<GoogleEventType, string>? OnUpdateLeaderBoardEvent, OnUpdateAchievementEvent;

    protected override void Awake() => LumoSdk.Instance.OnStart();

    protected override void OnApplicationPause(bool paused)
    {
        // Only the start of a pause matters here, since the return is told by focus. OnPause notes
        // the time and sets canShowBackHomeAd, without which OnResume shows no advert.
        if (paused) LumoSdk.Instance.OnPause();
    }

    protected override void OnApplicationFocus(bool focused)
    {
        // OnResume clears canShowBackHomeAd before showing anything, so one pause earns one advert
        // at most, however often the focus changes.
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
        // With no handler, "?." skips the arguments as well, so Number is not run and cannot throw
        // over a text that nobody wants.
        switch (message)
        {
            case "onPaymentSuccess": OnPaymentEvent?.Invoke(PaymentResult.Success, Number(text)); break;
            case "onPaymentFail": OnPaymentEvent?.Invoke(PaymentResult.Failed, Number(text)); break;
            case "onPaymentCanceled": OnPaymentEvent?.Invoke(PaymentResult.Cancel, Number(text)); break;
            case "onPaymentSystemError": OnPaymentEvent?.Invoke(PaymentResult.PaymentSystemError, -1); break;
            case "onPaymentSystemValid": OnPaymentEvent?.Invoke(PaymentResult.PaymentSystemValid, -1); break;

            // In the login, invite, challenge and like results 0 is success and any other number
            // failure.
            case "onReceiveLoginResult": OnSNSEvent?.Invoke(Number(text) == 0 ? SnsEventType.LoginSuccess : SnsEventType.LoginFailed, 0); break;
            case "onReceiveInviteResult": OnSNSEvent?.Invoke(Number(text) == 0 ? SnsEventType.InviteSuccess : SnsEventType.InviteFailed, 0); break;
            case "onReceiveChallengeResult":
                OnSNSEvent?.Invoke(Number(text) == 0 ? SnsEventType.ChallengeSuccess : SnsEventType.ChallengeFailed, 0);
                break;
            case "onReceiveLikeResult": OnSNSEvent?.Invoke(Number(text) == 0 ? SnsEventType.LikeSuccess : SnsEventType.LikeFailed, 0); break;

            // The event is handed over as it is, null without listeners; the helper tests that
            // before it splits the text.
            case "onReceiveReward": Reward(OnAdEvent, text); break;
            case "onFullAdClosed": OnAdEvent?.Invoke(AdEventType.FullAdClosed, -1, Tag(text), LumoSdk.ADTYPE_INTERTITIAL); break;
            case "onFullAdClicked": OnAdEvent?.Invoke(AdEventType.FullAdClicked, -1, Tag(text), LumoSdk.ADTYPE_INTERTITIAL); break;
            case "onVideoAdClosed": OnAdEvent?.Invoke(AdEventType.RewardAdClosed, -1, Tag(text), LumoSdk.ADTYPE_VIDEO); break;
            case "onBannerAdClicked": OnAdEvent?.Invoke(AdEventType.BannerAdClicked, -1, Tag(text), LumoSdk.ADTYPE_BANNER); break;
            case "onCrossAdClicked": OnAdEvent?.Invoke(AdEventType.CrossAdClicked, -1, Tag(text), LumoSdk.ADTYPE_OTHER); break;
            // Full-screen adverts and videos have an event of their own for being shown; the other
            // kinds share AdShown.
            case "onAdShow":
                ByKind(OnAdEvent, text, AdEventType.FullAdShown, AdEventType.RewardAdShowStart, AdEventType.AdShown, AdEventType.AdShown,
                    AdEventType.AdShown, AdEventType.AdShown);
                break;
            // "2|shop" raises VideoAdClicked, -1, "shop", 2. A kind outside 1 to 5 counts as a
            // click on a full-screen advert.
            case "onAdClicked":
                ByKind(OnAdEvent, text, AdEventType.FullAdClicked, AdEventType.VideoAdClicked, AdEventType.BannerAdClicked, AdEventType.IconAdClicked,
                    AdEventType.NativeAdClicked, AdEventType.FullAdClicked);
                break;
            case "onAdLoaded":
                ByKind(OnAdEvent, text, AdEventType.FullAdLoadCompleted, AdEventType.RewardAdLoadCompleted, AdEventType.AdLoadCompleted,
                    AdEventType.IconAdLoadCompleted, AdEventType.NativeAdLoadCompleted, AdEventType.AdLoadCompleted);
                break;

            // Empty text means Online, while text that is no number becomes 0, which is Offline.
            case "onNetworkStatusChanged": OnNetworkStatusChanged?.Invoke(text == "" ? NetworkStatus.Online : (NetworkStatus)(text.AsNumber() ?? 0)); break;
            case "onReceiveNotificationData": OnReceiveNotificationData?.Invoke(text); break;
            case "onReceiveBillPrices": OnReceivePaymentsPrice?.Invoke(text); break;
            case "onReceiveServerExtra": OnReceiveServerExtra?.Invoke(text); break;
            // "12|0|ok" raises 12, true, "ok". The guard stands in for "?.", because the fields
            // are cut before the event is raised.
            case "onServerResult" when OnReceiveServerResult != null:
                var result = Fields(text, 3);
                OnReceiveServerResult(Number(result[0]), Number(result[1]) == 0, result[2]);
                break;
            case "onCacheUrlResult" when OnCacheUrlResult != null:
                var cached = Fields(text, 3);
                // "5|0|a" raises true, 5, "a", but "5|1|a" raises false, 5 and an empty text.
                bool isGood = Number(cached[1]) == 0;
                OnCacheUrlResult(isGood, Number(cached[0]), isGood ? cached[2] : "");
                break;

            case "onSubmitSuccess": OnLeaderBoardEvent?.Invoke(true, true, text, ""); break;
            case "onSubmitFailure": OnLeaderBoardEvent?.Invoke(true, false, text, ""); break;
            case "onLoadSuccess" when OnLeaderBoardEvent != null:
                var loaded = Fields(text, 2);
                OnLeaderBoardEvent(false, true, loaded[0], loaded[1]);
                break;
            case "onLoadFailure": OnLeaderBoardEvent?.Invoke(false, false, text, ""); break;
            case "onSilentLoginGoogle":
                OnSilentLoginGoogleEvent?.Invoke(Failed(text) ? GoogleEventType.SilentLoginFailed : GoogleEventType.SilentLoginSuccess);
                break;
            case "onLoginGoogle": OnLoginGoogleEvent?.Invoke(Failed(text) ? GoogleEventType.LoginFailed : GoogleEventType.LoginSuccess); break;
            case "onLogoutGoogle": OnLogoutGoogleEvent?.Invoke(Failed(text) ? GoogleEventType.LogoutFailed : GoogleEventType.LogoutSuccess); break;
            case "onUpdateLeaderBoard":
                Updated(OnUpdateLeaderBoardEvent, text, GoogleEventType.UpdateLeaderBoardSuccess, GoogleEventType.UpdateLeaderBoardFailed);
                break;
            case "onUpdateAchievement":
                Updated(OnUpdateAchievementEvent, text, GoogleEventType.UpdateAchievementSuccess, GoogleEventType.UpdateAchievementFailed);
                break;

            // Reached when the guards above found no listener. Without this case such a known
            // message would fall to the default and be logged as an unknown one.
            case "onServerResult" or "onCacheUrlResult" or "onLoadSuccess": break;     // nobody listens
            default: Log.Error($"There is no message \"{message}\"."); break;
        }
    }

    /// <summary>status|id|tag; a message without an id is a failure.</summary>
    static void Reward(Action<AdEventType, int, string, int>? raise, string text)
    {
        if (raise == null) return;
        string[] fields = text.Split('|');
        // "0|7|shop" raises RewardAdShowFinished, 7, "shop"; "0|7" the same with "Default"; "0"
        // alone is a failure with id -1.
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
        // A single field is not read as a kind: "2" alone gives an interstitial at "Default". A
        // first field that is no number gives kind 0.
        var (kind, tag) = fields.Length < 2 ? (LumoSdk.ADTYPE_INTERTITIAL, "Default") : (fields[0].AsNumber() ?? 0, fields[1]);
        // The arms are the ADTYPE constants of LumoSdk. Listeners get the kind as it was sent,
        // even one that falls to the last arm.
        raise(kind switch { 1 => full, 2 => video, 3 => banner, 4 => icon, 5 => native, _ => other }, -1, tag, kind);
    }

    static void Updated(Action<GoogleEventType, string>? raise, string text, GoogleEventType success, GoogleEventType failure)
    {
        if (raise == null) return;
        // "4|0" is a success for "4", "4|1" and "4|" are failures for it, and "4" alone is a
        // failure for "-1". Fields after the second are ignored.
        if (text.Split('|') is [var id, var flag, ..]) raise(Failed(flag) ? failure : success, id);
        else raise(failure, "-1");
    }

    /// <summary>
    /// "shop|x" gives "shop". Only a wholly empty text gives "Default".
    /// </summary>
    static string Tag(string text) => text == "" ? "Default" : text.Split('|')[0];
    /// <summary>
    /// Any flag but these two counts as success.
    /// </summary>
    static bool Failed(string flag) => flag is "" or "1";
    /// <summary>
    /// Throws on text that is not a whole number, empty text included, so the sender has to supply
    /// one.
    /// </summary>
    static int Number(string text) => int.Parse(text);

    static string[] Fields(string text, int count)
    {
        string[] fields = text.Split('|');
        // Pads with empty texts so that callers can index up to count: "a" with count 2 gives "a"
        // and "". Extra fields stay, and callers pass over them.
        return fields.Length >= count ? fields : [.. fields, .. Enumerable.Repeat("", count - fields.Length)];
    }
}
