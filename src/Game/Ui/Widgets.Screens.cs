namespace LarderLane;

// Whole screens and popups, and what stands at their edges.
public static partial class Widgets
{
    /// <summary>Height of the bar with level and money, seen from the upper edge.</summary>
    public const float TopBarPlace = -52;

    /// <summary>A popup: a shaded background and a panel with its title and a cross. Everything else stands on the panel.</summary>
    public static SceneObject Popup(UIBaseScreen screen, float width, float height, string titleKey, params ReadOnlySpan<SceneObject> inside) =>
        Ui.Stretched(screen.GetType().Name).With(screen)
            .Holding(Shade(), Asking("Panel", width, height, titleKey, screen.OnBack, inside));

    /// <summary>A tall popup, which leaves room for the bar with level and money above it.</summary>
    public static SceneObject TallPopup(UIBaseScreen screen, float width, float height, string titleKey, params ReadOnlySpan<SceneObject> inside)
    {
        var panel = Asking("Panel", width, height, titleKey, screen.OnBack, inside);
        panel.LocalPosition = new(0, -46, 0);
        return Ui.Stretched(screen.GetType().Name).With(screen).Holding(Shade(), panel, TopBar(screen));
    }

    /// <summary>A panel with a cross. The enter key presses its main button, or else its only one, or else the cross.</summary>
    public static SceneObject Asking(string name, float width, float height, string titleKey, Action close, params ReadOnlySpan<SceneObject> inside)
    {
        var panel = Panel(name, 0, 0, width, height, titleKey).Holding(inside);
        var buttons = panel.GetAllInChildren<Button>();
        var cross = CloseButton(width, height, close);
        if (panel.GetInChildren<AnswersKeys>() == null) (buttons is [var only] ? only.Object : cross).With(new AnswersKeys());
        return panel.Holding(cross);
    }

    /// <summary>Makes a panel longer or shorter; its ribbon and its cross stay at the upper edge.</summary>
    public static void SetHeight(SceneObject panel, float height)
    {
        var rect = (RectTransform)panel.Transform;
        Vector3 up = new(0, (height - rect.Height) / 2, 0);
        rect.Height = height;
        foreach (string part in (ReadOnlySpan<string>)["Title", "Close"]) panel.Find(part)!.LocalPosition += up;
    }

    /// <summary>A full screen with the bar of level and money at its top.</summary>
    public static SceneObject Screen(UIBaseScreen screen, params ReadOnlySpan<SceneObject> parts) =>
        Ui.Stretched(screen.GetType().Name).With(screen).Holding(parts).Holding(TopBar(screen));

    /// <summary>The place of the bar with level and money, which the screen puts there when it opens.</summary>
    public static SceneObject TopBar(UIBaseScreen screen)
    {
        var top = Ui.At(new(0.5f, 1), "Top", 0, TopBarPlace, Canvas.Width, 0);
        (screen.topParent, screen.TopPrefab) = (top.Transform, Resources.Load<SceneObject>("UIPrefab/TopBar"));
        return top;
    }

    /// <summary>Puts the bar into the middle of a screen that never has a button at its right end.</summary>
    public static void CentreTopBar(UIBaseScreen screen) => ((RectTransform)screen.topParent!).AnchoredPosition += new Vector2(47, 0);

    /// <summary>The cross that leaves a full screen, at the right end of its bar.</summary>
    public static SceneObject LeaveButton(UIBaseScreen screen, Action leave)
    {
        var cross = RoundButton("Close", 316, 0, 70, Tones.Coral, Icons.Get("close"), leave);
        cross.Get<Button>()!.Sound = "sfx_ui_popup_close";
        screen.topParent!.Object.Holding(cross);
        return cross;
    }

    /// <summary>A picture behind a full screen, which goes on in a wide window. What stands there before it comes from <see cref="Aside"/>.</summary>
    public static SceneObject Backdrop(Sprite picture, params ReadOnlySpan<SceneObject> beside) =>
        Guard("Backdrop").Holding(Ui.Stretched("Picture", Beside, Beside, Beside, Beside).With(OnAndOn(picture, Color.White))).Holding(beside);

    /// <summary>Something that a wide window shows beside the screen, seen from the middle of its lower edge.</summary>
    public static SceneObject Aside(Sprite picture, float x, float y, float size = 1) =>
        Ui.At(new(0.5f, 0), "Aside", x, Beside + y + picture.Size.Y * size / 2, picture.Size.X * size, picture.Size.Y * size)
            .With(new Image { Sprite = picture, FillsWindow = true, TakesTaps = false });

    /// <summary>
    /// Lets something that has its place in a picture of the usual shape go with an edge of a tall window: 1 with the upper, -1 with the lower
    /// one, and less a part of the way.
    /// </summary>
    public static SceneObject Following(this SceneObject thing, float edge)
    {
        var rect = (RectTransform)thing.Transform;
        rect.Anchor = new(0.5f, (1 + edge) / 2);
        rect.AnchoredPosition -= new Vector2(0, Canvas.Height * edge / 2);
        return thing;
    }

    /// <summary>
    /// Lets something that has its place in the column go with an edge of a wide canvas: -1 with the left one, 1 with the right. What a clip
    /// moves needs a box around it that goes.
    /// </summary>
    public static SceneObject Outwards(this SceneObject thing, int side)
    {
        var rect = (RectTransform)thing.Transform;
        rect.Anchor = rect.Anchor with { X = (1 + side) / 2f };
        rect.AnchoredPosition -= new Vector2(Canvas.Width * side / 2, 0);
        return thing;
    }

    /// <summary>A picture across the upper edge of the whole window.</summary>
    public static SceneObject Frieze(string name, float height, Sprite picture) =>
        Ui.At(new(0.5f, 1), name, 0, -height / 2, Canvas.Width, height).With(OnAndOn(picture, Color.White));

    static Image OnAndOn(Sprite picture, Color tint) => new() { Sprite = picture, Color = tint, KeepsShape = false, FillsWindow = true, GoesOn = true, TakesTaps = false };

    /// <summary>Rays that turn behind a prize, with sparks around it.</summary>
    public static SceneObject Splendour(string name, float x, float y, float size) =>
        Ui.Box(name, x, y, size, size).With(new CanvasGroup(), new Appears { From = 0.3f, Seconds = 0.6f }).Holding(
        Ui.Stretched("Rays")
            .With(new Image { Sprite = Skins.Rays, Color = "FFC98A", Glows = true, FillsWindow = true, TakesTaps = false, Alpha = 0.6f },
                new AutoRotate { axis = AutoRotate.Axis.Z, angularSpeed = 9, ignoreTimeScale = true }),
        Ui.Stretched("Glow", size * 0.14f, size * 0.14f, size * 0.14f, size * 0.14f)
            .With(new Image { Sprite = Skins.Glow, Color = "FF9A3C", Glows = true, FillsWindow = true, TakesTaps = false, Alpha = 0.6f }),
        Ui.Box("Sparks", 0, 0, size * 0.5f, size * 0.42f)
            .With(new InterfaceParticles
            {
                Sprites = [Skins.Spark], Colors = ["FFF0B0"], Emission = 7, Speed = (4, 24), Size = (18, 54), Life = (0.7f, 1.6f), Spin = (-20, 20),
                Glows = true
            }));

    public static InterfaceParticles Confetti(float speed, int burst, float emission, float gravity) => new()
    {
        Sprites = [Backdrops.Plain], Colors = ["FF5D5D", "FFC83D", "6CCB4B", "4DB8FF", "D7468F", "FFFFFF"], Burst = burst, Emission = emission,
        Loops = false, Duration = emission > 0 ? 3.5f : 0.1f, FillsWindow = true,
        Life = (2.2f, 4.2f), Speed = (speed / 4, speed), Size = (11, 23), Spin = (-400, 400), Drag = 1.6f, Gravity = gravity,
    };

    /// <summary>Tabs in a row, named by their keys.</summary>
    public static SceneObject Tabs(string name, float x, float y, float width, float height, Action<int> changed, params ReadOnlySpan<string> keys)
    {
        float step = (width - 12) / keys.Length;
        var strip = new TabStrip { Changed = changed, Marker = Picture("Marker", 0, 0, step - 4, height - 12, Skins.BlueButton) };
        var row = Ui.Box(name, x, y, width, height).With(new Image { Sprite = Skins.Groove }, strip).Holding(strip.Marker);
        for (int i = 0; i < keys.Length; i++)
        {
            int tab = i;
            var button = Ui.Box(keys[i], (i - (keys.Length - 1) / 2f) * step, 1, step, height)
                .With(new Image(), new Button { Clicked = () => strip.Choose(tab), Sound = "sfx_ui_tab" })
                .Holding(Saying("Text", 0, 4, step - 26, height - 20, Lettering.Label, keys[i]));
            strip.Tabs.Add(button);
            row.Holding(button);
        }
        return row;
    }

    /// <summary>A tab that is a switch of its group.</summary>
    public static SceneObject TabSwitch(string name, float x, float width, float height, string key, Toggle toggle, Action<bool> changed,
        string icon = "")
    {
        float left = icon == "" ? 0 : 24;
        SceneObject chosen = Picture("Chosen", 0, 0, width, height, Skins.BlueButton).With(new Appears { From = 0.9f, Seconds = 0.2f })
            .Holding(Words(TabStrip.ChosenText)), other = Words(TabStrip.OtherText);
        (toggle.OnMark, toggle.OffMark, toggle.Changed, toggle.Sound) = (chosen, other, tab => changed(tab.IsOn), "sfx_ui_tab");
        var tab = Ui.Box(name, x, 0, width, height).With(new Image(), toggle).Holding(other, chosen);
        return icon == "" ? tab : tab.Holding(Picture("Icon", 36 - width / 2, 3, 44, 44, Icons.Get(icon)));

        SceneObject Words(Color color)
        {
            var words = Saying("Text", left, 4, width - 28 - 2 * left, height - 16, Lettering.Label, key);
            words.Get<Text>()!.Color = color;
            return words;
        }
    }
}
