using SkiaSharp;

namespace LarderLane;

/// <summary>Pictures that fill the whole canvas behind everything else.</summary>
public static class Backdrops
{
    const float Width = Canvas.Width, Height = Canvas.Height;

    public static readonly Sprite
        Plain = new("Plain", 8, 8, static (canvas, _, _) => canvas.Clear(SKColors.White)) { Detail = 0.01f },
        /// <summary>A kitchen wall.</summary>
        Kitchen = new("Kitchen", Width, Height, static (canvas, _, _) => PaintKitchen(canvas));

    /// <summary>White that comes out of nothing from the left.</summary>
    public static readonly Sprite Dusk = new("Dusk", 400, 8, static (canvas, _, _) =>
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(120, 0), [SKColors.White.WithAlpha(0), SKColors.White], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, 400, 8, paint);
    })
    { Detail = 0.2f };

    /// <summary>A wall of warm boards.</summary>
    public static readonly Sprite Boards = new("Boards", Width, Height, static (canvas, _, _) => PaintBoards(canvas));

    /// <summary>The same wall with shelves full of goods, and what stands beside them.</summary>
    public static readonly Sprite
        Shelves = new("Shelves", Width, Height, static (canvas, _, _) => PaintShelves(canvas,
        [
            ["Bread", "egg", "dairy", "Doughnut", "cereal"], ["vegetable", "CardBag2", "seafood", "TomatSalad", "meat"],
            ["HotDog", "Pancake", "Lantern", "Sandwich", "EggTart"], ["cereal", "NPizza", "CardBag5", "Sushi", "vegetable"],
        ])),
        MoreShelves = new("MoreShelves", Width, Height, static (canvas, _, _) => PaintShelves(canvas,
        [
            ["Waffle", "meat", "CardBag5", "Hamburger", "dairy"], ["Taco", "Doughnut", "egg", "Lantern", "Bread"],
            ["seafood", "CardBag2", "Crepe", "vegetable", "NPizza"], ["Sandwich", "dairy", "Pancake", "cereal", "HotDog"],
        ]));

    /// <summary>The evening over the <see cref="Fairground"/>.</summary>
    public static readonly Sprite Fair = new("Fair", Width, Height, static (canvas, _, _) => PaintFair(canvas)) { Detail = 0.5f };

    /// <summary>What lies behind the <see cref="Cellar"/>.</summary>
    public static readonly Color Night = "251448";

    static void PaintKitchen(SKCanvas canvas)
    {
        Gradient(canvas, 0, Height, 0x7A3BB8, 0xD7468F, 0xFF8A3D);
        const float tile = 90;
        using (var joint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = new SKColor(255, 255, 255, 26) })
            for (int row = 0; row * tile < Height; row++)
                for (float x = row % 2 * -tile / 2; x < Width; x += tile)
                    canvas.DrawRoundRect(x + 4, row * tile + 4, tile - 8, tile - 8, 16, 16, joint);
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

    static void PaintShelves(SKCanvas canvas, string[][] goods)
    {
        const float first = 372, step = 206, size = 132, post = 34;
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
        using var ground = new SKPaint { Color = Tone.Rgb(0x4A2F86) };
        canvas.DrawRect(0, 1150, Width, Height, ground);
        Lamps(canvas, 690);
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

    static void Gradient(SKCanvas canvas, float top, float bottom, params uint[] colors)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [.. colors.Select(Tone.Rgb)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawRect(0, top, Width, bottom - top, paint);
    }

    internal static void Light(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, [color, color.WithAlpha((byte)(color.Alpha / 3)), color.WithAlpha(0)],
            [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawCircle(x, y, radius, paint);
    }
}
