using static LarderLane.Widgets;

namespace LarderLane;

partial class CharacterTipPopup
{
    [Template("UIPrefab/Popups/CharacterTipPopup")]
    static SceneObject Make()
    {
        var popup = new CharacterTipPopup();
        SceneObject title = Ribbon("Title", 0, 492, 620, 104, "Unlock_Look"),
            name = Label("Name", 0, -274, 600, 84, Lettering.Huge with { Size = 60 }),
            reason = Saying("Reason", 0, -333, 600, 42, Lettering.Button, "Unlock_Level");
        popup._reason = reason.Get<LanguageLocal>()!;
        popup._title = title.GetInChildren<LanguageLocal>()!;
        popup.CharacterText = name.Get<Text>()!;
        popup.ParticleList = [Confetti(speed: 900, burst: 90, emission: 0, gravity: 420)];
        popup.ParticleList[0].PlaysOnEnable = false;
        var view = new PropView { Tilt = 0, Height = 32 };
        var card = popup._card = new() { View = view };
        return Ui.Stretched("CharacterTipPopup").With(popup).Holding(
            Shade(alpha: 0.75f), Splendour("Splendour", 0, 40, 1150), Ui.Box("Confetti", 0, 60, 420, 20).With(popup.ParticleList[0]),
            Ui.Stretched("View").With(new CameraView(), view), Hidden(Ui.Box("Card", 0, 60, 390, 557).With(card, new Appears())), title, name, reason,
            MainButton("Close", 0, -430, 320, popup.OnBack, "Tip_Ok"));
    }
}
