namespace LarderLane.Bots;

/// <summary>What a person knows of the road: only what the camera shows, and that a moment after it came in sight.</summary>
sealed class Sight(Skill skill, Random chance)
{
    const int FramesPerReading = 8;
    const float QuickestReaction = 0.15f, FarthestAhead = 800, SideOfCamera = 14, Clear = 0.5f;
    static readonly Vector3 cameraFromRunner = new(0, 30, -38);

    readonly Road _road = new();
    readonly Dictionary<BoxCollider, float> _knownFrom = [];
    readonly HashSet<BoxCollider> _there = [];
    float _attention;
    int _nextReading;

    /// <summary>Coins, springs and stairs are seen from far away.</summary>
    public Road Known { get; } = new();

    public void Look(Game game)
    {
        if (Time.Frame >= _nextReading) Read(game);
        Known.Clear();
        foreach (var thing in _road.Things)
            if (_knownFrom.TryGetValue(thing.Box, out float from) && from <= Time.Now) Known.Things.Add(thing);
        Known.LearnWay(_road);
    }

    void Read(Game game)
    {
        _nextReading = Time.Frame + FramesPerReading;
        var body = game.character;
        _road.Clear();
        foreach (var piece in game.trackController.activeTrackPieces)
            if (piece.EndZ > body.z - 50 && piece.Transform.Position.Z < body.z + FarthestAhead) _road.Read(piece);
        _road.Sort();
        Forget();

        float at = body.x - Road.LaneWidth, ground = game.IsInRunningMode ? body.lastGroundedY : MathF.Max(body.lastGroundedY, body.Transform.Position.Y);
        var eye = new Vector3(Math.Clamp(at, -SideOfCamera, SideOfCamera), MathF.Max(_road.FloorAt(body.z), ground), body.z) + cameraFromRunner;
        _attention = MathF.Max(_attention, Time.Now);
        foreach (var thing in _road.Things.Where(thing => thing.Bounds.Min.Z < body.z + game.currentSpeed * skill.Ahead && thing.Bounds.Max.Z > body.z)
            .OrderBy(thing => thing.Bounds.Min.Z + 3 * MathF.Abs(thing.Bounds.Center.X - at)))
        {
            if (_knownFrom.ContainsKey(thing.Box) || !IsVisible(eye, thing)) continue;
            _attention += skill.PerThing;
            float known = _attention + MathF.Max(QuickestReaction, skill.Reaction + Skill.Scatter(chance) * skill.Unsteadiness);
            _knownFrom[thing.Box] = known;
            if (!thing.IsRamp) continue;
            foreach (var tram in _road.Things)                                  // everybody knows what a ramp leads up to
                if (thing.LeadsTo(tram)) _knownFrom.TryAdd(tram.Box, known);
        }
    }

    /// <summary>A piece that lies there again is new to him.</summary>
    void Forget()
    {
        _there.Clear();
        foreach (var thing in _road.Things) _there.Add(thing.Box);
        foreach (var gone in _knownFrom.Keys.Where(box => !_there.Contains(box)).ToList()) _knownFrom.Remove(gone);
    }

    bool IsVisible(Vector3 eye, Road.Thing thing)
    {
        var box = thing.Bounds;
        float high = MathF.Min(box.Max.Y, 34) - 0.5f;
        return IsFree(eye, new(box.Center.X, high, box.Min.Z), thing) || IsFree(eye, new(box.Min.X + 1, high, box.Min.Z), thing)
            || IsFree(eye, new(box.Max.X - 1, high, box.Min.Z), thing)
            || IsFree(eye, new(box.Center.X, box.Min.Y + 1, box.Min.Z), thing);           // below what hangs there
    }

    bool IsFree(Vector3 eye, Vector3 to, Road.Thing target)
    {
        float runner = eye.Z - cameraFromRunner.Z;
        foreach (var thing in _road.Things)
        {
            if (thing.Bounds.Min.Z >= to.Z) break;
            if (thing.Bounds.Max.Z > runner + 3 && thing != target && Hides(thing) && IsBetween(thing.Bounds, eye, to)) return false;
        }
        return true;
    }

    /// <summary>What stands across the whole road hangs high up until he is there.</summary>
    static bool Hides(Road.Thing thing) => !thing.IsRamp && !thing.IsWater && (thing.Name != "blocker_roll" || thing.Bounds.Size.X < 2 * Road.LaneWidth)
        && thing.Box.Get<SeeThrough>() is not { Alpha: < Clear };

    static bool IsBetween(Bounds box, Vector3 eye, Vector3 to)
    {
        var way = to - eye;
        float from = MathF.Max(0, (box.Min.Z - eye.Z) / way.Z), until = MathF.Min(0.995f, (box.Max.Z - eye.Z) / way.Z);
        return from < until && Meets(eye.X, way.X, box.Min.X + 2, box.Max.X - 2) && Meets(eye.Y, way.Y, box.Min.Y, box.Max.Y - 1);

        bool Meets(float at, float way, float min, float max)
        {
            if (MathF.Abs(way) < 1e-4f) return at > min && at < max;
            float a = (min - at) / way, b = (max - at) / way;
            (from, until) = (MathF.Max(from, MathF.Min(a, b)), MathF.Min(until, MathF.Max(a, b)));
            return from < until;
        }
    }
}
