namespace LarderLane;

/// <summary>
/// Builds one piece of track. It is written as what the player meets, with the way from the piece's start:
/// <c>new Stretch(kit, "Hot Rolls", 480).JumpBarrier(Left, 100).CoinArc(Left, 100).Train(Right, 120, 2)</c>.
/// </summary>
sealed partial class Stretch(StreetKit kit, string name, float length)
{
    const float LaneWidth = Track.LaneWidth, GroundWidth = 240;

    readonly SceneObject _root = new(name) { LocalPosition = new(0, TrackPiece.Hidden, 0) };
    readonly SceneObject _lanes = new("Lanes");
    readonly TrackPiece _piece = new() { zSize = length };
    readonly List<Collider> _colliders = [];
    readonly List<Component> _scripts = [];
    int _tram = name.Length;

    /// <summary>On what things are laid now: the street, or roofs above it.</summary>
    float _floor;

    public float Length => length;
    public string Name => name;
    public StreetKit Kit => kit;

    /// <summary>The settings of the piece itself.</summary>
    public Stretch With(Action<TrackPiece> settings)
    {
        settings(_piece);
        return this;
    }

    /// <summary>When it comes; usual pieces need no word for it.</summary>
    public Stretch As(TrackPieceType type) => With(piece => piece.trackPieceType = type);

    /// <summary>Between which places on the track it may come. What waits for experienced runners comes twice as often then.</summary>
    public Stretch From(float z, float until = 0) => With(piece =>
    {
        (piece.zMinimum, piece.zMaximum, piece.zMaximumActive) = (z, until, until > 0);
        if (z >= 5000) piece.probability = 2;
    });

    /// <summary>Twice as often as the others.</summary>
    public Stretch Often() => With(static piece => piece.probability = 2);

    /// <summary>From here on the runner may be carried off, or be where nobody can fly.</summary>
    internal Stretch Carries(float z) => With(piece => piece.firstRide = MathF.Min(piece.firstRide, z));

    public Stretch Checkpoint(float z, float height = 0) => With(piece => piece.CheckPoints.Add(new(height, z)));

    public Stretch Add(SceneObject thing)
    {
        thing.SetParent(_holder ?? _root, false);
        return this;
    }

    SceneObject? _holder;

    /// <summary>The scenery that is added meanwhile moves, or hides, with a thing.</summary>
    public Stretch On(SceneObject holder, Action build)
    {
        _holder = holder;
        build();
        _holder = null;
        return this;
    }

    /// <summary>Scenery so tall that a flight would pass through it.</summary>
    public Stretch AddTall(SceneObject thing)
    {
        HideInFlight(thing);
        return Add(thing);
    }

    public void HideInFlight(SceneObject thing)
    {
        thing.Add(new TallScenery());
        _piece.HideInflyMesh.Add(thing);
    }

    /// <summary>Scenery that only who flies over the piece sees; everybody else would have it behind walls.</summary>
    public Stretch AddForFlight(SceneObject thing)
    {
        (thing.Active, thing.Tag) = (false, TrackController.KeepHide);
        _piece.ShowInFlight.Add(thing);
        return Add(thing);
    }

    /// <summary>One of these stands here, another each time.</summary>
    public Stretch OneOf(params SceneObject[] things) => Add(new("One Of") { Components = [new RandomizerOne()], Children = [.. things] });

    /// <summary>One of these stands here, and its like along a good part of the way.</summary>
    public Stretch ForAWhile(params SceneObject[] things) =>
        Add(new("For a While") { Components = [new RandomizerHold { children = things }], Children = [.. things] });

    /// <summary>In the lanes, where each run finds it in another place.</summary>
    Stretch Lay(SceneObject thing)
    {
        thing.LocalPosition += new Vector3(0, _floor, 0);
        thing.SetParent(_lanes, false);
        return this;
    }

    internal Stretch Lay(Lane lane, float z, SceneObject thing)
    {
        thing.LocalPosition = At(lane, z);
        return Lay(thing);
    }

    public SceneObject Build()
    {
        if (_hasPowerUp) LayPowerUp();
        LoadCarriers();
        if (!_isExact) Vary();
        Add(_lanes);
        foreach (var (from, to) in Surface) Floor(from, to, 0);
        _root.Add(_piece);
        _piece.objects = [.. _root.GetAllInChildren<TrackObject>().OrderBy(static item => item.Transform.Position.Z)];
        _piece.trackAllRandomizer = [.. _root.GetAllInChildren<Randomizer>()];
        _piece.trackAllColliders = [.. _colliders];
        _piece.trackUpdateFuncScript = [.. _scripts];
        return _root;
    }

    /// <summary>The parts of the way that lead along the street.</summary>
    public (float From, float To)[] Surface => Trench.To > 0 ? [(0, Trench.From), (Trench.To, length)] : [(0, length)];

    Stretch Floor(float from, float to, float y) => Add(new("Ground")
    {
        Tag = Tags.Ground, Components = [new BoxCollider { Center = new(0, y - 5, (from + to) / 2), Size = new(GroundWidth, 10, to - from) }],
    });

    internal static Vector3 At(Lane lane, float z, float y = 0) => new(LaneWidth * ((int)lane - 1), y, z);

    /// <summary>Switched on and off with the piece.</summary>
    internal T Switched<T>(T collider) where T : Collider
    {
        _colliders.Add(collider);
        return collider;
    }

    /// <summary>A script that works only while the piece is laid.</summary>
    internal T Scripted<T>(T script) where T : Component
    {
        _scripts.Add(script);
        return script;
    }
}
