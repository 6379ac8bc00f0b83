using SkiaSharp;

namespace LarderLane;

/// <summary>
/// Draws shapes as moulded toys in a 128 x 128 field. All get the same light from above left: a soft gradient, a dark
/// lower lip, a bright upper edge, and one common ink outline that is thicker below.
/// </summary>
public sealed class Toy
{
    enum Kind { Solid, Inset, Flat, Ghost }
    readonly record struct Part(SKPath Path, Tone Tone, Kind Kind, float Lip, float Line);
    readonly List<Part> parts = [];
    public static readonly SKColor Ink = new(0x2B, 0x24, 0x40);

    /// <summary>A raised part. Lip is the height of its dark lower edge, line the width of the edge against parts below it.</summary>
    public Toy Solid(SKPath path, Tone tone, float lip = 6, float line = 3) { parts.Add(new(path, tone, Kind.Solid, lip, line)); return this; }
    /// <summary>A recess: dark above, light below.</summary>
    public Toy Inset(SKPath path, Tone tone, float lip = 4) { parts.Add(new(path, tone, Kind.Inset, lip, 0)); return this; }
    /// <summary>Print on the surface, without relief.</summary>
    public Toy Flat(SKPath path, SKColor color) { parts.Add(new(path, new Tone(color, color, color, color), Kind.Flat, 0, 0)); return this; }
    /// <summary>Flat colour that takes no part in the outline: shine, shadow.</summary>
    public Toy Shine(SKPath path, float alpha = 0.75f) => Shade(path, SKColors.White.WithAlpha((byte)(alpha * 255)));
    public Toy Shade(SKPath path, SKColor color) { parts.Add(new(path, new Tone(color, color, color, color), Kind.Ghost, 0, 0)); return this; }

    /// <summary>Renders the shapes centred and as large as the field allows.</summary>
    public void Fit(SKCanvas c, float field, float outline, float drop)
    {
        using var all = Silhouette();
        var b = all.TightBounds;
        float k = Math.Min((field - outline * 2) / b.Width, (field - outline * 2 - drop) / b.Height);
        c.Translate(field / 2 - b.MidX * k, (field - drop) / 2 - b.MidY * k);
        c.Scale(k);
        Render(c, outline / k, drop / k);
    }

    public void Render(SKCanvas c, float outline = 5, float drop = 3)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        if (outline > 0)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = outline * 2;
            paint.Color = Ink;
            foreach (var p in parts)
                if (p.Kind is Kind.Solid or Kind.Flat)
                    for (int d = 0; d <= 3; d++) { c.Save(); c.Translate(0, drop * d / 3); c.DrawPath(p.Path, paint); c.Restore(); }
        }
        using var union = Silhouette();
        foreach (var p in parts)
        {
            var b = p.Path.Bounds;
            if (p.Line > 0)
            {
                paint.Shader = null;
                paint.Style = SKPaintStyle.Stroke;
                paint.StrokeWidth = p.Line * 2;
                paint.Color = p.Tone.Deep;
                c.Save();
                c.ClipPath(union, SKClipOperation.Intersect, true);
                c.DrawPath(p.Path, paint);
                c.Restore();
            }
            paint.Style = SKPaintStyle.Fill;
            if (p.Kind is Kind.Flat or Kind.Ghost) { paint.Color = p.Tone.Base; c.DrawPath(p.Path, paint); continue; }

            // First the edge that lies in shade, then the lit surface, moved up (or down into a recess) and cut to the shape.
            bool solid = p.Kind == Kind.Solid;
            if (p.Lip > 0)
            {
                paint.Color = solid ? p.Tone.Dark : Blend(p.Tone.Dark, p.Tone.Deep, 0.55f);
                c.DrawPath(p.Path, paint);
                c.Save();
                c.ClipPath(p.Path, SKClipOperation.Intersect, true);
                if (solid) c.Translate(-p.Lip * 0.25f, -p.Lip); else c.Translate(0, p.Lip);
            }
            using (var shader = SKShader.CreateLinearGradient(new(b.MidX - b.Width * 0.12f, b.Top), new(b.MidX + b.Width * 0.12f, b.Bottom),
                solid ? [Blend(p.Tone.Base, p.Tone.Light, 0.55f), p.Tone.Base, Blend(p.Tone.Base, p.Tone.Dark, 0.4f)]
                    : [p.Tone.Dark, Blend(p.Tone.Dark, p.Tone.Base, 0.55f)],
                solid ? [0, 0.5f, 1] : [0, 1], SKShaderTileMode.Clamp))
            {
                paint.Shader = shader;
                paint.Color = SKColors.White;
                c.DrawPath(p.Path, paint);
                paint.Shader = null;
            }
            if (p.Lip <= 0) continue;
            c.Restore();
            if (solid) Crescent(c, p.Path, Math.Min(3.2f, p.Lip * 0.5f), p.Lip * 0.2f, p.Lip * 0.55f, p.Tone.Light, 235);
        }
        foreach (var p in parts) p.Path.Dispose();
        parts.Clear();
    }

    SKPath Silhouette()
    {
        using var all = new SKPath.OpBuilder();
        foreach (var p in parts) if (p.Kind is Kind.Solid or Kind.Flat) all.Add(p.Path, SKPathOp.Union);
        var result = new SKPath();
        all.Resolve(result);
        return result;
    }

    /// <summary>What remains of a shape (made smaller by inset) after taking away the same shape moved by (dx, dy).</summary>
    public static void Crescent(SKCanvas c, SKPath path, float inset, float dx, float dy, SKColor color, byte alpha)
    {
        using var fill = new SKPaint { IsAntialias = true, Color = color };
        using var cut = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = inset * 2, BlendMode = SKBlendMode.DstOut, StrokeJoin = SKStrokeJoin.Round
        };
        using var layer = new SKPaint { Color = SKColors.White.WithAlpha(alpha) };
        using var remove = new SKPaint { BlendMode = SKBlendMode.DstOut };
        var bounds = path.Bounds;
        bounds.Inflate(2, 2);
        c.Save();
        c.ClipPath(path, SKClipOperation.Intersect, true);
        c.SaveLayer(bounds, layer);
        c.DrawPath(path, fill);
        if (inset > 0) c.DrawPath(path, cut);
        c.SaveLayer(bounds, remove);
        c.Translate(dx, dy);
        c.DrawPath(path, fill);
        if (inset > 0) c.DrawPath(path, cut);
        c.Restore();
        c.Restore();
        c.Restore();
    }

    public static SKColor Blend(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t), (byte)(a.Blue + (b.Blue - a.Blue) * t));

    // ---- shapes

    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data) ?? throw new FormatException(data);
    public static SKPath Circle(float x, float y, float r) => Oval(x, y, r, r);

    public static SKPath Oval(float x, float y, float rx, float ry, float degrees = 0)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        return Turn(path.Detach(), degrees, x, y);
    }

    public static SKPath Box(float x, float y, float w, float h, float r, float degrees = 0)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(new SKRect(x, y, x + w, y + h), r, r);
        return Turn(path.Detach(), degrees, x + w / 2, y + h / 2);
    }

    public static SKPath Turn(SKPath p, float degrees, float x = 64, float y = 64)
    {
        if (degrees != 0) p.Transform(SKMatrix.CreateRotationDegrees(degrees, x, y));
        return p;
    }

    /// <summary>Rounds the corners of a path made of straight lines.</summary>
    public static SKPath Soft(SKPath p, float radius)
    {
        using var paint = new SKPaint { Style = SKPaintStyle.Fill, PathEffect = SKPathEffect.CreateCorner(radius) };
        var result = paint.GetFillPath(p);
        p.Dispose();
        return result;
    }

    /// <summary>Grows a shape on all sides, which rounds every outer corner.</summary>
    public static SKPath Plump(string data, float grow) => Plump(Svg(data), grow);
    public static SKPath Plump(SKPath p, float grow)
    {
        using var paint = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeWidth = grow * 2, StrokeJoin = SKStrokeJoin.Round };
        using var grown = paint.GetFillPath(p);
        p.Dispose();
        return grown.Simplify();
    }

    /// <summary>A line of even width with round ends, as a shape.</summary>
    public static SKPath Line(string data, float width)
    {
        using var p = Svg(data);
        using var paint = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        using var stroke = paint.GetFillPath(p);
        return stroke.Simplify();
    }

    public static SKPath Star(float x, float y, float outer, float inner, int points = 5, float soft = 0, float degrees = 0)
    {
        using var p = new SKPathBuilder();
        for (int i = 0; i < points * 2; i++)
        {
            float r = i % 2 == 0 ? outer : inner, a = MathF.PI * i / points + degrees * MathF.PI / 180;
            var (px, py) = (x + r * MathF.Sin(a), y - r * MathF.Cos(a));
            if (i == 0) p.MoveTo(px, py); else p.LineTo(px, py);
        }
        p.Close();
        return soft > 0 ? Soft(p.Detach(), soft) : p.Detach();
    }

    public static SKPath Union(params SKPath[] paths)
    {
        var result = paths[0];
        for (int i = 1; i < paths.Length; i++) { var next = result.Op(paths[i], SKPathOp.Union); result.Dispose(); paths[i].Dispose(); result = next; }
        return result;
    }

    public static SKPath Minus(SKPath a, SKPath b) { var r = a.Op(b, SKPathOp.Difference); a.Dispose(); b.Dispose(); return r; }
}
