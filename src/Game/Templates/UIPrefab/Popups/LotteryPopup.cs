using static LarderLane.Widgets;

namespace LarderLane;

partial class LotteryPopup
{
    [Template("UIPrefab/Popups/LotteryPopup")]
    static SceneObject Make()
    {
        var popup = new LotteryPopup();
        var wheel = WheelOfFortune.MakeForVideos(popup, static i => WheelOfFortune.Segment(i));
        popup.luck.btnRandom_play = WheelOfFortune.SpinButton("Play", popup.luck.OnStartClick).Get<Button>()!;
        popup.luck.btnRandom = Button("Again", 0, 0, 400, 120, Skins.VioletButton, popup.luck.OnStartClick, "Wheel_Again", Icons.Get("video"),
            Lettering.Title with { Size = 44 }).With(new AnswersKeys(), new Breathes()).ForVideo().Get<Button>()!;
        return WheelOfFortune.Popup(popup, "Wheel_Title", wheel);
    }
}
