/*
 * Builds one popup with three panels, for coins, gems and bricks, each with a picture, a text and
 * buttons that offer more. Make creates the NotEnoughMoneyPopUp first, so that Lack can fill its
 * text fields and the buttons can call its methods. The panels share one position, and nothing
 * here chooses which of them is seen.
 */
using static LarderLane.Widgets;

namespace LarderLane;

static class NotEnoughCoinKeyPopup
{
    [Template("UIPrefab/Popups/NotEnoughCoinKeyPopup")]
    static SceneObject Make()
    {
        const float width = 600, height = 690;
        var popup = new NotEnoughMoneyPopUp();
        popup.lackCoinPanel = Lack("Coins", Tones.Sky, "coins", out popup.lackCoinTxt,
            Video(popup.OnClickVideoCoins, "coin", NotEnoughMoneyPopUp.VideoCoins), ToShop());
        popup.lackGemPanel = Lack("Gems", Tones.Teal, "gem", out popup.lackGemTxt,
            Video(popup.OnClickVideoGems, "gem", NotEnoughMoneyPopUp.VideoGems), ToShop());
        popup.lackBuildPanel = Lack("Bricks", Tones.Orange, "BuildIngredient", out popup.lackBuildTxt,
            MainButton("Boxes", 0, -200, 420, popup.OnClickLackBuild, "NotEnough_Boxes"));
        // The purse becomes a child of the gem panel, so it shows and hides with that panel. The
        // popup keeps its number and the transform of its icon, so the counter must have a child
        // named Icon.
        var purse = Counter("Purse", 172, 62, 158, "gem");
        popup.GemAmout = purse.GetInChildren<Text>();
        popup.flyTarget = purse.Find("Icon")!.Transform;
        popup.lackGemPanel.Holding(purse);
        return Popup(popup, width, height, "NotEnough_Title", popup.lackCoinPanel, popup.lackGemPanel, popup.lackBuildPanel);

        // A function and not one shared button, because the coin and gem panels each need their
        // own.
        SceneObject ToShop() => MainButton("Buy", 0, -242, 400, popup.OnClickBuy, "Tip_ToShop").ForMoney();
    }

    static SceneObject Lack(string name, Tone tone, string icon, out Text? label, params ReadOnlySpan<SceneObject> ways)
    {
        var text = Saying("Text", 0, -22, 510, 84, Lettering.Head with { Size = 34 }, "");
        label = text.Get<Text>();
        return Ui.Box(name, 0, 0, 0, 0).Holding(
            Stage(0, 140, 520, 220, tone, Picture("Icon", 0, 2, 168, 168, Icons.Get(icon)).With(new Breathes { Depth = 0.03f, Speed = 2.6f })),
            text).Holding(ways);
    }

    static SceneObject Video(Action clicked, string icon, int amount) =>
        Ui.Box("Video", 0, -118, 380, 92).With(new Image { Sprite = Skins.BlueButton }, new Button { Clicked = clicked }).Holding(
            VideoPrize(380, 92, icon, "+" + amount)).ForVideo();
}
