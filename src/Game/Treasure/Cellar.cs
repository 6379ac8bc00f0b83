namespace LarderLane;

/// <summary>The room around bags and boxes. It has a view of its own, since their light shines between them and its walls.</summary>
public sealed class Cellar : Component
{
    /// <summary>A dusk in which the far arches melt.</summary>
    static readonly Look dusk = new()
    {
        Sun = new(-0.5f, 0.9f, -0.8f), SunColor = new(0.5f, 0.36f, 0.28f), SkyLight = new(0.3f, 0.25f, 0.46f), GroundLight = new(0.36f, 0.24f, 0.28f),
        Haze = "2E1A5C", HazeNear = 80, HazeFar = 250, Rim = 0, Shine = 0.05f,
    };

    protected override void Awake()
    {
        const float betweenArches = 24, lamp = 18.5f;
        var view = Get<PropView>()!;
        view.Eye.Look = dusk;
        view.Stand.Holding(
            StreetKit.Props.Show("cellar", default, 180, false),
            Stock("barrel", -27, 9, 20, 1.1f), Stock("food_basket", -19.5f, 3, 200, 0.7f), Stock("crates", 27, 10, 60), Stock("card_bag", 19.5f, 4, 350, 0.7f),
            Stock("barrel", 46, 4, 0), Stock("crates", -47, 5, 110));
        for (float x = -2.5f; x < 3; x++)
        {
            var glow = StreetKit.Forest.Show("light_pool", new(x * betweenArches, lamp, 24.8f), 0, false, 0.75f);
            (glow.LocalAngles, glow.Get<MeshRenderer>()!.Tint) = (new(-90, 0, 0), new(3, 2.2f, 1.4f));
            view.Stand.Holding(glow);
        }
        view.Stand.SetLayer(Layers.PopupModels);

        static SceneObject Stock(string model, float x, float z, float turn, float size = 0.8f) =>
            StreetKit.Harbour.Show(model, new(x, 0, z), turn, false, size).With(new BlobShadow { Size = 8 * size });
    }
}
