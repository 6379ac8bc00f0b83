/*
 * Draws the icons as layers of flat shapes on a Toy, painted from back to front, so in each method
 * the order of the calls is the stacking order. The list pairs each name with a method that draws
 * it; a bag has one method of its own, while a box gets two entries built from shared parts. Sack
 * and Satchel are common bodies, to which the bags add what lies behind before the call and what
 * lies in front after it. For boxes the tone is more than a colour: Chest, Lid and Clasp compare
 * it to choose planks, crown, wings and lock.
 */
using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;
using static LarderLane.IconWords;

namespace LarderLane;

/// <summary>Ten card bags that grow in value, and five treasure boxes, closed and open.</summary>
public static class TreasureIcons
{
    /// <summary>
    /// Each tone runs from its lightest colour to its darkest.
    /// </summary>
    static readonly Tone
        Kraft = new(0xF8D6A4, 0xE6B47A, 0xB98048, 0x70441E),
        Leather = new(0xDE9A5E, 0xB46A38, 0x844426, 0x4A2216),
        Navy = new(0x8094F0, 0x4658BE, 0x2C3890, 0x181E58);

    /// <summary>
    /// Static fields are set in the order they are written, and the list below reads this frame
    /// while it is built, so it must stay above. It is 136 units square and begins above zero,
    /// because the open lid reaches y -4 and the crown y -14.
    /// </summary>
    static readonly SKRect boxFrame = new(-4, -15, 132, 121);

    /// <summary>
    /// Holds twenty icons: ten bags, then two for each of the five boxes. The lambda given to a box
    /// draws its treasure, and only the open icon calls it.
    /// </summary>
    public static readonly IconArt[] All =
    [
        new("CardBag1", VelvetPouch), new("CardBag2", StripedPaperBag), new("CardBag3", FoilPack), new("CardBag4", CottonSack),
        new("CardBag5", CanvasTote),
        new("CardBag6", LeatherSatchel), new("CardBag7", PaperPouch), new("CardBag8", Handbag), new("CardBag9", NavySatchel),
        new("CardBag10", JewelledSatchel),
        .. TreasureBox("Wood", Wood, Grey, t => t.Card(64, 30, Leaf, 6, 0.9f).Coin(34, 54, 17).Coin(94, 54, 17).Coin(64, 52, 19)),
        .. TreasureBox("Blue", Sky, Silver, t => t.Card(44, 34, Leaf, -16).Card(84, 34, Orange, 16).Card(64, 30, Sky).Coin(30, 60, 15).Coin(98, 60, 15)),
        .. TreasureBox("Purple", Violet, Yellow,
            t => t.Jewel(40, 32, 19, Teal).Jewel(88, 32, 19, Leaf).Coin(28, 56, 15).Coin(100, 56, 15).Jewel(64, 34, 25, Berry)),
        .. TreasureBox("Gold", Yellow, Platinum,
            t => t.Card(36, 36, Teal, -22).Card(92, 36, Violet, 22).Card(64, 26, Coral).Jewel(46, 54, 15, Sky).Jewel(82, 54, 15, Berry)),
        .. TreasureBox("Legend", Coral, Yellow, t => t.Jewel(30, 52, 15, Violet).Jewel(98, 52, 15, Teal).Solid(Plump(Star(64, 34, 30, 16, 5), 7), Yellow, 7)),
    ];

    static void PaperPouch(Toy t)
    {
        t.Card(66, 30, Leaf, 6);
        // The body covers the card's lower part. It widens from 84 units at the top to 96 at the
        // bottom.
        t.Solid(Soft(Svg("M22 36H106L112 118H16Z"), 8), Kraft, 8);
        t.Shade(Line("M28 62L24 106M100 62L104 106", 3), Kraft.Dark);
        t.Solid(Soft(Svg("M20 32H108L106 56L64 66L22 56Z"), 5), Kraft, 5);
        t.Solid(Circle(64, 62, 15), Coral, 4).Shade(HeartAt(64, 62, 8), SKColors.White);
    }

    static void StripedPaperBag(Toy t)
    {
        t.Card(48, 28, Sky, -10).Card(80, 28, Yellow, 10);
        var bag = Svg("M18 42L26 34L34 42L42 34L50 42L58 34L66 42L74 34L82 42L90 34L98 42L106 34L112 42L108 112Q108 120 100 120H30Q22 120 22 112Z");
        // The path is used again below to cut the stripes, so a copy is painted here.
        t.Solid(Copy(bag), Tones.White, 8);
        // Stripes 12 wide with gaps of 12 start at y 30, above the teeth, and are trimmed to the
        // bag's zigzag edge.
        foreach (int x in (int[])[24, 48, 72, 96]) t.Shade(Within(Box(x, 30, 12, 84, 0), bag), Teal.Base);
        t.Solid(Box(34, 62, 60, 36, 9), Cream, 5).Solid(Star(64, 79, 14, 7, 5, 3), Orange, 3, 2);
    }

    static void FoilPack(Toy t)
    {
        t.Solid(Svg("M20 14H108V116H20Z"), Sky, 0);
        t.Solid(Svg("M24 24Q14 64 24 106H104Q114 64 104 24Z"), Sky, 8);
        t.Solid(Box(18, 8, 92, 20, 4), Silver, 5).Solid(Box(18, 102, 92, 20, 4), Silver, 5);
        // Nine creases stand 9.5 apart, from x 26 to 102, in the upper band and the lower one
        // alike.
        for (int i = 0; i < 9; i++) t.Shade(Line($"M{26 + i * 9.5f} 13V21M{26 + i * 9.5f} 107V115", 3), Silver.Dark);
        // The rays reach 90 from the middle, far past the pack, so they are cut to its front; the
        // alpha lets the blue show through.
        using (var front = Svg("M24 30Q14 64 24 98H104Q114 64 104 30Z"))
            t.Shade(Within(Star(66, 64, 90, 26, 9, 0, 12), front), Sky.Light.WithAlpha(150));
        t.Shine(Svg("M30 30H40L28 98H25Q18 64 30 30Z"), 0.5f);
        t.Solid(Circle(64, 64, 31), Coral, 6).Solid(Star(64, 63, 25, 12.5f, 5, 5), Yellow, 5, 2.5f);
    }

    /// <summary>The shape of a tied sack: ruffled top, neck, round belly.</summary>
    internal static void Sack(Toy t, Tone tone, Tone cord)
    {
        // The ruffle ends at y 42 and the belly starts at y 36. The cord comes last, from y 32 to
        // 45, and hides where they meet.
        t.Solid(Smooth((44, 42), (24, 18), (38, 22), (50, 8), (64, 18), (78, 8), (90, 22), (104, 18), (84, 42)), tone, 5);
        t.Solid(Svg("M46 36H82C108 54 122 80 116 102Q112 120 92 120H36Q16 120 12 102C6 80 20 54 46 36Z"), tone, 9);
        t.Shade(Line("M46 50Q34 60 30 72M82 50Q94 60 98 72M64 50V58", 3.5f), tone.Dark);
        t.Solid(Box(38, 32, 52, 13, 6), cord, 4);
    }

    static void CottonSack(Toy t)
    {
        Sack(t, Leaf, Cream);
        t.Solid(Line("M70 40Q88 50 84 66M66 40Q74 54 68 68", 6), Cream, 2, 2);
        // The stitches run from y 79 up to 76, to follow the tilt of the patch.
        t.Solid(Box(38, 72, 48, 36, 7, -4), Yellow, 4).Seam("M43 79L81 76M44 102L83 99", Yellow.Deep).Solid(HeartAt(62, 90, 10), Coral, 2, 2);
    }

    static void CanvasTote(Toy t)
    {
        t.Card(38, 34, Coral, -14).Card(90, 34, Violet, 14).Card(64, 36, Yellow);
        t.Solid(Soft(Svg("M10 50H118L124 122H4Z"), 9), Teal, 9);
        t.Solid(Box(4, 46, 120, 15, 6), Cream, 4);
        // The straps are 12 wide around x 34 and 94, so their inner edges at 40 and 88 leave room
        // for the star, which spans 42 to 86.
        t.Solid(Line("M34 116V30Q34 -2 64 -2T94 30V116", 12), Orange, 4);
        t.Solid(Star(64, 90, 22, 11, 5, 4), Yellow, 4, 2.5f);
    }

    /// <summary>A satchel: body, flap and trim. The cards look out from behind.</summary>
    static void Satchel(Toy t, Tone body, Tone flap, Tone trim)
    {
        t.Solid(Box(6, 40, 116, 80, 16), body, 10);
        // The trim is a larger flap under the real one. What stays visible is a border of 7 units
        // at the sides, 6 at the top and 9 at the bottom.
        t.Solid(Svg("M2 50Q2 36 16 36H112Q126 36 126 50V62Q126 90 96 90H32Q2 90 2 62Z"), trim, 6);
        t.Solid(Svg("M9 50Q9 42 18 42H110Q119 42 119 50V60Q119 81 94 81H34Q9 81 9 60Z"), flap, 5, 2);
    }

    static void LeatherSatchel(Toy t)
    {
        // The handle ends at y 40, behind the flap that starts at y 36, so it has to be painted
        // before the satchel.
        t.Solid(Line("M46 40V26Q48 16 64 16T82 26V40", 9), Leather, 3);
        t.Card(30, 34, Leaf, -10).Card(98, 34, Sky, 10);
        Satchel(t, Leather, Leather, Leather);
        // The seam keeps 6 to 7 units inside the flap's edge; a new flap shape in Satchel needs a
        // new seam here.
        t.Seam("M16 50V60Q18 75 36 75H92Q110 75 112 60V50", Kraft.Light);
        t.Buckle(64, 62, 108, Kraft, Yellow, 20);
    }

    static void VelvetPouch(Toy t)
    {
        t.Card(64, 22, Yellow).Card(42, 26, Sky, -16).Card(86, 26, Leaf, 16);
        Sack(t, Berry, Yellow);
        t.Solid(Line("M52 42Q34 52 30 66M76 42Q94 52 98 66", 5.5f), Yellow, 2, 2);
        // The tassels start at y 64 and cover the cord ends at (30, 66) and (98, 66).
        t.Solid(Soft(Svg("M24 64H36L40 84H20Z"), 4), Yellow, 4, 2.5f).Solid(Soft(Svg("M92 64H104L108 84H88Z"), 4), Yellow, 4, 2.5f);
        t.Solid(Circle(64, 86, 21), Yellow, 5).Jewel(64, 86, 13, Teal);
    }

    static void Handbag(Toy t)
    {
        // The handle's ends at y 46 vanish under the rim, which is painted later from y 42 to 60.
        t.Solid(Line("M34 46Q34 8 64 8T94 46", 10), Yellow, 4);
        t.Card(44, 34, Coral, -12).Card(84, 34, Teal, 12).Card(64, 30, Yellow);
        t.Solid(Svg("M22 50H106C122 70 126 96 118 110Q112 120 100 120H28Q16 120 10 110C2 96 6 70 22 50Z"), Violet, 10);
        t.Shade(Line("M28 70Q20 88 24 104M100 70Q108 88 104 104", 4), Violet.Dark);
        t.Solid(Box(16, 42, 96, 18, 9), Yellow, 6);
        t.Solid(Circle(54, 42, 9), Yellow, 3).Solid(Circle(74, 42, 9), Yellow, 3);
        t.Solid(Star(64, 88, 23, 12, 5, 5), Yellow, 5).Jewel(64, 88, 8, Berry, 2);
    }

    static void NavySatchel(Toy t)
    {
        t.Card(22, 36, Leaf, -18).Card(106, 36, Coral, 18).Card(46, 28, Sky, -6).Card(82, 28, Berry, 6);
        Satchel(t, Navy, Navy, Yellow);
        foreach (int x in (int[])[24, 104]) t.Buckle(x, 70, 110, Yellow, Platinum, 14);
        t.Solid(Soft(Svg("M64 54L92 78L64 110L36 78Z"), 6), Yellow, 6).Jewel(64, 82, 17, Coral);
        t.Gleam(26, 52, 9, 3.5f, -10);
    }

    static void JewelledSatchel(Toy t)
    {
        t.Card(16, 42, Teal, -24).Card(112, 42, Coral, 24);
        // The crown's foot at y 52 is hidden by the satchel, and the three round knobs below sit
        // on its points.
        t.Solid(Soft(Svg("M30 52L20 6L46 24L64 -8L82 24L108 6L98 52Z"), 5), Yellow, 8);
        t.Solid(Circle(20, 4, 8), Coral, 3).Solid(Circle(108, 4, 8), Coral, 3).Solid(Circle(64, -10, 9), Coral, 3).Jewel(64, 28, 10, Sky);
        Satchel(t, Yellow, Violet, Yellow);
        foreach (int x in (int[])[20, 108]) t.Solid(Circle(x, 56, 6.5f), Tones.White, 3, 2.2f);
        t.Solid(Scallop(64, 78, 30, 30, 8, 0.1f), Platinum, 7).Jewel(64, 79, 21, Teal);
        t.Jewel(22, 104, 11, Berry).Jewel(106, 104, 11, Berry);
    }

    /// <summary>
    /// The order differs between the two icons. A closed lid comes down over the chest, whereas an
    /// open one stands behind it, with the treasure in between, so that the chest's front hides the
    /// treasure's lower part. The kind "Wood" gives "BoxWood" and "BoxWoodOpen".
    /// </summary>
    static IconArt[] TreasureBox(string kind, Tone tone, Tone metal, Action<Toy> treasure) =>
    [
        new("Box" + kind, t => { Chest(t, tone, metal); Lid(t, tone, metal); Clasp(t, tone, metal); }, boxFrame),
        new("Box" + kind + "Open", t => { OpenLid(t, tone, metal); treasure(t); Chest(t, tone, metal); Clasp(t, tone, metal); }, boxFrame),
    ];

    internal static void Chest(Toy t, Tone tone, Tone metal)
    {
        t.Solid(Box(8, 58, 112, 60, 11), tone, 10);
        // The planks come before the metal bands, which must run over them.
        if (tone == Wood) t.Shade(Line("M14 78H114M14 96H114", 3.5f), Wood.Dark);
        t.Solid(Box(20, 58, 18, 60, 4), metal, 9).Solid(Box(90, 58, 18, 60, 4), metal, 9);
    }

    static void Lid(Toy t, Tone tone, Tone metal)
    {
        // The crown's foot at y 22 lies behind the lid, whose top is at y 14.
        if (tone == Coral) t.Solid(Soft(Svg("M38 22L30 -4L50 4L64 -14L78 4L98 -4L90 22Z"), 4), Yellow, 6).Jewel(64, 8, 8, Berry);
        t.Solid(Svg("M4 64V44Q4 14 38 14H90Q124 14 124 44V64Z"), tone, 7);
        if (tone == Wood) t.Shade(Line("M12 36Q64 30 116 36", 3.5f), Wood.Dark);
        // One outline serves both bands, the second as its mirror image, so a change here moves
        // both.
        const string band = "M18 64V42Q18 20 34 14H46Q38 24 38 42V64Z";
        t.Solid(Svg(band), metal, 5).Solid(Mirror(Svg(band)), metal, 5).Gleam(60, 24, 14, 3.5f, 0);
    }

    internal static void OpenLid(Toy t, Tone tone, Tone metal)
    {
        // The outline is used twice, for the lining and as the edge that cuts the glow.
        const string inside = "M20 62L17 26Q18 6 38 6H90Q110 6 111 26L108 62Z";
        t.Solid(Svg("M12 66L8 22Q8 -4 36 -4H92Q120 -4 120 22L116 66Z"), metal, 6).Inset(Svg(inside), tone, 6);
        using var edge = Svg(inside);
        // Stronger light gets a smaller oval: alpha 60 gives radii of 46 and 42, alpha 130 gives
        // 32 and 28. Laid over each other they brighten towards the middle.
        foreach (byte glow in (byte[])[60, 90, 130])
            t.Shade(Within(Oval(64, 60, 58 - glow * 0.2f, 54 - glow * 0.2f), edge), Rgb(0xFFF2A0).WithAlpha(glow));
    }

    /// <summary>The rim and what holds the box shut: a keyhole, then jewels, at last wings.</summary>
    internal static void Clasp(Toy t, Tone tone, Tone metal)
    {
        // The rim spans y 56 to 71 and covers the joint of chest and lid, so the clasp is drawn
        // after both.
        t.Solid(Box(2, 56, 124, 15, 6), metal, 5);
        // The two plainer boxes stop here with a lock; the rest go on to a jewel.
        if (tone == Wood || tone == Sky) { t.Solid(Box(46, 54, 36, 38, 10), metal, 5).Lock(64, 72, 12, Yellow); return; }
        // The wings come before the round mount, which covers their roots.
        if (tone == Coral) t.Solid(WingAt(52, 82, 0.95f, 12), Tones.White, 5, 2.5f).Solid(Mirror(WingAt(52, 82, 0.95f, 12)), Tones.White, 5, 2.5f);
        t.Solid(Scallop(64, 74, 21, 21, 8, 0.08f), metal, 5).Jewel(64, 75, 14, tone == Yellow ? Violet : tone == Coral ? Sky : Berry);
    }
}
