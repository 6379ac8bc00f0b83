/*
 * Gives the icon drawings a shared vocabulary: tones, path builders and extension methods that put
 * ready-made things on a Toy. Path builders return an SKPath, and several change or dispose the
 * path they receive, so their results are best used in nested calls. Many shapes are written
 * around the origin, or with a radius of 1, and At then puts them in place. The extension methods
 * return the Toy so that calls can be chained, and what they add lies over what is already there.
 */
using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;

namespace LarderLane;

/// <summary>Drawing words that many icons share: tableware, garnish, sauce, straps, locks, shine.</summary>
public static class IconWords
{
    /// <summary>
    /// The four values of a tone run from its lightest colour to its darkest.
    /// </summary>
    public static readonly Tone
        Bun = new(0xFFE3A6, 0xF7B45C, 0xCB7A2C, 0x6E3612),
        Dough = new(0xFFF6D6, 0xFFE0A0, 0xE0AC5C, 0x8C5A22),
        Fried = new(0xFFDF8C, 0xF9A93C, 0xCB6A1C, 0x7A3410),
        Pasta = new(0xFFF2B0, 0xFFD463, 0xE39B2C, 0x94560E),
        Beef = new(0xC98A62, 0x965236, 0x6A3122, 0x3C1816),
        Tomato = new(0xFF9C80, 0xF2503C, 0xBE2A30, 0x701028),
        Gravy = new(0xC68650, 0x94542A, 0x6C361E, 0x40200E),
        Choco = new(0xA87454, 0x74442E, 0x502A20, 0x2E1616),
        Egg = new(0xFFE88A, 0xFFBE2E, 0xF08C12, 0x9C4A0C),
        Milk = new(0xFFFFFF, 0xFFFBF0, 0xE6D6C2, 0xA08268),
        Lettuce = new(0xDCF58C, 0x9BDB4C, 0x57AE38, 0x256A2C),
        Salmon = new(0xFFC49C, 0xFF8E5A, 0xE25F3C, 0x92301E),
        Wood = new(0xF2BE82, 0xCE8A4C, 0x9A5A30, 0x5A2E1C),
        Iron = new(0x8A80A8, 0x574C74, 0x383054, 0x201A34),
        Silver = new(0xFFFFFF, 0xDDE4F0, 0x9FA9C6, 0x525A80),
        Platinum = new(0xFFFFFF, 0xFFF0C4, 0xF0C46C, 0x9C6418);

    public static SKColor Rgb(uint c) => Tone.Rgb(c);

    // ---- shapes

    /// <summary>Places a shape that was written around its own middle.</summary>
    public static SKPath At(string svg, float x, float y, float size = 1, float degrees = 0) => At(Svg(svg), x, y, size, degrees);
    /// <summary>
    /// Changes the given path and returns that same object. It turns around the origin, then
    /// scales, then moves; after a move, the turn would swing the shape around the field's corner.
    /// For example (0, -30) with size 2 and 90 degrees at (50, 60) becomes (30, 0), then (60, 0),
    /// then (110, 60).
    /// </summary>
    public static SKPath At(SKPath p, float x, float y, float size = 1, float degrees = 0)
    {
        p.Transform(SKMatrix.CreateRotationDegrees(degrees));
        p.Transform(SKMatrix.CreateScaleTranslation(size, size, x, y));
        return p;
    }

    /// <summary>
    /// Flips the given path itself around the vertical line at x, so 44 becomes 84 for the default
    /// of 64.
    /// </summary>
    public static SKPath Mirror(SKPath p, float x = 64) { p.Transform(SKMatrix.CreateScaleTranslation(-1, 1, 2 * x, 0)); return p; }
    /// <summary>
    /// Needed when a shape is used again after At, Mirror or Within, since these alter or dispose
    /// what they are given.
    /// </summary>
    public static SKPath Copy(SKPath p) => new(p);

    /// <summary>The part of a shape that lies inside another, for print that must not run over an edge.</summary>
    public static SKPath Within(SKPath a, SKPath b) { var r = a.Op(b, SKPathOp.Intersect); a.Dispose(); return r; }

    /// <summary>A closed curve that runs smoothly along the given points.</summary>
    public static SKPath Smooth(params ReadOnlySpan<(float X, float Y)> points)
    {
        // The points pull the curve and are not touched by it, except where neighbours lie in
        // line; it passes through the midpoints between neighbours. For (0,0), (10,0), (10,10),
        // (0,10) it starts at (0,5), bends by (0,0) to (5,0), and so on round. At least one point
        // is needed, because the last one is read first.
        using var p = new SKPathBuilder();
        var last = points[^1];
        p.MoveTo((last.X + points[0].X) / 2, (last.Y + points[0].Y) / 2);
        for (int i = 0; i < points.Length; i++)
        {
            // The remainder makes the last point bend back to the first, which brings the curve to
            // its start before Close.
            var (a, b) = (points[i], points[(i + 1) % points.Length]);
            p.QuadTo(a.X, a.Y, (a.X + b.X) / 2, (a.Y + b.Y) / 2);
        }
        p.Close();
        return p.Detach();
    }

    /// <summary>An oval with soft waves along its edge: egg white, batter, a crumpled leaf.</summary>
    public static SKPath Wobble(float x, float y, float rx, float ry, int waves, float depth = 0.08f, float degrees = 0)
    {
        // Each wave needs a high and a low point. With no waves the array is empty and Smooth
        // throws.
        var points = new (float, float)[waves * 2];
        for (int i = 0; i < points.Length; i++)
        {
            // The i % 3 factor makes the waves uneven: at depth 0.08 the radii start 1.142, 0.958,
            // 1.102, 0.918. The base of 1.03 makes up for Smooth cutting inside its points. The
            // degrees move the waves along the edge and do not tilt the oval itself.
            float a = MathF.PI * i / waves + degrees * MathF.PI / 180, r = 1.03f + (i % 2 == 0 ? depth : -depth) * (i % 3 == 0 ? 1.4f : 0.9f);
            points[i] = (x + rx * r * MathF.Cos(a), y + ry * r * MathF.Sin(a));
        }
        return Smooth(points);
    }

    /// <summary>An oval made of round bumps: crust edge, lace, cream.</summary>
    public static SKPath Scallop(float x, float y, float rx, float ry, int bumps, float depth = 0.1f, float degrees = 0)
    {
        using var p = new SKPathBuilder();
        // Bumps start and end on the oval, and k pushes the control point between them outwards. A
        // bump rises by roughly depth: 10 bumps at 0.09 give k 1.24 and a peak at 1.10. Use three
        // bumps or more, since with two the cosine is practically zero and k becomes huge.
        float step = MathF.Tau / bumps, start = degrees * MathF.PI / 180, k = (1 + depth * 2) / MathF.Cos(step / 2);
        p.MoveTo(x + rx * MathF.Cos(start), y + ry * MathF.Sin(start));
        for (int i = 1; i <= bumps; i++)
        {
            float a = start + step * i, m = a - step / 2;
            p.QuadTo(x + rx * k * MathF.Cos(m), y + ry * k * MathF.Sin(m), x + rx * MathF.Cos(a), y + ry * MathF.Sin(a));
        }
        p.Close();
        return p.Detach();
    }

    /// <summary>A covering with a straight top whose lower edge runs down in drips of the given lengths.</summary>
    public static SKPath Drips(float left, float right, float top, float edge, params ReadOnlySpan<float> lengths)
    {
        using var p = new SKPathBuilder();
        // n drips and the n - 1 gaps between them are equally wide. From 6 to 122 with five
        // lengths, w is 116 / 9, about 12.9.
        float w = (right - left) / (lengths.Length * 2 - 1);
        p.MoveTo(left, top);
        p.LineTo(right, top);
        // Runs from right to left because the path has just drawn the top edge to the right. The
        // lengths are still given from left to right.
        for (int i = lengths.Length - 1; i >= 0; i--)
        {
            float x = left + i * 2 * w;
            p.LineTo(x + w, edge + lengths[i]);
            p.LineTo(x, edge + lengths[i]);
            // The first drip has no gap to its left, so Close draws the left side up to the top.
            if (i > 0) { p.LineTo(x, edge); p.LineTo(x - w, edge); }
        }
        p.Close();
        // Rounding by half of w turns the square end of a drip into a round one.
        return Soft(p.Detach(), w * 0.5f);
    }

    // ---- tableware

    /// <summary>A plate seen from the front, slightly from above.</summary>
    public static Toy Plate(this Toy t, Tone ring, float y = 96, float rx = 60, float ry = 20, float x = 64)
    {
        t.Solid(Oval(x, y, rx, ry), Tones.White, 7);
        t.Shade(Minus(Oval(x, y - 4, rx * 0.93f, ry * 0.78f), Oval(x, y - 4, rx * 0.80f, ry * 0.62f)), ring.Base);
        return t;
    }

    /// <summary>A plate seen from above.</summary>
    public static Toy Dish(this Toy t, Tone tone, Tone middle, float rx = 60, float ry = 56, float x = 64, float y = 64)
    {
        t.Solid(Oval(x, y, rx, ry), tone, 8);
        t.Inset(Oval(x, y - 3, rx * 0.8f, ry * 0.78f), middle, 4);
        return t;
    }

    /// <summary>A wooden board lying in front of us.</summary>
    public static Toy Board(this Toy t, float x = 2, float y = 92, float w = 124, float h = 26)
    {
        t.Solid(Box(x, y, w, h, h * 0.42f), Wood, h * 0.36f);
        t.Shade(Line($"M{x + 12} {y + h * 0.34f}H{x + w * 0.4f}M{x + w * 0.62f} {y + h * 0.34f}H{x + w - 14}", 2.6f), Wood.Dark);
        return t;
    }

    /// <summary>A bowl seen from the front; draw its filling first.</summary>
    public static Toy Bowl(this Toy t, Tone tone, float y = 66, float w = 120, float h = 54, float x = 64)
    {
        float l = x - w / 2, r = x + w / 2;
        t.Solid(Box(x - w * 0.22f, y + h - 8, w * 0.44f, 12, 5), tone, 4);
        t.Solid(Svg($"M{l} {y}Q{l + w * 0.02f} {y + h} {x - w * 0.18f} {y + h}H{x + w * 0.18f}Q{r - w * 0.02f} {y + h} {r} {y}Z"), tone, 9);
        t.Solid(Box(l - 3, y - 6, w + 6, 14, 7), tone, 4);
        return t;
    }

    // ---- food

    /// <summary>Leaf of a herb, its stem end at the given point.</summary>
    public static Toy Herb(this Toy t, float x, float y, float size = 1, float degrees = 0)
    {
        t.Solid(At("M0 2C-13 -4 -13 -20 0 -30C13 -20 13 -4 0 2Z", x, y, size, degrees), Leaf, 4 * size, 2.4f);
        t.Shade(At(Line("M0 -3V-20", 2.6f), x, y, size, degrees), Leaf.Dark);
        return t;
    }

    /// <summary>A frilly salad leaf looking out between two layers.</summary>
    public static Toy Salad(this Toy t, float left, float right, float y, float h = 14, int waves = 5)
    {
        // Two points along the top, then the frill from right to left, so the loop does not cross
        // itself.
        var edge = new List<(float, float)> { (left, y - h * 0.5f), (right, y - h * 0.5f) };
        // For y 50, h 14 and 5 waves, 11 points switch between 52.8 and 70.3, and the frill stands
        // out 4 beyond left and right. Smooth makes the drawn waves flatter than that.
        for (int i = 0; i <= waves * 2; i++) edge.Add((right + 4 - (right - left + 8) * i / (waves * 2), y + (i % 2 == 0 ? h * 0.2f : h * 1.45f)));
        return t.Solid(Smooth([.. edge]), Lettuce, 4, 2.4f);
    }

    /// <summary>Seeds, sprinkles, crumbs: short rods at the given places.</summary>
    public static Toy Seeds(this Toy t, uint color, float length, float width, params ReadOnlySpan<(float X, float Y, float Degrees)> places)
    {
        foreach (var (x, y, d) in places) t.Shade(Box(x - length / 2, y - width / 2, length, width, width / 2, d), Rgb(color));
        return t;
    }

    /// <summary>A battered, uneven surface: light and dark flecks.</summary>
    public static Toy Crisp(this Toy t, Tone tone, params ReadOnlySpan<(float X, float Y)> places)
    {
        // The light fleck is smaller and lies a little to the lower right, so a dark edge stays at
        // the upper left and the spot looks raised or sunken. Both let the ground show through.
        foreach (var (x, y) in places)
        {
            t.Shade(Oval(x, y, 4.2f, 2.6f, -20), tone.Dark.WithAlpha(170));
            t.Shade(Oval(x + 1, y + 1.2f, 3.4f, 1.8f, -20), tone.Light.WithAlpha(200));
        }
        return t;
    }

    /// <summary>
    /// The tail goes first so that the body covers its root. The stripes get their width before At,
    /// so they grow with size.
    /// </summary>
    public static Toy Prawn(this Toy t, float x, float y, float size = 1, float degrees = 0)
    {
        t.Solid(At("M12 6L24 10L20 18L26 26L10 22Z", x, y, size, degrees), Salmon, 3, 2.4f);
        t.Solid(At("M-20 10C-24 -14 -4 -24 10 -18C24 -12 24 8 14 16Q8 18 8 10C8 2 0 -2 -6 4C-8 10 -10 16 -14 16Q-19 16 -20 10Z", x, y, size,
            degrees), Salmon, 5, 2.6f);
        return t.Shade(At(Line("M-7 -17L-3 -5M6 -17L3 -6M17 -9L10 -2", 2.8f), x, y, size, degrees), Salmon.Dark);
    }

    /// <summary>A wedge of lemon, the cut side up.</summary>
    public static Toy Lemon(this Toy t, float x, float y, float r, float degrees = 0)
    {
        // Drawn with a radius of 1 and scaled by r: rind to 1, white to 0.78, then three segments.
        // The flat edge of the white lies just below that of the rind.
        t.Solid(At("M-1 -0.1Q-1 -0.2 -0.9 -0.2H0.9Q1 -0.2 1 -0.1A1 1 0 0 1 -1 -0.1Z", x, y, r, degrees), Yellow, r * 0.2f, 2.6f);
        t.Shade(At("M-0.8 -0.08H0.8A0.78 0.78 0 0 1 -0.8 -0.08Z", x, y, r, degrees), SKColors.White);
        foreach (string part in (string[])["M-0.68 0H-0.16L-0.38 0.52Q-0.64 0.34 -0.68 0Z", "M0.68 0H0.16L0.38 0.52Q0.64 0.34 0.68 0Z",
            "M0 0.06L0.24 0.6Q0 0.68 -0.24 0.6Z"]) t.Shade(At(part, x, y, r, degrees), Rgb(0xFFE05C));
        return t;
    }

    public static Toy Strawberry(this Toy t, float x, float y, float size = 1, float degrees = 0)
    {
        // The seeds are placed around the berry's own middle and pass through the same At, so they
        // follow its place, size and tilt.
        t.Solid(At("M0 18C-16 8 -20 -10 -8 -13Q0 -15 8 -13C20 -10 16 8 0 18Z", x, y, size, degrees), Coral, 5 * size, 2.5f);
        t.Solid(At("M-13 -13L-5 -12L0 -6L5 -12L13 -13L5 -20H-5Z", x, y, size, degrees), Leaf, 2, 2);
        foreach (var (sx, sy) in ((float, float)[])[(-7, -2), (6, -1), (0, 6)])
            t.Shade(At(Oval(sx, sy, 1.5f, 2.2f), x, y, size, degrees), Rgb(0xFFE08A));
        return t;
    }

    /// <summary>Something thick and glossy that was poured over the food.</summary>
    public static Toy Sauce(this Toy t, Tone tone, params ReadOnlySpan<(float X, float Y)> edge) => t.Solid(Smooth(edge), tone, 6, 2.6f);

    /// <summary>A round cut surface: rind outside, something else inside.</summary>
    public static Toy Cut(this Toy t, float x, float y, float rx, float ry, Tone rind, Tone inside, float degrees = 0) =>
        t.Solid(Oval(x, y, rx, ry, degrees), rind, Math.Min(rx, ry) * 0.3f, 2.5f).Solid(Oval(x, y - 1, rx * 0.66f, ry * 0.6f, degrees), inside, 0, 1.5f);

    /// <summary>A reflection of light, always in the upper left.</summary>
    public static Toy Gleam(this Toy t, float x, float y, float rx, float ry, float degrees = -35, float alpha = 0.8f) =>
        t.Shine(Oval(x, y, rx, ry, degrees), alpha);

    // ---- leather, metal and treasure

    /// <summary>A sewn seam along a line.</summary>
    public static Toy Seam(this Toy t, string line, SKColor color, float width = 2.6f)
    {
        // Shade fills shapes, so the dashed stroke is first turned into an outline. Round ends add
        // the width to each dash: at 2.6 a dash looks 7.6 long with gaps of 2.9, at 4 it is 9 with
        // 1.5. From a width of 5.5 the gaps close.
        using var p = Svg(line);
        using var paint = new SKPaint
        {
            Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, PathEffect = SKPathEffect.CreateDash([5, 5.5f], 0)
        };
        return t.Shade(paint.GetFillPath(p), color);
    }

    /// <summary>A strap that hangs down to its buckle.</summary>
    public static Toy Buckle(this Toy t, float x, float top, float bottom, Tone strap, Tone metal, float w = 18)
    {
        t.Solid(Box(x - w / 2, top, w, bottom - top, w * 0.35f), strap, 4, 2.5f);
        // The hole lets the strap show through the frame. The frame ends 0.2 w above bottom, so
        // the tip of the strap hangs out below, 3.6 at the default width.
        t.Solid(Minus(Box(x - w * 0.8f, bottom - w * 1.3f, w * 1.6f, w * 1.1f, 5), Box(x - w * 0.4f, bottom - w * 0.98f, w * 0.8f, w * 0.46f, 2)),
            metal, 3, 2.5f);
        return t;
    }

    /// <summary>A keyhole in a metal plate.</summary>
    public static Toy Lock(this Toy t, float x, float y, float r, Tone metal)
    {
        t.Solid(Circle(x, y, r), metal, r * 0.34f, 3);
        // Circle and slot are united into one keyhole; the slot starts at the circle's middle, so
        // no notch shows between them.
        t.Shade(Union(Circle(x, y - r * 0.2f, r * 0.3f), Box(x - r * 0.14f, y - r * 0.2f, r * 0.28f, r * 0.74f, r * 0.12f)), Toy.Ink);
        return t;
    }

    /// <summary>A cut stone with four lit faces.</summary>
    public static Toy Jewel(this Toy t, float x, float y, float r, Tone tone, float line = 2.5f)
    {
        // Soft comes after At, so the corner radius is r * 0.22 in final units. The two lighter
        // faces are not softened and keep crisp edges.
        t.Solid(Soft(At("M-0.62 -1H0.62L1 -0.1L0 1L-1 -0.1Z", x, y, r), r * 0.22f), tone, r * 0.2f, line);
        t.Shade(At("M-0.44 -0.82H0.44L0.3 -0.2H-0.3Z", x, y, r), Blend(tone.Light, SKColors.White, 0.35f));
        t.Shade(At("M-0.28 -0.08H0.28L0 0.7Z", x, y, r), tone.Light);
        return t;
    }

    public static Toy Coin(this Toy t, float x, float y, float r)
    {
        t.Solid(Circle(x, y, r), Yellow, r * 0.2f, 2.5f);
        // The inner disc is raised by r * 0.05, which leaves the rim thicker below. Almost all
        // measures follow r, down to the star's 0.05 r, so small coins keep their star legible.
        t.Inset(Circle(x, y - r * 0.05f, r * 0.68f), Yellow with { Dark = Rgb(0xF09A1C), Base = Rgb(0xFFB52E), Deep = Rgb(0xB05A0C) }, r * 0.12f);
        return t.Solid(Star(x, y - r * 0.04f, r * 0.5f, r * 0.26f, 5, r * 0.1f), Yellow with { Deep = Rgb(0xB8620E) }, r * 0.08f, r * 0.05f);
    }

    /// <summary>A playing card with a coloured field.</summary>
    public static Toy Card(this Toy t, float x, float y, Tone tone, float degrees = 0, float size = 1)
    {
        // The three shapes are written around the card's middle and get the same At, so they turn
        // as one card.
        t.Solid(At(Box(-20, -28, 40, 56, 7), x, y, size, degrees), Cream, 4, 2.5f);
        t.Shade(At(Box(-14, -22, 28, 42, 4), x, y, size, degrees), tone.Base);
        return t.Shade(At(Star(0, -4, 10, 5, 5, 2), x, y, size, degrees), SKColors.White);
    }

    /// <summary>
    /// Written with a half width of about 1, so r is half the heart's width.
    /// </summary>
    public static SKPath HeartAt(float x, float y, float r) =>
        At("M0 0.92C-0.62 0.5 -1.04 0.1 -1 -0.36C-0.96 -0.8 -0.28 -1.06 0 -0.5C0.28 -1.06 0.96 -0.8 1 -0.36C1.04 0.1 0.62 0.5 0 0.92Z", x, y, r);

    /// <summary>A wing that spreads to the left from its root.</summary>
    public static SKPath WingAt(float x, float y, float size = 1, float degrees = 0) =>
        At("M0 10C-10 22 -26 20 -28 12C-36 14 -44 6 -42 0C-50 -2 -56 -12 -52 -22C-36 -12 -14 -20 0 -12Z", x, y, size, degrees);

    // ---- letters

    /// <summary>Letters as strokes, 14 high. Only those the icons need.</summary>
    static readonly Dictionary<char, string> strokes = new()
    {
        ['D'] = "M0 0V14H3Q9 14 9 7T3 0Z", ['E'] = "M7.5 0H0V14H7.5M0 7H6.5", ['F'] = "M7.5 0H0V14M0 7H6.5", ['I'] = "M0 0V14", ['N'] = "M0 14V0L9 14V0",
        ['P'] = "M0 14V0H4.500Q9 0 9 4T4.500 8H0", ['R'] = "M0 14V0H4.500Q9 0 9 4T4.500 8H0M5 8L9 14",
        ['S'] = "M8.500 2.200C7.500 -0.600 0.800 -1 0.800 3.400C0.800 8 8.800 5.800 8.800 10.500C8.600 15 1.500 14.800 0 11.600",
        ['T'] = "M0 0H9M4.500 0V14", ['X'] = "M0 0L9 14M9 0L0 14", ['x'] = "M0 6L7 14M7 6L0 14",
        ['1'] = "M0 2.500L4 0V14", ['2'] = "M0.500 3.500Q1.500 0 5 0Q9 0.200 9 4Q8.600 7.500 0.500 14H9.500",
        ['3'] = "M0.800 1.600C2.500 -0.800 8.600 -0.600 8.600 3.400Q8.300 6.700 4 6.700Q9.400 6.900 9.300 10.400C9 15 1.800 14.900 0 12",
        // one character for each other script
        ['汉'] = "M0.500 1.500L2.500 3M0 5.800L2 7.200M0.300 14L3.200 9.500M5.500 2.500H13Q12 9 5 14M7 4.800Q9 11 14 14",
        ['漢'] = "M0.500 0.500L2.300 2M0 5.200L1.800 6.500M0.300 14.500L2.800 9.500M5 1.800H15M7.800 0V3.800M12.200 0V3.800M6.500 5.500H13.500V8.500H6.500ZM10 5.500V11M5 11.200H15M9.800 11.200Q9 13.800 4.800 15M10.200 11.200Q11.500 14 15.300 15",
        ['あ'] = "M1.500 2.500H11M5.200 0Q4.500 8 6.500 12.500M9 4.800Q7.500 12 3.500 12.800Q0.300 12.600 1 9.800Q3 6 7.500 5.800Q13 6.200 12.600 10Q12 13 9 14",
        ['가'] = "M0 1.500H6.500Q6 8.500 0 12.500M10.200 0V14.500M10.200 6.500H14",
        ['ع'] = "M9 1.500Q4.500 -1 3 1.800Q2.500 5 6 5H9.500Q1 6 0.800 10.500Q2 15.500 10.500 13.500",
        ['ก'] = "M2 14V5.500L0 3.800Q2 0 6 0Q10.500 0 10.500 5V14", ['Я'] = "M9 14V0H4.500Q0 0 0 4T4.500 8H9M4 8L0 14",
    };

    /// <summary>A short word centred on a point.</summary>
    public static SKPath Letters(string text, float x, float y, float height, float weight = 4)
    {
        // Weight counts in the 14-high drawing and is scaled too: height 38 and weight 4.6 give
        // strokes about 12.5 thick.
        float k = height / 14, at = 0;
        SKPath? all = null;
        foreach (char c in text)
        {
            var letter = Line(strokes[c], weight);
            var b = letter.TightBounds;
            // Moves the letter sideways so that its ink, not its written origin, starts at the
            // current place. Its height is left alone, so small and capital letters share a
            // baseline.
            letter.Transform(SKMatrix.CreateTranslation(at - b.Left, 0));
            at += b.Width + 1.8f;
            all = all == null ? letter : Union(all, letter);
        }
        // The text needs at least one character, as all is still null otherwise. The word is
        // centred on the origin first because At scales around it.
        var bounds = all!.TightBounds;
        all.Transform(SKMatrix.CreateTranslation(-bounds.MidX, -bounds.MidY));
        return At(all, x, y, k);
    }
}
