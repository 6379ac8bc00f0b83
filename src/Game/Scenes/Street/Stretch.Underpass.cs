namespace LarderLane;

/// <summary>A way below the street: stairs down, a hall, stairs up. There is no room to jump, so nothing lies there that asks for it.</summary>
partial class Stretch
{
    const float Deep = 40, StairWay = 80, HallSection = 60, GroundTile = 240;

    /// <summary>Who jumps here at full speed would still be in the air at the stairs, and has to come down in a hurry.</summary>
    const float BeforeStairs = 145;

    /// <summary>Where the street is missing, since it leads below it. Length is left for a hall of whole sections between the stairs.</summary>
    public (float From, float To) Trench { get; init; }

    /// <summary>The underpass itself, in the <see cref="Trench"/>; what lies below is in the runner's way.</summary>
    public Stretch Underpass(Func<Stretch, Stretch> below)
    {
        var (from, to) = Trench;
        float hall = from + StairWay, end = to - StairWay, way = end - hall;
        Stairs(from, TunnelType.Downstair).Stairs(end, TunnelType.Upstair);
        Add(kit.Show("underpass_gate", new(0, 0, hall), 0, false));
        float tile = way / MathF.Ceiling(way / GroundTile);
        for (float z = hall; z < end - 1; z += tile)
        {
            var floor = kit.Show("ground_quay", new(0, -Deep, z), 0, false);
            floor.LocalScale = new(1, 1, tile / GroundTile);
            Add(floor);
        }
        for (float z = hall; z < end; z += HallSection)
            Add(kit.Show((int)(z / HallSection) % 2 == 0 ? "underpass_hall" : "underpass_hall_b", new(0, 0, z), 0, false));
        Floor(hall, end, -Deep).Floor(hall, end, 0);
        Carries(from - BeforeStairs).Rule(Tags.Underpass, from - BeforeStairs, to, -Deep, 8).Rule(Tags.Subway, hall, end, -Deep, 3);
        Add(new("Hall")
        {
            LocalPosition = new(0, -Deep / 2, hall),
            Components =
            [
                new Tunnel { type = TunnelType.Tunnel },
                new BoxCollider { Center = new(0, 0, way / 2), Size = new(3 * LaneWidth, Deep, way), IsTrigger = true },
            ],
        });
        _floor = -Deep;
        below(this);
        _floor = 0;
        return this;
    }

    /// <summary>Coins down the stairs that begin at z, or up those.</summary>
    public Stretch StairCoins(Lane lane, float z, bool down)
    {
        var line = Line(At(lane, z, down ? 1 : 1 - Deep), MathF.Sqrt(StairWay * StairWay + Deep * Deep), MathF.Atan2(down ? Deep : -Deep, StairWay) * Maths.Degrees);
        line.SetParent(_lanes, false);
        return this;
    }

    Stretch Stairs(float z, TunnelType type)
    {
        bool down = type == TunnelType.Downstair;
        float slope = MathF.Sqrt(StairWay * StairWay + Deep * Deep);
        SceneObject start = new("Start") { LocalPosition = new(0, down ? 0 : -Deep, 0) },
            end = new("End") { LocalPosition = new(0, down ? -Deep : 0, StairWay) }, middle = new("Middle") { LocalPosition = new(0, 0, StairWay / 2) };
        return Add(new("Stairs")
        {
            LocalPosition = new(0, 0, z),
            Components =
            [
                new Tunnel { type = type, start = start.Transform, end = end.Transform, fadeInOut = middle.Transform },
                new BoxCollider { Center = new(0, 0, StairWay / 2), Size = new(3 * LaneWidth, 4 * Deep, StairWay), IsTrigger = true },
            ],
            Children =
            [
                start, middle, end, kit.Show("underpass_stairs", new(0, 0, down ? StairWay : 0), down ? 180 : 0, false),
                new("Steps")
                {
                    Tag = Tags.Ground, LocalPosition = start.LocalPosition,
                    LocalAngles = new(MathF.Atan2(down ? Deep : -Deep, StairWay) * Maths.Degrees, 0, 0),
                    Components = [new BoxCollider { Center = new(0, -1, slope / 2), Size = new(3 * LaneWidth, 2, slope) }],
                },
            ],
        });
    }

    /// <summary>A mark across all lanes where a tunnel begins or ends, for the camera.</summary>
    internal Stretch Through(TunnelType type, float z, float way = 180) => Add(Across(z, new Tunnel { type = type, startnewTunnelLength = way }));

    /// <summary>Where other rules hold for the runner, between two heights.</summary>
    internal Stretch Rule(string tag, float from, float to, float low, float high) => Add(new(tag)
    {
        Tag = tag, LocalPosition = new(0, 0, from),
        Components = [Switched(new BoxCollider { Center = new(0, (low + high) / 2, (to - from) / 2), Size = new(3 * LaneWidth, high - low, to - from), IsTrigger = true })],
    });
}
