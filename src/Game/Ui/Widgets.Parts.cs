namespace LarderLane;

// Smaller parts: marks, switches, fields, cards and lists.
public static partial class Widgets
{
    /// <summary>Something new waits here. It takes a number too.</summary>
    public static SceneObject RedDot(string name, float x, float y, string count = "") =>
        Picture(name, x, y, 32, 32, Skins.Dot).With(new Appears { From = 0 })
            .Holding(Label("Text", 0, 1, 24, 24, Lettering.Small with { Size = 18, Outline = 0 }, count));

    /// <summary>Something is done, or enough is there.</summary>
    public static SceneObject Tick(string name, float x, float y, float size) => Picture(name, x, y, size, size, Skins.Rounds[Tones.Leaf])
        .Holding(Picture("Check", 0, 2, size * 0.6f, size * 0.6f, Icons.Get("check")));

    /// <summary>A short word stuck on a corner, such as "NEW!".</summary>
    public static SceneObject Tag(string name, float x, float y, float width, string key, float degrees = 6)
    {
        var tag = Picture(name, x, y, width, 38, Skins.Tag).Holding(Saying("Text", 0, 2, width - 22, 32, Lettering.Small, key));
        tag.LocalAngles = new(0, 0, degrees);
        return tag;
    }

    /// <summary>
    /// The most important button of a screen: it breathes, and a light runs over it. Keys press it too, unless that could surprise somebody.
    /// </summary>
    public static SceneObject HeroButton(string name, float x, float y, float width, float height, Action clicked, string key, Sprite? icon = null,
        bool byKeys = true)
    {
        var button = Button(name, x, y, width, height, Skins.HeroButton, clicked, key, icon, Lettering.Title).With(new Breathes { Depth = 0.015f });
        if (byKeys) button.With(new AnswersKeys());
        var face = Gleam(width, height);
        button.Holding(face);
        face.SetFirst();
        return button;
    }

    /// <summary>What most players want to do next in a popup. It is equally high everywhere.</summary>
    public static SceneObject MainButton(string name, float x, float y, float width, Action clicked, string key, Sprite? icon = null,
        bool byKeys = true) => HeroButton(name, x, y, width, 112, clicked, key, icon, byKeys);

    /// <summary>A light that runs over a field with round corners and a rim.</summary>
    public static SceneObject Gleam(float width, float height)
    {
        var light = Ui.Box("Light", 0, 0, 70, height * 2).With(new Sheen { Reach = width * 0.75f }).Holding(
            Picture("Wide", -22, 0, 34, height * 2, Backdrops.Plain, new Color(1, 1, 1, 0.24f)),
            Picture("Narrow", 18, 0, 12, height * 2, Backdrops.Plain, new Color(1, 1, 1, 0.24f)));
        foreach (var band in light.Children) band.Get<Image>()!.KeepsShape = false;
        light.LocalAngles = new(0, 0, -20);
        return Ui.Stretched("Sheen", 13, 20, 13, 13).With(new ClipMask { Radius = 30 }).Holding(light);
    }

    /// <summary>At the left or right edge of the picture: to what comes before or after.</summary>
    public static SceneObject SideArrow(string name, float x, float y, Action clicked)
    {
        var arrow = RoundButton(name, x, y, 76, Tones.Sky, Skins.TabArrow, clicked).With(new Breathes { Depth = 0.04f });
        arrow.Find("Icon")!.LocalScale = new(x < 0 ? -1 : 1, 1, 1);
        return arrow;
    }

    /// <summary>A round button of the menu with its name below and a dot for news.</summary>
    public static SceneObject Feature(string name, float x, float y, Tone tone, string icon, string key, Action clicked)
    {
        var dot = RedDot("Dot", 33, 32);
        dot.Active = false;
        return RoundButton(name, x, y, 88, tone, Icons.Get(icon), clicked).Holding(Saying("Text", 0, -54, 116, 30, Lettering.Label, key), dot);
    }

    /// <summary>A switch whose knob shows by its side and colour whether it is on.</summary>
    public static SceneObject Switch(string name, float x, float y, bool isOn, Action<bool> changed)
    {
        SceneObject on = Side("On", Skins.GreenButton, 24, "check"), off = Side("Off", Skins.GreyButton, -24, "close");
        return Ui.Box(name, x, y, 112, 56)
            .With(new Image { Sprite = Skins.Groove },
                new Toggle { IsOn = isOn, OnMark = on, OffMark = off, Changed = toggle => changed(toggle.IsOn) }).Holding(off, on);

        static SceneObject Side(string name, Sprite skin, float x, string icon) =>
            Ui.Stretched(name)
                .Holding(Picture("Knob", x, 1, 58, 50, skin).With(new Appears { From = 1, Shift = new(-x * 1.6f, 0), Seconds = 0.2f })
                    .Holding(Picture("Icon", 0, 3, 28, 28, Icons.Get(icon))));
    }

    /// <summary>A box to tick by whoever has seen enough of a question.</summary>
    public static SceneObject NeverAgain(float x, float y, out Toggle toggle)
    {
        var tick = Picture("Tick", 0, 4, 46, 46, Icons.Get("check"));
        var words = Saying("Text", 0, 0, 350, 50, Lettering.Head with { Size = 24 }, "ReminderVideo_Once")
            .With(new ContentFitter { Horizontal = true, Vertical = false });
        words.Get<Text>()!.Wraps = false;
        toggle = new Toggle { IsOn = true, OnMark = tick };
        return Ui.Box("ShowTip", x, y, 440, 60).With(new Image(), toggle, new RowLayout { Spacing = 12 })
            .Holding(Picture("Box", 0, 0, 50, 50, Skins.Wells[Tones.Grey]).Holding(tick), words);
    }

    /// <summary>A field to type in. Unwanted words are masked, except in codes, where they mean nothing.</summary>
    public static SceneObject Field(string name, float x, float y, float width, float height, string hintKey = "",
        int maxLength = 0, bool isCode = false)
    {
        var text = new Text { Style = Lettering.Head, AlignX = Align.Start, Wraps = false };
        var hint = Ui.Stretched("Hint", 22, 8, 22, 4)
            .With(new Text { Style = Lettering.Body, AlignX = Align.Start }, new LanguageLocal { languageKey = hintKey });
        var field = Ui.Box(name, x, y, width, height)
            .With(new Image { Sprite = Skins.Card }, new TextField { Label = text, Hint = hint, MaxLength = maxLength });
        if (!isCode) field.With(new SentiWords());
        return field.Holding(hint, Ui.Stretched("Text", 22, 8, 22, 4).With(text));
    }

    /// <summary>A picture on a coloured field with turning rays, the eye-catcher of a small popup.</summary>
    public static SceneObject Stage(float x, float y, float width, float height, Tone tone, SceneObject thing) =>
        Picture("Stage", x, y, width, height, Skins.Wells[tone]).Holding(
        Ui.Stretched("Light").With(new ClipMask { Radius = 16 }).Holding(
            Picture("Rays", 0, 0, width, width, Skins.Rays, new Color(1, 1, 1, 0.55f))
                .With(new AutoRotate { axis = AutoRotate.Axis.Z, angularSpeed = 12, ignoreTimeScale = true }),
            Picture("Glow", 0, 0, height * 1.7f, height * 1.7f, Skins.Glow, new Color(1, 1, 1, 0.6f))),
        thing);

    /// <summary>
    /// A solid prop with light and shadow, seen through a window in the screen. Buttons that follow it lie in front. It plays a clip by
    /// itself; <see cref="PropView.Play"/> plays others.
    /// </summary>
    public static SceneObject Prop(string name, float x, float y, float width, float height, string model, string clip = "", float tilt = 12) =>
        Ui.Box(name, x, y, width, height).With(new CameraView(), new PropView { Model = model, Clip = clip, Tilt = tilt });

    /// <summary>A cream card to put things on.</summary>
    public static SceneObject Card(string name, float x, float y, float width, float height) =>
        Ui.Box(name, x, y, width, height).With(new Image { Sprite = Skins.Card, TakesTaps = false });

    /// <summary>A row of a list: a picture on a coloured field, a heading and a line below it. There is room for a button on the right.</summary>
    public static SceneObject Row(string name, float width, float height, Sprite? icon, Tone tone, float roomRight = 150)
    {
        float field = height - 26, left = field + 34, text = width - left - roomRight - 8, x = -width / 2 + left + text / 2;
        return Card(name, 0, 0, width, height).Holding(
            Picture("Field", -width / 2 + 14 + field / 2, 3, field, field, Skins.Wells[tone]),
            Picture("Icon", -width / 2 + 14 + field / 2, 3, field * 0.8f, field * 0.8f, icon),
            Written("Title", x, height * 0.17f, text, height * 0.36f, Lettering.Head),
            Written("Text", x, -height * 0.17f, text, height * 0.38f, Lettering.Body));

        static SceneObject Written(string name, float x, float y, float width, float height, TextStyle style) =>
            Ui.Box(name, x, y, width, height).With(new Text { Style = style, AlignX = Align.Start });
    }

    /// <summary>A scrolled list. Its cells fill themselves in <see cref="ScrollCellCallBack.ScrollCellIndex"/>.</summary>
    public static SceneObject List(string name, float x, float y, float width, float height, SceneObject cell, float spacing = 10,
        Axis axis = Axis.Vertical) =>
        Ui.Box(name, x, y, width, height)
            .With(new Image(), new ClipMask { Radius = 22, Softness = 6 },
                new LoopList
                {
                    Cell = cell, Axis = axis, Spacing = spacing, Padding = 8,
                    Fill = static (cell, row) => cell.Get<ScrollCellCallBack>()?.ScrollCellIndex(row)
                });

    /// <summary>A window on a taller content.</summary>
    public static SceneObject ScrollArea(string name, float x, float y, float width, float height, float contentHeight,
        params ReadOnlySpan<SceneObject> parts)
    {
        var content = Ui.At(new(0.5f, 1), "Content", 0, -contentHeight / 2, width, contentHeight).Holding(parts);
        return Ui.Box(name, x, y, width, height)
            .With(new Image(), new ClipMask { Radius = 22, Softness = 6 }, new ScrollView { Content = (RectTransform)content.Transform })
            .Holding(content);
    }

    /// <summary>A picture of a street in a white frame, put down carelessly.</summary>
    public static SceneObject Postcard(string name, float x, float y, float width, Image street)
    {
        const float shape = 279 / 456f, frame = 26;
        var card = Card(name, x, y, width + frame, width * shape + frame + 8).Holding(
            Ui.Box("Street", 0, 4, width, width * shape).With(street));
        card.LocalAngles = new(0, 0, 2.5f);
        return card;
    }

    /// <summary>A hand that taps the place at which it stands.</summary>
    public static SceneObject TappingHand(string name, float x, float y)
    {
        Sprite open = Icons.Get("Hand")!, pressed = Icons.Get("HandPress")!;
        return Ui.Box(name, x, y, 0, 0)
            .With(new StateAnimator
            {
                RealTime = true,
                States = [new("Tap",
                    new Clip("Tap", 1, WrapMode.Loop)
                        .Switch<Image, Sprite>("Hand", static (image, sprite) => image.Sprite = sprite, (0, open), (0.45f, pressed), (0.75f, open)))]
            })
            .Holding(Hand(130));
    }

    /// <summary>Its fingertip is its place.</summary>
    public static SceneObject Hand(float size)
    {
        var hand = Picture("Hand", 0, 0, size, size, Icons.Get("Hand"));
        ((RectTransform)hand.Transform).Pivot = new(0.36f, 0.92f);
        return hand;
    }

    /// <summary>
    /// Makes a button one for a rewarded video: without network or video it is covered and dead. The event reports each offer.
    /// </summary>
    public static SceneObject ForVideo(this SceneObject button, string offered = "")
    {
        float icon = Math.Min(60, ((RectTransform)button.Transform).Height * 0.64f);
        var mask = new RewardAdBtnMask
        {
            networkMask = Hidden(Cover("NetworkMask", Picture("Icon", 0, 4, icon, icon, Icons.Get("NoNetwork")))), videoMask = LoadingCover(icon),
        };
        return button.With(new RewardAdBtn { trackKey = offered, rewardAdBtnMask = mask })
            .Holding(Ui.Stretched("VideoCover").With(mask).Holding(mask.networkMask, mask.videoMask));
    }

    /// <summary>What a button says that gives something for a video: the camera, and what one gets.</summary>
    public static SceneObject VideoPrize(float width, float height, string icon, string amount)
    {
        float camera = height * 0.72f, picture = height * (amount == "" ? 0.84f : 0.66f);
        var prize = Ui.Box("Prize", 0, 4, width, height).With(new RowLayout { Spacing = height * 0.14f })
            .Holding(Picture("Camera", 0, 0, camera, camera, Icons.Get("video")));
        if (amount != "") prize.Holding(Label("Amount", 0, 0, 80, height * 0.7f, Lettering.Big with { Size = height * 0.45f }, amount)
            .With(new ContentFitter { Horizontal = true, Vertical = false }));
        return prize.Holding(Picture("Picture", 0, 0, picture, picture, Icons.Get(icon)));
    }

    /// <summary>Turns while something is on its way.</summary>
    public static SceneObject LoadingWheel(string name, float x, float y, float size) => Picture(name, x, y, size, size, Icons.Get("Loading"))
        .With(new AutoRotate { axis = AutoRotate.Axis.Z, angularSpeed = -200, ignoreTimeScale = true });

    /// <summary>Covers a video button while there is no video.</summary>
    public static SceneObject LoadingCover(float icon = 60) => Hidden(Cover("Loading", LoadingWheel("Icon", 0, 4, icon)));

    static SceneObject Cover(string name, SceneObject icon) => Ui.Stretched(name).With(new Image { Sprite = Skins.GreyButton }).Holding(icon);
}
