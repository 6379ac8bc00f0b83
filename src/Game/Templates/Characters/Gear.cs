namespace LarderLane;

/// <summary>What the runner wears and rides, hidden until it is needed, and the places on the body that others ask for.</summary>
static class Gear
{
    public static void Equip(ChangeCharModel switcher, SceneObject set, string path)
    {
        var sockets = Json.Parse(Resources.Load<string>(path))!["sockets"]!;
        var (hand, back, crown, face) = (Socket("hand"), Socket("back"), Socket("head"), Socket("face"));

        (switcher.spineTransform, switcher.shoulderTransform, switcher.headJoint, switcher.rightHand) = (Bone("spine"), Bone("shoulder_R"),
            Bone("head"), Bone("hand_R"));
        (switcher.leftFoot, switcher.rightFoot, switcher.MasKEar_L, switcher.MasKEar_R) = (Bone("foot_L"), Bone("foot_R"), Bone("ear_L"),
            Bone("ear_R"));
        switcher.flypackCloudPosition = switcher.zhaohuo_Pos = switcher.xiahua_Pos = back.Transform;
        switcher.xuanyun_Pos = At(crown, new(0, 1.2f, 0), new("xuanyun_Pos")).Transform;

        // the arm that holds the magnet hangs down while the bones rest, and points up when it is used
        var magnet = At(hand, default,
            new("Magnet") { LocalScale = new(0.42f), LocalAngles = new(0, 0, -136), Components = [new MeshRenderer { Model = Prop("magnet") }] });
        switcher.meshCoinMagnet = Hide(magnet.Get<MeshRenderer>()!);
        switcher.CoinMagnetEffect_Pos = At(magnet, new(0, 8, 0), new("CoinMagnetEffect_Pos")).Transform;
        var raft = Below(new("raftRoot"));
        raft.SetParent(Bone("root").Object);
        switcher.raftRoot = raft.Transform;
        WearHelmet();
        WearShoes();
        WearJetpack();
        RideCart();
        RideSpring();
        RideBoard();

        switcher.shadow = Below(new("Shadow") { Components = [new BlobShadow { Size = 3.2f }] }).Get<BlobShadow>();
        switcher.meshBlobShadow = Below(new("Blob Shadow") { Components = [new BlobShadow { Size = 5 }, new GroundShadow()] }).Get<BlobShadow>();
        Below(new("food") { Active = false });

        // ---- words

        Transform Bone(string name) => set.FindDeep(name)!.Transform;

        Model? Prop(string name) => Resources.Load<Model>("Models/Props/" + name);

        SceneObject Below(SceneObject thing)
        {
            thing.SetParent(set, false);
            return thing;
        }

        SceneObject Socket(string name) => SocketOf(set, sockets, name);

        SceneObject At(SceneObject socket, Vector3 aside, SceneObject thing)
        {
            thing.SetParent(socket, false);
            thing.LocalPosition = aside;
            return thing;
        }

        T Hide<T>(T worn) where T : Renderer
        {
            worn.Enabled = false;
            return worn;
        }

        void WearHelmet()
        {
            var helmet = At(face, new(0, 0.2f, 0),
                new("Helmet") { LocalScale = new(0.86f), Components = [new SkinnedRenderer { Model = Prop("helmet_normal") }] });
            new SceneObject("visor") { LocalPosition = new(0, 0.35f, 0), LocalAngles = new(-75, 0, 0) }.SetParent(helmet, false);
            switcher.meshHelmet = Hide(helmet.Get<SkinnedRenderer>()!);
        }

        void WearShoes()
        {
            const float size = 0.6f;
            foreach (string side in (string[])["left", "right"])
            {
                var shoe = Below(new("shoe_" + side) { LocalScale = new(size) });
                shoe.LocalPosition = Bone(side == "left" ? "foot_L" : "foot_R").Position with { Y = 0 };
                shoe.Holding(new SceneObject("Trail")
                {
                    Components = [new ShoeTrail(), new TrailRenderer
                {
                    Time = 0.3f, StartWidth = 2.4f, StartColor = "9CFFB0A0", EndColor = "3EE0FF00", Emitting = false
                }]
                });
                shoe.SetParent(Bone(side == "left" ? "foot_L" : "foot_R").Object);
            }
            switcher.meshSuperShoes = Hide(Below(new("Super Shoes")
            {
                Components = [new SkinnedRenderer
            {
                Model = Prop("super_shoes_pair"), Skeleton = set
            }]
            }).Get<SkinnedRenderer>()!);
        }

        void WearJetpack()
        {
            const float big = 1.35f, small = 0.8f, flicker = 0.12f;
            var burn = new Clip("burn", 2 * flicker, WrapMode.Loop).Scale("flame_left", (0, big), (flicker, small), (2 * flicker, big))
                .Scale("flame_right", (0, small), (flicker, big), (2 * flicker, small));
            var flames = new ClipPlayer { DefaultClip = burn, PlaysDefault = false };
            var pack = new SkinnedRenderer { Model = Prop("jetpack_worn") };
            At(back, default, new("Jetpack") { LocalScale = new(0.72f), Components = [flames, pack] });
            switcher.animFlypack = flames;
            switcher.meshFlypack.Add(Hide(pack));
            switcher.boomFlypack = Below(new("Dropped Jetpack")
            {
                Active = false, LocalScale = new(0.72f), Components = [new MeshRenderer { Model = Prop("jetpack_worn") }]
            });
        }

        void RideSpring()
        {
            const float size = 0.72f;
            var stick = new MeshRenderer { Model = Prop("pogo_stick") };
            Below(new("Pogo Stick") { LocalScale = new(size), Components = [stick] }).SetParent(Bone("root").Object);
            switcher.meshPogostick = Hide(stick);
        }

        void RideBoard()
        {
            const float board = 0.58f, bar = 0.6f, barToRope = 7;
            var deck = new MeshRenderer { Model = Resources.Load<Model>("Models/Canal/wakeboard") };
            Below(new("Wakeboard") { LocalScale = new(board), Components = [deck] }).SetParent(Bone("root").Object);
            switcher.meshWakeboard = Hide(deck);
            var eye = new SceneObject("Eye") { LocalPosition = new(0, 0, barToRope) };
            switcher.towHandle = new() { left = Socket("hand_L").Transform, right = hand.Transform };
            Below(new("Tow Handle")
            {
                Active = false, LocalScale = new(bar), Children = [eye],
                Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Canal/tow_handle") }, switcher.towHandle],
            });
            switcher.sharkLine_L = switcher.sharkLine_R = eye.Transform;

            ParticleSystem spray = Shark.Foam(70, (0.3f, 0.6f), (0.6f, 1.7f), (6, 16)), splash = Particles.Splash(), bubbles = Particles.Splash();
            (spray.FromSize, spray.Gravity) = (new(4, 0.4f, 3), new(0, -40, 0));
            (splash.PlaysOnAwake, bubbles.PlaysOnAwake) = (false, false);
            (bubbles.Loops, bubbles.Burst, bubbles.Emission, bubbles.Speed) = (true, 0, 30, (6, 12));
            Below(new("Spray") { LocalPosition = new(0, 0.8f, -2), LocalAngles = new(-60, 180, 0), Components = [spray] });
            Below(new("Landing Splash") { LocalPosition = new(0, 0.5f, 0), LocalAngles = new(-90, 0, 0), Components = [splash] });
            At(face, default, new("Bubbles") { Components = [bubbles] });
            switcher.sharkWaterParticle = [spray, splash];
            switcher.tuPaoPaoParticel = bubbles;
        }

        void RideCart()
        {
            var cart = new SkinnedRenderer { Model = Resources.Load<Model>("Models/West/cart_ride") };
            Below(new("Mine Cart") { Components = [cart] });
            switcher.meshMineCar = Hide(cart);
            var magnet = new SceneObject("Cart Magnet")
            {
                LocalPosition = new(5.2f, 9.5f, 5.5f), LocalAngles = new(0, 0, -14), LocalScale = new(0.9f),
                Components = [new MeshRenderer { Model = Prop("magnet") }]
            };
            switcher.mineMeshCoinMagnet = Hide(Below(magnet).Get<MeshRenderer>()!);
            switcher.MineCoinMagnetEffect_Pos = magnet.Transform;
            var sparks = new ParticleSystem
            {
                PlaysOnAwake = false, Emission = 70, Lifetime = (0.2f, 0.45f), Speed = (14, 34), Size = (0.5f, 1), Stretch = 4, From = EmitFrom.Cone,
                ConeAngle = 50, Gravity = new(0, -60, 0), StartColor = "FFF3B0", OtherColor = "FFB03E", Shape = ParticleShape.Streak, Glow = 1,
            };
            switcher.mineCarLandEfect = sparks;
            Below(new("Cart Sparks") { LocalPosition = new(0, 1, -7), LocalAngles = new(-35, 180, 0), Components = [sparks] });
            switcher.leaveMineCar = Below(new("Empty Cart")
            {
                Active = false, Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/West/cart_empty") }]
            });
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
