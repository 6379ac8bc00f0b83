using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace LarderLane.Engine;

/// <summary>One font file, ready for shaping (HarfBuzz) and for drawing (Skia).</summary>
sealed class FontFace
{
    public readonly SKFont Outlines;

    /// <summary>Extra thickness, so that every script gets the same heavy look.</summary>
    public readonly float Weight;
    public readonly float CapHeight;
    readonly Font _font;
    readonly float _unit;
    readonly (ushort Id, float Advance)[] _plain = new (ushort, float)['\u00A0' + 1];           // the last one parts thousands

    public FontFace(SKTypeface typeface, float weight)
    {
        Typeface = typeface;
        // The blob may point into the stream's memory and closes it itself, when HarfBuzz lets go of the font.
        using var blob = typeface.OpenStream(out int index).ToHarfBuzzBlob();
        using var face = new Face(blob, index);
        _font = new Font(face);
        int upem = typeface.UnitsPerEm;
        _font.SetScale(upem, upem);
        _unit = 1f / upem;
        if (typeface.VariationDesignPositionCount > 0)
            _font.SetVariations([.. typeface.VariationDesignPosition.Select(static a => new Variation { Tag = (uint)a.Axis, Value = a.Value })]);
        Outlines = new SKFont(typeface, 256) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
        // Dense characters fill up when they get as heavy as letters.
        Weight = Math.Max(0, weight - (Has(0x4E00) || Has(0xAC00) ? 0.035f : 0));
        CapHeight = Outlines.Metrics.CapHeight / 256;
        for (int c = ' '; c < _plain.Length; c++)
        {
            ushort id = Outlines.GetGlyph(c);
            _plain[c] = (id, _font.GetHorizontalGlyphAdvance(id) * _unit);
        }
    }

    public SKTypeface Typeface { get; }
    public bool Has(int codepoint) => Outlines.ContainsGlyph(codepoint);

    /// <summary>A simple character without shaping, for numbers that change all the time; id 0 when it is none.</summary>
    public (ushort Id, float Advance) Plain(char c) => c < _plain.Length ? _plain[c] : default;

    /// <summary>Appends the shaped glyphs of text[start..end) in visual order.</summary>
    public void Shape(string text, int start, int end, bool rightToLeft, Language language, HarfBuzzSharp.Buffer buffer, byte faceIndex, List<Glyph> into)
    {
        buffer.ClearContents();
        buffer.AddUtf16(text.AsSpan(), start, end - start);   // the rest of the text is context for joining
        buffer.Direction = rightToLeft ? Direction.RightToLeft : Direction.LeftToRight;
        buffer.Language = language;
        buffer.GuessSegmentProperties();
        _font.Shape(buffer, []);
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (int i = 0; i < infos.Length; i++)
            into.Add(new Glyph(faceIndex, (ushort)infos[i].Codepoint, (int)infos[i].Cluster,
                positions[i].XAdvance * _unit, positions[i].XOffset * _unit, -positions[i].YOffset * _unit));
    }
}
