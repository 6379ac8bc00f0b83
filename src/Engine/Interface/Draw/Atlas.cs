using System.Diagnostics;
using Raylib_cs;
using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>
/// Texture pages that fill up while the game runs. A place is given at once, the painting follows before the next picture, on
/// other threads. The pages can be thrown away at any time and refill themselves from what is on screen.
/// </summary>
sealed unsafe class Atlas
{
    public const int PageSize = 2048;
    public const int MaxPages = 7;      // the shader's eighth sampler shows textures that stand alone
    const float PagesOfFullHd = 3, FullHd = 1920;
    const float Texel = 1f / PageSize;

    /// <summary>A page fills up from above. Its steps say how far down it is taken, from left to right.</summary>
    sealed class Page(uint texture)
    {
        public readonly uint Texture = texture;
        readonly List<(int X, int Y, int Width)> _steps = [(0, 0, PageSize)];

        public bool IsAlmostFull
        {
            get
            {
                const float almost = 0.7f;
                int taken = 0;
                foreach (var (_, depth, width) in _steps) taken += depth * width;
                return taken > almost * PageSize * PageSize;
            }
        }

        public void Clear()
        {
            _steps.Clear();
            _steps.Add((0, 0, PageSize));
        }

        /// <summary>Takes the highest place that is wide enough.</summary>
        public bool Place(int width, int height, out int x, out int y)
        {
            int best = -1;
            y = PageSize - height + 1;
            for (int i = 0; i < _steps.Count && _steps[i].X + width <= PageSize; i++)
            {
                int top = 0;
                for (int j = i; j < _steps.Count && _steps[j].X < _steps[i].X + width; j++) top = Math.Max(top, _steps[j].Y);
                if (top < y) (best, y) = (i, top);
            }
            x = best < 0 ? 0 : _steps[best].X;
            if (best < 0) return false;

            int right = x + width;
            while (best < _steps.Count && _steps[best].X + _steps[best].Width <= right) _steps.RemoveAt(best);
            if (best < _steps.Count) _steps[best] = (right, _steps[best].Y, _steps[best].X + _steps[best].Width - right);
            _steps.Insert(best, (x, y + height, width));
            return true;
        }
    }

    readonly List<Page> _pages = [];
    readonly List<Painting> _new = [];

    public Atlas(Gpu gpu) => gpu.OnClose(() =>
    {
        foreach (var page in _pages) Rlgl.UnloadTexture(page.Texture);
    });

    /// <summary>
    /// Makes as many pages as most screens need in a picture of this height. Some drivers take several frames' time for a page, which
    /// nobody shall notice in the middle of a run.
    /// </summary>
    public void Reserve(int height)
    {
        float size = height / FullHd;
        while (_pages.Count < Math.Min(MaxPages, PagesOfFullHd * size * size)) _pages.Add(NewPage());
    }

    /// <summary>Changes whenever all regions handed out so far have become invalid.</summary>
    public int Epoch { get; private set; } = 1;
    public int PageCount => _pages.Count;

    /// <summary>All pages are full; whoever draws should start anew with the next picture.</summary>
    public bool IsFull { get; private set; }
    public uint Texture(int page) => _pages[page].Texture;

    /// <summary>Gives a place to something of a size in pixels. A clear border of one pixel is added.</summary>
    public Region Add(int width, int height, Action<SKCanvas> paint)
    {
        width = Math.Clamp(width, 1, PageSize - 2);
        height = Math.Clamp(height, 1, PageSize - 2);
        int w = width + 2, h = height + 2;
        if (!Place(w, h, out int page, out int x, out int y)) return default;
        _new.Add(new(page, x, y, w, h, paint));
        return new((byte)page, (x + 1) * Texel, (y + 1) * Texel, (x + w - 1) * Texel, (y + h - 1) * Texel, (short)width, (short)height);
    }

    /// <summary>
    /// Has everything painted that was given a place, and waits for it until the time is up. The rest stays clear and follows with the next
    /// pictures: a letter that comes a moment late is not seen, a picture that comes late is.
    /// </summary>
    public void PaintNew(int milliseconds)
    {
        if (_new.Count == 0)
        {
            if (_pages.Count is > 0 and < MaxPages && _pages[^1].IsAlmostFull) _pages.Add(NewPage());         // now nobody waits for it
            return;
        }
        long start = Stopwatch.GetTimestamp();
        foreach (var painting in _new) painting.Start();
        // other threads may be busy with other things for long
        for (int i = _new.Count - 1; i >= 0 && IsTimeLeft(start, milliseconds); i--)
            if (_new[i].IsSmall || milliseconds == Timeout.Infinite) _new[i].Paint();
        while (_new.Exists(static painting => !painting.IsDone) && IsTimeLeft(start, milliseconds)) Thread.Sleep(1);
        _new.RemoveAll(painting => painting.Send(_pages[painting.Page].Texture));

        // with what it needs handed over: what it caught itself would be garbage in each picture
        static bool IsTimeLeft(long start, int milliseconds) => milliseconds == Timeout.Infinite || Stopwatch.GetElapsedTime(start).TotalMilliseconds < milliseconds;
    }

    public void Clear()
    {
        foreach (var page in _pages) page.Clear();
        _new.Clear();
        IsFull = false;
        Epoch++;
    }

    bool Place(int w, int h, out int at, out int x, out int y)
    {
        for (at = 0; at < MaxPages; at++)
        {
            if (at == _pages.Count) _pages.Add(NewPage());
            if (_pages[at].Place(w, h, out x, out y)) return true;
        }
        IsFull = true;
        x = y = 0;
        return false;
    }

    static Page NewPage()
    {
        uint texture = Rlgl.LoadTexture(null, PageSize, PageSize, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        return new Page(texture);
    }
}
