namespace LarderLane;

/// <summary>A video button that rests after each video: until it is ready, a clock stands in its place.</summary>
public sealed class FreeCountDownShow : VideoCountdown
{
    public ShopScreen? _shopscreen;
    public Text? opentext;
    public SceneObject? videobtn, TimeCountshow;

    protected override void SetCounting(bool isCounting)
    {
        TimeCountshow?.SetActive(isCounting);
        videobtn?.SetActive(!isCounting);
        countDownTxt?.Object.SetActive(isCounting);
        opentext?.Object.SetActive(!isCounting);
    }
}
