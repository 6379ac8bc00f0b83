using static LarderLane.Widgets;

namespace LarderLane;

static class GameoverUI
{
    /// <summary>The character celebrates on the market square; points and coins lie on a card below, and the ways on below that.</summary>
    [Template("UIPrefab/Screens/GameoverUI")]
    static SceneObject Make()
    {
        const float width = 632, height = 372, titleY = height / 2 - 4, cardY = -262, buttonsY = -532, seconds = 0.5f, later = 0.18f, button = 204;
        var screen = new GameOverScreen();
        SceneObject score = Label("Score", 0, 40, 560, 112, Lettering.Huge with { Size = 96 });
        SceneObject coins = Sum("Coins", -134, -104, 232, "coin", out screen.collectedCoinLabel),
            booster = Sum("Booster", 142, -104, 232, "star", out screen.scoreBoosterTxt);
        SceneObject best = Ribbon("HighScoreTip", 0, titleY, width - 10, 96, "Result_Best").Holding(MakeCrown(-width / 2 + 12, 50),
            Ui.Box("Confetti", 0, 60, 420, 20).With(Confetti(speed: 900, burst: 90, emission: 0, gravity: 420)),
            Ui.Box("Rain", 0, 780, 720, 20).With(Confetti(speed: 60, burst: 0, emission: 34, gravity: 150))),
            usual = Ribbon("NormalScoreTip", 0, titleY, width - 10, 96, "Result_Title"),
            week = Label("Week", 0, 0, 276, 34, Lettering.Head with { Size = 25 }).With(new LanguageLocal()),
            record = Label("Record", 0, 0, 276, 34, Lettering.Head with { Size = 25 }).With(new LanguageLocal());
        screen.bestEver = record.With(new NewHighScoreHandler { _highScoreLbl = record.Get<Text>() }, new CanvasGroup(), new Appears());

        screen.claimBtn = new Button { Clicked = screen.ClaimClick };
        screen.ClaimBtn = Ui.Box("ClaimBtn", 0, 0, button, 126)
            .With(new Image { Sprite = Skins.HeroButton }, screen.claimBtn, new AnswersKeys()).Holding(
            Saying("Text", 0, 24, button - 44, 44, Lettering.Button with { Size = 36 }, "Result_Claim"),
            Picture("Icon", -38, -20, 46, 46, Icons.Get("coin")),
            Label("Amount", 28, -20, 90, 40, Lettering.Count));
        screen.claimBtnCion = screen.ClaimBtn.Find("Amount")!.Get<Text>()!;

        screen.doubleBtn = new Button { Clicked = screen.DoubleOnClick };
        screen.x2Coin = Label("x2", 32, 24, 104, 48, Lettering.Big, "x2");
        screen.add500Coin = Label("+500", 32, 24, 104, 48, Lettering.Big, "+500");
        screen.DoubleBtn = Ui.Box("DoubleBtn", 0, 0, button, 126)
            .With(new Image { Sprite = Skins.BlueButton }, screen.doubleBtn, new Breathes { Depth = 0.02f }).Holding(
                Picture("Video", -58, 26, 62, 62, Icons.Get("video")),
                screen.x2Coin,
                screen.add500Coin,
                Picture("Icon", -44, -20, 46, 46, Icons.Get("coin")),
                Label("Amount", 30, -20, 98, 40, Lettering.Count),
                screen.videoLoadingMaskObj = LoadingCover()).ForVideo("Video_GameOver_Show");
        screen.doubleClaimBtnCion = screen.DoubleBtn.Find("Amount")!.Get<Text>()!;

        screen.AgainBtn = Ui.Box("AgainBtn", 0, 0, button, 126)
            .With(new Image { Sprite = Skins.YellowButton }, new Button { Clicked = screen.Claim },
                new UIGameOverScreenButton { messageType = UIButtonGame.GameMessage.StartNewRun })
            .Holding(
                Saying("Text", 0, 24, button - 44, 44, Lettering.Button with { Size = 32 }, "Result_Again"),
                Picture("Icon", 0, -20, 54, 54, Icons.Get("shoes")));

        screen.LotteryBtn = Hidden(Feature("LotteryBtn", 296, 470, Tones.Violet, "FortuneWheel", "Menu_Wheel", screen.OnLottery).With(new Breathes()));
        screen.tutorialMask = Shade("TutorialMask", 0.5f);
        screen.tutorialMask.Active = false;
        screen.source = coins.Find("Icon")!;
        Vector3 cardPlace = new(0, cardY, 0), buttonsPlace = new(0, buttonsY, 0), below = new(0, -700, 0);
        screen.startShowAnimator = new StateAnimator
        {
            States =
            [
                new("Open", new Clip("Open", seconds + later, WrapMode.Hold)
                    .Move("Card", Easing.OutBack, (0, cardPlace + below), (seconds, cardPlace))
                        .Move("Buttons", Easing.OutBack, (0, buttonsPlace + below), (later, buttonsPlace + below), (seconds + later, buttonsPlace))),
            ],
        };
        var panel = Ui.Stretched("ResultPanel").With(screen.startShowAnimator).Holding(
            Ui.Box("Card", 0, cardY, width, height).With(new Image { Sprite = Skins.Panel }).Holding(
                Ui.Stretched("Inside", 18, 26, 18, 18).With(new Image { Sprite = Skins.Paper, TakesTaps = false }),
                Saying("Points", 0, 112, 400, 34, Lettering.Head with { Size = 27 }, "Result_Score"), best, usual, score, coins, booster,
                Ui.Box("Bests", 0, -38, 580, 34).With(new RowLayout { Spacing = 16 }).Holding(week, record)),
            screen.tutorialMask,
            Ui.Box("Buttons", 0, buttonsY, width, 130).With(new RowLayout { Spacing = 10 })
                .Holding(screen.AgainBtn, screen.ClaimBtn, screen.DoubleBtn));

        (screen.scoreLabel, screen.highScoreTip, screen.normalScoreTip, screen.weekBest) = (score.Get<Text>()!, best, usual,
            week.Get<LanguageLocal>());
        screen.panelRTrans = (RectTransform)panel.Transform;
        var rays = Splendour("Splendour", 0, 230, 760);
        rays.Get<Appears>()!.Delay = 1;                                             // with the character
        screen.figure = new CameraView();
        var whole = Screen(screen, rays, Ui.Stretched("Figure").With(screen.figure), panel, screen.LotteryBtn)
            .With(new ScoreCounterSoundPlayer { scoreSound = Resources.Load<AudioClip>("Sounds/score_tick") });
        CentreTopBar(screen);
        return whole;
    }

    /// <summary>It sits askew on the ribbon's end.</summary>
    static SceneObject MakeCrown(float x, float y)
    {
        var crown = Picture("Crown", x, y, 116, 116, Icons.Get("crown")).With(new Breathes { Depth = 0.06f });
        crown.LocalAngles = new(0, 0, 14);
        return crown;
    }
}
