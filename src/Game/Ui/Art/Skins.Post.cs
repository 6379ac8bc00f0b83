/*
 * Paints what the mail box shows: the letter with its striped border, two stamps that differ in
 * colour, and a postmark. The border is made by covering the entire sheet with slanting bands and
 * then laying a smaller panel on top. A stamp starts as a plain sheet from which circles are cut
 * along all four sides.
 */
using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;

namespace LarderLane;

// What comes by mail: letters with a striped edge, their stamps and postmarks.
public static partial class Skins
{
    /// <summary>Stripes don't stretch, so it is drawn as large as a letter of the mail box.</summary>
    public static readonly Sprite Letter = Picture("Letter", 930, 429, 20, static c =>
        {
            const float w = 930, h = 429, stripe = 34, edge = 15;
            Shadow(c, w, h, 34, 10, 0.34f);
            Fill(c, 0, 0, w, h, 34, Toy.Ink);
            Fill(c, 4, 4, w - 8, h - 8, 30, Rgb(0xD9B88C));
            c.Save();
            // Ends 9 above the darker fill, which stays visible below as the thickness of the
            // paper. The clip also keeps the bands inside the round corners.
            using (var paper = Box(4, 4, w - 8, h - 17, 30)) c.ClipPath(paper, SKClipOperation.Intersect, true);
            Fill(c, 0, 0, w, h, 0, Rgb(0xFFF7E6));
            // A band that starts at x on the lower edge reaches x + h on the upper one, so the
            // first must start at -h or the upper left corner would stay bare. Red and blue
            // alternate every 68, with 34 of cream between them.
            for (float x = -h; x < w; x += stripe * 4)
            {
                Band(x, Rgb(0xFF7A70));
                Band(x + stripe * 2, Rgb(0x62BDF5));
            }
            Fill(c, 4 + edge, 4 + edge, w - 8 - edge * 2, h - 17 - edge * 2, 18, Rgb(0xE7CFA6));
            // Leaves 2 of the darker panel at the sides and below but 3 at the top, which makes
            // the writing space look sunken.
            Fill(c, 6 + edge, 7 + edge, w - 12 - edge * 2, h - 22 - edge * 2, 16, Rgb(0xFFFAEE));
            c.Restore();

            void Band(float x, SKColor color)
            {
                // Keep the sizes whole: the numbers are written in the current culture, and some
                // cultures put a comma into fractions.
                using var band = Svg($"M{x} {h}L{x + h} 0H{x + h + stripe}L{x + stripe} {h}Z");
                using var paint = new SKPaint { IsAntialias = true, Color = color };
                c.DrawPath(band, paint);
            }
        }),
        PrizeStamp = Stamp(Yellow), PlainStamp = Stamp(Sky),
        Postmark = Picture("Postmark", 174, 120, 0, static c =>
        {
            using var ink = new SKPaint
            {
                IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4.5f, StrokeCap = SKStrokeCap.Round,
                Color = Rgb(0x6A4A7A).WithAlpha(120)
            };
            c.DrawCircle(116, 60, 52, ink);
            c.DrawCircle(116, 60, 37, ink);
            for (int i = 0; i < 4; i++)
            {
                // The t mirrors the first curve, so each line rises and then dips, from x = 4 to
                // 60, just before the outer ring at 64.
                using var wave = Svg($"M4 {30 + i * 20}q14 -12 28 0t28 0");
                c.DrawPath(wave, ink);
            }
        });

    static Sprite Stamp(Tone tone) => Picture("Stamp", 150, 168, 8, c =>
    {
        const float tooth = 12;
        var paper = Box(0, 0, 150, 168, 2);
        // Bites of 12 come every 18, at x = 9, 27 and so on to 135, which leaves teeth of 6
        // between them.
        for (float x = tooth / 2 + 3; x < 150; x += tooth * 1.5f)
            paper = Minus(paper, Union(Circle(x, 0, tooth / 2), Circle(x, 168, tooth / 2)));
        for (float y = tooth / 2 + 3; y < 168; y += tooth * 1.5f)
            paper = Minus(paper, Union(Circle(0, y, tooth / 2), Circle(150, y, tooth / 2)));
        using (paper)
        using (var shade = new SKPaint
        {
            IsAntialias = true, Color = Toy.Ink.WithAlpha(90), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3)
        })
        using (var white = new SKPaint { IsAntialias = true, Color = SKColors.White })
        {
            c.Save();
            // Moves only the blurred shadow; the restore must come before the white paper is
            // drawn, or both would lie in the same place.
            c.Translate(0, 4);
            c.DrawPath(paper, shade);
            c.Restore();
            c.DrawPath(paper, white);
        }
        using var shader = SKShader.CreateLinearGradient(new(0, 14), new(0, 154), [tone.Light, tone.Base], SKShaderTileMode.Clamp);
        using var face = new SKPaint { IsAntialias = true, Shader = shader };
        c.DrawRoundRect(14, 14, 122, 140, 6, 6, face);
    });
}
