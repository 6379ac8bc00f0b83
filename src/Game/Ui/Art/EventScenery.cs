/*
 * Builds three backdrops as sprites of one size, clipped to rounded corners. A painter begins with
 * Sky, which covers the whole canvas, then lays shapes from back to front, so the order of calls
 * is the order of depth. Fill turns path text into a shape and hands it to Paint, which spreads
 * two colours over that shape's own height. Pine, Weed, Coral and Lamp draw around a local origin
 * between Save and Restore, so their shift and scale do not reach the next shape.
 */
using SkiaSharp;
using static LarderLane.Tone;
using static LarderLane.Toy;

namespace LarderLane;

/// <summary>Painted scenery behind the stage of an event. Everything in it is seen in the haze, so that who stands before it is clear.</summary>
public static class EventScenery
{
    public const float Width = 620, Height = 400;
    const float Corner = 20;

    public static readonly Sprite Winter = Scene("Winter", PaintWinter), Sea = Scene("Sea", PaintSea), Night = Scene("Night", PaintNight);

    static Sprite Scene(string name, Action<SKCanvas> paint) => new("Event" + name, Width, Height, (c, _, _) =>
    {
        // Trees, coral and the rope run past the canvas, so the clip has to be set before paint
        // runs.
        using var edge = new SKRoundRect(new(0, 0, Width, Height), Corner);
        c.ClipRoundRect(edge, SKClipOperation.Intersect, true);
        paint(c);
    });

    // ---- snow

    static void PaintWinter(SKCanvas c)
    {
        Sky(c, 0x3E7BE0, 0x7CC0F6, 0xDDF3FF);
        Light(c, 470, 110, 230, Rgb(0xFFF4D0));
        Fill(c, "M0 250L90 150L150 205L240 110L330 215L410 140L500 225L560 180L620 235V400H0Z", 0x8FC4F0, 0xBFE0FA);
        // The caps reuse the peaks of the range above, (90,150), (240,110) and (410,140), so a
        // moved peak must be changed in both paths.
        Fill(c, "M62 181L90 150L112 170L98 178L86 172ZM206 150L240 110L272 147L254 152L240 142L226 156ZM384 165L410 140L440 167L420 172L408 163Z", 0xFFFFFF);
        Fill(c, "M0 290Q150 220 320 275T620 250V400H0Z", 0xB4DAF8, 0xD9EEFD);
        foreach (var (x, y, size) in ((float, float, float)[])[(40, 292, 0.8f), (96, 280, 0.62f), (532, 274, 0.7f), (588, 282, 0.95f), (478, 282, 0.5f)])
            Pine(c, x, y, size, 0x5FA3C8, 0x82BEDC);
        Fill(c, "M0 340Q180 285 350 325T620 310V400H0Z", 0xE4F4FF, 0xFFFFFF);
        Pine(c, 26, 368, 1.5f, 0x2F8F7C, 0x4FB58F);
        Pine(c, 596, 362, 1.35f, 0x2F8F7C, 0x4FB58F);
    }

    /// <summary>
    /// The origin is the foot of the tree. Dark comes before light here but after it in Coral, and
    /// both are uint, so the compiler will not catch a swap.
    /// </summary>
    static void Pine(SKCanvas c, float x, float y, float size, uint dark, uint light)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        Fill(c, "M-6 -10H6V6H-6Z", 0x7A5138);
        foreach (int row in (int[])[0, 1, 2])
        {
            // Tiers go from the ground up, each narrower and overlapping the one below: row 0 has
            // w 46 and top -58 with its corners at -8, row 2 has w 24 and top -110 with its
            // corners at -60.
            float w = 46 - row * 11, top = -58 - row * 26;
            Fill(c, $"M0 {top}L{w} {top + 50}Q0 {top + 62} {-w} {top + 50}Z", light, dark);
            // The snow ends at half of w and 25 down, the midpoint of a slope that falls 50, so
            // these numbers must change together.
            Fill(c, $"M0 {top}L{w * 0.5f} {top + 25}Q{w * 0.3f} {top + 22} {w * 0.14f} {top + 29}Q{-w * 0.1f} {top + 21} {-w * 0.5f} {top + 25}Z", 0xFFFFFF);
        }
        c.Restore();
    }

    // ---- below the waves

    static void PaintSea(SKCanvas c)
    {
        Sky(c, 0x7FEBDD, 0x23A9C4, 0x0E5F9C);
        using (var ray = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus })
            foreach (var (x, wide, alpha) in ((float, float, byte)[])[(90, 50, 34), (200, 90, 44), (345, 40, 30), (440, 110, 40), (570, 50, 26)])
            {
                // Only alpha changes, reaching 0 at 330, so the shaft's lower edge at 340 does not
                // show.
                using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 330), [new(255, 255, 230, alpha), new(255, 255, 230, 0)],
                    SKShaderTileMode.Clamp);
                ray.Shader = shader;
                // Shafts lean left and widen: x 200 and wide 90 span 200 to 290 at the top and 20
                // to 166 at the bottom.
                using var shaft = Svg($"M{x} -5H{x + wide}L{x + wide * 0.4f - 70} 340H{x - wide - 90}Z");
                c.DrawPath(shaft, ray);
            }
        Fill(c, "M0 230Q40 190 84 226T150 300Q190 270 240 312H400Q440 258 486 284T560 214Q596 200 620 230V400H0Z", 0x1C86B4, 0x1A78A8);
        Fill(c, "M0 345Q140 305 300 335T620 318V400H0Z", 0xF7DDA0, 0xE0B070);
        Weed(c, 44, 352, 1.2f, 0x27A06F);
        Weed(c, 566, 340, 1.35f, 0x27A06F);
        Weed(c, 505, 336, 0.8f, 0x1F8C80);
        Coral(c, 100, 360, 1, 0xFF7F86, 0xE0506E);
        Coral(c, 610, 362, 1.15f, 0xFFA95C, 0xE8703C);
        Coral(c, 8, 372, 0.9f, 0xC48BF0, 0x8E55C8);
    }

    static void Weed(SKCanvas c, float x, float y, float size, uint color)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        // A blade is 13 wide at the root and ends in a point at (shift + bend, -high), so the
        // middle one leans to (12, -118).
        foreach (var (shift, high, bend) in ((float, float, float)[])[(-16, 84, -14), (0, 118, 12), (15, 70, 16)])
            Fill(c, $"M{shift - 6} 0C{shift - 14 + bend} {-high * 0.4f} {shift + 12} {-high * 0.6f} {shift + bend} {-high}C{shift + 24} {-high * 0.6f} {shift + bend} {-high * 0.4f} {shift + 7} 0Z", color);
        c.Restore();
    }

    static void Coral(SKCanvas c, float x, float y, float size, uint light, uint dark)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        // Joined into one path, the branches share a single gradient and show no seams where they
        // overlap.
        using var body = Union(Line("M0 6V-52", 15), Line("M0 -16Q-28 -20 -28 -48", 13), Line("M0 -26Q26 -30 27 -60", 13), Line("M-27 -34Q-44 -36 -45 -52", 10));
        Paint(c, body, light, dark);
        c.Restore();
    }

    // ---- lanterns

    static void PaintNight(SKCanvas c)
    {
        Sky(c, 0x2A1B66, 0x6B3AA8, 0xF08A6A);
        foreach (var (x, y) in ((float, float)[])[(60, 40), (128, 84), (210, 30), (300, 62), (365, 26), (560, 52), (590, 120), (30, 130), (250, 110)])
            using (var star = Star(x, y, 5, 1.6f, 4)) Paint(c, star, 0xFFF3C4, 0xFFF3C4);
        // The halo shares its centre with the moon and goes first, so the disc covers its
        // brightest part.
        Light(c, 470, 110, 170, Rgb(0xFFE9B0));
        using (var moon = Circle(470, 110, 50)) Paint(c, moon, 0xFFF9DC, 0xFFE3A0);
        Fill(c, "M0 290L30 262L70 276V240L112 210L154 240V280L214 262V300H400V266L440 238L480 266V286L520 250V212L566 178L612 212V260L620 264V400H0Z", 0x6A3F9C, 0x8A4E9A);
        Fill(c, "M0 352L40 318L96 334L150 300L196 336V400H0ZM424 400V340L474 304L530 338L580 312L620 330V400Z", 0x43287C, 0x57307F);
        foreach (var (x, y) in ((float, float)[])[(40, 350), (70, 356), (146, 334), (166, 350), (474, 336), (494, 352), (560, 350), (596, 356)])
            using (var window = Box(x, y, 10, 14, 2)) Paint(c, window, 0xFFD978, 0xFFB04A);
        Fill(c, "M150 400Q310 352 470 400Z", 0x57307F, 0x43287C);
        using (var rope = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, Color = Rgb(0x2A1B52) })
        using (var path = Svg("M-10 20Q120 120 310 56T630 30")) c.DrawPath(path, rope);
        foreach (var (x, y, size) in ((float, float, float)[])[(46, 62, 1), (126, 88, 1.15f), (208, 84, 0.95f), (392, 42, 0.95f), (560, 38, 1.1f)])
            Lamp(c, x, y, size);
    }

    static void Lamp(SKCanvas c, float x, float y, float size)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        Light(c, 0, 26, 62, Rgb(0xFFB04A));
        Fill(c, "M-9 2H9V10H-9Z", 0xFFD978, 0xE09A3A);
        using (var paper = Oval(0, 26, 23, 18)) Paint(c, paper, 0xFF8A5C, 0xE8483C);
        using (var glow = Oval(0, 27, 11, 12)) Paint(c, glow, 0xFFE9A0, 0xFFC060);
        Fill(c, "M-9 42H9V49H-9ZM-2 49H2V62H-2Z", 0xFFD978, 0xE09A3A);
        c.Restore();
    }

    // ---- paint

    static void Sky(SKCanvas c, uint top, uint middle, uint bottom)
    {
        // The colours are evenly spaced over 320 units, so middle falls at 160 and everything
        // below 320 stays at bottom.
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Height * 0.8f), [Rgb(top), Rgb(middle), Rgb(bottom)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        c.DrawRect(0, 0, Width, Height, paint);
    }

    static void Light(SKCanvas c, float x, float y, float radius, SKColor color)
    {
        // Alpha falls to 0 at the rim, so the circle has no visible edge. WithAlpha replaces any
        // alpha the given colour had.
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, [color.WithAlpha(190), color.WithAlpha(60), color.WithAlpha(0)], [0, 0.45f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        c.DrawCircle(x, y, radius, paint);
    }

    /// <summary>
    /// Without a bottom colour the shape is flat, as both ends of the gradient get top.
    /// </summary>
    static void Fill(SKCanvas c, string shape, uint top, uint? bottom = null)
    {
        using var path = Svg(shape);
        Paint(c, path, top, bottom ?? top);
    }

    static void Paint(SKCanvas c, SKPath path, uint top, uint bottom)
    {
        // Tight bounds follow the outline, not its control points: the night hill has a control at
        // 352 but peaks at 376, and its gradient starts there.
        var field = path.TightBounds;
        using var shader = SKShader.CreateLinearGradient(new(0, field.Top), new(0, field.Bottom), [Rgb(top), Rgb(bottom)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        c.DrawPath(path, paint);
    }
}
