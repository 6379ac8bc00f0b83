using SkiaSharp;
using static LarderLane.Tones;
using static LarderLane.Toy;
using static LarderLane.IconWords;

namespace LarderLane;

/// <summary>The 33 dishes, each on its own plate or board.</summary>
public static class DishIcons
{
    public static readonly IconArt[] All =
    [
        new("MSpaghetti", MeatballSpaghetti), new("SheepPie", ShepherdsPie), new("Poutine", Poutine), new("Ravioli", Ravioli), new("Paella", Paella),
        new("ChilliCrab", ChilliCrab), new("FishChip", FishAndChips), new("Cannelloni", Cannelloni), new("HotDog", HotDog),
        new("FriedChick", FriedChicken),
        new("NPizza", Pizza), new("FishBurger", FishBurger), new("Sandwich", Sandwich), new("Burrito", Burrito),
        new("Hamburger", Hamburger), new("Taco", Taco),
        new("Coleslaw", Coleslaw), new("TomatSalad", TomatoSalad), new("CasarSalad", CaesarSalad), new("Pancake", Pancakes), new("Crepe", Crepe),
        new("Waffle", Waffle), new("Doughnut", Doughnut), new("EggTart", EggTart), new("WellitBeef", BeefWellington),
        new("DianeBeef", SteakWithSauce),
        new("BaconEgg", BaconAndEggs), new("Tempura", Tempura), new("DeviledEgg", DeviledEggs), new("AngelWing", AngelWings),
        new("PekingDuck", PekingDuck),
        new("Sushi", Sushi), new("Bread", Bread),
    ];

    static void MeatballSpaghetti(Toy t)
    {
        t.Plate(Sky, 98);
        t.Solid(Svg("M14 92C12 60 38 40 64 40S116 60 114 92Q112 104 64 106Q16 104 14 92Z"), Pasta, 6);
        foreach (string strand in (string[])["M20 92C22 68 44 56 70 60", "M108 92C104 66 80 52 52 60", "M28 98C36 78 58 74 78 80",
            "M100 98C96 80 78 72 58 80", "M44 102C52 90 74 88 88 96"])
            t.Solid(Line(strand, 9), Pasta, 2.5f, 2.2f);
        t.Sauce(Tomato, (26, 66), (34, 44), (64, 34), (96, 44), (104, 66), (94, 82), (84, 68), (72, 84), (58, 70), (42, 84), (34, 70));
        foreach (var (x, y) in ((float, float)[])[(42, 46), (87, 47), (64, 30)])
        {
            t.Solid(Circle(x, y, 18), Beef, 6);
            t.Crisp(Beef, (x + 6, y + 2), (x - 3, y + 7));
            t.Gleam(x - 7, y - 8, 5, 3);
        }
        t.Herb(66, 20, 0.75f, 50).Herb(64, 20, 0.75f, -40);
    }

    static void ShepherdsPie(Toy t)
    {
        t.Plate(Teal, 100, 64, 22);
        t.Solid(Box(8, 54, 112, 50, 13), Gravy, 8);
        t.Crisp(Gravy, (46, 88), (78, 84), (104, 92), (24, 90), (62, 96));
        foreach (var (x, y) in ((float, float)[])[(22, 76), (58, 80), (90, 76), (108, 82)]) t.Solid(Circle(x, y, 7), Leaf, 3, 2);
        t.Solid(Box(32, 78, 16, 13, 4, -14), Orange, 4, 2).Solid(Box(68, 84, 16, 13, 4, 18), Orange, 4, 2);
        foreach (int x in (int[])[30, 53, 76, 98]) t.Solid(Scallop(x, 24, 17, 15, 5, 0.08f, x), Fried, 5, 2.4f);
        t.Solid(Smooth((4, 60), (4, 34), (20, 26), (108, 26), (124, 34), (124, 60), (112, 74), (98, 62), (82, 72), (64, 64), (48, 74), (32, 62),
            (16, 74)), Dough, 7);
        foreach (int x in (int[])[18, 41, 64, 87, 110])
        {
            t.Solid(Circle(x, 36, 15), Fried, 6, 2.4f);
            t.Gleam(x - 5, 30, 5, 2.6f, -30, 0.6f);
        }
    }

    static void Poutine(Toy t)
    {
        foreach (var (x, y, d) in ((float, float, float)[])[(22, 24, -20), (42, 10, -9), (64, 4, 2), (86, 10, 11), (106, 26, 22), (32, 34, -10),
            (54, 24, -3), (76, 24, 6), (96, 36, 14)])
            t.Solid(Box(x - 7.5f, y, 15, 60, 3, d), Pasta, 4, 2.4f);
        t.Solid(Svg("M8 62H120L106 112Q104 120 96 120H32Q24 120 22 112Z"), Sky, 9);
        t.Shade(Svg("M16 92H112L109 102H19Z"), SKColors.White);
        t.Solid(Union(Smooth((16, 58), (24, 44), (44, 42), (56, 32), (80, 34), (92, 46), (110, 48), (114, 62), (90, 72), (40, 72)),
            Drips(22, 106, 56, 66, 12, 24, 6, 16, 8)), Gravy, 5);
        foreach (var (x, y, d) in ((float, float, float)[])[(38, 54, 10), (64, 44, -15), (90, 56, 20), (64, 64, 4)])
            t.Solid(Wobble(x, y, 12, 8.5f, 4, 0.12f, d), Cream, 4, 2.4f);
        t.Gleam(44, 78, 2.5f, 6, 0, 0.6f);
    }

    static void Ravioli(Toy t)
    {
        t.Plate(Violet, 96, 64, 24);
        t.Solid(Wobble(64, 92, 54, 17, 8, 0.07f), Tomato, 4);
        foreach (var (x, y, d) in ((float, float, float)[])[(64, 32, 6), (31, 66, -14), (95, 66, 12)])
        {
            t.Solid(Turn(Pinked(x, y, 29, 6), d, x, y), Pasta, 6);
            t.Solid(Box(x - 20, y - 22, 40, 38, 16, d), Dough, 8, 2.2f);
            t.Solid(Wobble(x + 1, y - 2, 14, 9, 5, 0.16f, d), Tomato, 4, 2);
        }
        t.Herb(64, 34, 0.85f, 65).Herb(64, 34, 0.85f, -45);
    }

    /// <summary>A square of dough with a zigzag edge.</summary>
    static SKPath Pinked(float x, float y, float half, int teeth)
    {
        using var p = new SKPathBuilder();
        for (int side = 0; side < 4; side++)
            for (int i = 0; i < teeth * 2; i++)
            {
                float along = -half + half * i / teeth, away = half + (i % 2 == 0 ? 0 : 5);
                var (px, py) = side switch { 0 => (along, -away), 1 => (away, along), 2 => (-along, away), _ => (-away, -along) };
                if (side + i == 0) p.MoveTo(x + px, y + py); else p.LineTo(x + px, y + py);
            }
        p.Close();
        return Soft(p.Detach(), 2.5f);
    }

    static void Paella(Toy t)
    {
        t.Solid(Minus(Box(-10, 44, 148, 38, 16), Box(0, 55, 128, 16, 8)), Coral, 5);
        t.Solid(Circle(64, 64, 62), Iron, 9);
        t.Solid(Wobble(64, 59, 54, 52, 11, 0.02f), Pasta, 5, 3);
        t.Seeds(0xF09A1C, 6.5f, 3.5f, (26, 48, 20), (50, 100, -30), (94, 94, 60), (64, 18, 10), (104, 62, -20), (20, 68, 40),
            (66, 60, 30), (76, 22, 60));
        t.Cut(30, 80, 19, 11, Iron, Orange, 40).Cut(100, 40, 19, 11, Iron, Orange, 50);
        t.Prawn(46, 38, 1.3f, -14).Prawn(80, 84, 1.3f, 166);
        t.Lemon(80, 30, 17, 20).Lemon(48, 94, 17, -10);
        t.Seeds(0x4FB83A, 9, 9, (64, 62, 0), (104, 76, 0), (22, 56, 0));
    }

    static void ChilliCrab(Toy t)
    {
        t.Plate(Teal, 106, 66, 22);
        t.Solid(Wobble(64, 104, 58, 15, 9, 0.1f), Orange with { Base = Rgb(0xF4682C) }, 4);
        foreach (int side in (int[])[0, 1])
        {
            SKPath Side(SKPath p) => side == 0 ? p : Mirror(p);
            foreach (string leg in (string[])["M34 74Q12 70 6 84", "M34 84Q16 84 12 98", "M40 92Q26 94 24 106"])
                t.Solid(Side(Line(leg, 9)), Coral, 3);
            t.Solid(Side(Line("M32 62Q14 58 18 40", 11)), Coral, 4);
            t.Solid(Side(Svg("M20 46C0 40 -2 12 16 4C14 14 18 22 24 24C24 14 30 8 36 10C44 26 36 46 20 46Z")), Coral, 6);
            t.Solid(Side(Line("M50 50V36", 6)), Coral, 2);
            t.Solid(Side(Circle(50, 32, 8)), Tones.White, 3).Flat(Side(Circle(51, 32, 4)), Toy.Ink);
        }
        t.Solid(Svg("M64 42C92 42 108 58 106 76C102 94 84 102 64 102S26 94 22 76C20 58 36 42 64 42Z"), Coral, 9);
        t.Shade(Oval(46, 62, 5, 4), Coral.Light).Shade(Oval(80, 60, 6, 4), Coral.Light).Shade(Oval(64, 54, 4, 3), Coral.Light);
        t.Shade(Line("M50 80Q64 90 78 80", 4.5f), Coral.Deep);
        t.Gleam(36, 58, 8, 4);
        t.Solid(At("M-22 2C-16 -12 10 -14 20 -6C10 -2 -8 8 -22 2Z", 88, 106, 1, -8), Coral, 4, 2.5f).Solid(At(Line("M0 0Q6 -6 12 -4", 5), 106, 96), Leaf, 1, 2);
        t.Herb(34, 112, 0.8f, -60).Herb(36, 112, 0.8f, 5);
    }

    static void FishAndChips(Toy t)
    {
        foreach (var (x, y, d) in ((float, float, float)[])[(22, 20, -22), (42, 8, -10), (62, 2, 0), (82, 8, 10), (102, 22, 20), (32, 30, -14),
            (54, 20, -4), (74, 22, 6), (94, 34, 16)])
            t.Solid(Box(x - 7.5f, y, 15, 66, 3, d), Pasta, 4, 2.4f);
        t.Solid(Svg("M2 68L30 60L64 66L98 60L126 68L114 112Q112 122 102 122H26Q16 122 14 112Z"), Tones.White, 9);
        t.Shade(Line("M26 102H54M30 112H50M74 102H102M78 112H98", 3.5f), Rgb(0xB4B0CC));
        t.Solid(Smooth((-4, 66), (12, 46), (40, 38), (70, 44), (92, 58), (108, 40), (130, 30), (126, 56), (134, 84), (112, 80), (94, 72), (70, 90),
            (36, 92), (10, 84)), Fried, 9);
        t.Crisp(Fried, (22, 62), (42, 54), (60, 66), (38, 76), (78, 68), (116, 56));
        t.Gleam(26, 54, 10, 4, -24);
        t.Lemon(92, 96, 19, -12);
    }

    static void Cannelloni(Toy t)
    {
        t.Plate(Sky, 100, 66, 22);
        foreach (var (x, y) in ((float, float)[])[(18, 12), (26, 40), (2, 68)])
        {
            t.Solid(Box(x, y, 106, 37, 17), Pasta, 9);
            t.Cut(x + 16, y + 18, 16, 18, Dough, Milk).Seeds(0x4FB83A, 5, 5, (x + 12, y + 13, 0), (x + 20, y + 17, 0), (x + 13, y + 22, 0));
            t.Sauce(Tomato, (x + 38, y + 8), (x + 44, y - 4), (x + 90, y - 4), (x + 96, y + 10), (x + 92, y + 28), (x + 84, y + 28),
                (x + 78, y + 14), (x + 70, y + 16), (x + 66, y + 34), (x + 56, y + 34), (x + 52, y + 16), (x + 44, y + 20));
        }
        t.Solid(Wobble(86, 14, 20, 8, 5, 0.12f), Milk, 4, 2.4f);
        t.Herb(86, 20, 1, 60).Herb(86, 20, 1, -40);
    }

    static void HotDog(Toy t)
    {
        SKPath Tilt(SKPath p) => Turn(p, -36);
        t.Solid(Tilt(Box(-8, 28, 144, 74, 10)), Sky, 7);
        for (int i = 0; i < 6; i++) t.Shade(Tilt(Box(2 + i * 22, 34, 10, 60, 2)), SKColors.White);
        t.Solid(Tilt(Box(2, 34, 124, 34, 17)), Bun, 5);
        t.Solid(Tilt(Box(-10, 44, 148, 30, 15)), Tomato, 7);
        t.Solid(Tilt(Box(0, 60, 128, 34, 17)), Bun, 8);
        t.Solid(Tilt(Line("M8 54L22 62L36 50L50 62L64 50L78 62L92 50L106 62L118 54", 8)), Yellow, 2.5f, 2.5f);
        t.Shine(Tilt(Box(14, 68, 34, 5, 2.5f)), 0.65f);
    }

    static void FriedChicken(Toy t)
    {
        foreach (var (x, y, d) in ((float, float, float)[])[(30, 38, -26), (98, 38, 26), (64, 34, 0)])
        {
            t.Solid(Union(At(Line("M0 -16V-34", 10), x, y, 1, d), At(Circle(-6, -38, 7), x, y, 1, d), At(Circle(6, -38, 7), x, y, 1, d)), Cream, 4);
            t.Solid(At(Smooth((-7, -24), (7, -24), (14, -8), (27, 12), (26, 34), (0, 46), (-26, 34), (-27, 12), (-14, -8)), x, y, 1, d), Fried, 8);
            t.Crisp(Fried, (x - 4, y + 4), (x + 8, y - 2), (x + 8, y + 14), (x - 12, y + 14)).Gleam(x - 9, y - 1, 3.5f, 8, d + 24);
        }
        t.Solid(Svg("M14 66H114L102 116Q100 124 92 124H36Q28 124 26 116Z"), Tones.White, 8);
        foreach (int i in (int[])[0, 2, 4])
            t.Shade(Svg($"M{16 + i * 20} 66H{34 + i * 19.4f}L{40 + i * 14.6f} 123H{29 + i * 14.4f}Z"), Coral.Base);
        t.Solid(Box(8, 60, 112, 15, 7), Coral, 5);
        t.Solid(Circle(64, 95, 17), Yellow, 4).Solid(Star(64, 94, 11, 5.5f, 5, 2), Tones.White, 2, 1.5f);
    }

    static void Pizza(Toy t)
    {
        t.Solid(Turn(Box(49, 96, 30, 52, 12), 45, 64, 60), Choco, 7);
        t.Solid(Circle(64, 62, 62), Choco, 8);
        var slice = Svg("M64 60L160 60L132 128Z");
        foreach (bool cut in (bool[])[false, true])
        {
            SKPath Part(SKPath p)
            {
                if (!cut)
                {
                    var rest = p.Op(slice, SKPathOp.Difference);
                    p.Dispose();
                    return rest;
                }
                p = Within(p, slice);
                p.Transform(SKMatrix.CreateTranslation(13, 8));
                return p;
            }
            t.Solid(Part(Circle(62, 58, 57)), Bun, 8);
            t.Solid(Part(Circle(62, 57, 45)), Tomato, 0, 2);
            foreach (var (x, y, r) in ((float, float, float)[])[(42, 36, 17), (82, 34, 15), (40, 76, 15), (90, 72, 12), (66, 86, 12)])
                t.Solid(Part(Wobble(x, y, r, r * 0.85f, 5, 0.1f)), Milk, 4, 2);
        }
        slice.Dispose();
        foreach (var (x, y) in ((float, float)[])[(62, 24), (28, 56), (58, 68)])
            t.Solid(Circle(x, y, 9), Coral, 3, 2).Gleam(x - 2, y - 3, 2.5f, 1.5f);
        t.Herb(60, 54, 1, 70).Herb(58, 54, 1, -20).Herb(98, 84, 0.75f, 60);
    }

    static void Burger(Toy t, Tone bun)
    {
        t.Solid(Svg("M10 46C10 16 36 4 64 4S118 16 118 46Q118 54 108 54H20Q10 54 10 46Z"), bun, 8);
        t.Gleam(36, 20, 13, 5, -28);
    }

    static void FishBurger(Toy t)
    {
        Tone brioche = new(0xFFEBBE, 0xFCC46E, 0xD68C38, 0x7E4418);
        t.Plate(Sky, 108, 64, 16);
        t.Solid(Box(14, 84, 100, 26, 12), brioche, 7);
        t.Salad(12, 116, 80, 14, 6);
        t.Solid(Smooth((4, 60), (40, 54), (90, 54), (118, 66), (146, 48), (138, 72), (148, 90), (118, 80), (90, 88), (30, 88), (0, 78)), Fried, 6);
        t.Crisp(Fried, (30, 74), (54, 78), (82, 76), (106, 74), (128, 70));
        t.Solid(Drips(14, 114, 50, 58, 8, 14, 6, 12, 7), Milk, 4);
        Burger(t, brioche);
    }

    static void Hamburger(Toy t)
    {
        t.Board(-2, 104, 132, 22);
        t.Solid(Box(14, 86, 100, 24, 11), Bun, 7);
        t.Solid(Box(8, 70, 112, 22, 11), Beef, 7);
        t.Solid(Soft(Svg("M12 62H116L96 72L86 84L72 72H50L38 86L26 72Z"), 5), Yellow, 3);
        t.Solid(Box(16, 56, 96, 12, 6), Tomato, 4);
        t.Salad(12, 116, 52, 12, 6);
        Burger(t, Bun);
        t.Seeds(0xFFF6DC, 8, 5, (50, 14, 20), (66, 24, -10), (84, 16, 15), (98, 30, 40), (80, 34, -20), (46, 34, 10), (28, 36, -40));
    }

    static void Sandwich(Toy t)
    {
        t.Plate(Leaf, 108, 62, 16);
        t.Solid(Box(6, 90, 116, 18, 6), Dough, 6);
        t.Solid(Box(8, 80, 112, 13, 5), Coral, 4);
        t.Solid(Soft(Svg("M8 74H120L104 86L92 74H56L44 88L30 74Z"), 3), Yellow, 3);
        t.Salad(8, 120, 68, 12, 6);
        t.Solid(Soft(Svg("M64 6L126 56V70H2V56Z"), 8), Bun, 6);
        t.Solid(Soft(Svg("M64 14L112 53H16Z"), 6), Dough, 0, 0);
        t.Solid(Box(4, 54, 120, 15, 6), Dough, 6, 2.5f);
        t.Solid(Line("M64 38V-8", 4), Wood, 1).Solid(Oval(64, 2, 10, 12), Leaf, 5).Solid(Circle(64, -8, 5), Coral, 2);
    }

    static void Burrito(Toy t)
    {
        t.Board(0, 98, 128, 24);
        foreach (var (x, d, y) in ((float, float, float)[])[(88, 18, 10), (42, -14, 0)])
        {
            SKPath In(SKPath p) => Turn(p, d, x, 100);
            t.Solid(In(Box(x - 24, 24 + y, 48, 84, 14)), Dough, 7);
            t.Seeds(0xE0A04C, 8, 5, (x - 8 + d * 1.4f, 56 + y, 20), (x + 10 + d, 64 + y, -20));
            t.Solid(In(Oval(x, 28 + y, 24, 17)), Dough, 4);
            t.Solid(In(Oval(x, 28 + y, 18, 12)), Gravy, 0, 1.5f);
            t.Solid(In(Oval(x - 7, 24 + y, 8, 5)), Lettuce, 2, 1.5f).Solid(In(Circle(x + 7, 25 + y, 6)), Coral, 2, 1.5f)
                .Solid(In(Oval(x, 33 + y, 8, 5)), Yellow, 2, 1.5f);
            t.Solid(In(Soft(Svg($"M{x - 26} {70 + y}L{x - 12} {64 + y}L{x} {72 + y}L{x + 12} {64 + y}L{x + 26} {70 + y}V112H{x - 26}Z"), 4)), Silver, 6);
            t.Shade(In(Line($"M{x - 12} {84 + y}L{x - 6} 104M{x + 10} {82 + y}L{x + 6} 100", 3)), Silver.Dark);
        }
    }

    static void Taco(Toy t)
    {
        t.Plate(Orange, 104, 62, 18);
        t.Solid(Svg("M10 92C10 40 40 12 72 12S126 46 124 92Z"), Pasta, 6);
        t.Solid(Scallop(64, 62, 52, 46, 13, 0.09f), Lettuce, 5);
        foreach (var (x, y) in ((float, float)[])[(28, 46), (58, 22), (92, 32), (112, 60)]) t.Solid(Box(x - 9, y - 8, 18, 17, 5, x), Tomato, 4, 2.5f);
        foreach (var (x, y) in ((float, float)[])[(42, 34), (76, 24), (104, 46), (16, 64)]) t.Solid(Circle(x, y, 10), Beef, 4, 2.5f);
        t.Solid(Line("M36 52L48 36M70 42L66 28M84 46L96 36", 5), Yellow, 1.5f, 2);
        t.Solid(Svg("M4 98C2 60 28 34 58 34S112 60 112 98Q112 104 106 104H10Q4 104 4 98Z"), Pasta, 8);
        t.Crisp(Pasta, (38, 60), (62, 52), (84, 70), (50, 82), (24, 84), (92, 90));
        t.Gleam(28, 58, 9, 4, -50);
    }

    static void Coleslaw(Toy t)
    {
        t.Solid(Scallop(64, 50, 56, 42, 13, 0.05f),
            Lettuce with { Light = SKColors.White, Base = Rgb(0xECF6C4), Dark = Rgb(0xB4CC80), Deep = Rgb(0x6E8440) }, 6);
        (string, Tone)[] shreds = [("M14 62Q20 36 40 30", Milk), ("M114 62Q108 36 88 30", Milk), ("M26 66Q30 48 48 44", Orange),
            ("M102 66Q100 46 82 42", Violet), ("M36 26Q50 12 70 18", Violet),
            ("M92 24Q80 12 62 28", Orange), ("M44 64Q44 46 62 36", Milk), ("M88 66Q88 50 70 42", Orange), ("M56 66Q58 54 74 56", Violet),
            ("M32 44Q40 34 54 36", Lettuce), ("M98 52Q92 38 78 32", Lettuce)];
        foreach (var (path, tone) in shreds) t.Solid(Line(path, 9), tone, 3, 2);
        t.Bowl(Violet, 68, 118, 48);
        t.Shade(Line("M24 90Q64 106 104 90", 5), Violet.Light);
    }

    static void TomatoSalad(Toy t)
    {
        t.Dish(Tones.White, Tones.White, 62, 58);
        t.Solid(Wobble(64, 60, 50, 46, 9, 0.08f), Lettuce, 5);
        foreach (var (x, y) in ((float, float)[])[(26, 66), (98, 40)])
        {
            t.Solid(Circle(x, y, 17), Leaf, 4, 2.5f).Shade(Circle(x, y - 1, 12), Rgb(0xE8FFC0));
            for (int s = 0; s < 3; s++) t.Shade(Turn(Oval(x, y - 7, 2, 3.4f), s * 120, x, y - 1), Rgb(0xA8D870));
        }
        foreach (var (x, y) in ((float, float)[])[(44, 36), (88, 72), (56, 82)])
        {
            t.Solid(Circle(x, y, 25), Tomato, 6, 2.6f).Shade(Circle(x, y - 1, 18.5f), Rgb(0xFF9C7C));
            for (int s = 0; s < 4; s++) t.Shade(Turn(At("M0 -3C-9 -8 -9 -15 0 -16C9 -15 9 -8 0 -3Z", x, y - 1), s * 90 + x, x, y - 1), Rgb(0xD9342E))
                .Shade(Turn(Oval(x, y - 12, 1.8f, 2.6f), s * 90 + x, x, y - 1), Rgb(0xFFE08A));
        }
        t.Solid(Box(56, 44, 19, 18, 5, 14), Milk, 5, 2.5f).Solid(Box(30, 88, 16, 15, 4, -20), Milk, 5, 2.5f).Solid(Box(92, 92, 15, 14, 4, 30), Milk, 4, 2.5f);
        t.Herb(74, 40, 0.8f, 30).Herb(72, 42, 0.75f, -50);
    }

    static void CaesarSalad(Toy t)
    {
        foreach (var (x, y, d) in ((float, float, float)[])[(34, 62, -38), (94, 62, 38), (48, 58, -14), (80, 58, 16), (64, 64, 0)])
        {
            t.Solid(At(Smooth((-10, 8), (-24, -6), (-16, -18), (-24, -30), (-12, -40), (0, -54), (12, -40), (24, -30), (16, -18), (24, -6), (10, 8)),
                x, y, 1, d), Lettuce, 6);
            t.Shade(At(Soft(Svg("M-5 8L-1.5 -38H1.5L5 8Z"), 1), x, y, 1, d), Rgb(0xF2FFD0));
        }
        foreach (var (x, y, d) in ((float, float, float)[])[(38, 52, 15), (66, 44, -12), (92, 54, 24), (54, 64, 40), (80, 66, 5)])
            t.Solid(Box(x - 10, y - 10, 20, 20, 5, d), Bun, 5, 2.5f);
        t.Solid(Box(24, 60, 24, 8, 3, -20), Milk, 3, 2.2f).Solid(Box(70, 56, 24, 8, 3, 24), Milk, 3, 2.2f);
        t.Bowl(Wood, 72, 120, 46);
        t.Shade(Line("M26 92Q40 100 56 101M74 101Q90 100 102 90", 3), Wood.Dark);
    }

    static void Pancakes(Toy t)
    {
        t.Plate(Coral, 102, 62, 20);
        for (int i = 0; i < 4; i++) t.Solid(Box(14 - i % 2 * 3, 80 - i * 17, 102, 24, 12), i % 2 == 0 ? Bun : Fried, 8);
        t.Solid(Oval(64, 35, 50, 15), Bun, 4);
        t.Solid(Union(Oval(62, 34, 40, 11), Drips(24, 104, 34, 44, 30, 8, 40, 16, 22)), Gravy with { Light = Rgb(0xFFC070), Base = Rgb(0xC8682A) }, 4);
        t.Solid(Box(46, 14, 34, 20, 5, -6), Yellow, 7);
        t.Shine(Box(34, 46, 4.5f, 16, 2), 0.6f);
    }

    static void Crepe(Toy t)
    {
        t.Dish(Berry, Berry, 64, 58);
        foreach (int side in (int[])[-1, 1])
            for (int fold = 2; fold >= 0; fold--)
                t.Solid(At(Soft(Svg("M0 0L-36 -78L-18 -90L0 -93L18 -90L36 -78Z"), 9), 64 + side * 3, 118, 1, side * (24 + fold * 9)),
                    fold == 1 ? Bun : Dough, 5, 2.5f);
        t.Crisp(Fried, (22, 54), (36, 70), (92, 70), (106, 54), (50, 90), (78, 90));
        t.Sauce(Choco, (28, 42), (48, 26), (80, 26), (100, 42), (98, 60), (86, 56), (80, 80), (68, 78), (64, 58), (52, 62),
            (48, 72), (36, 68), (30, 54));
        t.Solid(Scallop(64, 36, 25, 20, 7, 0.14f), Milk, 6);
        t.Strawberry(64, 17, 1.35f);
    }

    static void Waffle(Toy t)
    {
        t.Dish(Sky, Tones.White, 62, 60);
        var shape = Box(20, 18, 88, 88, 16, 12);
        t.Solid(shape, Fried, 9);
        for (int i = 0; i < 9; i++)
            t.Inset(Turn(Box(27.500f + i % 3 * 25.5f, 24 + i / 3 * 25.5f, 21, 21, 5), 12, 64, 62), i is 4 or 5 or 7 ? Gravy : Bun, 4);
        t.Solid(Box(48, 42, 30, 26, 6, 28), Yellow, 7);
        t.Gleam(56, 50, 6, 3);
    }

    static void Doughnut(Toy t)
    {
        t.Solid(Box(50, 106, 28, 18, 5), Teal, 4).Solid(Oval(64, 106, 58, 13), Teal, 6);
        t.Solid(Oval(64, 54, 58, 52), Bun, 10);
        t.Solid(Wobble(64, 48, 52, 42, 8, 0.06f), Berry with { Light = Rgb(0xFFC0E0), Base = Rgb(0xFF7EBB), Dark = Rgb(0xDB4C94) }, 6);
        t.Solid(Oval(64, 50, 17, 12), Fried, 0).Inset(Oval(64, 52, 14, 9), Fried, 5);
        t.Seeds(0xFFFFFF, 10, 4.5f, (34, 30, 40), (92, 60, -30), (62, 76, 10)).Seeds(0xFFD84A, 10, 4.5f, (60, 18, -15), (30, 56, 80), (100, 42, 70))
            .Seeds(0x4DB8FF, 10, 4.5f, (84, 24, 30), (42, 72, -40), (80, 76, 30));
        t.Gleam(30, 40, 5, 10, 32);
    }

    static void EggTart(Toy t)
    {
        t.Plate(Berry, 98, 64, 24);
        t.Solid(Svg("M6 50H122L104 98Q100 108 88 108H40Q28 108 24 98Z"), Bun, 8);
        t.Shade(Line("M22 76L30 96M42 84L47 101M64 86V103M86 84L81 101M106 76L98 96", 5), Bun.Dark);
        t.Solid(Scallop(64, 50, 58, 38, 18, 0.05f), Bun, 7);
        t.Solid(Oval(64, 48, 47, 28), Egg, 0, 2.5f);
        t.Shade(Oval(64, 46, 38, 20), Rgb(0xFFD24E));
        t.Shade(Wobble(46, 52, 11, 5, 4, 0.14f), Rgb(0xC8601C)).Shade(Wobble(84, 42, 10, 4.5f, 4, 0.14f), Rgb(0xC8601C))
            .Shade(Oval(76, 58, 6, 3), Rgb(0xDC7A20));
        t.Gleam(44, 34, 12, 4, -16, 0.9f);
    }

    static void BeefWellington(Toy t)
    {
        t.Board(-4, 96, 136, 26);
        t.Solid(Svg("M50 12H100Q132 16 132 58Q132 98 106 102H50Z"), Fried, 9);
        t.Shade(Line("M84 18L124 60M104 16L128 44M84 42L120 92M86 74L104 96M112 20L84 56M126 36L86 88M130 62L104 98", 4.5f), Fried.Dark);
        t.Solid(Svg("M48 10C78 10 92 32 92 56S78 104 48 104S4 84 4 56S18 10 48 10Z"), Bun, 7);
        t.Solid(Oval(48, 56, 34, 37), Choco, 0, 2.4f);
        t.Solid(Oval(48, 56, 27, 30), new(0xFFB0A8, 0xF0626A, 0xC83A50, 0x8C2438), 5, 2);
        t.Shade(Oval(46, 52, 14, 15), Rgb(0xFF9A98));
        t.Herb(108, 112, 1, 70).Herb(106, 112, 1, 15);
    }

    static void SteakWithSauce(Toy t)
    {
        Tone seared = new(0xE0926A, 0xB05238, 0x742A24, 0x401414), sauce = new(0xFFD890, 0xFFAA3C, 0xD8741C, 0x7C3410);
        t.Dish(Tones.White, Tones.White, 66, 58, 64, 68);
        t.Sauce(sauce, (6, 70), (20, 48), (64, 40), (110, 46), (124, 70), (112, 90), (100, 104), (78, 98), (60, 112), (38, 106), (18, 98));
        t.Solid(Svg("M8 46C6 14 42 -4 78 0C112 2 130 30 118 52C110 68 92 64 80 80C64 100 14 92 8 46Z"), Cream, 6);
        t.Solid(Svg("M12 52C10 24 44 6 78 9C108 11 122 34 112 54C104 68 88 62 76 78C60 98 18 90 12 52Z"), seared, 14, 2.4f);
        t.Shade(Line("M24 58L48 20M44 70L76 18M70 66L98 22", 7.5f), seared.Deep);
        t.Gleam(30, 26, 9, 3.5f, -38, 0.6f);
        foreach (var (x, y, d) in ((float, float, float)[])[(92, 84, -12), (66, 98, 10)])
            t.Solid(At("M-15 2C-16 -14 16 -14 15 2Q12 6 5 5V12Q0 16 -5 12V5Q-12 6 -15 2Z", x, y, 1, d), Cream, 4, 2.6f)
                .Shade(At("M-9 -1C-8 -8 8 -8 9 -1Z", x, y, 1, d), Bun.Dark);
        t.Herb(24, 106, 1, -50).Herb(26, 108, 1, 20);
    }

    static void BaconAndEggs(Toy t)
    {
        t.Solid(Turn(Box(96, 52, 60, 20, 9), 42, 64, 62), Wood, 5);
        t.Dish(Iron, Iron, 58, 56, 58, 58);
        t.Solid(Wobble(44, 44, 30, 26, 5, 0.09f), Milk, 6).Solid(Circle(44, 42, 13), Egg, 5, 2);
        t.Solid(Wobble(74, 72, 30, 25, 5, 0.09f, 30), Milk, 6).Solid(Circle(74, 70, 13), Egg, 5, 2);
        t.Gleam(39, 37, 4, 2.5f).Gleam(69, 65, 4, 2.5f);
        foreach (var (x, y) in ((float, float)[])[(76, 26), (26, 78)])
        {
            t.Solid(At(Line("M-22 6Q-14 -6 -6 2T8 0T22 -8", 15), x, y, 1, 30), Tomato, 4);
            t.Shade(At(Line("M-20 6Q-14 -6 -6 2T8 0T20 -8", 4.5f), x, y, 1, 30), Rgb(0xFFD9B8));
        }
    }

    static void Tempura(Toy t)
    {
        t.Solid(Box(-4, 96, 136, 24, 9), Coral, 8).Shade(Box(6, 100, 116, 4, 2), Coral.Light);
        t.Herb(20, 98, 1.7f, -24);
        foreach (var (x, y, d) in ((float, float, float)[])[(38, 58, -20), (72, 54, 10), (104, 62, 34)])
        {
            t.Solid(At("M-5 -34L-20 -52Q-10 -64 0 -54Q10 -64 20 -52L5 -34Z", x, y, 1, d), Orange, 5).Shade(At(Line("M0 -38V-50", 3), x, y, 1, d), Orange.Dark);
            t.Solid(At(Scallop(0, 2, 18, 42, 14, 0.07f), x, y, 1, d), Fried, 8);
            foreach (int s in (int[])[-22, -4, 14]) t.Shade(At(Line("M-8 0Q0 5 9 -2", 3.5f), x, y + s, 1, d), Fried.Dark);
            t.Gleam(x - 6, y - 16, 3, 7, d + 8);
        }
        t.Solid(Svg("M60 86H116Q114 118 100 118H76Q62 118 60 86Z"), Sky, 7).Cut(88, 86, 30, 10, Sky, Choco);
    }

    static void DeviledEggs(Toy t)
    {
        t.Dish(Leaf, Leaf, 64, 56, 64, 68);
        foreach (var (x, y, d) in ((float, float, float)[])[(64, 30, 0), (32, 74, 28), (96, 74, -28)])
        {
            t.Solid(Oval(x, y, 28, 35, d), Tones.White, 8);
            t.Solid(Scallop(x, y + 1, 19, 20, 7, 0.09f, d), Egg, 7, 2.4f).Solid(Scallop(x, y - 3, 11, 11, 5, 0.12f, d), Egg, 4, 1.8f);
            t.Seeds(0xE0342C, 5.5f, 5.5f, (x - 11, y + 6, 0), (x + 11, y + 5, 0), (x, y + 12, 0), (x + 1, y - 5, 0));
        }
    }

    /// <summary>Ribbons of fried dough, pulled through their own middle and dusted with sugar.</summary>
    static void AngelWings(Toy t)
    {
        t.Plate(Violet, 98, 64, 22);
        foreach (var (x, y, d) in ((float, float, float)[])[(66, 26, 14), (60, 56, -16), (68, 86, 6)])
        {
            SKPath Part(string svg) => At(Svg(svg), x, y, 1, d);
            t.Solid(Part("M-4 -8C-20 -22 -44 -20 -56 -10L-48 -2L-56 8L-46 14C-28 18 -14 12 -2 10Z"), Fried, 7);
            t.Solid(Part("M4 -10C20 -16 40 -18 52 -8L46 0L54 10L44 16C26 20 14 14 2 8Z"), Fried, 7);
            t.Solid(Part("M-12 -14C-2 -20 10 -14 14 -2C16 8 12 14 4 15C-4 12 -12 0 -12 -14Z"), Pasta, 5, 2.6f);
            t.Shade(At(Line("M-18 -6Q-32 -11 -42 -6M22 -3Q32 -7 40 -3", 4), x, y, 1, d), Fried.Dark);
            foreach (var (right, down) in ((float, float)[])[(-36, -13), (-24, -12), (-30, 4), (-16, 3), (-2, -8), (4, 3), (26, -10), (37, -9), (24, 6), (36, 6)])
                t.Shade(At(Oval(right, down, 3.6f, 2.8f), x, y, 1, d), SKColors.White);
        }
    }

    static void PekingDuck(Toy t)
    {
        Tone glazed = new(0xFFA05C, 0xCC4E24, 0x94281C, 0x541012);
        t.Plate(Yellow, 102, 66, 22);
        t.Solid(Line("M34 66C12 54 14 30 30 22", 18), glazed, 6);
        t.Solid(Soft(Svg("M24 16L0 23Q-2 33 8 33L28 32Z"), 3), Yellow, 5);
        t.Solid(Circle(33, 19, 17), glazed, 6).Shade(Line("M27 18Q31 23 36 18", 3.5f), glazed.Deep).Gleam(28, 9, 5, 2.5f);
        t.Solid(Svg("M22 72C26 42 60 32 88 40C112 46 124 38 126 26C136 52 128 102 80 104C44 106 18 98 22 72Z"), glazed, 10);
        t.Solid(Svg("M56 64C70 50 96 54 108 68C98 90 64 92 56 64Z"), glazed, 7).Gleam(76, 64, 10, 3.5f, -8);
        t.Gleam(46, 54, 14, 5, -28);
        t.Cut(16, 104, 12, 12, Leaf, Lettuce).Cut(100, 104, 12, 12, Leaf, Lettuce);
        t.Herb(44, 110, 0.9f, 70).Herb(42, 110, 0.9f, 10);
    }

    static void Sushi(Toy t)
    {
        t.Solid(Box(16, 104, 18, 18, 4), Wood, 4).Solid(Box(94, 104, 18, 18, 4), Wood, 4);
        t.Board(-4, 90, 136, 20);
        foreach (int x in (int[])[98, 34])
        {
            bool salmon = x < 64;
            t.Solid(Box(x - 26, 22, 52, 28, 12), Tones.White, 6);
            t.Solid(Svg($"M{x - 32} 34C{x - 32} 10 {x - 14} 2 {x} 2S{x + 32} 10 {x + 32} 34Q{x + 20} 28 {x} 28T{x - 32} 34Z"),
                salmon ? Salmon : Coral, 5);
            t.Shade(Line($"M{x - 16} 22Q{x - 14} 12 {x - 8} 8M{x} 22Q{x + 2} 12 {x + 6} 8M{x + 16} 24Q{x + 18} 16 {x + 20} 14", 3.5f), Rgb(0xFFE0CC));
        }
        foreach (int x in (int[])[30, 98, 64])
        {
            t.Solid(Box(x - 20, 54, 40, 46, 12), Iron, 6);
            t.Cut(x, 64, 20, 14, Iron, Tones.White).Solid(Circle(x, 63, 5.5f), x == 64 ? Leaf : Salmon, 0, 1.5f);
        }
    }

    static void Bread(Toy t)
    {
        t.Board(-4, 98, 136, 24);
        t.Solid(Svg("M40 18C84 6 130 24 130 58C130 86 122 104 104 104H40Z"), Bun, 9);
        foreach (int i in (int[])[0, 1]) t.Solid(At("M-5 26C-15 8 -9 -14 6 -22C15 -10 11 12 -5 26Z", 88 + i * 25, 48 + i * 5, 1, 18), Dough, 4, 2.5f);
        t.Solid(Svg("M38 16C64 16 80 26 80 44C80 54 74 58 72 62V96Q72 106 62 106H14Q4 106 4 96V62C2 58 -4 54 -4 44C-4 26 12 16 38 16Z"), Bun, 7);
        t.Solid(Svg("M38 24C60 24 72 32 72 43C72 51 65 54 64 60V92Q64 98 58 98H18Q12 98 12 92V60C11 54 4 51 4 43C4 32 16 24 38 24Z"), Dough, 0, 0);
        t.Crisp(Dough, (24, 48), (50, 42), (36, 66), (52, 80), (24, 84));
    }
}
