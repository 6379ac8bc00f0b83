using static LarderLane.Widgets;

namespace LarderLane;

partial class ConnectWithFacebookPopup
{
    [Template("UIPrefab/Popups/ConnectWithFacebookPopup")]
    static SceneObject Make()
    {
        const float width = 620, height = 720;
        var popup = new ConnectWithFacebookPopup();
        var gifts = Ui.Box("Gifts", 0, 0, width - 90, 230).With(new RowLayout { Spacing = 26 });
        foreach (var gift in Gift)
        {
            var card = Goods("Gift", 0, 0, 176);
            card.Get<GoodsCell>()!.Show(gift);
            gifts.Holding(card);
        }
        var login = MainButton("Login", 0, -256, 360, popup.OnFBBtn, "Set_Login");
        popup.fb_login = login.Get<Button>()!;
        return Popup(popup, width, height, "Connect_Title",
            Saying("Text", 0, 190, 510, 140, Lettering.Head with { Size = 30 }, "Connect_Text"),
            Stage(0, -28, 540, 250, Tones.Violet, gifts), login);
    }
}
