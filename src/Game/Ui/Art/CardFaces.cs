using SkiaSharp;

namespace LarderLane;

/// <summary>What is printed on the front of solid cards: a thing before rays in its colour.</summary>
public static class CardFaces
{
    const int Width = 220, Height = 268, Rays = 18;

    static Dictionary<(Sprite?, Tone), Material> Printed => field ??= [];

    public static Material Get(Sprite? thing, Tone tone)
    {
        if (Printed.TryGetValue((thing, tone), out var known)) return known;
        var picture = Texture.FromPainting(Width, Height, () => Print(thing, tone)).Prepare();
        return Printed[(thing, tone)] = new Material(Shading.Toy, "Card Face") { Texture = picture };
    }

    static SKBitmap Print(Sprite? thing, Tone tone)
    {
        var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true };
        var middle = new SKPoint(Width / 2f, Height * 0.5f);
        SKColor[] colors = [tone.Light, tone.Base, tone.Dark];
        using (var light = SKShader.CreateRadialGradient(middle, Height * 0.62f, colors, [0, 0.55f, 1], SKShaderTileMode.Clamp))
        {
            paint.Shader = light;
            canvas.DrawRect(0, 0, Width, Height, paint);
            paint.Shader = null;
        }
        paint.Color = SKColors.White.WithAlpha(46);
        for (int i = 0; i < Rays; i += 2)
        {
            using var ray = new SKPathBuilder();
            ray.MoveTo(middle);
            for (int side = 0; side < 2; side++)
            {
                var (sine, cosine) = MathF.SinCos((i + side) * MathF.Tau / Rays);
                ray.LineTo(middle.X + cosine * Height, middle.Y + sine * Height);
            }
            using var shape = ray.Detach();
            canvas.DrawPath(shape, paint);
        }
        if (thing == null) return bitmap;
        const int size = 184;
        using var pixels = thing.ToPixels(size);
        using var picture = SKImage.FromBitmap(pixels);
        using var shadow = SKImageFilter.CreateDropShadow(0, 6, 5, 5, tone.Deep.WithAlpha(130));
        paint.Color = SKColors.White;
        paint.ImageFilter = shadow;
        canvas.DrawImage(picture, middle.X - size / 2f, middle.Y - picture.Height / 2f, new SKSamplingOptions(SKFilterMode.Linear), paint);
        return bitmap;
    }
}
