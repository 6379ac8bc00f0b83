/*
 * Builds five named scenes from interface objects, which Program photographs one by one. Each
 * builder composes a tree with the small helpers at the top, which return the object they worked
 * on so that calls nest, and hands its top-level objects to Canvas, which adds them to
 * World.Current; a world must therefore exist before a builder runs. What needs the finished tree,
 * such as turning, pressing or scrolling, comes after Canvas. Program then steps the world 45
 * times before it saves, so the states shown are those reached by then.
 */
namespace LarderLane.Gallery;

/// <summary>Every widget in its states, texts in all languages, all icons.</summary>
static class InterfaceSets
{
    /// <summary>
    /// Program matches these names with the command line and uses them as file names, so a name
    /// must suit a file and must not occur in another set, or one picture would replace the other.
    /// </summary>
    public static readonly (string Name, Action Build)[] All =
        [("widgets", Widgets), ("languages", Languages), ("lists", Lists), ("layouts", Layouts), ("icons", ShowIcons)];

    // ---- small words

    static SceneObject Canvas(string top, string bottom, params SceneObject[] parts)
    {
        // The icon lookup belongs to the world's interface, and Program makes a new world for each
        // set, so it is given here, where all builders pass.
        World.Current.Interface.FindIcon = Icons.Get;
        var back = new Sprite("back", 9, 16, (canvas, size, _) =>
        {
            using var shader = SkiaSharp.SKShader.CreateLinearGradient(new(0, 0), new(0, size.Y),
                [SkiaSharp.SKColor.Parse(top), SkiaSharp.SKColor.Parse(bottom)], SkiaSharp.SKShaderTileMode.Clamp);
            using var paint = new SkiaSharp.SKPaint { Shader = shader };
            canvas.DrawRect(0, 0, size.X, size.Y, paint);
        })
        { Detail = 0.25f };
        return World.Current.Add(new SceneObject("Canvas", new RectTransform())
        {
            Components = [new Canvas { Order = 10 }, new Image { Sprite = back, KeepsShape = false }], Children = [.. parts],
        });
    }

    static SceneObject With(this SceneObject target, params Component[] components)
    {
        foreach (var component in components) target.Add(component);
        return target;
    }

    /// <summary>
    /// Children join in the order given, after those already there, so rows and grids can be filled
    /// by repeated calls in a loop.
    /// </summary>
    static SceneObject Holding(this SceneObject target, params SceneObject[] children)
    {
        foreach (var child in children) child.SetParent(target, false);
        return target;
    }

    static SceneObject Pic(Sprite? sprite, float x, float y, float w, float h) =>
        Ui.Box(sprite?.Name ?? "picture", x, y, w, h).With(new Image { Sprite = sprite });
    static SceneObject Label(string text, TextStyle style, float x, float y, float w, float h, Align align = Align.Center) =>
        Ui.Box("Label", x, y, w, h).With(new Text { Value = text, Style = style, AlignX = align });

    /// <summary>
    /// The caption is also the object's name, which is how Widgets finds "Pressed" and "Small"
    /// later; changing such a caption breaks the lookup.
    /// </summary>
    static SceneObject Push(Sprite skin, string text, float x, float y, float w, float h, bool alive = true) =>
        Ui.Box(text, x, y, w, h).With(new Image { Sprite = skin }, new Button { Interactable = alive })
            .Holding(Ui.Stretched("Text", 14, 14, 14, 8).With(new Text { Value = text, Style = Lettering.Button }));

    /// <summary>
    /// The slider sits on the track but is given the fill, which lies in an inner room so that it
    /// keeps clear of the track's edges. The value is a share: 0.45 stands for a bar filled to 45
    /// percent.
    /// </summary>
    static SceneObject Bar(float x, float y, float w, float value, Color color)
    {
        var fill = Ui.Stretched("Fill").With(new Image { Sprite = Skins.Juice, Color = color });
        return Ui.Box("Bar", x, y, w, 30).With(new Image { Sprite = Skins.Track }, new Slider { Value = value, Fill = (RectTransform)fill.Transform })
            .Holding(Ui.Stretched("Room", 4, 5, 4, 5).Holding(fill));
    }

    /// <summary>A score that changes with every picture.</summary>
    sealed class Counting : Component
    {
        /// <summary>
        /// With one update a step, the 45 steps before the picture is saved bring this to 48250 +
        /// 45 * 7 = 48565.
        /// </summary>
        int _score = 48250;
        protected override void Update() => Object.Get<Text>()!.SetNumber(_score += 7, digits: 6);
    }

    sealed class Focused : Component
    {
        protected override void Update()
        {
            // The equality lets this happen once. 40 must stay below the 45 steps Program takes,
            // or the picture would be saved before the field has the focus.
            if (Time.Frame == 40) Get<TextField>()!.Focus();         // late, so that the blinking caret is seen
        }
    }

    // ---- sets

    static void Widgets()
    {
        // The text is made first because the TextField on the box needs a reference to it, while
        // the text itself goes on a child that is inset from the box's edges.
        var field = new Text { Style = Lettering.Head, AlignX = Align.Start };
        var typed = new TextField { Label = field, Value = "Quillo <3" };
        var canvas = Canvas("#8ADAFF", "#4AA6F0",
            Pic(Skins.Panel, 0, 20, 680, 1120),
            Ui.Box("Inside", 0, 30, 644, 1070).With(new Image { Sprite = Skins.Inside, Color = "FFF3DA" }),
            Pic(Skins.Ribbon, 0, 570, 560, 98), Label("All widgets", Lettering.Title, 0, 575, 420, 80),
            Push(Skins.GreenButton, "Collect", -210, 470, 200, 92), Push(Skins.BlueButton, "Pressed", 0, 470, 200, 92),
            Push(Skins.YellowButton, "Dead", 210, 470, 200, 92, false),
            Push(Skins.VioletButton, "A longer caption that shrinks", -210, 360, 200, 92), Push(Skins.CoralButton, "Close", 0, 360, 200, 92),
            Push(Skins.HeroButton, "RUN!", 210, 360, 200, 110),
            Bar(-210, 270, 200, 0.02f, "5AC84A"), Bar(0, 270, 200, 0.45f, "FFB52E"), Bar(210, 270, 200, 1, "4DB8FF"),
            Ui.Box("Field", -105, 200, 410, 66).With(new Image { Sprite = Skins.Card }, typed, new Focused())
                .Holding(Ui.Stretched("Text", 24, 10, 24, 6).With(field)),
            Switch(160, 200, true), Switch(260, 200, false),
            Pic(Skins.Counter, -190, 110, 240, 50), Pic(Icons.Get("coin"), -290, 112, 58, 58),
            Ui.Box("Number", -190, 112, 200, 44).With(new Text { Style = Lettering.Count, AlignX = Align.End, Value = "12,480" }),
            Pic(Skins.Pill, 130, 110, 330, 76),
            Ui.Box("Score", 130, 112, 300, 70).With(new Text { Style = Lettering.Score, AlignX = Align.End }, new Counting()),
            Timer(-250, -10, 0.72f, "FF6F61"), Timer(-120, -10, 0.38f, "FFC83D"),
            Ui.Box("Half", 10, -10, 100, 100).With(new Image { Sprite = Icons.Get("gift"), Fill = FillMode.Vertical, FillAmount = 0.6f }),
            Ui.Box("Grey", 130, -10, 100, 100).With(new Image { Sprite = Icons.Get("crown"), Grey = true }),
            Ui.Box("Turned", 250, -10, 90, 90).With(new Image { Sprite = Icons.Get("star") }),
            Label("Collect <color=#D9551A>250 coins</color> <icon=coin> in one run and open a new card bag! Lines wrap in their box.",
                Lettering.Body, 0, -130, 560, 90),
            Ui.Box("Cut", 0, -250, 600, 110).With(new ClipMask { Radius = 30, Softness = 3 }).Holding(
                Ui.Stretched("Back").With(new Image { Sprite = Skins.Soft, Color = "93D2F8" }),
                Pic(Skins.Glow, -200, 0, 300, 300), Pic(Icons.Get("Hamburger"), -240, 10, 150, 150), Pic(Icons.Get("Taco"), -60, -30, 150, 150),
                Pic(Icons.Get("Sushi"), 110, 30, 150, 150), Pic(Icons.Get("Doughnut"), 270, 0, 150, 150)),
            Ui.Box("Sparks", 0, -480, 500, 10)
                .With(new InterfaceParticles
                {
                    Sprites = [Skins.Spark, Icons.Get("star")!, Icons.Get("coin")!], Colors = ["FFFFFF", "FFE08A"], Direction = 0, Spread = 30,
                    Speed = (80, 200), Gravity = 120, Size = (18, 40), Emission = 30
                }),
            Ui.Box("Faded", 0, -390, 600, 110).With(new CanvasGroup { Alpha = 0.5f })
                .Holding(Push(Skins.GreenButton, "Faded", -200, 0, 190, 90), Push(Skins.GreenButton, "Small", 0, 0, 190, 90),
                    Push(Skins.GreenButton, "Turned", 200, 0, 190, 90)));
        // Two objects are named "Turned": the star, which is higher in the tree and comes earlier,
        // and a button inside "Faded". Starting the search at "Faded" is what reaches the button.
        canvas.FindDeep("Turned")!.LocalAngles = new(0, 0, 20);
        canvas.FindDeep("Faded")!.FindDeep("Small")!.LocalScale = new(0.6f);
        canvas.FindDeep("Faded")!.FindDeep("Turned")!.LocalAngles = new(0, 0, -8);
        // Input.Press takes a point on the screen, so the button's place has to be converted, and
        // the button must already be in the canvas. Nothing here lets go again.
        var pressed = canvas.FindDeep("Pressed")!;
        Input.Press(InterfaceSystem.ToScreen(pressed.Position));
    }

    /// <summary>
    /// Both marks lie on the same spot and go to the Toggle, which has one for each state. The
    /// round skin is chosen here once, from the starting state.
    /// </summary>
    static SceneObject Switch(float x, float y, bool on)
    {
        SceneObject yes = Pic(Icons.Get("check"), 0, 3, 44, 44), no = Pic(Icons.Get("close"), 0, 3, 44, 44);
        return Ui.Box("Switch", x, y, 80, 80)
            .With(new Image { Sprite = on ? Skins.Rounds[Tones.Leaf] : Skins.Rounds[Tones.Coral] },
                new Toggle { IsOn = on, OnMark = yes, OffMark = no }).Holding(yes, no);
    }

    static SceneObject Timer(float x, float y, float left, Color color) =>
        Pic(Skins.RingBack, x, y, 104, 104)
            .Holding(Ui.Stretched("Ring")
                .With(new Image { Sprite = Skins.Ring, Color = color, Fill = FillMode.Radial, FillAmount = left }),
                Pic(Icons.Get("Magnet"), 0, 0, 66, 66));

    // Thai has no spaces between words; its texts carry zero-width spaces where a line may end.
    static readonly (string Tag, string Name, string Text)[] languages =
    [
        ("en", "English", "Collect <color=#FFD84A>250 coins</color> in one run and open a new card bag!"),
        ("de", "Deutsch", "Sammle <color=#FFD84A>250 Münzen</color> in einem Lauf und öffne eine neue Kartentüte!"),
        ("fr", "Français", "Ramasse <color=#FFD84A>250 pièces</color> en une course et ouvre un nouveau sachet de cartes\u00A0!"),
        ("es", "Español", "¡Consigue <color=#FFD84A>250 monedas</color> en una carrera y abre un nuevo sobre de cartas!"),
        ("pt", "Português", "Junte <color=#FFD84A>250 moedas</color> em uma corrida e abra um novo pacote de cartas!"),
        ("it", "Italiano", "Raccogli <color=#FFD84A>250 monete</color> in una corsa e apri una nuova bustina di carte!"),
        ("id", "Indonesia", "Kumpulkan <color=#FFD84A>250 koin</color> dalam satu lari dan buka kantong kartu baru!"),
        ("tr", "Türkçe", "Bir koşuda <color=#FFD84A>250 jeton</color> topla ve yeni bir kart paketi aç!"),
        ("ru", "Русский", "Собери <color=#FFD84A>250 монет</color> за один забег и открой новый пакет карт!"),
        ("ja", "日本語", "1回のランで<color=#FFD84A>コイン250枚</color>を集めて、新しいカード袋を開けよう！"),
        ("ko", "한국어", "한 번 달리면서 <color=#FFD84A>코인 250개</color>를 모아 새 카드 봉투를 열어 보세요!"),
        ("zh-CN", "简体中文", "在一次奔跑中收集<color=#FFD84A>250枚金币</color>，打开新的卡包！"),
        ("zh-TW", "繁體中文", "在一次奔跑中收集<color=#FFD84A>250枚金幣</color>，打開新的卡包！"),
        ("th", "ไทย", "เก็บ\u200B<color=#FFD84A>เหรียญ 250 เหรียญ</color>\u200Bใน\u200Bการ\u200Bวิ่ง\u200Bครั้ง\u200Bเดียว \u200Bแล้ว\u200Bเปิด\u200Bซอง\u200Bการ์ด\u200Bใหม่!"),
        ("ar", "العربية", "اجمع <color=#FFD84A>250 عملة</color> في جولة واحدة وافتح حقيبة بطاقات جديدة!"),
    ];

    static void Languages()
    {
        // Fifteen rows of 70 with 14 gaps of 8 take 1162 of the 1180 units; a sixteenth would need
        // 1240 and run over.
        var rows = Ui.Box("Rows", 0, -20, 660, 1180).With(new ColumnLayout { Spacing = 8 });
        foreach (var (tag, name, text) in languages)
            rows.Holding(Ui.Box(tag, 0, 0, 650, 70).Holding(
                Ui.At(new(0, 0.5f), "Name", 86, 0, 172, 66).With(new Image { Sprite = tag == "en" ? Skins.GreenButton : Skins.BlueButton })
                    .Holding(Ui.Stretched("Text", 12, 10, 12, 6).With(new Text { Value = name, Style = Lettering.Count, Language = tag })),
                Ui.Stretched("Text", 190, 0, 4, 0).With(new Text { Value = text, Style = Lettering.Label, Language = tag, AlignX = Align.Start })));
        Canvas("#3A1F78", "#1E1448", rows, Label("Languages", Lettering.Title, 0, 600, 500, 70));
    }

    static void Lists()
    {
        var food = new[] { "Hamburger", "Taco", "Sushi", "Doughnut", "Waffle", "NPizza", "Paella", "Tempura" };
        var good = Ui.Box("Good", 0, 0, 96, 96).With(new Image { Sprite = Skins.Card })
            .Holding(Ui.Stretched("Icon", 12, 14, 12, 10).With(new Image()));
        var goods = Ui.At(new(0.5f, 0), "Goods", 0, 62, 600, 104)
            .With(new ClipMask(),
                new LoopList
                {
                    Axis = Axis.Horizontal, Cell = good, Spacing = 8,
                    Fill = static (cell, i) => cell.Find("Icon")!.Get<Image>()!.Sprite = Icons.Get(i % 3 == 0 ? "coin" : i % 3 == 1 ? "gem" : "key")
                });
        var mail = Ui.Box("Mail", 0, 0, 640, 240).With(new Image { Sprite = Skins.Card }).Holding(
            Ui.At(new(0, 1), "Icon", 60, -56, 80, 80).With(new Image()),
            Ui.At(new(0.5f, 1), "Title", 40, -56, 480, 70).With(new Text { Style = Lettering.Head, AlignX = Align.Start }), goods);
        // Fill looks parts up by name in the cell it is handed rather than using the variables
        // above, because those refer to the pattern cell and not to the one being filled.
        var list = new LoopList
        {
            Cell = mail, Count = 1000, Spacing = 12, Padding = 10,
            Fill = (cell, row) =>
            {
                cell.Find("Icon")!.Get<Image>()!.Sprite = Icons.Get(food[row % food.Length]);
                cell.Find("Title")!.Get<Text>()!.SetNumber(row, "Message number ", row % 3 == 0 ? " (short)" : " with many goods");
                var inner = cell.Find("Goods")!;
                // Every third row is short: its goods are hidden and its height is 120, not 230.
                // Both cases set both values, so a cell filled for another row before keeps
                // nothing of it. Row 501 is short, 500 and 502 are not.
                inner.SetActive(row % 3 != 0);
                ((RectTransform)cell.Transform).Height = row % 3 == 0 ? 120 : 230;
                inner.Get<LoopList>()!.Count = 40;
                if (inner.Active) inner.Get<LoopList>()!.Refill(row);
            },
        };
        var year = Ui.Box("Year", 0, 0, 200, 60).With(new Text { Style = Lettering.Big });
        // Index 0 is the year 1926, so the 100 cells end at 2025.
        var wheel = new SnapList
        {
            Cell = year, Count = 100, Interval = 0.2f, Fill = static (cell, i) => cell.Get<Text>()!.SetNumber(1926 + i),
            Place = static (cell, place) =>
            {
                // With the chosen year at place 0.5, away is 0 in the middle and 1 at places 0 and
                // 1. At place 0.25 it is 0.5: the year stands 65 above the middle at 0.75 of its
                // size and half faded. At the ends alpha is 0, so years come and go unseen.
                float away = MathF.Abs(place - 0.5f) * 2;
                cell.LocalPosition = new(0, (0.5f - place) * 260, 0);
                cell.LocalScale = new(1 - away * 0.5f);
                cell.Get<Text>()!.Alpha = 1 - away;
            },
        };
        Canvas("#8ADAFF", "#4AA6F0",
            Ui.Box("List", 0, 170, 680, 900).With(new TapBlocker(), new ClipMask { Softness = 12 }, list),
            Pic(Skins.Panel, 0, -460, 400, 300), Ui.Box("Wheel", 0, -450, 300, 240).With(new TapBlocker(), new ClipMask(), wheel));
        // ScrollBy moves on from where Refill starts, so the order matters, as it does for the
        // wheel: JumpTo sets 1986 at once and GlideTo then travels towards 1990.
        list.Refill(500);
        list.ScrollBy(70);
        wheel.JumpTo(60);
        wheel.GlideTo(64);
    }

    static void Layouts()
    {
        SceneObject Tile(float w, float h, Color color) => Ui.Box("Tile", 0, 0, w, h).With(new Image { Sprite = Skins.Soft, Color = color });
        var row = Ui.Box("Row", 0, 520, 680, 120).With(new Image { Sprite = Skins.Card }, new RowLayout { Spacing = 10, Padding = 16 })
            .Holding(Tile(60, 60, "FF9C8C"), Tile(120, 80, "9FE0FF"), Tile(90, 40, "BDF07C"));
        // Padding and gaps leave 680 - 2 * 16 - 2 * 10 = 628 along the row. The last two tiles ask
        // for 10 each and share what is left over as 1 to 2.
        var shares = Ui.Box("Shares", 0, 380, 680, 120)
            .With(new Image { Sprite = Skins.Card }, new RowLayout { Spacing = 10, Padding = 16, SizesAlong = true, FillsAcross = true })
            .Holding(Tile(60, 60, "FF9C8C"), Tile(10, 80, "9FE0FF").With(new LayoutElement { Width = 10, Flexible = 1 }),
                Tile(10, 40, "BDF07C").With(new LayoutElement { Width = 10, Flexible = 2 }));
        // Five cells take 5 * 110 + 4 * 12 = 598 of the 680 and a sixth would need 720, so eight
        // tiles give a row of five and one of three, which shows CentresLastRow.
        var grid = Ui.Box("Grid", 0, 160, 680, 280)
            .With(new Image { Sprite = Skins.Card }, new GridLayout { CellSize = new(110, 110), Spacing = new(12, 12), CentresLastRow = true });
        for (int i = 0; i < 8; i++) grid.Holding(Tile(1, 1, i % 2 == 0 ? "FFEA8A" : "AE94FF"));
        // The height of 10 is only a start: the column stacks and sizes its children, and
        // ContentFitter takes the card's height from the result. The button names its own height
        // of 80 through a LayoutElement.
        var letter = Ui.Box("Letter", 0, -200, 560, 10)
            .With(new Image { Sprite = Skins.Card }, new ColumnLayout { Padding = 30, Spacing = 14, SizesAlong = true, FillsAcross = true },
                new ContentFitter())
            .Holding(Label("This card is as high as it needs to be", Lettering.Head, 0, 0, 1, 1),
                Label("It holds a heading, a paragraph that wraps into as many lines as its width asks for, and a button. Nobody had to count the lines.", Lettering.Body, 0, 0, 1, 1),
                Push(Skins.GreenButton, "Good", 0, 0, 200, 80).With(new LayoutElement { Height = 80 }));
        Canvas("#8ADAFF", "#4AA6F0", row, shares, grid, letter);
    }

    static void ShowIcons()
    {
        // Ten columns take 10 * 62 + 9 * 8 = 692 of the 720 units. 17 rows take 1258 of the 1270,
        // so there is room for 170 icons.
        var grid = Ui.Box("Icons", 0, 0, 720, 1270).With(new GridLayout { CellSize = new(62, 62), Spacing = new(8, 12), Columns = 10 });
        foreach (string name in Icons.Names) grid.Holding(Pic(Icons.Get(name), 0, 0, 62, 62));
        Canvas("#FFF4DC", "#8ADAFF", grid);
    }
}
