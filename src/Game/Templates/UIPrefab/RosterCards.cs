using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>Cards with somebody's face, and how many of them there are: in the row of all looks, and beside a price.</summary>
static class RosterCards
{
    public const float Width = 104, Height = 118;

    public static SceneObject Make(CharacterCardItem item, Action? clicked = null)
    {
        SceneObject count = Label("Count", 0, 0, Width - 14, 22, Lettering.Small with { Size = 18 }),
            level = Label("Level", 0, 1, 30, 26, Lettering.Small),
            juice = Ui.Stretched("Juice").With(item.symbolSliderFillImage = new Image { Sprite = Skins.Juice, TakesTaps = false });
        (item.characterSymbolSliderNum, item.characterLV) = (count.Get<Text>()!, level.Get<Text>()!);
        item.characterSymbolSlider = new Slider { Fill = (RectTransform)juice.Transform };
        var bar = Picture("Cards", 0, -46, Width - 8, 24, Skins.Track).With(item.characterSymbolSlider)
            .Holding(Ui.Stretched("Inner", 3, 4, 3, 4).Holding(juice), count);
        item.head = new Image { TakesTaps = false };
        item.floorImage = new Image { TakesTaps = false };
        item.shownTip = Ui.Stretched("Shown", -3, -3, -3, -3).With(new Image { Sprite = Skins.Focus, TakesTaps = false });
        item.selectedTip = Picture("Chosen", 34, 38, 34, 34, Icons.Get("check"));
        var name = Label("Name", 0, -13, Width - 8, 42, Lettering.Small with { Size = 20, LineHeight = 0.95f });
        item.characterName = name.Get<Text>()!;
        item.characterName.AlignY = Align.End;
        item.levelBadge = Picture("Badge", -34, 36, 36, 36, Skins.Badge).Holding(level);
        item.lockObj = Picture("Lock", -34, 36, 32, 32, Icons.Get("lock"));
        item.maxLevelObj = Picture("Max", 0, -44, 34, 34, Icons.Get("crown"));
        item.upLevelObj = Picture("Ready", 40, 10, 28, 28, Icons.Get("plus")).With(new Breathes { Depth = 0.12f, Speed = 7 });
        return Ui.Box("Card", 0, 0, Width, Height)
            .With(new Image { Sprite = Skins.Card }, item, new Button { Clicked = clicked ?? item.OnClickUnShowHeadIcon })
            .Holding(Ui.Stretched("Field", 7, 12, 7, 7).With(item.floorImage), Ui.Box("Head", 0, 24, 64, 64).With(item.head),
                name, item.levelBadge, item.lockObj, item.selectedTip, bar, item.maxLevelObj, item.upLevelObj, item.shownTip);
    }

    /// <summary>For whoever is sold although his cards would do.</summary>
    public static SceneObject Sign(float x, float y, out EnoughCards sign)
    {
        const float size = 1.15f, words = 146;
        sign = new EnoughCards { Card = new() };
        var card = Make(sign.Card, sign.Open).With(new Breathes { Depth = 0.02f });
        var tag = Picture("Tag", 0, Height / 2 + 12, words, 56, Skins.Tag).Holding(Saying("Text", 0, 2, words - 14, 50, Lettering.Small, "Card_Unlock"));
        tag.LocalAngles = new(0, 0, -4);
        var place = Hidden(Ui.Box("EnoughCards", x, y, Width, Height).With(sign, new Appears { From = 0.3f }).Holding(card, tag));
        place.LocalScale = new(size);
        return place;
    }
}
