/*
 * Paints the parts of the recipe book in code: cover, plate, pages, holes, rings, and the photo,
 * tape and bookmark that go with them. Every sprite is a static field made by Frame or Picture
 * from a drawing function; those for Frame are given a width and height and must work from these.
 * Thickness is painted by laying a shorter, lighter shape over a darker one, so the order of the
 * fills matters.
 */
using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;

namespace LarderLane;

// The recipe book: cloth, paper, rings, and what is stuck on its pages.
public static partial class Skins
{
    /// <summary>
    /// Static fields are set in text order within a file, so these stay above the sprites whose
    /// drawings read them.
    /// </summary>
    static readonly SKColor paper = Rgb(0xFFFAEE), paperShade = Rgb(0xF0DDBB), pencil = Rgb(0xC9A877);

    public static readonly Sprite
        BookCover = Frame("BookCover", 70, 70, 70, 40, static (c, w, h) =>
        {
            Shadow(c, w, h, 46, 18, 0.45f);
            Fill(c, 0, 0, w, h, 46, Toy.Ink);
            Fill(c, Line, Line, w - Line * 2, h - Line * 2, 41, Rgb(0x8E1F52));
            // Is 12 shorter than the fill before, which leaves a dark strip below as the thickness
            // of the cover. The gold line keeps clear of it: 21 from the top, but 33 from the
            // bottom.
            Fill(c, Line, Line, w - Line * 2, h - Line * 2 - 12, 41, Rgb(0xC93A78));
            Rim(c, Line + 2, Line + 2, w - Line * 2 - 4, h - Line * 2 - 16, 39, Rgb(0xF07FB0), 4);
            Stroke(c, 21, 21, w - 42, h - 54, 28, Rgb(0xFFC95C), 3.5f);
        }),
        /// <summary>A plate for the cover's dishes.</summary>
        BookPlate = Picture("BookPlate", 400, 400, 14, static c =>
        {
            // A radius of half the side turns the rounded square into a circle.
            Shadow(c, 400, 400, 200, 12, 0.4f);
            Fill(c, 0, 0, 400, 400, 200, Toy.Ink);
            Fill(c, 5, 5, 390, 390, 195, Rgb(0xE9CBA0));
            Fill(c, 5, 5, 390, 380, 190, Rgb(0xFFF9EC));
            Stroke(c, 22, 20, 356, 352, 176, Rgb(0xFFC95C), 6);
            Fill(c, 56, 52, 288, 288, 144, Rgb(0xF3DDB8));
            // Starts 6 lower than the shade before it but ends at the same y = 340, so a crescent
            // of shade remains at the top and the plate looks hollow.
            Fill(c, 56, 58, 288, 282, 141, SKColors.White);
        }),
        /// <summary>The edges of the pages that lie below.</summary>
        BookBlock = Frame("BookBlock", 40, 40, 46, 12, static (c, w, h) =>
        {
            const int sheets = 4;
            Shadow(c, w, h, 18, 6, 0.35f);
            // Goes from the lowest sheet to the top one, as each covers the one before. Sheet 4
            // lies at y = 18 and has the full width; sheet 0 lies at y = 0 and is 16 narrower, so
            // the others show at the right and below.
            for (int i = sheets; i >= 0; i--)
            {
                Fill(c, 0, i * 4.5f, w - (sheets - i) * 4f, h - sheets * 4.5f, 18, pencil);
                Fill(c, 0, i * 4.5f, w - (sheets - i) * 4f - 2, h - sheets * 4.5f - 2.5f, 18, i % 2 == 0 ? paper : paperShade);
            }
        }),
        BookPage = Frame("BookPage", 90, 40, 40, 0, static (c, w, h) =>
        {
            Fill(c, 0, 0, w, h, 18, pencil);
            Fill(c, 0, 0, w - 2.5f, h - 2.5f, 18, paper);
            // the paper bends down to the rings
            using var shader = SKShader.CreateLinearGradient(default, new(85, 0), [Rgb(0x9C7444).WithAlpha(120), Rgb(0xC9A877).WithAlpha(0)],
                SKShaderTileMode.Clamp);
            using var gutter = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
            // Ends at 88, just past the point at 85 where the gradient has faded out, so no edge
            // is seen on the paper.
            c.DrawRoundRect(0, 0, 88, h, 18, 18, gutter);
        }),
        /// <summary>A hole in a page.</summary>
        BookHole = Picture("BookHole", 30, 30, 0, static c =>
        {
            Fill(c, 0, 0, 30, 30, 15, Rgb(0x9C7444).WithAlpha(90));
            Fill(c, 3, 4, 24, 24, 12, Rgb(0x6B1740));
        }),
        BookRing = Picture("BookRing", 84, 34, 6, static c =>
            new Toy().Solid(Toy.Line("M10 20Q40 -2 72 18", 11), Yellow, 4, 2.4f).Render(c, 4, 3)),
        /// <summary>A checked cloth in a white frame, on which dishes are photographed.</summary>
        DishPhoto = Picture("DishPhoto", 690, 420, 14, static c =>
        {
            Shadow(c, 690, 420, 14, 8, 0.32f);
            Fill(c, 0, 0, 690, 420, 14, SKColors.White);
            var cloth = SKRect.Create(18, 18, 654, 384);
            c.Save();
            // The stripes run across the whole picture, so without this clip they would colour the
            // white frame too.
            c.ClipRect(cloth, antialias: true);
            Fill(c, 18, 18, 654, 384, 0, Rgb(0xFFF3DE));
            const float check = 48;
            var stripe = Rgb(0xFF8F7C).WithAlpha(95);
            // Starts at -6, so the first stripe shows only 24 of its 48. The stripes let colour
            // through, which makes the squares where they cross darker, as in woven cloth.
            for (float x = 18 - check / 2; x < 690; x += check * 2) Fill(c, x, 0, check, 420, 0, stripe);
            for (float y = 18 - check / 2; y < 420; y += check * 2) Fill(c, 0, y, 690, check, 0, stripe);
            using (var shader = SKShader.CreateRadialGradient(new(345, 200), 360, [SKColors.White.WithAlpha(235), SKColors.White.WithAlpha(0)],
                SKShaderTileMode.Clamp))
            using (var light = new SKPaint { Shader = shader, IsDither = true })
                c.DrawRect(cloth, light);
            c.Restore();
        }),
        StickyTape = Picture("StickyTape", 150, 46, 0, static c =>
        {
            using var strip = Svg("M4 0H146L150 8L145 15L150 23L145 31L150 38L146 46H4L0 38L5 31L0 23L5 15L0 8Z");
            using var tape = new SKPaint { IsAntialias = true, Color = Rgb(0xFFD65E).WithAlpha(205) };
            c.DrawPath(strip, tape);
            Fill(c, 6, 5, 138, 7, 3, SKColors.White.WithAlpha(90));
        }),
        /// <summary>A ribbon that hangs out of a book.</summary>
        Bookmark = Picture("Bookmark", 96, 150, 12, static c =>
            new Toy().Solid(Toy.Soft(Svg("M6 -20H90V140L48 112L6 140Z"), 5), Sky, 8).Render(c, 5, 4));
}
