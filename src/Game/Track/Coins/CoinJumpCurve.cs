/*
 * Lays coins along the parabola of the runner's jump when its track piece is activated. The jump's
 * length follows from the level speed at that moment and from JumpHeight. OnDeactivate only resets
 * the state, so that the next activation can lay coins again.
 */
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
    int activation;
    bool IsInActive;

    public float JumpHeight => superSneakers ? Character.Instance.jumpHeightSuperShoes : Character.Instance.jumpHeightNormal;

    /// <summary>
    /// Height as a share of the top: 0 at both ends, 1 in the middle, 0.75 at z = 0.25.
    /// </summary>
    public static float NormalizedJumpCurve(float z) => 4 * z * (1 - z);
    /// <summary>
    /// The same height divided by the root of the squared slope plus 1, the slope being 4 - 8z. At
    /// z = 0.5 the slope is 0 and the result 1.
    /// </summary>
    public static float InvertedSpeed(float z) => 4 * z * (1 - z) / MathF.Sqrt((4 - 8 * z) * (4 - 8 * z) + 1);

    public Vector3 CalcJumpCurve(float ratio) => CalcJumpCurve(ratio, Game.Instance.currentLevelSpeed);

    /// <summary>
    /// Ratio 0 is the take-off and 1 the landing. With a curveOffset of 0.5 the top of the arc
    /// stands over this object.
    /// </summary>
    public Vector3 CalcJumpCurve(float ratio, float speed) => Transform.Position
        + Transform.Forward * Character.Instance.JumpLength(speed, JumpHeight) * (ratio - curveOffset)
        + new Vector3(0, NormalizedJumpCurve(ratio) * JumpHeight, 0);

    public override void OnActivate()
    {
        // Activated again without being cleared, it resets first, or the next check would stop the
        // new coins.
        if (activation == 1) OnDeactivate();
        if (IsInActive) return;
        activation++;
        float length = Character.Instance.JumpLength(Game.Instance.currentLevelSpeed, JumpHeight);
        for (float way = length * beginRatio; way < length * endRatio; way += coinSpacing)
            CoinPool.Instance.PlaceCoin("CoinJumpCurve", Object, CalcJumpCurve(way / length));
        // True means that the coins are laid, whatever the name suggests.
        IsInActive = true;
    }

    public override void OnDeactivate()
    {
        if (!IsInActive) return;
        IsInActive = false;
        activation--;
    }
}
