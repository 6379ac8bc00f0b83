namespace LarderLane;

/// <summary>A free video that rests after each time that it was watched. What it looks like meanwhile is up to the button.</summary>
public abstract class VideoCountdown : Component
{
    const float LeastSeconds = 0.1f, Over = 0.01f;
    const int Pause = 2;

    public RewardVideoType type;
    public Text? countDownTxt;

    /// <summary>Runs only while it counts down.</summary>
    public StateAnimator? TimeAni;
    public bool countingDown;
    public float nextAdRemainSeconds;

    protected abstract void SetCounting(bool isCounting);

    protected override void OnEnable() => UpdateBtnState();

    public virtual void UpdateBtnState()
    {
        nextAdRemainSeconds = GetAdTotalSeconds() - (LocalDB.GetCurTimeSeconds() - GetAdStartSeconds());
        Count(nextAdRemainSeconds > LeastSeconds && countDownTxt != null);
    }

    void Count(bool isCounting)
    {
        countingDown = isCounting;
        SetCounting(isCounting);
        if (TimeAni != null) TimeAni.Enabled = isCounting;
    }

    protected override void Update()
    {
        if (!countingDown) return;
        nextAdRemainSeconds -= Time.RealDelta;
        if (nextAdRemainSeconds < Over) Count(false);
        else CountdownLabel.Write(countDownTxt!, nextAdRemainSeconds);
    }

    public long GetAdStartSeconds() => type switch
    {
        RewardVideoType.Gem => LocalDB.GetFreeGemAdStartTime(),
        RewardVideoType.Coin or RewardVideoType.Ingredient => LocalDB.GetFreeCoinAdStartTime(),
        RewardVideoType.Card => LocalDB.GetFreeCardAdStartTime(),
        _ => 0,
    };

    public float GetAdTotalSeconds() => type switch
    {
        RewardVideoType.Gem => XGlobal.Get_ShowRemoteConfig_byindex(RemoteConfigVideoAndBilling.Video_FreeGem_Enable, Pause),
        RewardVideoType.Coin or RewardVideoType.Ingredient =>
            XGlobal.Get_ShowRemoteConfig_byindex(RemoteConfigVideoAndBilling.Video_FreeCoin_Enable, Pause),
        RewardVideoType.Card => XGlobal.Get_ShowRemoteConfig_byindex(RemoteConfigVideoAndBilling.Video_FreeCard_Enable, Pause),
        _ => 0,
    };
}
