/*
 * Holds the network and video flags and pushes them into the registered masks. The flags come from
 * SDK events, from a poll about once a second that begins two seconds after Start, and from a
 * direct question when a button appears or the program regains focus. The event handlers only
 * store their flag; checkNetworkAndRewardAdState is what carries it to the masks.
 */
namespace LarderLane;

/// <summary>Knows whether there is a network and a rewarded video, and tells every button that plays one.</summary>
public sealed class RewardAdStateManager : Component
{
    const float SecondsUntilFirstLook = 2, SecondsBetweenLooks = 1;

    /// <summary>
    /// Assigned in Awake and not by the getter, so the first copy to wake is the one that is kept.
    /// </summary>
    static RewardAdStateManager? _instance;

    /// <summary>None only while the program closes.</summary>
    public static RewardAdStateManager? instance =>
        _instance ?? (World.Current.IsQuitting ? null : Kept.Make<RewardAdStateManager>(nameof(RewardAdStateManager)));

    readonly List<RewardAdBtnMask> btnMaskList = new(32);
    double lastCheckedTime;
    bool sdkNetworkReachable = true, sdkVideoAdLoaded;

    protected override void Awake()
    {
        // A second living copy removes itself, while a destroyed predecessor doesn't stop a new
        // one from taking over.
        if (_instance is { IsDestroyed: false } && _instance != this)
        {
            Enabled = false;
            Object.Destroy();
            return;
        }
        _instance = this;
    }

    protected override void Start()
    {
        DelayInvoke.delayDo(() => StartRoutine(startCheckState()), SecondsUntilFirstLook);
        LumoSdkListener.OnNetworkStatusChanged += OnNetworkStatusChangedCallBack;
        LumoSdkListener.OnAdEvent += OnAdEventCallBack;
    }

    protected override void OnApplicationFocus(bool focused)
    {
        if (focused) checkNetworkAndRewardAdState(true);
    }

    public void OnNetworkStatusChangedCallBack(NetworkStatus status) => sdkNetworkReachable = status == NetworkStatus.Online;

    /// <summary>
    /// An event can only turn the flag on. It goes off again only when checkNetworkAndRewardAdState
    /// asks the SDK anew.
    /// </summary>
    public void OnAdEventCallBack(AdEventType type, int rewardId, string tag, int kind) =>
        sdkVideoAdLoaded |= type == AdEventType.RewardAdLoadCompleted;

    public void addBtnMask(RewardAdBtnMask mask)
    {
        // RewardAdBtn and the mask itself both register in Awake, so the same mask often comes
        // twice. Listed twice, it would be updated twice in each pass.
        if (mask.IsDestroyed || btnMaskList.Contains(mask)) return;
        btnMaskList.Add(mask);
        checkNetworkAndRewardAdState(false);
    }

    public void clear() => btnMaskList.Clear();

    /// <summary>Brings all buttons up to date. Whether there is a video is asked only when a button appears and when the player comes back.</summary>
    public void checkNetworkAndRewardAdState(bool recheckRewardAdStatus)
    {
        if (recheckRewardAdStatus) sdkVideoAdLoaded = LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag);
        // Either source is enough: if the SDK says offline but the device says online, the buttons
        // stay open.
        bool network = sdkNetworkReachable || Device.IsOnline;
        // Runs backwards because RemoveAt shifts only the entries behind i, which have been
        // visited already.
        for (int i = btnMaskList.Count - 1; i >= 0; i--)
            if (btnMaskList[i].IsDestroyed) btnMaskList.RemoveAt(i);
            else btnMaskList[i].updateUIState(network, sdkVideoAdLoaded);
    }

    public IEnumerator startCheckState()
    {
        lastCheckedTime = Time.RealNow;
        while (true)
        {
            // The routine wakes every frame, but looks only after more than a second of real time.
            if (Time.RealNow - lastCheckedTime > SecondsBetweenLooks)
            {
                bool before = sdkNetworkReachable;
                sdkNetworkReachable = LumoSdk.Instance.IsNetworkConnected();
                lastCheckedTime = Time.RealNow;
                checkNetworkAndRewardAdState(false);
                if (sdkNetworkReachable != before) MsgFacade.sendMsg(MsgType.UpdateNums);          // dots that promise a video follow
            }
            yield return null;
        }
    }
}
