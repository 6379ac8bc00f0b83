namespace LarderLane;

/// <summary>The set of the main menu: the streets, and the chosen character who waits in front of them and runs off.</summary>
static class MenuSet
{
    public static IEnumerable<SceneObject> Make()
    {
        var strip = new StartScenesCtl
        {
            Places = Array.ConvertAll(Atlas.InMenu, static city =>
            {
                var street = city.MenuStreet!().Build();
                return new StartCity(city, street, city.UnlockKey == "" ? null : Lit(street));
            }),
            moveSpeed = new(new Curve.Key(0, 0, 0, 0), new Curve.Key(1, 1, 0, 0)),
            moveSpeed_char = new(new Curve.Key(0, 0, 0, 0), new Curve.Key(1, 1, 0, 0)),
        };
        var streets = Array.ConvertAll(strip.Places, static place => place.Scenery);
        for (int i = 0; i < streets.Length; i++) streets[i].LocalPosition = new(0, 0, Scenery.Length * (i - 1));
        for (int i = 0; i < streets.Length - 1; i++) strip.effectScene.Add(MakeClouds(Scenery.Length * i));
        strip.Relic.Holding(MakeGrill(new(-37, 0, Scenery.Length + StartScenesCtl.CharacterPlace.Z - 92)));
        yield return new("Menu Set") { Components = [strip], Children = [.. streets, .. strip.effectScene] };
        yield return new("ClickIntoMapScreenCollider")
        {
            Layer = Layers.Hud2D, LocalPosition = StartScenesCtl.CharacterPlace + new Vector3(-46, 40, -70),
            Components = [new BoxCollider { Size = new(40, 80, 240), IsTrigger = true }],
        };
        yield return strip.effectHand = MakePointingHand(StartScenesCtl.CharacterPlace + new Vector3(0, 13, 0));
        yield return ScreenModels.Make();
    }

    /// <summary>Something good lies on it as soon as the player may run there.</summary>
    static SceneObject MakeGrill(Vector3 place)
    {
        var smoke = Particles.Smoke();
        (smoke.Emission, smoke.Speed, smoke.Size, smoke.StartColor, smoke.OtherColor) = (7, (4, 7), (1.6f, 3.2f), "FFFFFF70", "E4E6F670");
        var grill = StreetKit.FloatingMarket.Show("market_stall_grill", place, 90);
        grill.Name = "shaokao";
        return grill.Holding(new SceneObject("Smoke") { LocalPosition = new(0, 12, 0), LocalAngles = new(-90, 0, 0), Components = [smoke] });
    }

    /// <summary>Taps at the houses, behind which the city map lies.</summary>
    static SceneObject MakePointingHand(Vector3 place)
    {
        const float seconds = 0.8f, way = 1.2f;
        var tap = new Clip("tap", seconds, WrapMode.Loop).Move("Hand", (0, default), (seconds / 2, new(0, way, 0)), (seconds, default));
        return new("Hand At Map")
        {
            Active = false, LocalPosition = place, LocalAngles = new(0, MenuWalkers.Turn, 115), Components = [new ClipPlayer { DefaultClip = tap }],
            Children = [new("Hand")
            {
                LocalScale = new(0.46f),
                Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Props/pointing_hand"), KeepsColor = true }]
            }],
        };
    }

    /// <summary>Clouds roll past with the border of two cities.</summary>
    static SceneObject MakeClouds(float z)
    {
        var clouds = new SceneObject("Clouds") { LocalPosition = new(0, 0, z), Active = false };
        for (int i = 0; i < 15; i++)
            new SceneObject("Cloud")
            {
                LocalPosition = new(-126 + i * 17, 4 + i * 7 % 5 * 5, i % 3 * 14 - 14), LocalAngles = new(0, 90 + i * 40, 0),
                LocalScale = new(0.55f + i % 2 * 0.2f),
                Components = [new MeshRenderer
                {
                    Model = StreetKit.Harbour.Model(i % 2 == 0 ? "cloud_long" : "cloud_short"), CastsShadow = false, KeepsColor = true
                }],
            }.SetParent(clouds, false);
        return clouds;
    }

    /// <summary>Gives a street a material of its own, so that it can shine when the city opens.</summary>
    static Material Lit(SceneObject street)
    {
        var material = new Material();
        foreach (var house in street.GetAllInChildren<MeshRenderer>()) house.Material = material;
        return material;
    }
}
