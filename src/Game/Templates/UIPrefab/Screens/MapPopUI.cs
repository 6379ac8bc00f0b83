using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The map itself fills the picture, so its buttons stand on it like signs.</summary>
partial class MapPopUI
{
    const int Rooms = 5;

    [Template("UIPrefab/Screens/MapPopUI")]
    static SceneObject Make()
    {
        var screen = new MapPopUI();
        screen.roomPanel = Ui.Stretched("Rooms");
        screen.curMapRoomItems = [.. Enumerable.Range(1, Rooms).Select(screen.RoomButton)];
        foreach (var item in screen.curMapRoomItems) screen.roomPanel.Holding(item.Object);
        screen.clickLeft = SideArrow("last", -318, 40, screen.OnClickLeft);
        screen.clickRight = SideArrow("next", 318, 40, screen.OnClickRight);
        var bricks = Counter("Bricks", 258, 490, 172, "BuildIngredient");
        screen.buildIngredientTxt = bricks.Find("Amount")!.Get<Text>()!;
        screen.dinnerButton = Feature("DinnerBtn", 0, -420, Tones.Orange, "pot", "Map_Table", screen.OnDinner);
        var mask = Shade("Mask", 0.45f);
        screen.ToturialMask = mask.Get<Image>()!;
        return Screen(screen, screen.MakeCloud(), mask, screen.roomPanel, screen.MakeGoal(), bricks, screen.clickLeft, screen.clickRight,
            screen.dinnerButton);
    }

    /// <summary>A price on a sign, with the finished steps above it.</summary>
    MapRoomItem RoomButton(int room)
    {
        const float width = 152, height = 66;
        var item = new MapRoomItem();
        var sign = PriceButton("Room" + room, 0, 0, width, height, PriceType.coins, 0, () => UpdateRoom(room)).With(item, new Appears { From = 0.3f });
        var bar = ProgressBar("Progress", 0, height / 2 + 8, width - 30, 24, "8CE05A");
        (item.room_Price, item.room_progress, item.redPoint) = (sign.Find("Price")!.Get<PriceTag>()!, bar.Get<Gauge>()!, RedDot("Dot", width / 2 - 6, height / 2 + 6));
        sign.Holding(bar, item.redPoint);
        return item;
    }

    /// <summary>The city, how much of it stands, and who waits at the end.</summary>
    SceneObject MakeGoal()
    {
        const float width = 420, height = 84;
        SceneObject name = Saying("City", 44, 17, width - 120, 40, Lettering.Button, ""), bar = ProgressBar("Progress", 44, -20, width - 124, 30, "FFB02E"),
            prize = Picture("Prize", 0, 4, 74, 74, null), caption = Saying("Name", 0, -44, 130, 26, Lettering.Small, "");
        (cityNameLocal, buildProgress) = (name.Get<LanguageLocal>()!, bar.Get<Gauge>()!);
        (buildCompleteCharImg, unlockCharLocal) = (prize.Get<Image>()!, caption.Get<LanguageLocal>()!);
        roleLock = Picture("Lock", 34, -24, 34, 34, Icons.Get("lock"));
        roleComplete = Picture("Done", 34, -24, 40, 40, Icons.Get("check"));
        return Picture("Goal", -128, 490, width, height, Skins.Counter).Holding(name, bar,
            Picture("Round", -width / 2 + 46, 0, 96, 96, Skins.Rounds[Tones.Violet]).Holding(prize, roleLock, roleComplete, caption));
    }

    SceneObject MakeCloud()
    {
        var tip = Saying("Tips", 0, 0, 460, 120, Lettering.Big, "");
        cloudLocal = tip.Get<LanguageLocal>()!;
        return cloudObj = Ui.Stretched("Cloud").Holding(tip);
    }
}
