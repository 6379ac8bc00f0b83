namespace LarderLane.Bots;

/// <summary>
/// Looks for a way along a road by trying gestures in its mind. It knows how the runner moves: a lane change takes 30 units of the
/// way, a jump rises 20, a roll drops at once.
/// </summary>
public sealed class Planner(Road road)
{
    public record struct Runner(float Z, float X, int Lane, float Y, float Fall, float Roll, bool Grounded);

    const float Gravity = 200, RollSpeed = 89.44f, SecondsOfRoll = 0.65f, WayOfChange = 30, Step = 1 / 30f;

    /// <summary>Nobody counts on the last step on a roof.</summary>
    const float Foothold = 2;
    const int StepsPerThought = 2, MostThoughts = 100000;
    const float Height = 12.5f, Rolled = 6.5f, HalfWidth = 3f;

    /// <summary>Upwards; super shoes give more.</summary>
    public float JumpSpeed { get; set; } = RollSpeed;

    /// <summary>How near things may come, ahead and behind. Who plans with more than it takes does not act at the last moment.</summary>
    public float Reach { get; set; } = 5;

    /// <summary>How long a hand takes before its next gesture.</summary>
    public float SecondsOfGesture { get; init; }

    /// <summary>The first gesture of the way that was found, and in how many seconds it is due.</summary>
    public (SwipeDir Gesture, float Seconds) Coming { get; private set; }

    static readonly SwipeDir[] gestures = [SwipeDir.None, SwipeDir.Left, SwipeDir.Right, SwipeDir.Up, SwipeDir.Down];

    readonly HashSet<(int, int, int, int, int)> _known = [];
    float _speed, _goal;
    bool _stumbles;

    /// <summary>Nobody rolls in the cave below the falls.</summary>
    public bool CanRoll { get; set; } = true;

    /// <summary>How the game's runner moves right now.</summary>
    public Runner Observe(Game game)
    {
        var body = game.character;
        CanRoll = game.characterState is not FallingRun;
        JumpSpeed = body.CalculateJumpVerticalSpeed(body.isJumpingHigher ? body.jumpHeightSuperShoes : body.jumpHeightNormal);
        // in super shoes he rises along a curve, and his speed says nothing
        float rise = body.superShoesJump is { } jump
            ? body.CalculateJumpVerticalSpeed(MathF.Max(0, jump.y_start + body.jumpHeightSuperShoes - body.Transform.Position.Y)) : body.verticalSpeed;
        return new(body.z, body.x, body.trackIndexTarget, body.Transform.Position.Y, rise, body.isRolling ? 0.3f : 0, body.characterController.IsGrounded);
    }

    /// <summary>The first gesture of a way that leads at least to a place on the road; none when there is no such way.</summary>
    public SwipeDir? Next(Runner runner, float speed, float goal)
    {
        (_speed, _goal, _stumbles) = (speed, goal, false);
        _known.Clear();
        return Search(runner, 0);
    }

    /// <summary>How far somebody gets who never does anything: until he stumbles, or until it is over.</summary>
    public float Unguided(Runner runner, float speed, float goal, bool stumbles)
    {
        (_speed, _stumbles) = (speed, stumbles);
        float start = runner.Z;
        while (runner.Z < goal && Run(ref runner)) { }
        return runner.Z - start;
    }

    /// <summary>Whether the same gesture also leads on when it is made at once.</summary>
    public bool Works(Runner runner, SwipeDir gesture)
    {
        _known.Clear();
        return Try(runner, 0, gesture);
    }

    /// <summary>Where no way leads on: the gesture that puts off the end for longest.</summary>
    public SwipeDir LastResort(Runner start, float speed)
    {
        (_speed, _stumbles, Reach) = (speed, true, HalfWidth);
        var (best, farthest) = (SwipeDir.None, 0f);
        foreach (var gesture in gestures)
        {
            var runner = start;
            if (!Make(ref runner, gesture)) continue;
            while (runner.Z < start.Z + speed * 1.5f && Run(ref runner)) { }
            if (runner.Z > farthest + Road.LaneWidth / 4) (best, farthest) = (gesture, runner.Z);
        }
        return best;
    }

    SwipeDir? Search(in Runner at, int depth)
    {
        if (at.Z >= _goal)
        {
            Coming = default;
            return SwipeDir.None;
        }
        if (_known.Count > MostThoughts
            || !_known.Add((depth, (int)(at.X / 3), at.Lane, (int)(at.Y / 1.5f) + (at.Grounded ? 1000 : 0),
                (int)(at.Fall / 8) * 10 + (int)(at.Roll * 10)))) return null;
        int wish = Wish(at);
        if (wish != 0 && Try(at, depth, wish < 0 ? SwipeDir.Left : SwipeDir.Right)) return wish < 0 ? SwipeDir.Left : SwipeDir.Right;
        foreach (var gesture in gestures)
            if (Try(at, depth, gesture)) return gesture;
        return null;
    }

    bool Try(Runner runner, int depth, SwipeDir gesture)
    {
        if (!Make(ref runner, gesture)) return false;
        int steps = gesture == SwipeDir.None ? StepsPerThought : Math.Max(StepsPerThought, (int)MathF.Ceiling(SecondsOfGesture / Step));
        for (int i = 0; i < steps; i++)
            if (!Run(ref runner)) return false;
        if (Search(runner, depth + 1) == null) return false;
        if (gesture != SwipeDir.None) Coming = (gesture, depth * StepsPerThought * Step);
        return true;
    }

    /// <summary>False when the runner cannot do that now.</summary>
    bool Make(ref Runner runner, SwipeDir gesture)
    {
        bool between = runner.X != runner.Lane * Road.LaneWidth;
        switch (gesture)
        {
            case SwipeDir.Left when runner.Lane == 0 || between: return false;
            case SwipeDir.Right when runner.Lane == 2 || between: return false;
            case SwipeDir.Up when !runner.Grounded || Road.IsIn(road.Underpasses, runner.Z): return false;
            case SwipeDir.Left or SwipeDir.Right when Road.IsIn(road.OneWays, runner.Z): return false;
            case SwipeDir.Down when runner.Roll > 0 || !CanRoll: return false;
            case SwipeDir.Left or SwipeDir.Right:
                runner.Lane += gesture == SwipeDir.Left ? -1 : 1;
                if (runner.Grounded) runner.Roll = 0;                           // whoever steps aside gets up
                break;
            case SwipeDir.Up: (runner.Fall, runner.Roll, runner.Grounded) = (JumpSpeed, 0, false); break;
            case SwipeDir.Down: (runner.Fall, runner.Roll) = (-RollSpeed, SecondsOfRoll); break;
        }
        return true;
    }

    /// <summary>Coins are worth a change of lane.</summary>
    int Wish(in Runner at)
    {
        foreach (var (lane, from, to) in road.Coins)
            if (from < at.Z + 80 && to > at.Z + 20) return Math.Sign(lane - at.Lane);
        return 0;
    }

    /// <summary>Whatever is under way in the air, he comes down in his lane.</summary>
    void Leap(ref Runner runner, float x)
    {
        foreach (var (box, way) in road.Leaps)
        {
            if (box.Min.Z > runner.Z + HalfWidth || box.Max.Z < runner.Z - HalfWidth || box.Max.Y < runner.Y
                || box.Min.X > x + HalfWidth || box.Max.X < x - HalfWidth) continue;
            (runner.Z, runner.X, runner.Y, runner.Fall, runner.Roll) = (box.Center.Z + way, runner.Lane * Road.LaneWidth, 0, 0, 0);
            return;
        }
    }

    /// <summary>A thirtieth of a second; false when he runs into something.</summary>
    bool Run(ref Runner runner)
    {
        runner.Z += _speed * Step;
        float goal = runner.Lane * Road.LaneWidth, change = Road.LaneWidth / WayOfChange * _speed * Step;
        runner.X = MathF.Abs(goal - runner.X) <= change ? goal : runner.X + MathF.CopySign(change, goal - runner.X);
        runner.Roll = MathF.Max(0, runner.Roll - Step);
        runner.Fall -= Gravity * Step;
        float before = runner.Y, ground = road.FloorAt(runner.Z);
        runner.Y += runner.Fall * Step;
        float x = runner.X - Road.LaneWidth;
        Leap(ref runner, x);
        float height = runner.Roll > 0 ? Rolled : Height;
        for (int i = 0; i < road.Things.Count; i++)
        {
            var thing = road.Things[i];
            var box = thing.Bounds;
            if (box.Min.Z > runner.Z + Reach) break;
            if (thing.Climb == Road.BehindRamp && box.Min.Z > runner.Z + 5) continue;       // nobody keeps away from what a ramp leads up to
            if (box.Max.Z < runner.Z - MathF.Min(Reach, 5) || box.Min.X > x + HalfWidth || box.Max.X < x - HalfWidth) continue;
            float top = thing.TopAt(runner.Z);
            if (thing.IsWater)
            {
                if (runner.Y <= top) return false;
                continue;
            }
            if (before >= top - (runner.X == goal ? thing.Climb : 0.9f))
            {
                if (box.Min.Z <= runner.Z + Foothold && box.Max.Z >= runner.Z + Foothold) ground = MathF.Max(ground, top);
                continue;
            }
            if (runner.Y + height > box.Min.Y && (thing.IsDeadly || !_stumbles)) return false;
        }
        runner.Grounded = runner.Y <= ground || runner.Grounded && ground < 0;          // he keeps to the steps
        if (runner.Grounded) (runner.Y, runner.Fall) = (ground, 0);
        return true;
    }
}
