/*
 * Shapes texts, breaks them into lines, finds the size that fits and writes placed glyphs into a
 * TextLayout. Shape keeps its results, since shaping does not depend on size or width; Set then
 * tries sizes with Wrap, evens out the lines and calls Place, which orders the runs of a line
 * through CollectParts. SetPlain is a short way for simple characters in one line, and refuses
 * those it can't place. _lines, _parts and _buffer are shared and overwritten by each use, so
 * Place and Measure rely on the Wrap that ran last, and two threads must not use one instance at
 * once.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace LarderLane.Engine;

/// <summary>Breaks texts into lines, makes them fit and places their glyphs. Works without a window.</summary>
sealed class Typesetter
{
    const int ShapesKept = 3000;

    /// <summary>
    /// Characters from Start up to but not including End. Width is in shares of the text size and
    /// leaves out spaces at the end.
    /// </summary>
    readonly record struct Line(int Start, int End, float Width);

    readonly Dictionary<(string, string, bool, bool), ShapedText> _shaped = [];
    readonly HarfBuzzSharp.Buffer _buffer = new();
    readonly List<Line> _lines = [];
    readonly List<TextRun> _parts = [];

    public Fonts Fonts { get; } = new();

    public ShapedText Shape(string text, string language, bool light, bool marks)
    {
        var key = (text, language, light, marks);
        if (_shaped.TryGetValue(key, out var known)) return known;
        // The whole store is emptied at the limit. Layouts that still hold a ShapedText keep
        // theirs, and other texts are shaped again when asked for.
        if (_shaped.Count >= ShapesKept) _shaped.Clear();
        return _shaped[key] = new ShapedText(text, language, light, marks, Fonts, _buffer);
    }

    /// <summary>The size of a text; a width of 0 never wraps.</summary>
    public Vector2 Measure(ShapedText text, TextStyle style, float width)
    {
        // Wrap counts in shares of the text size: a width of 280 at size 28 is 10. With
        // float.MaxValue only '\n' ends a line.
        Wrap(text, width > 0 ? width / style.Size : float.MaxValue);
        float widest = 0;
        foreach (var line in _lines) widest = Math.Max(widest, line.Width);
        return new(widest * style.Size, _lines.Count * (style.LineHeight + text.ExtraHeight) * style.Size);
    }

    /// <summary>Places a text in a box. Its glyphs count from the upper left corner, y downwards.</summary>
    public void Set(TextLayout into, ShapedText text, TextStyle style, Vector2 box, Align alignX, Align alignY, bool wraps, float smallest)
    {
        float size = style.Size, lineHeight = style.LineHeight + text.ExtraHeight;
        // A box without room can't be fitted, so the text keeps its full size. Otherwise Fits also
        // leaves in _lines the wrapping for the size it tried, which is used as it is when the
        // full size fits.
        if (box.X <= 0 || box.Y <= 0) Wrap(text, float.MaxValue);
        else if (!Fits(size))
        {
            // Widths grow in step with the size, so the largest fitting size is found without shaping again.
            float low = size * smallest, high = size;
            // Size 28 with a smallest share of 0.4 searches from 11.2 to 28 and is done after
            // seven halvings. The lower end itself is not tested, so a text too long even for that
            // still gets it and runs over the box.
            while (high - low > 0.25f)
            {
                float middle = (low + high) / 2;
                if (Fits(middle)) low = middle;
                else high = middle;
            }
            size = low;
            // The last size tried may have been one that did not fit, so the lines are made again
            // for the chosen one.
            Wrap(text, wraps ? box.X / size : float.MaxValue);
        }
        if (wraps && _lines.Count > 1 && box.X > 0) EvenOut(text, box.X / size);
        into.Begin(size, _lines.Count, style, text);
        Place(into, text, size, lineHeight * size, box, alignX, alignY);

        bool Fits(float at)
        {
            // A size at which a word must be cut does not count as fitting. Without wrapping Wrap
            // has no limit, so the widths are compared here.
            bool whole = Wrap(text, wraps ? box.X / at : float.MaxValue);
            if (!wraps)
                foreach (var line in _lines) whole &= line.Width * at <= box.X + 0.1f;
            // A line that is alone may stand taller than its box: only its letters count.
            float height = _lines.Count == 1 ? at : _lines.Count * lineHeight * at;
            return whole && height <= box.Y + 0.1f;
        }
    }

    /// <summary>Places simple characters in one line, without allocating. False when there is one that needs more care.</summary>
    public bool SetPlain(TextLayout into, ReadOnlySpan<char> text, TextStyle style, Vector2 box, Align alignX, Align alignY, float smallest)
    {
        var face = Fonts.Main(style.Light);
        float size = style.Size, width = MeasurePlain(text, style).X / size;
        // The layout is still untouched here, so the caller can go on to Set with the same one.
        if (width < 0) return false;
        // In steps, so that a growing number does not need letters of ever new sizes.
        if (box.X > 0)
            while (width * size > box.X + 0.1f && size > style.Size * smallest) size -= style.Size * 0.08f;
        into.Begin(size, 1, style, null);
        into.Width = width * size;
        into.Height = style.LineHeight * size;
        // Puts the middle of the capitals on the middle of the line: a line of 33.6 with capitals
        // of 20 has its baseline 26.8 below its top.
        float x = Start(alignX, box.X, into.Width), y = Start(alignY, box.Y, into.Height) + (into.Height + face.CapHeight * size) / 2;
        byte index = Fonts.MainIndex(style.Light);
        for (int i = 0; i < text.Length; i++)
        {
            var (id, advance) = face.Plain(text[i]);
            // A space only moves x on. The index i still counts it, so a glyph's cluster remains
            // its place in the text.
            if (text[i] != ' ') into.Add(new(index, id, i, x, y, 0));
            x += advance * size;
        }
        return true;
    }

    /// <summary>The size of simple characters in one line; a width below 0 when there is one that needs more care.</summary>
    public Vector2 MeasurePlain(ReadOnlySpan<char> text, TextStyle style)
    {
        var face = Fonts.Main(style.Light);
        float width = 0;
        foreach (char c in text)
        {
            var (id, advance) = face.Plain(c);
            // Glyph 0 is the one a font shows for a missing character. A space is let through,
            // since only its advance is used.
            if (id == 0 && c != ' ') return new(-1, 0);
            width += advance;
        }
        return new Vector2(width, style.LineHeight) * style.Size;
    }

    /// <summary>
    /// The result may be negative: a size of 120 centred in a room of 100 starts at -10 and hangs
    /// over equally on both sides.
    /// </summary>
    static float Start(Align align, float room, float size) => align switch { Align.Start => 0, Align.Center => (room - size) / 2, _ => room - size };

    /// <summary>The narrowest width that needs no further line.</summary>
    void EvenOut(ShapedText text, float width)
    {
        int count = _lines.Count;
        // No width below this share could hold the same writing in as many lines. Twelve halvings
        // bring a range of 5 down to about 0.001.
        float narrow = width / count, wide = width;
        for (int i = 0; i < 12; i++)
        {
            float middle = (narrow + wide) / 2;
            // A narrower width is taken only if it cuts no word and needs no more lines. The last
            // try may have failed, so the lines are made once more at the end.
            if (Wrap(text, middle) && _lines.Count <= count) wide = middle;
            else narrow = middle;
        }
        Wrap(text, wide);
    }

    /// <summary>Fills the lines; false if a word alone is wider than a line (it is then cut between letters).</summary>
    bool Wrap(ShapedText s, float width)
    {
        _lines.Clear();
        bool whole = true;
        int start = 0, lastBreak = -1;
        // sum is the width since the start of the line, ink the same without spaces at its end;
        // the other two hold both as they were at the last possible break.
        float sum = 0, atBreak = 0, ink = 0, inkAtBreak = 0;
        for (int i = 0; i < s.Text.Length; i++)
        {
            bool space = s.Text[i] is ' ' or '\n';
            // Spaces never start a new line but hang over its end, and a line takes at least one
            // character, however narrow it is.
            if (!space && sum + s.Advance[i] > width && i > start)
            {
                if (lastBreak >= start)
                {
                    _lines.Add(new(start, lastBreak + 1, inkAtBreak));
                    start = lastBreak + 1;
                    // Letters behind the break move to the new line and keep their width. With
                    // advances of 1, a width of 4 and a break after the space, "aa bb" overflows
                    // at the last b: sum is 4, atBreak 3, so the new line begins with 1.
                    sum -= atBreak;
                }
                else
                {
                    whole = false;
                    _lines.Add(new(start, i, ink));
                    start = i;
                    sum = 0;
                }
                lastBreak = -1;
            }
            sum += s.Advance[i];
            if (!space) ink = sum;
            if (s.Text[i] == '\n')
            {
                _lines.Add(new(start, i, ink));
                start = i + 1;
                sum = ink = 0;
                lastBreak = -1;
            }
            else if (s.Break[i]) (lastBreak, atBreak, inkAtBreak) = (i, sum, ink);
        }
        // The rest is always added, so an empty text has one line, and one that ends in '\n' has
        // an empty last line.
        _lines.Add(new(start, s.Text.Length, ink));
        return whole;
    }

    void Place(TextLayout into, ShapedText s, float size, float lineHeight, Vector2 box, Align alignX, Align alignY)
    {
        // Start means the side where reading begins. For KeepsSide, Text has already swapped the
        // sides, and this second swap undoes it.
        if (s.RightToLeft && alignX != Align.Center) alignX = alignX == Align.Start ? Align.End : Align.Start;
        float cap = Fonts.Main(false).CapHeight * size;
        into.Height = _lines.Count * lineHeight;
        float y = Start(alignY, box.Y, into.Height) + (lineHeight + cap) / 2;
        foreach (var line in CollectionsMarshal.AsSpan(_lines))
        {
            float width = line.Width * size, x = Start(alignX, box.X, width);
            into.Width = Math.Max(into.Width, width);
            CollectParts(s, line);
            foreach (var run in CollectionsMarshal.AsSpan(_parts))
                for (int g = run.FirstGlyph; g < run.LastGlyph; g++)
                {
                    var glyph = s.Glyphs[g];
                    // A run that goes on over several lines keeps its whole glyph range in each
                    // part, so the cluster decides which glyphs belong to this line.
                    if (glyph.Cluster < run.Start || glyph.Cluster >= run.End) continue;
                    if (glyph.Face != ShapedText.NoFace)
                        into.Add(new(glyph.Face, glyph.Id, glyph.Cluster, x + glyph.X * size, y + glyph.Y * size, s.Spans[glyph.Cluster]));
                    else if (ShapedText.IsIcon(glyph))
                        into.Add(new(ShapedText.NoFace, glyph.Id, glyph.Cluster, x + ShapedText.IconAdvance * size / 2, y - cap / 2, 0));
                    // Line ends are not placed, and an icon is placed by its middle, but x moves
                    // on by the full advance for each glyph.
                    x += glyph.Advance * size;
                }
            y += lineHeight;
        }
    }

    /// <summary>The runs of a line in the order in which they are seen.</summary>
    void CollectParts(ShapedText s, Line line)
    {
        _parts.Clear();
        // Spaces at the end are dropped: the line's width leaves them out, and in a line from
        // right to left they would stand at its left and push the letters aside.
        int last = line.End, highest = 0;
        while (last > line.Start && s.Text[last - 1] is ' ' or '\n') last--;
        foreach (var run in CollectionsMarshal.AsSpan(s.Runs))
        {
            if (run.Start >= last || run.End <= line.Start) continue;
            _parts.Add(run with { Start = Math.Max(run.Start, line.Start), End = Math.Min(run.End, last) });
            highest = Math.Max(highest, run.Level);
        }
        // From the highest level down to 1, each stretch of parts at or above the level is turned
        // round. Parts A, B, C with levels 1, 2, 1 stay as they are at level 2 and become C, B, A
        // at level 1.
        for (int level = highest; level > 0; level--)
            for (int i = 0; i < _parts.Count; i++)
            {
                if (_parts[i].Level < level) continue;
                int end = i;
                while (end < _parts.Count && _parts[end].Level >= level) end++;
                _parts.Reverse(i, end - i);
                // The part at end is known to be below the level, so the loop's own step may pass
                // over it.
                i = end;
            }
    }
}
