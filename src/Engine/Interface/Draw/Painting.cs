using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>Something to be painted, by whatever thread comes first, and its place in the <see cref="Atlas"/>.</summary>
sealed unsafe class Painting(int page, int x, int y, int width, int height, Action<SKCanvas> paint)
{
    const int SmallPixels = 40 * 40;

    void* _pixels;
    int _isTaken;
    volatile bool _isDone;
    bool _isStarted, _isCleared;

    public int Page => page;
    public bool IsDone => _isDone;

    /// <summary>Takes no time worth mentioning, like most letters.</summary>
    public bool IsSmall => width * height <= SmallPixels;

    nuint Bytes => (nuint)(width * height * 4);

    ~Painting() => NativeMemory.Free(_pixels);              // nobody wanted to see it any more

    /// <summary>Lets another thread paint it when there is one.</summary>
    public void Start()
    {
        if (!_isStarted) ThreadPool.UnsafeQueueUserWorkItem(static painting => painting.Paint(), this, preferLocal: false);
        _isStarted = true;
    }

    public void Paint()
    {
        if (Interlocked.Exchange(ref _isTaken, 1) != 0) return;
        _pixels = NativeMemory.Alloc(Bytes);
        var format = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var surface = SKSurface.Create(format, (nint)_pixels, width * 4))
        {
            var canvas = surface.Canvas;
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(1, 1);
            try { paint(canvas); }
            catch (Exception fault) { Log.Error(fault, "a painting"); }
            canvas.Flush();
        }
        _isDone = true;
    }

    /// <summary>Sends it to its page. Answers whether it was done; until then its place is clear.</summary>
    public bool Send(uint texture)
    {
        bool isDone = _isDone;
        if (!isDone && _isCleared) return false;
        void* pixels = isDone ? _pixels : NativeMemory.AllocZeroed(Bytes);
        Rlgl.UpdateTexture(texture, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, pixels);
        NativeMemory.Free(pixels);
        if (isDone) GC.SuppressFinalize(this);
        _isCleared = true;
        return isDone;
    }
}
