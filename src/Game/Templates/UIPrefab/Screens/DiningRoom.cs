namespace LarderLane;

/// <summary>The kitchen behind the dinner table, with the guests, the plates and a camera of its own. It stands far away from the world.</summary>
static class DiningRoom
{
    const float TableTop = 7.2f, DishHeight = 0.8f, PlateSize = 0.66f, GuestSize = 1.45f;

    static readonly Vector3 place = new(0, -4000, 0), eye = new(0, 34, 66), target = new(0, 8.6f, -8), plateAt = new(-5.3f, TableTop, 0);

    /// <summary>How high everybody has to sit, so that his hands lie on the table; one needs a cushion.</summary>
    static readonly float[] seats = [1.5f, 1.6f, 2.9f];

    public static CharEatingManager Make(ServingPlate normal, ServingPlate gold)
    {
        Color wall = "F6D9A8";
        var eyes = new Camera
        {
            Order = CanvasOrder.Square, LayerMask = Layers.Mask(Layers.Celebration), FieldOfView = 25, ShadowLength = 110,
            Look = new Look
            {
                Sun = new(-0.55f, 1, 0.75f), HazeNear = 300, HazeFar = 900, SkyTop = wall, SkyMiddle = wall, Haze = wall, Clouds = 0
            },
        };
        var room = new CharEatingManager { camera = eyes, CharRoot = new("Kitchen") };
        foreach (string part in (ReadOnlySpan<string>)["kitchen_room", "kitchen_sides", "kitchen_counter", "kitchen_stove", "kitchen_shelves", "table"])
            room.CharRoot.Holding(StreetKit.Props.Show(part, default));
        for (int i = 0; i < Hero.All.Length; i++)
        {
            var guest = MakeGuest(Hero.All[i]);
            (guest.Object.LocalPosition, guest.Object.LocalScale) = (new(0, seats[i], -14.5f), new(GuestSize));
            room.charList.Add(guest);
            room.CharRoot.Holding(guest.Object);
        }
        room.CharRoot.Holding(MakePlate(normal, "serving_plate", -1), MakePlate(gold, "serving_plate_gold", 1));
        room.CharRoot.SetLayer(Layers.Celebration);
        var lens = new SceneObject("Eyes") { LocalPosition = eye, Components = [eyes] };
        _ = new SceneObject("Dining Room") { LocalPosition = place, Components = [room], Children = [room.CharRoot, lens] };
        lens.Transform.Rotation = Maths.LookRotation(target - eye, Vector3.UnitY);
        return room;
    }

    // ---- guests

    public static string ClipsOf(Hero hero) => Wardrobe.PathOf(hero.Type) + "_table";

    static CharEatingCtl MakeGuest(Hero hero)
    {
        var body = Wardrobe.BodyOf(hero.Type);
        var player = new ClipPlayer { Clips = Resources.Load<Model>(ClipsOf(hero))!.Clips };
        foreach (var (layer, clip) in (ReadOnlySpan<(int, string)>)[(1, "Dine_Look"), (2, "Dine_Mouth")])
            (player[clip]!.Layer, player[clip]!.Speed, player[clip]!.WrapMode) = (layer, 0, WrapMode.Loop);
        var guest = new CharEatingCtl { who = hero.Type, ani = player, Skins = new() };
        var figure = new SceneObject(hero.Type.ToString()) { Components = [player, guest.Skins, guest] };
        body.BonesBelow(figure);
        player.AddClip(TrickProps.EarTwitch(figure)).Layer = 3;
        for (int i = 0; i < hero.Outfits.Length; i++)
        {
            var mesh = new SkinnedRenderer { Skeleton = figure, Hidden = ["eyes_closed"] };
            mesh.SetMaterial("moods", Material.Default);
            figure.Holding(new SceneObject(hero.Outfits[i].Model)
            {
                Components = [new Skin { model = Wardrobe.PathOf(hero.Type, hero.Outfits[i].Model) }, mesh]
            });
            mesh.Enabled = i == 0;
            guest.Skins.Skins.Add(mesh);
        }
        guest.glory = new ParticleSystem
        {
            PlaysOnAwake = false, Loops = false, Emission = 0, Burst = 3, Duration = 0.1f, Lifetime = (1.8f, 2.4f), Speed = (0, 0), Size = (24, 30),
            Growth = (0.5f, 1.15f), Spin = (-30, 30), StartColor = new Color(1, 0.72f, 0.25f, 0.4f), Shape = ParticleShape.Soft, Glow = 0.25f,
        };
        var stars = new ParticleSystem
        {
            PlaysOnAwake = false, Loops = false, Emission = 14, Burst = 8, Duration = 1.2f, MaxParticles = 40, Lifetime = (0.8f, 1.4f),
            Speed = (6, 13), Drag = 0.7f, Size = (0.8f, 1.9f), Growth = (1, 0.2f), Spin = (-160, 160), StartColor = "FFE27A",
            OtherColor = Color.White, Shape = ParticleShape.Star, Glow = 0.4f, ConeAngle = 180,
        };
        figure.Holding(new SceneObject("Glory")
        {
            LocalPosition = new(0, 8, -3.5f), Components = [guest.glory], Children = [new("Stars") { Components = [stars] }]
        });
        guest.interTrans = figure.FindDeep("jaw")!.Transform;
        (guest.wait1, guest.wait2, guest.wait3) = (Voice("wait1"), Voice("wait2"), Voice("wait3"));
        (guest.ordergood, guest.orderBad) = (Voice("ordergood"), Voice("orderBad"));
        (guest.eatNormal, guest.eatGood, guest.eatVeryGood, guest.eatBad, guest.eatVeryBad) = (Voice("eatNormal"), Voice("eatGood"),
            Voice("eatVeryGood"), Voice("eatBad"), Voice("eatVeryBad"));
        (guest.eatSour, guest.eatHot, guest.eatChewGood, guest.eatChewBad) = (Voice("eatSour"), Voice("eatHot"), Voice("eatChewGood"),
            Voice("eatChewBad"));
        return guest;

        AudioClip? Voice(string moment) => Resources.Load<AudioClip>($"Sounds/sfx_Char{hero.Voice}_Dine_{moment}");
    }

    // ---- plates

    static SceneObject MakePlate(ServingPlate plate, string look, int side)
    {
        var model = StreetKit.Props.Model(look)!;
        plate.plateAnim = new StateAnimator
        {
            States =
            [
                new("Empty", Uncovered("Empty")), new("Cooking", Covered("wobble", WrapMode.Loop)),
                new("Ready", Covered("cover_off", WrapMode.Hold)), new("Open", Uncovered("Open")),
                new("Serving", Covered("cover_on", WrapMode.Hold)),
            ],
            Transitions = [.. ((string[])["Empty", "Cooking", "Ready", "Open", "Open", "Serving"])
                .Select(static (state, number) => new AnimatorTransition("State", number, state))],
        };
        var dish = plate.dish = new ServedDish { body = new MeshRenderer { KeepsColor = true } };
        dish.steam = new ParticleSystem
        {
            PlaysOnAwake = false, Emission = 7, MaxParticles = 20, From = EmitFrom.Circle, FromSize = new(1.6f), ConeAngle = 6,
            Lifetime = (0.9f, 1.5f), Speed = (2.4f, 4), Size = (1.4f, 2.6f), Growth = (0.5f, 1.5f), StartColor = new Color(1, 1, 1, 0.5f),
            Shape = ParticleShape.Soft,
        };
        dish.surprise = new ParticleSystem
        {
            PlaysOnAwake = false, Loops = false, Delay = 0.25f, Emission = 0, Burst = 22, Duration = 0.1f, MaxParticles = 40, Lifetime = (0.5f, 1),
            Speed = (9, 20), Drag = 0.8f, ConeAngle = 62, Size = (0.7f, 1.7f), Growth = (1, 0.1f), Spin = (-220, 220), StartColor = "FFE27A",
            OtherColor = Color.White, Shape = ParticleShape.Star, Glow = 0.4f,
        };
        var served = new SceneObject("Dish")
        {
            Components = [dish, dish.body], Children = [Upwards("Steam", dish.steam)]
        };
        return new("Plate")
        {
            LocalPosition = plateAt with { X = plateAt.X * side }, LocalScale = new(PlateSize),
            Children =
            [
                new("Tray") { Components = [new SkinnedRenderer { Model = model }, plate.plateAnim] },
                new("On the plate") { LocalPosition = new(0, DishHeight, 0), Children = [served] },
                Upwards("Surprise", dish.surprise),
            ],
        };

        static SceneObject Upwards(string name, ParticleSystem effect) =>
            new(name) { LocalPosition = new(0, 2, 0), LocalAngles = new(-90, 0, 0), Components = [effect] };

        Clip Covered(string clip, WrapMode wrap)
        {
            var moves = Cover(model.Clip(clip)!, true);
            moves.WrapMode = wrap;
            return moves;
        }

        static Clip Uncovered(string name) => Cover(new Clip(name, 1), false);
        static Clip Cover(Clip clip, bool isThere) =>
            clip.Switch<SkinnedRenderer, bool>("", static (tray, isThere) => tray.Show("mesh_cover", isThere), (0, isThere));
    }
}
