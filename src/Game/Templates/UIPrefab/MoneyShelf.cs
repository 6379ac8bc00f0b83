/*
 * Lays out the packs of one currency as a grid of cards. Packs picks them from MoneyPack.All,
 * finds each one's cell from its BillingId and lets Pack draw it. A tap on a card calls buy with
 * the AttributeValue that sits on this card and carries the BillingId.
 */
using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>Gems or coins for real money: the more one gets, the larger the heap.</summary>
static class MoneyShelf
{
    const int Columns = 3, Rows = 2;
    const float Gap = 8;

    /// <summary>A shelf of six, to be put on a field of the shop's width.</summary>
    public static SceneObject Packs(Action<AttributeValue> buy, fly_type money, float height, float width = 684, float y = -30)
    {
        var shelf = Ui.Box("Packs", 0, y, width, height);
        float wide = (width - Gap * (Columns - 1)) / Columns, high = (height - Gap * (Rows - 1)) / Rows;
        foreach (var pack in MoneyPack.All.Where(pack => pack.Money == money))
        {
            // Ids 1 to 6 and 7 to 12 both give places 0 to 5; two ids of one currency that are six
            // apart would share a cell.
            int place = (pack.BillingId - 1) % (Columns * Rows);
            // Place 5 is column 2, row 1 by whole division: one step to the right and half a step
            // down. The 1 and the 0.5 centre just three columns and two rows, so they must change
            // with Columns and Rows.
            shelf.Holding(Pack(buy, pack, (place % Columns - 1) * (wide + Gap), (0.5f - place / Columns) * (high + Gap), wide, high));
        }
        return shelf;
    }

    static SceneObject Pack(Action<AttributeValue> buy, MoneyPack pack, float x, float y, float width, float height)
    {
        bool isGem = pack.Money == fly_type.Gem;
        // The picture gets what the others leave: at a height of 300 the button takes 74 and the
        // number 51, so 300 - 74 - 51 - 26 = 149 remain.
        float button = Math.Min(74, height * 0.26f), number = Math.Min(52, height * 0.17f), picture = height - button - number - 26;
        float top = height / 2 - 12, heap = top - number - picture / 2;
        var price = Label("Price", 0, 4, width - 50, button - 20, Lettering.Button, "...");
        var product = new AttributeValue { intValue = pack.BillingId };
        return Ui.Box("Pay" + pack.BillingId, x, y, width, height)
            .With(new Image { Sprite = Skins.Card }, product, new Button { Clicked = () => buy(product) },
                new BillingBtnitem { BillingID = pack.BillingId, discount_price = price.Get<Text>() })
            .Holding(
                Ui.Stretched("Field", 10, 16, 10, 10).With(new Image { Sprite = Skins.Wells[isGem ? Tones.Violet : Tones.Yellow], TakesTaps = false }),
                Picture("Glow", 0, heap, width * 0.95f, width * 0.95f, Skins.Glow, new Color(1, 1, 1, 0.55f)),
                Picture("Heap", 0, heap, Math.Min(picture, width - 16), Math.Min(picture, width - 16), pack.Icon),
                Label("Amount", 0, top - number / 2, width - 24, number, Lettering.Big with { Size = number * 0.78f },
                    Text.Write(pack.Amount)),
                Picture("PriceField", 0, -height / 2 + button / 2 + 16, width - 24, button, Skins.GreenButton).Holding(price));
    }
}
