/*
 * Builds one scene for each thing the renderer has to show, from particles to models between
 * layers of interface. All pairs names with builders; a builder fills World.Current, sets up its
 * camera and, where the light matters, changes Drawing.Look. Piece puts down a single model, and
 * RelicRoad lays the whole road that Dawn and Hall then furnish.
 */
using LarderLane.Bench;

namespace LarderLane.Gallery;

/// <summary>What the renderer can do: effects, water, night, treasure, models on screens.</summary>
static class DrawingSets
{
    public static readonly (string Name, Action Build)[] All = [("effects", Effects), ("water", Waters), ("night", Night), ("treasure", Treasure),
        ("screen", Screen), ("grey", Grey), ("dawn", Dawn), ("hall", Hall)];

    /// <summary>
    /// Turns about Y only; it returns the object so that callers can set other angles or a scale
    /// afterwards.
    /// </summary>
    static SceneObject Piece(string model, Vector3 at, float turn = 0, Material? material = null) => World.Current.Add(new SceneObject(model)
    {
        LocalPosition = at, LocalAngles = new(0, turn, 0),
        Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/" + model), Material = material ?? Material.Default }],
    });

    /// <summary>All presets of particles side by side, a trail, a line and a glass ball.</summary>
    static void Effects()
    {
        Sets.Camera(new(0, 24, -56), new(0, 16, 10), 52);
        for (float z = 0; z < 480; z += 240) Piece("World/ground_street", new(0, 0, z - 30));
        (string, Func<ParticleSystem>)[] all =
        [
            ("Dust", Particles.Dust), ("Sparkles", Particles.Sparkles), ("Stars", Particles.Stars), ("Confetti", Particles.Confetti),
            ("Smoke", Particles.Smoke),
            ("Flame", Particles.Flame), ("Rings", Particles.Rings), ("Speed", Particles.SpeedLines), ("Glow", Particles.Glow),
            ("Splash", Particles.Splash), ("Snow", Particles.Snow), ("Hit", Particles.Hit),
        ];
        // Four systems to a row, each row 13 higher and 6 farther back: i = 5 stands at (-4, 17,
        // 6).
        for (int i = 0; i < all.Length; i++)
        {
            var system = all[i].Item2();
            // A preset that plays just once could be over before the picture is taken.
            system.Loops = true;
            World.Current.Add(new SceneObject(all[i].Item1)
            {
                LocalPosition = new((i % 4 - 1.5f) * 8, 4 + i / 4 * 13, i / 4 * 6), LocalAngles = new(-90, 0, 0), Components = [system]
            });
        }
        var line = new LineRenderer { StartWidth = 1.2f, EndWidth = 0.3f, StartColor = "FFF3B0", EndColor = "FF7AC6" };
        for (int i = 0; i < 32; i++)
        {
            // The line grows before its new point is set, so the index is in range. The points run
            // from x = -22 to 21.4 and swing between y = 1 and 5.
            line.Count = i + 1;
            line[i] = new(i * 1.4f - 22, 1 + MathF.Abs(MathF.Sin(i * 0.4f)) * 4, -12);
        }
        World.Current.Add(new SceneObject("Line") { Components = [line] });
        var glass = new Material(Shading.Glass);
        glass.SetColor("_TintColor", "8FE3FFA0");
        Piece("World/coin_magnet", new(-18, 4, -16), 20, glass);
        World.Current.Add(new SceneObject("Comet")
        {
            Components = [new TrailRenderer { StartWidth = 3, StartColor = "FFFFFFE0", EndColor = "5AD1FF00", Time = 0.6f }, new Circling()],
        });
    }

    /// <summary>
    /// Moves its object round an ellipse, reaching 9 sideways and 4 up and down from the middle, at
    /// 5 radians a second. A turn takes about 1.26 seconds, so the trail of 0.6 seconds covers
    /// nearly half of it; a trail on an object at rest would show nothing.
    /// </summary>
    sealed class Circling : Component
    {
        protected override void Update() => Transform.LocalPosition = new(MathF.Cos(Time.Now * 5) * 9 + 8, 8 + MathF.Sin(Time.Now * 5) * 4, -14);
    }

    static void Waters()
    {
        Sets.Camera(new(30, 30, -38), new(50, 0, 45), 58);
        // Each stretch is 240 long. The second water side is turned by 180 degrees and so runs
        // back from the other end: -60 and 180 are the two ends of the first stretch.
        for (int i = 0; i < 3; i++)
        {
            Piece("Canal/ground_pier", new(0, 0, i * 240 - 60));
            Piece("Canal/water", new(0, -7, i * 240 - 60));
            Piece("Canal/water_side", new(0, -7, i * 240 - 60));
            Piece("Canal/water_side", new(0, -7, i * 240 + 180), 180);
        }
        for (int i = 0; i < 8; i++) Piece("Canal/gondola", new(i % 2 == 0 ? 47 : -47, -7, i * 45), i % 2 * 180);
    }

    static void Night()
    {
        Drawing.Look = new()
        {
            SkyTop = "272B74", SkyMiddle = "7B56BC", Haze = "F58F84", Sun = new(-0.72f, 0.8f, -0.5f), SunColor = new(0.66f, 0.44f, 0.42f),
            SkyLight = new(0.34f, 0.35f, 0.68f),
            GroundLight = new(0.36f, 0.27f, 0.44f), Shine = 0.18f, HazeNear = 230, HazeFar = 1150,
        };
        Sets.Camera(new(0, 30, -38), new(0, 10, 25), 58);
        for (int i = 0; i < 3; i++) Piece("Forest/yard_ground", new(0, 0, i * 240 - 60));
        for (int i = 0; i < 10; i++)
        {
            // Gives -1 for even i and 1 for odd, while i / 2 gives both lamps of a pair the same
            // distance, from 20 to 260. The buildings at negative X are shifted by 80, so they do
            // not stand in pairs.
            int side = i % 2 * 2 - 1;
            Piece("Forest/yard_lamp", new(39.5f * side, 1.2f, i / 2 * 60 + 20), side < 0 ? 180 : 0);
            Piece("Forest/light_pool", new(30 * side, 1.4f, i / 2 * 60 + 20));
            Piece(i % 3 == 0 ? "Forest/yard_shed" : i % 3 == 1 ? "Forest/yard_tank" : "Forest/yard_store",
                new(44 * side, 1.2f, i / 2 * 90 + (side < 0 ? 80 : 0)), side < 0 ? 180 : 0);
        }
        Piece("Forest/yard_loco", new(-20, 0, 60));
        Piece("Forest/light_search", new(30, 20, 160)).LocalAngles = new(50, 30, 0);
    }

    static void Treasure()
    {
        // This camera looks towards negative Z, so the sun has a positive Z and lights the side
        // that is seen.
        var camera = Sets.Camera(new(0, 14, 46), new(0, 8, 0), 40);
        camera.Get<Camera>()!.ShadowLength = 70;
        Drawing.Look = new() { Sun = new(-0.55f, 1, 0.62f), SunColor = new(0.88f, 0.74f, 0.54f), SkyLight = new(0.44f, 0.47f, 0.6f), Shine = 0.3f };
        var box = World.Current.Add(new SceneObject("box")
        {
            Components = [new SkinnedRenderer { Model = Resources.Load<Model>("Models/Props/box_legend") }, new ClipPlayer()],
        });
        var player = box.Get<ClipPlayer>()!;
        // The player starts without clips, so Play finds open only after the model's clips were
        // added under their names.
        foreach (var clip in box.Get<SkinnedRenderer>()!.Model!.Clips) player.AddClip(clip, clip.Name);
        player.Play("open");
        for (int i = 0; i < 5; i++) Piece("World/" + (i % 2 == 0 ? "gem" : "coin"), new(i * 6 - 12, 20 + i % 2 * 3, 0), i * 25);
        Piece("World/ground_platform", new(0, -1, -120));
    }

    /// <summary>A character in the middle of a screen: behind it a layer of the interface, before it another one.</summary>
    static void Screen()
    {
        // The orders stack the picture: panel 10, the model's camera 20, panel 30, the small
        // camera 40. Higher ones are drawn later and so lie on top.
        SceneObject Layer(int order, Color color, float y, float height) => World.Current.Add(new SceneObject("Canvas", new RectTransform())
        {
            Components = [new Canvas { Order = order }],
            Children = [new SceneObject("Panel",
                new RectTransform
                {
                    AnchoredPosition = new(0, y), Size = new(620, height)
                }) { Components = [new Image { Sprite = Skins.Panel, Color = color }] }],
        });
        Layer(10, Color.White, 0, 1100);
        Layer(30, "FFFFFFE0", -380, 160);
        var camera = Sets.Camera(new(0, 9, 34), new(0, 6, 0), 32);
        camera.Tag = "";
        // Clearing just the depth keeps the panel behind the runner, and the mask lets this camera
        // draw nothing but the layer the runner is moved to below.
        var view = camera.Get<Camera>()!;
        (view.Order, view.ClearMode, view.LayerMask, view.ShadowLength) = (20, ClearMode.Depth, Layers.Mask(Layers.PopupModels), 0);
        view.Look = new() { Sun = new(-0.55f, 1, 0.62f), Shine = 0.3f };
        var hero = World.Current.Add(Street.Runner("quillo", Vector3.Zero));
        hero.SetLayer(Layers.PopupModels);
        // The same runner again, in a small window of its own with a plain background; the
        // viewport counts in shares of the screen.
        var face = Sets.Camera(new(3, 11, 14), new(0, 8.5f, 0), 26).Get<Camera>()!;
        (face.Object.Tag, face.Order, face.ClearMode, face.BackgroundColor, face.LayerMask, face.Viewport) = ("", 40, ClearMode.Color, "FFC93C",
            Layers.Mask(Layers.PopupModels), new(0.64f, 0.78f, 0.3f, 0.16f));
        World.Current.Add(Street.Make(1, 10));
        Sets.Camera(new(0, 30, -38), new(0, 10, 25), 58);
    }

    /// <summary>The street without its colours, under a tint; runner and coins keep theirs.</summary>
    static void Grey()
    {
        var street = World.Current.Add(Street.Make(runners: 1));
        var camera = Sets.Camera(new(0, 30, -38), new(0, 10, 25), 58);
        // Hung under the runners, the camera is carried along when they move.
        camera.SetParent(street.Find("Runners")!, false);
        Drawing.ScreenTint = "FF5C8A30";
        Drawing.SetGlobal("GlobalcolorType", 0);
        Drawing.SetGlobal("_Distort", new Vector4(0.00025f, -0.0004f, 40, 0));
    }

    static void Dawn()
    {
        Drawing.Look = new()
        {
            Sun = new(-0.8f, 0.8f, -0.55f), SunColor = new(1, 0.68f, 0.46f), SkyLight = new(0.46f, 0.42f, 0.64f),
            GroundLight = new(0.56f, 0.42f, 0.46f),
            SkyTop = "6E86E6", SkyMiddle = "F9A8B4", Haze = "FFDDB4", HazeNear = 190, HazeFar = 900,
        };
        RelicRoad("dawn", "dawn_battlement", 1.2f, ["dawn_pagoda", "dawn_inn", "dawn_cherries", "dawn_tea_house", "dawn_market", "dawn_palace"]);
        Piece("Relic/dawn_horizon", new(0, 0, 900));
        Piece("Relic/dawn_gate", new(0, 0, 190));
        Piece("Relic/dawn_wagon_carp", new(-20, 0, 50));
        // A negative X mirrors the house, which also reverses the winding of its triangles.
        Piece("World/house_cafe", new(20, 0, 90)).LocalScale = new(-0.7f, 0.7f, 0.7f);
    }

    static void Hall()
    {
        Drawing.Look = new()
        {
            Sun = new(-0.3f, 1, -0.45f), SunColor = new(0.62f, 0.62f, 0.86f), SkyLight = new(0.4f, 0.4f, 0.74f),
            GroundLight = new(0.16f, 0.46f, 0.52f),
            SkyTop = "231F5C", SkyMiddle = "3B4FA6", Haze = "3FA9C4", HazeNear = 112, HazeFar = 494, Clouds = 0,
        };
        RelicRoad("hall", "hall_bank", -2.4f, ["hall_mushrooms", "hall_pillar", "hall_crystals", "hall_mushrooms_gold", "hall_arcade", "hall_springs"]);
        for (int i = 0; i < 3; i++) Piece("Relic/hall_vault", new(0, 0, i * 240));
        Piece("Relic/hall_beam", new(20, 0, 110));
        Piece("Relic/hall_beam_gold", new(-30, 0, 190));
        Piece("Relic/hall_end", new(0, 0, 800));
    }

    static void RelicRoad(string place, string bank, float height, string[] sides)
    {
        Sets.Camera(new(0, 30, -38), new(0, 10, 25), 58);
        for (int i = 0; i < 3; i++)
        {
            Piece($"Relic/{place}_ground", new(0, 0, i * 240 - 60));
            Piece("Relic/" + bank, new(0, 0, i * 240 - 60));
            Piece("Relic/" + bank + "_left", new(0, 0, i * 240 - 60));
        }
        // Each side keeps its own distance because the buildings differ in depth.
        float right = -40, left = -40;
        for (int i = 0; i < 24; i++)
        {
            // Odd turns go left and shift the choice by 3, so facing buildings differ: with six
            // names, i = 0 takes entry 0 and i = 1 entry 4.
            string name = sides[(i + i % 2 * 3) % sides.Length] + (i % 2 == 0 ? "" : "_left");
            ref float z = ref i % 2 == 0 ? ref right : ref left;
            var piece = Piece("Relic/" + name, new(i % 2 == 0 ? 44 : -44, height, z));
            // Through the ref this moves only the side just built on: a piece 40 deep takes right
            // from -40 to 4, leaving a gap of 4.
            z += piece.Get<MeshRenderer>()!.Bounds.Size.Z + 4;
        }
    }
}
