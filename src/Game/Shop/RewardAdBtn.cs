namespace LarderLane;

/// <summary>Belongs to every button that plays a rewarded video: it can be pressed only while there is one, and pulses then.</summary>
public sealed class RewardAdBtn : Component
{
    const float SecondsUntilPulse = 0.5f;

    /// <summary>The event that reports the offer; none when empty.</summary>
    public string trackKey = "";
    public Breathes? tweenScale;
    public Button? btn;
    public RewardAdBtnMask? rewardAdBtnMask;

    bool? _wasReady;

    public bool isCanSendTrack => _wasReady == true;

    protected override void Awake()
    {
        rewardAdBtnMask ??= Object.GetInChildren<RewardAdBtnMask>();
        btn ??= Get<Button>();
        if (rewardAdBtnMask != null)
        {
            rewardAdBtnMask.rewardAdBtn ??= this;           // it may be hidden at once and then never wakes
            RewardAdStateManager.instance?.addBtnMask(rewardAdBtnMask);
        }
        tweenScale ??= Get<Breathes>();
        if (tweenScale != null) tweenScale.Enabled = false;
    }

    protected override void OnEnable()
    {
        if (rewardAdBtnMask is not { } mask) return;
        mask.updateBtnActiveState(true);
        if (tweenScale is { } pulse)
            DelayInvoke.delayDo(() =>
            {
                if (!pulse.IsDestroyed) pulse.Enabled = !mask.Object.Active;
            }, SecondsUntilPulse, true);
    }

    protected override void OnDisable()
    {
        if (rewardAdBtnMask == null) return;
        rewardAdBtnMask.updateBtnActiveState(false);
        rewardAdBtnMask.isSend = false;
    }

    /// <summary>Only a change counts: in between the button's own screen may switch it off, for example when it has been used.</summary>
    public void updateBtnInteractable(bool state)
    {
        if (_wasReady == state) return;
        _wasReady = state;
        if (btn == null) return;
        btn.Interactable = state && Get<RewardVideoBtnHelper>() is not { IsOffered: false };
        Get<ButtonEx>()?.updateBtnInteractiveState();
    }

    public void ReadyShowBtnSendTrackEvent()
    {
        if (isCanSendTrack) NexoCloud.Instance.Statistics(trackKey);
    }

    public RewardAdBtnMask? getRewardAdBtnMask() => rewardAdBtnMask;
}
