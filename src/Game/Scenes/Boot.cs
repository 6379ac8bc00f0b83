namespace LarderLane;

static class Boot
{
    static readonly string[] loadingTips = ["Loading_Tip_1", "Loading_Tip_2", "Loading_Tip_3", "Loading_Tip_4", "Loading_Tip_5", "Loading_Tip_6",
        "Loading_Tip_7", "Loading_Tip_8"];

    /// <summary>The first scene. The texts come before the start-up, which chooses their language.</summary>
    [Scene("Boot")]
    static IEnumerable<SceneObject> Make()
    {
        yield return new("LanguageManager") { Components = [new LanguageManager()] };
        yield return new("GlobalInit")
        {
            Components =
            [
                new GlobalInit
                {
                    citiesScenename = [.. Atlas.Scenes],
                    SentiWords = ["damn", "idiot", "stupid", "shit", "fuck", "bitch"],      // not "hell": Michelle is a name
                },
            ],
        };
        yield return Sounds.MakeForScreens();
        yield return MakeLoadScene();
    }

    static SceneObject MakeLoadScene()
    {
        var fill = Ui.Stretched("Juice").With(new Image { Sprite = Skins.Juice, Color = "FFB02E", TakesTaps = false });
        var slider = new Slider { Fill = (RectTransform)fill.Transform };
        var bar = Widgets.Picture("Bar", 0, -500, 560, 38, Skins.Track).With(slider).Holding(Ui.Stretched("Inner", 5, 7, 5, 6).Holding(fill));
        var tip = Widgets.Saying("LevelTip", 0, -574, 640, 96, Lettering.Label with { Size = 32 }, loadingTips[0]);
        var load = new LoadScene { slider = slider, levelTip = tip, tipLanguageKeys = [.. loadingTips] };
        var ageScreen = AgeScreen.Make();
        ageScreen.Active = false;
        load.ageScreen = ageScreen.Get<AgeScreen>()!;
        load.ageScreen.loadScreen = load;
        return new("LoadScene")
        {
            Components = [load],
            Children =
            [
                LoadingLayer("Back", 898).Holding(MakeMorning(), MakeTitleRays()),
                MakeLoadingRunner(),
                LoadingLayer("Front", 900).Holding(MakeTitle(), bar, tip, ageScreen),
            ],
        };
    }

    static SceneObject MakeMorning() => Ui.Box("Morning", 0, 0, Canvas.Width, Canvas.Height)
        .With(new RawImage { Texture = Resources.Load<Texture>("Pictures/morning")!.Prepare(), FillsWindow = true }, new CoversWindow());

    static SceneObject LoadingLayer(string name, int order)
    {
        var layer = Ui.Box(name, 0, 0, 0, 0).With(new Canvas { Order = order });
        layer.LocalScale = new(Canvas.RootScale);
        return layer;
    }

    /// <summary>Somebody is on the way already. He runs far below the world, in front of a camera of his own.</summary>
    static SceneObject MakeLoadingRunner()
    {
        var model = Resources.Load<Model>("Models/Characters/quillo");
        var runner = new SceneObject("Runner")
        {
            LocalAngles = new(0, 180, 0),
            Components = [new SkinnedRenderer { Model = model, Hidden = ["eyes_closed"] },
                new ClipPlayer { Clips = model?.Clips ?? [], DefaultClip = model?.Clip("Run1"), RealTime = true }, new BlobShadow { Size = 5 }],
        };
        var set = new SceneObject("Loading Runner")
        {
            LocalPosition = new(0, -3000, 0),
            Children = [runner,
                new("Camera")
                {
                    LocalPosition = new(0, 15, -46), LocalAngles = new(8, 0, 0),
                    Components = [new Camera
                    {
                        Order = 899, ClearMode = ClearMode.Depth, LayerMask = Layers.Mask(Layers.LoadScreen), FieldOfView = 40, ShadowLength = 0
                    }]
                }],
        };
        set.SetLayer(Layers.LoadScreen);
        return set;
    }

    static SceneObject MakeTitleRays() =>
        Widgets.Picture("Rays", 0, 270, 1000, 1000, Skins.Rays, new Color(1, 1, 1, 0.45f))
            .With(new AutoRotate { axis = AutoRotate.Axis.Z, angularSpeed = 8, ignoreTimeScale = true });

    /// <summary>The name of the game over the things one runs for.</summary>
    static SceneObject MakeTitle()
    {
        var name = Lettering.Huge with { Size = 118, FootColor = "FFD978", Outline = 0.085f, Drop = 0.08f };
        return Ui.Box("Title", 0, 360, 680, 420).Holding(
            Widgets.Picture("Bread", -262, 30, 136, 136, Icons.Get("Bread")), Widgets.Picture("Fish", 258, 150, 130, 130, Icons.Get("seafood")),
            Widgets.Picture("Egg", -246, 178, 104, 104, Icons.Get("egg")), Widgets.Picture("Carrot", 238, 0, 130, 130, Icons.Get("vegetable")),
            Tilted(Widgets.Label("Larder", -8, 136, 480, 140, name, "Larder"), 4),
            Tilted(Widgets.Label("Lane", 12, 20, 480, 140, name, "Lane"), -3));

        static SceneObject Tilted(SceneObject word, float degrees)
        {
            word.LocalAngles = new(0, 0, degrees);
            return word;
        }
    }
}
