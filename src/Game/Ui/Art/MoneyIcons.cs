/*
 * Draws the packs of the money shop, six sizes of coins and six of gems. Shelf gives both kinds
 * the same six layouts; only the piece, its spacing and the colours differ. Heap works out where
 * the pieces go and has the Coin or Gem delegate paint each one. Depth comes from the order of
 * painting, so whatever lies behind a sack, bucket or chest is drawn before it.
 */
using SkiaSharp;
using static LarderLane.IconWords;
using static LarderLane.Tones;
using static LarderLane.Toy;
using static LarderLane.TreasureIcons;

namespace LarderLane;

/// <summary>What the shop sells: coins and gems, from a handful to a treasure. The number is the pack's place on its shelf.</summary>
public static class MoneyIcons
{
    delegate void Piece(Toy t, float x, float y, float size, int number);

    static readonly Tone Velvet = Berry, Sackcloth = new(0xF8D6A4, 0xE6B47A, 0xB98048, 0x70441E);

    /// <summary>
    /// All reads these while it is built, and static fields are set in text order, so they must
    /// stay above it. The treasure frame starts far left because the foot heaps do: a row of three
    /// gems around x = 2 has its first centre at 2 - 15 * 1.2 = -16.
    /// </summary>
    static readonly SKRect few = new(-6, 0, 134, 130), handful = new(-22, -10, 150, 138), treasure = new(-30, -22, 158, 140);

    public static readonly IconArt[] All =
    [
        .. Shelf("Coins", Coin, 1.12f, Sackcloth, Leaf, Sky),
        .. Shelf("Gems", Gem, 1.2f, Velvet, Yellow, Teal),
    ];

    static IconArt[] Shelf(string name, Piece piece, float wide, Tone sack, Tone cord, Tone bucket) =>
    [
        new(name + 1, t => Heap(t, piece, 64, 112, 31, wide, 1, 2), few),
        new(name + 2, t => Heap(t, piece, 64, 108, 20, wide, 1, 2, 3, 4), few),
        new(name + 3, t =>
        {
            Heap(t, piece, 64, 30, 15, wide, 2, 3);
            Sack(t, sack, cord);
            Heap(t, piece, 16, 122, 15, wide, 1, 2);
            Heap(t, piece, 112, 124, 15, wide, 1);
        }, handful),
        new(name + 4, t =>
        {
            Heap(t, piece, 64, 52, 15, wide, 2, 3, 5, 6);
            Bucket(t, bucket);
            Heap(t, piece, 8, 126, 15, wide, 1, 2);
            Heap(t, piece, 118, 126, 15, wide, 1, 2);
        }, handful),
        new(name + 5, t => Box(t, piece, wide, Wood, Yellow), treasure),
        new(name + 6, t => Box(t, piece, wide, Coral, Yellow, 4), treasure),
    ];

    /// <summary>
    /// The value of more is only compared with zero. Above it, a heap is added behind and a row of
    /// three at each foot, which makes 33 pieces instead of 20.
    /// </summary>
    static void Box(Toy t, Piece piece, float wide, Tone tone, Tone metal, int more = 0)
    {
        OpenLid(t, tone, metal);
        if (more > 0) Heap(t, piece, 64, 24, 15, wide, 1, 2, 4);
        Heap(t, piece, 64, 54, 15, wide, 3, 5, 6);
        Chest(t, tone, metal);
        Clasp(t, tone, metal);
        int[] foot = more > 0 ? [1, 2, 3] : [1, 2];
        Heap(t, piece, 2, 128, 15, wide, foot);
        Heap(t, piece, 126, 128, 15, wide, foot);
    }

    /// <summary>Pieces in rows, the hindmost and highest first.</summary>
    static void Heap(Toy t, Piece piece, float middle, float bottom, float size, float wide, params ReadOnlySpan<int> rows)
    {
        // Runs on through all rows, so tilt and gem colour vary between them instead of starting
        // anew.
        int number = 0;
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < rows[row]; i++, number++)
            {
                // outer pieces lie before inner ones, and none exactly in its row
                int place = i % 2 == 0 ? rows[row] / 2 + i / 2 : rows[row] / 2 - (i + 1) / 2;
                // Three pieces get places 1, 0, 2 and so lie 0, -1 and 1 steps aside; four lie at
                // 0.5, -0.5, 1.5 and -1.5.
                float aside = place - (rows[row] - 1) / 2f, away = MathF.Sin(number * 2.4f) * size * 0.12f;
                float height = size + (rows.Length - 1 - row) * size * 0.86f - aside * aside * size * 0.05f;
                piece(t, middle + aside * size * wide, bottom - height + away, size, number);
            }
    }

    static void Coin(Toy t, float x, float y, float size, int number) => t.Coin(x, y, size);

    static void Gem(Toy t, float x, float y, float size, int number) =>
        t.Jewel(x, y, size * 1.06f, number % 5 == 3 ? Lilac : Violet, 2.2f);

    static readonly Tone Lilac = new(0xE2B4FF, 0xB46CF0, 0x843CC4, 0x451C74);

    static void Bucket(Toy t, Tone tone)
    {
        t.Solid(Soft(Svg("M12 56H116L104 122H24Z"), 8), tone, 9);
        t.Shade(Within(Svg("M12 84H116V96H12Z"), Soft(Svg("M14 58H114L103 119H25Z"), 8)), tone.Dark);
        // Needs the prefix, as Box alone is the chest method of this class.
        t.Solid(Toy.Box(6, 48, 116, 16, 8), Cream, 5);
        t.Solid(Star(64, 90, 19, 10, 5, 4), Yellow, 4, 2.5f);
    }
}
