using static LarderLane.Widgets;

namespace LarderLane;

static class SoreLottry
{
    [Template("UIPrefab/Popups/SoreLottry")]
    static SceneObject Make()
    {
        // What is rare lies between what is frequent. The chances are in the table, in the same order.
        int[] bonuses = [1, 8, 2, 6, 3, 10, 4, 5];
        var popup = new ScoreLotteryPopUp();
        var wheel = WheelOfFortune.MakeForVideos(popup, i =>
            WheelOfFortune.Segment(i, Icons.Get(bonuses[i] < 10 ? "star" : "crown"), $"+{bonuses[i]}", bonuses[i]));
        var multiplier = Label("Multiplier", 0, 2, 110, 80, Lettering.Huge with { Size = 56 });
        popup.scoreMultiple = multiplier.Get<Text>()!;
        popup.luck.btnRandom_play = WheelOfFortune.SpinButton("Play", popup.OnStartClick).Get<Button>()!;
        popup.luck.btnRandom = MainButton("Start", 0, 0, 400, popup.OnStartPlayClick, "Menu_Go", Icons.Get("shoes")).Get<Button>()!;
        return WheelOfFortune.Popup(popup, "Wheel_Score", wheel.Holding(WheelOfFortune.HubPlate(multiplier)))
            .With(new ScoreCounterSoundPlayer { scoreSound = Resources.Load<AudioClip>("Sounds/score_tick") });
    }
}
