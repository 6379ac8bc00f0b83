using static LarderLane.Widgets;

namespace LarderLane;

static class NewLevelTip
{
    internal static SceneObject Make()
    {
        const float width = 600, height = 620;
        var tip = new UnlockTip { mode = TipMode.UnlockTip };
        SceneObject number = Label("Level", 0, 4, 150, 110, Lettering.Huge with { Size = 84 }),
            before = Label("Before", -96, 0, 120, 60, Lettering.Big), after = Label("After", 96, 0, 120, 60, Lettering.Big),
            arrow = Picture("Arrow", 0, 0, 46, 46, Icons.Get("arrow"));
        (tip.levelTxt, tip.scoreTxt, tip.scoreNextTxt) = (number.Get<Text>(), before.Get<Text>(), after.Get<Text>());
        arrow.LocalAngles = new(0, 0, -90);

        var dishes = Ui.Box("Dishes", 0, 0, 520, 112).With(new RowLayout { Spacing = 12 });
        for (int i = 0; i < 4; i++)
        {
            var picture = Picture("Icon", 0, 4, 84, 84, null);
            tip.dishes.Add(picture.Get<Image>()!);
            dishes.Holding(Card("Dish", 0, 0, 108, 112).Holding(picture));
        }
        tip.level_next = MainButton("LevelNext", 0, -210, 320, tip.OnNext, "Level_Next");
        tip.level_ok = MainButton("LevelOk", 0, -210, 320, tip.OnClickOk, "Tip_Ok");
        tip.level = Panel("LevelPage", 0, -40, width, height, "Level_Title").Holding(
            Ui.Box("News", 0, 54, 520, 400).With(new ColumnLayout { Spacing = 6 }).Holding(
                Picture("Badge", 0, 0, 170, 170, Skins.Badge).Holding(number), Ui.Box("Step", 0, 0, 400, 64).Holding(before, arrow, after), dishes),
            tip.level_next,
            tip.level_ok,
            CloseButton(width, height, tip.OnClose));

        tip.city = new Image { TakesTaps = false };
        var cityPage = Panel("CityPage", 0, -40, width, height, "Level_Title").Holding(
            Postcard("City", 0, 94, 400, tip.city), Saying("Text", 0, -92, 520, 60, Lettering.Head with { Size = 36 }, "Level_City"),
            MainButton("LevelRun", 0, -210, 320, tip.trackToRun, "Menu_Go"), CloseButton(width, height, tip.OnClose));
        tip.LevelupPanel = Ui.Stretched("LevelupPanel").Holding(Splendour("Splendour", 0, 60, 1000), cityPage, tip.level);
        return Ui.Stretched("UnlockTip").With(tip).Holding(tip.LevelupPanel);
    }
}
