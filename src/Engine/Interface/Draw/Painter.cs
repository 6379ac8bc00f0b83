using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// Walks through the canvases and turns what they show into quads. Things that are not turned or scaled land on whole pixels and were
/// painted for exactly this picture, so they are sharp at every size.
/// </summary>
sealed class Painter
{
    const int LargestPainting = Atlas.PageSize - 64;
    const float HalfTexel = 0.5f / Atlas.PageSize;

    struct State
    {
        public Matrix3x2 Press;         // how the buttons above give way, in pixels
        public float Alpha;
        public ClipArea Clip;
        public bool Grey;
        public bool IsLeaving;          // painted although it has been switched off
    }

    readonly GlyphCache _glyphs;
    readonly SpriteCache _sprites;
    State _now;
    Matrix3x2 _toPicture;               // from the element's units, y downwards, to pixels
    Matrix3x2 _fromPixels;              // from the pixels for which the element is painted to those of the picture
    ClipArea _column, _window;          // the picture's width at the window's height, and all of it
    float _perWorldUnit;
    Vector2 _middle;
    bool _exact;

    public Painter(Atlas atlas, Fonts fonts)
    {
        _glyphs = new(atlas, fonts);
        _sprites = new(atlas);
        Atlas = atlas;
    }

    public Atlas Atlas { get; }
    public QuadBuffer Quads { get; } = new();

    /// <summary>Pixels for a canvas unit of things that are not scaled.</summary>
    public float PixelsPerUnit { get; private set; }

    /// <summary>Pixels for a unit of the element that is being painted.</summary>
    public float Scale { get; private set; }

    /// <summary>How visible the things above the element leave it.</summary>
    public float Alpha => _now.Alpha;

    /// <summary>Something is shown stretched and wants to be painted anew once it rests.</summary>
    public bool IsUnsettled { get; set; }

    public void Begin(float width, float height)
    {
        _middle = new(width / 2, height / 2);
        _perWorldUnit = width / (Canvas.Width * Canvas.RootScale);
        short above = Whole((Canvas.Room.Y / Canvas.Height - 1) * height / 2 + 1), beside = Whole((Canvas.Room.X / Canvas.Width - 1) * width / 2 + 1);
        _column = ClipArea.Of(width, height + above) with { Top = (short)-above };
        _window = _column with { Left = (short)-beside, Right = (short)(width + beside) };
        PixelsPerUnit = _sprites.PixelsPerUnit = _perWorldUnit * Canvas.RootScale;
        IsUnsettled = false;
        Quads.Clear();
    }

    public void Paint(Canvas canvas)
    {
        Quads.BeginLayer();
        _now = new() { Press = Matrix3x2.Identity, Alpha = 1, Clip = _column };
        if (Inherit(canvas.Object.Parent)) Visit(canvas.Object, isLayer: true);
    }

    /// <summary>A canvas with an order of its own still fades, moves and is cut with what it hangs below.</summary>
    bool Inherit(SceneObject? parent) => parent == null || Inherit(parent.Parent) && Enter(parent, true, out _);

    void Visit(SceneObject at, bool isLayer)
    {
        var outside = _now;
        int first = Quads.Count;
        if (Enter(at, isLayer, out bool seen))
        {
            if (seen)
                foreach (var component in at.ComponentList)
                    if (component is Graphic graphic && IsOn(graphic)) Paint(graphic);
            foreach (var child in at.ChildList)
                if (child.Active) Visit(child, false);
                else if (World.Current.Interface.Remains(child) is > 0 and var left) VisitLeaving(child, left);
            if (at.Get<PaperSheet>() is { Turn: > 0 } sheet && IsOn(sheet)) sheet.Bend(Quads, first, ToPicture(sheet.Rect));
        }
        _now = outside;
    }

    void VisitLeaving(SceneObject at, float left)
    {
        const float shrinks = 0.12f;
        var outside = _now;
        _now.IsLeaving = true;
        _now.Alpha *= MathF.Min(1, left * 1.8f);        // while it is solid, nothing shines through its layers
        GiveWay((RectTransform)at.Transform, 1 - shrinks * (1 - left));
        Visit(at, false);
        _now = outside;
    }

    bool IsOn(Component part) => part.EnabledCalled || _now.IsLeaving && part.Enabled;

    /// <summary>Takes over what an object does to everything on and below it. False when all of that is hidden.</summary>
    bool Enter(SceneObject at, bool isLayer, out bool hasGraphics)
    {
        hasGraphics = false;
        var scale = at.Transform.LocalScale;
        if (scale.X == 0 || scale.Y == 0) return false;
        foreach (var component in at.ComponentList)
            switch (component)
            {
                case Graphic:
                    hasGraphics = true;
                    break;
                case Canvas canvas:
                    if (!IsOn(canvas) || canvas.HasOwnOrder && !isLayer) return false;    // the latter have their own turn
                    if (canvas.IsWide) (_now.Clip.Left, _now.Clip.Right) = (_window.Left, _window.Right);
                    break;
                case CanvasGroup group when IsOn(group):
                    _now.Alpha *= group.Alpha;
                    break;
                case Pressable pressable when IsOn(pressable):
                    _now.Grey |= pressable is { Interactable: false, GreysOut: true };
                    if (pressable.Press != 0) GiveWay((RectTransform)at.Transform, 1 - pressable.Press * pressable.Give);
                    break;
                case ClipMask mask when IsOn(mask):
                    CutTo((RectTransform)at.Transform, mask);
                    break;
            }
        return _now.Alpha > 0 && !_now.Clip.IsEmpty;
    }

    void GiveWay(RectTransform rect, float size)
    {
        var center = Vector2.Transform(rect.Rect.Center * new Vector2(1, -1), ToPicture(rect));
        _now.Press = Matrix3x2.CreateScale(size, center) * _now.Press;
    }

    void CutTo(RectTransform rect, ClipMask mask)
    {
        var (area, m) = (rect.Rect, ToPicture(rect));
        Vector2 a = Vector2.Transform(new(area.X, -area.Y - area.Height), m), b = Vector2.Transform(new(area.X + area.Width, -area.Y), m);
        ref var clip = ref _now.Clip;
        clip.Left = Math.Max(clip.Left, Whole(MathF.Min(a.X, b.X)));
        clip.Top = Math.Max(clip.Top, Whole(MathF.Min(a.Y, b.Y)));
        clip.Right = Math.Min(clip.Right, Whole(MathF.Max(a.X, b.X)));
        clip.Bottom = Math.Min(clip.Bottom, Whole(MathF.Max(a.Y, b.Y)));
        float scale = Length(m.M11, m.M12);
        clip.Radius = (byte)Math.Min(255, mask.Radius * scale);
        clip.Softness = (byte)Math.Clamp(mask.Softness * scale, 1, 255);
    }

    static short Whole(float pixels) => (short)Math.Clamp(MathF.Round(pixels), -32000, 32000);
    static float Length(float x, float y) => MathF.Sqrt(x * x + y * y);

    Matrix3x2 ToPicture(RectTransform rect)
    {
        var m = rect.Matrix;
        float k = _perWorldUnit;
        return new Matrix3x2(m.M11 * k, -m.M12 * k, -m.M21 * k, m.M22 * k, m.M41 * k + _middle.X, _middle.Y - m.M42 * k) * _now.Press;
    }

    void Paint(Graphic graphic)
    {
        _toPicture = ToPicture(graphic.Rect);
        Scale = MathF.Max(Length(_toPicture.M11, _toPicture.M12), Length(_toPicture.M21, _toPicture.M22));
        if (Scale == 0 || graphic.Color.A <= 0) return;
        var clip = _now.Clip;
        if (graphic.FillsWindow) _now.Clip = _window;
        graphic.Paint(this);
        _now.Clip = clip;
    }

    // ---- what graphics call

    /// <summary>Everything that follows is given in pixels of which one unit of the element has this many.</summary>
    public void Use(float pixelsPerUnit)
    {
        _fromPixels = Matrix3x2.CreateScale(1 / pixelsPerUnit) * _toPicture;
        _exact = MathF.Abs(_fromPixels.M11 - 1) < 0.002f && MathF.Abs(_fromPixels.M22 - 1) < 0.002f && MathF.Abs(_fromPixels.M12) < 0.0005f
            && MathF.Abs(_fromPixels.M21) < 0.0005f;
        if (_exact) _fromPixels = Matrix3x2.CreateTranslation(_fromPixels.M31, _fromPixels.M32);
    }

    /// <summary>Whether a box, given in pixels, can be seen at all.</summary>
    public bool IsSeen(float x, float y, float width, float height)
    {
        Vector2 a = Vector2.Transform(new(x, y), _fromPixels), b = Vector2.Transform(new(x + width, y), _fromPixels);
        Vector2 c = Vector2.Transform(new(x, y + height), _fromPixels), d = b + c - a;
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        var clip = _now.Clip;
        return high.X > clip.Left && high.Y > clip.Top && low.X < clip.Right && low.Y < clip.Bottom;
    }

    public void Snap(ref float x, ref float y)
    {
        if (!_exact) return;
        x = MathF.Round(x + _fromPixels.M31) - _fromPixels.M31;
        y = MathF.Round(y + _fromPixels.M32) - _fromPixels.M32;
    }

    public void Quad(float x, float y, float width, float height, in Region region, uint top, uint bottom, bool grey = false, float share = 1,
        Texture? texture = null) =>
        Quads.Add(_fromPixels, x, y, width, height, region, top, bottom, _now.Clip, grey || _now.Grey, share, texture);

    /// <summary>What a camera sees fills a box given in pixels, above everything painted so far and below what follows.</summary>
    public void View(Camera camera, float x, float y, float width, float height)
    {
        if (!IsSeen(x, y, width, height)) return;
        var part = PartOf(x, y, width, height);
        // who fills the window stays whole until he is gone, though everything that leaves shrinks
        bool isWhole = IsWhole(part, _now.IsLeaving ? 0.13f : 0.002f);
        if (!isWhole && Alpha < 1)                                      // solid things can't fade, so they grow and shrink
            part = PartOf(x + width * (1 - Alpha) / 2, y + height * (1 - Alpha) / 2, width * Alpha, height * Alpha);
        camera.Viewport = isWhole ? whole : part;
        Quads.Add(camera, isWhole ? null : _now.Clip);
    }

    static readonly Vector4 whole = new(0, 0, 1, 1);

    /// <summary>Or more than that, in a tall window.</summary>
    static bool IsWhole(Vector4 part, float slack) =>
        Vector4.Distance(part with { Y = 0, W = 1 }, whole) < slack && part.Y < slack && part.Y + part.W > 1 - slack;

    /// <summary>A box given in pixels as a part of the picture: left, bottom, width, height.</summary>
    Vector4 PartOf(float x, float y, float width, float height)
    {
        Vector2 picture = _middle * 2, a = Vector2.Transform(new(x, y + height), _fromPixels) / picture,
            size = Vector2.Transform(new(x + width, y), _fromPixels) / picture - a;
        return new(a.X, 1 - a.Y, size.X, -size.Y);
    }

    /// <summary>Cuts what follows to a part of a box given in pixels. Answers the area to go back to.</summary>
    public ClipArea CutTo(float x, float y, float width, float height)
    {
        var before = _now.Clip;
        Vector2 a = Vector2.Transform(new(x, y), _fromPixels), b = Vector2.Transform(new(x + width, y + height), _fromPixels);
        _now.Clip.Left = Math.Max(before.Left, Whole(MathF.Min(a.X, b.X)));
        _now.Clip.Right = Math.Min(before.Right, Whole(MathF.Max(a.X, b.X)));
        _now.Clip.Top = Math.Max(before.Top, Whole(MathF.Min(a.Y, b.Y)));
        _now.Clip.Bottom = Math.Min(before.Bottom, Whole(MathF.Max(a.Y, b.Y)));
        return before;
    }

    public void BackTo(in ClipArea clip) => _now.Clip = clip;
    public ClipArea Clip => _now.Clip;

    /// <summary>A colour with the alpha of everything above. Light adds to what lies below instead of covering it.</summary>
    public uint Pack(Color color, bool light = false)
    {
        float k = Maths.Clamp01(color.A * _now.Alpha) * 255;
        return Byte(color.R * k) | Byte(color.G * k) << 8 | Byte(color.B * k) << 16 | (light ? 0 : Byte(k) << 24);

        static uint Byte(float value) => (uint)Math.Clamp(value + 0.5f, 0, 255);
    }

    public GlyphArt Glyph(in PlacedGlyph glyph, float size, int phase, TextStyle style) => _glyphs.Get(glyph.Face, glyph.Id, size, phase, style);

    /// <summary>A picture centred on a point, so many pixels wide.</summary>
    /// <param name="painted">The width for which it is painted, while it is being stretched.</param>
    public void Picture(Sprite sprite, float x, float y, float width, float height, float painted, uint color, bool grey = false, float share = 1)
    {
        float detail = sprite.Detail * MathF.Min(1, LargestPainting / MathF.Max(painted, painted * sprite.Size.Y / sprite.Size.X));
        int pixels = Math.Max(1, (int)MathF.Round(painted * detail));
        var region = _sprites.Picture(sprite, pixels);
        if (region.IsEmpty) return;
        float stretch = width / pixels;
        // what fills its field to the edge would fade into the clear border around it
        if (sprite.Bleed == 0 && stretch > 1.01f)
            region = region with { U0 = region.U0 + HalfTexel, V0 = region.V0 + HalfTexel, U1 = region.U1 - HalfTexel, V1 = region.V1 - HalfTexel };
        if (detail == 1 && MathF.Abs(width - pixels) < 1) stretch = 1;      // exactly as painted
        float w = region.Width * stretch, h = region.Height * stretch * (height / width) * (sprite.Size.X / sprite.Size.Y);
        if (MathF.Abs(h - region.Height) < 1) h = region.Height;
        float left = x - w / 2, top = y - h / 2;
        Snap(ref left, ref top);
        Quad(left, top, w, h, region, color, color, grey, share);
    }

    /// <summary>A picture that is turned about its middle, painted for one size and shown in many.</summary>
    public void Turned(Sprite sprite, float x, float y, float width, float painted, float degrees, uint color)
    {
        var (before, exact) = (_fromPixels, _exact);
        _fromPixels = Matrix3x2.CreateRotation(degrees * Maths.Radians, new(x, y)) * before;
        _exact = false;
        Picture(sprite, x, y, width, width * sprite.Size.Y / sprite.Size.X, painted, color);
        (_fromPixels, _exact) = (before, exact);
    }

    /// <summary>A stretching part around a box in pixels.</summary>
    /// <param name="zoom">Pixels for each of the sprite's units.</param>
    /// <param name="painted">The height for which it is painted, while it is being stretched.</param>
    public void Frame(Sprite sprite, float x, float y, float width, float height, float zoom, float painted, uint color, bool grey)
    {
        const int middle = 4;
        const float texel = 1f / Atlas.PageSize;
        Snap(ref x, ref y);
        int bleed = (int)MathF.Ceiling(sprite.Bleed * zoom), w = (int)MathF.Round(width) + bleed * 2, h = (int)MathF.Round(height) + bleed * 2;
        int left = Edge(sprite.Border.X), right = Edge(sprite.Border.Z);
        int down = sprite.RepaintsHeight ? 0 : Edge(sprite.Border.Y), up = sprite.RepaintsHeight ? 0 : Edge(sprite.Border.W);
        var r = _sprites.Frame(sprite, zoom, left + right + middle, sprite.RepaintsHeight ? (int)MathF.Round(painted) + bleed * 2 : up + down + middle, bleed);
        if (r.IsEmpty) return;

        int l = Math.Min(left, w / 2), e = Math.Min(right, w - l);
        Span<float> xs = [0, l, w - e, w], us = [r.U0, r.U0 + l * texel, r.U1 - e * texel, r.U1];
        Span<float> ys = [0, h, 0, 0], vs = [r.V0, r.V1, 0, 0];
        int rows = 1;
        if (!sprite.RepaintsHeight)
        {
            int u = Math.Min(up, h / 2), d = Math.Min(down, h - u);
            (ys[1], ys[2], ys[3]) = (u, h - d, h);
            (vs[1], vs[2], vs[3]) = (r.V0 + u * texel, r.V1 - d * texel, r.V1);
            rows = 3;
        }
        for (int j = 0; j < rows; j++)
            for (int i = 0; i < 3; i++)
            {
                if (xs[i + 1] <= xs[i] || ys[j + 1] <= ys[j]) continue;
                // the stretched middle samples inside its flat texels only
                float inX = i == 1 ? texel : 0, inY = j == 1 ? texel : 0;
                var part = r with { U0 = us[i] + inX, U1 = us[i + 1] - inX, V0 = vs[j] + inY, V1 = vs[j + 1] - inY };
                Quad(x - bleed + xs[i], y - bleed + ys[j], xs[i + 1] - xs[i], ys[j + 1] - ys[j], part, color, color, grey);
            }

        int Edge(float units) => (int)MathF.Ceiling(units * zoom) + bleed;
    }

    static readonly Sprite white = new("white", 8, 8, static (canvas, _, _) => canvas.Clear(SkiaSharp.SKColors.White));

    /// <summary>A plain rectangle in pixels.</summary>
    public void Fill(float x, float y, float width, float height, uint top, uint bottom)
    {
        const float inner = 3f / Atlas.PageSize;
        var r = _sprites.Picture(white, 8);
        if (!r.IsEmpty) Quad(x, y, width, height, r with { U0 = r.U0 + inner, U1 = r.U1 - inner, V0 = r.V0 + inner, V1 = r.V1 - inner }, top, bottom);
    }
}
