using SkiaSharp;

namespace LarderLane;

/// <summary>One toy colour: where the light falls, the colour itself, its lower edge, and its outline.</summary>
public readonly record struct Tone(SKColor Light, SKColor Base, SKColor Dark, SKColor Deep)
{
    public Tone(uint light, uint main, uint dark, uint deep) : this(Rgb(light), Rgb(main), Rgb(dark), Rgb(deep)) { }
    public static SKColor Rgb(uint c) => new((byte)(c >> 16), (byte)(c >> 8), (byte)c);
}
