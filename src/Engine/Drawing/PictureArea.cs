namespace LarderLane.Engine;

/// <summary>
/// The part of the current target that holds the 9:16 picture, in pixels from its lower left corner. The target is as large as the
/// window or a smaller copy of it.
/// </summary>
public readonly record struct PictureArea(uint Target, int X, int Y, int Width, int Height, int TargetWidth, int TargetHeight)
{
    /// <summary>The same picture on a target of another size.</summary>
    public PictureArea On(uint target, float scale) =>
        new(target, (int)(X * scale), (int)(Y * scale), (int)(Width * scale), (int)(Height * scale), (int)(TargetWidth * scale),
            (int)(TargetHeight * scale));
}
