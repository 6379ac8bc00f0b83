using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>A button with something free for a short video. While it rests, a clock stands in the prize's place.</summary>
static class FreeVideo
{
    public static SceneObject Make(string name, float x, float y, float width, float height, RewardVideoType type, string icon, string amount = "",
        ShopScreen? shop = null)
    {
        float camera = height * 0.66f, picture = height * (amount == "" ? 0.84f : 0.6f), edge = width / 2 - 20;
        var clock = Hidden(Countdown("Clock", 0, 4, width * 0.8f, height * 0.52f));
        var prize = Ui.Box("Prize", 0, 0, width, height).Holding(
            Picture("Camera", camera / 2 - edge, 4, camera, camera, Icons.Get("video")),
            Picture("Picture", edge - picture / 2, 5, picture, picture, Icons.Get(icon)));
        if (amount != "") prize.Holding(Label("Amount", (camera - picture) / 2, 4, edge * 2 - camera - picture, height - 22, Lettering.Button, amount));
        var offer = new RewardVideoBtnHelper
        {
            type = type, countDownTxt = clock.GetInChildren<Text>(), iconPanel = prize, btn = new Button(), shopScreen = shop,
        };
        offer.btn.Clicked = offer.OnClick;
        return Ui.Box(name, x, y, width, height).With(new Image { Sprite = Skins.BlueButton }, offer.btn, offer, new Breathes { Depth = 0.02f })
            .Holding(prize, clock).ForVideo();
    }
}
