using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>Slides in from below, under the runner's feet: a button for a flight, or a card with flight and sprint.</summary>
static class HeadStartPanel
{
    const float Width = 500, Height = 156, Place = 104, Away = -200, Aside = -74;       // room for the helmet

    public static SceneObject Make()
    {
        var offer = new SlideinPowerupButton();
        SceneObject free = Pay("Free", Skins.GreenButton, () => offer.flyByfree(false), null, "SaveMe_Free"),
            coin = Pay("Coin", Skins.YellowButton, offer.flyByCoin, "coin", "500"),
            gem = Pay("Gem", Skins.YellowButton, offer.FastGoByGem, "gem", "5"),
            video = Pay("Video", Skins.VioletButton, offer.FastGoByVideo, "video", "").ForVideo("Video_HeadFly_Show");
        (offer.otherButtons_Free, offer.otherButtons_Coin, offer.otherButtons_Gem, offer.otherButtons_Video) =
            (free.Get<Button>()!, coin.Get<Button>()!, gem.Get<Button>()!, video.Get<Button>()!);

        var panel = Ui.Box("Panel", Aside, Away, Width, Height).With(new Image { Sprite = Skins.Plate, TakesTaps = false }, new StateAnimator
        {
            States =
            [
                new("Rest", Slide(Easing.Linear, Away, Away)), new("UIpowerUpHelp", Slide(Easing.OutBack, Away, Place)),
                new("uipowerupHelp_exit", Slide(Easing.InCubic, Place, Away)),
            ],
        }).Holding(
            Ui.Box("BtnGroup", 0, 0, Width, Height).With(new RowLayout { AlignX = Align.Center, AlignY = Align.Center, Spacing = 12 }).Holding(
                Offered("Powerup1", "Jetpack", Key.Number1, null, free, coin),
                Offered("HalfBestScore", "HeadStart", Key.Number2, Ui.Box("HalfBestScore", 46, 34, 130, 48)
                    .Holding(Label("ScoreNum", 0, 0, 130, 48, Lettering.Big)), gem, video)),
            Picture("Image", 0, 0, 4, 104, Skins.Soft, "FFFFFF50"),
            MakeOffer(offer));
        return Ui.At(new(0.5f, 0), "HeadStartPanel", 0, 0, 0, 0).With(new SlideinPowerupHelper { powerupButtons = [offer] }).Holding(panel);
    }

    static Clip Slide(Func<float, float> easing, float from, float to) =>
        new Clip("", 0.35f, WrapMode.Hold).Move("", easing, (0, new(Aside, from, 0)), (0.35f, new(Aside, to, 0)));

    /// <summary>One of the two: its picture, what it is worth, its key, and the ways to pay.</summary>
    static SceneObject Offered(string name, string icon, Key key, SceneObject? worth, SceneObject first, SceneObject second)
    {
        first.With(new AnswersKeys { Keys = [key] });
        second.With(new AnswersKeys { Keys = [key] });
        var offered = Ui.Box(name, 0, 0, 232, 136).Holding(Picture("Icon", -68, 4, 96, 96, Icons.Get(icon)), first, second, KeyCap(-96, 44, key));
        return worth == null ? offered : offered.Holding(worth);
    }

    static SceneObject Pay(string name, Sprite skin, Action clicked, string? icon, string words)
    {
        bool isPrice = words != "" && char.IsDigit(words[0]);
        var button = Button(name, 46, -26, 142, 66, skin, clicked, isPrice ? "" : words, icon == null || isPrice ? null : Icons.Get(icon));
        if (isPrice) button.Holding(Picture("Icon", -36, 3, 42, 42, Icons.Get(icon!)), Label("Amount", 22, 4, 70, 40, Lettering.Button, words));
        return button;
    }

    /// <summary>The plain button for a flight, with the seconds that it stays.</summary>
    static SceneObject MakeOffer(SlideinPowerupButton offer)
    {
        const float size = 124;
        var ring = Picture("Time", 0, 0, size + 26, size + 26, Skins.Ring, "6CCB4B");
        offer.timecountBg = ring.Get<Image>()!;
        offer.timecountBg.Fill = FillMode.Radial;
        var button = Ui.Box("Offer", -Aside, 0, size, size).With(new Image { Sprite = Skins.Rounds[Tones.Yellow] }, new Button { GreysOut = false }, offer,
            new AnswersKeys { Keys = [Key.Number1] }).Holding(
                ring,
                Ui.Box("Face", 0, 0, size, size).Holding(Picture("Icon", 0, 6, 78, 78, Icons.Get("Jetpack")), KeyCap(-46, 46, Key.Number1),
                    Picture("Words", 0, -52, 118, 42, Skins.Pill).Holding(Saying("Text", 0, 1, 100, 34, Lettering.Label, "SaveMe_Free"))));
        button.Active = false;
        return button;
    }

    internal static SceneObject KeyCap(float x, float y, Key key) => Picture("Key", x, y, 46, 46, Skins.Card)
        .Holding(Label("Name", 0, 3, 36, 34, Lettering.Head with { Size = 26 }, $"{(char)key}"));
}
