namespace LarderLane;

/// <summary>A video button that rests after each video: until it is ready, a clock stands in its place.</summary>
public sealed class FreeCountDownShow : Component
{
    const float LeastSeconds = 0.1f, Over = 0.01f;

    public ShopScreen? _shopscreen;
    public StateAnimator? TimeAni;
    public RewardVideoType type;
    public Text? countDownTxt, opentext;
    public SceneObject? videobtn, TimeCountshow;
    public bool countingDown;
    public float nextAdRemainSeconds;

    protected override void OnEnable() => UpdateBtnState();

    public void UpdateBtnState()
    {
        nextAdRemainSeconds = GetAdTotalSeconds() - (LocalDB.GetCurTimeSeconds() - GetAdStartSeconds());
        SetCounting(nextAdRemainSeconds > LeastSeconds && countDownTxt != null);
        countDownTxt?.Object.SetActive(countingDown);
        opentext?.Object.SetActive(!countingDown);
        if (TimeAni != null) TimeAni.Enabled = countingDown;
    }

    void SetCounting(bool isCounting)
    {
        countingDown = isCounting;
        TimeCountshow?.SetActive(isCounting);
        videobtn?.SetActive(!isCounting);
    }

    protected override void Update()
    {
        if (!countingDown) return;
        nextAdRemainSeconds -= Time.UnscaledDelta;
        if (nextAdRemainSeconds < Over) SetCounting(false);
        else CountdownLabel.Write(countDownTxt!, nextAdRemainSeconds);
    }

    public long GetAdStartSeconds() => type switch
    {
        RewardVideoType.Gem => LocalDB.GetFreeGemAdStartTime(),
        RewardVideoType.Coin => LocalDB.GetFreeCoinAdStartTime(),
        RewardVideoType.Card => LocalDB.GetFreeCardAdStartTime(),
        _ => 0,
    };

    public float GetAdTotalSeconds() => type switch
    {
        RewardVideoType.Gem => Pause(RemoteConfigVideoAndBilling.Video_FreeGem_Enable),
        RewardVideoType.Coin => Pause(RemoteConfigVideoAndBilling.Video_FreeCoin_Enable),
        RewardVideoType.Card => Pause(RemoteConfigVideoAndBilling.Video_FreeCard_Enable),
        _ => 0,
    };

    static float Pause(RemoteConfigVideoAndBilling kind) => XGlobal.Get_ShowRemoteConfig_byindex(kind, 2);
}
