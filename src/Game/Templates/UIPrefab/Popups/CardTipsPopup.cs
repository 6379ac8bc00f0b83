using static LarderLane.Widgets;

namespace LarderLane;

static class CardTipsPopup
{
    [Template("UIPrefab/Popups/CardTipsPopup")]
    static SceneObject Make()
    {
        const float width = 620, height = 700;
        var popup = new CardTipsPopUp();
        SceneObject Line(float y, string key, SceneObject thing) => Ui.Box(key, 0, y, width - 60, 130).Holding(
            Card("Back", 0, 0, width - 64, 124), Picture("Field", -206, 3, 110, 100, Skins.Wells[Tones.Sky]), thing,
            Saying("Text", 62, 3, 392, 100, Lettering.Body with { Size = 25 }, key));
        return Ui.Stretched("CardTipsPopup").With(popup).Holding(Shade(), Asking("Panel", width, height, "Menu_Box", popup.OnClickClose,
            Line(210, "Box_Info1", Prop("Box", -206, 8, 100, 96, "box_wood", "idle", 16)),
            Line(74, "Box_Info2", Picture("Clock", -206, 4, 84, 84, Icons.Get("clock"))),
            Line(-62, "Box_Info3", Ui.Box("Marks", -206, 4, 100, 90).Holding(
                CardOpenScreen.ShardMark(-32, 14, 0), CardOpenScreen.ShardMark(0, -12, 1), CardOpenScreen.ShardMark(32, 14, 2))),
            MainButton("Ok", 0, -236, 300, popup.OnClickClose, "Tip_Ok")));
    }
}
