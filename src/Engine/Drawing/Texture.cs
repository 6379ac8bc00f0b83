using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>A picture for surfaces and images, with premultiplied colours. It reaches the graphics card when it is first drawn.</summary>
public sealed class Texture
{
    readonly Func<SKImageInfo, SKBitmap>? _decode;
    SKBitmap? _pixels;
    Task<SKBitmap>? _ahead;
    Gpu? _gpu, _closing;
    uint _id;
    int _copies = 1;

    Texture(int width, int height, Func<SKImageInfo, SKBitmap>? decode) => (Width, Height, _decode) = (width, height, decode);

    public int Width { get; }
    public int Height { get; }

    /// <summary>The whole picture for the interface, which paints each sprite once.</summary>
    public Sprite Sprite => field ??= new(this);

    /// <summary>Repeats instead of ending at its borders; for surfaces whose texture moves.</summary>
    public bool Repeats { get; init; }

    /// <summary>A large picture that is often seen small: it gets smaller copies, so that it doesn't flicker there.</summary>
    public bool Shrinks { get; set; }

    /// <summary>
    /// The share of a WebP file's pixels that is read in each direction, from the next time on; for large pictures in small windows.
    /// </summary>
    public float Detail { get; set; } = 1;

    /// <summary>Drawing it now keeps nobody waiting.</summary>
    public bool IsReady => _id != 0 || _pixels != null || _ahead is { } ahead && Wait.HasEnded(ahead);

    /// <summary>
    /// A stranger's picture, decoded at once on any thread: its middle, no larger than the given size. None when it is no picture, or so
    /// large that somebody means harm.
    /// </summary>
    public static Texture? FromStranger(byte[] file, int width, int height)
    {
        const long mostPixels = 2048 * 2048;
        using var codec = SKCodec.Create(new MemoryStream(file));
        if (codec == null || (long)codec.Info.Width * codec.Info.Height > mostPixels) return null;
        using var whole = SKBitmap.Decode(codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (whole == null) return null;
        float zoom = Math.Max((float)width / whole.Width, (float)height / whole.Height), wide = width / zoom, high = height / zoom;
        if (zoom > 1) (width, height) = ((int)wide, (int)high);
        var pixels = new SKBitmap(new SKImageInfo(Math.Max(1, width), Math.Max(1, height), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        using var image = SKImage.FromBitmap(whole);
        canvas.Clear(SKColors.Transparent);
        canvas.DrawImage(image, SKRect.Create((whole.Width - wide) / 2, (whole.Height - high) / 2, wide, high),
            SKRect.Create(pixels.Width, pixels.Height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return FromPixels(pixels);
    }

    /// <summary>The same from a file, which is read again whenever the pixels are needed.</summary>
    public static Texture? FromFile(string path)
    {
        using var codec = File.Exists(path) ? SKCodec.Create(path) : null;
        if (codec == null) return null;
        return new(codec.Info.Width, codec.Info.Height, format => SKBitmap.Decode(path, format));
    }

    /// <summary>
    /// Takes over a bitmap with premultiplied colours, four bytes in the order r, g, b, a. Tell <see cref="Changed"/> when it is drawn on later.
    /// </summary>
    public static Texture FromPixels(SKBitmap pixels, bool repeats = false) =>
        new(pixels.Width, pixels.Height, null) { _pixels = pixels, Repeats = repeats };

    /// <summary>A picture that is painted when it is needed, on any thread, and painted again should the graphics card forget it.</summary>
    public static Texture FromPainting(int width, int height, Func<SKBitmap> paint) => new(width, height, _ => paint());

    /// <summary>The picture in memory, decoded when it is first asked for.</summary>
    public SKBitmap Pixels => _pixels ??= _ahead?.Result ?? Read();

    /// <summary>Decodes it on another thread, for a picture that is needed soon.</summary>
    public Texture Prepare()
    {
        if (_pixels == null && _decode != null) _ahead ??= Task.Run(Read);
        return this;
    }

    SKBitmap Read()
    {
        var picture = _decode!(new SKImageInfo((int)(Width * Detail), (int)(Height * Detail), SKColorType.Rgba8888, SKAlphaType.Premul));
        return Shrinks ? WithCopies(picture) : picture;
    }

    /// <summary>
    /// The same picture, behind which its smaller copies lie in memory. The graphics card could make them, but some drivers take several
    /// frames' time for that.
    /// </summary>
    unsafe SKBitmap WithCopies(SKBitmap picture)
    {
        var sizes = new List<SKImageInfo> { picture.Info };
        while (sizes[^1] is { Width: > 1 } or { Height: > 1 })
            sizes.Add(sizes[^1].WithSize(Math.Max(1, sizes[^1].Width / 2), Math.Max(1, sizes[^1].Height / 2)));
        byte* place = (byte*)NativeMemory.Alloc((nuint)sizes.Sum(static size => size.BytesSize64));
        var all = new SKBitmap();
        all.InstallPixels(picture.Info, (nint)place, picture.Info.RowBytes, static (memory, _) => NativeMemory.Free((void*)memory));
        var larger = picture.PeekPixels();
        foreach (var size in sizes)
        {
            var copy = new SKPixmap(size, (nint)place);
            larger.ScalePixels(copy, new SKSamplingOptions(SKFilterMode.Linear));
            larger.Dispose();
            larger = copy;
            place += size.BytesSize64;
        }
        larger.Dispose();
        picture.Dispose();
        _copies = sizes.Count;
        return all;
    }

    /// <summary>Forgets the picture in memory when it can be read again from its file.</summary>
    internal void Release()
    {
        if (_decode == null) return;
        lock (this)                             // the interface may just be painting it
        {
            _pixels?.Dispose();
            _ahead?.ContinueWith(static read => read.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);     // perhaps never drawn
            _pixels = null;
            _ahead = null;
        }
    }

    /// <summary>Gives all memory back; the picture returns when it is drawn again.</summary>
    public void Unload()
    {
        Release();
        if (_id != 0 && _gpu == Gpu.Current) Rlgl.UnloadTexture(_id);
        (_id, _gpu) = (0, null);
    }

    /// <summary>Sends a changed part of the pixels to the graphics card.</summary>
    public unsafe void Changed(int x, int y, int width, int height)
    {
        if (_id == 0 || _gpu != Gpu.Current) return;
        if (x == 0 && width == Width)
        {
            Rlgl.UpdateTexture(_id, 0, y, Width, height, PixelFormat.UncompressedR8G8B8A8, (byte*)Pixels.GetPixels() + y * Pixels.RowBytes);
            return;
        }
        for (int row = y; row < y + height; row++)
            Rlgl.UpdateTexture(_id, x, row, width, 1, PixelFormat.UncompressedR8G8B8A8, (byte*)Pixels.GetPixels() + row * Pixels.RowBytes + x * 4);
    }

    /// <summary>The texture's number on the graphics card.</summary>
    internal uint Id(Gpu gpu) => _gpu == gpu ? _id : Upload(gpu);

    unsafe uint Upload(Gpu gpu)
    {
        _gpu = gpu;
        lock (this) _id = Rlgl.LoadTexture((void*)Pixels.GetPixels(), Pixels.Width, Pixels.Height, PixelFormat.UncompressedR8G8B8A8, _copies);
        Rlgl.TextureParameters(_id, Rlgl.TEXTURE_MIN_FILTER, _copies > 1 ? Rlgl.TEXTURE_FILTER_MIP_LINEAR : Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(_id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        int wrap = Repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(_id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(_id, Rlgl.TEXTURE_WRAP_T, wrap);
        if (_closing != gpu) gpu.OnClose(Unload);
        _closing = gpu;
        Release();
        return _id;
    }
}
