namespace LarderLane.Engine;

/// <summary>A rectangle of an atlas page, in texture coordinates and in pixels.</summary>
readonly record struct Region(byte Page, float U0, float V0, float U1, float V1, short Width, short Height)
{
    public bool IsEmpty => Width == 0;
}
