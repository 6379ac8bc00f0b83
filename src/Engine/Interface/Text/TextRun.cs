/*
 * Holds one stretch of text; End and LastGlyph are exclusive.
 */
namespace LarderLane.Engine;

readonly record struct TextRun(int Start, int End, byte Level, int FirstGlyph, int LastGlyph);
