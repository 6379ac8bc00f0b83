namespace LarderLane.Bots;

/// <summary>A game in which the bot runs again and again, and everything that must not happen is written down.</summary>
public sealed class Trial : IDisposable
{
    const float SecondsToBeStuck = 8, SecondsPerPowerUp = 6, SecondsBetweenFlights = 80, LongestPiece = 1120, DeepestFloor = -40;

    /// <summary>Places are rounded this much after thirty kilometres.</summary>
    const float Gap = 0.1f;

    readonly Playground _ground;
    readonly Bot _bot = new();
    readonly HashSet<string> _where = [];
    readonly SortedDictionary<string, int> _deaths = [];
    readonly Dictionary<string, int> _streets = [];
    readonly Rides _rides = new();
    readonly Finds _finds = new();

    /// <summary>The cities of this run, with their music, and of the run that has seen most of them.</summary>
    List<string> _journey = [], _longestJourney = [];
    TrackPiece? _piece;
    float _longest, _lastZ, _stuck, _laidTo, _nextPowerUp, _nextFlight = 20;
    int _runs, _frames, _quiet, _pooled, _pooledAtFirst, _flights;
    long _bytes, _memory;

    public List<string> Faults => _ground.Faults;

    /// <summary>The runner gets one power-up after the other.</summary>
    public bool HasPowerUps { get; init; }

    /// <summary>Pickups that the pools had to make after the first run had begun.</summary>
    public int PickupsMade => _pooled - _pooledAtFirst;

    /// <summary>Where runs begin; the main city without it.</summary>
    public string City { get; init; } = "";

    public Trial(int seed) => _ground = new(seed);

    public string Summary =>
        $"{_finds.Seconds / 60:f1} min in {_runs} runs with {_flights} flights, the longest {_longest:f0} m; {_bot.Helpless} times helpless; "
        + $"{_quiet * 100f / Math.Max(1, _frames):f1} % of frames without garbage, {_bytes / Math.Max(1, _finds.Seconds / 60) / 1024:f0} KB a minute, {PickupsMade} pickups made; "
        + $"found a minute: {_finds}; "
        + $"{_streets.Where(static seen => !seen.Key.Contains(':')).Sum(static seen => seen.Value)} pieces, "
        + $"the same at most {MostOf("")} times, with the same obstacles {MostOf(":lanes")}, looking the same {MostOf(":all")}; "
        + $"rides: {_rides}; through {string.Join(", ", _longestJourney)}; "
        + $"died: {string.Join(", ", _deaths.Select(static d => $"{d.Key} {d.Value}"))}";

    public void Run(float seconds)
    {
        while (_finds.Seconds < seconds && Faults.Count < 20)
        {
            RunOnce(seconds);
            _runs++;
        }
    }

    void RunOnce(float seconds)
    {
        var game = Game.Instance;
        _ground.StartRun(City);
        int pooled = CountPooled();
        if (_runs == 0) _pooledAtFirst = pooled;
        _pooled = pooled;
        if (!_ground.ReachRoad()) return;
        _lastZ = _stuck = 0;
        _journey = [];
        _finds.BeginRun();
        while (!game.isDead && _finds.Seconds < seconds && Faults.Count < 20)
        {
            if (_finds.Seconds > _nextFlight && game.CanHeadStart)
            {
                if (_flights++ % 4 == 3) game.Megaheadstart();
                else game.PickupFlypack();
                _nextFlight = _finds.Seconds + SecondsBetweenFlights;
            }
            _bot.Play();
            GivePowerUp(game);
            long before = GC.GetAllocatedBytesForCurrentThread();
            _ground.World.Step(Playground.Frame);
            long made = GC.GetAllocatedBytesForCurrentThread() - before;
            _bytes += made;
            _frames++;
            if (made == 0) _quiet++;
            _finds.Watch(Playground.Frame);
            Check(game);
            Remember(game);
            _rides.Count(game);
        }
        _finds.EndRun();
        _longest = MathF.Max(_longest, game.character.z / 8);
        if (_journey.Distinct().Count() > _longestJourney.Distinct().Count()) _longestJourney = _journey;
        if (game.isDead)
        {
            string where = Where(game);
            _deaths[where] = _deaths.GetValueOrDefault(where) + 1;
        }
        _ground.ReturnToMenu();
        GC.Collect();
        long memory = GC.GetTotalMemory(true);
        if (_runs == 2) _memory = memory;
        else if (_runs > 2 && memory > _memory + 8_000_000) Once($"Memory has grown from {_memory / 1024} to {memory / 1024} KB.");
    }

    /// <summary>Far more often than the street has them, so that all of them meet.</summary>
    void GivePowerUp(Game game)
    {
        if (!HasPowerUps || _finds.Seconds < _nextPowerUp || !game.IsInRunningMode || game.running.intro) return;
        _nextPowerUp = _finds.Seconds + Rng.Range(1f, 2 * SecondsPerPowerUp);
        var kind = PowerUpKind.OnTrack[Rng.Range(0, PowerUpKind.OnTrack.Length)];
        if (kind == PowerUpKind.Jetpack) return;                    // the street has its own, far enough from each other
        if (kind.IsPowerUp) kind.Give(game);
        else if (!game.attachment.IsActive(Helmet.Instance)) game.attachment.Add(Helmet.Instance);          // a second one would protect him for good
    }

    void Check(Game game)
    {
        var (track, runner) = (game.trackController, game.character);
        _stuck = runner.z > _lastZ + 0.01f ? 0 : _stuck + Playground.Frame;
        if (_stuck > SecondsToBeStuck) Once($"Stuck in {Where(game)}.");
        _lastZ = runner.z;
        if (runner.Transform.Position.Y < DeepestFloor - 3)
            Once($"Fell through the ground at {runner.z:f0}, {Where(game)}, in {game.characterState?.GetType().Name}.");
        if (track.trackPieceZ < runner.z + track.currentTrack!.aheadDistance - 10) Once($"No track ahead of {runner.z:f0}.");
        if (game.flypack.isActive && !game.IsInFlypackMode && !game.isDead)
            Once($"{game.characterState?.GetType().Name} has begun in flight, and no other flight ever will.");
        // what lies behind is cleared when the next piece is due, which after a flight takes a while; a present comes without clearing
        bool clears = _laidTo != track.trackPieceZ && _laidTo < runner.z + track.currentTrack.aheadDistance
            && track.lastpiece is not { trackPieceType: TrackPieceType.Bonus };
        _laidTo = track.trackPieceZ;
        for (int i = 0; i < track.activeTrackPieces.Count; i++)
        {
            var piece = track.activeTrackPieces[i];
            if (clears && piece.EndZ < runner.z - track.currentTrack.cleanUpDistance - LongestPiece) Once($"{piece.Name} was not cleared.");
            if (i > 0 && track.activeTrackPieces[i - 1] is var last && last.Object.Parent == piece.Object.Parent
                && MathF.Abs(last.EndZ - piece.Transform.Position.Z) > Gap) Once($"A gap before {piece.Name}.");
            if (track.activeTrackPieces.IndexOf(piece) != i) Once($"{piece.Name} lies twice.");
        }
    }

    /// <summary>Counts how often the runner comes through the same street.</summary>
    void Remember(Game game)
    {
        if (_piece is { } last && last.Transform.Position.Z <= game.character.z && last.EndZ > game.character.z || Playground.PieceBelow is not { } piece)
            return;
        _piece = piece;
        string place = $"{piece.Object.Parent!.Name} ({AudioPlayer.Instance?.NewcurrentMusicAudioSource?.Clip?.Name})";
        if (_journey.LastOrDefault() != place) _journey.Add(place);
        foreach (string view in (string[])["", ":lanes " + LookOf(piece.Object.Find("Lanes")!), ":all " + LookOf(piece.Object)])
            _streets[piece.subscene + piece.Name + view] = _streets.GetValueOrDefault(piece.subscene + piece.Name + view) + 1;

        int LookOf(SceneObject root)
        {
            var look = new HashCode();
            foreach (var mesh in root.GetAllInChildren<MeshRenderer>())
                if (mesh.Object.IsActiveInHierarchy && mesh.GetInParents<Coin>() == null && mesh.GetInParents<MovingTrain>() == null)
                    look.Add((mesh.Name, Vector3.Round(mesh.Transform.Position - piece.Transform.Position)));
            return look.ToHashCode();
        }
    }

    int MostOf(string view) => _streets.Where(seen => view == "" ? !seen.Key.Contains(':') : seen.Key.Contains(view))
        .Select(static seen => seen.Value).DefaultIfEmpty().Max();

    static string Where(Game game)
    {
        var runner = game.character;
        var piece = Playground.PieceBelow;
        return $"{piece?.Name} at {runner.z - piece?.Transform.Position.Z:f0} ({(Lane)runner.trackIndexTarget}, {runner.Transform.Position.Y:f0} up, {runner.lastHitTag})";
    }

    void Once(string fault)
    {
        if (_where.Add(fault)) Faults.Add(fault);
    }

    static int CountPooled() => GameNode.m_PoolParent.Object.Children.Count + TrackController.Instance.Object.Children.Count;

    public void Dispose() => _ground.Dispose();
}
