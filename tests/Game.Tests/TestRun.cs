namespace LarderLane.Tests;

/// <summary>A run of the real game on a bare street, with just the things on it that the test puts there.</summary>
public sealed class TestRun : IDisposable
{
    const float StreetLength = 4000;

    readonly GameWorld _game = GameWorld.InMenu();

    public TestRun(params SceneObject[] things) : this(CharacterType.Quillo, things) { }

    public TestRun(CharacterType who, params SceneObject[] things) : this(who, static street => { })
    {
        foreach (var thing in things) Game.World.Add(thing);
    }

    /// <summary>With the game's own obstacles, written as a city writes them.</summary>
    internal TestRun(Action<Stretch> street) : this(CharacterType.Quillo, street) { }

    TestRun(CharacterType who, Action<Stretch> street)
    {
        PlayerInfo.Instance.tutorialCompleted = true;
        TutorialStep.Free.Begin();
        var (left, right) = (new SceneObject("Left") { LocalPosition = new(-20, 0, 0) }, new SceneObject("Right") { LocalPosition = new(20, 0, 0) });
        var track = TrackController.Instance;
        foreach (var city in track.trackDict.Values.ToArray()) city.Object.Destroy();
        track.trackDict.Clear();
        track.currentTrack = null;
        Game.World.Add(new SceneObject("Test Street")
        {
            Components = [new Track
            {
                cityName = "Test Street", trackLeft = left.Transform, trackRight = right.Transform, city = new() { subScenes = [new()] }
            }],
            Children = [left, right, Piece(street), Piece(street), Piece(street)],
        });
        PlayerInfo.Instance.currentCharacter = (int)who;
        CharacterRendering.Instance.characterModel.ChangeCharacterOfPlayByPlayerInfo();
        Start();
    }

    public GameWorld Game => _game;
    public Game Run => LarderLane.Game.Instance;
    public Character Runner => Run.character;
    public GameStats Stats => GameStats.Instance;
    public float Height => Runner.Transform.Position.Y;
    public bool IsRunning => Run.characterState == Run.running && !Run.running.intro;

    /// <summary>From the start button until the runner may be steered.</summary>
    public void Start()
    {
        Run.StartGame();
        _game.Until(() => IsRunning);
    }

    /// <summary>Runs to a place on the track; fails when something ends the run before.</summary>
    public void RunTo(float z) => _game.Until(() => Runner.z >= z);

    public void Seconds(float seconds) => _game.Run(seconds);

    /// <summary>A short flick of the finger.</summary>
    public void Swipe(SwipeDir direction)
    {
        var middle = new Vector2(Picture.Width, Picture.Height) / 2;
        var way = direction switch { SwipeDir.Up => Vector2.UnitY, SwipeDir.Down => -Vector2.UnitY, SwipeDir.Left => -Vector2.UnitX, _ => Vector2.UnitX };
        Input.Press(middle);
        _game.Step();
        Input.Move(middle + way * Picture.Height / 10);
        _game.Step();
        Input.Release(middle + way * Picture.Height / 10);
        _game.Step();
    }

    public void Dispose() => _game.Dispose();

    static SceneObject Piece(Action<Stretch> street)
    {
        var piece = new Stretch(new("World"), "Piece", StreetLength);
        street(piece);
        return piece.Build();
    }

    /// <summary>A solid box in a lane, from a height up to another.</summary>
    public static SceneObject Box(string name, int lane, float z, float from, float to, float length, string tag, int layer = Layers.Obstacle,
        float width = 17, bool trigger = false, float aside = 0) => new(name)
    {
        Tag = tag, Layer = layer, LocalPosition = new(20 * (lane - 1) + aside, 0, z),
        Components = [new BoxCollider { Center = new(0, (from + to) / 2, length / 2), Size = new(width, to - from, length), IsTrigger = trigger }],
    };

    public static SceneObject Barrier(int lane, float z) => Box("blocker_jump", lane, z, 0, 10, 10, "HitBarrier");
    public static SceneObject Bar(int lane, float z) => Box("blocker_roll", lane, z, 8, 36, 10, "HitBarrier");
    public static SceneObject Block(int lane, float z) => Box("blocker_standard", lane, z, 0, 7, 10, "HitBarrier");
    public static SceneObject Tram(int lane, float z, float length = 60) => Box("tram", lane, z, 0, 29, length, "HitTrain");

    /// <summary>A slope up to the roof of a tram that stands right behind it.</summary>
    public static SceneObject Ramp(int lane, float z)
    {
        float length = MathF.Sqrt(38 * 38 + 29 * 29);
        var ramp = Box("ramp", lane, z, -2, 0, length, "Ground", Layers.Default);
        ramp.LocalAngles = new(-MathF.Atan2(29, 38) * Maths.Degrees, 0, 0);
        return ramp;
    }
}
