namespace LarderLane.Engine;

/// <summary>Where the glyphs of one text stand, in canvas units from the upper left corner of its box. It is filled again and again.</summary>
sealed class TextLayout
{
    PlacedGlyph[] _glyphs = new PlacedGlyph[16];

    public int Count { get; private set; }
    public int Lines { get; private set; }

    /// <summary>The text size that was possible.</summary>
    public float Size { get; private set; }
    public float Width { get; set; }
    public float Height { get; set; }
    public TextStyle Style { get; private set; } = null!;
    public ShapedText? Source { get; private set; }
    public ReadOnlySpan<PlacedGlyph> Glyphs => _glyphs.AsSpan(0, Count);

    /// <summary>Grows with every new layout.</summary>
    public int Version { get; private set; }

    public void Begin(float size, int lines, TextStyle style, ShapedText? source)
    {
        (Count, Size, Lines, Style, Source, Width, Height) = (0, size, lines, style, source, 0, 0);
        Version++;
    }

    public void Add(in PlacedGlyph glyph)
    {
        if (Count == _glyphs.Length) Array.Resize(ref _glyphs, Count * 2);
        _glyphs[Count++] = glyph;
    }
}
