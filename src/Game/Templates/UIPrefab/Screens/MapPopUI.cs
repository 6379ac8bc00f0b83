using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The map itself fills the picture, so its buttons stand on it like signs.</summary>
partial class MapPopUI
{
    const int Rooms = 5;
    const float GoalY = 510;

    [Template("UIPrefab/Screens/MapPopUI")]
    static SceneObject Make()
    {
        var screen = new MapPopUI();
        screen.roomPanel = Ui.Stretched("Rooms");
        screen.curMapRoomItems = [.. Enumerable.Range(1, Rooms).Select(screen.RoomButton)];
        foreach (var item in screen.curMapRoomItems) screen.roomPanel.Holding(item.Object);
        screen.clickLeft = SideArrow("last", -318, 40, screen.OnClickLeft);
        screen.clickRight = SideArrow("next", 318, 40, screen.OnClickRight);
        var bricks = Counter("Bricks", 244, GoalY, 156, "BuildIngredient");
        screen.buildIngredientTxt = bricks.Find("Amount")!.Get<Text>()!;
        screen.dinnerButton = Feature("DinnerBtn", 0, -420, Tones.Orange, "pot", "Map_Table", screen.OnDinner);
        var mask = Shade("Mask", 0.45f);
        screen.ToturialMask = mask.Get<Image>()!;
        screen.speech = Picture("Speech", 0, 0, 234, 94, Skins.Speech).With(new CanvasGroup(), new Appears { From = 0.2f })
            .Holding(Saying("Text", 0, 10, 204, 56, Lettering.Body with { Size = 24, Light = false }, ""));
        screen.speech.LocalScale = Vector3.One;
        screen.confetti = Confetti(speed: 900, burst: 90, emission: 0, gravity: 420);
        screen.confetti.PlaysOnEnable = false;
        return Screen(screen, Hidden(screen.speech), screen.MakeCloud(), mask, screen.roomPanel, screen.MakeGoal(), bricks,
            screen.clickLeft, screen.clickRight, screen.dinnerButton, Ui.Box("Confetti", 0, 420, 500, 20).With(screen.confetti));
    }

    /// <summary>A price on a sign, with the finished steps above it.</summary>
    MapRoomItem RoomButton(int room)
    {
        const float width = 166, height = 66;
        var item = new MapRoomItem();
        var sign = PriceButton("Room" + room, 0, 0, width, height, PriceType.coins, 0, () => UpdateRoom(room))
            .With(item, new Appears { From = 0.3f });
        var bar = ProgressBar("Progress", 0, height / 2 + 8, width - 30, 24, "8CE05A");
        (item.room_Price, item.room_progress) = (sign.Find("Price")!.Get<PriceTag>()!, bar.Get<Gauge>()!);
        item.redPoint = RedDot("Dot", width / 2 - 6, height / 2 + 6);
        sign.Holding(bar, item.redPoint);
        return item;
    }

    /// <summary>The city, how much of it stands, and who waits at the end. It keeps to the street, so that no roof is covered.</summary>
    SceneObject MakeGoal()
    {
        const float width = 370, height = 76, right = 38;
        SceneObject name = Saying("City", right, NamePlace, width - 110, 36, Lettering.Count, ""),
            bar = ProgressBar("Progress", right, -18, width - 116, 26, "FFB02E"),
            prize = Picture("Prize", 0, 4, 70, 70, null),
            caption = Saying("Name", 0, -42, 130, 26, Lettering.Small, "");
        (cityNameLocal, buildProgress) = (name.Get<LanguageLocal>()!, bar.Get<Gauge>()!);
        (buildCompleteCharImg, unlockCharLocal) = (prize.Get<Image>()!, caption.Get<LanguageLocal>()!);
        prizeCard = Picture("Card", 0, 2, 54, 70, Skins.Card);
        prizeCard.LocalAngles = new(0, 0, 8);
        roleLock = Picture("Lock", 32, -20, 32, 32, Icons.Get("lock"));
        roleComplete = Picture("Done", 32, -22, 40, 40, Icons.Get("check"));
        return goal = Picture("Goal", -42, GoalY, width, height, Skins.Counter).Holding(name, bar,
            Picture("Round", -width / 2 + 40, 0, 92, 92, Skins.Rounds[Tones.Violet]).Holding(prizeCard, prize, roleLock, roleComplete, caption));
    }

    /// <summary>Lies on the clouds over a city that is not open yet.</summary>
    SceneObject MakeCloud()
    {
        var tip = Saying("Tips", 0, -24, 420, 110, Lettering.Big, "");
        cloudLocal = tip.Get<LanguageLocal>()!;
        return cloudObj = Ui.Box("Cloud", 0, 60, 480, 300).With(new CanvasGroup(), new Appears { Delay = 0.3f })
            .Holding(Picture("Lock", 0, 84, 110, 110, Icons.Get("lock")), tip);
    }
}
