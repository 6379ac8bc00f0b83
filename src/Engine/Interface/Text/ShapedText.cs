/*
 * Turns a source string into glyphs measured in shares of the text size, so that Typesetter can
 * wrap and place them at different sizes without shaping again. The constructor takes out the
 * marks, finds the direction levels, cuts the text into runs of one level, face and script, has
 * the runs shaped into Glyphs, and last derives Advance and Break from the result. Spans, Advance,
 * Break and a glyph's Cluster count characters of Text, not of the source with its marks.
 */
using System.Text;

namespace LarderLane.Engine;

/// <summary>Text without its marks, as glyphs in shares of the text size. It fits every size and width.</summary>
sealed class ShapedText
{
    const char IconMark = '\uFFFC';
    public const byte NoFace = 255;
    public const float IconAdvance = 1.2f;
    /// <summary>
    /// Tells a line end from an icon, as both have NoFace; an icon's Id is its index in Icons.
    /// </summary>
    const ushort LineEnd = 0xFFFF;

    public readonly string Text;
    public readonly int[] Spans;                    // per character: 0 for the text's own colour, else a colour of the list + 1
    public readonly List<Color> Colors = [];
    public readonly List<string> Icons = [];
    public readonly List<TextRun> Runs = [];
    public readonly List<Glyph> Glyphs = [];
    public readonly float[] Advance;
    public readonly bool[] Break;
    public readonly bool RightToLeft;

    /// <summary>Additional line height that some scripts need.</summary>
    public readonly float ExtraHeight;

    public ShapedText(string source, string language, bool light, bool marks, Fonts fonts, HarfBuzzSharp.Buffer buffer)
    {
        (Text, Spans) = marks && source.Contains('<') ? ReadMarks(source) : (source, new int[source.Length]);
        Advance = new float[Text.Length];
        Break = new bool[Text.Length];
        foreach (char c in Text) RightToLeft |= Scripts.RunsLeft(Scripts.Of(c));
        // One character of a right-to-left script sets RightToLeft, but the base direction given
        // to Levels also needs a language that runs left or a first letter that does.
        byte[] levels = Scripts.Levels(Text, RightToLeft && (Scripts.RunsLeft(language) || BeginsRight()));

        int start = 0, icons = 0;
        byte face = 0;
        while (start < Text.Length)
        {
            if (Text[start] is IconMark or '\n')
            {
                // An icon or line end is a run of its own with exactly one glyph, so the shaper
                // does not get it.
                Runs.Add(new(start, start + 1, levels[start], Glyphs.Count, Glyphs.Count + 1));
                bool line = Text[start] == '\n';
                Glyphs.Add(new Glyph(NoFace, line ? LineEnd : (ushort)icons++, start, line ? 0 : IconAdvance, 0, 0));
                start++;
                continue;
            }
            int end = start, script = 0;
            byte runFace = 0;
            while (end < Text.Length && levels[end] == levels[start] && Text[end] is not (IconMark or '\n'))
            {
                if (!Rune.TryGetRuneAt(Text, end, out var rune)) rune = Rune.ReplacementChar;
                bool neutral = Rune.IsWhiteSpace(rune)
                    || Rune.GetUnicodeCategory(rune) is System.Globalization.UnicodeCategory.Format or System.Globalization.UnicodeCategory.NonSpacingMark;
                // Spaces, format characters and nonspacing marks keep the face of the run they
                // follow, so they don't split it.
                byte wanted = neutral && end > start ? runFace : fonts.Find(rune.Value, language, light, face);
                // Kind 0 goes with every script: a run that begins with it takes the first other
                // kind it meets, and a second, different kind ends the run.
                int kind = Scripts.Of(rune.Value);
                if (end == start) (runFace, script) = (wanted, kind);
                else if (wanted != runFace || (kind != 0 && script != 0 && kind != script)) break;
                if (kind != 0) script = kind;
                // A lone surrogate is read as the replacement character and is one char long, as a
                // real U+FFFD is.
                end += rune == Rune.ReplacementChar ? 1 : rune.Utf16SequenceLength;
            }
            face = runFace;
            int first = Glyphs.Count;
            fonts.Faces[runFace].Shape(Text, start, end, (levels[start] & 1) == 1, fonts.Language(language), buffer, runFace, Glyphs);
            Runs.Add(new(start, end, levels[start], first, Glyphs.Count));
            if (script is Scripts.Thai or Scripts.Arabic or Scripts.Devanagari) ExtraHeight = 0.2f;
            start = end;
        }
        // Glyphs of one cluster add up on one character: 0.5 and 0.1 at cluster 3 make Advance[3]
        // 0.6. Characters without a glyph of their own keep 0, so sums stay right.
        foreach (var g in Glyphs) Advance[g.Cluster] += g.Advance;
        // Zero-width spaces already show where words end, so the syllable rule is used only
        // without them. Break[i] allows a break after character i.
        bool marksWords = Text.Contains('\u200B');
        for (int i = 0; i + 1 < Text.Length; i++) Break[i] = Scripts.CanBreak(Text[i], Text[i + 1], language == "ja")
            || !marksWords && Scripts.EndsThaiSyllable(Text[i], Text[i + 1]);
    }

    public static bool IsIcon(in Glyph glyph) => glyph.Face == NoFace && glyph.Id != LineEnd;

    bool BeginsRight()
    {
        foreach (char c in Text)
        {
            if (Scripts.RunsLeft(Scripts.Of(c))) return true;
            if (char.IsLetter(c)) return false;
        }
        return false;
    }

    /// <summary>Takes out <c>&lt;color=#RRGGBB&gt;</c>, <c>&lt;/color&gt;</c> and <c>&lt;icon=name&gt;</c>; all else stays as it stands.</summary>
    (string, int[]) ReadMarks(string source)
    {
        var plain = new StringBuilder();
        var spans = new List<int>();
        int span = 0;
        for (int i = 0; i < source.Length; i++)
        {
            int close = source[i] == '<' ? source.IndexOf('>', i) : -1;
            var mark = close > 0 ? source.AsSpan(i + 1, close - i - 1) : default;
            // Colours don't nest: the closing mark leads back to 0, not to the colour before it.
            if (mark is "/color") span = 0;
            else if (mark.StartsWith("color=") && ReadColor(mark[6..].Trim('"')) is { } color)
            {
                Colors.Add(color);
                span = Colors.Count;
            }
            else if (mark.StartsWith("icon="))
            {
                plain.Append(IconMark);
                spans.Add(0);
                Icons.Add(mark[5..].Trim('"').ToString());
            }
            else
            {
                // Unknown marks, bad colours and a '<' without '>' end up here. Only this one
                // character is copied, and the rest follows in later rounds.
                plain.Append(source[i]);
                spans.Add(span);
                continue;
            }
            i = close;
        }
        return (plain.ToString(), [.. spans]);
    }

    static Color? ReadColor(ReadOnlySpan<char> text)
    {
        var digits = text.TrimStart('#');
        if (digits.Length is not (6 or 8)) return null;
        foreach (char c in digits)
            if (!char.IsAsciiHexDigit(c)) return null;
        return digits.ToString();
    }
}
