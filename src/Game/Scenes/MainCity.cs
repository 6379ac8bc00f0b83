namespace LarderLane;

static partial class Scenes
{
    /// <summary>The first city.</summary>
    [Scene("MainCity")]
    static IEnumerable<SceneObject> MakeMainCity()
    {
        var (left, right) = (new SceneObject("Left Lane") { LocalPosition = new(-20, 0, 0) }, new SceneObject("Right Lane") { LocalPosition = new(20, 0, 0) });
        yield return new("MainCity")
        {
            Components = [new Track { cityName = "MainCity", trackLeft = left.Transform, trackRight = right.Transform }],
            // [Later] the real pieces
            Children =
            [
                left, right,
                Street(),
                Street(Block("barrier_jump", 0, 120, 10), Block("barrier_roll", 1, 120, 28, 8)),
                Street(Block("block_low", 1, 60, 7), Tram("tram_blue", 0, 100), Tram("tram_blue_middle", 0, 160)),
                Street(Block("barrier_roll", 0, 40, 28, 8), Block("barrier_jump", 2, 160, 10), Block("bush_jump", 1, 190, 9)),
                Street(Ramp(1, 20), Tram("tram_teal", 1, 58), Tram("tram_teal_middle", 1, 118), Tram("tram_violet", 2, 120)),
            ],
        };
    }

    static SceneObject Street(params SceneObject[] obstacles)
    {
        const float length = 240;
        string[] houses = ["house_cafe", "house_bakery", "house_flower", "house_ice", "house_tall"];
        var piece = new SceneObject("Street")
        {
            Components = [new TrackPiece { zSize = length }],
            Children =
            [
                new("Ground") { Tag = "Ground", Components = [new BoxCollider { Center = new(0, -5, length / 2), Size = new(240, 10, length) }] },
                Show("ground_street", default), Show("pavement", default), Show("pavement", new(0, 0, length), 180), .. obstacles,
            ],
        };
        for (int i = 0; i < houses.Length; i++)
        {
            Show(houses[i], new(44, 1.2f, 48 * i)).SetParent(piece, false);
            Show(houses[^(i + 1)], new(-44, 1.2f, 48 * i + 44), 180).SetParent(piece, false);
        }
        return piece;
    }

    static SceneObject Show(string model, Vector3 at, float turn = 0) =>
        new(model) { LocalPosition = at, LocalAngles = new(0, turn, 0), Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/World/" + model) }] };

    static SceneObject Block(string model, int lane, float z, float height, float above = 0)
    {
        var block = Show(model, new(20 * (lane - 1), 0, z));
        block.Add(new BoxCollider { Center = new(0, above + height / 2, 5), Size = new(17, height, 10) });
        if (above > 0) block.Add(new SeeThrough());
        block.Tag = "HitBarrier";
        block.Layer = Layers.Obstacle;
        return block;
    }

    static SceneObject Tram(string model, int lane, float z)
    {
        var tram = Show(model, new(20 * (lane - 1), 0, z));
        tram.Add(new BoxCollider { Center = new(0, 13, 30), Size = new(17, 26, 60) });
        tram.Tag = "HitTrain";
        tram.Layer = Layers.Obstacle;
        return tram;
    }

    static SceneObject Ramp(int lane, float z)
    {
        const float length = 38, height = 26;
        var ramp = Show("ramp", new(20 * (lane - 1), 0, z));
        float slope = MathF.Atan2(height, length) * Maths.Degrees;
        new SceneObject("Slope")
        {
            Tag = "Ground", LocalAngles = new(-slope, 0, 0),
            Components = [new BoxCollider { Center = new(0, -1, MathF.Sqrt(length * length + height * height) / 2), Size = new(17, 2, MathF.Sqrt(length * length + height * height)) }],
        }.SetParent(ramp, false);
        return ramp;
    }
}
