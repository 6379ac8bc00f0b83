using static LarderLane.Widgets;

namespace LarderLane;

// How the table looks: the guest and his plates fill the upper half, and below them lie two cards with what could be cooked.
partial class DinnerScreen
{
    const float CardWidth = 350, CardHeight = 296, CardsY = -346, Side = 300, SideY = 452;

    [Template("UIPrefab/Screens/DinnerScreen")]
    static SceneObject Make()
    {
        var screen = new DinnerScreen();
        var table = Ui.Stretched("Table");
        screen.tableRTrans = (RectTransform)table.Transform;
        screen.plate = new();
        screen.glodPlatectl = new();
        var mouth = MakeMouth();
        table.Holding(
            mouth,
            MakePlate(screen, screen.plate, "NormalPlate", mouth, false),
            MakePlate(screen, screen.glodPlatectl, "GoldPlate", mouth, true),
            MakeFlight(screen));
        screen.room = DiningRoom.Make(screen.plate, screen.glodPlatectl);
        foreach (var plate in screen.Plates) (plate.foodDragger!.dish, plate.dish!.dragger) = (plate.dish, plate.foodDragger);
        screen.room.mouthRTrans = (RectTransform)mouth.Transform;
        foreach (var guest in screen.room.charList)
            (guest.eatingEffect, guest.loveEffect, guest.heatEffect) = (Effect("Crumbs"), Effect("Hearts"), Effect("Heat"));

        screen.recipeBtn = Feature("RecipeBtn", Side, SideY, Tones.Berry, "book", "Dinner_Recipes", screen.OnOpenRecipe);
        screen.RecipeRedPoint = screen.recipeBtn.Find("Dot");
        var bag = Feature("BagBtn", Side, SideY - 132, Tones.Leaf, "basket", "Dinner_Bag", screen.OnOpenBag);
        screen.BagPostion = bag.Transform;
        // a hand may be at the cards already
        screen.recipeGuide = Picture("recipeGuide", Side - 4, SideY - 12, 116, 146, Skins.Focus).With(new Breathes { Depth = 0.05f, Speed = 7 });

        screen.DinnerMissionTabel = new()
        {
            dinnerMissionItems = [new() { curMissionItem = DinnerMissionController.LeftCard }, new() { curMissionItem = DinnerMissionController.RightCard }],
        };
        var cards = Ui.Box("Cards", 0, CardsY, 720, CardHeight).With(screen.DinnerMissionTabel).Holding(
            MakeMission(screen, screen.DinnerMissionTabel.dinnerMissionItems[0], -178),
            MakeMission(screen, screen.DinnerMissionTabel.dinnerMissionItems[1], 178));
        screen.TutorialMission = new();
        var first = Ui.Box("FirstDish", 0, CardsY, CardWidth, CardHeight);
        FillCard(first, screen.TutorialMission, screen.TutorialMission.OnClickMakeFood);
        first.With(screen.TutorialMission).Active = false;
        screen.turialTipPos = screen.TutorialMission.makeBtn.Transform;

        screen.ui_Ani = new StateAnimator
        {
            RealTime = true,
            States = [new("Rest"), new("Dine_Open",
                new Clip("Dine_Open", 0.5f, WrapMode.Hold).Move("Cards", Easing.OutBack, (0, new(0, CardsY - 420, 0)), (0.45f, new(0, CardsY, 0))))],
        };
        screen.eatTip = Bubble("EatTip", 0, 444, "Dinner_EatFirst");
        screen.clickPlateTip = Bubble("PlateTip", 0, 444, "Text_CookTip_1");
        screen.notEnoughtIngredientTipPos = Ui.Box("BubblePlace", -Side + 10, 150, 10, 10);
        screen.notEnoughtIngredientTip = Ui.Box("LackBubble", -220, 200, 124, 124)
            .With(new Image { Sprite = Skins.Bubble }, new Button { Clicked = screen.OnClickIngredientTip, Give = 0.15f })
            .Holding(Picture("Icon", 0, 6, 74, 74, Icons.Get("basket")), Picture("Video", 34, -34, 46, 46, Icons.Get("video")));
        screen.notEnoughtIngredientTip.Active = false;
        var face = Ui.Box("Face", 0, 200, 250, 300)
            .With(new SupplyColliderTrigger { dragged = (RectTransform)screen.notEnoughtIngredientTip.Transform });
        screen.recipeMask = Hidden(Shade("RecipeMask", 0.4f));

        var whole = Screen(screen, cards, first, screen.recipeMask, bag, screen.recipeBtn, screen.recipeGuide, face,
            screen.notEnoughtIngredientTipPos, screen.notEnoughtIngredientTip, screen.eatTip, screen.clickPlateTip, table, screen.room.Object)
            .With(screen.ui_Ani);
        LeaveButton(screen, screen.OnClose);
        return whole;

        InterfaceParticles Effect(string name) => mouth.Find(name)!.Get<InterfaceParticles>()!;
    }

    /// <summary>What the guest says, or the cook.</summary>
    static SceneObject Bubble(string name, float x, float y, string key) =>
        Hidden(Picture(name, x, y, 470, 104, Skins.Card).With(new CanvasGroup(), new Appears())
            .Holding(Saying("Text", 0, 4, 420, 76, Lettering.Head, key)));

    /// <summary>It lies on the guest's mouth, wherever that is, and reaches up to his eyes: what is dropped here is eaten.</summary>
    static SceneObject MakeMouth()
    {
        var crumbs = new InterfaceParticles
        {
            Sprites = [Skins.Disc], Colors = ["F2C078", "D98A3E", "FFE3AE", "8BC34A", "E5533D"], PlaysOnEnable = false, Loops = false,
            Duration = 1.6f, Burst = 16, Emission = 12, Life = (0.5f, 0.9f), Speed = (120, 380), Size = (8, 20), Gravity = 1100,
            Spread = 80, Growth = (1, 0.6f),
        };
        var hearts = new InterfaceParticles
        {
            Sprites = [Icons.Get("heart")!], PlaysOnEnable = false, Loops = false, Duration = 1.8f, Burst = 3, Emission = 5, Life = (1.1f, 1.8f),
            Speed = (110, 210), Size = (34, 66), Spread = 50, Turn = (-14, 14), Spin = (-12, 12), Growth = (0.5f, 1), Drag = 0.6f,
        };
        var heat = new InterfaceParticles
        {
            Sprites = [Skins.Glow], Colors = ["FF7A1C", "FFC83D", "FF4B1F", "FFE98A", "FFF6D0"], PlaysOnEnable = false, Loops = false,
            Duration = 1.7f, Emission = 90, Most = 80, Life = (0.3f, 0.55f), Speed = (260, 560), Size = (70, 120), Spread = 13,
            Direction = 180, Growth = (0.45f, 1),
        };
        const float height = 280, below = 100, lips = below - height / 2;
        var mouth = Ui.Box("Mouth", 0, 0, 260, height).Holding(Ui.Box("Crumbs", 0, lips, 40, 10).With(crumbs),
            Ui.Box("Hearts", 0, lips + 90, 220, 40).With(hearts), Ui.Box("Heat", 0, lips, 20, 10).With(heat));
        ((RectTransform)mouth.Transform).Pivot = new(0.5f, below / height);
        return mouth;
    }

    /// <summary>What belongs to a plate lies over it: the dish to drag, the way to order, and the ways to be ready sooner.</summary>
    static SceneObject MakePlate(DinnerScreen screen, ServingPlate plate, string name, SceneObject mouth, bool gold)
    {
        plate.foodImg = new Image { Alpha = 0 };                // the dish itself is a body; this is where fingers touch it
        plate.foodDragger = new() { IsGoldPlate = gold, mouthRTrans = (RectTransform)mouth.Transform };
        var food = Ui.Box("Food", 0, 0, 220, 190).With(plate.foodImg, plate.foodDragger);
        plate.foodDragger.foodTrans = food.Transform;
        plate.eatTipAnim = new StateAnimator
        {
            States = [new("EatTipAnim", new Clip("EatTipAnim", 1.8f, WrapMode.Loop)
                .Move("Hand", (0, default), (0.3f, default), (1.3f, new(gold ? -170 : 150, 250, 0)), (1.8f, new(gold ? -170 : 150, 250, 0)))
                .Animate<Image>("Hand", static hand => hand.Alpha, static (hand, alpha) => hand.Alpha = alpha, Easing.Smooth,
                    (0, 0), (0.25f, 1), (1.4f, 1), (1.7f, 0)))],
        };
        var hint = Ui.Box("EatTip", 26, -50, 10, 10).With(plate.eatTipAnim).Holding(Picture("Hand", 0, 0, 110, 110, Icons.Get("HandPress")));
        plate.orderBtn = RoundButton("OrderBtn", 0, 0, 92, Tones.Leaf, Icons.Get("plus"), () => screen.OrderFor(gold))
            .With(new Breathes { Depth = 0.05f });
        plate.cookingTime = new Text { Style = Lettering.Count, Wraps = false };
        var gems = PriceButton("GemFinish", -54, -6, 120, 74, PriceType.gems, 2, plate.OnGemFinish);
        plate.speedupPrice = gems.GetInChildren<PriceTag>();
        plate.eatBtn = Hidden(Ui.Box("Finish", 0, 0, 240, 200).Holding(
            Picture("Time", 0, 64, 170, 50, Skins.Pill).Holding(Ui.Stretched("Text").With(plate.cookingTime)),
            gems, Button("VideoFinish", 62, -6, 104, 74, Skins.BlueButton, plate.OnVideoFinish, "", Icons.Get("video")).ForVideo()));
        var tap = Ui.Box("Tap", 0, 0, 250, 200).With(new Image(), new Button { Clicked = screen.OnClickPlate, Give = 0, Sound = "" });
        return Ui.Box(name, 0, 0, 250, 200).With(plate).Holding(tap, food, hint, plate.orderBtn, plate.eatBtn);
    }

    static SceneObject MakeFlight(DinnerScreen screen)
    {
        screen.flyX = new Curve((0, 0), (0.3f, 1), (0.7f, -1), (1, 0));
        screen.flyY = new Curve((0, 0), (0.7f, 1.25f), (1, 1));
        var icons = Ui.Box("Flight", 0, 0, 10, 10);
        screen.flyFood = Four();
        screen.flyGoldFood = Four();
        return icons;

        Image[] Four() => [.. Enumerable.Range(0, 4).Select(_ =>
        {
            var icon = new Image { TakesTaps = false };
            icons.Holding(Hidden(Ui.Box("Ingredient", 0, 0, 84, 84).With(icon)));
            return icon;
        })];
    }

    // ---- cards

    static SceneObject MakeMission(DinnerScreen screen, DinnerMissionItem mission, float x)
    {
        var card = Ui.Box("Card", 0, 0, CardWidth, CardHeight);
        FillCard(card, mission, mission.OnClickMakeFood);
        card.With(mission, new CanvasGroup());
        for (int i = 0; i < mission.slots.Length; i++)
        {
            int slot = i;
            (mission.slots[i].Field.TakesTaps, mission.slots[i].More) = (true, new Button { Clicked = () => mission.OnClickIngredientAdd(slot) });
            mission.slots[i].Object.Add(mission.slots[i].More!);
        }
        mission.foodInfo.Holding(Ui.Box("Recipe", -104, 82, 116, 104)
            .With(new Image { Alpha = 0 }, new Button { Clicked = mission.OnClickFoodIcon }));
        mission.makeBtnGrey = Button("Missing", -34, -100, 236, 76, Skins.GreyButton, mission.OnClickMakeFood, "Dinner_Missing");
        mission.refreshBtn = RoundButton("Refresh", 126, -98, 68, Tones.Sky, Icons.Get("refresh"), mission.ShowRefreshTip);
        mission.canCookCompleteTip = Tick("Ready", -148, 124, 42);
        mission.nextTime = new Text { Style = Lettering.Big, Wraps = false };
        var gems = PriceButton("SkipForGems", -72, -88, 140, 78, PriceType.gems, 1, mission.OnClickGemSkipWaiting);
        mission.gemRefreshTimeTxt = gems.GetInChildren<PriceTag>()!;
        mission.toNextMission = Hidden(Ui.Stretched("Wait").Holding(
            Picture("Clock", 0, 88, 76, 76, Icons.Get("clock")), Saying("Text", 0, 32, 300, 34, Lettering.Head with { Size = 24 }, "Dinner_Next"),
            Ui.Box("Time", 0, -6, 260, 46).With(mission.nextTime), gems,
            Button("SkipForVideo", 78, -88, 120, 78, Skins.BlueButton, mission.OnVideoFinish, "", Icons.Get("video")).ForVideo()));
        mission.cookGuider = Hidden(TappingHand("CookHand", 44, -92));
        mission.cookGuider.LocalScale = new(0.8f);
        card.Holding(mission.makeBtnGrey, mission.refreshBtn, mission.canCookCompleteTip, mission.toNextMission, mission.cookGuider);
        if (x < 0) card.With(screen.mission1TwScale = new Tweener
        {
            What = Tweener.Kind.Scale, From = Vector3.One, To = new(1.07f), Seconds = 0.18f, PlaysOnEnable = false
        });
        return Ui.Box(x < 0 ? "Left" : "Right", x, 0, CardWidth, CardHeight).Holding(Ui.Box("Slide", 0, 0, CardWidth, CardHeight).Holding(card));
    }

    static void FillCard(SceneObject card, DishCard dish, Action cook)
    {
        dish.foodIcon = new Image { TakesTaps = false };
        dish.foodName = new();
        dish.rewardExp = new Text { Style = Lettering.Count, Wraps = false, AlignX = Align.Start };
        dish.rewardExpAddNum = new Text { Style = Lettering.Small, Wraps = false, AlignX = Align.Start };
        var price = PriceButton("Cook", -34, -100, 236, 76, PriceType.coins, 20, cook);
        dish.rewardCoins = price.GetInChildren<PriceTag>()!;
        dish.makeBtn = price;
        dish.newFoodTip = Tag("New", 118, 136, 92, "Dinner_New");
        dish.slots = new IngredientSlot[4];
        var slots = Ui.Box("Ingredients", 0, -14, CardWidth - 32, 78).With(new RowLayout { Spacing = 6 });
        for (int i = 0; i < dish.slots.Length; i++)
        {
            var slot = dish.slots[i] = new()
            {
                Icon = new Image { TakesTaps = false }, Field = new Image { TakesTaps = false },
                Amount = new Text { Style = Lettering.Small with { Size = 22 }, Wraps = false },
                Plus = i == 0 ? null : Picture("Plus", -40, 4, 26, 26, Icons.Get("plus")), Nothing = Picture("Nothing", 0, 2, 24, 10, Skins.Juice, "D9B88C"),
            };
            slots.Holding(Ui.Box("Ingredient", 0, 0, 74, 78).With(slot.Field, slot).Holding(
                Ui.Box("Icon", 0, 9, 48, 48).With(slot.Icon), Ui.Box("Amount", 0, -24, 70, 24).With(slot.Amount), slot.Nothing!));
            if (slot.Plus != null) slot.Object.Holding(slot.Plus);
        }
        dish.foodInfo = Ui.Stretched("Info").Holding(
            Picture("Field", -104, 82, 112, 100, Skins.Wells[Tones.Orange]),
            Ui.Box("Icon", -104, 84, 104, 104).With(dish.foodIcon),
            Ui.Box("Name", 62, 100, 196, 60).With(new Text { Style = Lettering.Head with { Size = 25 }, AlignX = Align.Start }, dish.foodName),
            Picture("Star", -16, 52, 40, 40, Icons.Get("Experience")), Ui.Box("Exp", 54, 52, 90, 36).With(dish.rewardExp),
            Ui.Box("Bonus", 102, 52, 70, 30).With(dish.rewardExpAddNum), slots, dish.newFoodTip);
        card.With(new Image { Sprite = Skins.Card }).Holding(dish.foodInfo, price);
    }
}
