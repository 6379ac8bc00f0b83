namespace LarderLane;

/// <summary>
/// Coins on their way to a magnet, slowly at first, then fast. They arrive even when the magnet's time is over. One list for all of them:
/// a routine for each coin would leave garbage behind.
/// </summary>
public sealed class CoinPull : Component, ISole<CoinPull>
{
    const float Speed = 200;

    record struct Pull(IPickup Coin, Transform Moved, Vector3 From, Func<Vector3> Target, float Seconds, int Worth)
    {
        public float Passed;
    }

    public static CoinPull Instance => RunCast.Of<CoinPull>();

    readonly List<Pull> _pulls = new(64);

    /// <param name="worth">Coins of the magnet that it counts as.</param>
    public void Draw(IPickup coin, Transform moved, Func<Vector3> target, int worth)
    {
        var (from, runner) = (moved.Position, Character.Instance.Transform.Position);
        _pulls.Add(new(coin, moved, from, target, Vector3.Distance(from, runner) / (Speed * Game.Instance.NormalizedGameSpeed), worth));
    }

    protected override void Update()
    {
        for (int i = _pulls.Count - 1; i >= 0; i--)
        {
            var pull = _pulls[i];
            pull.Passed += Time.Delta;
            float t = pull.Seconds > 0 ? MathF.Min(1, pull.Passed / pull.Seconds) : 1;
            pull.Moved.Position = Vector3.Lerp(pull.From, pull.Target(), t * t);
            _pulls[i] = pull;
            if (t < 1) continue;
            _pulls.RemoveAt(i);
            Character.Instance.NotifyPickup(pull.Coin);
            GameStats.Instance.coinsCoinMagnet += pull.Worth;
        }
    }
}
