namespace LarderLane.Engine;

/// <summary>A glyph in its place: the pen on the baseline for letters, the middle for icons. Span 0 has the text's own colour.</summary>
readonly record struct PlacedGlyph(byte Face, ushort Id, int Cluster, float X, float Y, int Span);
