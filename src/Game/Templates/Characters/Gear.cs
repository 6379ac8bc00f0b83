namespace LarderLane;

/// <summary>What the runner wears and rides, hidden until it is needed, and the places on the body that others ask for.</summary>
static class Gear
{
    const float JetpackSize = 0.72f;

    /// <summary>A model at a socket of the body. "root" moves with the whole figure; without a place it stays at the feet.</summary>
    sealed record Thing(string Name, string Place, string Model, float Size, Func<ChangeCharModel, Model?, Renderer> Look)
    {
        public Vector3 At { get; init; }
        public Vector3 Angles { get; init; }
    }

    static readonly Thing[] Things =
    [
        // the arm that holds the magnet hangs down while the bones rest, and points up when it is used
        new("Magnet", "hand", "Props/magnet", 0.42f, static (who, model) => who.meshCoinMagnet = new() { Model = model }) { Angles = new(0, 0, -136) },
        new("Helmet", "face", "Props/helmet_normal", 0.86f, static (who, model) => who.meshHelmet = new() { Model = model }) { At = new(0, 0.2f, 0) },
        new("Jetpack", "back", "Props/jetpack_worn", JetpackSize, static (who, model) => (who.meshFlypack = [new() { Model = model }])[0]),
        new("Pogo Stick", "root", "Props/pogo_stick", 0.72f, static (who, model) => who.meshPogostick = new MeshRenderer { Model = model }),
        new("Wakeboard", "root", "Canal/wakeboard", 0.58f, static (who, model) => who.meshWakeboard = new MeshRenderer { Model = model }),
        new("Mine Cart", "", "West/cart_ride", 1, static (who, model) => who.meshMineCar = new() { Model = model }),
        new("Cart Magnet", "", "Props/magnet", 0.9f, static (who, model) => who.mineMeshCoinMagnet = new() { Model = model })
        {
            At = new(5.2f, 9.5f, 5.5f), Angles = new(0, 0, -14),
        },
    ];

    public static void Equip(ChangeCharModel switcher, SceneObject set, string path)
    {
        var body = new Body(set, Json.Parse(Resources.Load<string>(path))!["sockets"]!);
        NamePlaces(switcher, body);
        foreach (var thing in Things)
        {
            var look = thing.Look(switcher, Resources.Load<Model>("Models/" + thing.Model));
            look.Enabled = false;
            body.Hang(thing.Place, new(thing.Name) { LocalPosition = thing.At, LocalAngles = thing.Angles, LocalScale = new(thing.Size), Components = [look] });
        }
        switcher.meshHelmet!.Object.Holding(new SceneObject("visor") { LocalPosition = new(0, 0.35f, 0), LocalAngles = new(-75, 0, 0) });        // open
        var aboveMagnet = new SceneObject("CoinMagnetEffect_Pos") { LocalPosition = new(0, 8, 0) };
        switcher.meshCoinMagnet!.Object.Holding(aboveMagnet);
        (switcher.CoinMagnetEffect_Pos, switcher.MineCoinMagnetEffect_Pos) = (aboveMagnet.Transform, switcher.mineMeshCoinMagnet!.Transform);
        WearShoes(switcher, body);
        LightJetpack(switcher, body);
        RideCart(switcher, body);
        RideBoard(switcher, body);

        switcher.shadow = body.Hang("", new("Shadow") { Components = [new BlobShadow { Size = 3.2f }] }).Get<BlobShadow>();
        switcher.meshBlobShadow = body.Hang("", new("Blob Shadow") { Components = [new BlobShadow { Size = 5 }, new GroundShadow()] }).Get<BlobShadow>();
        body.Hang("", new("food") { Active = false });
    }

    static void NamePlaces(ChangeCharModel switcher, Body body)
    {
        (switcher.spineTransform, switcher.shoulderTransform, switcher.headJoint) = (body.Bone("spine"), body.Bone("shoulder_R"), body.Bone("head"));
        (switcher.rightHand, switcher.leftFoot, switcher.rightFoot) = (body.Bone("hand_R"), body.Bone("foot_L"), body.Bone("foot_R"));
        (switcher.MasKEar_L, switcher.MasKEar_R) = (body.Bone("ear_L"), body.Bone("ear_R"));
        switcher.flypackCloudPosition = switcher.zhaohuo_Pos = switcher.xiahua_Pos = body.Socket("back").Transform;
        switcher.xuanyun_Pos = body.Hang("head", new("xuanyun_Pos") { LocalPosition = new(0, 1.2f, 0) }).Transform;
        switcher.raftRoot = body.Hang("root", new("raftRoot")).Transform;
    }

    static void WearShoes(ChangeCharModel switcher, Body body)
    {
        // whoever has wide feet stands with them wide apart; the runner's own soles must not show
        const float size = 0.82f, below = -0.1f;
        // the model looks for its two parts by these names
        foreach (var (shoe, foot) in ((string, string)[])[("shoe_left", "foot_L"), ("shoe_right", "foot_R")])
        {
            var ankle = body.Bone(foot).Position;
            var trail = new TrailRenderer { Time = 0.3f, StartWidth = 2.4f, StartColor = "9CFFB0A0", EndColor = "3EE0FF00", Emitting = false };
            body.Hang("", new(shoe)
            {
                LocalScale = new(size * MathF.Abs(ankle.X)), LocalPosition = ankle with { Y = below },
                Children = [new("Trail") { Components = [new ShoeTrail(), trail] }],
            }).SetParent(body.Bone(foot).Object);
        }
        switcher.meshSuperShoes = new() { Model = Resources.Load<Model>("Models/Props/super_shoes_pair"), Skeleton = body.Set, Enabled = false };
        body.Hang("", new("Super Shoes") { Components = [switcher.meshSuperShoes] });
    }

    static void LightJetpack(ChangeCharModel switcher, Body body)
    {
        const float big = 1.35f, small = 0.8f, flicker = 0.12f;
        var burn = new Clip("burn", 2 * flicker, WrapMode.Loop).Scale("flame_left", (0, big), (flicker, small), (2 * flicker, big))
            .Scale("flame_right", (0, small), (flicker, big), (2 * flicker, small));
        switcher.animFlypack = new() { DefaultClip = burn, PlaysDefault = false };
        switcher.meshFlypack[0].Object.Add(switcher.animFlypack);
        switcher.boomFlypack = body.Hang("", Dropped("Dropped Jetpack", "Props/jetpack_worn", JetpackSize));
    }

    static void RideBoard(ChangeCharModel switcher, Body body)
    {
        const float bar = 0.6f, barToRope = 7;
        var eye = new SceneObject("Eye") { LocalPosition = new(0, 0, barToRope) };
        switcher.towHandle = new() { left = body.Socket("hand_L").Transform, right = body.Socket("hand").Transform };
        body.Hang("", new("Tow Handle")
        {
            Active = false, LocalScale = new(bar), Children = [eye],
            Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Canal/tow_handle") }, switcher.towHandle],
        });
        switcher.sharkLine_L = switcher.sharkLine_R = eye.Transform;

        ParticleSystem spray = Shark.Foam(70, (0.3f, 0.6f), (0.6f, 1.7f), (6, 16)), splash = Particles.Splash(), bubbles = Particles.Splash();
        (spray.FromSize, spray.Gravity) = (new(4, 0.4f, 3), new(0, -40, 0));
        (splash.PlaysOnAwake, bubbles.PlaysOnAwake) = (false, false);
        (bubbles.Loops, bubbles.Burst, bubbles.Emission, bubbles.Speed) = (true, 0, 30, (6, 12));
        body.Hang("", new("Spray") { LocalPosition = new(0, 0.8f, -2), LocalAngles = new(-60, 180, 0), Components = [spray] });
        body.Hang("", new("Landing Splash") { LocalPosition = new(0, 0.5f, 0), LocalAngles = new(-90, 0, 0), Components = [splash] });
        body.Hang("face", new("Bubbles") { Components = [bubbles] });
        switcher.sharkWaterParticle = [spray, splash];
        switcher.tuPaoPaoParticel = bubbles;
    }

    static void RideCart(ChangeCharModel switcher, Body body)
    {
        switcher.mineCarLandEfect = new()
        {
            PlaysOnAwake = false, Emission = 70, Lifetime = (0.2f, 0.45f), Speed = (14, 34), Size = (0.5f, 1), Stretch = 4, From = EmitFrom.Cone,
            ConeAngle = 50, Gravity = new(0, -60, 0), StartColor = "FFF3B0", OtherColor = "FFB03E", Shape = ParticleShape.Streak, Glow = 1,
        };
        body.Hang("", new("Cart Sparks") { LocalPosition = new(0, 1, -7), LocalAngles = new(-35, 180, 0), Components = [switcher.mineCarLandEfect] });
        switcher.leaveMineCar = body.Hang("", Dropped("Empty Cart", "West/cart_empty", 1));
    }

    /// <summary>What he leaves behind on the road.</summary>
    static SceneObject Dropped(string name, string model, float size) => new(name)
    {
        Active = false, LocalScale = new(size), Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/" + model) }],
    };

    readonly record struct Body(SceneObject Set, JsonNode Sockets)
    {
        public Transform Bone(string name) => Set.FindDeep(name)!.Transform;
        public SceneObject Socket(string name) => Set.FindDeep("at " + name) ?? SocketOf(Set, Sockets, name);

        public SceneObject Hang(string place, SceneObject thing)
        {
            thing.SetParent(place is "" or "root" ? Set : Socket(place), false);
            if (place == "root") thing.SetParent(Bone("root").Object);
            return thing;
        }
    }

    /// <summary>A place in the figure's own axes that moves with a bone; the file's x is mirrored.</summary>
    public static SceneObject SocketOf(SceneObject set, JsonNode sockets, string name)
    {
        var (note, place) = (sockets[name]!, new SceneObject("at " + name));
        place.LocalPosition = new(-(float)note["at"]![0]!, (float)note["at"]![1]!, (float)note["at"]![2]!);
        place.SetParent(set, false);
        place.SetParent(set.FindDeep((string)note["bone"]!));
        return place;
    }
}
