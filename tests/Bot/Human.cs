namespace LarderLane.Bots;

/// <summary>Plays the real game as people do: he sees what the camera shows, needs time to react, and errs. Call <see cref="Play"/> once a frame.</summary>
public sealed class Human
{
    const int FramesPerLook = 3;
    const float PauseWhenLost = 0.1f, Soon = 0.6f;

    /// <summary>
    /// How far he plans, as a share of what he sees, and how many seconds he stays away from things. While he jumps or rolls he keeps to
    /// his plan, and only the narrow margins count.
    /// </summary>
    static readonly (float Ahead, float Away, bool IsCareful)[] margins =
        [(1, 0.28f, true), (1, 0.19f, true), (1, 0.11f, false), (0.7f, 0.05f, false), (0.35f, 0.04f, false)];

    readonly Skill _skill;
    readonly Random _chance;
    readonly Sight _sight;
    readonly Planner _planner;
    (float At, SwipeDir Gesture)? _hand;
    float _free;

    public Human(Skill skill, int seed)
    {
        _skill = skill;
        _chance = new(seed);
        _sight = new(skill, _chance);
        _planner = new(_sight.Known) { SecondsOfGesture = skill.Pause + 0.05f };
    }

    public void Play()
    {
        var game = Game.Instance;
        if (_hand is { } hand && hand.At <= Time.Now)
        {
            _hand = null;
            game.characterState?.HandleSwipe(hand.Gesture, false);
        }
        if (game.running.intro) return;
        Passenger.Play(game);
        _sight.Look(game);
        if (_hand != null || Time.Now < _free || Time.Frame % FramesPerLook != 0 || !Passenger.IsOnFeet(game)) return;
        if (Passenger.WallBeside(game) is { } wall) Decide(wall);
        else if (game.characterState != game.wallWalking && Plan(game) is var gesture and not SwipeDir.None) Decide(gesture);
    }

    SwipeDir Plan(Game game)
    {
        var runner = _planner.Observe(game);
        float speed = game.currentSpeed;
        foreach (var (ahead, away, isCareful) in margins)
        {
            if (isCareful && (!runner.Grounded || runner.Roll > 0)) continue;
            _planner.Reach = away * speed;
            if (_planner.Next(runner, speed, runner.Z + speed * ahead * _skill.Ahead) is not { } gesture) continue;
            // who will have to change lanes does so as soon as he knows it
            return gesture == SwipeDir.None && runner.Grounded && _planner.Coming is (SwipeDir.Left or SwipeDir.Right, < Soon) and var (aside, _)
                && _planner.Works(runner, aside) ? aside : gesture;
        }
        _free = Time.Now + PauseWhenLost;
        return _planner.LastResort(runner, speed);
    }

    /// <summary>His finger follows a little later, and sometimes much later or the wrong way.</summary>
    void Decide(SwipeDir gesture)
    {
        float delay = MathF.Abs(Skill.Scatter(_chance)) * _skill.Clumsiness, luck = _chance.NextSingle();
        _free = Time.Now + _skill.Pause;
        if (luck < _skill.Wrong)
        {
            gesture = Mistaken(gesture);
            _free = Time.Now + _skill.Reaction;                                 // until he sees what he has done
        }
        else if (luck < _skill.Wrong + _skill.Late)
        {
            delay += 0.15f + 0.25f * _chance.NextSingle();
            _free = Time.Now + delay + _skill.Pause;
        }
        if (gesture != SwipeDir.None) _hand = (Time.Now + delay, gesture);
    }

    /// <summary>Nothing at all, mostly the opposite, or something quite different.</summary>
    SwipeDir Mistaken(SwipeDir meant)
    {
        bool isAside = meant is SwipeDir.Left or SwipeDir.Right;
        var opposite = meant switch { SwipeDir.Up => SwipeDir.Down, SwipeDir.Down => SwipeDir.Up, SwipeDir.Left => SwipeDir.Right, _ => SwipeDir.Left };
        return _chance.NextSingle() switch
        {
            < 0.25f => SwipeDir.None,
            < 0.7f => opposite,
            < 0.85f => isAside ? SwipeDir.Up : SwipeDir.Left,
            _ => isAside ? SwipeDir.Down : SwipeDir.Right,
        };
    }
}
