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
        if (game.IsInFlypackMode) FollowCoins(game);
        if (game.IsInSpringJumpMode) AimAtReward(game);
        if (game.characterState is CurvedRunway { charCanJump: true } ride) JumpWithCoins(ride);
        bool onFeet = game.IsInRunningMode || game.characterState is SharkRun { isInStart: false } or FallingRun { canController: true };
        if (!_isHelpless && Time.Frame % FramesPerLook != 0 || game.running.intro) return;
        if (!onFeet)
        {
            _nextReading = 0;                                                   // wherever he comes down, he looks at the road first
            return;
        }
        _planner.CanRoll = game.characterState is not FallingRun;
        var body = game.character;
        foreach (var side in (ReadOnlySpan<SwipeDir>)[SwipeDir.Left, SwipeDir.Right])
            if (body.CanWallWithSwipeDir(side) != null) game.characterState!.HandleSwipe(side, false);
        if (game.characterState == game.wallWalking) return;
        Look(game.trackController);
        _isHelpless = false;
        var runner = new Planner.Runner(body.z, body.x, body.trackIndexTarget, body.Transform.Position.Y, RiseOf(body),
            body.isRolling ? 0.3f : 0, body.characterController.IsGrounded);
        float speed = game.currentSpeed;
        _planner.JumpSpeed = body.CalculateJumpVerticalSpeed(body.isJumpingHigher ? body.jumpHeightSuperShoes : body.jumpHeightNormal);
        foreach (var (ahead, reach) in views)
        {
            _planner.Reach = reach;
            if (_planner.Next(runner, speed, body.z + speed * ahead) is not { } gesture) continue;
            if (gesture != SwipeDir.None) game.characterState!.HandleSwipe(gesture, false);
            return;
        }
        _isHelpless = true;
        Helpless++;
    }

    /// <summary>In super shoes he rises along a curve, and his speed says nothing.</summary>
    static float RiseOf(Character body) => body.superShoesJump is { } jump
        ? body.CalculateJumpVerticalSpeed(MathF.Max(0, jump.y_start + body.jumpHeightSuperShoes - body.Transform.Position.Y)) : body.verticalSpeed;

    static void JumpWithCoins(CurvedRunway ride)
    {
        const float early = 8;
        if (Array.Exists(ride.curvedCameraConfig!.coinJumps, jump => MathF.Abs(jump - ride.lastRunMeters) < early))
            ride.HandleSwipe(SwipeDir.Up, false);
    }

    static void AimAtReward(Game game)
    {
        var body = game.character;
        if (body.x != game.trackController.GetTrackX(body.trackIndexTarget) || Time.Frame % FramesPerReading != 0) return;
        foreach (var reward in SpringJump.Instance.pickupPropList)
            if (reward.canPickup && reward.Transform.Position.X - body.x + Road.LaneWidth is var aside && MathF.Abs(aside) > 1)
                game.characterState!.HandleSwipe(aside < 0 ? SwipeDir.Left : SwipeDir.Right, false);
    }

    /// <summary>In flight he goes where the next coins are, no sooner than their trail does.</summary>
    static void FollowCoins(Game game)
    {
        const float from = 30, to = 60;
        var body = game.character;
        if (body.x != game.trackController.GetTrackX(body.trackIndexTarget)) return;
        float nearest = body.z + to, aside = 0;
        foreach (var coin in CoinPool.Instance.Object.Children)
            if (coin.Active && coin.Position is var at && at.Y > body.Transform.Position.Y - Road.LaneWidth && at.Z > body.z + from && at.Z < nearest)
                (nearest, aside) = (at.Z, at.X - body.Transform.Position.X);
        if (MathF.Abs(aside) > Road.LaneWidth / 2) game.characterState!.HandleSwipe(aside < 0 ? SwipeDir.Left : SwipeDir.Right, false);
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
