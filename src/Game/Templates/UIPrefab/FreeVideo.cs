using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>A button with something free for a short video. While it rests, a clock stands in the prize's place.</summary>
static class FreeVideo
{
    public static SceneObject Make(string name, float x, float y, float width, float height, RewardVideoType type, string icon, string amount = "",
        ShopScreen? shop = null)
    {
        var clock = Hidden(Countdown("Clock", 0, 4, width * 0.8f, height * 0.52f));
        var prize = VideoPrize(width, height, icon, amount);
        var offer = new RewardVideoBtnHelper
        {
            type = type, countDownTxt = clock.GetInChildren<Text>(), iconPanel = prize, btn = new Button(), shopScreen = shop,
        };
        offer.btn.Clicked = offer.OnClick;
        return Ui.Box(name, x, y, width, height).With(new Image { Sprite = Skins.BlueButton }, offer.btn, offer, new Breathes { Depth = 0.02f })
            .Holding(prize, clock).ForVideo();
    }
}
