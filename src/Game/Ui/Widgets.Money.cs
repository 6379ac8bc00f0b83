namespace LarderLane;

// Money, prices, goods and how much of something is done.
public static partial class Widgets
{
    /// <summary>A counter of the player's money. It counts to its new value; a plus leads to the shop.</summary>
    public static SceneObject Counter(string name, float x, float y, float width, string icon, Action? plus = null)
    {
        const float height = 48, left = 50;
        float right = plus == null ? 18 : 42;
        var amount = Ui.Box("Amount", (left - right) / 2, 2, width - left - right, height - 10)
            .With(new Text { Style = Lettering.Count, Wraps = false }, new CountingLabel());
        var counter = Ui.Box(name, x, y, width, height).With(new Image { Sprite = Skins.Counter, TakesTaps = false })
            .Holding(amount, Picture("Icon", -width / 2 + 20, 2, 56, 56, Icons.Get(icon)));
        return plus == null ? counter : counter.Holding(RoundButton("Plus", width / 2 - 18, 1, 40, Tones.Leaf, Icons.Get("plus"), plus));
    }

    /// <summary>Something that leads to goods for real money: it is not there without a store.</summary>
    public static SceneObject ForMoney(this SceneObject thing) => thing.With(new NeedsStore());

    /// <summary>What a run has brought: a large number behind its icon.</summary>
    public static SceneObject Sum(string name, float x, float y, float width, string icon, out Text number)
    {
        const float height = 68, iconSize = 84;
        var label = Label("Number", 28, 2, width - 100, 50, Lettering.Big);
        number = label.Get<Text>()!;
        return Picture(name, x, y, width, height, Skins.Counter)
            .Holding(Picture("Icon", (height - width) / 2 - 6, 2, iconSize, iconSize, Icons.Get(icon)), label);
    }

    /// <summary>Money and amount, side by side in the middle of a field.</summary>
    public static SceneObject Price(string name, float x, float y, float width, float height, TextStyle style, PriceType money, int amount)
    {
        float size = style.Size * 1.5f;
        var tag = new PriceTag
        {
            Icon = new Image { TakesTaps = false },
            Amount = new Text { Style = style, Wraps = false },
        };
        var price = Ui.Box(name, x, y, width, height).With(new RowLayout { Spacing = 4 }, tag)
            .Holding(Ui.Box("Icon", 0, 0, size, size).With(tag.Icon),
                Ui.Box("Amount", 0, 0, 80, height).With(tag.Amount, new ContentFitter { Horizontal = true, Vertical = false }));
        tag.Show(money, amount);
        return price;
    }

    /// <summary>What something cost before its discount, struck out.</summary>
    public static SceneObject OldPrice(string name, float x, float y, float size)
    {
        var line = Picture("Line", 0, 0, size * 3.3f, size * 0.16f, Backdrops.Plain, "FF5D5D");
        line.Get<Image>()!.KeepsShape = false;
        line.LocalAngles = new(0, 0, -9);
        return Label(name, x, y, size * 4.6f, size * 1.4f, Lettering.Label with { Size = size }).Holding(line);
    }

    /// <summary>A button in the colour of the money that it takes. Its <see cref="PriceTag"/> shows other prices.</summary>
    public static SceneObject PriceButton(string name, float x, float y, float width, float height, PriceType money, int amount, Action clicked,
        TextStyle? style = null)
    {
        var skin = new Image();
        var price = Price("Price", 0, 4, width - 24, height - 12, style ?? Lettering.Button, money, amount);
        var tag = price.Get<PriceTag>()!;
        tag.Button = skin;
        tag.Show(money, amount);
        return Ui.Box(name, x, y, width, height).With(skin, new Button { Clicked = clicked }).Holding(price);
    }

    /// <summary>A large button that says what it does, and below what that costs.</summary>
    public static SceneObject PayButton(string name, float x, float y, string key, Action clicked, out PriceTag tag)
    {
        const float width = 372, height = 142;
        var skin = new Image();
        var price = Price("Price", 0, -20, width - 60, 54, Lettering.Big, PriceType.coins, 0);
        tag = price.Get<PriceTag>()!;
        tag.Button = skin;
        return Ui.Box(name, x, y, width, height).With(skin, new Button { Clicked = clicked })
            .Holding(Saying("Text", 0, 34, width - 50, 50, Lettering.Button with { Size = 36 }, key), price);
    }

    /// <summary>A card with a picture on a coloured field and a number in its corner; its <see cref="GoodsCell"/> shows goods.</summary>
    public static SceneObject Goods(string name, float x, float y, float size, Sprite? icon = null, int amount = 1, Tone? tone = null)
    {
        var cell = new GoodsCell
        {
            Icon = new Image { TakesTaps = false }, Field = new Image { TakesTaps = false },
            Amount = new Text { Style = Lettering.Count with { Size = size * 0.17f }, AlignX = Align.End, Wraps = false }
        };
        var card = Ui.Box(name, x, y, size, size * 1.06f).With(new Image { Sprite = Skins.Card }, cell).Holding(
            Ui.Stretched("Field", 9, 15, 9, 9).With(cell.Field),
            Picture("Glow", 0, size * 0.05f, size * 0.86f, size * 0.86f, Skins.Glow, new Color(1, 1, 1, 0.45f)),
            Ui.Box("Icon", 0, size * 0.07f, size * 0.64f, size * 0.64f).With(cell.Icon),
            Ui.Box("Amount", 0, -size * 0.35f, size * 0.8f, size * 0.24f).With(cell.Amount));
        cell.Show(icon, amount, tone ?? Tones.Sky);
        return card;
    }

    /// <summary>A bar of which a part is filled. Its <see cref="Gauge"/> glides and writes on it.</summary>
    public static SceneObject ProgressBar(string name, float x, float y, float width, float height, Color juice, float share = 0)
    {
        var fill = Ui.Stretched("Juice").With(new Image { Sprite = Skins.Juice, Color = juice, TakesTaps = false });
        var gauge = new Gauge
        {
            Bar = new Slider { Fill = (RectTransform)fill.Transform, Value = share },
            Label = new Text { Style = Lettering.Small with { Size = height * 0.62f }, Wraps = false }
        };
        return Picture(name, x, y, width, height, Skins.Track).With(gauge.Bar, gauge)
            .Holding(Ui.Stretched("Inner", 4, 5, 4, 5).Holding(fill), Ui.Stretched("Text", 12, 0, 12, 0).With(gauge.Label));
    }

    /// <summary>Time that is left, behind a small clock.</summary>
    public static SceneObject Countdown(string name, float x, float y, float width, float height) =>
        Picture(name, x, y, width, height, Skins.Tag).Holding(
            Picture("Clock", -width / 2 + height * 0.5f, 2, height * 0.72f, height * 0.72f, Icons.Get("clock")),
            Label("Text", height * 0.36f, 2, width - height * 1.3f, height - 8, Lettering.Small with { Size = height * 0.6f }));
}
