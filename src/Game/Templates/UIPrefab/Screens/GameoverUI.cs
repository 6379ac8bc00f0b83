using static LarderLane.Widgets;

namespace LarderLane;

static partial class Templates
{
    /// <summary>The character stands in the upper half; points, coins and buttons lie on a panel below.</summary>
    [Template("UIPrefab/Screens/GameoverUI")]
    static SceneObject MakeGameOverScreen()
    {
        const float width = 640, height = 500;
        var screen = new GameOverScreen();
        SceneObject score = Label("Score", 0, 108, 480, 84, Lettering.Huge), booster = Label("Booster", 0, 1, 76, 44, Lettering.Count), coins = Label("Coins", 34, 22, 220, 60, Lettering.Title);
        SceneObject best = Ribbon("HighScoreTip", 0, height / 2 - 4, width - 10, 96, "Result_Best").Holding(Picture("Crown", 0, 84, 104, 104, Icons.Get("crown")).With(new Breathes { Depth = 0.06f }), Engine.Ui.Box("Confetti", 0, 60, 420, 20).With(Confetti())),
            usual = Engine.Ui.Box("NormalScoreTip", 0, height / 2 - 4, width - 10, 96).Holding(Ribbon("Title", 0, 0, width - 10, 96, "Result_Title"), Label("Week", 0, -78, 520, 32, Lettering.Head with { Size = 23 }).With(new LanguageLocal()));

        screen.claimBtn = new Button { Clicked = screen.ClaimClick };
        screen.ClaimBtn = Engine.Ui.Box("ClaimBtn", 0, 0, 286, 118).With(new Image { Sprite = Skins.HeroButton }, screen.claimBtn).Holding(
            Saying("Text", 0, 22, 226, 40, Lettering.Button, "Result_Claim"), Picture("Icon", -44, -20, 44, 44, Icons.Get("coin")), Label("Amount", 28, -20, 116, 40, Lettering.Count));
        screen.claimBtnCion = screen.ClaimBtn.Find("Amount")!.Get<Text>()!;

        screen.doubleBtn = new Button { Clicked = screen.DoubleOnClick };
        screen.x2Coin = Label("x2", 38, 22, 150, 46, Lettering.Big, "x2");
        screen.add500Coin = Label("+500", 38, 22, 150, 46, Lettering.Big, "+500");
        screen.DoubleBtn = Engine.Ui.Box("DoubleBtn", 0, 0, 286, 118).With(new Image { Sprite = Skins.BlueButton }, screen.doubleBtn, new Breathes { Depth = 0.02f }).Holding(
            Picture("Video", -84, 4, 78, 78, Icons.Get("video")), screen.x2Coin, screen.add500Coin, Picture("Icon", -2, -20, 44, 44, Icons.Get("coin")), Label("Amount", 66, -20, 110, 40, Lettering.Count),
            screen.videoLoadingMaskObj = MakeLoadingMask());
        screen.doubleClaimBtnCion = screen.DoubleBtn.Find("Amount")!.Get<Text>()!;

        screen.tutorialMask = Shade("TutorialMask", 0.5f);
        screen.tutorialMask.Active = false;
        screen.source = Picture("CoinIcon", -104, 24, 80, 80, Icons.Get("coin"));
        screen.startShowAnimator = new StateAnimator
        {
            States = [new("Open", new Clip("Open", 0.55f, WrapMode.Hold).Move("Card", Easing.OutBack, (0, new(0, -900, 0)), (0.55f, new(0, -290, 0))))],
        };
        var panel = Engine.Ui.Stretched("ResultPanel").With(screen.startShowAnimator).Holding(
            Engine.Ui.Box("Card", 0, -290, width, height).With(new Image { Sprite = Skins.Panel }).Holding(
                Engine.Ui.Stretched("Inside", 18, 26, 18, 18).With(new Image { Sprite = Skins.Paper, TakesTaps = false }), best, usual, score, Picture("BoosterField", 242, 112, 88, 52, Skins.Pill).Holding(booster), screen.source, coins,
                screen.tutorialMask, Engine.Ui.Box("Buttons", 0, -128, width - 40, 130).With(new RowLayout { Spacing = 10 }).Holding(screen.ClaimBtn, screen.DoubleBtn)));

        (screen.scoreLabel, screen.scoreBoosterTxt, screen.collectedCoinLabel) = (score.Get<Text>()!, booster.Get<Text>()!, coins.Get<Text>()!);
        (screen.highScoreTip, screen.normalScoreTip, screen.weekBest) = (best, usual, usual.Find("Week")!.Get<LanguageLocal>());
        screen.panelRTrans = (RectTransform)panel.Transform;
        return Screen(screen, Backdrop(Backdrops.Morning), Splendour("Splendour", 0, 210, 620), panel).With(new ScoreCounterSoundPlayer { scoreSound = Resources.Load<AudioClip>("Sounds/score_tick") });
    }

    static InterfaceParticles Confetti() => new()
    {
        Sprites = [Backdrops.Plain], Colors = ["FF5D5D", "FFC83D", "6CCB4B", "4DB8FF", "D7468F", "FFFFFF"], Burst = 70, Emission = 0, Loops = false, Duration = 0.1f,
        Life = (1.4f, 2.8f), Speed = (250, 900), Size = (10, 20), Spin = (-400, 400), Drag = 1.6f, Gravity = 420,
    };
}
