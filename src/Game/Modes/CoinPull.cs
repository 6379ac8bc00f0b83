namespace LarderLane;

/// <summary>
/// Coins on their way to a magnet, slowly at first, then fast, in a small bow with a tail of light. They arrive even when the magnet's time
/// is over. One list for all of them: a routine for each coin would leave garbage behind.
/// </summary>
public sealed class CoinPull : Component, ISole<CoinPull>
{
    const float Bow = 16, SizeAtEnd = 0.5f;
    const int Tails = 16;

    /// <summary>A coin lies in its place; when it doesn't any more, others have taken it.</summary>
    record struct Pull(IPickup Coin, SceneObject? Place, Transform Moved, Vector3 From, Func<Vector3> Target, float Seconds,
        int Worth, TrailRenderer Tail)
    {
        public float Passed;
    }

    public static CoinPull Instance => RunCast.Of<CoinPull>();

    readonly List<Pull> _pulls = new(64);
    readonly TrailRenderer[] _tails = new TrailRenderer[Tails];
    int _lastTail;

    protected override void Awake()
    {
        for (int i = 0; i < Tails; i++)
        {
            _tails[i] = new() { Time = 0.14f, StartWidth = 2.6f, StartColor = "FFE37AB0", EndColor = "FFC23E00", Emitting = false };
            World.Current.Add(new SceneObject("Coin Tail") { Components = [_tails[i]] });
        }
    }

    /// <param name="speed">Units of the way in a second, at the runner's lowest speed.</param>
    /// <param name="worth">Coins of the magnet that it counts as.</param>
    public void Draw(IPickup coin, Transform moved, Func<Vector3> target, float speed, int worth)
    {
        var (from, runner) = (moved.Position, Character.Instance.Transform.Position);
        var tail = _tails[_lastTail = (_lastTail + 1) % Tails];
        tail.Clear();
        tail.Transform.Position = from;
        tail.Emitting = true;
        _pulls.Add(new(coin, coin.Object.Parent, moved, from, target, Vector3.Distance(from, runner) / (speed * Game.Instance.NormalizedGameSpeed), worth,
            tail));
    }

    protected override void Update()
    {
        for (int i = _pulls.Count - 1; i >= 0; i--)
        {
            var pull = _pulls[i];
            pull.Passed += Time.Delta;
            float t = pull.Seconds > 0 ? MathF.Min(1, pull.Passed / pull.Seconds) : 1, way = t * t;
            bool isHere = pull.Coin.Object.Parent == pull.Place;
            if (isHere) Move(pull, way);
            _pulls[i] = pull;
            if (isHere && t < 1) continue;
            _pulls.RemoveAt(i);
            pull.Tail.Emitting = false;
            if (!isHere) continue;
            pull.Moved.Position = pull.Moved.Position with { Y = pull.From.Y };          // its note tells of the road on which it lay, not of the hand
            Character.Instance.NotifyPickup(pull.Coin);
            if (pull.Worth > 0) GameStats.Instance.coinsCoinMagnet += pull.Worth;
        }
    }

    static void Move(in Pull pull, float way)
    {
        pull.Moved.Position = Vector3.Lerp(pull.From, pull.Target(), way) + new Vector3(0, Bow * way * (1 - way), 0);
        pull.Moved.LocalScale = new(Maths.Lerp(1, SizeAtEnd, way));
        pull.Tail.Transform.Position = pull.Moved.Position;
    }
}
