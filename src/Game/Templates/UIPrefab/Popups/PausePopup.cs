/*
 * Builds the pause screen: the sums of the run, switches for music and sound, buttons to continue
 * or leave, and a mission card below the panel. Make creates the PauseScreen first, since its
 * methods are the buttons' actions, and stores in it the switches and the exit button it has to
 * reach. The mission card and the sums have components of their own, showTaskItem and RunSums.
 */
using static LarderLane.Widgets;

namespace LarderLane;

static class PausePopup
{
    [Template("UIPrefab/Popups/PausePopup")]
    static SceneObject Make()
    {
        const float width = 580, height = 640;
        var pause = new PauseScreen();
        pause.MusicBtn = MakeSoundSwitch("MusicBtn", -90, "music", pause.OnClickMusic);
        pause.SoundBtn = MakeSoundSwitch("SoundBtn", 90, "sound", pause.OnClickSound);
        pause.exitBtn = Button("ExitBtn", 0, 0, 360, 92, Skins.CoralButton, pause.OnMenuClick, "Pause_Leave", Icons.Get("home"));
        var mission = new showTaskItem();
        // MissionCard fills the fields of mission through its out arguments, and mission is then
        // attached to that same card. The slider must be set before its Label can be read below.
        var missionCard = TaskPopup.MissionCard(out mission.Iconimage, out mission.descriptionTxt, out mission.progressSlider, out mission.coinRewardPanel)
            .With(mission, new CanvasGroup(), new Appears { Delay = 0.12f });
        mission.progressTxt = mission.progressSlider.Label!;
        // This gives -380. The panel, 640 high and centred at 30, ends at -290, so the card's
        // middle lies 90 below it.
        missionCard.LocalPosition = new(0, -height / 2 - 60, 0);
        SceneObject score = Sum("Score", -122, 200, 228, "star", out var points), coins = Sum("Coins", 134, 200, 228, "coin", out var money);
        return Ui.Stretched("PausePopup").With(pause).Holding(Shade(), Panel("Panel", 0, 30, width, height, "Pause_Title").Holding(
            Ui.Box("Sums", 0, 0, 0, 0).With(new RunSums { score = points, coins = money }).Holding(score, coins), pause.MusicBtn,
            pause.SoundBtn,
            Ui.Box("Ways", 0, -134, width, 240).With(new ColumnLayout { Spacing = 14 }).Holding(
                MainButton("ContinueBtn", 0, 0, 400, pause.OnContinue, "Pause_Continue", Icons.Get("play")),
                pause.exitBtn)), missionCard);
    }

    /// <summary>A round switch; off, it has lost its colours and is crossed out.</summary>
    static SceneObject MakeSoundSwitch(string name, float x, string icon, Action clicked) =>
        Ui.Box(name, x, 80, 118, 118).With(new Image(), new Button { Clicked = clicked }).Holding(
            Picture("On", 0, 0, 118, 118, Skins.Rounds[Tones.Sky]).Holding(Picture("Icon", 0, 3, 66, 66, Icons.Get(icon))),
            Grey(Picture("Off", 0, 0, 118, 118, Skins.Rounds[Tones.Sky])).Holding(
                Grey(Picture("Icon", 0, 3, 66, 66, Icons.Get(icon))),
                Picture("Cross", 38, -36, 50, 50, Skins.Rounds[Tones.Coral]).Holding(Picture("Icon", 0, 1, 28, 28, Icons.Get("close")))));

    /// <summary>
    /// Greys only the picture's own Image and leaves its children alone. That is why the icon in
    /// the switch is greyed separately and the cross keeps its colour. The picture must have an
    /// Image.
    /// </summary>
    static SceneObject Grey(SceneObject picture)
    {
        picture.Get<Image>()!.Grey = true;
        return picture;
    }
}
