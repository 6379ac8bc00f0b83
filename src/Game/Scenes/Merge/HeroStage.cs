namespace LarderLane;

/// <summary>
/// The stage of the character screen. Whoever is looked at stands on its step, his neighbours wait at its sides. All of it leans towards
/// the camera, as if that stood higher.
/// </summary>
static class HeroStage
{
    const float StepHeight = 1.3f, Distance = 53, Lean = -8;

    /// <summary>What has been left beside the curtain, where only wide windows look.</summary>
    static readonly (string Model, float X, float Z, float Turn, float Size, float Y)[] wings =
    [
        ("trophy", -17, 10, 190, 0.7f, 0), ("box_purple", -26, 9, 205, 0.7f, 0), ("bag_03", -34, 10, 170, 0.7f, 0), ("podium", -44, 7, 180, 0.8f, 0),
        ("gift", 17, 10, 170, 0.55f, 0), ("box_gold", 26, 9, 155, 0.7f, 0), ("bust", 34, 10, 170, 0.8f, 0), ("helmet_snow", 34, 10, 170, 0.8f, 4.96f),
        ("box_wood", 42, 8, 150, 0.7f, 0),
        // in front, on small stages
        ("wardrobe_step", -15, -21, 0, 0.62f, 0), ("pogo_stick", -16.8f, -19.5f, 160, 0.42f, 0.8f), ("super_shoes_pair", -13.8f, -22, 200, 0.6f, 0.8f),
        ("wardrobe_step", 15, -21, 0, 0.62f, 0), ("magnet", 17, -21, 195, 0.4f, 0.8f), ("jetpack_worn", 12.9f, -21, 165, 0.44f, 3.9f),
    ];

    public static SceneObject Make(out SceneObject anchor, out Camera eye)
    {
        anchor = new("CharacterAnchor") { Children = [Place("pre", -9.4f, 0, 7.5f), Place("cur", 0, StepHeight, 0), Place("next", 9.4f, 0, 7.5f)] };
        var stage = new SceneObject("Stage") { LocalPosition = new(0, 0.4f - StepHeight, Distance), LocalAngles = new(Lean, 0, 0) }
            .Holding(StreetKit.Props.Show("wardrobe_room", default, 180, true), StreetKit.Props.Show("wardrobe_step", default, 180, true), anchor)
            .Holding([.. wings.Select(static thing => StreetKit.Props.Show(thing.Model, new(thing.X, thing.Y, thing.Z), thing.Turn, true, thing.Size))]);
        eye = new()
        {
            Enabled = false, Order = CanvasOrder.Square, LayerMask = Layers.Mask(Layers.Celebration), FieldOfView = 40, ShadowLength = 90,
            Look = new Look { Sun = new(-0.45f, 0.9f, -0.9f), Clouds = 0, HazeNear = 400, HazeFar = 900 },
        };
        stage.SetLayer(Layers.Celebration);
        return new SceneObject("Hero Stage") { LocalPosition = new(800, 0, 0) }
            .Holding(stage, new SceneObject("Eye") { Components = [eye] });
    }

    static SceneObject Place(string name, float x, float y, float z) => new(name) { LocalPosition = new(x, y, z), LocalAngles = new(0, 180, 0) };
}
