/*
 * Draws the language badges, a few menu signs, and the hands and arrows that teach the controls.
 * Language, Hand and Swipe each draw one shape with variations, and the table names every variant.
 * Icons finds them by these names, which must differ from those of all other groups, since its
 * dictionary throws on a duplicate key.
 */
using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;
using static LarderLane.IconWords;

namespace LarderLane;

/// <summary>Language badges and the signs that teach the controls.</summary>
public static class SignIcons
{
    /// <summary>
    /// Both hands share this frame, so cuff and palm stay put when one picture replaces the other.
    /// Its top at -8 leaves room for the rays of the pressing hand, which reach y = -6.
    /// </summary>
    static readonly SKRect handFrame = new(4, -8, 116, 134);

    public static readonly IconArt[] All =
    [
        Language("en", "EN", Sky), Language("zh-CN", "汉", Coral, 60, 2.4f), Language("zh-TW", "漢", Berry, 66, 1.7f), Language("fr", "FR", Violet),
        Language("id", "ID", Orange),
        Language("de", "DE", Teal), Language("es", "ES", Orange), Language("it", "IT", Leaf), Language("pt", "PT", Teal),
        Language("ru", "Я", Sky, 54, 3.6f),
        Language("tr", "TR", Coral), Language("ja", "あ", Berry, 60, 2), Language("ko", "가", Violet, 60, 2.4f), Language("ar", "ع", Leaf, 60, 2.4f),
        Language("th", "ก", Orange, 56, 2.6f),
        new("cloud", t =>
        {
            // Joined into one shape first, so that the outline runs around the whole cloud and not
            // across it.
            t.Solid(Union(Circle(38, 76, 28), Circle(64, 52, 34), Circle(94, 74, 25), Box(38, 62, 58, 42, 20)), Tones.White, 8);
            t.Solid(Plump("M64 50L86 74H73V96H55V74H42Z", 5), Sky, 3);
        }),
        new("computer", t =>
        {
            t.Solid(Box(52, 88, 24, 26, 4), Grey, 4);
            t.Solid(Box(34, 106, 60, 14, 7), Tones.White, 5);
            t.Solid(Box(8, 16, 112, 80, 14), Tones.White, 8);
            t.Inset(Box(19, 27, 90, 56, 7), Teal, 4);
            t.Gleam(34, 38, 11, 5);
        }),
        new("news", t =>
        {
            t.Solid(Turn(Box(22, 18, 84, 100, 8), -5), Cream, 7);
            // The line at y = 90 is 34 wide instead of 56, like the end of a paragraph. The lines
            // take the same turn as the sheet, or they would stand askew on it.
            foreach (float y in (float[])[58, 74, 90]) t.Shade(Turn(Box(36, y, y > 80 ? 34 : 56, 7, 3.5f), -5), Cream.Deep);
            t.Solid(Circle(62, 24, 15), Coral, 6);
            t.Gleam(57, 18, 5, 3);
        }),
        new("Hand", t => Hand(t, false), handFrame), new("HandPress", t => Hand(t, true), handFrame),
        new("SwipeUp", t => Swipe(t, 0)), new("SwipeDown", t => Swipe(t, 180)), new("SwipeLeft", t => Swipe(t, -90)),
        new("SwipeRight", t => Swipe(t, 90)),
    ];

    static IconArt Language(string tag, string letters, Tone tone, float height = 40, float weight = 4.2f) => new("Language-" + tag, t =>
    {
        t.Solid(Union(Box(6, 8, 116, 92, 26), Soft(Svg("M28 84H66L30 124Z"), 6)), tone, 9);
        t.Solid(Letters(letters, 64, 51, height, weight), Tones.White, 2, 2.5f);
    });

    static void Hand(Toy t, bool press)
    {
        // The finger keeps its length of 86 and only moves down by 18 when pressed. Its lower end,
        // at 90 or 108, stays hidden in the palm, which spans 56 to 110.
        float tip = press ? 22 : 4;
        if (press) t.Solid(Line("M52 6V-6M26 14L18 6M78 14L86 6", 8), Yellow, 0, 0);
        t.Solid(Soft(Svg("M38 102H102L106 126H34Z"), 5), Coral, 6);
        t.Solid(Union(Box(39, tip, 26, 86, 13), Box(35, 56, 73, 54, 18), Line("M44 92L18 64", 23)), Tones.White, 8);
        t.Solid(Box(62, 48, 21, 40, 10), Tones.White, 4).Solid(Box(79, 52, 21, 38, 10), Tones.White, 4).Solid(Box(94, 58, 18, 34, 8), Tones.White, 4);
    }

    static void Swipe(Toy t, float degrees)
    {
        // Everything is drawn pointing up and then turned, so all three parts need the same angle
        // to stay in line; 90 points right and -90 left.
        t.Solid(Turn(Box(48, 116, 32, 9, 4.5f), degrees), Yellow, 0).Solid(Turn(Box(44, 92, 40, 13, 6), degrees), Yellow, 4);
        t.Solid(Turn(Plump("M64 6L104 46H80V68H48V46H24Z", 10), degrees), Tones.White, 8);
    }
}
