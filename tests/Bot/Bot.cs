namespace LarderLane.Bots;

/// <summary>Plays the real game by looking ahead. Call <see cref="Play"/> once a frame.</summary>
public sealed class Bot
{
    const int FramesPerLook = 4, FramesPerReading = 32;

    /// <summary>Seconds to look ahead, and how far to stay away from things. When all seems lost, the next moment still counts.</summary>
    static readonly (float Ahead, float Reach)[] views = [(2, 12), (2, 8), (2, 5), (1, 5), (0.5f, 5)];

    readonly Road _road = new();
    readonly Planner _planner;

    /// <summary>He has lost his way, and looks out for it in every frame.</summary>
    bool _isHelpless;
    int _nextReading;

    public Bot() => _planner = new(_road);

    /// <summary>Times at which no way was seen.</summary>
    public int Helpless { get; private set; }

    public void Play()
    {
        var game = Game.Instance;
        Passenger.Play(game);
        if (!_isHelpless && Time.Frame % FramesPerLook != 0 || game.running.intro) return;
        if (!Passenger.IsOnFeet(game))
        {
            _nextReading = 0;                                                   // wherever he comes down, he looks at the road first
            return;
        }
        if (Passenger.WallBeside(game) is { } wall) game.characterState!.HandleSwipe(wall, false);
        if (game.characterState == game.wallWalking) return;
        Look(game.trackController);
        _isHelpless = false;
        var runner = _planner.Observe(game);
        float speed = game.currentSpeed;
        foreach (var (ahead, reach) in views)
        {
            _planner.Reach = reach;
            if (_planner.Next(runner, speed, runner.Z + speed * ahead) is not { } gesture) continue;
            if (gesture != SwipeDir.None) game.characterState!.HandleSwipe(gesture, false);
            return;
        }
        _isHelpless = true;
        Helpless++;
    }

    void Look(TrackController track)
    {
        if (Time.Frame < _nextReading) return;                                  // what stands on a new piece appears little by little
        _nextReading = Time.Frame + FramesPerReading;
        _road.Clear();
        foreach (var piece in track.activeTrackPieces)
            if (piece.EndZ > Character.Instance.z - 50) _road.Read(piece);
        _road.Sort();
    }
}
