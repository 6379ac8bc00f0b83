namespace LarderLane.Engine;

/// <summary>What quads are cut to, in pixels.</summary>
struct ClipArea
{
    public short Left, Top, Right, Bottom;
    public byte Radius, Softness;
    public static ClipArea None => new() { Left = -32000, Top = -32000, Right = 32000, Bottom = 32000, Softness = 1 };
    public static ClipArea Of(float width, float height) => new() { Right = (short)width, Bottom = (short)height, Softness = 1 };
    public readonly bool IsEmpty => Left >= Right || Top >= Bottom;
}
