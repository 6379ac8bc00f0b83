namespace LarderLane;

/// <summary>The cut-scenes on the roofs: doubles of all runners, five cameras, and who does what when.</summary>
static class RoofScenes
{
    public static SceneObject Make()
    {
        var cameras = new TimeLineCamera
        {
            CM_V0 = new(), CM_V1 = new(), CM_V2 = new(), CM_DownRooofToNormal = new(), CM_UpRooofToNormal_Bexel = new(),
            lens = new() { Near = 1, Far = 1400, LayerMask = ~(1 << Layers.Character) },
        };
        var stage = new SceneObject("Other Camera")
        {
            Children =
            [
                new("Lens") { Tag = "MainCamera", Components = [cameras.lens] },
                .. ((VirtualCamera[])[cameras.CM_V0, cameras.CM_V1, cameras.CM_V2, cameras.CM_DownRooofToNormal, cameras.CM_UpRooofToNormal_Bexel])
                    .Select(static camera => new SceneObject("View") { Components = [camera] }),
            ],
        };
        var quillo = MakeDouble(Hero.All[0], stage, cameras);
        var bexel = MakeDouble(Hero.All[1], stage, cameras);
        var tamsy = MakeDouble(Hero.All[2], stage, cameras);
        cameras.scenes = [quillo.Up, quillo.Down, bexel.Up, bexel.Down, tamsy.Up, tamsy.Down];
        return new("Roof Scenes")
        {
            Components =
            [
                new TimeLineController
                {
                    otherCamera = stage, Quillo_UpRoof = quillo.Up, Quillo_DownRoof = quillo.Down, Bexel_UpRoof = bexel.Up,
                    Bexel_DownRoof = bexel.Down,
                    Tamsy_UpRoof = tamsy.Up, Tamsy_DownRoof = tamsy.Down,
                },
                new TimeLineCharacter
                {
                    quilloCustomize = quillo.Set, bexelCustomize = bexel.Set, tamsyCustomize = tamsy.Set,
                    CM_V1LookAt_Quillo = quillo.Face, CM_V1LookAt_Bexel = bexel.Face, CM_V1LookAt_Tamsy = tamsy.Face,
                    quilloObj = quillo.Up.actor, bexelObj = bexel.Up.actor, tamsyObj = tamsy.Up.actor, Cape = quillo.Set.Object.FindDeep("Cape"),
                },
                cameras,
            ],
            Children = [stage],
        };
    }

    static (CustomizeControl Set, Transform Face, TimeLinePlayer Up, TimeLinePlayer Down) MakeDouble(Hero hero,
        SceneObject stage, TimeLineCamera cameras)
    {
        var set = MenuFigures.MakeExtra(hero, out var figure);
        figure.CatchUp = 0.1f;
        var face = new SceneObject("Look At") { LocalPosition = new(0, 8, 0) };
        var actor = new SceneObject(hero.Type.ToString())
        {
            Children = [set.Object, face, MakeSpeedEffect(), new("Shadow") { Components = [new BlobShadow { Size = 5 }, new GroundShadow()] }],
        };
        string rides = Wardrobe.PathOf(hero.Type) + "_rides";
        PlayableUpRoofStartAssets cue = hero.Type == CharacterType.Bexel ? new PlayableRoofStartAssetsBexel() : new();
        var up = new TimeLinePlayer
        {
            actor = actor, figure = figure, rides = rides, cue = cue, clip = "roof_up", runsFrom = 1.66f, length = 2.42f,
            shots = [(0, 0, cameras.CM_V0), (0.05f, 0.55f, cameras.CM_V1), (1.32f, 1, cameras.CM_UpRooofToNormal_Bexel)],
        };
        var down = new TimeLinePlayer
        {
            actor = actor, figure = figure, rides = rides, cue = cue, clip = "roof_down", runsFrom = 1.1f, length = 1.5f,
            shots = [(0, 0, cameras.CM_V0), (0.05f, 0.5f, cameras.CM_V2), (0.8f, 0.65f, cameras.CM_DownRooofToNormal)],
        };
        actor.SetParent(stage, false);
        stage.Holding(new SceneObject("Scenes of " + hero.Type) { Components = [up, down] });
        return (set, face.Transform, up, down);
    }

    /// <summary>Wind behind a sprinter. The root only holds the others.</summary>
    static SceneObject MakeSpeedEffect() => new("speedEffect")
    {
        Active = false, LocalPosition = new(0, 6, -2), LocalAngles = new(0, 180, 0),
        Components = [new ParticleSystem { PlaysOnAwake = false, Emission = 0 }],
        Children =
        [
            new("wind")
            {
                Components = [new ParticleSystem
                {
                    From = EmitFrom.Cone, FromSize = new(7), ConeAngle = 3, Shape = ParticleShape.Streak, Stretch = 12, InWorldSpace = false,
                    PlaysOnAwake = false, Emission = 90, Lifetime = (0.2f, 0.4f), Speed = (60, 90), Size = (0.5f, 1), StartColor = "FFFFFFFF",
                    EndColor = "FFFFFF00",
                }],
            },
        ],
    };
}
