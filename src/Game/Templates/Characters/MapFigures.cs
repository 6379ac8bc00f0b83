using SkiaSharp;
using static LarderLane.ClipLists;

namespace LarderLane;

/// <summary>The characters as they walk, build and row on the map.</summary>
static class MapFigures
{
    public static MapFigure Make(Hero hero)
    {
        var skins = MenuFigures.MakeExtra(hero, out var player);
        var set = skins.Object;
        string path = Wardrobe.PathOf(hero.Type);
        foreach (var clip in ClipsOf(Resources.Load<Model>(path + "_map")!, "walk", "idle", "build", "rowing"))
        {
            clip.WrapMode = WrapMode.Loop;
            player.AddClip(clip);
        }
        var hand = Gear.SocketOf(set, Json.Parse(Resources.Load<string>(path))!["sockets"]!, "hand");
        SceneObject hammer = Tool("hammer"), oar = Tool("oar"), boat = new("Boat")
        {
            Active = false, Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Props/rowing_boat") }],
            Children = [new("Foam") { LocalPosition = new(0, 0.4f, -4), Components = [Foam()] }],
        };
        set.Holding(boat, new SceneObject("Shadow") { LocalPosition = new(0, 0.1f, 0), Components = [Shadow()] });
        hand.Holding(hammer, oar);
        var figure = new MapFigure { Skins = skins, Clips = player, Hammer = hammer, Oar = oar, Boat = boat };
        set.With(figure);
        return figure;

        static SceneObject Tool(string name) => new(name)
        {
            Active = false, LocalAngles = new(46, 90, 90), Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Props/" + name) }]
        };
    }

    static ParticleSystem Foam() => new()
    {
        Emission = 12, Lifetime = (0.6f, 1.1f), Speed = (0.5f, 2), Size = (1.2f, 2.4f), Growth = (0.5f, 1.5f), From = EmitFrom.Box,
        FromSize = new(2, 0.2f, 1), StartColor = "FFFFFFB0", Shape = ParticleShape.Soft,
    };

    /// <summary>A soft dark round on the ground. The houses in front have to cover it, so it is a picture like theirs.</summary>
    static MeshRenderer Shadow()
    {
        const int pixels = 32;
        const float half = 3.4f;
        var colors = new SKColor[pixels * pixels];
        for (int i = 0; i < colors.Length; i++)
        {
            float x = (i % pixels + 0.5f) / pixels * 2 - 1, y = (i / pixels + 0.5f) / pixels * 2 - 1;
            colors[i] = new SKColor(38, 30, 70, (byte)(120 * Maths.SmoothStep(1, 0, MathF.Sqrt(x * x + y * y))));
        }
        var picture = new SKBitmap(new SKImageInfo(pixels, pixels, SKColorType.Rgba8888, SKAlphaType.Premul)) { Pixels = colors };
        return new()
        {
            Material = new(Shading.Plain, "Shadow") { Texture = Texture.FromPixels(picture) }, CastsShadow = false,
            Mesh = new([Corner(-1, -1), Corner(1, -1), Corner(-1, 1), Corner(1, 1)], [0, 1, 2, 1, 3, 2]),
        };

        static Vertex Corner(float x, float z) => new(new(x * half, 0, z * half), Vector3.UnitY, new(x / 2 + 0.5f, z / 2 + 0.5f));
    }
}
