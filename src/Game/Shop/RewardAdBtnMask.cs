/*
 * Turns the network and video state that RewardAdStateManager pushes in into what a video button
 * shows: the cover, its two hints and whether the RewardAdBtn can be pressed. Every change ends in
 * updateMaskActive. The cover's own object is inactive while a video is ready, yet updates still
 * arrive, because the manager calls it from its list.
 */
namespace LarderLane;

/// <summary>Covers a video button while there is no network or no video, and reports each time that the video was really offered.</summary>
public sealed class RewardAdBtnMask : Component
{
    const string AfterRun = "Video_GameOver_Show", BeforeSprint = "Video_HeadFly_Show";
    const int RunsBetweenReports = 3;

    public RewardAdBtn? rewardAdBtn;
    public SceneObject? videoMask, networkMask;

    /// <summary>Is there only together with a video.</summary>
    public SceneObject? otherHideObj;

    internal bool isSend;
    int gameovershownum;
    bool btnEnabled, rewardAdEnabled, networkEnabled;

    protected override void Awake()
    {
        rewardAdBtn ??= Object.Parent?.Get<RewardAdBtn>();
        RewardAdStateManager.instance?.addBtnMask(this);
    }

    public bool getRewardAdState() => rewardAdEnabled;

    public void updateBtnActiveState(bool state)
    {
        btnEnabled = state;
        // Asks afresh for a video, and the manager answers through updateUIState before the redraw
        // below.
        if (state) RewardAdStateManager.instance?.checkNetworkAndRewardAdState(true);
        updateMaskActive();
    }

    public void updateUIState(bool network, bool video)
    {
        (networkEnabled, rewardAdEnabled) = (network, video);
        updateMaskActive();
    }

    public void updateMaskActive()
    {
        bool ready = networkEnabled && rewardAdEnabled;
        if (ready && !isSend && LoadScene.finished && rewardAdBtn is { trackKey: not "", Object.IsActiveInHierarchy: true })
            Report(rewardAdBtn.trackKey);
        otherHideObj?.SetActive(ready);
        Object.Active = !ready;
        networkMask?.SetActive(!networkEnabled);
        // Without a network only the network hint shows, even if the video is missing too.
        videoMask?.SetActive(networkEnabled && !rewardAdEnabled);
        rewardAdBtn?.updateBtnInteractable(ready);
    }

    void Report(string key)
    {
        // Set before the filters below, so a skipped offer isn't tried again until RewardAdBtn is
        // disabled and clears it.
        isSend = true;
        if (key == AfterRun)
        {
            int shown = gameovershownum;
            // Runs 0, 1, 2, 0, so the first, fourth and seventh offers are reported.
            gameovershownum = (shown + 1) % RunsBetweenReports;
            if (shown != 0) return;
        }
        if (key == BeforeSprint && SlideinPowerupHelper.CurShowIdx != 1) return;
        NexoCloud.Instance.Report(key);
    }
}
