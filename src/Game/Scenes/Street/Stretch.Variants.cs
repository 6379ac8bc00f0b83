namespace LarderLane;

/// <summary>Every piece can be laid in many ways without a word about it.</summary>
partial class Stretch
{
    /// <summary>Coins this far around a bar belong to it.</summary>
    const float CoinsAround = 95;

    /// <summary>From one thing that has to be jumped over to a place where one can roll, at full speed.</summary>
    const float SecondJump = 150;

    /// <summary>What asks for a jump or a roll, and what carries coins on its back, with its length.</summary>
    readonly List<(SceneObject Thing, bool IsRoll, bool IsLate)> _bars = [];
    readonly List<(SceneObject Thing, float Way)> _carriers = [];

    (Lane Lane, float Z)? _barAtEnd;
    bool _keepsNeighbours, _isExact;

    /// <summary>Always exactly as it is written.</summary>
    public Stretch Exactly()
    {
        _isExact = true;
        return this;
    }

    /// <summary>Left and right may change places, but the middle stays: otherwise it would lead into a trap.</summary>
    public Stretch KeepMiddle()
    {
        _keepsNeighbours = true;
        return this;
    }

    /// <summary>The last bar waits for experienced runners. It suits the lane that is still free between two obstacles.</summary>
    public Stretch Late()
    {
        _bars[^1] = _bars[^1] with { IsLate = true };
        return this;
    }

    /// <summary>Coins and cards on a ramp or a roof go with it when it is taken out of the way.</summary>
    void LoadCarriers()
    {
        foreach (var find in _lanes.Children.Where(static thing => (thing.Get<CoinLine>() ?? (Component?)thing.Get<SpawnUpgrade>()) != null
            && thing.LocalPosition.Y > 0).ToArray())
        {
            var place = find.LocalPosition;
            var carrier = _carriers.Find(carrier => carrier.Thing.LocalPosition is var start && start.X == place.X
                && start.Z <= place.Z && start.Z + carrier.Way > place.Z).Thing;
            if (carrier != null) Move(find, carrier, carrier.LocalPosition);
        }
    }

    void Vary()
    {
        if (_barAtEnd is var (lane, z) && !ComesDownBefore(At(lane, z))) RollBar(lane, z).Late();
        var order = new LaneOrder { KeepsNeighbours = _keepsNeighbours || _lanes.Children.Any(LeadsAcross) || _carriers.Exists(IsReachedFromBeside) };
        _lanes.Add(order);
        foreach (var (bar, isRoll, isLate) in _bars.ToArray())
        {
            var place = bar.LocalPosition;
            var second = isRoll || !ComesDownBefore(place) ? MakeSecond(bar, isRoll) : null;
            if (second != null) order.Seconds.Add(second);
            if (isLate) order.Late.Add(second ?? throw new InvalidOperationException($"{name}: the bar at {place.Z} always has to stand"));
        }
    }

    /// <summary>Who may still be in the air can't roll.</summary>
    bool ComesDownBefore(Vector3 bar) => _lanes.Children.Any(thing => thing.Get<FlagObject>() != null && thing.LocalPosition is var place
        && place.X == bar.X && place.Z < bar.Z && place.Z + _carriers.Find(carrier => carrier.Thing == thing).Way + SecondJump > bar.Z);

    static bool LeadsAcross(SceneObject thing) => thing.LocalAngles.Y != 0;

    /// <summary>A roof with coins and no ramp before it.</summary>
    bool IsReachedFromBeside((SceneObject Thing, float Way) roof) => roof.Thing.Children.Any(static thing => thing.Get<CoinLine>() != null)
        && roof.Thing.Name == "train"
        && !_carriers.Exists(ramp => ramp.Way == RampLength && ramp.Thing.LocalPosition + new Vector3(0, 0, RampLength) == roof.Thing.LocalPosition);

    /// <summary>The same place with a bar that asks for the opposite, or with none, and coins that show it.</summary>
    RandomizerOne? MakeSecond(SceneObject bar, bool isRoll)
    {
        var place = bar.LocalPosition;
        var coins = _lanes.Children.Where(thing => Touches(thing, place)).ToArray();
        if (Array.Exists(coins, line => LeadsAcross(line) || MathF.Abs(line.LocalPosition.Z - place.Z) > CoinsAround)) return null;
        SceneObject first = new("As Written"), second = new("The Other") { Children = [MakeBar(!isRoll)] }, none = new("Free");
        if (coins.Length > 0)
        {
            second.Holding(isRoll ? Arc(default) : Along());
            none.Holding(Along());
        }
        foreach (var thing in (SceneObject[])[bar, .. coins]) Move(thing, first, place);
        var chosen = new RandomizerOne();
        Lay(new("Either") { LocalPosition = place, Components = [chosen], Children = [first, second, none] });
        return chosen;

        static SceneObject Along() => Line(new(0, 0, -2 * Spacing), 5 * Spacing);
    }

    /// <summary>Whether coins on the ground lead through a bar or over it.</summary>
    static bool Touches(SceneObject coins, Vector3 bar)
    {
        var from = coins.LocalPosition;
        if (coins.Get<CoinJumpCurve>() != null || coins.Get<CoinRing>() != null) return from.X == bar.X && MathF.Abs(from.Z - bar.Z) < 20;
        return coins.Get<CoinLine>() is { } line && (from.X == bar.X || LeadsAcross(coins))
            && from.Z < bar.Z + 20 && from.Z + line.length > bar.Z - 10;
    }

    static void Move(SceneObject thing, SceneObject parent, Vector3 origin)
    {
        thing.LocalPosition -= origin;
        thing.SetParent(parent, false);
    }
}
