/*
 * Takes the cities out of a real game, puts one plain street in their place and starts a run on
 * it. All constructors end in the one that takes a character, and it returns only when the intro
 * is over, so a test can steer at once. From then on the test moves the game with RunTo, Seconds
 * and Swipe and reads the runner's state through the properties. Disposing the run closes the
 * world under it.
 */
namespace LarderLane.Tests;

/// <summary>A run of the real game on a bare street, with just the things on it that the test puts there.</summary>
public sealed class TestRun : IDisposable
{
    const float StreetLength = 4000, LandingLength = 720;
    const int PiecesBelowAFlight = 6;

    readonly GameWorld _game = GameWorld.InMenu();

    /// <summary>
    /// The things are added only after the other constructor has started the run, so they appear
    /// while the runner is already on his way.
    /// </summary>
    public TestRun(params SceneObject[] things) : this(CharacterType.Quillo, static street => { })
    {
        foreach (var thing in things) Game.World.Add(thing);
    }

    /// <summary>With the game's own obstacles, written as a city writes them.</summary>
    internal TestRun(Action<Stretch> street, (float From, float To) trench = default) : this(CharacterType.Quillo, street, trench) { }

    /// <summary>
    /// The order matters: the old cities go, the street comes, the character is changed, and only
    /// then does the run start.
    /// </summary>
    internal TestRun(CharacterType who, Action<Stretch> street, (float From, float To) trench = default)
    {
        // Keeps the tutorial from stopping the run with its questions.
        PlayerInfo.Instance.tutorialCompleted = true;
        TutorialStep.Free.Begin();
        var (left, right) = (new SceneObject("Left") { LocalPosition = new(-20, 0, 0) }, new SceneObject("Right") { LocalPosition = new(20, 0, 0) });
        var track = TrackController.Instance;
        // Works on a copy, so that the dictionary itself is not being walked through while its
        // cities are destroyed.
        foreach (var city in track.trackDict.Values.ToArray()) city.Object.Destroy();
        track.trackDict.Clear();
        // Together with the emptied dictionary this leaves the test street as the only track to
        // run on.
        track.currentTrack = null;
        Game.World.Add(new SceneObject("Test Street")
        {
            Components = [new Track
            {
                cityName = "Test Street", trackLeft = left.Transform, trackRight = right.Transform, city = new() { subScenes = [new()] }
            }],
            Children =
            [
                left, right, Piece(street, trench), Piece(street, trench), Piece(street, trench),
                .. Enumerable.Range(0, PiecesBelowAFlight).Select(static _ => Bare(TrackPieceType.Jetpack)),
                Bare(TrackPieceType.Jetpacklanding), Bare(TrackPieceType.Jetpacklanding),
            ],
        });
        // The model is changed according to PlayerInfo, so the choice must be stored there first.
        PlayerInfo.Instance.currentCharacter = (int)who;
        CharacterRendering.Instance.characterModel.ChangeCharacterOfPlayByPlayerInfo();
        Start();
    }

    public GameWorld Game => _game;
    /// <summary>
    /// The property above hides the class of the same name, which is why the namespace is written
    /// out.
    /// </summary>
    public Game Run => LarderLane.Game.Instance;
    public Character Runner => Run.character;
    public GameStats Stats => GameStats.Instance;
    public float Height => Runner.Transform.Position.Y;
    /// <summary>
    /// The running state begins with an intro in which the runner can't be steered yet; it doesn't
    /// count.
    /// </summary>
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
        // Y grows upwards here. Whatever is not up, down or left becomes a swipe to the right.
        var way = direction switch { SwipeDir.Up => Vector2.UnitY, SwipeDir.Down => -Vector2.UnitY, SwipeDir.Left => -Vector2.UnitX, _ => Vector2.UnitX };
        // Press, move and release each get a step of their own, so the game sees them one after
        // the other. The finger travels a tenth of the picture's height.
        Input.Press(middle);
        _game.Step();
        Input.Move(middle + way * Picture.Height / 10);
        _game.Step();
        Input.Release(middle + way * Picture.Height / 10);
        _game.Step();
    }

    public void Dispose() => _game.Dispose();

    static SceneObject Bare(TrackPieceType type) => new Stretch(new("World"), type.ToString(), LandingLength).Exactly().As(type).Build();

    /// <summary>
    /// Called once for each of the three pieces, so the street action runs three times and must
    /// build the same each time if the pieces are to be alike.
    /// </summary>
    static SceneObject Piece(Action<Stretch> street, (float From, float To) trench)
    {
        var piece = new Stretch(new("World"), "Piece", StreetLength) { Trench = trench }.Exactly();
        street(piece);
        return piece.Build();
    }

    /// <summary>A part of the middle lane in which something is different.</summary>
    public static SceneObject Zone(float z, float length, string tag, float aside = 0) => new("zone")
    {
        Tag = tag, LocalPosition = new(aside, 0, z),
        Components = [new BoxCollider { Center = new(0, 15, length / 2), Size = new(17, 30, length), IsTrigger = true }],
    };
}
