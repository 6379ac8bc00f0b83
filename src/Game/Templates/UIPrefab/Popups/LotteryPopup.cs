namespace LarderLane;

partial class LotteryPopup
{
    [Template("UIPrefab/Popups/LotteryPopup")]
    static SceneObject Make()
    {
        var popup = new LotteryPopup();
        var wheel = WheelOfFortune.MakeForVideos(popup, static i => WheelOfFortune.Segment(i));
        popup.luck.btnRandom_play = WheelOfFortune.SpinButton("Play", popup.luck.OnStartClick).Get<Button>()!;
        popup.luck.btnRandom = WheelOfFortune.SpinButton("Again", popup.luck.OnStartClick, "Wheel_Again").Get<Button>()!;
        return WheelOfFortune.Popup(popup, "Wheel_Title", wheel);
    }
}
