using SkiaSharp;

namespace LarderLane;

/// <summary>Pictures that fill the whole canvas behind everything else.</summary>
public static class Backdrops
{
    const float Width = Canvas.Width, Height = Canvas.Height;

    public static readonly Sprite
        Plain = new("Plain", 8, 8, static (canvas, _, _) => canvas.Clear(SKColors.White)) { Detail = 0.01f },
        /// <summary>A kitchen wall with a warm light in its middle.</summary>
        Kitchen = new("Kitchen", Width, Height, static (canvas, _, _) => PaintKitchen(canvas)),
        /// <summary>A dark room with light on its floor; its edges are <see cref="Night"/>.</summary>
        Vault = new("Vault", Width, Height, static (canvas, _, _) => PaintVault(canvas)) { Detail = 0.5f };

    /// <summary>A wall of warm boards.</summary>
    public static readonly Sprite Boards = new("Boards", Width, Height, static (canvas, _, _) => PaintBoards(canvas));

    /// <summary>The same wall with shelves full of goods.</summary>
    public static readonly Sprite Shelves = new("Shelves", Width, Height, static (canvas, _, _) => PaintShelves(canvas));

    /// <summary>A fair in the evening.</summary>
    public static readonly Sprite Fair = new("Fair", Width, Height, static (canvas, _, _) => PaintFair(canvas)) { Detail = 0.5f };

    /// <summary>The colour into which the vault fades.</summary>
    public static readonly Color Night = "251448";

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

    static void PaintBoards(SKCanvas canvas)
    {
        Gradient(canvas, 0, Height, 0xE9A865, 0xC97F46, 0x9C5530);
        const float board = 90;
        using var joint = new SKPaint { Color = new SKColor(94, 44, 28, 130) };
        using var edge = new SKPaint { Color = new SKColor(255, 226, 170, 70) };
        for (float x = 0; x <= Width; x += board)
        {
            canvas.DrawRect(x - 2, 0, 4, Height, joint);
            canvas.DrawRect(x + 2, 0, 3, Height, edge);
        }
        Light(canvas, Width / 2, 420, 620, new SKColor(255, 232, 170, 110));
    }

    static void PaintShelves(SKCanvas canvas)
    {
        const float first = 372, step = 206, size = 132, post = 34;
        string[][] goods =
        [
            ["Bread", "egg", "dairy", "Doughnut", "cereal"], ["vegetable", "CardBag2", "seafood", "TomatSalad", "meat"],
            ["HotDog", "Pancake", "Lantern", "Sandwich", "EggTart"], ["cereal", "NPizza", "CardBag5", "Sushi", "vegetable"],
        ];
        PaintBoards(canvas);
        using var shade = new SKPaint { IsAntialias = true, Color = Toy.Ink.WithAlpha(70), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12) };
        for (int row = 0; row < goods.Length; row++)
        {
            float y = first + row * step;
            canvas.DrawRect(0, y + 12, Width, 40, shade);
            for (int i = 0; i < goods[row].Length; i++)
            {
                float x = post + (Width - post * 2) * (i + 0.5f) / goods[row].Length;
                canvas.DrawOval(x, y - 2, size * 0.4f, 9, shade);
                using var thing = Icons.Get(goods[row][i])!.ToPixels((int)size);
                using var image = SKImage.FromBitmap(thing);
                canvas.DrawImage(image, x - size / 2, y - size + 6, new SKSamplingOptions(SKFilterMode.Linear));
            }
            new Toy().Solid(Toy.Svg($"M-40 {y}H{Width + 40}V{y + 24}H-40Z"), Tones.Brown, 8, 2).Render(canvas, 4, 3);
        }
        // half of each post at either edge
        var posts = new Toy();
        foreach (float x in (ReadOnlySpan<float>)[0, Width]) posts.Solid(Toy.Svg($"M{x - post / 2} -40H{x + post / 2}V{Height + 40}H{x - post / 2}Z"), Tones.Brown, 0, 2);
        posts.Render(canvas, 4, 0);
    }

    static void PaintFair(SKCanvas canvas)
    {
        Gradient(canvas, 0, Height, 0x2B2A8C, 0x6B3FC4, 0xC2509E);
        var random = new Random(5);
        using (var star = new SKPaint { IsAntialias = true })
            for (int i = 0; i < 46; i++)
            {
                star.Color = SKColors.White.WithAlpha((byte)random.Next(60, 170));
                canvas.DrawCircle(random.Next(6, (int)Width - 6), random.Next(150, 700), 1.5f + 2 * random.NextSingle(), star);
            }
        Wheel(canvas, 212, 800, 176);
        Tent(canvas, 470, 1010, 230, 250, 0x5B3FA8, 0x7A52C8);
        Tent(canvas, 690, 1040, 190, 190, 0x53389C, 0x6E49B8);
        Tent(canvas, 690 - Width, 1040, 190, 190, 0x53389C, 0x6E49B8);
        Tent(canvas, 250, 1060, 260, 200, 0x8A3E9E, 0xA852B4);
        using var ground = new SKPaint { Color = Tone.Rgb(0x4A2F86) };
        canvas.DrawRect(0, 1150, Width, Height, ground);
        Lamps(canvas, 690);
    }

    /// <summary>A striped tent with a pennant, its foot far below.</summary>
    static void Tent(SKCanvas canvas, float x, float y, float wide, float high, uint dark, uint light)
    {
        using var paint = new SKPaint { IsAntialias = true };
        float half = wide / 2, eaves = y, top = y - high * 0.62f;
        for (int i = 0; i < 6; i++)
        {
            paint.Color = Tone.Rgb(i % 2 == 0 ? dark : light);
            float a = x - half + wide * i / 6, b = x - half + wide * (i + 1) / 6, k = 0.82f;
            using var stripe = Toy.Svg($"M{x} {top}L{a} {eaves}L{x + (a - x) * k} {eaves + 26}V1200H{x + (b - x) * k}V{eaves + 26}L{b} {eaves}Z");
            canvas.DrawPath(stripe, paint);
        }
        paint.Color = Tone.Rgb(0xFFC83D);
        using var flag = Toy.Svg($"M{x - 2} {top - 44}L{x + 34} {top - 32}L{x + 2} {top - 20}V{top}H{x - 2}Z");
        canvas.DrawPath(flag, paint);
        for (int i = 0; i <= 8; i++) Light(canvas, x - half + wide * i / 8, eaves + 4, 13, new SKColor(255, 226, 150, 230));
    }

    static void Wheel(SKCanvas canvas, float x, float y, float radius)
    {
        using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 7, Color = Tone.Rgb(0x8A5BD8) };
        canvas.DrawLine(x, y, x - 100, 1200, line);
        canvas.DrawLine(x, y, x + 100, 1200, line);
        canvas.DrawCircle(x, y, radius, line);
        line.StrokeWidth = 3;
        canvas.DrawCircle(x, y, radius * 0.82f, line);
        using var cabin = new SKPaint { IsAntialias = true };
        uint[] colours = [0xFF7A6B, 0xFFC83D, 0x4DB8FF, 0x7BD65A];
        for (int i = 0; i < 12; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / 6);
            float a = x + radius * cosine, b = y + radius * sine;
            canvas.DrawLine(x, y, a, b, line);
            cabin.Color = Tone.Rgb(colours[i % 4]);
            canvas.DrawRoundRect(a - 17, b, 34, 28, 9, 9, cabin);
            Light(canvas, a, b, 17, new SKColor(255, 236, 170, 235));
        }
    }

    /// <summary>Small lamps on a line from edge to edge.</summary>
    static void Lamps(SKCanvas canvas, float y)
    {
        using var wire = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, Color = Toy.Ink.WithAlpha(150) };
        for (int half = 0; half < 2; half++)
        {
            float from = half * Width / 2;
            using var line = Toy.Svg($"M{from} {y - 430}Q{from + Width / 4} {y - 330} {from + Width / 2} {y - 430}");
            canvas.DrawPath(line, wire);
            for (int i = 0; i < 8; i++)
            {
                float t = (i + 0.5f) / 8;
                Light(canvas, from + t * Width / 2, y - 430 + 200 * t * (1 - t) + 8, 20, new SKColor(255, 220, 130, 240));
            }
        }
    }

    static void PaintVault(SKCanvas canvas)
    {
        canvas.Clear(Tone.Rgb(0x251448));
        Oval(560, 350, 620, new SKColor(126, 66, 206, 235));
        Oval(985, 330, 120, new SKColor(255, 190, 120, 150));

        void Oval(float middle, float wide, float high, SKColor color)
        {
            canvas.Save();
            canvas.Translate(Width / 2, middle);
            canvas.Scale(1, high / wide);
            Light(canvas, 0, 0, wide, color);
            canvas.Restore();
        }
    }

    static void Gradient(SKCanvas canvas, float top, float bottom, params uint[] colors)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [.. colors.Select(Tone.Rgb)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawRect(0, top, Width, bottom - top, paint);
    }

    static void Light(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, [color, color.WithAlpha((byte)(color.Alpha / 3)), color.WithAlpha(0)],
            [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawCircle(x, y, radius, paint);
    }
}
