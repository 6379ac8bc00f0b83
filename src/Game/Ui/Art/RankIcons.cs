/*
 * Draws three medals, a globe and a pair of people, each painted from back to front. Medal and
 * Person hold the shared shapes, so the entries of the table differ just in colour, number, place
 * and size.
 */
using static LarderLane.Tones;
using static LarderLane.Toy;
using static LarderLane.IconWords;

namespace LarderLane;

/// <summary>Medals, and what stands for all players and for friends.</summary>
public static class RankIcons
{
    static readonly Tone bronze = new(0xF7BE8C, 0xD98A4E, 0xA85C2E, 0x62300F);

    public static readonly IconArt[] All =
    [
        Medal("1", Yellow, Coral), Medal("2", Silver, Sky), Medal("3", bronze, Leaf),
        new("world", static t =>
        {
            t.Solid(Circle(64, 64, 54), Sky, 9);
            // The land is cut to a circle of radius 50 inside the globe's 54, so it can't run over
            // the rim.
            t.Shade(Within(Smooth((20, 30), (52, 18), (66, 34), (50, 52), (44, 74), (26, 68), (12, 50)), Circle(64, 62, 50)), Leaf.Base);
            t.Shade(Within(Smooth((74, 52), (98, 42), (116, 58), (104, 84), (86, 104), (74, 86), (66, 66)), Circle(64, 62, 50)), Leaf.Base);
            t.Gleam(40, 30, 13, 6);
        }),
        new("friends", static t =>
        {
            Person(t, 88, 40, 17, Teal);
            Person(t, 46, 48, 21, Orange);
        }),
    ];

    static IconArt Medal(string place, Tone metal, Tone ribbon) => new("medal" + place, t =>
    {
        t.Solid(Svg("M30 4H58L74 58L48 66Z"), ribbon, 5);
        t.Solid(Svg("M98 4H70L54 58L80 66Z"), ribbon, 5);
        // Reaches up to about y = 39 and so hides where the ribbons cross and end, at 58 to 66.
        t.Solid(Scallop(64, 80, 41, 41, 12, 0.06f), metal, 7);
        t.Inset(Circle(64, 78, 29), metal with { Base = Blend(metal.Base, metal.Dark, 0.25f) }, 4);
        t.Solid(Letters(place, 64, 78, 34, 5), Tones.White, 2, 2.5f);
    });

    static void Person(Toy t, float x, float y, float size, Tone shirt)
    {
        // Measured in head radii: with size 21 the body ends 3.7 * 21, about 78, below the head's
        // centre.
        t.Solid(At("M-1.7 3.4C-1.7 1.6 -1 1.1 0 1.1S1.7 1.6 1.7 3.4Q1.7 3.7 1.4 3.7H-1.4Q-1.7 3.7 -1.7 3.4Z", x, y, size), shirt, 7);
        t.Solid(Circle(x, y, size), Dough, 5);
    }
}
