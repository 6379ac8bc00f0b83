using System.Security.Cryptography;
using System.Text;

namespace LarderLane;

/// <summary>
/// The game's only way to adverts, purchases, analytics and remote configuration. While nothing stands behind it, every call
/// answers a fixed default, and the game goes on without.
/// </summary>
public sealed class LumoSdk
{
    public const int CONFIG_KEY_APP_ID = 1, CONFIG_KEY_LEADER_BOARD_URL = 2, CONFIG_KEY_API_VERSION = 3, CONFIG_KEY_SCREEN_WIDTH = 4,
        CONFIG_KEY_SCREEN_HEIGHT = 5, CONFIG_KEY_LANGUAGE = 6, CONFIG_KEY_COUNTRY = 7, CONFIG_KEY_VERSION_CODE = 8, CONFIG_KEY_VERSION_NAME = 9,
        CONFIG_KEY_PACKAGE_NAME = 10, CONFIG_KEY_UUID = 11;
    public const int ADTYPE_OTHER = -1, ADTYPE_INTERTITIAL = 1, ADTYPE_VIDEO = 2, ADTYPE_BANNER = 3, ADTYPE_ICON = 4, ADTYPE_NATIVE = 5;

    /// <summary>Leaving the program so soon after an advert, a purchase or the like is no reason for an advert on return.</summary>
    const double ExcusedMilliseconds = 2000;

    public static LumoSdk Instance => field ??= new();

    /// <summary>The moment for which an advert was last wanted.</summary>
    public static AdType curAdType;

    ISdkLayer? _native;
    string BACK_HOME_ADPOS = "custom";
    bool BACK_HOME_AD_ENABLE, canShowBackHomeAd, IsShowBanner;
    double BACK_HOME_AD_TIME, pauseTime;
    int homeAdMinPauseMillisecond = 1000;

    public void Init() => Init(LocalSdk.Open);

    /// <summary>Puts something behind the bridge; a fault there leaves the bridge without.</summary>
    internal void Init(Func<ISdkLayer?> open)
    {
        if (_native != null) return;
        LumoSdkListener.Instance.Enabled = true;
        try
        {
            _native = open();
            _native?.Call("onCreate");
        }
        catch (Exception fault)
        {
            Log.Error($"LumoSdk Init Error:::\n{fault.Message}\n{fault.StackTrace}");
            _native = null;
        }
    }

    // ---- adverts

    public void ShowBanner(int position)
    {
        if (IsShowBanner || _native == null) return;
        IsShowBanner = true;
        _native.Call("showBanner", position);
    }

    public void CloseBanner()
    {
        IsShowBanner = false;
        _native?.Call("closeBanner");
    }

    public void setTargetForChild() => _native?.Call("setTargetForChild");
    public void ShowAd(string tag) => Leave("showFullAd", tag);
    public bool HasRewardAd() => Ask("hasRewardAd", false);
    public bool HasRewardAd(string tag) => Ask("hasRewardAd", false, tag);
    public void ShowRewardAd(int rewardId) => Leave("showRewardAd", rewardId);
    public void ShowRewardAd(string tag, int rewardId) => Leave("showRewardAd", tag, rewardId);
    public void CloseNativeAd(string tag) => _native?.Call("closeNativeBanner", tag);

    public void enableBackHomeAd(bool enabled, string tag, int minimumPause) =>
        (BACK_HOME_AD_ENABLE, BACK_HOME_ADPOS, homeAdMinPauseMillisecond) = (enabled, tag, minimumPause);

    // ---- purchases

    public void Pay(int billingId) => Leave("pay", billingId);

    /// <summary>A product's price as JSON; "{}" when it isn't known.</summary>
    public string GetPaymentData(int billingId) => Ask("getPaymentData", "{}", billingId);
    public void RestorePayments() { }

    // ---- analytics and configuration

    public void TrackEvent(string category, string? value = "") => _native?.Call("trackEvent", category, value);
    public string? GetExtraData() => _native?.Call("getExtraData") as string;
    public int GetRemoteConfigInt(string key) => Ask("getRemoteConfigInt", 0, key);
    public string GetRemoteConfigString(string key) => Ask("getRemoteConfigString", "", key);
    public string GetConfig(int id) => Ask("getConfig", "0", id);

    public void UM_startLevel(string level) { }
    public void UM_finishLevel(string level) { }
    public void UM_buy(string item, int count, double price) { }
    public void UM_bonus(string item, int number, double price, int trigger) { }

    // ---- the device

    public bool IsNetworkConnected() => Ask("isNetworkConnected", true);
    public bool HasNotch() => Ask("hasNotch", true);
    public int GetNotchHeight() => Ask("getNotchHeight", 80);
    public void Toast(string message) => _native?.Call("toast", message);
    public void Rate() => Leave("rate");
    public void OnExit() => Leave("onQuit");

    // ---- the social login

    public void Login() => _native?.Call("login");
    public void Logout() => _native?.Call("logout");
    public bool IsLogin() => Ask("isLogin", false);
    public string Me() => Ask("me", "");
    public string GetFriends() => Ask("friends", "");

    public void PushNotification(string key, string title, string content, long pushTime, bool localTimeZone, string socialIds, string userIds,
        string topics, int badge, bool sound, string soundName, string userInfo) =>
        _native?.Call("pushMessage", key, title, content, pushTime, localTimeZone, socialIds, userIds, topics, badge, sound, soundName, userInfo);

    // ---- texts for requests

    /// <summary>The service's own encoding, safe within a form.</summary>
    public string EncodeParams(string text) => Ask("encodeParams", "", text).Replace('+', '-').Replace('/', '_').Replace("=", "");

    public static string CalculateMD5Hash(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    // ---- the life of the program, told by the listener

    internal void OnStart() => _native?.Call("onStart");

    internal void OnPause()
    {
        _native?.Call("onPause");
        if (!BACK_HOME_AD_ENABLE) return;
        canShowBackHomeAd = GetCurrentTimeInMills() - BACK_HOME_AD_TIME > ExcusedMilliseconds;
        if (canShowBackHomeAd) BACK_HOME_AD_TIME = 0;
        pauseTime = GetCurrentTimeInMills();
    }

    internal void OnResume()
    {
        _native?.Call("onResume");
        if (!BACK_HOME_AD_ENABLE || !canShowBackHomeAd || BACK_HOME_AD_TIME > 0) return;
        canShowBackHomeAd = false;
        if (GetCurrentTimeInMills() - pauseTime > homeAdMinPauseMillisecond) ShowAd(BACK_HOME_ADPOS);
    }

    internal void OnStop() => _native?.Call("onStop");
    internal void OnDestroy() => _native?.Call("onDestroy");

    static double GetCurrentTimeInMills() => (Time.Date - DateTime.UnixEpoch).TotalMilliseconds;

    T Ask<T>(string method, T fallback, params ReadOnlySpan<object?> arguments) => _native?.Call(method, arguments) is T answer ? answer : fallback;

    /// <summary>A call that leads the player out of the game, so that coming back from it earns no advert.</summary>
    void Leave(string method, params ReadOnlySpan<object?> arguments)
    {
        BACK_HOME_AD_TIME = GetCurrentTimeInMills();
        _native?.Call(method, arguments);
    }
}
