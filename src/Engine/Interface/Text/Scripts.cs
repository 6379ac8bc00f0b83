namespace LarderLane.Engine;

/// <summary>What text setting has to know about the writing systems of the world.</summary>
static class Scripts
{
    public const int Other = 0, Arabic = 1, Thai = 2, Devanagari = 3, Han = 4, Hangul = 5, Hebrew = 6;

    public static int Of(int c) => c switch
    {
        < 0x590 => Other,
        < 0x600 => Hebrew,
        < 0x780 or >= 0xFB50 and < 0xFE00 or >= 0xFE70 and < 0xFF00 => Arabic,
        >= 0x900 and < 0x980 => Devanagari,
        >= 0xE00 and < 0xE80 => Thai,
        >= 0x1100 and < 0x1200 or >= 0xAC00 and < 0xD7B0 => Hangul,
        >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0x20000 => Han,
        _ => Other,
    };

    public static bool RunsLeft(int script) => script is Arabic or Hebrew;
    public static bool RunsLeft(string language) => language is "ar" or "he" or "fa" or "ur";

    /// <summary>
    /// Whether a line may end between two characters: at spaces, hyphens and zero-width spaces (which Thai texts carry between words), and
    /// between Chinese or Japanese characters.
    /// </summary>
    /// <param name="japanese">Words are longer there: signs that follow each other belong together.</param>
    public static bool CanBreak(char c, char next, bool japanese)
    {
        if (c is ' ' or '\u200B' or '\n') return next is not (' ' or '!' or '?' or ':' or ';' or '»');      // French parts these from the word
        if (c == '-') return char.IsLetter(next);
        bool han = Of(c) == Han || c >= 0xFF00, nextHan = Of(next) == Han || next >= 0xFF00;
        if (!han && !nextHan || c == '\u00A0' || next == '\u00A0') return false;
        if (nextHan && (char.IsAsciiDigit(c) || japanese && c is >= '\u4E00' and < '\uA000' && next is >= '\u4E00' and < '\uA000')) return false;
        // Japanese endings stay with their word: no break before hiragana or within katakana.
        if (next is >= '\u3041' and < '\u30A0' || (c is >= '\u30A0' and < '\u3100' && next is >= '\u30A0' and < '\u3100')) return false;
        return !"、。，．！？）」』】〉》ー々…：；％ぁぃぅぇぉっゃゅょァィゥェォッャュョ,.!?):;%".Contains(next) && !"（「『【〈《(¥$".Contains(c);
    }

    /// <summary>
    /// Thai has no spaces between words. Where a text does not mark them, lines end where at least a syllable surely does: before the
    /// vowels that are written first, and behind those that are always last.
    /// </summary>
    public static bool EndsThaiSyllable(char c, char next) =>
        Of(c) == Thai && Of(next) == Thai
            && (next is >= '\u0E40' and <= '\u0E44' && c is not (>= '\u0E40' and <= '\u0E44') || c is '\u0E30' or '\u0E46');

    /// <summary>Embedding levels by the rules that matter for game texts: strong letters, numbers, and neutrals between them.</summary>
    public static byte[] Levels(string text, bool rightToLeft)
    {
        const char left = 'L', right = 'R', number = 'E', neutral = 'N';
        int n = text.Length;
        var kind = new char[n];
        for (int i = 0; i < n; i++)
        {
            char c = text[i];
            int script = Of(c);
            kind[i] = RunsLeft(script) ? right : char.IsDigit(c) ? number : char.IsLetter(c) || script != Other ? left : neutral;
        }
        for (int i = 0; i < n; i++)
            if (kind[i] == neutral && ((i > 0 && i + 1 < n && kind[i - 1] == number && kind[i + 1] == number && text[i] is '.' or ',' or ':' or '/' or '\u00A0')
                || (text[i] is '%' && i > 0 && kind[i - 1] == number) || (text[i] is '+' or '-' or '$' && i + 1 < n && kind[i + 1] == number)))
                kind[i] = number;
        char strong = rightToLeft ? right : left;
        for (int i = 0; i < n; i++)
        {
            if (kind[i] is left or right) strong = kind[i];
            else if (kind[i] == number && strong == left) kind[i] = left;
        }
        char own = rightToLeft ? right : left, before = own;
        for (int i = 0; i < n; i++)
        {
            if (kind[i] != neutral) { before = kind[i] == left ? left : right; continue; }
            int end = i;
            while (end < n && kind[end] == neutral) end++;
            char after = end == n ? own : kind[end] == left ? left : right;
            for (; i < end; i++) kind[i] = before == after ? before : own;
            i--;
        }
        var levels = new byte[n];
        for (int i = 0; i < n; i++)
            levels[i] = (byte)(kind[i] == number ? 2 : kind[i] == right ? 1 : rightToLeft ? 2 : 0);
        return levels;
    }
}
