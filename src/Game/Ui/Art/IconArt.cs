using SkiaSharp;

namespace LarderLane;

/// <summary>
/// One icon, drawn in a field of 128 x 128. Without a frame it becomes as large as its field allows; icons that replace each
/// other on the screen (a box that opens, a hand that presses) share a frame, so that nothing jumps.
/// </summary>
public sealed record IconArt(string Name, Action<Toy> Draw, SKRect Frame = default)
{
    const float Field = 128;

    public Sprite ToSprite() => new(Name, Field, Field, Paint) { Bleed = 2 };

    void Paint(SKCanvas canvas, Vector2 size, float zoom)
    {
        var toy = new Toy();
        Draw(toy);
        // Large icons get a relatively thinner outline, small ones a thicker one.
        float outline = Math.Clamp(3.9f / MathF.Pow(zoom, 0.6f), 2.2f, 8), drop = outline * 0.6f;
        if (Frame.IsEmpty)
        {
            toy.Fit(canvas, Field, outline, drop);
            return;
        }
        float scale = (Field - outline * 2 - drop) / Math.Max(Frame.Width, Frame.Height);
        canvas.Translate(Field / 2 - Frame.MidX * scale, (Field - drop) / 2 - Frame.MidY * scale);
        canvas.Scale(scale);
        toy.Render(canvas, outline / scale, drop / scale);
    }
}
