using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>What the popups for bags and boxes have in common: a cellar, a light behind the thing, and the view in which it stands.</summary>
static class Treasury
{
    public static SceneObject Make(string name, UIBaseScreen popup, out TreasureStage stage, params ReadOnlySpan<SceneObject> parts)
    {
        var halo = new Image { Sprite = Skins.Glow, Color = "FFC98A", Glows = true, FillsWindow = true, TakesTaps = false, Alpha = 0.5f };
        var rays = new Image { Sprite = Skins.Rays, Color = "FFC98A", Glows = true, FillsWindow = true, TakesTaps = false, Alpha = 0.26f };
        var view = new PropView { Tilt = 9, Height = 32, Middle = 9.6f };
        stage = new() { View = view, Halo = halo, Rays = rays };
        var room = Ui.Stretched(name).With(popup).Holding(
            Ui.Stretched("Night", -Beside, -Beside, -Beside, -Beside)
                .With(new Image { Sprite = Backdrops.Plain, Color = Backdrops.Night, KeepsShape = false, FillsWindow = true }),
            // nobody sees the street, so it isn't drawn
            new SceneObject("Lid") { Components = [new Camera { Order = CanvasOrder.Popups - 1, ClearMode = ClearMode.Color, BackgroundColor = Backdrops.Night, LayerMask = 0 }] },
            Ui.Stretched("Cellar").With(new CameraView(), new PropView { Tilt = 9, Height = 32, Middle = 9.6f }, new Cellar()),
            Ui.Box("Rays", 0, -120, 1300, 1300).With(rays, new AutoRotate { axis = AutoRotate.Axis.Z, angularSpeed = 7, ignoreTimeScale = true }),
            Ui.Box("Halo", 0, -120, 980, 980).With(halo),
            Ui.Stretched("View").With(new CameraView(), view, stage)).Holding(parts).Holding(TopBar(popup));
        CentreTopBar(popup);
        return room;
    }

    /// <summary>What to do with the thing that has just landed: a word and a hand. A tap anywhere will do.</summary>
    public static SceneObject Prompt(string name, Action open) => Hidden(Ui.Stretched(name)
        .With(new Image(), new Button { Clicked = open, Sound = "" }, new AnswersKeys()).Holding(
            Ui.Box("Prompt", 0, 300, 640, 90).With(new CanvasGroup(), new Appears { From = 0.4f })
                .Holding(Saying("Text", 0, 0, 640, 90, Lettering.Title, "Card_Tap").With(new Breathes { Depth = 0.04f, Speed = 4 })),
            TappingHand("Hand", 96, -190)));
}
