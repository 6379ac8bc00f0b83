using SkiaSharp;

namespace LarderLane;

/// <summary>Pictures that fill the whole canvas behind everything else.</summary>
public static class Backdrops
{
    const float Width = Canvas.Width, Height = Canvas.Height;

    public static readonly Sprite
        Plain = new("Plain", 8, 8, static (canvas, _, _) => canvas.Clear(SKColors.White)) { Detail = 0.01f },
        /// <summary>The lane on a bright morning: sky, sun, hills, and houses on both sides of the road.</summary>
        Morning = new("Morning", Width, Height, static (canvas, _, _) => PaintMorning(canvas)),
        /// <summary>A kitchen wall with a warm light in its middle.</summary>
        Kitchen = new("Kitchen", Width, Height, static (canvas, _, _) => PaintKitchen(canvas));

    static void PaintMorning(SKCanvas canvas)
    {
        const float horizon = 760;
        Gradient(canvas, 0, horizon + 60, 0x2F9BF0, 0x7FD3FF, 0xFFF1CF);
        Light(canvas, Width / 2, horizon - 40, 460, new SKColor(255, 240, 190, 235));
        Cloud(canvas, 92, 330, 1.05f);
        Cloud(canvas, 636, 250, 0.85f);
        Cloud(canvas, 566, 468, 0.6f);
        Hill(canvas, -60, 500, horizon - 86, 0x8FD6A8);
        Hill(canvas, 330, 500, horizon - 70, 0x7CCB8E);
        Hill(canvas, 130, 460, horizon - 44, 0x63BD6C);

        // the road runs to the middle of the horizon, the houses with it
        using (var ground = Paint(0x77C65B)) canvas.DrawRect(0, horizon, Width, Height - horizon, ground);
        Wedge(canvas, horizon, 18, 470, 0xE9CBA0);
        Wedge(canvas, horizon, 13, 400, 0x8F88B4);
        for (int i = 0; i < 7; i++)
        {
            float near = MathF.Pow(i / 7f, 2.1f), far = MathF.Pow((i + 0.55f) / 7f, 2.1f);
            float y1 = horizon + 8 + (Height - horizon) * near, y2 = horizon + 8 + (Height - horizon) * far;
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                using var dash = new SKPaint { IsAntialias = true, Color = new SKColor(255, 255, 255, 190) };
                using var shape = Quad(At(side, 0.33f, y1, -4), At(side, 0.33f, y1, 4), At(side, 0.33f, y2, 4), At(side, 0.33f, y2, -4));
                canvas.DrawPath(shape, dash);
            }
        }
        ReadOnlySpan<uint> walls = [0xFFB07A, 0xFFE08A, 0x8FD3F4, 0xF7A1B5, 0xB6E388], roofs = [0xD9573F, 0xB8743C, 0x3D76C8, 0x9B3F7E, 0x3F8F4F];
        for (int i = 0; i < 5; i++)
            foreach (int side in (ReadOnlySpan<int>)[-1, 1]) House(canvas, side, i, walls[(i * 2 + (side > 0 ? 1 : 0)) % 5], roofs[(i * 2 + (side > 0 ? 1 : 0)) % 5]);

        SKPoint At(int side, float share, float y, float aside)
        {
            float depth = (y - horizon) / (Height - horizon);
            return new(Width / 2 + side * share * (13 + 387 * depth) + aside * (0.15f + depth * 1.3f), y);
        }
    }

    /// <summary>One house front; 0 is the farthest.</summary>
    static void House(SKCanvas canvas, int side, int place, uint wall, uint roof)
    {
        const float horizon = 760;
        float near = 0.05f + MathF.Pow((place + 1) / 5f, 1.9f) * 0.95f, far = 0.05f + MathF.Pow(place / 5f, 1.9f) * 0.95f;
        float x1 = X(near), x2 = X(far), tall1 = 40 + 560 * near, tall2 = 40 + 560 * far, y1 = Floor(near), y2 = Floor(far);
        Front(new(x1, y1), new(x1, y1 - tall1), new(x2, y2 - tall2), new(x2, y2), wall);
        Front(new(x1, y1 - tall1 * 0.86f), new(x1, y1 - tall1 * 1.12f), new(x2, y2 - tall2 * 1.12f), new(x2, y2 - tall2 * 0.86f), roof);
        for (int floor = 0; floor < 3; floor++)
            for (int window = 0; window < 2; window++)
            {
                float a = 0.16f + window * 0.42f, b = a + 0.26f, low = floor == 0 ? 0.04f : 0.12f + floor * 0.24f, high = low + (floor == 0 ? 0.24f : 0.15f);
                Front(On(a, low), On(a, high), On(b, high), On(b, low), floor == 0 ? 0x7A4A34u : 0xFFF6D8u);
            }

        for (int stripe = 0; stripe < 6; stripe++)
        {
            float a = 0.08f + stripe * 0.14f, b = a + 0.14f;
            Front(On(a, 0.25f), On(a, 0.33f), On(b, 0.33f), On(b, 0.25f), stripe % 2 == 0 ? 0xFF5D5Du : 0xFFF4DCu);
        }

        float X(float depth) => Width / 2 + side * (26 + 520 * depth);
        float Floor(float depth) => horizon + 6 + 500 * depth;
        SKPoint On(float along, float up) => new(x1 + (x2 - x1) * along, y1 + (y2 - y1) * along - (tall1 + (tall2 - tall1) * along) * up);
        void Front(SKPoint a, SKPoint b, SKPoint c, SKPoint d, uint color)
        {
            using var shape = Quad(a, b, c, d);
            using var fill = Paint(color);
            canvas.DrawPath(shape, fill);
            using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 1.2f + near * 3, StrokeJoin = SKStrokeJoin.Round, Color = Toy.Ink.WithAlpha(200) };
            canvas.DrawPath(shape, line);
        }
    }

    static void PaintKitchen(SKCanvas canvas)
    {
        Gradient(canvas, 0, Height, 0x7A3BB8, 0xD7468F, 0xFF8A3D);
        const float tile = 90;
        using (var joint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = new SKColor(255, 255, 255, 26) })
            for (int row = 0; row * tile < Height; row++)
                for (float x = row % 2 * -tile / 2; x < Width; x += tile)
                    canvas.DrawRoundRect(x + 4, row * tile + 4, tile - 8, tile - 8, 16, 16, joint);
        Light(canvas, Width / 2, 560, 560, new SKColor(255, 226, 150, 210));
    }

    static void Gradient(SKCanvas canvas, float top, float bottom, params uint[] colors)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [.. colors.Select(Tone.Rgb)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawRect(0, top, Width, bottom - top, paint);
    }

    static void Light(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, [color, color.WithAlpha((byte)(color.Alpha / 3)), color.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawCircle(x, y, radius, paint);
    }

    static void Cloud(SKCanvas canvas, float x, float y, float size)
    {
        using var white = new SKPaint { IsAntialias = true, Color = new SKColor(255, 255, 255, 225) };
        foreach (var (dx, dy, r) in (ReadOnlySpan<(float, float, float)>)[(-62, 6, 30), (-22, -14, 44), (30, -6, 38), (68, 10, 26)]) canvas.DrawCircle(x + dx * size, y + dy * size, r * size, white);
        canvas.DrawRoundRect(x - 92 * size, y + 2 * size, 186 * size, 34 * size, 17 * size, 17 * size, white);
    }

    static void Hill(SKCanvas canvas, float x, float width, float top, uint color)
    {
        using var fill = Paint(color);
        canvas.DrawOval(x + width / 2, top + 190, width / 2, 190, fill);
    }

    /// <summary>A strip of ground that widens towards the viewer.</summary>
    static void Wedge(SKCanvas canvas, float top, float far, float near, uint color)
    {
        using var shape = Quad(new(Width / 2 - far, top), new(Width / 2 + far, top), new(Width / 2 + near, Height), new(Width / 2 - near, Height));
        using var fill = Paint(color);
        canvas.DrawPath(shape, fill);
    }

    static SKPath Quad(SKPoint a, SKPoint b, SKPoint c, SKPoint d)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(a);
        builder.LineTo(b);
        builder.LineTo(c);
        builder.LineTo(d);
        builder.Close();
        return builder.Detach();
    }

    static SKPaint Paint(uint color) => new() { IsAntialias = true, Color = Tone.Rgb(color) };
}
