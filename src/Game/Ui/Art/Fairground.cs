/*
 * Paints a ferris wheel, two tents and a balloon straight onto a canvas, each behind a Sprite of
 * fixed size. A sprite holds a static delegate, and the painter runs when that delegate is called.
 * Later strokes cover earlier ones, so every painter works from back to front and puts its glow or
 * lamps over the parts they light. Both tents come from one painter whose measures are shares of
 * width and height, while the wheel and the balloon use fixed coordinates that fit their sprite
 * sizes.
 */
using SkiaSharp;

namespace LarderLane;

/// <summary>What stands at the fair behind the rankings, in the light of its lamps. Each piece stands on its lower edge.</summary>
public static class Fairground
{
    public static readonly Sprite
        Wheel = new("FairWheel", 640, 780, static (canvas, _, _) => PaintWheel(canvas)) { Detail = 0.8f },
        BigTent = new("FairBigTent", 620, 560, static (canvas, _, _) => PaintTent(canvas, 620, 560, 12, 0xB8487E, 0xE9A2B4)) { Detail = 0.8f },
        Tent = new("FairTent", 330, 330, static (canvas, _, _) => PaintTent(canvas, 330, 330, 8, 0x5A49B4, 0x9C8BE4)) { Detail = 0.8f },
        Balloon = new("FairBalloon", 230, 330, static (canvas, _, _) => PaintBalloon(canvas)) { Detail = 0.8f };

    /// <summary>
    /// Painters read this when they run. Field initialisers go from top to bottom, so it is not yet
    /// set while the sprites above are being built.
    /// </summary>
    static readonly SKColor lamp = new(255, 226, 150, 235);

    /// <summary>
    /// One stroke paint is reused for legs, spokes and rims, so width and colour must be set before
    /// each group. The legs run to y 800, past the sprite's height of 780, which keeps their round
    /// ends below the lower edge.
    /// </summary>
    static void PaintWheel(SKCanvas canvas)
    {
        const float x = 320, y = 330, radius = 262;
        const int cabins = 12;
        uint[] colors = [0xFF7A6B, 0xFFC83D, 0x4DB8FF, 0x7BD65A];
        using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 22, StrokeCap = SKStrokeCap.Round, Color = Tone.Rgb(0x5B38A8) };
        canvas.DrawLine(x, y, x - 150, 800, line);
        canvas.DrawLine(x, y, x + 150, 800, line);
        (line.StrokeWidth, line.Color) = (5, Tone.Rgb(0x9A74E6));
        // Twice as many spokes as cabins gives 24 spokes 15 degrees apart, and every second one
        // ends at a cabin.
        for (int i = 0; i < cabins * 2; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / cabins);
            canvas.DrawLine(x, y, x + radius * cosine, y + radius * sine, line);
        }
        foreach (var (size, width, color) in (ReadOnlySpan<(float, float, uint)>)[(radius, 16, 0x7C52D0), (radius, 6, 0xB795F6), (radius * 0.8f, 8, 0x8A5FDC)])
        {
            (line.StrokeWidth, line.Color) = (width, Tone.Rgb(color));
            canvas.DrawCircle(x, y, size, line);
        }
        // 36 lamps sit 10 degrees apart. Every third one falls on a cabin's place, and the cabins
        // drawn next cover its middle.
        for (int i = 0; i < cabins * 3; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / (cabins * 3));
            Backdrops.Light(canvas, x + radius * cosine, y + radius * sine, 17, lamp);
        }
        for (int i = 0; i < cabins; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / cabins);
            Cabin(x + radius * cosine, y + radius * sine, colors[i % colors.Length]);
        }
        new Toy().Solid(Toy.Circle(x, y, 40), Tones.Yellow, 8, 2).Flat(Toy.Star(x, y, 24, 12, 5, 3), SKColors.White).Render(canvas, 4, 3);

        // A cabin hangs from its rim point, so top is the rim and not the cabin's middle. The pale
        // box shows between roof and body as a window from top + 18 to top + 28.
        void Cabin(float at, float top, uint color)
        {
            using var roof = new SKPaint { IsAntialias = true, Color = Tone.Rgb(color) };
            using var inside = new SKPaint { IsAntialias = true, Color = new SKColor(255, 232, 170) };
            canvas.DrawRoundRect(at - 26, top + 4, 52, 44, 12, 12, inside);
            canvas.DrawRoundRect(at - 30, top, 60, 18, 9, 9, roof);
            canvas.DrawRoundRect(at - 29, top + 28, 58, 26, 11, 11, roof);
        }
    }

    /// <summary>
    /// With a height of 560 the roof tip lies at 95, the eaves at 302 and the hem is 42 deep. The
    /// tip sits 17% down because the flag's curve reaches up by that same share.
    /// </summary>
    static void PaintTent(SKCanvas canvas, float width, float height, int stripes, uint dark, uint light)
    {
        float middle = width / 2, top = height * 0.17f, eaves = height * 0.54f, hem = height * 0.075f, wall = width * 0.43f;
        using var paint = new SKPaint { IsAntialias = true };
        for (int i = 0; i < stripes; i++)
        {
            // Along runs from -1 to 1. With 12 stripes the first ends at -0.97, while the one
            // right of the middle spans 0 to 0.26.
            float a = Along(i), b = Along(i + 1);
            paint.Color = Toy.Blend(Tone.Rgb(i % 2 == 0 ? dark : light), Toy.Ink, 0.24f);
            // The extra unit of width laps under the next stripe, so no hairline shows between
            // them.
            canvas.DrawRect(middle + a * wall, eaves, (b - a) * wall + 1, height - eaves, paint);
            paint.Color = Tone.Rgb(i % 2 == 0 ? dark : light);
            using var roof = Toy.Svg($"M{middle} {top}Q{middle + a * middle * 0.36f} {eaves * 0.82f} {middle + a * middle * 0.96f} {eaves}"
                + $"V{eaves + hem}Q{middle + (a + b) / 2 * middle * 0.96f} {eaves + hem * 2.1f} {middle + b * middle * 0.96f} {eaves + hem}V{eaves}"
                + $"Q{middle + b * middle * 0.36f} {eaves * 0.82f} {middle} {top}Z");
            canvas.DrawPath(roof, paint);
        }
        // people go in where it is light
        using (var door = Toy.Svg($"M{middle - width * 0.11f} {height}Q{middle - width * 0.1f} {height * 0.76f} {middle} {height * 0.68f}Q{middle + width * 0.1f} {height * 0.76f} {middle + width * 0.11f} {height}Z"))
        {
            paint.Color = new SKColor(255, 214, 128);
            canvas.DrawPath(door, paint);
        }
        Backdrops.Light(canvas, middle, height * 0.9f, width * 0.3f, new SKColor(255, 214, 128, 120));
        paint.Color = Tone.Rgb(0xFFC83D);
        using (var flag = Toy.Svg($"M{middle - 3} {top - height * 0.15f}Q{middle + 30} {top - height * 0.17f} {middle + 56} {top - height * 0.1f}Q{middle + 30} {top - height * 0.09f} {middle + 3} {top - height * 0.06f}V{top + 6}H{middle - 3}Z"))
            canvas.DrawPath(flag, paint);
        // Lamps hang on the seams, so there is one more lamp than there are stripes.
        for (int i = 0; i <= stripes; i++) Backdrops.Light(canvas, middle + Along(i) * middle * 0.95f, eaves + hem * 0.9f, 16, lamp);

        // stripes grow narrower towards the sides, as around a round tent
        float Along(int i) => MathF.Sin((i / (float)stripes - 0.5f) * MathF.PI);
    }

    static void PaintBalloon(SKCanvas canvas)
    {
        const float x = 115, y = 112, radius = 104;
        uint[] colors = [0xE8665E, 0xFFD27A, 0xF08A4B, 0xFFD27A, 0xE8665E];
        using var paint = new SKPaint { IsAntialias = true };
        for (int i = 0; i < colors.Length; i++)
        {
            // The 5f must equal the number of colours. Edges fall at -104, -84, -32, 32, 84 and
            // 104, and neighbouring panels share an edge, so they meet without a gap.
            float a = MathF.Sin((i / 5f - 0.5f) * MathF.PI) * radius, b = MathF.Sin(((i + 1) / 5f - 0.5f) * MathF.PI) * radius;
            paint.Color = Tone.Rgb(colors[i]);
            using var panel = Toy.Svg($"M{x} {y - radius}C{x + a * 1.3f} {y - radius} {x + a * 1.25f} {y + radius * 0.45f} {x + a * 0.2f} {y + radius * 1.3f}"
                + $"H{x + b * 0.2f}C{x + b * 1.25f} {y + radius * 0.45f} {x + b * 1.3f} {y - radius} {x} {y - radius}Z");
            canvas.DrawPath(panel, paint);
        }
        Backdrops.Light(canvas, x, y + 60, 110, new SKColor(255, 240, 190, 110));
        paint.Color = Tone.Rgb(0x7A4A8C);
        // The ropes start 2 units above the balloon's mouth and end 6 inside the basket, which is
        // drawn later and hides their ends.
        foreach (float side in (ReadOnlySpan<float>)[-18, 14]) canvas.DrawRect(x + side, y + radius * 1.28f, 4, 44, paint);
        paint.Color = Tone.Rgb(0xC98A54);
        canvas.DrawRoundRect(x - 25, y + radius * 1.28f + 38, 50, 36, 9, 9, paint);
    }
}
