namespace LarderLane;

/// <summary>What carries the runner over the street, or along its side.</summary>
partial class Stretch
{
    const float WallEnd = 24, WallPart = 60, WallHeight = 12, OnWall = 28.8f, SwingHeight = 100;

    /// <summary>The way that a swing carries; the lane in which it ends needs free ground behind that.</summary>
    public const float SwingWay = 350;

    static Curve[] SwingHeights => field ??= [.. Hero.All.Select(static hero => ReadSwing(hero.Type))];

    /// <summary>The heights at which each character's hand stays on the ring.</summary>
    static Curve ReadSwing(CharacterType who)
    {
        string path = $"Models/Characters/{who.ToString().ToLowerInvariant()}_rides";
        var keys = Json.Parse(Resources.Load<string>(path))!["clips"]!["swing"]!["height"]!.AsArray();
        return Curve.Straight([.. keys.Select(static key => ((float)key![0]!, (float)key[1]!))]);
    }

    /// <summary>A ring on a rope: whoever touches it flies over all that stands in his lane, along an arc of coins.</summary>
    public Stretch Swing(Lane lane, float z) => Rope(lane, z, true).SwingCoins(lane, z);

    /// <summary>The ring alone, for a rope that hangs from something else.</summary>
    internal Stretch Rope(Lane lane, float z, bool hasPost = false)
    {
        const float pivot = 61.5f;
        SceneObject Part(string name, float y) => new(name)
        {
            LocalPosition = new(0, y, 0), Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/West/swing"), Part = name }],
        };
        var rope = Part("rope", pivot);
        var zone = new BoxCollider { Center = new(0, 22, 0), Size = new(Width, 44, 8), IsTrigger = true };
        return Carries(z).Lay(lane, z, new("Swing")
        {
            Components =
            [
                new TrackObject(), zone, new SwingPickup { sling = rope.Transform, pickupCollider = zone, SwingHeight = SwingHeight, SwingDistance = SwingWay, curve = SwingHeights },
            ],
            Children = hasPost ? [Part("post", 0), rope] : [rope],
        });
    }

    internal Stretch SwingCoins(Lane lane, float z)
    {
        const float lowest = 0.1f, highest = 0.94f, coinHeight = 4;
        for (float t = lowest; t < highest; t += Spacing / SwingWay)
            Coin(lane, z + t * SwingWay, coinHeight + SwingHeights[0].Evaluate(t) * SwingHeight);
        return this;
    }

    /// <summary>
    /// A wall beside an outer lane, with coins, for who swipes towards it. It stays on its side, so the piece must be laid as it is written.
    /// </summary>
    public Stretch RunWall(string place, Lane lane, float z, int parts)
    {
        int side = lane == Lane.Left ? -1 : 1;
        float way = 2 * WallEnd + parts * WallPart;
        Add(kit.ShowBeside(side, $"run_{place}_start", 0, 0, z, 0, false)).Add(kit.ShowBeside(side, $"run_{place}_end", 0, 0, z + way - WallEnd, 0, false));
        for (int i = 0; i < parts; i++) Add(kit.ShowBeside(side, $"run_{place}_middle", 0, 0, z + WallEnd + i * WallPart, 0, false));
        return Exactly().Add(Line(new(side * OnWall, WallHeight, z + 2 * WallEnd), way - 3 * WallEnd)).Wall(lane, z, way);
    }

    /// <summary>Where one can run along a wall, without the wall itself.</summary>
    internal Stretch Wall(Lane lane, float z, float way)
    {
        var zone = new BoxCollider { Center = new(0, 14, way / 2), Size = new(Width, 40, way), IsTrigger = true };
        return Carries(z).Lay(new("Wall") { LocalPosition = At(lane, z), Components = [new TrackObject(), zone, new Wall { bCollider = zone, height = WallHeight }] });
    }
}
