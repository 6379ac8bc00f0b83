namespace LarderLane;

/// <summary>Light and air of every place. The harbour town has the engine's own <see cref="Look"/>.</summary>
static class Looks
{
    public static readonly Look Harbour = new();

    /// <summary>The frontier town in the evening sun.</summary>
    public static readonly Look Canyon = new()
    {
        Sun = new(-0.8f, 0.8f, -0.52f), SunColor = new(1.02f, 0.7f, 0.4f), SkyLight = new(0.42f, 0.4f, 0.6f), GroundLight = new(0.56f, 0.38f, 0.34f),
        SkyTop = "3399DA", SkyMiddle = "C4E2DA", Haze = "FFE0AA", HazeNear = 192, HazeFar = 780,
        Shine = 0.12f,
    };

    public static readonly Look Mine = new()
    {
        Sun = new(-0.45f, 1, -0.62f), SunColor = new(0.72f, 0.54f, 0.4f), SkyLight = new(0.44f, 0.41f, 0.72f), GroundLight = new(0.44f, 0.32f, 0.48f),
        SkyTop = "3E3286", SkyMiddle = "A861AE", Haze = "FFB58C", HazeNear = 176, HazeFar = 682,
        Shine = 0.16f, Clouds = 0,
    };

    public static readonly Look Canal = new()
    {
        Sun = new(-0.62f, 0.9f, -0.62f), SunColor = new(1, 0.7f, 0.42f), SkyLight = new(0.46f, 0.42f, 0.54f), GroundLight = new(0.54f, 0.38f, 0.34f),
        SkyTop = "A79DEB", SkyMiddle = "FDB9B4", Haze = "FFDDB4", HazeNear = 208, HazeFar = 812,
        Shine = 0.12f,
    };

    public static readonly Look Temple = new()
    {
        Sun = new(-0.62f, 1, -0.55f), SunColor = new(0.98f, 0.78f, 0.42f), SkyLight = new(0.4f, 0.5f, 0.5f), GroundLight = new(0.44f, 0.44f, 0.28f),
        SkyTop = "3FAF92", SkyMiddle = "BFE28C", Haze = "F4EE9E", HazeNear = 184, HazeFar = 845,
        Shine = 0.12f,
    };

    /// <summary>The cave with the glowing mushrooms.</summary>
    public static readonly Look Hall = new()
    {
        Sun = new(-0.3f, 1, -0.45f), SunColor = new(0.62f, 0.62f, 0.86f), SkyLight = new(0.4f, 0.4f, 0.74f), GroundLight = new(0.16f, 0.46f, 0.52f),
        SkyTop = "231F5C", SkyMiddle = "3B4FA6", Haze = "3FA9C4", HazeNear = 112, HazeFar = 494,
        Shine = 0.12f, Rim = 1.3f, Clouds = 0,
    };

    public static readonly Look GreatWall = new()
    {
        Sun = new(-0.8f, 0.8f, -0.55f), SunColor = new(1, 0.68f, 0.46f), SkyLight = new(0.46f, 0.42f, 0.64f), GroundLight = new(0.56f, 0.42f, 0.46f),
        SkyTop = "6E86E6", SkyMiddle = "F9A8B4", Haze = "FFDDB4", HazeNear = 185, HazeFar = 860,
        Shine = 0.12f,
    };

    public static readonly Look Forest = new()
    {
        Sun = new(-0.66f, 1, -0.5f), SunColor = new(1.05f, 0.86f, 0.5f), SkyLight = new(0.36f, 0.47f, 0.56f), GroundLight = new(0.42f, 0.42f, 0.36f),
        SkyTop = "4FB4DE", SkyMiddle = "BDEBD8", Haze = "F3F6CC", HazeNear = 124, HazeFar = 450,
        Shine = 0.1f,
    };

    public static readonly Look FloatingMarket = new()
    {
        Sun = new(-0.85f, 0.72f, -0.42f), SunColor = new(1.08f, 0.66f, 0.38f), SkyLight = new(0.42f, 0.38f, 0.62f),
        GroundLight = new(0.58f, 0.38f, 0.38f),
        SkyTop = "5A63C4", SkyMiddle = "EE8DA4", Haze = "FFCB94", HazeNear = 184, HazeFar = 812,
        Shine = 0.16f,
    };

    public static readonly Look RailYard = new()
    {
        Sun = new(-0.72f, 0.8f, -0.5f), SunColor = new(0.66f, 0.44f, 0.42f), SkyLight = new(0.34f, 0.35f, 0.68f),
        GroundLight = new(0.36f, 0.27f, 0.44f),
        SkyTop = "272B74", SkyMiddle = "7B56BC", Haze = "F58F84", HazeNear = 184, HazeFar = 748,
        Shine = 0.18f,
    };
}
