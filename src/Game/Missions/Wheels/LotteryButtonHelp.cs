namespace LarderLane;

/// <summary>The button of the prize wheel: a video of its own starts it, some times a day.</summary>
public sealed class LotteryButtonHelp : Component
{
    const int RewardId = 7;

    /// <summary>Spins that are left today.</summary>
    public int amount;
    public Text usecoinAmound = null!;
    public Action? OnButtonClick;

    protected override void Awake() => ShowAmount(amount);
    protected override void OnEnable() => LumoSdkListener.OnAdEvent += Watched;
    protected override void OnDisable() => LumoSdkListener.OnAdEvent -= Watched;

    public void ShowAmount(int left) => usecoinAmound.SetNumber(amount = left);

    public void OnClick()
    {
        if (!PlayerInfo.Instance.CheckIfLotteryCanWatchFreeView()) return;
        if (LumoSdk.Instance.HasRewardAd(XGlobal.rewardVideoTag)) LumoSdk.Instance.ShowRewardAd(XGlobal.rewardVideoTag, RewardId);
        else TipManager.ShowTip(TipMode.NetError);
    }

    void Watched(AdEventType type, int rewardId, string tag, int kind)
    {
        if (type != AdEventType.RewardAdShowFinished || rewardId != RewardId) return;
        PlayerInfo.Instance.UseLotteryWatchView();
        OnButtonClick?.Invoke();
    }
}
