/*
 * Credits the bag's worth at once and shows the coins afterwards. NotifyPickup adds the value,
 * tells the missions, hides the bag and starts PickEffect, so a broken-off flight costs the player
 * nothing. PickEffect takes coins from the pool through Scatter, moves them out and then into the
 * runner, and gives them back through PutCoinsAway. The coin list and the two vector arrays share
 * one index.
 */
namespace LarderLane;

/// <summary>Ten coins in one: they burst out, fly around the runner and into him.</summary>
public sealed class CoinBag : IPickup
{
    const float BurstSize = 0.7f, CoinSpin = 600;

    /// <summary>
    /// The first is what the player gets, the second how many coins are seen. Scatter reads a place
    /// in bagCoinMovePos for each, so coinsNum must not exceed their number.
    /// </summary>
    public int bagCoinValue = 10, coinsNum = 10;

    /// <summary>Shares of a burst, and of a gathering, that pass in a second.</summary>
    public float openCoinTimeSpeed = 2, closeCoinTimeSpeed = 4;
    public Curve OpenCoinCurve = Curve.Ease(0, 1), CloseCoinCurve = Curve.Ease(0, 1);
    public Vector3 offsetCoinBagParent;

    /// <summary>
    /// The spin axis of each coin, and the place it flies out to, fixed when the bag bursts.
    /// </summary>
    Vector3[] rotaVector = [], OriVector = [];
    readonly List<TrackObject> _coins = [];

    public override void OnActivate()
    {
        base.OnActivate();
        Get<PickupRotate>()?.OnActivate();
    }

    public void ActiveMesh() => SetVisible(true);

    public void PlaySound()
    {
        if (LocalDB.soundOn) Get<AudioSource>()?.Play();
    }

    public override void NotifyPickup(PickupParticles particles)
    {
        PlaySound();
        GameStats.Instance.coins += bagCoinValue;
        ReportCoins(bagCoinValue);
        SetVisible(false);
        if (Get<PickupRotate>() is { } rotate) rotate.FliesAlong = true;
        StartRoutine(PickEffect());
    }

    /// <summary>Tells the missions of many coins at once; one coin, or two, the run's statistics have told them of already.</summary>
    public static void ReportCoins(int count)
    {
        // A bag of 10 reports 9, or 8 while coins count twice.
        count -= PlayerInfo.Instance.hasDoubleCoins ? 2 : 1;
        TasksManager.Instance.PlayerDidThis(MissionType.EarnCoin, count);
        TasksManager.Instance.PlayerDidThis(MissionType.EarnCoinTask, count);
    }

    IEnumerator PickEffect()
    {
        var character = Character.Instance;
        var places = character.bagCoinMovePos;
        Scatter(character);
        // At 2 shares a second the burst lasts half a second; at 4 the gathering takes a quarter.
        // Each frame moves by its own time, so t can pass 1 in the last one.
        for (float t = 0; t < 1;)
        {
            t += Time.Delta * openCoinTimeSpeed;
            for (int i = 0; i < _coins.Count; i++)
            {
                var coin = _coins[i].Transform;
                var goal = Goal(character, i);
                // Starts from where the coin is now, not from where it began, so the steps add up
                // and the coin runs ahead of the plain curve.
                var at = Maths.Lerp(coin.Position, goal, OpenCoinCurve.Evaluate(t));
                // Z comes from the live place in each frame, because the goal may have been fixed
                // at the burst while the runner goes on.
                coin.Position = at with { Z = places[i].Position.Z };
                Spin(i);
            }
            yield return null;
        }
        for (float t = 0; t < 1;)
        {
            t += Time.Delta * closeCoinTimeSpeed;
            // On the curved runway the gathering is even; elsewhere it follows the curve.
            float way = CurvedRunway.Instance.isActive ? t : CloseCoinCurve.Evaluate(t);
            for (int i = 0; i < _coins.Count; i++)
            {
                var coin = _coins[i].Transform;
                var at = Maths.Lerp(Goal(character, i), character.Transform.Position + new Vector3(0, 3, 0), way);
                coin.Position = at with { Z = places[i].Position.Z };
                // Shrinks with t itself, not with the curve, from 0.7 to a thin 0.1 by 0.1 by
                // 0.01.
                coin.LocalScale = Maths.Lerp(new Vector3(BurstSize), new Vector3(0.1f, 0.1f, 0.01f), t);
                Spin(i);
            }
            yield return null;
        }
        PutCoinsAway();
        yield return null;
        if (Name.Contains("Prefabs", StringComparison.Ordinal)) GameLogic.EffectCache(Object);
    }

    void PutCoinsAway()
    {
        // An empty list is fine, so the routine, Scatter and OnDisable can each call this without
        // checking.
        foreach (var coin in _coins) coin.Deactivate();
        _coins.Clear();
    }

    /// <summary>A run may end while the coins are still in the air: they must not lie on the road when it is next used.</summary>
    protected override void OnDisable() => PutCoinsAway();

    void Scatter(Character character)
    {
        // Coins of an earlier burst must go first: left in the list, they would push its indexes
        // past the ends of the new arrays.
        PutCoinsAway();
        rotaVector = new Vector3[coinsNum];
        OriVector = new Vector3[coinsNum];
        for (int i = 0; i < coinsNum; i++)
        {
            // X and Y lie between -1 and 1 and Z is 0, so the axis is in the XY plane.
            rotaVector[i] = new(Rng.Looks.Range(-100, 100) / 100f, Rng.Looks.Range(-100, 100) / 100f, 0);
            OriVector[i] = character.bagCoinMovePos[i].Position + offsetCoinBagParent;
            var coin = CoinPool.Instance.GetCoin("CoinBag", -1);
            coin.Object.Position = character.bagCoinParent!.Position + offsetCoinBagParent;
            coin.Object.LocalScale = new(BurstSize);
            coin.Activate();
            coin.Get<PickupRotate>()!.FliesAlong = true;
            // With its collider on, a flying coin could be picked up and counted on top of the
            // bag's value.
            if (coin.Get<Coin>()?.pickupCollider is { } collider) collider.Enabled = false;
            _coins.Add(coin);
        }
    }

    /// <summary>
    /// On the curved runway the goal follows the live place, moved by -20 along the runner's own Z;
    /// elsewhere it stays where Scatter put it.
    /// </summary>
    Vector3 Goal(Character character, int i) => CurvedRunway.Instance.isActive
        ? character.bagCoinMovePos[i].Position + Vector3.Transform(new(0, 0, -20), character.Transform.Rotation) : OriVector[i];

    void Spin(int i)
    {
        // Both random parts can be 0, and normalizing a zero axis would give NaN.
        if (_coins[i].Get<PickupRotate>()?.target is not { } target || rotaVector[i] == Vector3.Zero) return;
        // The angle is in degrees until the last factor: 600 a second is a full turn in 0.6
        // seconds. The bag's Z shifts the phase.
        target.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.Normalize(rotaVector[i]),
            (Time.Now * CoinSpin + Transform.Position.Z * 0.9f) % 360 * Maths.Radians);
    }
}
