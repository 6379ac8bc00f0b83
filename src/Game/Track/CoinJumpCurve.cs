namespace LarderLane;

/// <summary>Coins along the jump that leads over something, however fast the runner is.</summary>
public sealed class CoinJumpCurve : BaseO
{
    /// <summary>Moves the arc back by this share of the jump.</summary>
    public float curveOffset;
    public float coinSpacing = 15;

    /// <summary>The part of the arc that carries coins.</summary>
    public float beginRatio, endRatio = 1;
    public bool superSneakers;
    readonly List<TrackObject> coins = [];
    int activation;
    bool IsInActive;

    public float JumpHeight => superSneakers ? Character.Instance.jumpHeightSuperShoes : Character.Instance.jumpHeightNormal;

    public static float NormalizedJumpCurve(float z) => 4 * z * (1 - z);
    public static float InvertedSpeed(float z) => 4 * z * (1 - z) / MathF.Sqrt((4 - 8 * z) * (4 - 8 * z) + 1);

    public Vector3 CalcJumpCurve(float ratio) => CalcJumpCurve(ratio, Game.Instance.currentLevelSpeed);

    public Vector3 CalcJumpCurve(float ratio, float speed) => Transform.Position
        + Transform.Forward * Character.Instance.JumpLength(speed, JumpHeight) * (ratio - curveOffset)
        + new Vector3(0, NormalizedJumpCurve(ratio) * JumpHeight, 0);

    public override void OnActivate()
    {
        if (activation == 1) OnDeactivate();
        if (IsInActive) return;
        activation++;
        float length = Character.Instance.JumpLength(Game.Instance.currentLevelSpeed, JumpHeight);
        for (float way = length * beginRatio; way < length * endRatio; way += coinSpacing)
            coins.Add(CoinPool.Instance.PlaceCoin("CoinJumpCurve", Object, CalcJumpCurve(way / length)));
        IsInActive = true;
        Game.Instance.OnSpeedChanged += PositionCoins;
    }

    public override void OnDeactivate()
    {
        if (!IsInActive) return;
        Game.Instance.OnSpeedChanged -= PositionCoins;
        IsInActive = false;
        activation--;
        coins.Clear();
    }

    /// <summary>Spreads the coins over the arc of another speed.</summary>
    public void PositionCoins(float speed)
    {
        for (int i = 0; i < coins.Count; i++) coins[i].Object.Position = CalcJumpCurve(coins.Count == 1 ? 0 : i / (coins.Count - 1f), speed);
    }
}
