using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;

namespace LarderLane;

/// <summary>Money, ingredients, power-ups and the signs on buttons.</summary>
public static class CommonIcons
{
    public static readonly IconArt[] All =
    [
        // money and goods
        new("coin", t => CoinAt(t, 64, 62, 51)),
        new("coins", t => { CoinAt(t, 84, 46, 33, false); CoinAt(t, 47, 74, 40); }),
        new("gem", t =>
        {
            t.Solid(Plump("M38 26H90L109 53L64 105L19 53Z", 9), Violet, 7);
            t.Shade(Plump("M44 28H84L80 46H48Z", 3), Rgb(0xCDBAFF));
            t.Shade(Plump("M34 31L40 46H23Z", 3), Rgb(0xAF94FF));
            t.Shade(Plump("M94 31L105 46H88Z", 3), Rgb(0x9070F4));
            t.Shade(Plump("M48 57H80L64 97Z", 3), Rgb(0x9675F6));
            t.Shade(Plump("M22 57H39L53 91Z", 3), Rgb(0x8763EC));
            t.Shade(Plump("M89 57H106L75 91Z", 3), Rgb(0x6343CA));
            t.Shine(Plump("M48 31H60L56 43H51Z", 2), 0.85f);
        }),
        new("bag", t =>
        {
            t.Solid(Box(30, 12, 44, 60, 8, -14), Sky, 4);
            t.Solid(Box(56, 11, 44, 60, 8, 13), Cream, 4);
            t.Flat(Turn(Star(76, 28, 10, 5, 5, 2), 13, 78, 41), Rgb(0xFF8A3D));
            t.Solid(Soft(Svg("M20 46L28 52L37 45L46 52L55 45L64 52L73 45L82 52L91 45L100 52L108 46L112 112Q112 118 106 118H22Q16 118 16 112Z"), 4), Berry, 8);
            t.Shade(Svg("M17.5 92L110.500 92L111 100L17 100Z"), Rgb(0xFFC83D));
            t.Solid(Star(64, 78, 24, 12.5f, 5, 5), Yellow, 5);
        }),
        new("key", t =>
        {
            var teeth = Union(Box(55, 56, 17, 60, 6), Box(64, 80, 25, 13, 4), Box(64, 101, 20, 13, 4));
            t.Solid(Turn(teeth, 40), Yellow, 5);
            t.Solid(Turn(Minus(Circle(64, 34, 31), Circle(64, 33, 15)), 40), Yellow, 7);
            t.Shine(Turn(Oval(45, 19, 7, 3.2f, -42), 40), 0.9f);
        }),
        new("hammer", t =>
        {
            t.Solid(Turn(Box(55, 40, 20, 78, 9), 38), Orange, 5);
            t.Solid(Turn(Box(53, 88, 24, 32, 10), 38), Brown, 5);
            t.Solid(Turn(Box(30, 15, 68, 37, 6), 38), Sky, 7);
            t.Solid(Turn(Box(14, 10, 23, 47, 9), 38), Tones.White, 7);
            t.Solid(Turn(Box(91, 10, 23, 47, 9), 38), Tones.White, 7);
        }),
        // ingredients
        new("cereal", t =>
        {
            t.Solid(Line("M64 116Q62 80 64 40", 7), Leaf, 2);
            foreach (int row in (int[])[2, 1, 0])
            {
                float y = 44 + row * 21;
                t.Solid(Oval(42, y, 10.5f, 18, -32), Yellow, 5);
                t.Solid(Oval(86, y, 10.5f, 18, 32), Yellow, 5);
            }
            t.Solid(Oval(64, 27, 11, 19), Yellow, 5);
        }),
        new("meat", t =>
        {
            t.Solid(Union(Line("M78 78L101 101", 17), Circle(112, 97, 11.5f), Circle(97, 112, 11.5f)), Cream, 5);
            t.Solid(Svg("M16 24C34 4 70 8 88 26C104 44 104 66 94 82C91 88 88 91 82 94C66 104 44 104 26 88C8 70 4 42 16 24Z"),
                new Tone(0xFFB27A, 0xE8703E, 0xB3402A, 0x641C18), 9);
            t.Shade(Svg("M94 82C91 88 88 91 82 94C76 88 78 76 94 82Z"), Rgb(0xFFD9B0));
            t.Shine(Oval(34, 32, 16, 7, -38), 0.7f);
            t.Shine(Oval(18, 53, 5.5f, 3.8f, -70), 0.7f);
            t.Shade(Line("M62 78Q74 72 80 60M46 88Q50 88 54 87", 5), Rgb(0xC4502E));
        }),
        new("vegetable", t =>
        {
            t.Solid(Svg("M78 48C70 30 78 14 88 10C94 20 94 32 90 42C98 30 110 26 118 30C118 42 106 54 88 56Z"), Leaf, 5);
            t.Solid(Svg("M60 38C74 30 98 50 92 68C84 86 44 112 20 116C12 117 11 110 13 104C20 78 42 46 60 38Z"), Orange, 8);
            t.Shade(Line("M64 60L75 69", 5), Rgb(0xD9551A));
            t.Shade(Line("M42 72L52 80", 5), Rgb(0xD9551A));
            t.Shade(Line("M52 96L45 90", 5), Rgb(0xD9551A));
            t.Shine(Oval(57, 49, 10, 4, -42), 0.7f);
        }),
        new("dairy", t =>
        {
            t.Solid(Plump("M42 40L52 26H76L86 40Z", 5), Tones.White, 4);
            t.Solid(Box(42, 8, 44, 19, 6), Sky, 5);
            t.Solid(Box(27, 38, 74, 80, 13), Tones.White, 8);
            t.Solid(Box(27, 56, 74, 44, 2), Sky, 0, 0);
            t.Flat(Svg("M64 60C72 69 77 76 77 82A13 13 0 0 1 51 82C51 76 56 69 64 60Z"), SKColors.White);
        }),
        new("seafood", t =>
        {
            t.Solid(Soft(Svg("M84 62L116 36Q110 62 118 92Z"), 8), Orange, 5);
            t.Solid(Soft(Svg("M44 34Q58 10 80 18L78 40Z"), 6), Orange, 4);
            t.Solid(Svg("M10 66C20 38 52 28 74 40C86 46 94 56 98 64C92 78 82 88 70 93C46 102 18 92 10 66Z"), Coral, 9);
            t.Shade(Svg("M46 36C56 50 56 78 46 96C40 96 36 94 33 93C44 76 44 54 34 39C38 37 42 36 46 36Z"), Rgb(0xFFE0C8));
            t.Flat(Circle(27, 60, 8), SKColors.White);
            t.Shade(Circle(26, 61, 5), Toy.Ink);
            t.Shine(Circle(24, 58.500f, 2), 1);
            t.Shade(Line("M66 58Q72 66 66 74M79 60Q83 66 79 72", 4.5f), Rgb(0xD7354C));
        }),
        new("egg", t =>
        {
            t.Solid(Svg("M64 10C88 10 106 48 106 74A42 43 0 0 1 22 74C22 48 40 10 64 10Z"), Cream, 10);
            t.Shade(Oval(82, 52, 8, 10, 15), Rgb(0xF5B27A));
            t.Shade(Oval(50, 80, 10, 8, 15), Rgb(0xF5B27A));
            t.Shade(Oval(84, 88, 6, 5), Rgb(0xF5B27A));
            t.Shade(Oval(60, 50, 5, 5), Rgb(0xF5B27A));
            t.Shine(Oval(42, 44, 6, 13, 24), 1);
        }),

        // power-ups
        new("magnet", t =>
        {
            t.Solid(Turn(Svg("M18 20H46V66A18 18 0 0 0 82 66V20H110V66A46 46 0 0 1 18 66Z"), 38), Coral, 8);
            t.Solid(Turn(Box(16.500f, 12, 31, 26, 5), 38), Tones.White, 6);
            t.Solid(Turn(Box(80.500f, 12, 31, 26, 5), 38), Tones.White, 6);
        }),
        new("jetpack", t =>
        {
            foreach (int x in (int[])[38, 90])
            {
                t.Solid(Svg($"M{x - 15} 92Q{x - 16} 108 {x} 121Q{x + 16} 108 {x + 15} 92Z"), Orange, 0);
                t.Shade(Svg($"M{x - 8} 92Q{x - 8} 102 {x} 110Q{x + 8} 102 {x + 8} 92Z"), Rgb(0xFFE680));
            }
            t.Solid(Box(44, 42, 40, 34, 6), Grey, 5);
            foreach (int x in (int[])[38, 90])
            {
                t.Solid(Box(x - 17, 82, 34, 16, 5), Grey, 5);
                t.Solid(Svg($"M{x - 22} 84V38C{x - 22} 20 {x - 10} 10 {x} 8C{x + 10} 10 {x + 22} 20 {x + 22} 38V84Q{x} 92 {x - 22} 84Z"), Sky, 8);
                t.Shade(Svg($"M{x - 22} 50H{x + 22}V62H{x - 22}Z"), SKColors.White);
                t.Shine(Oval(x - 12, 30, 3.5f, 9, 14), 0.85f);
            }
        }),
        new("shoes", t =>
        {
            t.Solid(Svg("M8 92H120Q122 112 104 112H22Q8 112 8 92Z"), Tones.White, 7);
            t.Solid(Svg("M14 34Q30 42 46 28Q58 54 82 62C106 68 120 74 119 95H9C6 70 8 50 14 34Z"), Coral, 6);
            t.Shade(Svg("M10 82C26 74 44 82 52 95H9.500Z"), Rgb(0xC22C48));
            t.Shade(Line("M52 58L62 48M63 66L73 56M76 71L84 62", 6), SKColors.White);
            t.Shine(Oval(104, 79, 8, 4, 28), 0.7f);
        }),
        new("helmet", t =>
        {
            t.Solid(Svg("M12 70C12 32 36 12 66 12C98 12 116 36 116 66V92Q116 100 108 100H40Q12 102 12 70Z"), Orange, 9);
            t.Solid(Svg("M54 46H108Q117 48 117 60V72Q117 80 108 80H62Q46 80 46 62Q46 48 54 46Z"), Ink2, 5);
            t.Shine(Svg("M60 53H78L68 72H58Q54 66 55 58Z"), 0.4f);
            t.Shade(Svg("M50 14.500Q64 10.500 78 13.500L72 34Q62 32 54 34Z"), SKColors.White);
            t.Shine(Oval(30, 40, 5, 12, 38), 0.7f);
        }),
        new("multiplier", t =>
        {
            t.Solid(Star(64, 62, 55, 43, 10, 8), Berry, 8);
            t.Flat(Line("M30 50L52 76M52 50L30 76", 11), SKColors.White);
            t.Flat(Line("M66 50Q69 39 81 39Q94 40 94 52Q93 62 67 80H96", 12), SKColors.White);
        }),
        new("doublecoins", t =>
        {
            CoinAt(t, 82, 40, 32, false);
            CoinAt(t, 44, 62, 36);
            t.Flat(Line("M62 88L78 107M78 88L62 107", 9.5f), SKColors.White);
            t.Flat(Line("M90 88Q92 79 101 79Q111 80 111 89Q110 96 91 108H113", 10), SKColors.White);
        }),

        // places and lists
        new("video", t =>
        {
            t.Solid(Box(8, 24, 112, 82, 18), Violet, 9);
            t.Inset(Box(20, 34, 88, 56, 9), Ink2, 3);
            t.Solid(Soft(Svg("M50 42L84 62L50 82Z"), 7), Tones.White, 4);
        }),
        new("mail", t =>
        {
            t.Solid(Box(9, 28, 110, 78, 13), Cream, 8);
            t.Shade(Line("M16 97L48 66M112 97L80 66", 4.5f), Rgb(0xD9B283));
            t.Solid(Soft(Svg("M12 31H116L64 78Z"), 10), Tones.White, 6);
            t.Solid(Heart(64, 71, 17), Coral, 4);
        }),
        new("mailbox", t =>
        {
            t.Solid(Union(Oval(30, 121, 26, 9), Oval(92, 121, 32, 10), Oval(62, 119, 30, 11)), Leaf, 5);
            t.Solid(Box(57, 80, 16, 40, 4), Brown, 3);
            t.Solid(Soft(Svg("M36 26H90Q116 26 116 52V88H36Z"), 5), Sky, 8);
            t.Solid(Soft(Svg("M10 52Q10 26 36 26Q62 26 62 52V88H10Z"), 5), Sky, 7);
            t.Inset(Soft(Svg("M19 53Q19 35 36 35Q53 35 53 53V78H19Z"), 4), Ink2, 4);
            t.Solid(Box(20, 56, 32, 21, 3, -8), Cream, 4);
            t.Solid(Heart(36, 66, 9), Coral, 2, 2);
            t.Solid(Union(Box(86, 6, 7, 52, 3), Box(86, 6, 27, 18, 4)), Coral, 4);
            t.Solid(Circle(89, 58, 6), Yellow, 2);
        }),
        new("gift", t =>
        {
            t.Solid(Minus(Oval(44, 27, 20, 14, 24), Oval(46, 28, 8, 5, 24)), Yellow, 4);
            t.Solid(Minus(Oval(84, 27, 20, 14, -24), Oval(82, 28, 8, 5, -24)), Yellow, 4);
            t.Solid(Box(18, 56, 92, 60, 10), Coral, 8);
            t.Solid(Box(53, 56, 22, 60, 1), Yellow, 8, 2.5f);
            t.Solid(Box(10, 36, 108, 30, 9), Coral, 6);
            t.Solid(Box(51, 36, 26, 30, 2), Yellow, 6, 2.5f);
        }),
        new("offer", t =>
        {
            t.Solid(Minus(Soft(Svg("M18 18H64L116 70L70 116L18 64Z"), 12), Circle(40, 40, 8)), Berry, 8);
            t.Solid(Star(71, 71, 22, 11, 5, 4), Yellow, 4, 2.5f);
        }),
        new("calendar", t =>
        {
            t.Solid(Box(12, 22, 104, 94, 16), Tones.White, 8);
            t.Solid(Svg("M28 22H100Q116 22 116 38V52H12V38Q12 22 28 22Z"), Coral, 4);
            t.Solid(Box(32, 9, 14, 28, 7), Ink2, 4);
            t.Solid(Box(82, 9, 14, 28, 7), Ink2, 4);
            t.Solid(Star(64, 81, 25, 13, 5, 5), Yellow, 5);
        }),
        new("tasks", t =>
        {
            t.Solid(Box(17, 20, 94, 98, 14), Orange, 7);
            t.Shade(Box(27, 32, 74, 74, 6), Rgb(0xFFFBF0));
            t.Solid(Box(42, 10, 44, 24, 9), Grey, 6);
            t.Shade(Line("M36 54L42 61L52 48", 7), Rgb(0x3A9C3C));
            t.Shade(Line("M36 83L42 90L52 77", 7), Rgb(0x3A9C3C));
            t.Shade(Line("M64 55H90M64 84H84", 8), Rgb(0xC9B9C4));
        }),
        new("trophy", t =>
        {
            t.Solid(Minus(Union(Circle(30, 40, 21), Circle(98, 40, 21)), Union(Circle(30, 39, 10), Circle(98, 39, 10))), Yellow, 5);
            t.Solid(Box(55, 70, 18, 30, 3), Yellow, 4);
            t.Solid(Box(34, 96, 60, 22, 7), Violet, 6);
            t.Solid(Svg("M28 12H100Q105 12 104 18C102 58 90 84 64 84C38 84 26 58 24 18Q23 12 28 12Z"), Yellow, 8);
            t.Solid(Star(64, 44, 20, 10, 5, 4), Tones.White, 4, 2.5f);
        }),
        new("map", t =>
        {
            t.Solid(Soft(Svg("M10 38L46 24V104L10 116Z"), 5), Leaf, 6);
            t.Solid(Soft(Svg("M118 38L82 24V104L118 116Z"), 5), Leaf, 6);
            t.Solid(Soft(Svg("M46 24L82 24V104L46 104Z"), 2), Cream, 6);
            t.Shade(Line("M24 92Q34 82 44 88", 6), SKColors.White);
            t.Shade(Line("M54 86L60 80", 6), Rgb(0xFF8A3D));
            t.Solid(Svg("M72 84C52 60 46 50 46 38A26 26 0 0 1 98 38C98 50 92 60 72 84Z"), Coral, 6);
            t.Flat(Circle(72, 37, 9.5f), SKColors.White);
        }),
        new("shop", t =>
        {
            t.Solid(Box(18, 50, 92, 66, 8), Cream, 7);
            t.Inset(Box(28, 72, 32, 28, 5), Sky, 4);
            t.Solid(Box(70, 68, 28, 48, 5), Brown, 5);
            for (int i = 0; i < 5; i++)
            {
                float x = 8 + i * 22.4f;
                t.Solid(Svg($"M{x + 2 - (i - 2) * -2} 18H{x + 20.4f - (i - 2) * -2}L{x + 22.4f} 52A11.200 11.200 0 0 1 {x} 52Z"),
                    i % 2 == 0 ? Coral : Tones.White, 5, 2);
            }
        }),
        new("character", t =>
        {
            t.Solid(Circle(30, 32, 19), Orange, 4);
            t.Solid(Circle(98, 32, 19), Orange, 4);
            t.Inset(Circle(31, 34, 10), Brown, 2);
            t.Inset(Circle(97, 34, 10), Brown, 2);
            t.Solid(Svg("M64 18C96 18 116 42 116 70C116 100 92 116 64 116S12 100 12 70C12 42 32 18 64 18Z"), Orange, 9);
            t.Shade(Oval(64, 86, 29, 21), Rgb(0xFFF1D6));
            t.Flat(Oval(40, 62, 8.5f, 11), Toy.Ink);
            t.Flat(Oval(88, 62, 8.5f, 11), Toy.Ink);
            t.Shine(Circle(37, 57, 3.5f), 1);
            t.Shine(Circle(85, 57, 3.5f), 1);
            t.Shade(Oval(64, 76, 9, 6.5f), Toy.Ink);
            t.Shade(Line("M53 90Q64 100 75 90", 4.5f), Toy.Ink);
            t.Shade(Oval(24, 82, 8, 5), Rgb(0xFF6A4A));
            t.Shade(Oval(104, 82, 8, 5), Rgb(0xFF6A4A));
        }),
        new("menu", t =>
            t.Solid(Box(22, 26, 84, 18, 9), Tones.White, 4).Solid(Box(22, 56, 84, 18, 9), Tones.White, 4)
                .Solid(Box(22, 86, 84, 18, 9), Tones.White, 4)),
        new("book", t =>
        {
            t.Solid(Box(14, 16, 96, 98, 12, -4), Berry, 8);
            t.Solid(Box(26, 94, 84, 16, 5, -4), Cream, 4, 3);
            t.Shade(Turn(Box(24, 22, 7, 66, 3), -4), Rgb(0x8A2468));
            t.Solid(Circle(70, 46, 17), Tones.White, 4, 3).Solid(Circle(52, 54, 13), Tones.White, 4, 3).Solid(Circle(88, 52, 13), Tones.White, 4, 3);
            t.Solid(Turn(Box(52, 56, 38, 22, 5), -4), Tones.White, 4, 3);
        }),
        new("basket", t =>
        {
            t.Solid(Line("M28 58C30 2 98 2 100 58", 12), Brown, 4);
            t.Solid(Circle(44, 48, 16), Coral, 5).Solid(Circle(84, 48, 15), Leaf, 5).Solid(Circle(64, 42, 16), Yellow, 5);
            t.Solid(Soft(Svg("M12 60H116L102 112Q100 118 92 118H36Q28 118 26 112Z"), 5), Orange, 8);
            t.Shade(Line("M22 78H106M28 96H100M46 66V112M64 66V114M82 66V112", 4.5f), Rgb(0xC9551C));
            t.Solid(Box(6, 52, 116, 18, 8), Brown, 5);
        }),
        new("home", t =>
        {
            t.Solid(Box(84, 18, 18, 40, 4), Brown, 4);
            t.Solid(Box(22, 48, 84, 68, 9), Cream, 8);
            t.Solid(Svg("M54 116V86A10 10 0 0 1 74 86V116Z"), Orange, 5);
            t.Inset(Box(31, 70, 16, 17, 4), Sky, 3);
            t.Inset(Box(81, 70, 16, 17, 4), Sky, 3);
            t.Solid(Soft(Svg("M64 8L122 60L112 70H16L6 60Z"), 9), Coral, 8);
        }),
        new("cards", t =>
        {
            t.Solid(Box(22, 20, 56, 82, 10, -16), Sky, 5);
            t.Solid(Box(48, 22, 60, 88, 11, 9), Cream, 7);
            t.Solid(Turn(Heart(78, 64, 20), 9, 78, 66), Coral, 4);
        }),

        // people and rules
        new("settings", t =>
        {
            var gear = Circle(64, 62, 40);
            for (int i = 0; i < 8; i++) gear = Union(gear, Turn(Box(52, 8, 24, 28, 6), i * 45, 64, 62));
            t.Solid(Minus(gear, Circle(64, 61, 16)), Tones.White, 8);
        }),
        new("sound", t =>
        {
            t.Solid(Soft(Svg("M12 44H34L66 16V108L34 82H12Z"), 8), Tones.White, 7);
            t.Flat(Line("M82 46Q92 62 82 78M98 32Q116 62 98 92", 10), SKColors.White);
        }),
        new("music", t =>
        {
            t.Solid(Union(Soft(Svg("M40 24L106 10V34L40 48Z"), 4), Box(38, 28, 13, 70, 5), Box(93, 16, 13, 70, 5)), Tones.White, 5);
            t.Solid(Oval(36, 98, 20, 15, -18), Tones.White, 6);
            t.Solid(Oval(91, 86, 20, 15, -18), Tones.White, 6);
        }),
        new("pot", t => t.Solid(Union(Box(0, 54, 30, 18, 9), Box(98, 54, 30, 18, 9)), Brown, 5)
            .Solid(Soft(Svg("M17 44H111V92Q111 120 84 120H44Q17 120 17 92Z"), 4), Teal, 10).Solid(Box(10, 34, 108, 18, 9), Cream, 5)),
        new("lock", t =>
        {
            t.Solid(Line("M38 60V42A26 26 0 0 1 90 42V60", 15), Grey, 5);
            t.Solid(Box(18, 52, 92, 64, 16), Yellow, 9);
            t.Flat(Circle(64, 77, 8.5f), Toy.Ink);
            t.Flat(Soft(Svg("M60 78H68L71 98H57Z"), 2), Toy.Ink);
        }),
        new("clock", t =>
        {
            t.Solid(Circle(64, 62, 52), Sky, 9);
            t.Inset(Circle(64, 61, 38), Tones.White with { Dark = Rgb(0xF4F0FF), Deep = Rgb(0x9A93C0) }, 4);
            t.Shade(Line("M64 38V62L80 72", 8), Toy.Ink);
        }),
        new("crown", t =>
        {
            t.Solid(Plump("M18 44L42 64L64 28L86 64L110 44L101 100H27Z", 7), Yellow, 9);
            t.Solid(Circle(14, 36, 10), Coral, 3);
            t.Solid(Circle(114, 36, 10), Coral, 3);
            t.Solid(Circle(64, 18, 11), Coral, 3);
            t.Solid(Plump("M64 72L74 82L64 92L54 82Z", 4), Sky, 4, 2.5f);
        }),
        new("star", t =>
        {
            t.Solid(Plump(Star(64, 67, 47, 24, 5), 11), Yellow, 9);
            t.Shine(Oval(47, 50, 10, 5, -38), 0.9f);
        }),
        new("heart", t =>
        {
            t.Solid(Heart(64, 64, 52), Coral, 10);
            t.Shine(Oval(36, 42, 12, 7, -38), 0.85f);
        }),
        new("bolt", t => t.Solid(Plump("M70 16L28 66H58L50 108L100 54H68Z", 7), Yellow, 8)),
        // plain signs, white on coloured buttons
        new("close", t => t.Solid(Line("M34 32L94 92M94 32L34 92", 24), Tones.White, 6)),
        new("back", t => t.Solid(Plump("M22 62L56 28V52H100V72H56V96Z", 10), Tones.White, 7)),
        new("first", t => t.Solid(Box(16, 30, 14, 64, 5), Tones.White, 5).Solid(Plump("M40 62L74 28V52H108V72H74V96Z", 10), Tones.White, 7)),
        new("check", t => t.Solid(Line("M24 66L52 92L104 34", 24), Tones.White, 6)),
        new("plus", t => t.Solid(Line("M64 24V100M26 62H102", 26), Tones.White, 6)),
        new("refresh", t =>
        {
            t.Solid(Line("M30 70A35 35 0 0 1 92 42", 17), Tones.White, 5);
            t.Solid(Line("M98 58A35 35 0 0 1 36 86", 17), Tones.White, 5);
            t.Solid(Plump("M106 18V58L68 48Z", 6), Tones.White, 5);
            t.Solid(Plump("M22 110V70L60 80Z", 6), Tones.White, 5);
        }),
        new("arrow", t => t.Solid(Plump("M64 22L100 58H76V102H52V58H28Z", 10), Leaf, 8)),
        new("pause", t => { t.Solid(Box(28, 20, 28, 84, 11), Tones.White, 7); t.Solid(Box(72, 20, 28, 84, 11), Tones.White, 7); }),
        new("play", t => t.Solid(Plump("M42 28L98 62L42 96Z", 15), Tones.White, 8)),
        new("pencil", t =>
        {
            t.Solid(Turn(Plump("M50 92H78L64 118Z", 3), 40), Cream, 4);
            t.Flat(Turn(Svg("M58 108H70L64 119Z"), 40), Toy.Ink);
            t.Solid(Turn(Box(47, 24, 34, 72, 3), 40), Tones.White, 6);
            t.Solid(Turn(Box(47, 6, 34, 24, 8), 40), Coral, 5);
        }),
        new("info", t => { t.Solid(Circle(64, 26, 14), Tones.White, 5); t.Solid(Box(51, 48, 26, 62, 11), Tones.White, 6); }),
    ];

    static void CoinAt(Toy t, float x, float y, float r, bool star = true)
    {
        t.Solid(Circle(x, y, r), Yellow, r * 0.16f);
        t.Inset(Circle(x, y - r * 0.04f, r * 0.74f), Yellow with { Dark = Rgb(0xF09A1C), Base = Rgb(0xFFB52E), Deep = Rgb(0xB05A0C) }, r * 0.1f);
        if (star) t.Solid(Star(x, y - r * 0.02f, r * 0.56f, r * 0.3f, 5, r * 0.12f), Yellow with { Base = Rgb(0xFFD95C), Deep = Rgb(0xB8620E) },
            r * 0.09f, r * 0.05f);
        t.Shine(Turn(Oval(x - r * 0.62f, y - r * 0.58f, r * 0.2f, r * 0.085f), -45, x - r * 0.62f, y - r * 0.58f), 0.95f);
    }

    static SKColor Rgb(uint c) => Tone.Rgb(c);

    static readonly Tone Ink2 = new(0x8A7FB8, 0x5A4E86, 0x3C3163, 0x2B2440);

    static SKPath Heart(float x, float y, float r)
    {
        var p = Svg("M0 0.92C-0.62 0.5 -1.04 0.1 -1 -0.36C-0.96 -0.8 -0.28 -1.06 0 -0.5C0.28 -1.06 0.96 -0.8 1 -0.36C1.04 0.1 0.62 0.5 0 0.92Z");
        p.Transform(SKMatrix.CreateScaleTranslation(r, r, x, y));
        return p;
    }
}
