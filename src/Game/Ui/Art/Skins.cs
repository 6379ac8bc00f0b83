using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;

namespace LarderLane;

/// <summary>
/// Panels, buttons and other stretching parts. All share the light of the icons: ink outline, bright upper edge, dark
/// lower lip, soft shadow straight below. Colours carry meaning: green goes on, yellow costs coins, violet costs gems,
/// blue is neutral, coral closes.
/// </summary>
public static partial class Skins
{
    // The shapes are drawn on a field 1080 wide, the canvas is 720.
    const float Fine = 1.5f;
    const float Line = 5;   // ink outline, the same as around icons and letters

    public static readonly Sprite
        GreenButton = Button(Leaf), YellowButton = Button(Yellow), VioletButton = Button(Violet), BlueButton = Button(Sky),
            CoralButton = Button(Coral), GreyButton = Button(Grey),
        /// <summary>The one most important button of a screen.</summary>
        HeroButton = Button(Leaf, 64, 13),
        ChosenTab = Button(Sky, 50, 11), CallingTab = Button(Yellow, 50, 11), OfferCard = Button(Violet, 56, 13),
        Panel = Frame("Panel", 70, 70, 76, 34, (c, w, h) =>
        {
            Shadow(c, w, h, 60, 14, 0.4f);
            Fill(c, 0, 0, w, h, 60, Toy.Ink);
            Fill(c, Line, Line, w - Line * 2, h - Line * 2, 55, Rgb(0xE2BE8C));
            Fill(c, Line, Line, w - Line * 2, h - Line * 2 - 12, 55, Rgb(0xFFF4DC));
            Rim(c, Line + 2, Line + 2, w - Line * 2 - 4, h - Line * 2 - 16, 53, SKColors.White, 4);
            Fill(c, 24, 24, w - 48, h - 60, 38, Rgb(0xD9B88C));
        }),
        /// <summary>The coloured inside of a panel; white, so that it takes any gradient.</summary>
        Inside = Frame("Inside", 42, 42, 42, 0, (c, w, h) => Fill(c, 0, 0, w, h, 36, SKColors.White)),
        /// <summary>The paper inside a panel.</summary>
        Paper = Frame("Paper", 42, 0, 0, 0, (c, w, h) => Slope(c, w, h, 36, Rgb(0xFFF9EC), Rgb(0xFBE6C4))),
        Soft = Frame("Soft", 28, 28, 28, 0, (c, w, h) => Fill(c, 0, 0, w, h, 24, SKColors.White)),
        Pill = Frame("Pill", 44, 0, 0, 6, (c, w, h) =>
        {
            Fill(c, 0, 0, w, h, h / 2, Toy.Ink.WithAlpha(205));
            Rim(c, 0, h * 0.5f, w, h * 0.5f, h / 2, SKColors.White.WithAlpha(40), 0);
            Stroke(c, 1.5f, 1.5f, w - 3, h - 3, h / 2, SKColors.White.WithAlpha(70), 3);
        }),
        /// <summary>The same for several lines of text.</summary>
        Plate = Frame("Plate", 62, 62, 62, 6, (c, w, h) =>
        {
            Fill(c, 0, 0, w, h, 54, Toy.Ink.WithAlpha(222));
            Stroke(c, 1.5f, 1.5f, w - 3, h - 3, 52, SKColors.White.WithAlpha(90), 3);
        }),
        /// <summary>The menus' heavier counter; the run keeps the see-through pill.</summary>
        Counter = Frame("Counter", 44, 0, 0, 14, (c, w, h) =>
        {
            Shadow(c, w, h, h / 2, 6, 0.3f);
            Fill(c, 0, 0, w, h, h / 2, Toy.Ink);
            Fill(c, 4, 4, w - 8, h - 8, h / 2, Rgb(0xDDB680));
            Fill(c, 4, 4, w - 8, h - 12, h / 2, Rgb(0xFFF4DC));
            Fill(c, 10, 9, w - 20, h - 22, h / 2, Toy.Ink);
            Fill(c, 10, 13, w - 20, h - 26, h / 2, Rgb(0x463A72));
        }),
        Track = Frame("Track", 24, 0, 0, 0, (c, w, h) =>
        {
            Fill(c, 0, 0, w, h, h / 2, Toy.Ink);
            Fill(c, 4, 7, w - 8, h - 11, h / 2, Rgb(0x463A6C));
        }),
        /// <summary>A bright frame around what the player should look at.</summary>
        Focus = Frame("Focus", 60, 60, 60, 20, (c, w, h) =>
        {
            Stroke(c, 0, 0, w, h, 46, Toy.Ink.WithAlpha(150), 22);
            Stroke(c, 0, 0, w, h, 46, SKColors.White, 11);
        }),
        /// <summary>A deeper hollow, in which tabs and knobs slide.</summary>
        Groove = Frame("Groove", 52, 0, 0, 0, (c, w, h) =>
        {
            Fill(c, 0, 0, w, h, 48, Toy.Ink);
            Fill(c, 5, 9, w - 10, h - 14, 43, Rgb(0x463A6C));
        }),
        /// <summary>Filling of a track, tinted by the caller.</summary>
        Juice = Frame("Juice", 20, 0, 0, 0, (c, w, h) =>
        {
            Fill(c, 0, 0, w, h, h / 2, Rgb(0xD8D8D8));
            Fill(c, 0, 0, w, h * 0.78f, h * 0.39f, SKColors.White);
        }),
        Card = Slab(0xFFF4DC, 0xE0BD8E),
        Bar = Frame("Bar", 90, 0, 0, 30, (c, w, h) =>
        {
            using (var p = new SKPaint { IsAntialias = true, Color = Toy.Ink.WithAlpha(110), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12) })
                c.DrawRect(-40, -4, w + 80, h + 60, p);
            Fill(c, -40, 0, w + 80, h + 90, 0, Toy.Ink);
            Fill(c, -40, Line, w + 80, h + 90, 0, Rgb(0xFFF4DC));
            Fill(c, -40, Line + 9, w + 80, 4, 0, Rgb(0xDDB680));
            Fill(c, -40, Line + 13, w + 80, h + 90, 0, Sky.Deep);
            using var shader = SKShader.CreateLinearGradient(new(0, 20), new(0, h), [Rgb(0x5CBCFB), Rgb(0x2C7FDA)], SKShaderTileMode.Clamp);
            using var face = new SKPaint { IsAntialias = true, Shader = shader };
            c.DrawRect(-40, Line + 17, w + 80, h + 90, face);
            Fill(c, -40, Line + 17, w + 80, 4, 0, Rgb(0xA8E2FF));
        }),
        Tag = Frame("Tag", 26, 0, 0, 10, (c, w, h) =>
        {
            Fill(c, 0, 0, w, h, h / 2, Toy.Ink);
            Fill(c, 4, 4, w - 8, h - 8, h / 2, Coral.Dark);
            Fill(c, 4, 4, w - 8, h - 12, h / 2, Coral.Base);
        }),
        Ribbon = Frame("Ribbon", 120, 0, 0, 26, (c, w, h) =>
        {
            var shade = Berry with { Light = Berry.Base, Base = Rgb(0xB0347A), Dark = Rgb(0x8A2468) };
            foreach (int s in (int[])[0, 1])
            {
                c.Save();
                if (s == 1) { c.Translate(w, 0); c.Scale(-1, 1); }
                float top = h * 0.26f, bottom = h * 1.12f;
                new Toy().Solid(Toy.Soft(Svg($"M0 {top}H104V{bottom}H0L26 {(top + bottom) / 2}Z"), 8), shade, 8)
                    .Render(c, Line, 4);
                // the fold that leads behind the front band
                using var fold = Svg($"M56 {h - 8}L106 {h - 8}V{bottom}Z");
                using var p = new SKPaint { IsAntialias = true, Color = Rgb(0x5E1250) };
                c.DrawPath(fold, p);
                c.Restore();
            }
            Raised(c, 50, 0, w - 100, h, 24, Berry, 0, 12);
        });

    public static readonly IReadOnlyDictionary<Tone, Sprite> Rounds = new Dictionary<Tone, Sprite>
    {
        [Sky] = Round(Sky), [Leaf] = Round(Leaf), [Coral] = Round(Coral), [Yellow] = Round(Yellow), [Violet] = Round(Violet),
        [Orange] = Round(Orange), [Teal] = Round(Teal), [Berry] = Round(Berry)
    };

    /// <summary>The coloured field behind a thing on a card.</summary>
    public static readonly IReadOnlyDictionary<Tone, Sprite> Wells = new Dictionary<Tone, Sprite>
    {
        [Sky] = Well(Sky), [Leaf] = Well(Leaf), [Coral] = Well(Coral), [Yellow] = Well(Yellow), [Violet] = Well(Violet), [Orange] = Well(Orange),
        [Teal] = Well(Teal), [Berry] = Well(Berry), [Cream] = Well(Cream), [Grey] = Well(Grey)
    };

    /// <summary>The cards of those on the podium.</summary>
    public static readonly Sprite[] Podium = [Slab(0xFFE07A, 0xE59A2A), Slab(0xE4EAF6, 0x9FA9C6), Slab(0xF8C69A, 0xC97F46)];

    public static readonly Sprite
        /// <summary>Around the player's own row.</summary>
        OwnRim = Frame("OwnRim", 44, 44, 48, 20, static (c, w, h) =>
        {
            Stroke(c, 7, 7, w - 14, h - 18, 29, Leaf.Dark, 12);
            Stroke(c, 6, 6, w - 12, h - 17, 30, Leaf.Base, 8);
        }),
        Dot = Picture("Dot", 44, 44, 6, c =>
        {
            Fill(c, 0, 0, 44, 44, 22, Toy.Ink);
            Fill(c, 3, 3, 38, 38, 19, SKColors.White);
            Fill(c, 7, 7, 30, 30, 15, Coral.Dark);
            Fill(c, 7, 7, 30, 26, 13, Coral.Base);
        }),
        /// <summary>Points to the neighbours of the chosen tab.</summary>
        TabArrow = Chevron(Sky), CallingTabArrow = Chevron(Yellow),
        /// <summary>This way! Drawn in the world, so that one can look through it.</summary>
        Chevrons = Picture("Chevrons", 128, 128, 0, static c =>
        {
            for (int i = 0; i < 3; i++)
            {
                var way = $"M{24 + i * 8} {46 + i * 32}L64 {18 + i * 34}L{104 - i * 8} {46 + i * 32}";
                using SKPath edge = Toy.Line(way, 23 - i * 3), shape = Toy.Line(way, 14 - i * 3);
                using SKPaint ink = new() { IsAntialias = true, Color = Toy.Ink }, face = new() { IsAntialias = true, Color = SKColors.White };
                c.DrawPath(edge, ink);
                c.DrawPath(shape, face);
            }
        }),
        Bubble = Picture("Bubble", 186, 186, 8, c =>
        {
            using (var ring = new SKPaint
            {
                IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 9, Color = Toy.Ink.WithAlpha(120)
            }) c.DrawCircle(93, 93, 86, ring);
            using (var shader = SKShader.CreateRadialGradient(new(93, 93), 88,
                [SKColors.White.WithAlpha(40), Rgb(0x9FE0FF).WithAlpha(90), Rgb(0xFFB8E8).WithAlpha(190)], [0.3f, 0.78f, 1], SKShaderTileMode.Clamp))
            using (var skin = new SKPaint { IsAntialias = true, Shader = shader }) c.DrawCircle(93, 93, 88, skin);
            using var light = new SKPaint
            {
                IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, Color = SKColors.White.WithAlpha(220), StrokeCap = SKStrokeCap.Round
            };
            c.DrawCircle(93, 93, 84, light);
            light.StrokeWidth = 12;
            c.DrawArc(new(24, 24, 162, 162), 195, 52, false, light);
            c.DrawArc(new(24, 24, 162, 162), 260, 6, false, light);
        }),
        Badge = Picture("Badge", 120, 120, 8, c => new Toy().Solid(Star(60, 59, 55, 44, 8, 16, 22.5f), Sky, 9).Render(c)),
        Glow = Picture("Glow", 128, 128, 0, 0.25f, c =>
        {
            using var shader = SKShader.CreateRadialGradient(new(64, 64), 64,
                [SKColors.White, SKColors.White.WithAlpha(110), SKColors.White.WithAlpha(28), SKColors.White.WithAlpha(0)], [0, 0.3f, 0.65f, 1],
                    SKShaderTileMode.Clamp);
            using var p = new SKPaint { Shader = shader, IsDither = true };
            c.DrawRect(0, 0, 128, 128, p);
        }),
        Rays = Picture("Rays", 512, 512, 0, 0.4f, c =>
        {
            using var shader = SKShader.CreateRadialGradient(new(256, 256), 256,
                [SKColors.White.WithAlpha(190), SKColors.White.WithAlpha(90), SKColors.White.WithAlpha(0)], [0.1f, 0.5f, 1], SKShaderTileMode.Clamp);
            using var p = new SKPaint { Shader = shader, IsAntialias = true };
            const int count = 12;
            for (int i = 0; i < count; i++)
            {
                float a = i * MathF.Tau / count, d = MathF.Tau / count / 4.2f;
                using var b = new SKPathBuilder();
                b.MoveTo(256, 256);
                b.LineTo(256 + 300 * MathF.Cos(a - d), 256 + 300 * MathF.Sin(a - d));
                b.LineTo(256 + 300 * MathF.Cos(a + d), 256 + 300 * MathF.Sin(a + d));
                b.Close();
                using var ray = b.Detach();
                c.DrawPath(ray, p);
            }
        }),
        Spark = Picture("Spark", 64, 64, 0, c =>
        {
            using var star = Svg("M32 2C34 24 40 30 62 32C40 34 34 40 32 62C30 40 24 34 2 32C24 30 30 24 32 2Z");
            using var p = new SKPaint { IsAntialias = true, Color = SKColors.White };
            c.DrawPath(star, p);
        }),
        /// <summary>The sign that stands for the space bar.</summary>
        SpaceBar = Picture("SpaceBar", 96, 40, 0, static c =>
        {
            using var sign = Svg("M8 6V32H88V6");
            using var p = new SKPaint
            {
                IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 12, Color = Rgb(0x6B4A2E), StrokeCap = SKStrokeCap.Round,
                StrokeJoin = SKStrokeJoin.Round
            };
            c.DrawPath(sign, p);
        }),
        /// <summary>Lies over a round button that rests, drawn as a pie.</summary>
        Disc = Picture("Disc", 128, 128, 0, static c => Fill(c, 0, 0, 128, 128, 64, SKColors.White)),
        /// <summary>A ring for timers, drawn as a pie.</summary>
        Ring = Picture("Ring", 128, 128, 2, c =>
        {
            using var p = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 13, Color = SKColors.White };
            c.DrawCircle(64, 64, 56, p);
        }),
        RingBack = Picture("RingBack", 128, 128, 10, c =>
        {
            Fill(c, -5, -5, 138, 138, 69, Toy.Ink);
            Fill(c, 0, 0, 128, 128, 64, Rgb(0x5A4E86));
            Fill(c, 14, 14, 100, 100, 50, Toy.Ink);
            Fill(c, 18, 18, 92, 92, 46, Rgb(0x6FB9EE));
        }),
        /// <summary>What somebody says; its tail points down from the middle.</summary>
        Speech = Picture("Speech", 260, 104, 8, static c =>
        {
            using var shape = Union(Box(6, 4, 248, 72, 30), Soft(Svg("M112 66H150L128 100Z"), 4));
            using SKPaint ink = new() { IsAntialias = true, Color = Toy.Ink, Style = SKPaintStyle.Stroke, StrokeWidth = 9, StrokeJoin = SKStrokeJoin.Round },
                paper = new() { IsAntialias = true, Color = Rgb(0xFFFCF2) };
            c.DrawPath(shape, ink);
            c.DrawPath(shape, paper);
        }),
        /// <summary>The board below the awning, behind which goods on shelves disappear.</summary>
        Beam = Picture("Beam", 1080, 280, 20, c =>
        {
            Shadow(c, 1080, 270, 0, 10, 0.5f);
            Fill(c, -60, 0, 1200, 280, 0, Toy.Ink);
            Fill(c, -60, 0, 1200, 274, 0, Brown.Dark);
            Fill(c, -60, 0, 1200, 262, 0, Brown.Base);
            Fill(c, -60, 255, 1200, 5, 0, Brown.Light);
        }),
        /// <summary>Pennants on a line, for the head of a festive screen.</summary>
        Bunting = Picture("Bunting", 1080, 210, 20, static c =>
        {
            Tone[] colours = [Coral, Yellow, Sky, Leaf, Orange, Teal, Berry];
            const int flags = 10;
            var toy = new Toy();
            for (int i = 0; i < flags; i++)
            {
                float x = 1080f / flags * (i + 0.5f), droop = 1 - MathF.Pow((x - 540) / 540, 2), y = 92 + 44 * droop, tilt = (540 - x) / 540 * 7;
                var flag = Soft(Svg($"M{x - 46} {y}H{x + 46}L{x} {y + 62}Z"), 8);
                toy.Solid(Turn(flag, tilt, x, y), colours[i % colours.Length], 7, 2.5f);
            }
            toy.Solid(Line("M-20 92Q540 184 1100 92", 9), Cream, 3, 2);
            toy.Render(c, 4, 4);
        }),
        Awning = Picture("Awning", 1080, 150, 20, c =>
        {
            const int stripes = 10;
            float w = 1080f / stripes;
            using (var p = new SKPaint
            {
                IsAntialias = true, Color = Toy.Ink.WithAlpha(90), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9)
            }) c.DrawRect(-20, 0, 1120, 120, p);
            var toy = new Toy();
            for (int i = -1; i <= stripes; i++)
            {
                float x = i * w;
                toy.Solid(Svg($"M{x} -30H{x + w}V88A{w / 2} {w / 2} 0 0 1 {x} 88Z"),
                    i % 2 == 0 ? Coral : Cream, 10, 2.5f);
            }
            toy.Render(c, 5, 4);
        });

    static SKColor Rgb(uint c) => Tone.Rgb(c);

    /// <summary>A part that stretches: the sides keep their size. With top 0 it is painted anew for each height.</summary>
    static Sprite Frame(string name, float side, float top, float bottom, float bleed, Action<SKCanvas, float, float> paint) =>
        new(name, (side * 2 + 8) / Fine, (top == 0 ? 100 : top + bottom + 8) / Fine, (canvas, size, _) =>
        {
            canvas.Scale(1 / Fine);
            paint(canvas, size.X * Fine, size.Y * Fine);
        })
        { Border = new(side / Fine, bottom / Fine, side / Fine, top / Fine), RepaintsHeight = top == 0, Bleed = bleed / Fine };

    /// <summary>A part of fixed proportions.</summary>
    static Sprite Picture(string name, float width, float height, float bleed, Action<SKCanvas> paint) =>
        Picture(name, width, height, bleed, 1, paint);

    /// <param name="detail">Soft things need few pixels.</param>
    static Sprite Picture(string name, float width, float height, float bleed, float detail, Action<SKCanvas> paint) =>
        new(name, width / Fine, height / Fine, (canvas, _, _) =>
        {
            canvas.Scale(1 / Fine);
            paint(canvas);
        })
        { Bleed = bleed / Fine, Detail = detail };

    static Sprite Button(Tone tone, float radius = 38, float rim = 0) => Frame("Button", radius + 14, 0, 0, 24, (c, w, h) =>
    {
        float r = Math.Min(radius, h / 2);
        Shadow(c, w, h, r, 9, 0.35f);
        Raised(c, 0, 0, w, h, r, tone, rim, Math.Clamp(h * 0.085f, 6, 14));
    });

    /// <summary>A card to put things on.</summary>
    static Sprite Slab(uint face, uint lip) => Frame("Card", 44, 44, 48, 20, (c, w, h) =>
    {
        Shadow(c, w, h, 36, 8, 0.3f);
        Fill(c, 0, 0, w, h, 36, Toy.Ink);
        Fill(c, 4, 4, w - 8, h - 8, 32, Rgb(lip));
        Fill(c, 4, 4, w - 8, h - 17, 32, Rgb(face));
    });

    static Sprite Well(Tone tone) =>
        Frame("Well", 30, 0, 0, 0, (c, w, h) => Slope(c, w, h, 24, Blend(tone.Light, SKColors.White, 0.6f), Blend(tone.Light, tone.Base, 0.35f)));

    static Sprite Chevron(Tone tone) => Picture("Chevron", 33, 45, 4, c =>
    {
        using var shape = Toy.Line("M9 8L24 22L9 36", 9);
        using var ink = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 6, StrokeJoin = SKStrokeJoin.Round, Color = tone.Deep
        };
        using var face = new SKPaint { IsAntialias = true, Color = SKColors.White };
        c.DrawPath(shape, ink);
        c.DrawPath(shape, face);
    });

    static Sprite Round(Tone tone) => Picture("Round", 128, 128, 16, c =>
    {
        Shadow(c, 128, 128, 64, 8, 0.35f);
        Raised(c, 0, 0, 128, 128, 64, tone, 9, 8);
    });

    /// <summary>The common body of everything that can be pressed.</summary>
    static void Raised(SKCanvas c, float x, float y, float w, float h, float r, Tone tone, float rim, float lip)
    {
        Fill(c, x, y, w, h, r, Toy.Ink);
        x += Line; y += Line; w -= Line * 2; h -= Line * 2; r -= Line;
        if (rim > 0)
        {
            Fill(c, x, y, w, h, r, Rgb(0xDDB680));
            Fill(c, x, y, w, h - rim * 0.6f, r, Rgb(0xFFF4DC));
            x += rim; y += rim; w -= rim * 2; h -= rim * 2.5f; r -= rim;
            Fill(c, x - 2.5f, y - 2.5f, w + 5, h + 5, r + 2.5f, tone.Deep);
        }
        Fill(c, x, y, w, h, r, tone.Dark);
        float face = h - lip;
        using (var shader = SKShader.CreateLinearGradient(new(0, y), new(0, y + face),
            [Blend(tone.Base, tone.Light, 0.6f), tone.Base, Blend(tone.Base, tone.Dark, 0.22f)], [0, 0.55f, 1], SKShaderTileMode.Clamp))
        using (var p = new SKPaint { IsAntialias = true, Shader = shader })
            c.DrawRoundRect(x, y, w, face, r, r, p);
        Rim(c, x + 3, y + 3, w - 6, face - 6, r - 3, Blend(tone.Light, SKColors.White, 0.55f), 5);
    }

    /// <summary>A round rectangle that changes its colour from top to bottom.</summary>
    static void Slope(SKCanvas c, float w, float h, float r, SKColor top, SKColor bottom)
    {
        using var shader = SKShader.CreateLinearGradient(default, new(0, h), [top, bottom], SKShaderTileMode.Clamp);
        using var p = new SKPaint { IsAntialias = true, Shader = shader, IsDither = true };
        r = Math.Min(r, Math.Min(w, h) / 2);
        c.DrawRoundRect(0, 0, w, h, r, r, p);
    }

    static void Fill(SKCanvas c, float x, float y, float w, float h, float r, SKColor color)
    {
        using var p = new SKPaint { IsAntialias = true, Color = color };
        r = Math.Min(r, Math.Min(w, h) / 2);
        c.DrawRoundRect(x, y, w, h, r, r, p);
    }

    static void Stroke(SKCanvas c, float x, float y, float w, float h, float r, SKColor color, float width)
    {
        using var p = new SKPaint { IsAntialias = true, Color = color, Style = SKPaintStyle.Stroke, StrokeWidth = width };
        c.DrawRoundRect(x, y, w, h, r, r, p);
    }

    /// <summary>The bright upper edge of a round rectangle.</summary>
    static void Rim(SKCanvas c, float x, float y, float w, float h, float r, SKColor color, float size)
    {
        if (size <= 0) return;
        using var path = Box(x, y, w, h, Math.Min(Math.Max(r, 0), h / 2));
        Crescent(c, path, 0, 0, size, color, 230);
    }

    static void Shadow(SKCanvas c, float w, float h, float r, float down, float alpha, float x = 0)
    {
        using var p = new SKPaint
        {
            IsAntialias = true, Color = Toy.Ink.WithAlpha((byte)(alpha * 255)), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, down * 0.6f)
        };
        c.DrawRoundRect(x, down, w, h, r, r, p);
    }
}
