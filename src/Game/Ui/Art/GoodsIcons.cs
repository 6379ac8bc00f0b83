/*
 * Draws materials, keys, finds, prizes and messages as stacks of shapes on a Toy, and lists them
 * in a table that gives each sprite its name. Keys, medals and presents have a shared painter that
 * takes tones and shapes, or a callback for the part that differs. The three gifts also share a
 * frame, so IconArt draws them at one scale, while the other entries are fitted one by one. Later
 * shapes cover earlier ones, which makes the order of calls matter throughout.
 */
using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;
using static LarderLane.IconWords;

namespace LarderLane;

/// <summary>Materials, keys, event finds, prizes and messages.</summary>
public static class GoodsIcons
{
    static readonly Tone Bronze = new(0xF2AE80, 0xCC7444, 0x96482A, 0x54241A);
    /// <summary>
    /// Must stay above All, because field initialisers run from top to bottom and the table copies
    /// this value. Below it, the gifts would get an empty frame and each would be fitted to full
    /// size. The longer side is 132, so with an outline of 3.9 and a drop of 2.34 all three are
    /// scaled by (128 - 7.8 - 2.34) / 132, about 0.89.
    /// </summary>
    static readonly SKRect giftFrame = new(2, -10, 126, 122);

    /// <summary>
    /// Names and methods differ in places: Notice is Megaphone, Loading is Hourglass, AgeCake is
    /// BirthdayCake. The rank entries are lambdas, so a new disc path is built at every drawing.
    /// </summary>
    public static readonly IconArt[] All =
    [
        new("BuildIngredient", Bricks), new("BoxKey", BoxKey), new("EpicKey", EpicKey), new("LegendKey", LegendKey), new("Experience", Experience),
        new("PuzzlePiece", PuzzlePiece), new("SnowGlobe", SnowGlobe), new("Lantern", Lantern), new("Seashell", Seashell),
        new("Rank1", t => Medal(t, "1", Star(64, 78, 56, 44, 12, 10), Yellow, Coral)),
        new("Rank2", t => Medal(t, "2", Scallop(64, 78, 44, 44, 10, 0.09f), Silver, Sky)),
        new("Rank3", t => Medal(t, "3", Circle(64, 78, 46), Bronze, Leaf)),
        new("LevelBadge", LevelBadge), new("GiftSmall", GiftSmall, giftFrame), new("GiftMedium", GiftMedium, giftFrame),
        new("GiftLarge", GiftLarge, giftFrame),
        new("FortuneWheel", FortuneWheel), new("PassTicket", PassTicket), new("Notice", Megaphone), new("FriendGift", FriendGift),
        new("NoNetwork", NoNetwork), new("Loading", Hourglass), new("AgeCake", BirthdayCake),
    ];

    static void Bricks(Toy t)
    {
        Tone brick = Coral with { Light = Rgb(0xFFA884), Base = Rgb(0xEE6A48), Dark = Rgb(0xB63E30) };
        // The two lower bricks start at y 92, where the upper one ends, with a gap of 4 between
        // them.
        foreach (var (x, y) in ((float, float)[])[(4, 92), (66, 92), (35, 64)])
            t.Solid(Box(x, y, 58, 28, 6), brick, 8).Inset(Box(x + 16, y + 6, 26, 8, 4), brick, 2);
        t.Solid(Wobble(66, 64, 26, 7, 6, 0.1f), Silver, 3);
        // The trowel turns around (64, 40), inside its blade, and not around the default point the
        // other drawings use.
        SKPath Lean(SKPath p) => Turn(p, 42, 64, 40);
        t.Solid(Lean(Box(56, -26, 17, 40, 8)), Wood, 5);
        t.Solid(Lean(Box(60, 8, 9, 18, 3)), Iron, 2);
        t.Solid(Lean(Soft(Svg("M40 22H88L64 78Z"), 7)), Silver, 7);
    }

    /// <summary>
    /// Shaft and teeth are united first so that one outline runs around them. The callback comes
    /// last so that the head covers the collar and the top of the shaft. Lean is local, so the
    /// callback has to turn its own shapes by the same 40 degrees.
    /// </summary>
    static void Key(Toy t, Tone tone, Action ring)
    {
        SKPath Lean(SKPath p) => Turn(p, 40);
        t.Solid(Lean(Union(Box(55, 52, 18, 72, 6), Box(66, 84, 28, 14, 4), Box(66, 106, 22, 14, 4))), tone, 6);
        t.Solid(Lean(Box(48, 58, 32, 12, 6)), tone, 4);
        ring();
    }

    static void BoxKey(Toy t) => Key(t, Bronze, () => t.Solid(Turn(Minus(Circle(64, 30, 34), Circle(64, 30, 14)), 40), Bronze, 8));

    static void EpicKey(Toy t) => Key(t, Violet, () =>
    {
        SKPath Bow(float r) => Turn(Union(Circle(64, 14, r), Circle(46, 40, r), Circle(82, 40, r)), 40);
        t.Solid(Bow(22), Violet, 8).Solid(Turn(Circle(64, 31, 19), 40), Yellow, 5).Jewel(89, 39, 12, Berry);
    });

    /// <summary>
    /// The wings are drawn before Key and so lie behind it. The right one is the left one mirrored
    /// at x 64 while still upright, then turned.
    /// </summary>
    static void LegendKey(Toy t)
    {
        t.Solid(Turn(WingAt(44, 44, 0.85f, 24), 40), Tones.White, 5).Solid(Turn(Mirror(WingAt(44, 44, 0.85f, 24)), 40), Tones.White, 5);
        Key(t, Yellow, () =>
        {
            t.Solid(Turn(Soft(Svg("M40 18L34 -18L52 -2L64 -24L76 -2L94 -18L88 18Z"), 4), 40), Yellow, 5);
            // Jewel takes a point and no angle, so its place is already the turned one: (64, 34)
            // turned by 40 degrees around (64, 64) gives about (83, 41).
            t.Solid(Turn(Circle(64, 34, 30), 40), Yellow, 8).Jewel(83, 41, 18, Coral);
        });
    }

    static void Experience(Toy t)
    {
        t.Solid(Plump(Star(64, 66, 54, 32, 5), 10), Sky, 10);
        t.Solid(Letters("XP", 64, 70, 34, 4.6f), Tones.White, 3, 3);
        t.Gleam(44, 42, 9, 4, -40);
    }

    /// <summary>
    /// The right knob and the left socket both sit at y 73, one 10 outside its edge and the other
    /// 10 inside, so pieces would join in a row.
    /// </summary>
    static void PuzzlePiece(Toy t)
    {
        var piece = Union(Box(22, 34, 78, 78, 9), Circle(61, 24, 16), Box(54, 26, 14, 20, 2), Circle(110, 73, 16), Box(92, 66, 20, 14, 2));
        piece = Minus(piece, Union(Circle(32, 73, 15), Box(16, 67, 14, 12, 0)));
        t.Solid(Turn(piece, -10), Violet, 10);
        t.Gleam(36, 48, 9, 4, -30);
    }

    static void SnowGlobe(Toy t)
    {
        t.Solid(Circle(64, 50, 54), Sky with { Base = Rgb(0x9ADCFF), Dark = Rgb(0x4DA8EE) }, 6);
        // The snow is cut to a circle 4 smaller than the globe, which leaves a rim of glass.
        t.Shade(Within(Svg("M0 78Q30 62 64 74T128 74V110H0Z"), Circle(64, 50, 50)), SKColors.White);
        // The tree grows from the bottom up. The lower layer spans y 38 to 78 and the next 22 to
        // 62, so each covers the tip below it.
        foreach (var (y, w) in ((float, float)[])[(62, 26), (46, 21), (32, 15)])
            t.Solid(Soft(Svg($"M64 {y - 24}L{64 + w} {y + 16}H{64 - w}Z"), 4), Leaf, 4, 2.5f);
        t.Solid(Star(64, 14, 9, 4.5f, 5, 1), Yellow, 2, 2);
        foreach (var (x, y) in ((float, float)[])[(30, 40), (96, 34), (40, 22), (90, 60), (24, 62), (84, 14), (104, 52)])
            t.Shade(Circle(x, y, 3.6f), SKColors.White);
        t.Gleam(28, 26, 5, 14, 40);
        t.Solid(Box(22, 92, 84, 16, 7), Yellow, 5).Solid(Soft(Svg("M22 102H106L114 126H14Z"), 6), Coral, 8);
    }

    static void Lantern(Toy t)
    {
        t.Solid(Line("M64 6V-8", 7), Yellow, 2).Solid(Line("M64 112V120", 6), Yellow, 2).Solid(Soft(Svg("M54 116H74L80 136H48Z"), 4), Yellow, 4);
        t.Solid(Oval(64, 58, 68, 50), Coral, 11);
        // A rib is the space between two ovals of equal height, 6 wide at the sides and thinning
        // to nothing at the ends.
        t.Shade(Minus(Oval(64, 56, 46, 49), Oval(64, 56, 40, 49)), Coral.Dark).Shade(Minus(Oval(64, 56, 20, 49), Oval(64, 56, 14, 49)), Coral.Dark);
        t.Solid(Box(32, 0, 64, 17, 7), Yellow, 5).Solid(Box(32, 98, 64, 17, 7), Yellow, 5);
        t.Solid(Circle(64, 57, 27), Yellow, 5, 2.5f).Solid(Star(64, 56, 19, 9.5f, 5, 4), Tones.White, 4, 2.5f);
        t.Gleam(16, 42, 5, 12, 26);
    }

    static void Seashell(Toy t)
    {
        Tone pearl = new(0xFFE6DA, 0xFFA08E, 0xE4607A, 0x9A2A54);
        t.Solid(Soft(Svg("M34 90H94L102 122H26Z"), 7), Orange, 7);
        // Ribs go from the outside in, so the middle one ends on top. At turns each around its
        // foot at (64, 110), up to 57 degrees, and shrinks the outermost to 0.91. The test i % 2
        // == 0 is also right for negative i, since -3 % 2 is -1.
        foreach (int i in (int[])[-3, 3, -2, 2, -1, 1, 0])
            t.Solid(At("M-5 0L-17 -82Q-16 -104 0 -104T17 -82L5 0Z", 64, 110, 1 - Math.Abs(i) * 0.03f, i * 19),
                i % 2 == 0 ? pearl : pearl with { Base = Rgb(0xFFC2AE) }, 5, 2.4f);
        t.Gleam(36, 32, 4, 9, -24);
    }

    /// <summary>
    /// The disc's outline comes from the caller and differs by rank, but all are centred near (64,
    /// 78) so that inset and digit fit. The ribbons cross first and the disc hides their ends.
    /// </summary>
    static void Medal(Toy t, string rank, SKPath disc, Tone metal, Tone ribbon)
    {
        t.Solid(Soft(Svg("M30 -6H62L76 52L52 62Z"), 4), ribbon, 5).Solid(Soft(Svg("M98 -6H66L52 52L76 62Z"), 4), ribbon, 5);
        t.Solid(disc, metal, 9);
        t.Inset(Circle(64, 76, 32), metal, 4);
        t.Solid(Letters(rank, 64, 76, 38, 5), Tones.White, 3, 3);
    }

    static void LevelBadge(Toy t)
    {
        t.Solid(Soft(Svg("M64 2L118 20V66Q114 102 64 126Q14 102 10 66V20Z"), 10), Yellow, 9);
        t.Solid(Soft(Svg("M64 14L107 29V65Q102 94 64 113Q26 94 21 65V29Z"), 8), Sky, 6, 2.5f);
        t.Solid(Star(64, 10, 18, 9, 5, 4), Yellow, 4);
    }

    /// <summary>
    /// x, y, w and h measure the box with its lid, and the bow rises above y. The bow is scaled by
    /// w / 100 and drawn first, so the lid hides its knot. The body starts at 0.2 h and the lid
    /// ends at 0.36 h, which closes the joint.
    /// </summary>
    static void Present(Toy t, float x, float y, float w, float h, Tone box, Tone ribbon)
    {
        float m = x + w / 2, s = w / 100;
        t.Solid(Minus(At(Oval(-22, -10, 21, 14, 24), m, y, s), At(Oval(-21, -10, 9, 5, 24), m, y, s)), ribbon, 4)
            .Solid(Minus(At(Oval(22, -10, 21, 14, -24), m, y, s), At(Oval(21, -10, 9, 5, -24), m, y, s)), ribbon, 4);
        t.Solid(Box(x + w * 0.06f, y + h * 0.2f, w * 0.88f, h * 0.8f, 9), box, 8)
            .Solid(Box(m - w * 0.11f, y + h * 0.2f, w * 0.22f, h * 0.8f, 1), ribbon, 8, 2.5f);
        t.Solid(Box(x, y, w, h * 0.36f, 8), box, 6).Solid(Box(m - w * 0.13f, y, w * 0.26f, h * 0.36f, 2), ribbon, 6, 2.5f);
    }

    /// <summary>
    /// All three gifts are centred on x 64 and end at y 120, so they stand on one floor within the
    /// shared frame. Keep x + w / 2 and y + h when changing a size.
    /// </summary>
    static void GiftSmall(Toy t) => Present(t, 28, 62, 72, 58, Sky, Tones.White);
    static void GiftMedium(Toy t) => Present(t, 14, 42, 100, 78, Coral, Yellow);
    static void GiftLarge(Toy t)
    {
        Present(t, 4, 20, 120, 100, Violet, Yellow);
        t.Solid(Star(64, 18, 20, 10, 5, 4), Yellow, 4).Jewel(64, 86, 15, Berry);
    }

    static void FortuneWheel(Toy t)
    {
        t.Solid(Soft(Svg("M40 100H88L104 134H24Z"), 7), Violet, 7);
        t.Solid(Circle(64, 62, 60), Yellow, 8);
        Tone[] tones = [Coral, Cream, Sky, Cream, Leaf, Cream, Berry, Cream];
        // One wedge spans 45 degrees around (64, 60), so eight turns close the circle. The tones
        // need eight entries, with Cream in every second place so that no two coloured wedges
        // touch.
        for (int i = 0; i < 8; i++) t.Solid(Turn(Svg("M64 60L45.300 14.800A49 49 0 0 1 82.700 14.800Z"), i * 45, 64, 60), tones[i], 0, 1.5f);
        // The extra 22.5 degrees puts the dots on the lines between wedges, at a radius of 54.5,
        // outside the wedges' 49.
        for (int i = 0; i < 8; i++) t.Shade(Turn(Circle(64, 5.500f, 3), i * 45 + 22.5f, 64, 60), SKColors.White);
        t.Solid(Circle(64, 60, 15), Yellow, 5).Solid(Star(64, 59, 9, 4.5f, 5, 2), Tones.White, 2, 1.5f);
        t.Solid(Soft(Svg("M48 -10H80L64 24Z"), 5), Coral, 5);
    }

    static void PassTicket(Toy t)
    {
        SKPath Lean(SKPath p) => Turn(p, -18);
        t.Solid(Lean(Minus(Box(-4, 24, 136, 80, 12), Union(Circle(-4, 64, 12), Circle(132, 64, 12)))), Yellow, 8);
        t.Solid(Lean(Box(14, 36, 74, 54, 7)), Violet, 4);
        t.Seam("M104 18V78", Yellow.Deep, 4);
        t.Solid(Lean(Star(51, 62, 22, 11, 5, 4)), Yellow, 4, 2.5f);
    }

    /// <summary>
    /// Mouth and dark inside come after the cone and cover its open right side.
    /// </summary>
    static void Megaphone(Toy t)
    {
        t.Solid(Soft(Svg("M34 76H58L66 116H46Z"), 6), Iron, 5);
        t.Solid(Svg("M40 42C66 40 86 24 98 8V112C86 96 66 80 40 78Z"), Coral, 9);
        t.Solid(Box(8, 38, 40, 44, 12), Tones.White, 7);
        t.Solid(Oval(98, 60, 14, 54), Cream, 5).Solid(Oval(99, 59, 8, 42), Coral with { Base = Coral.Dark }, 0, 1.5f);
        t.Solid(Line("M120 34L134 26M124 60H140M120 86L134 94", 8), Yellow, 0);
    }

    static void FriendGift(Toy t)
    {
        Present(t, 4, 44, 92, 76, Teal, Yellow);
        t.Solid(HeartAt(92, 46, 36), Coral, 9);
        t.Shade(Circle(82, 40, 4), SKColors.White).Shade(Circle(102, 40, 4), SKColors.White).Shade(Line("M82 52Q92 62 102 52", 4.5f), SKColors.White);
    }

    static void NoNetwork(Toy t)
    {
        t.Solid(Line("M8 44Q64 -8 120 44", 15), Sky, 5).Solid(Line("M28 68Q64 36 100 68", 15), Sky, 5).Solid(Circle(64, 92, 13), Sky, 5);
        t.Solid(Circle(100, 92, 28), Coral, 7).Solid(Line("M90 81L110 101M110 81L90 101", 8), Tones.White, 2, 2);
    }

    /// <summary>
    /// The caps come after the glass and the sand, and hide the straight ends of the glass at y 14
    /// and 114.
    /// </summary>
    static void Hourglass(Toy t)
    {
        t.Solid(Svg("M26 14H102C102 44 74 50 74 64S102 84 102 114H26C26 84 54 78 54 64S26 44 26 14Z"),
            Sky with { Light = SKColors.White, Base = Rgb(0xC8ECFF), Dark = Rgb(0x7CC0EE) }, 5);
        t.Solid(Svg("M36 34Q64 42 92 34Q86 48 68 58H60Q42 48 36 34Z"), Yellow, 0, 0).Solid(Svg("M36 110Q42 92 64 88T92 110Z"), Yellow, 0, 0)
            .Shade(Line("M64 56V92", 4.500f), Yellow.Base);
        t.Solid(Box(14, 2, 100, 20, 9), Coral, 7).Solid(Box(14, 106, 100, 20, 9), Coral, 7);
        t.Gleam(38, 28, 3, 7, -10);
    }

    /// <summary>
    /// Built from the plate upwards. Each layer's icing starts above its cake, at 56 over 66 and 28
    /// over 34, so it covers the upper edge.
    /// </summary>
    static void BirthdayCake(Toy t)
    {
        t.Plate(Sky, 112, 64, 16);
        t.Solid(Box(8, 66, 112, 48, 12), Berry, 8).Solid(Drips(6, 122, 56, 72, 14, 6, 18, 8, 14), Tones.White, 5);
        t.Solid(Box(26, 34, 76, 34, 10), Dough, 6).Solid(Drips(24, 104, 28, 40, 10, 5, 12), Tones.White, 4);
        t.Solid(Box(57, 2, 14, 32, 4), Sky, 4).Solid(At("M0 -18C12 -6 10 6 0 6S-12 -6 0 -18Z", 64, -6), Orange, 0)
            .Shade(At("M0 -8C5 -2 5 4 0 4S-5 -2 0 -8Z", 64, -6), Rgb(0xFFE680));
    }
}
