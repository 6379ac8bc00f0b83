using static LarderLane.Widgets;

namespace LarderLane;

partial class CharacterScreen
{
    /// <summary>Chances stand to the left and right of his face.</summary>
    const float ChancesY = 412;

    const float Side = 302, WaysY = -30, SkillsY = -138, SkillWidth = 342, SkillHeight = 94, HeadsY = -331, RosterY = -434;

    [Template("UIPrefab/Screens/CharacterScreen")]
    static SceneObject Make()
    {
        var screen = new CharacterScreen();
        var name = Ribbon("Name", 0, 492, 560, 92, "");
        name.Find("Text")!.Get<LanguageLocal>()!.Enabled = false;
        screen.characterName = name.GetInChildren<Text>()!;
        screen.maskGo = Picture("Lock", -264, 14, 60, 60, Icons.Get("lock"));
        name.Holding(screen.maskGo);

        var stage = Ui.Box("Stage", 0, 60, Canvas.Width, 860).With(new Image(), new DragImage { Swiped = screen.OnArrowClick });
        screen.TryPlayBtn = Hidden(Button("TryPlayBtn", 252, ChancesY, 156, 62, Skins.BlueButton, screen.TestPlay, "Menu_Try",
            Icons.Get("video"), Lettering.Label).ForVideo());
        var ability = Saying("Text", 26, 2, 196, 56, Lettering.Small, "");
        screen.abilitytext = ability.Get<Text>()!;
        screen.Save = Picture("Save", -206, ChancesY, 274, 62, Skins.Plate).Holding(Picture("Heart", -106, 2, 50, 50, Icons.Get("heart")), ability);

        screen.skillCell =
        [
            Skill(0, AttributeType.FlyPack, "Jetpack"), Skill(1, AttributeType.CoinMagnet, "Magnet"),
            Skill(2, AttributeType.DoubleCoins, "DoubleCoins"),
            Skill(3, AttributeType.DoubleMulti, "ScoreMultiplier"),
        ];
        screen.tipPanel = screen.skillCell[0].UpLevelButton.Transform;
        screen.tutorialMask = Hidden(Shade("TutorialMask", 0.5f));
        screen.tutorialMask2 = Hidden(Guard("TutorialMask2"));
        var whole = Screen(screen, stage, name, screen.Save, screen.TryPlayBtn,
            MakeWays(screen).Following(-0.5f),
            MakeRoster(screen).Following(-1), MakeHeads(screen).Following(-1),
            Ui.Box("Skills", 0, 0, 0, 0).Holding([.. screen.skillCell[1..].Select(static cell => cell.Object)]).Following(-1),
            screen.tutorialMask2, screen.tutorialMask, screen.skillCell[0].Object.Following(-1));
        LeaveButton(screen, screen.OnClose);
        return whole;
    }

    // ---- the ways to have him

    static SceneObject MakeWays(CharacterScreen screen)
    {
        screen.selectBtn = MainButton("Select", 0, 0, 400, screen.OnSelectCharacter, "Look_Choose");
        screen.selectedBtn = Told("Selected", Icon("check"), out _, "Look_Chosen");
        screen.CoinBuy = Buy("CoinBuy", PriceType.coins, out screen.CoinText);
        screen.GemBuy = Buy("GemBuy", PriceType.gems, out screen.GemText);
        var money = Label("Price", 0, 4, 300, 70, Lettering.Title, "...");
        screen.MoneyText = money.Get<Text>()!;
        money.With(new BillingBtnitem { discount_price = screen.MoneyText });
        screen.MoneyBuy = Ui.Box("MoneyBuy", 0, 0, 400, 104)
            .With(new Image { Sprite = Skins.HeroButton }, new Button { Clicked = screen.OnClikUnLockCharacter })
            .Holding(money);
        screen.BuyPanel = Ui.Box("Buy", 0, 0, 0, 0).Holding(screen.CoinBuy, screen.GemBuy, screen.MoneyBuy);

        screen.ExchangeBtn = Ui.Box("Exchange", 0, 0, 400, 104)
            .With(new Image { Sprite = Skins.HeroButton }, new Button { Clicked = screen.OnClickUnCharacterByActivity })
            .Holding(screen.collection_deer = Item("SnowGlobe"), screen.collection_diver = Item("Seashell"),
                screen.collection_vampire = Item("Lantern"),
                Number(out screen.CollectionText));
        screen.LevelBtn = Way("Level", Icon("LevelBadge"), out screen.LevelText, out _, "Unlock_PlayerLevel");
        screen.puzzle_jianke = Piece("Head_quillo_duelist");
        screen.puzzle_dianwan = Piece("Head_bexel_gamer");
        screen.PuzzleUnLockBtn = Way("Puzzle", screen.puzzle_jianke, out screen.PuzzleText, out screen.PuzzleUnlockDescriptionText, "Unlock_puzzle")
            .Holding(screen.puzzle_dianwan);
        screen.UnLockBtn = Told("Build", Icon("hammer"), out screen.UnlockDescriptionText, "Unlock_CreateCity");
        return Ui.Box("Ways", 0, WaysY, 0, 0).Holding(SideArrow("last", -Side, 0, screen.OnLeftArrowClick),
            SideArrow("next", Side, 0, screen.OnRightArrowClick), screen.selectBtn, screen.selectedBtn, screen.BuyPanel, screen.ExchangeBtn, screen.LevelBtn,
            screen.PuzzleUnLockBtn, screen.UnLockBtn, RosterCards.Sign(192, 122, out screen.enoughCards));

        SceneObject Buy(string name, PriceType money, out Text amount)
        {
            var button = PriceButton(name, 0, 0, 400, 104, money, 0, screen.OnClikUnLockCharacter, Lettering.Title);
            amount = button.GetInChildren<PriceTag>()!.Amount;
            return button;
        }

        static SceneObject Item(string icon) => Picture(icon, -92, 6, 76, 76, Icons.Get(icon));

        static SceneObject Number(out Text text)
        {
            var label = Label("Number", 44, 4, 200, 70, Lettering.Title);
            text = label.Get<Text>()!;
            return label;
        }

        static SceneObject Icon(string icon) => Picture("Icon", -194, 2, 78, 78, Icons.Get(icon));
        static SceneObject Piece(string face) => Icon("PuzzlePiece").Holding(Picture("Face", 18, -16, 56, 56, Icons.Get(face)));

        // how far the player is, and what he can do about it
        static SceneObject Way(string name, SceneObject icon, out Text number, out Text words, string key)
        {
            SceneObject count = Label("Number", 40, 20, 360, 46, Lettering.Big), text = Saying("Text", 40, -24, 370, 34, Lettering.Label, key);
            (number, words) = (count.Get<Text>()!, text.Get<Text>()!);
            return Picture(name, 0, 0, 490, 104, Skins.Plate).Holding(icon, count, text);
        }

        static SceneObject Told(string name, SceneObject icon, out Text words, string key)
        {
            var text = Saying("Text", 40, 2, 370, 84, Lettering.Button, key);
            words = text.Get<Text>()!;
            return Picture(name, 0, 0, 490, 104, Skins.Plate).Holding(icon, text);
        }
    }

    // ---- what he is good at

    static SkillCell Skill(int place, AttributeType attribute, string icon)
    {
        const int levels = 10;
        const float dot = 16, first = -78;
        var cell = new SkillCell { attribute = attribute, slots = new SceneObject[levels] };
        var price = PriceButton("UpLevel", 104, 2, 116, 66, PriceType.coins, 0, cell.OnClickUpLevel, Lettering.Label);
        (cell.UpLevelButton, cell.Cost) = (price, price.GetInChildren<PriceTag>()!);
        price.Holding(cell.Free = Hidden(Saying("Free", 0, 3, 100, 48, Lettering.Count, "SaveMe_Free")));
        cell.OverImg = Picture("Max", 104, 4, 66, 66, Icons.Get("crown"));
        var seconds = Label("Seconds", -132, -27, 66, 26, Lettering.Count with { Size = 24 });
        cell.Seconds = seconds.With(new Appears { From = 1.6f }).Get<Text>()!;
        for (int i = 0; i < levels; i++)
            cell.slots[i] = Picture("Level", first + i % 5 * dot * 1.25f, -2 - i / 5 * dot * 1.25f, dot, dot, Skins.Disc, "D9B88C").Holding(
                Picture("Mark", 0, 0, dot, dot, Skins.Disc, "FF8A3D").With(new Appears { From = 0 }));
        Card("Skill" + attribute, (place % 2 - 0.5f) * (SkillWidth + 8), SkillsY - place / 2 * (SkillHeight + 6), SkillWidth, SkillHeight).With(cell)
            .Holding(Picture("Icon", -132, 14, 54, 54, Icons.Get(icon)), Saying("Name", -28, 24, 140, 34, Lettering.Head with { Size = 22 }, "Skill_" + attribute),
                seconds, price, cell.OverImg).Holding(cell.slots);
        return cell;
    }

    // ---- all of them

    /// <summary>From one character to another, and to what all of them can wear.</summary>
    static SceneObject MakeHeads(CharacterScreen screen)
    {
        const float width = 104, height = 76;
        var strip = screen.heads = new TabStrip { Marker = Picture("Marker", 0, 0, width - 4, height - 12, Skins.BlueButton) };
        var heads = Ui.Box("Heads", -(Canvas.Width - 20) / 2 + 1.5f * width + 6, 0, 3 * width + 12, height).With(new Image { Sprite = Skins.Groove }, strip)
            .Holding(strip.Marker);
        foreach (var hero in Hero.All)
        {
            int place = strip.Tabs.Count;
            strip.Tabs.Add(Ui.Box(hero.Type.ToString(), (place - 1) * width, 1, width, height)
                .With(new Image(), new Button { Clicked = () => screen.OnChangeCharacter(place), Sound = "sfx_ui_tab" })
                .Holding(Picture("Head", 0, 2, 62, 62, Icons.Get("Head_" + hero.Type.ToString().ToLowerInvariant()))));
        }
        return Ui.Box("Choice", 0, HeadsY, 0, 0).Holding(heads.Holding([.. strip.Tabs]), Button("Helmets", 196, 0, 308, height, Skins.BlueButton,
            static () => UIScreenController.Instance?.PushPopup(nameof(HelmetPopup)), "Helmets_Title", Icons.Get("HelmetNormal")));
    }

    static SceneObject MakeRoster(CharacterScreen screen)
    {
        const float fading = 30;                    // it ends softly at its sides only
        var list = List("Roster", 0, RosterY, Canvas.Width, RosterCards.Height + 2 * fading, RosterCards.Make(new()), 6, Axis.Horizontal);
        list.Get<ClipMask>()!.Softness = fading;
        screen.roster = list.Get<LoopList>()!;
        screen.roster.Padding = fading;
        return list;
    }
}
