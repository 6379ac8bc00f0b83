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

    /// <summary>An evening sky with the lights of a fair.</summary>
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

    static void PaintFair(SKCanvas canvas)
    {
        Gradient(canvas, 0, Height, 0x2B2A8C, 0x6B3FC4, 0xC2509E);
        using (var beam = new SKPaint { IsAntialias = true, Color = new SKColor(255, 255, 255, 16) })
            for (int i = 0; i < 7; i++)
            {
                using var ray = Toy.Svg($"M{Width / 2} -80L{i * 200 - 260} {Height}H{i * 200 - 170}Z");
                canvas.DrawPath(ray, beam);
            }
        Light(canvas, Width / 2, 130, 460, new SKColor(255, 214, 130, 150));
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
