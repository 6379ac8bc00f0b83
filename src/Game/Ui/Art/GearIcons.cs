/*
 * Draws the gear of a run as stacks of shapes on a Toy, and lists each drawing in a table under
 * the name its sprite will carry. Shapes added later lie over earlier ones, so the order of calls
 * is part of the picture. No entry has a frame, so IconArt fits the finished drawing to its field,
 * and coordinates may go below 0 or above 128. Tilted things are written upright and every tilted
 * part goes through the same local turn. Most helmets start from Shell, and some add Visor.
 */
using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;
using static LarderLane.IconWords;

namespace LarderLane;

/// <summary>What helps in a run: power-ups, vehicles and the helmet in its six looks.</summary>
public static class GearIcons
{
    /// <summary>
    /// The string becomes the sprite's name and the method can be called anything, so renaming a
    /// method is harmless while changing a string changes the sprite.
    /// </summary>
    public static readonly IconArt[] All =
    [
        new("Magnet", Magnet), new("Jetpack", Jetpack), new("SuperShoes", SuperShoes), new("ScoreMultiplier", ScoreMultiplier),
        new("DoubleCoins", DoubleCoins),
        new("HeadStart", HeadStart), new("ScoreBooster", ScoreBooster), new("CoinsToBag", CoinsToBag), new("PogoStick", PogoStick),
        new("Raft", Raft),
        new("HelmetNormal", HelmetNormal), new("HelmetBouncer", HelmetBouncer), new("HelmetSnow", HelmetSnow),
        new("HelmetPalmBeach", HelmetPalmBeach), new("HelmetMonster", HelmetMonster), new("HelmetLegionary", HelmetLegionary),
    ];

    /// <summary>
    /// The arms are 34 wide and the silver tips 40, so a tip stands out 3 on both sides. Gleam and
    /// coin are not passed through Lean, so their numbers are final positions.
    /// </summary>
    static void Magnet(Toy t)
    {
        SKPath Lean(SKPath p) => Turn(p, 36);
        t.Solid(Lean(Svg("M10 32H44V70A20 20 0 0 0 84 70V32H118V70A54 54 0 0 1 10 70Z")), Coral, 10);
        t.Solid(Lean(Box(7, 20, 40, 30, 6)), Silver, 7).Solid(Lean(Box(81, 20, 40, 30, 6)), Silver, 7);
        t.Gleam(19, 52, 5, 13, 14);
        t.Coin(94, 20, 23);
    }

    /// <summary>
    /// The tanks come in a second loop because the bridge between them, x 42 to 86, must lie under
    /// their inner sides, which reach 58 and 70. The flames come first so that the nozzles cover
    /// their upper ends.
    /// </summary>
    static void Jetpack(Toy t)
    {
        foreach (int x in (int[])[34, 94])
        {
            t.Solid(At("M-17 0C-22 20 -10 30 0 46C10 30 22 20 17 0Z", x, 92), Orange, 0);
            t.Shade(At("M-9 0C-11 12 -5 18 0 28C5 18 11 12 9 0Z", x, 92), Rgb(0xFFE680));
        }
        t.Solid(Box(42, 36, 44, 44, 8), Iron, 5);
        t.Solid(Line("M50 34Q64 22 78 34", 8), Yellow, 3);
        foreach (int x in (int[])[34, 94])
        {
            t.Solid(Soft(At("M-14 -10H14L20 10H-20Z", x, 88), 4), Silver, 5);
            t.Solid(At("M-24 76V30C-24 10 -12 -2 0 -4C12 -2 24 10 24 30V76Q0 88 -24 76Z", x, 6), Sky, 9);
            t.Solid(At("M-24 28C-22 10 -12 -2 0 -4C12 -2 22 10 24 28Q0 36 -24 28Z", x, 6), Coral, 5);
            t.Shade(At("M-24 50Q0 58 24 50V60Q0 68 -24 60Z", x, 6), SKColors.White);
            t.Gleam(x - 11, 22, 3.5f, 8, 24);
        }
        t.Solid(Circle(64, 58, 14), Yellow, 4).Solid(Star(64, 57, 9, 4.5f, 5, 2), Tones.White, 2, 1.5f);
    }

    /// <summary>
    /// The wing comes first so the shoe hides its root. The upper ends at y 101 and the sole starts
    /// at 98, and this overlap keeps the joint closed.
    /// </summary>
    static void SuperShoes(Toy t)
    {
        t.Solid(WingAt(34, 54, 0.95f, 24), Tones.White, 6);
        t.Solid(Svg("M8 98H120Q124 120 104 120H24Q8 120 8 98Z"), Yellow, 8);
        t.Solid(Svg("M16 38Q32 46 48 32Q58 58 82 66C108 74 120 80 119 101H10C8 76 10 54 16 38Z"), Teal, 7);
        t.Shade(Svg("M10.500 88C26 80 44 88 52 101H10Z"), Teal.Dark);
        t.Solid(Line("M52 64L64 52M64 72L76 60M78 77L88 67", 6.5f), Tones.White, 0, 2);
        t.Solid(Star(32, 74, 14, 7, 5, 3), Yellow, 3, 2.5f);
        t.Gleam(104, 84, 8, 4, 28);
    }

    /// <summary>
    /// Letters knows just the characters in its own table, so another factor than x2 needs its
    /// digit there first.
    /// </summary>
    static void ScoreMultiplier(Toy t)
    {
        t.Solid(Plump(Star(64, 66, 54, 33, 5), 10), Berry, 10);
        t.Solid(Letters("x2", 64, 68, 38, 4.6f), Tones.White, 3, 3);
        t.Gleam(44, 42, 9, 4, -40);
    }

    static void DoubleCoins(Toy t)
    {
        t.Coin(88, 40, 38).Coin(44, 52, 44);
        t.Solid(Letters("x2", 82, 98, 38, 4.8f), Tones.White, 3, 3);
    }

    /// <summary>
    /// The rocket is written pointing up, with its tip at y -14, and Fly tilts it part by part. A
    /// new part left out of Fly would stand upright beside the tilted hull. Flame and fins precede
    /// the hull, which covers their inner ends.
    /// </summary>
    static void HeadStart(Toy t)
    {
        SKPath Fly(SKPath p) => Turn(p, 45);
        t.Solid(Fly(At("M-18 0C-26 18 -8 28 0 50C8 28 26 18 18 0Z", 64, 96)), Orange, 0)
            .Shade(Fly(At("M-9 0C-12 14 -4 18 0 30C4 18 12 14 9 0Z", 64, 96)), Rgb(0xFFE680));
        t.Solid(Fly(Svg("M42 62L14 88Q14 104 22 108L46 96Z")), Coral, 6).Solid(Fly(Svg("M86 62L114 88Q114 104 106 108L82 96Z")), Coral, 6);
        t.Solid(Fly(Svg("M64 -14C90 8 96 50 84 98H44C32 50 38 8 64 -14Z")), Tones.White, 9);
        t.Solid(Fly(Svg("M64 -14C76 -4 84 10 87 26Q64 34 41 26C44 10 52 -4 64 -14Z")), Coral, 5);
        t.Solid(Fly(Circle(64, 52, 16)), Yellow, 4).Inset(Fly(Circle(64, 52, 10)), Sky, 3);
    }

    static void ScoreBooster(Toy t)
    {
        t.Solid(Plump(Star(52, 74, 46, 24, 5), 9), Yellow, 9);
        t.Gleam(38, 56, 9, 4.5f, -38);
        t.Solid(Plump("M92 10L118 40H104V84H80V40H66Z", 8), Leaf, 8);
    }

    /// <summary>
    /// The coins float above the bag: the lowest edge is y 33, and the frill starts near 36. The
    /// frill's points say 34, but Smooth bends towards its points without touching them.
    /// </summary>
    static void CoinsToBag(Toy t)
    {
        t.Coin(26, 12, 21).Coin(102, 12, 21).Coin(64, 0, 26);
        t.Solid(Svg("M30 60H98C118 74 126 96 118 112Q112 124 98 124H30Q16 124 10 112C2 96 10 74 30 60Z"), Orange, 10);
        t.Solid(Smooth((26, 62), (8, 40), (28, 34), (46, 42), (64, 34), (82, 42), (100, 34), (120, 40), (102, 62)), Orange, 6);
        t.Solid(Box(24, 54, 80, 13, 6), Cream, 4).Solid(Line("M92 62Q108 68 104 82", 6), Cream, 2, 2);
        t.Solid(Soft(Svg("M54 74H74V90H88L64 116L40 90H54Z"), 5), Yellow, 6);
    }

    static void PogoStick(Toy t)
    {
        SKPath Lean(SKPath p) => Turn(p, 24);
        t.Solid(Lean(Box(54, 60, 20, 50, 5)), Iron, 4);
        // Three coils of height 14 touch at y 64, 78 and 92 and end at 106. The foot starts at 104
        // and the step drawn later reaches down to 68, so both ends of the spring are hidden.
        for (int i = 0; i < 3; i++) t.Solid(Lean(Box(32, 64 + i * 14, 64, 14, 7, -7)), Silver, 5, 2.5f);
        t.Solid(Lean(Box(38, 104, 52, 22, 10)), Coral, 7);
        t.Solid(Lean(Box(48, 2, 32, 56, 9)), Leaf, 7).Solid(Lean(Star(64, 28, 12, 6, 5, 2)), Yellow, 2, 2);
        t.Solid(Lean(Box(8, 48, 112, 20, 9)), Yellow, 7);
        t.Solid(Lean(Box(20, -10, 88, 19, 8)), Iron, 4).Solid(Lean(Box(2, -14, 40, 27, 12)), Coral, 7).Solid(Lean(Box(86, -14, 40, 27, 12)), Coral, 7);
    }

    /// <summary>
    /// Built from the back: mast, sail, flag, deck, logs, water. The mast runs down to y 82 so that
    /// the deck covers its foot.
    /// </summary>
    static void Raft(Toy t)
    {
        t.Solid(Box(57, -14, 12, 96, 5), Wood, 3);
        t.Solid(Svg("M70 -6C104 -2 116 24 112 56Q92 46 70 54Z"), Cream, 7).Solid(Star(89, 27, 15, 7.5f, 5, 3), Coral, 3, 2);
        t.Solid(Soft(Svg("M56 -14L22 -3L56 10Z"), 3), Coral, 3);
        t.Solid(Soft(Svg("M12 56H116L126 82H2Z"), 7), Wood, 5).Shade(Line("M32 60L25 76M64 60V76M96 60L103 76", 4), Wood.Dark);
        // Logs stand 32 apart but are 36 wide, so neighbours overlap by 4 and leave no gap.
        for (int i = 0; i < 4; i++) t.Cut(16 + i * 32, 88, 18, 18, Wood, Bun).Shade(Circle(16 + i * 32, 86, 4), Wood.Dark);
        // The first ten points make the waves by switching between high and low, and the last four
        // lead back below them. Smooth closes the loop, so the order must go once around.
        t.Solid(Smooth((-10, 106), (4, 96), (20, 106), (36, 96), (52, 106), (68, 96), (84, 106), (100, 96), (116, 106), (130, 94), (142, 110),
            (126, 126), (2, 126), (-14, 116)), Sky, 6);
        t.Shine(Line("M16 114H36M68 116H96", 4), 0.7f);
    }

    // ---- helmets

    const string shell = "M10 70C10 30 36 10 66 10C98 10 118 36 118 66V94Q118 104 108 104H38Q10 106 10 70Z";
    /// <summary>
    /// The constant is parsed anew on each call. HelmetPalmBeach parses the same text to clip its
    /// print, so a change to the outline moves both together.
    /// </summary>
    static void Shell(Toy t, Tone tone) => t.Solid(Svg(shell), tone, 10);

    /// <summary>
    /// Frame, glass and shine have fixed places that suit the shell, facing right. Call it after
    /// Shell and after any print, which it should cover.
    /// </summary>
    static void Visor(Toy t, Tone frame, Tone glass)
    {
        t.Solid(Svg("M52 42H108Q122 44 122 60V74Q122 86 110 86H62Q42 86 42 64Q42 44 52 42Z"), frame, 6);
        t.Solid(Svg("M58 49H108Q116 50 116 60V71Q116 79 108 79H66Q50 79 50 64Q50 50 58 49Z"), glass, 4, 2);
        t.Shine(Svg("M64 53H84L74 70H62Q56 64 58 56Z"), 0.4f);
    }

    static void HelmetNormal(Toy t)
    {
        Shell(t, Orange);
        t.Shade(Svg("M48 14Q64 9 80 13L74 34Q62 32 54 34Z"), SKColors.White);
        Visor(t, Tones.White, Iron);
        t.Gleam(28, 42, 5, 13, 38);
    }

    /// <summary>
    /// Springs and balls are drawn before the shell, which hides the lowest coils.
    /// </summary>
    static void HelmetBouncer(Toy t)
    {
        foreach (int side in (int[])[-1, 1])
        {
            // The box is 24 wide, so its middle lies at 64 + side * (26 + 4i). The coils climb by
            // 9 and lean outwards to 34, and the ball follows at 42.
            for (int i = 0; i < 3; i++) t.Solid(Box(52 + side * (26 + i * 4), 6 - i * 9, 24, 9, 4.5f, side * 24), Silver, 3);
            // The gleam stays 5 left of the ball's middle for both sides. Mirroring it with side
            // would light one ball from the right.
            t.Solid(Circle(64 + side * 42, -24, 16), Yellow, 6).Gleam(59 + side * 42, -30, 4, 2.5f);
        }
        Shell(t, Violet);
        t.Solid(Svg("M52 11Q66 8 80 11V92H52Z"), Yellow, 0, 2.5f);
        t.Solid(Box(4, 90, 120, 20, 10), Yellow, 6);
        Visor(t, Tones.White, Iron);
        t.Gleam(26, 44, 5, 13, 38);
    }

    /// <summary>
    /// The goggles have a notch for the nose, so this helmet draws its own pair in place of Visor.
    /// The strap comes first and its end disappears under their frame.
    /// </summary>
    static void HelmetSnow(Toy t)
    {
        Shell(t, Sky);
        t.Solid(Smooth((6, 54), (20, 22), (44, 4), (70, 0), (98, 8), (116, 30), (122, 50), (110, 54), (100, 38), (88, 46), (74, 32), (58, 46),
            (46, 34), (32, 58), (22, 48), (14, 68)), Tones.White, 6);
        t.Solid(Circle(62, -4, 16), Coral, 5).Gleam(57, -10, 4, 2.5f);
        t.Solid(Box(4, 52, 60, 18, 5), Coral, 4);
        t.Solid(Svg("M50 42H108Q124 44 124 62V72Q124 88 108 88Q96 88 92 80Q84 80 80 88H62Q42 88 42 64Q42 44 50 42Z"), Tones.White, 6);
        t.Solid(Svg("M58 49H106Q117 51 117 62V70Q117 80 108 80Q98 80 94 72H78Q74 80 66 80Q50 80 50 64Q50 50 58 49Z"), Orange, 4, 2);
        t.Shine(Svg("M64 53H82L74 66H62Q56 62 58 56Z"), 0.55f);
        t.Solid(Box(2, 92, 124, 20, 10), Tones.White, 7);
    }

    static void HelmetPalmBeach(Toy t)
    {
        // Deep is not listed, so it stays that of Berry.
        Shell(t, Berry with { Light = Rgb(0xFFC0E0), Base = Rgb(0xFF78B4), Dark = Rgb(0xDB4A92) });
        t.Shade(Circle(44, 52, 27), Rgb(0xFFDC5C)).Shade(Line("M14 66H44M18 76H50", 4), Rgb(0xFF78B4));
        t.Shade(Line("M34 98Q28 74 39 48", 7), Violet.Deep);
        using var inside = Svg(shell);
        // Fronds fan out from the top of the trunk and reach about 27 units, close to the shell's
        // left edge, so each is cut to the shell. Within disposes the frond but leaves inside
        // alone, which is why one outline serves all six.
        foreach (int d in (int[])[-118, -72, -28, 18, 62, 104])
            t.Shade(Within(At("M0 3C-8 -3 -7 -15 3 -24C6 -15 7 -3 0 3Z", 39, 48, 1.1f, d), inside), Violet.Deep);
        Visor(t, Tones.White, Teal);
        t.Solid(Scallop(92, 24, 14, 14, 5, 0.2f), Coral, 4, 2.5f).Solid(Circle(92, 23, 4.5f), Yellow, 1, 0);
    }

    /// <summary>
    /// Spikes come before the shell, which hides their bases. Teeth come after the dark mouth, with
    /// the two pointed ones rising from its lower edge.
    /// </summary>
    static void HelmetMonster(Toy t)
    {
        foreach (var (x, y, d, k) in ((float, float, float, float)[])[(8, 52, -64, 0.8f), (22, 24, -42, 1), (46, 8, -16, 1.15f), (76, 6, 10, 1.1f),
            (102, 20, 34, 0.9f)])
            t.Solid(At(Soft(Svg("M-17 12L0 -24L17 12Z"), 4), x, y, k, d), Orange, 5);
        Shell(t, Teal);
        t.Shade(Oval(28, 56, 7, 6), Teal.Dark).Shade(Oval(24, 78, 5, 4), Teal.Dark).Shade(Oval(40, 36, 4, 4), Teal.Dark);
        // Pupil and glint are sized from r, so the smaller eye stays in proportion. The pupils'
        // shift of 3 to the right is the same for both, which makes them look the same way.
        foreach (var (x, y, r) in ((float, float, float)[])[(66, 46, 20), (104, 48, 15)])
            t.Solid(Circle(x, y, r), Tones.White, 5).Shade(Circle(x + 3, y + 1, r * 0.45f), Toy.Ink).Shine(Circle(x, y - 3, r * 0.16f), 1);
        t.Solid(Line("M46 30L76 34M94 36L116 30", 8), Teal with { Base = Teal.Dark, Light = Teal.Base }, 2, 2);
        t.Solid(Svg("M46 76Q80 70 116 76V84Q114 98 100 98H62Q48 98 46 84Z"), Iron, 0);
        foreach (int x in (int[])[58, 102]) t.Solid(Soft(At("M-9 14L0 -16L9 14Z", x, 84), 3), Tones.White, 3, 2);
        foreach (int x in (int[])[74, 88]) t.Solid(Box(x - 6, 88, 12, 11, 3), Tones.White, 2, 2);
    }

    /// <summary>
    /// Uses neither Shell nor Visor. The brow band from y 52 to 68 comes after dome, neck guard and
    /// cheek piece because it covers the places where they meet.
    /// </summary>
    static void HelmetLegionary(Toy t)
    {
        t.Solid(Svg("M8 62C-12 12 24 -30 72 -24C104 -20 122 0 122 20L98 26C84 4 36 8 34 62Z"), Coral, 8);
        t.Shade(Line("M4 34L28 42M18 6L40 24M44 -14L56 8M74 -18L74 6M102 -6L92 14", 4.5f), Coral.Dark);
        t.Solid(Svg("M56 52H114V88Q110 106 92 108H56Z"), Iron, 0);
        t.Solid(Soft(Svg("M14 58V92L-2 114H46L60 100V58Z"), 6), Yellow, 9);
        t.Solid(Svg("M12 62C12 30 38 12 66 12C94 12 116 30 118 62Z"), Yellow, 5);
        t.Solid(Soft(Svg("M40 58H92L82 76L94 86L84 98L88 112L68 124L44 104Z"), 5), Yellow, 8);
        t.Solid(Box(6, 52, 124, 16, 7), Platinum, 5);
        t.Solid(Star(61, 88, 11, 5.5f, 5, 2), Coral, 2, 2).Gleam(34, 34, 5, 12, 42);
    }
}
