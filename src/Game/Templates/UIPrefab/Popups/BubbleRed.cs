/*
 * Builds the bubble reward popup, where the player picks between a coin reward and a mixed one and
 * gets it through a video button. Make sets the reward data on the popup, builds the goods cells,
 * hands their texts and icon to the popup, and puts them in two panels that the tabs switch
 * through ShowPanel.
 */
using static LarderLane.Widgets;

namespace LarderLane;

static class BubbleRed
{
    [Template("UIPrefab/Popups/BubbleRed")]
    static SceneObject Make()
    {
        const float width = 620, height = 680;
        var popup = new MainBubbleRewardPopUp
        {
            good_1 = [new(GoodsType.Money, GoodsId.Coin, 300)],
            good_2 = [new(GoodsType.Money, GoodsId.Coin, 100), new(GoodsType.Money, GoodsId.Gem, 1)],
            bags = [Cards(SymbolType.Q_Tovin, 0, 5), Cards(SymbolType.B_Bofu, 0, 4), Cards(SymbolType.T_Zarl, 0, 3), Cards(SymbolType.Q_niuzai, 6, 2),
                Cards(SymbolType.T_niuzai, 12, 2), Cards(SymbolType.B_xiaochou, 20, 1)],
        };
        SceneObject coins = Goods("Coins", 0, 0, 230, Icons.Get("coins"), 2, Tones.Yellow),
            few = Goods("Coins", 0, 0, 160, Icons.Get("coins"), 2, Tones.Yellow), gems = Goods("Gems", 0, 0, 160, Icons.Get("gem"), 2, Tones.Violet);
        // The icon is null because the card is not known yet; its picture and amount are reached
        // through the two fields set from this cell below.
        popup.symbolPart = Goods("Symbol", 0, 0, 160, null, 2, Tones.Coral);
        var symbol = popup.symbolPart.Get<GoodsCell>()!;
        popup.text_Reward1CoinNum = coins.Get<GoodsCell>()!.Amount;
        popup.text_Reward2CoinNum = few.Get<GoodsCell>()!.Amount;
        popup.text_Reward2GemNum = gems.Get<GoodsCell>()!.Amount;
        (popup.text_Reward2SymbolNum, popup.image_Reward2Symbol) = (symbol.Amount, symbol.Icon);
        // Both panels take the same place on the stage and neither is hidden here, so ShowPanel
        // has to leave just one visible. The second needs 3 * 160 + 2 * 14 = 508 of its 560 units.
        popup.Panel_1 = Panel("Panel_1", coins);
        popup.Panel_2 = Panel("Panel_2", few, gems, popup.symbolPart);
        var tabs = Tabs("Tabs", 0, 196, 540, 80, popup.ShowPanel, "Bubble_Coins", "Bubble_Mixed");
        popup.tabs = tabs.Get<TabStrip>()!;
        return Popup(popup, width, height, "Bubble_Title", tabs,
            Stage(0, 10, 564, 270, Tones.Teal, Picture("Bubble", 0, 0, 300, 300, Skins.Bubble, new Color(1, 1, 1, 0.6f))),
            popup.Panel_1, popup.Panel_2,
            MainButton("Watch", 0, -232, 380, popup.GetBubbleReward, "Bubble_Watch", Icons.Get("video")).ForVideo());

        static SceneObject Panel(string name, params ReadOnlySpan<SceneObject> goods) =>
            Ui.Box(name, 0, 10, 560, 250)
                .With(new CanvasGroup(), new Appears { From = 0.8f, Seconds = 0.25f }, new RowLayout { Spacing = 14 }).Holding(goods);

        // The weight goes into percentNum; the six above add up to 17, not 100. Each entry has the
        // same amount range, 2 to 5.
        static BoxBag Cards(SymbolType symbol, int level, int weight) =>
            new() { cardType = CardType.CharSymbol, characterSymbolType = symbol, getLevel = level, percentNum = weight, getMin = 2, getMax = 5 };
    }
}
