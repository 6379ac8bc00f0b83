namespace LarderLane.Engine;

/// <summary>Where a letter's fill and its outline lie in the atlas, and how they sit beside the pen.</summary>
readonly record struct GlyphArt(Region Fill, Region Back, short FillX, short FillY, short BackX, short BackY);
