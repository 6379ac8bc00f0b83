/*
 * Lays a row of coins when its track piece is activated: straight ahead, or with IsBoundJumpline
 * along the arc of the BoundJumpPickup on the same object. InitState comes first, since the arc
 * takes its height and length from that pickup. Laid then marks the row as laid and hands high
 * ones to CoinLineManager.
 */
namespace LarderLane;

/// <summary>A straight line of coins, or one along the arc of a trampoline's jump.</summary>
public sealed class CoinLine : BaseO
{
    public float length = 100, coinSpacing = 15, topLevelHight = 70;

    /// <summary>For the arc: its height, the part that carries coins, and the bare parts at its ends.</summary>
    public float jumpHeight = 90, InBoundJumpLengthLimit = 80, nocoinnearend = 30, nocoinnearend2 = 30;
    public bool IsBoundJumpline;
    public Vector3 BoundJumpCoinPosOffset;
    BoundJumpPickup? boundJump;
    bool IsInActive;

    public void InitState()
    {
        boundJump = Get<BoundJumpPickup>();
        // Without a trampoline the line keeps its own settings.
        if (boundJump == null) return;
        jumpHeight = boundJump.jumpHeight;
        length = boundJump.totalDistance;
        InBoundJumpLengthLimit = length - nocoinnearend - nocoinnearend2;
    }

    public override void OnActivate()
    {
        InitState();
        // Already laid: a second activation must not double the coins.
        if (IsInActive) return;
        if (IsBoundJumpline) LayArc();
        else LayLine();
    }

    void LayLine()
    {
        var (start, forward) = (Transform.Position, Transform.Forward);
        // The end is left out: a length of 100 at a spacing of 15 gives seven coins, from 0 to 90.
        for (float way = 0; way < length; way += coinSpacing) CoinPool.Instance.PlaceCoin("CoinLine", Object, start + forward * way);
        Laid(topLevelHight);
    }

    void LayArc()
    {
        // No trampoline, no arc: nothing is laid or marked.
        if (boundJump == null) return;
        float drift = boundJump.EndPos switch
        {
            MultipleSwipeDir.DoubleLeft => -40,
            MultipleSwipeDir.DoubleRight => 40,
            MultipleSwipeDir.Left => -20,
            MultipleSwipeDir.Right => 20,
            _ => 0
        };
        // The sideways shift from coin to coin. A drift of 40 with a limit of 240 and a spacing of
        // 15 gives 40 / 16 = 2.5; a straight jump gives 0.
        float step = drift == 0 ? 0 : drift / MathF.Floor(InBoundJumpLengthLimit / coinSpacing), x = 0;
        var start = Transform.Position;
        // Starts past the bare stretch near the take-off. The height is taken at the share of the
        // whole jump, so the coins keep to its arc.
        for (float way = nocoinnearend; way < InBoundJumpLengthLimit; way += coinSpacing, x += step)
            CoinPool.Instance.PlaceCoin("CoinLine", Object,
                start + new Vector3(x, ObliqueMotion.CalcHeight(way / length) * jumpHeight, way * Transform.Forward.Z) + BoundJumpCoinPosOffset);
        Laid(jumpHeight);
    }

    void Laid(float high)
    {
        IsInActive = true;
        // Strictly above: a straight line at exactly topLevelHight isn't registered.
        if (Transform.Position.Y > high) CoinLineManager.Instance.AddLine(this);
    }

    /// <summary>The coins go back by themselves, taken or left behind.</summary>
    public override void OnDeactivate()
    {
        if (IsInActive && Transform.Position.Y > topLevelHight) CoinLineManager.Instance.RemoveLine(this);
        IsInActive = false;
    }
}
