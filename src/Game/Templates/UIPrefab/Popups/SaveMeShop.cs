using static LarderLane.Widgets;

namespace LarderLane;

static class SaveMeShop
{
    const float Width = 684, Height = 1180, ShelfHeight = 502;

    [Template("UIPrefab/Popups/SaveMeShop")]
    static SceneObject Make()
    {
        var popup = new SaveMeShopPopUp();
        SceneObject coins = Counter("Coins", -150, 488, 250, "coin"), gems = Counter("Gems", 150, 488, 250, "gem");
        (popup.coinAmount, popup.GemAmout) = (coins.GetInChildren<Text>(), gems.GetInChildren<Text>());
        popup.gemPanel = Shelf("GemPanel", 202, Tones.Violet, fly_type.Gem);
        popup.coinPanel = Shelf("CoinPanel", -310, Tones.Yellow, fly_type.Coin);
        popup.payItem = [.. popup.gemPanel.GetAllInChildren<AttributeValue>().Concat(popup.coinPanel.GetAllInChildren<AttributeValue>())
            .Select(static product => product.Object)];
        return Popup(popup, Width, Height, "Menu_Shop", coins, gems, popup.gemPanel, popup.coinPanel);

        SceneObject Shelf(string name, float y, Tone tone, fly_type money) =>
            Ui.Box(name, 0, y, Width - 46, ShelfHeight).With(new Image { Sprite = Skins.Wells[tone], TakesTaps = false })
                .Holding(MoneyShelf.Packs(product => popup.OnPay(product.intValue), money, ShelfHeight - 16, Width - 62, 0));
    }
}
