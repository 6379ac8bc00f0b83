using static LarderLane.Widgets;

namespace LarderLane;

static class SaveMeShop
{
    [Template("UIPrefab/Popups/SaveMeShop")]
    static SceneObject Make()
    {
        const float width = 660, height = 1010;
        var popup = new SaveMeShopPopUp();
        popup.payItem = [.. MoneyPack.All.Select(pack => Offer(popup, pack))];
        SceneObject coins = Counter("Coins", -150, 392, 250, "coin"), gems = Counter("Gems", 150, 392, 250, "gem");
        (popup.coinAmount, popup.GemAmout) = (coins.GetInChildren<Text>(), gems.GetInChildren<Text>());
        popup.gemPanel = Shelf("GemPanel", 148, Tones.Violet, popup.payItem[..6]);
        popup.coinPanel = Shelf("CoinPanel", -262, Tones.Yellow, popup.payItem[6..]);
        return Popup(popup, width, height, "Menu_Shop", coins, gems, popup.gemPanel, popup.coinPanel);
    }

    static SceneObject Shelf(string name, float y, Tone tone, SceneObject[] offers) =>
        Ui.Box(name, 0, y, 600, 398).With(new Image { Sprite = Skins.Wells[tone], TakesTaps = false }).Holding(offers);

    static SceneObject Offer(SaveMeShopPopUp popup, MoneyPack pack)
    {
        const float width = 182, height = 182;
        int place = (pack.BillingId - 1) % 6, size = place;
        var price = Label("Price", 0, 4, width - 40, 40, Lettering.Button with { Size = 26 }, "...");
        string icon = pack.Money == fly_type.Gem ? "gem" : size < 2 ? "coin" : "coins";
        return Ui.Box("Pay" + pack.BillingId, (place % 3 - 1) * (width + 8), (0.5f - place / 3) * (height + 8), width, height)
            .With(new Image { Sprite = Skins.Card }, new Button { Clicked = () => popup.OnPay(pack.BillingId) },
                new BillingBtnitem { BillingID = pack.BillingId, discount_price = price.Get<Text>() })
            .Holding(
                Picture("Icon", 0, 34, 76 + size * 4, 76 + size * 4, Icons.Get(icon)),
                Label("Amount", 0, -12, width - 20, 40, Lettering.Count, pack.Amount.ToString("N0", System.Globalization.CultureInfo.InvariantCulture)),
                Picture("PriceField", 0, -56, width - 24, 56, Skins.GreenButton).Holding(price));
    }
}
