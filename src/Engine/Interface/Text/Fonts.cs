using HarfBuzzSharp;
using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>The game's own typeface first, then whatever the system offers for a character in the language of the text.</summary>
sealed class Fonts
{
    const int Heavy = 0, Light = 1;

    // Our heavy weight is heavier than the bold fonts of systems.
    const float BoldToHeavy = 0.045f, NormalToBold = 0.03f;

    public readonly List<FontFace> Faces = [];
    readonly Dictionary<(int Codepoint, string Language, bool Light), byte> _fallback = [];
    readonly Dictionary<string, Language> _languages = [];

    /// <summary>Languages with characters that no font has.</summary>
    public readonly HashSet<string> Missing = [];

    public Fonts()
    {
        Faces.Add(new(Own("LarderRound-Heavy", SKFontStyle.Bold), 0));
        Faces.Add(new(Own("LarderRound-Medium", SKFontStyle.Normal), 0));

        static SKTypeface Own(string name, SKFontStyle otherwise) =>
            Resources.Existing(Path.Combine(Resources.AssetsFolder, "Fonts", name), ".ttf") is { } file ? SKTypeface.FromFile(file)
            : SKFontManager.Default.MatchFamily(null, otherwise) ?? SKTypeface.Default;
    }

    public FontFace Main(bool light) => Faces[MainIndex(light)];
    public static byte MainIndex(bool light) => light ? (byte)Light : (byte)Heavy;

    public Language Language(string tag) => _languages.TryGetValue(tag, out var known) ? known : _languages[tag] = new Language(tag);

    /// <summary>Which face shows this character; the last one used is asked first to keep runs long.</summary>
    public byte Find(int codepoint, string language, bool light, byte last)
    {
        byte main = MainIndex(light);
        if (Faces[main].Has(codepoint)) return main;
        var key = (codepoint, language, light);
        if (_fallback.TryGetValue(key, out byte known)) return known;
        if (last > Light && Faces[last].Has(codepoint)) return _fallback[key] = last;

        // Chinese must be called zh-CN or zh-TW: for zh-Hans and zh-Hant the search on Linux returns the Japanese shapes.
        var match = SKFontManager.Default.MatchCharacter(null, light ? SKFontStyle.Normal : SKFontStyle.Bold, [language], codepoint);
        if (match == null)
        {
            if (Missing.Add(language))
                Log.Error($"No font of this machine writes \"{language}\"; Debian has them in fonts-noto-core and fonts-noto-cjk.");
            return _fallback[key] = main;
        }
        float weight = light ? 0 : BoldToHeavy + (match.FontWeight >= 600 ? 0 : NormalToBold);
        int same = Faces.FindIndex(f => f.Typeface.PostScriptName == match.PostScriptName && f.Typeface.FontWeight == match.FontWeight);
        if (same > Light) match.Dispose();
        else
        {
            same = Faces.Count;
            Faces.Add(new FontFace(match, weight));
        }
        return _fallback[key] = (byte)same;
    }
}
