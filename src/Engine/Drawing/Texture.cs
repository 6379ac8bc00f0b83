using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>A picture for surfaces and images. It reaches the graphics card when it is first drawn.</summary>
public sealed partial class Texture : IDisposable
{
    readonly Func<SKBitmap?> _source;
    SKBitmap? _pixels;

    Texture(Func<SKBitmap?> source, int width, int height) => (_source, Width, Height) = (source, width, height);

    public int Width { get; }
    public int Height { get; }

    /// <summary>Reads PNG, JPEG or WebP; none when the bytes are no picture.</summary>
    public static Texture? FromBytes(byte[] file)
    {
        using var codec = SKCodec.Create(new MemoryStream(file));
        return codec == null ? null : new Texture(() => SKBitmap.Decode(file, Format(codec.Info.Width, codec.Info.Height)), codec.Info.Width, codec.Info.Height);
    }

    public static Texture? FromFile(string path) => File.Exists(path) ? FromBytes(File.ReadAllBytes(path)) : null;

    /// <summary>Takes the bitmap over; its colours are premultiplied, four bytes in the order r, g, b, a.</summary>
    public static Texture FromPixels(SKBitmap pixels) => new(() => null, pixels.Width, pixels.Height) { _pixels = pixels };

    /// <summary>The pixels of the picture, premultiplied.</summary>
    public SKBitmap? Pixels => _pixels ??= _source();

    static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    public void Dispose()
    {
        _pixels?.Dispose();
        _pixels = null;
    }
}
