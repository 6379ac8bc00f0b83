/*
 * Holds a colour as four floats that nothing keeps within 0 to 1, so products may run past it
 * until they are packed. Conversions to and from Vector4 let the blending borrow vector maths, and
 * hex text converts by itself wherever a colour is expected.
 */
using System.Globalization;
using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A colour as seen on screen, channels from 0 to 1. It can be written as text, <c>"FFC93C"</c> or <c>"FFC93C80"</c>.</summary>
public record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    public readonly Color WithAlpha(float alpha) => this with { A = alpha };
    public static Color Lerp(Color a, Color b, float t) => Vector4.Lerp(a, b, Maths.Clamp01(t));

    public static implicit operator Vector4(Color c) => new(c.R, c.G, c.B, c.A);
    public static implicit operator Color(Vector4 v) => new(v.X, v.Y, v.Z, v.W);
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
    public static Color operator *(Color a, float b) => new(a.R * b, a.G * b, a.B * b, a.A * b);

    public static implicit operator Color(string hex)
    {
        uint value = uint.Parse(hex.AsSpan().TrimStart('#'), NumberStyles.HexNumber);
        // Six digits or fewer carry no alpha, so they move up a byte and get full alpha: FFC93C
        // becomes FFC93CFF.
        if (hex.AsSpan().TrimStart('#').Length <= 6) value = value << 8 | 255;
        return new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
    }

    /// <summary>Four bytes in memory order r, g, b, a.</summary>
    public readonly uint Packed
    {
        get
        {
            // Clamping keeps each channel in its byte, and the added half makes the cast round:
            // 0.5 gives 128.
            var v = Vector4.Clamp(this, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
            return (uint)v.X | (uint)v.Y << 8 | (uint)v.Z << 16 | (uint)v.W << 24;
        }
    }
}
