using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>Letters painted for exactly the size and look in which they are seen.</summary>
sealed class GlyphCache(Atlas atlas, Fonts fonts)
{
    readonly record struct Key(byte Face, ushort Id, short Size, byte Phase, short Outline, short Drop);

    readonly Dictionary<Key, GlyphArt> _glyphs = [];
    int _epoch;

    /// <param name="size">Text size in pixels.</param>
    /// <param name="phase">Quarters of a pixel to the right of the pen.</param>
    public GlyphArt Get(byte face, ushort id, float size, int phase, TextStyle style)
    {
        if (_epoch != atlas.Epoch)
        {
            _glyphs.Clear();
            _epoch = atlas.Epoch;
        }
        var key = new Key(face, id, (short)MathF.Round(size * 8), (byte)phase, (short)(style.Outline * 1000), (short)(style.Drop * 1000));
        return _glyphs.TryGetValue(key, out var known) ? known : _glyphs[key] = Paint(key, style);
    }

    GlyphArt Paint(Key key, TextStyle style)
    {
        var face = fonts.Faces[key.Face];
        float size = key.Size / 8f;
        var path = face.Outlines.GetGlyphPath(key.Id);
        if (path == null || path.IsEmpty) return default;
        path.Transform(SKMatrix.CreateScaleTranslation(size / 256, size / 256, key.Phase / 4f, 0));
        float weight = face.Weight * size, outline = style.Outline * size, drop = MathF.Round(style.Drop * size);
        var bounds = path.TightBounds;
        _ = path.Bounds;                // worked out on first use, which must not be on two threads at once

        var (fill, fx, fy) = Add(weight / 2, 0, 0);
        if (outline <= 0) return new GlyphArt(fill, default, fx, fy, 0, 0);
        // Small holes, as in o or a, belong to the outline; otherwise dots of the background would show.
        var (back, bx, by) = Add(weight / 2 + outline, drop, weight + outline * 2 + 0.16f * size);
        return new GlyphArt(fill, back, fx, fy, bx, by);

        (Region, short, short) Add(float grow, float down, float largestHole)
        {
            int x = (int)MathF.Floor(bounds.Left - grow), y = (int)MathF.Floor(bounds.Top - grow);
            int w = (int)MathF.Ceiling(bounds.Right + grow) - x, h = (int)MathF.Ceiling(bounds.Bottom + grow + down) - y;
            return (atlas.Add(w, h, canvas =>
            {
                using var paint = new SKPaint
                {
                    IsAntialias = true, Color = SKColors.White, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = grow * 2,
                    Style = grow > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill
                };
                using var plugs = largestHole > 0 ? SmallParts(path, largestHole) : null;
                canvas.Translate(-x, -y);
                for (float d = 0; d <= down; d++)
                {
                    canvas.DrawPath(path, paint);
                    if (plugs != null) canvas.DrawPath(plugs, paint);
                    canvas.Translate(0, 1);
                }
            }), (short)x, (short)y);
        }
    }

    static SKPath SmallParts(SKPath path, float size)
    {
        using var parts = new SKPathBuilder();
        using var contours = new SKPathMeasure(path);
        do
        {
            using var contour = contours.GetSegment(0, contours.Length, true);
            if (contour != null && Math.Min(contour.Bounds.Width, contour.Bounds.Height) < size) parts.AddPath(contour);
        }
        while (contours.NextContour());
        return parts.Detach();
    }
}
