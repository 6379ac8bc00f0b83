namespace LarderLane.Bench;

/// <summary>A harbour street as full as the game ever gets, with everything moving: some 300 pieces, 150 coins, twelve runners.</summary>
static class Street
{
    public const float Length = 960;
    const float Tile = 240;

    public static SceneObject Make(int runners = 12, int coins = 150) => new("Street")
    {
        Children =
        [
            .. Ground(),
            .. Houses(),
            .. KerbSide(),
            .. Obstacles(),
            .. Coins(coins),
            Runners(runners),
        ],
    };

    static SceneObject Piece(string model, float x, float z, float turn = 0, float y = 0, bool casts = true) =>
        new(model, Turned(turn))
        {
            LocalPosition = new(x, y, z),
            Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/World/" + model), CastsShadow = casts }]
        };

    static Transform Turned(float degrees) => new() { LocalAngles = new(0, degrees, 0) };

    static IEnumerable<SceneObject> Ground()
    {
        for (float z = 0; z < Length; z += Tile)
        {
            yield return Piece(z == Tile ? "ground_crossing" : "ground_street", 0, z, casts: false);
            yield return Piece("pavement", 0, z, casts: false);
            yield return Piece("pavement", 0, z + Tile, 180, casts: false);
        }
    }

    static IEnumerable<SceneObject> Houses()
    {
        string[] row = ["house_fish", "house_cafe", "house_flower", "house_home", "clock_tower", "house_bakery", "house_ice", "house_tall",
            "house_arcade", "house_harbour"];
        for (int side = -1; side <= 1; side += 2)
        {
            int next = side + 1;
            for (float z = 0; ; next++)
            {
                var house = Piece(row[next % row.Length], side * 44, z, side > 0 ? 0 : 180, 1.2f, side > 0);
                // the room in its row: from z = 0 to as far as it would reach without the overhang of its roof
                var bounds = house.Get<MeshRenderer>()!.Model!.Bounds;
                float width = bounds.Min.Z + bounds.Max.Z;
                if (z + width > Length) break;
                if (side < 0) house.LocalPosition += new Vector3(0, 0, width);
                z += width + 0.6f;
                yield return house;
            }
        }
    }

    static IEnumerable<SceneObject> KerbSide()
    {
        string[] things = ["lamp", "flower_box", "palm", "crates", "lamp", "bench", "tree", "barrel", "lamp", "lemon_tree", "parasol", "cypress"];
        for (int i = 0; i < Length / 10; i++)
            yield return Piece(things[(i / 2 + i % 2 * 2) % things.Length], i % 2 == 0 ? 38.5f : -38.5f, 10 + i / 2 * 20, i % 2 * 180, 1.2f);
        for (int i = 0; i < 3; i++) yield return Piece("garland", 0, 200 + i * 320);
    }

    /// <summary>The game's own, twice; nobody runs here for whom they could fade away.</summary>
    static IEnumerable<SceneObject> Obstacles()
    {
        const float half = Length / 2;
        for (float start = 0; start < Length; start += half)
        {
            var piece = new Stretch(StreetKit.Harbour, "Obstacles", half).Train(Lane.Left, 70, 2).JumpBarrier(Lane.Middle, 101).RollBar(Lane.Right, 128)
                .Ramp(Lane.Middle, 162).Bush(Lane.Right, 232).Train(Lane.Right, 300).Block(Lane.Middle, 341).Car(Lane.Left, 345)
                .JumpBarrier(Lane.Left, 410).RollBar(Lane.Middle, 430).Build();
            foreach (var script in piece.Get<TrackPiece>()!.trackUpdateFuncScript) script.Enabled = false;
            foreach (var thing in piece.Children.ToArray())
            {
                thing.SetParent(null, false);
                thing.LocalPosition += new Vector3(0, 0, start);
                yield return thing;
            }
        }
    }

    /// <summary>
    /// Rows of six, changing the lane; over the middle lane's barriers they show how to jump. The second lap lies beside the first.
    /// </summary>
    static IEnumerable<SceneObject> Coins(int count)
    {
        const int Apart = 8, Lap = (int)Length / Apart;
        var model = Resources.Load<Model>("Models/World/coin");
        for (int i = 0; count > 0; i++)
        {
            int lane = (i / 8 + i / Lap) % 3 - 1, n = i % 8;
            if (n > 5) continue;
            count--;
            float arc = lane == 0 ? 0.64f * n * (5 - n) * 2 : 0;
            yield return new SceneObject("coin", Turned(i * 29))
            {
                LocalPosition = new(lane * 20, 3 + arc, i * Apart % Length),
                Components = [new MeshRenderer { Model = model, CastsShadow = false, KeepsColor = true }, new BlobShadow { Size = 3.4f, Ground = 0 },
                    new Spinner()],
            };
        }
    }

    static SceneObject Runners(int count)
    {
        string[] looks = ["quillo", "bexel", "tamsy", "quillo_pirate", "bexel_pilot", "tamsy_explorer", "quillo_lion", "bexel_clown", "tamsy_winter",
            "quillo_cowboy", "bexel_robot", "tamsy_gown"];
        return new("Runners")
        {
            Components = [new Forward()],
            Children = [.. Enumerable.Range(0, count)
                .Select(i => Runner(looks[i % looks.Length],
                    count == 1 ? default : new Vector3((i % 3 - 1) * 10.5f + i / 3 % 2 * 3 - 1.5f, 0, i / 3 * 13)))],
        };
    }

    /// <summary>Lets the runners collect the coins and bump into things, as in a run.</summary>
    public static void AddContacts(SceneObject street)
    {
        foreach (var piece in street.GetAllInChildren<MeshRenderer>())
        {
            if (piece.GetInParents<BoxCollider>() != null) continue;
            var bounds = piece.Model!.Bounds;
            bool coin = piece.Name == "coin";
            if (coin || Math.Abs(piece.Transform.Position.X) < 25 && piece.Name != "garland" && !piece.Name.StartsWith("ground", StringComparison.Ordinal))
                piece.Object.Add(new BoxCollider { Center = bounds.Center, Size = bounds.Size, IsTrigger = coin });
        }
        foreach (var runner in street.GetAllInChildren<ClipPlayer>())
            runner.Object.Add(new CapsuleCollider { Center = new(0, 5, 0), Radius = 2, Height = 10, IsTrigger = true });
    }

    public static SceneObject Runner(string look, Vector3 at, string clip = "Run1")
    {
        var player = new ClipPlayer();
        foreach (var known in Resources.Load<Model>("Models/Characters/" + look.Split('_')[0])!.Clips) player.AddClip(known, known.Name);
        return new(look)
        {
            LocalPosition = at,
            Components =
            [
                new SkinnedRenderer { Model = Resources.Load<Model>("Models/Characters/" + look), Hidden = ["eyes_closed"] },
                player, new BlobShadow { Size = 5, Ground = 0 }, new Plays(clip),
            ],
        };
    }

    sealed class Plays(string clip) : Component
    {
        protected override void Start() => Get<ClipPlayer>()!.Play(clip);
    }

    sealed class Spinner : Component
    {
        protected override void Update() => Transform.Rotate(new(0, 170 * Time.Delta, 0));
    }

    /// <summary>Runs along the street, again and again.</summary>
    sealed class Forward : Component
    {
        protected override void Update()
        {
            float z = Transform.LocalPosition.Z + 60 * Time.Delta;
            Transform.LocalPosition = new(0, 0, z > Length / 2 ? z - Length / 2 : z);
        }
    }
}
