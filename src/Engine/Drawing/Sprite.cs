using System.Numerics;
using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>Paints a sprite into a field of the given size in units; a unit is shown as that many units of the canvas.</summary>
public delegate void SpritePainter(SKCanvas canvas, Vector2 size, float zoom);

/// <summary>
/// A picture of the interface. Most are painted by a function when they are first needed, in exactly the size in which they
/// are seen; others are a piece of a texture.
/// </summary>
public sealed class Sprite
{
    /// <summary>A painting in a field of its own size.</summary>
    public Sprite(string name, float width, float height, SpritePainter paint) => (Name, Size, Painter) = (name, new(width, height), paint);

    /// <summary>A piece of a texture: its corner and size in pixels from the upper left.</summary>
    public Sprite(Texture texture, Vector2 corner, Vector2 size, string name = "") => (Texture, Corner, Size, Name) = (texture, corner, size, name);

    public Sprite(Texture texture, string name = "") : this(texture, Vector2.Zero, new(texture.Width, texture.Height), name) { }

    public string Name { get; }
    public Vector2 Size { get; }

    /// <summary>Edges that keep their size while the middle stretches: left, bottom, right, top.</summary>
    public Vector4 Border { get; init; }

    /// <summary>A painting that is made anew for each height, so that only its width is stretched: gradients stay exact.</summary>
    public bool RepaintsHeight { get; init; }

    /// <summary>Room around the field for shadow and glow.</summary>
    public float Bleed { get; init; }

    public Texture? Texture { get; }
    public Vector2 Corner { get; }
    internal SpritePainter? Painter { get; }

    /// <summary>The picture in pixels, premultiplied; for textures of the 3D world and for files.</summary>
    public SKBitmap ToPixels(int width)
    {
        var bitmap = new SKBitmap(new SKImageInfo(width, Math.Max(1, (int)MathF.Round(width * Size.Y / Size.X)), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(width / Size.X);
        if (Painter != null) Painter(canvas, Size, width / Size.X);
        else if (Texture?.Pixels is { } pixels)
            using (var image = SKImage.FromBitmap(pixels))
                canvas.DrawImage(image, SKRect.Create(Corner.X, Corner.Y, Size.X, Size.Y), SKRect.Create(Size.X, Size.Y), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return bitmap;
    }

    public override string ToString() => Name;
}
