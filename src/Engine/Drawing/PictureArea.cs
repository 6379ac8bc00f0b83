namespace LarderLane.Engine;

/// <summary>The part of the current target that holds the picture, in pixels from its lower left corner.</summary>
public readonly record struct PictureArea(uint Target, int X, int Y, int Width, int Height);
