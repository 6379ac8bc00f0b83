using System.Numerics;
using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>
/// A picture of the interface. Most are painted by a function when they are first needed, in exactly the size in which they
/// are seen; others are a piece of a texture.
/// </summary>
public sealed class Sprite
{
    readonly SpritePainter? _painter;

    /// <summary>A painting in a field of its own size.</summary>
    public Sprite(string name, float width, float height, SpritePainter paint) => (Name, Size, _painter) = (name, new(width, height), paint);

    /// <summary>A piece of a texture: its corner and size in pixels from the upper left.</summary>
    public Sprite(Texture texture, Vector2 corner, Vector2 size, string name = "") => (Texture, Corner, Size, Name) = (texture, corner, size, name);

    public Sprite(Texture texture, string name = "") : this(texture, Vector2.Zero, new(texture.Width, texture.Height), name) { }

    public string Name { get; }
    public Vector2 Size { get; }

    /// <summary>Edges that keep their size while the middle stretches: left, bottom, right, top.</summary>
    public Vector4 Border { get; init; }

    /// <summary>A stretching part that is painted anew for each height, so that only its width is stretched: gradients stay exact.</summary>
    public bool RepaintsHeight { get; init; }

    /// <summary>Room around the field for shadow and glow.</summary>
    public float Bleed { get; init; }

    /// <summary>The share of the screen's pixels with which it is painted: soft things need few.</summary>
    public float Detail { get; init; } = 1;

    public Texture? Texture { get; }
    public Vector2 Corner { get; }
    public bool Stretches => Border != Vector4.Zero;

    internal void Paint(SKCanvas canvas, Vector2 size, float zoom)
    {
        if (_painter != null) _painter(canvas, size, zoom);
        else if (Texture != null)
            lock (Texture)                      // it may be painted in two sizes at once
            {
                using (var image = SKImage.FromPixels(Texture.Pixels.PeekPixels()))
                    canvas.DrawImage(image, SKRect.Create(Corner.X, Corner.Y, Size.X, Size.Y), SKRect.Create(size.X, size.Y),
                        new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                if (Size == new Vector2(Texture.Width, Texture.Height)) Texture.Release();
            }
    }

    /// <summary>The picture in pixels, premultiplied; for textures of the 3D world and for files.</summary>
    public SKBitmap ToPixels(int width)
    {
        float zoom = width / Size.X;
        var bitmap = new SKBitmap(new SKImageInfo(width, Math.Max(1, (int)MathF.Round(Size.Y * zoom)), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(zoom);
        Paint(canvas, Size, zoom);
        return bitmap;
    }

    public override string ToString() => Name;
}
