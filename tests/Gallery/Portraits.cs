/*
 * Draws small square pictures and writes them as numbered JPEG files: animals made of vector
 * shapes, then heads and dishes taken from icons, each on a coloured, patterned ground. Save sends
 * all three lists through one local method, which paints the ground, then the picture, and encodes
 * it under the next number. An animal is a series of calls that fill a fresh Toy with parts, where
 * later parts cover earlier ones. The parts share a field 128 units wide with the middle at x =
 * 64, and Both mirrors left halves to the right.
 */
using SkiaSharp;
using static LarderLane.IconWords;
using static LarderLane.Tones;
using static LarderLane.Toy;

namespace LarderLane.Gallery;

/// <summary>What players in the rankings show of themselves: animals, the runners and dishes, on coloured grounds.</summary>
static class Portraits
{
    /// <summary>
    /// Pixels is the size of the file and Field that of the drawing. Raising Pixels alone gives
    /// finer pictures, since the canvas is scaled by Pixels / Field; Field has to stay 128, because
    /// coordinates such as the middle at 64 are written out.
    /// </summary>
    const int Pixels = 128, Quality = 90;
    const float Field = 128;

    static readonly Tone
        fox = new(0xFFC07A, 0xF98A3A, 0xC8561E, 0x6E2812), snow = new(0xFFFFFF, 0xFFF8EC, 0xDCD2E0, 0x7A6C90),
        coal = new(0x7C749C, 0x4C4668, 0x332E4C, 0x1E1A30), cocoa = new(0xC99468, 0x9A6240, 0x6C3E2A, 0x3A1E16),
        sand = new(0xFFE9BE, 0xF3CB8C, 0xC8934E, 0x7A5024), rose = new(0xFFD0D8, 0xFFA4B4, 0xE0708C, 0x8A3050),
        mist = new(0xE2E6F4, 0xB4BCD6, 0x848EB0, 0x464C70);

    /// <summary>
    /// Ground goes through these in steps of three, so their number must not be divisible by 3.
    /// With 8 all come up; with 9 only three would.
    /// </summary>
    static readonly Tone[] grounds = [Sky, Yellow, Coral, Leaf, Violet, Teal, Orange, Berry];

    /// <summary>
    /// The place in this list decides the file number and, through it, the ground, so a new animal
    /// in the middle changes those after it. Save does not use the names. Ears come before the
    /// head, which hides their roots, and markings such as cheeks, muzzle and stripes before the
    /// eyes.
    /// </summary>
    static readonly (string Name, Action<Toy> Draw)[] animals =
    [
        ("fox", t => { Ears(t, "M-24 -18L-20 -58L8 -34Z", fox, coal); Head(t, fox, 46, 40); Cheeks(t, snow); Eyes(t); Nose(t, 82, coal); }),
        ("panda", t => { RoundEars(t, coal, 17); Head(t, snow, 47, 42); Patches(t, coal); Eyes(t); Nose(t, 82, coal); }),
        ("bear", t => { RoundEars(t, cocoa, 16, sand); Head(t, cocoa, 46, 42); Muzzle(t, sand); Eyes(t); Nose(t, 80, coal); }),
        ("polar", t => { RoundEars(t, snow, 14, rose); Head(t, snow, 46, 42); Muzzle(t, Tones.White); Eyes(t); Nose(t, 80, coal); Scarf(t, Coral); }),
        ("pig", t => { Ears(t, "M-22 -22L-26 -46L2 -38Z", rose, rose); Head(t, rose, 46, 42); Eyes(t); Snout(t, new(0xFFC0CC, 0xFF8CA2, 0xD05878, 0x8A3050)); }),
        ("frog", Frog), ("owl", Owl), ("penguin", Penguin), ("chick", Chick),
        ("rabbit", t => { LongEars(t, snow, rose); Head(t, snow, 42, 38); Eyes(t); Nose(t, 80, rose); Teeth(t); }),
        ("hare", t => { LongEars(t, cocoa, sand); Head(t, cocoa, 42, 38); Muzzle(t, sand); Eyes(t); Nose(t, 80, coal); Teeth(t); }),
        ("koala", t => { RoundEars(t, mist, 23, rose); Head(t, mist, 42, 39); Eyes(t); t.Solid(Oval(64, 78, 10, 15), coal, 4); Smile(t, 96); }),
        ("tiger", t => { RoundEars(t, fox, 14, snow); Head(t, fox, 47, 42); Stripes(t, coal); Cheeks(t, snow); Eyes(t); Nose(t, 82, rose); }),
        ("lion", t =>
        {
            t.Solid(Scallop(64, 70, 56, 52, 14, 0.12f), new(0xD98A4A, 0xB0602A, 0x7C3C1C, 0x461E10), 6);
            RoundEars(t, sand, 12, cocoa);
            Head(t, sand, 40, 37);
            Muzzle(t, snow);
            Eyes(t);
            Nose(t, 80, cocoa);
        }),
        ("mouse", t => { RoundEars(t, mist, 25, rose); Head(t, mist, 38, 36); Eyes(t); Nose(t, 82, rose); Teeth(t); }),
        ("wolf", t => { Ears(t, "M-24 -18L-22 -60L6 -34Z", mist, coal); Head(t, mist, 46, 40); Cheeks(t, snow); Eyes(t); Nose(t, 82, coal); }),
        ("cat", t => { Ears(t, "M-26 -18L-24 -54L6 -34Z", coal, rose); Head(t, coal, 46, 39); Eyes(t, 0xB8F07C); Nose(t, 80, rose); Whiskers(t, mist); }),
        ("ginger", t => { Ears(t, "M-26 -18L-24 -54L6 -34Z", sand, rose); Head(t, sand, 46, 39); Stripes(t, fox); Eyes(t, 0xB8F07C); Nose(t, 80, rose); Whiskers(t, cocoa); }),
        ("sheep", t =>
        {
            Ears(t, "M-32 -2L-46 8L-30 12Z", coal, coal);
            t.Solid(Scallop(64, 62, 46, 44, 12, 0.14f), snow, 6);
            t.Solid(Oval(64, 76, 29, 31), coal, 6);
            Eyes(t, 0xFFFFFF, 13);
            Nose(t, 88, rose);
        }),
        ("octopus", t =>
        {
            foreach (int x in (int[])[22, 44, 64, 84, 106]) t.Solid(Oval(x, 102, 13, 18), Berry, 5);
            t.Solid(Oval(64, 60, 46, 46), Berry, 7);
            Eyes(t, at: 66);
            Smile(t, 82);
            t.Shine(Oval(42, 32, 10, 6, -35), 0.7f);
        }),
        ("robot", t =>
        {
            t.Solid(Box(60, 8, 8, 24, 3), Silver, 3).Solid(Circle(64, 12, 9), Coral, 3);
            t.Solid(Box(18, 28, 92, 80, 22), Silver, 8).Inset(Box(30, 42, 68, 44, 16), Tones.Ink);
            t.Shade(Oval(49, 64, 8, 11), Teal.Light).Shade(Oval(79, 64, 8, 11), Teal.Light).Shade(Line("M52 95Q64 100 76 95", 5), Silver.Deep);
        }),
        ("planet", t =>
        {
            t.Solid(Circle(64, 64, 38), Violet, 8).Shade(Within(Line("M20 50Q64 66 108 50", 10), Circle(64, 62, 35)), Violet.Light);
            // The ring is a wide oval less a smaller one set 3 units higher, which leaves it 5
            // thick at the back and 11 in front.
            t.Solid(Turn(Minus(Oval(64, 66, 60, 17), Oval(64, 63, 45, 9)), -16), Yellow, 4);
            // Painting the upper part of the ball again over the ring puts the ring's far side
            // behind it. The box that cuts this part is tilted by the same -16 as the ring.
            t.Solid(Within(Circle(64, 64, 38), Box(20, 20, 90, 44, 0, -16)), Violet, 0, 0);
            Eyes(t, at: 56);
        }),
    ];

    static readonly string[] dishes = ["Hamburger", "Sushi", "Doughnut", "Taco", "Waffle", "Ravioli", "EggTart", "Pancake", "NPizza", "Bread"];

    // ---- parts of faces, around the middle of the field

    static void Head(Toy t, Tone fur, float wide, float high) => t.Solid(Smooth((64 - wide, 56), (64 - wide * 0.6f, 66 - high), (64, 62 - high),
        (64 + wide * 0.6f, 66 - high), (64 + wide, 56), (64 + wide * 1.12f, 78), (64 + wide * 0.8f, 68 + high), (64, 74 + high),
        (64 - wide * 0.8f, 68 + high), (64 - wide * 1.12f, 78)), fur, 7);

    static void Both(Func<SKPath> left, Action<SKPath> draw)
    {
        draw(left());
        draw(Mirror(left()));
    }

    /// <summary>
    /// The shape is given around a point on the head. The inside is the same outline at 0.72 of the
    /// size, moved 1 right and 4 down so that it sits within the fur: the fox's tip at (-20, -58)
    /// lands at (32, 8) outside and about (39, 28) inside.
    /// </summary>
    static void Ears(Toy t, string shape, Tone fur, Tone inner)
    {
        Both(() => At(Plump(shape, 5), 52, 66), ear => t.Solid(ear, fur, 5));
        Both(() => At(Svg(shape), 53, 70, 0.72f), ear => t.Shade(ear, inner.Base));
    }

    static void RoundEars(Toy t, Tone fur, float size, Tone? inner = null)
    {
        Both(() => Circle(30 - size * 0.2f, 34, size), ear => t.Solid(ear, fur, 5));
        if (inner is { } pale) Both(() => Circle(30 - size * 0.2f, 35, size * 0.58f), ear => t.Shade(ear, pale.Base));
    }

    static void LongEars(Toy t, Tone fur, Tone inner)
    {
        Both(() => Oval(44, 26, 12, 32, -10), ear => t.Solid(ear, fur, 5));
        Both(() => Oval(44, 28, 5.5f, 23, -10), ear => t.Shade(ear, inner.Base));
    }

    /// <summary>
    /// The parameter apart is half the distance, so 19 puts the eyes at 45 and 83. The whites are
    /// mirrored, but pupil and highlight are placed from each eye's own middle, so both eyes look
    /// the same way and catch the light on the same side.
    /// </summary>
    static void Eyes(Toy t, uint white = 0xFFFFFF, float apart = 19, float at = 64) => Both(() => Oval(64 - apart, at, 10.5f, 12.5f), eye =>
    {
        var middle = new SKPoint(eye.Bounds.MidX, eye.Bounds.MidY);
        t.Shade(eye, Rgb(white));
        t.Shade(Oval(middle.X + 1, middle.Y + 1, 7, 9), Toy.Ink);
        t.Shine(Circle(middle.X - 1.5f, middle.Y - 3, 3), 1);
    });

    static void Nose(Toy t, float at, Tone tone)
    {
        Smile(t, at + 8);
        t.Solid(Soft(Svg($"M54 {at - 5}H74L64 {at + 6}Z"), 4), tone, 2, 0);
    }

    /// <summary>
    /// Each half of the mouth is a curve whose control point lies 8 down, so it sinks 4. Callers
    /// pass whole numbers, which come out the same in the path text under any culture.
    /// </summary>
    static void Smile(Toy t, float at) => t.Shade(Line($"M52 {at}Q58 {at + 8} 64 {at}Q70 {at + 8} 76 {at}", 3.6f), Toy.Ink);
    static void Muzzle(Toy t, Tone tone) => t.Shade(Oval(64, 88, 25, 18), tone.Base);
    static void Teeth(Toy t) => t.Shade(Box(58, 91, 12, 11, 3), SKColors.White);
    static void Patches(Toy t, Tone tone) => Both(() => Oval(44, 66, 15, 19, 24), patch => t.Shade(patch, tone.Base));
    static void Scarf(Toy t, Tone tone) => t.Solid(Box(20, 108, 88, 17, 8), tone, 5);
    static void Cheeks(Toy t, Tone tone) =>
        Both(() => Smooth((18, 76), (40, 76), (62, 84), (64, 110), (40, 108), (20, 96)), cheek => t.Shade(cheek, tone.Base));
    static void Whiskers(Toy t, Tone tone) => Both(() => Line("M10 78L32 84M12 94L33 92", 3), line => t.Shade(line, tone.Base));

    static void Stripes(Toy t, Tone tone)
    {
        t.Shade(Plump("M60 28H68L64 46Z", 2), tone.Base);
        Both(() => Plump("M46 30L52 30L52 42ZM20 62L33 67L20 71Z", 2), stripe => t.Shade(stripe, tone.Base));
    }

    static void Snout(Toy t, Tone tone)
    {
        t.Solid(Oval(64, 84, 19, 14), tone, 5);
        Both(() => Oval(58, 83, 3.4f, 5), hole => t.Shade(hole, tone.Deep));
        t.Shade(Line("M52 104Q64 111 76 104", 3.6f), Toy.Ink);
    }

    static void Frog(Toy t)
    {
        // The bumps are centred on (38, 36) and its mirror point, just where apart 26 and at 36
        // put the eyes, so these numbers have to move together.
        Both(() => Circle(38, 36, 20), bump => t.Solid(bump, Leaf, 5));
        t.Solid(Oval(64, 76, 54, 38), Leaf, 8);
        Eyes(t, apart: 26, at: 36);
        t.Shade(Line("M30 82Q64 106 98 82", 5), Leaf.Deep);
        Both(() => Oval(28, 74, 8, 5), cheek => t.Shade(cheek, rose.Base));
    }

    static void Owl(Toy t)
    {
        Ears(t, "M-26 -14L-28 -48L8 -30Z", cocoa, cocoa);
        Head(t, cocoa, 46, 42);
        Both(() => Circle(45, 64, 23), disc => t.Solid(disc, sand, 4));
        Eyes(t, apart: 18);
        t.Solid(Soft(Svg("M56 74H72L64 92Z"), 4), Orange, 3);
    }

    static void Penguin(Toy t)
    {
        Head(t, coal, 45, 44);
        Both(() => Oval(48, 74, 22, 30), face => t.Shade(face, snow.Base));
        Eyes(t, apart: 17);
        t.Solid(Soft(Svg("M50 78H78L64 94Z"), 5), Orange, 3);
        Scarf(t, Teal);
    }

    static void Chick(Toy t)
    {
        // The tuft starts at y = 30, below the body's top edge at 26, so the body drawn after it
        // hides the roots.
        t.Solid(Line("M64 30Q58 14 48 14M64 30Q68 10 78 12", 7), Yellow, 2);
        t.Solid(Circle(64, 72, 46), Yellow, 8);
        Eyes(t, at: 66);
        t.Solid(Soft(Svg("M52 78H76L64 94Z"), 5), Orange, 4);
        Both(() => Oval(32, 84, 8, 5), cheek => t.Shade(cheek, Coral.Light));
    }

    // ---- pictures

    public static void Save(string folder)
    {
        int number = 0;
        foreach (var (_, draw) in animals)
            Keep(canvas =>
            {
                var toy = new Toy();
                draw(toy);
                canvas.Translate(10, 14);
                canvas.Scale(108 / Field);
                toy.Fit(canvas, Field, 4, 3);
            });
        foreach (string head in Resources.In("Icons").Select(Path.GetFileName).OfType<string>().Where(static name => name.StartsWith("Head_", StringComparison.Ordinal)))
            Keep(canvas => Show(canvas, Icons.Get(head)!, 124, 10));
        foreach (string dish in dishes) Keep(canvas => Show(canvas, Icons.Get(dish)!, 100, 14));

        void Keep(Action<SKCanvas> draw)
        {
            using var picture = new SKBitmap(Pixels, Pixels);
            using (var canvas = new SKCanvas(picture))
            {
                canvas.Scale(Pixels / Field);
                Ground(canvas, number);
                draw(canvas);
            }
            // The number goes up only here, after Ground has used it: ground 0 belongs to 01.jpg.
            // An existing file is overwritten.
            using var file = File.Create(Path.Combine(folder, $"{++number:00}.jpg"));
            picture.Encode(file, SKEncodedImageFormat.Jpeg, Quality);
        }

        static void Show(SKCanvas canvas, Sprite sprite, float size, float top)
        {
            // The sprite is rendered at twice its size, 248 pixels for a head, and scaled down
            // smoothly. A head of 124 from a top of 10 reaches 134 and is cut by the lower edge; a
            // dish of 100 ends at 114.
            using var pixels = sprite.ToPixels((int)size * 2);
            using var image = SKImage.FromBitmap(pixels);
            canvas.DrawImage(image, SKRect.Create((Field - size) / 2, top, size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
    }

    /// <summary>Rays, rings, dots or waves in one colour; neighbours differ in both.</summary>
    static void Ground(SKCanvas canvas, int number)
    {
        var tone = grounds[number * 3 % grounds.Length];
        using var paint = new SKPaint { IsAntialias = true };
        // The shader is disposed after this fill, so it must be taken off the paint before the
        // pattern is drawn; the pattern then uses the plain colour.
        using (paint.Shader = SKShader.CreateRadialGradient(new(64, 52), 92, [tone.Light, tone.Base], SKShaderTileMode.Clamp))
            canvas.DrawPaint(paint);
        paint.Shader = null;
        paint.Color = SKColors.White.WithAlpha(56);
        using var pattern = new SKPathBuilder();
        // The pattern changes with every second picture: 0 and 1 have rays, 2 and 3 dots. Colour
        // and pattern together repeat after eight pictures.
        switch (number / 2 % 4)
        {
            case 0:
                for (int i = 0; i < 12; i++)
                {
                    // Each ray covers 15 of every 30 degrees. The length of 130 reaches beyond the
                    // farthest corner, which is about 95 away.
                    float a = i * MathF.Tau / 12, b = a + MathF.Tau / 24;
                    pattern.MoveTo(64, 70);
                    pattern.LineTo(64 + 130 * MathF.Cos(a), 70 + 130 * MathF.Sin(a));
                    pattern.LineTo(64 + 130 * MathF.Cos(b), 70 + 130 * MathF.Sin(b));
                    pattern.Close();
                }
                break;
            case 1:
                for (int i = 0; i < 30; i++) pattern.AddCircle(i % 5 * 28 + i / 5 % 2 * 14 + 2, i / 5 * 24 + 4, 5);
                break;
            case 2: pattern.AddCircle(64, 70, 58); break;
            case 3:
                // The bands lean 40 to the left on the way down, so the last one starts at x =
                // 160, outside the field, and still covers the lower right corner.
                for (int i = -1; i < 6; i++)
                {
                    pattern.MoveTo(i * 32, 0);
                    pattern.LineTo(i * 32 + 15, 0);
                    pattern.LineTo(i * 32 - 25, 128);
                    pattern.LineTo(i * 32 - 40, 128);
                    pattern.Close();
                }
                break;
        }
        using var path = pattern.Detach();
        canvas.DrawPath(path, paint);
    }
}
