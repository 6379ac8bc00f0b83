/*
 * Builds three popups: the new level, the welcome gift and the login gift. Each method makes its
 * tip component first, because the buttons take the tip's methods as their clicks, and hangs it on
 * the root that holds the panel. Where the tip has to change texts, pictures or buttons later, the
 * method stores those controls in its fields. The level popup has two pages under one
 * LevelupPanel.
 */
using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>A new level, and gifts that are made once.</summary>
static partial class Templates
{
    static SceneObject MakeLevelTip()
    {
        const float width = 600, height = 620;
        var tip = new UnlockTip();
        SceneObject number = Label("Level", 0, 4, 150, 110, Lettering.Huge with { Size = 84 }),
            before = Label("Before", -96, 0, 120, 60, Lettering.Big), after = Label("After", 96, 0, 120, 60, Lettering.Big),
            arrow = Picture("Arrow", 0, 0, 46, 46, Icons.Get("arrow"));
        (tip.levelTxt, tip.scoreTxt, tip.scoreNextTxt) = (number.Get<Text>(), before.Get<Text>(), after.Get<Text>());
        // The icon points up by itself; a quarter turn clockwise makes it point from the old score
        // to the next.
        arrow.LocalAngles = new(0, 0, -90);

        var dishes = Engine.Ui.Box("Dishes", 0, -86, 520, 112).With(new RowLayout { Spacing = 12 });
        // Four places without a picture, which the tip can fill by way of its list. They take 4 *
        // 108 + 3 * 12 = 468 of the row's 520.
        for (int i = 0; i < 4; i++)
        {
            var picture = Picture("Icon", 0, 4, 84, 84, null);
            tip.dishes.Add(picture.Get<Image>()!);
            dishes.Holding(Card("Dish", 0, 0, 108, 112).Holding(picture));
        }
        // Next and Ok lie on the same spot, so no more than one of them may be shown at a time.
        tip.level_next = Button("LevelNext", 0, -216, 300, 96, Skins.GreenButton, tip.OnNext, "Level_Next");
        tip.level_ok = Button("LevelOk", 0, -216, 300, 96, Skins.GreenButton, tip.OnClickOk, "Tip_Ok");
        tip.level = Panel("LevelPage", 0, -40, width, height, "Level_Title").Holding(
            Picture("Badge", 0, 150, 200, 200, Skins.Badge).Holding(number),
            Engine.Ui.Box("Step", 0, 14, 400, 64).Holding(before, arrow, after),
            dishes,
            tip.level_next,
            tip.level_ok,
            CloseButton(width, height, tip.OnClose));

        tip.city = new Image { TakesTaps = false };
        var cityPage = Panel("CityPage", 0, -40, width, height, "Level_Title").Holding(
            Postcard("City", 0, 94, 400, tip.city), Saying("Text", 0, -92, 520, 60, Lettering.Head with { Size = 36 }, "Level_City"),
            HeroButton("LevelRun", 0, -206, 330, 112, tip.trackToRun, "Menu_Go"), CloseButton(width, height, tip.OnClose));
        // Splendour goes in first, to lie behind both pages.
        tip.LevelupPanel = Engine.Ui.Stretched("LevelupPanel").Holding(Splendour("Splendour", 0, 60, 1000), cityPage, tip.level);
        return Engine.Ui.Stretched("UnlockTip").With(tip).Holding(tip.LevelupPanel);
    }

    /// <summary>A picture of a street in a white frame, put down carelessly.</summary>
    static SceneObject Postcard(string name, float x, float y, float width, Image street)
    {
        // The shape is height over width: a street 400 wide is about 245 high, in a card of 426 by
        // 279. The picture sits 4 above the middle, which leaves 13 above it and at the sides but
        // 21 below.
        const float shape = 279 / 456f, frame = 26;
        var card = Card(name, x, y, width + frame, width * shape + frame + 8).Holding(
            Engine.Ui.Box("Street", 0, 4, width, width * shape).With(street));
        card.LocalAngles = new(0, 0, 2.5f);
        return card;
    }

    static SceneObject MakeWelcomeGift()
    {
        const float width = 600, height = 560;
        var tip = new OlderUpgradeVersionReward();
        SceneObject[] gifts = [Goods("Gift", -120, 14, 190, Icons.Get("coins"), 6000, Tones.Yellow),
            Goods("Gift", 120, 14, 190, Icons.Get("gem"), 50, Tones.Violet)];
        // Both gifts have the same name, so icon and number are looked up inside each gift. The
        // two lists keep the order of gifts: index 0 is the coins, 1 the gems.
        tip.rewrdIcon = [.. gifts.Select(static gift => gift.Find("Icon")!.Get<Image>()!)];
        tip.rewardNum = [.. gifts.Select(static gift => gift.Find("Amount")!.Get<Text>()!)];
        return Engine.Ui.Stretched("WelcomeGift").With(tip).Holding(
            Splendour("Splendour", 0, 40, 940),
            Panel("Panel", 0, 0, width, height, "Older_Title").Holding(gifts).Holding(
                Saying("Text", 0, 164, 510, 84, Lettering.Head, "Older_Text"),
                HeroButton("WelcomeClaim", 0, -176, 330, 108, tip.ClaimUpVersionReward, "Older_Claim")));
    }

    static SceneObject MakeLoginGift()
    {
        const float width = 560, height = 480;
        var tip = new FBLigionRewardTip();
        // The 10 is only written on the tile: ClainReward gets no amount from here, so check both
        // when the gift changes.
        return Engine.Ui.Stretched("LoginGift").With(tip).Holding(
            Splendour("Splendour", 0, 40, 900),
            Panel("Panel", 0, 0, width, height, "Reward_Title").Holding(
                Goods("Gift", 0, 56, 200, Icons.Get("gem"), 10, Tones.Violet),
                HeroButton("LoginClaim", 0, -140, 320, 108, tip.ClainReward, "Older_Claim")));
    }
}
