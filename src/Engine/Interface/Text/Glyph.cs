namespace LarderLane.Engine;

/// <summary>A shaped letter, measured in shares of the text size. The cluster is the place of its character in the text.</summary>
readonly record struct Glyph(byte Face, ushort Id, int Cluster, float Advance, float X, float Y);
