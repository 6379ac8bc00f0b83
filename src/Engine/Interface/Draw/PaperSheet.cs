using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A sheet of paper that is bound at its left edge. It turns towards the viewer with everything that is drawn on it: its free edge hangs
/// back, and the light leaves it as it rises.
/// </summary>
public sealed class PaperSheet : InterfacePart
{
    const float EyeDistance = 2.4f;         // in widths of the sheet
    const float Lag = 0.85f;                // radians by which the free edge stays behind when the sheet is half way up
    const float Shade = 0.42f;
    const float StripWidth = 0.05f;

    float _turn;

    /// <summary>From 0, where it lies flat, to 1, where only its edge is seen.</summary>
    public float Turn { get => _turn; set => Change(ref _turn, Maths.Clamp01(value)); }

    internal void Bend(QuadBuffer quads, int first, in Matrix3x2 toPicture)
    {
        var area = Rect.Rect;
        var hinge = Vector2.Transform(new(area.X, -area.Center.Y), toPicture);
        float width = Vector2.Distance(hinge, Vector2.Transform(new(area.X + area.Width, -area.Center.Y), toPicture));
        if (width < 1) return;
        // the eye stands over the middle of the sheet, so from here on it sees the edge alone
        float upright = MathF.Atan2(EyeDistance, 0.5f), angle = _turn * upright, lag = Lag * MathF.Sin(_turn * MathF.PI);
        foreach (ref var corner in quads.CutToStrips(first, width * StripWidth))
        {
            float along = (corner.X - hinge.X) / width, slope = angle - lag * Math.Max(0, along);
            // the sheet is a piece of a circle
            float x = lag < 0.001f ? along * MathF.Cos(angle) : (MathF.Sin(angle) - MathF.Sin(slope)) / lag;
            float z = lag < 0.001f ? along * MathF.Sin(angle) : (MathF.Cos(slope) - MathF.Cos(angle)) / lag;
            if (along < 0) (x, z) = (along * MathF.Cos(angle), along * MathF.Sin(angle));
            float nearer = EyeDistance / (EyeDistance - z);
            corner.X = hinge.X + width * (0.5f + (x - 0.5f) * nearer);
            corner.Y = Away(corner.Y);
            (corner.ClipTop, corner.ClipBottom) = (Edge(Away(corner.ClipTop)), Edge(Away(corner.ClipBottom)));
            corner.Color = Darken(corner.Color, 1 - Shade * MathF.Sin(Math.Max(0, slope)));

            float Away(float y) => hinge.Y + (y - hinge.Y) * nearer;
        }
    }

    static short Edge(float pixels) => (short)Math.Clamp(pixels, -32000, 32000);

    static uint Darken(uint color, float light) =>
        color & 0xFF000000 | Part(color, 0, light) | Part(color, 8, light) | Part(color, 16, light);

    static uint Part(uint color, int shift, float light) => (uint)((color >> shift & 255) * light) << shift;
}
