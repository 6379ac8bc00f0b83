namespace LarderLane;

/// <summary>The start of a curved runway: its way, its coins, and how the camera goes along.</summary>
public partial class CurvedCameraConfig : BaseO
{
    const float CoinHeight = 6, FinestStep = 1;

    /// <summary>What the rider does from a camera node on.</summary>
    public enum NodeCharPose
    {
        CurvedNormal, CurvedJump, CurvedFly, CurvedFlyToHang, CurvedHangTime, CurvedLanding, CurvedRoll, CurvedRollToRun,
        CurvedSprint, None,
    }

    /// <summary>The side to which the camera starts to circle.</summary>
    public enum StartAroundDirection { Left, Right }

    /// <summary>The top speed. The camera's own speeds are meant for the usual one.</summary>
    public float currentSpeed = UsualSpeed;
    public const float UsualSpeed = 220;

    /// <summary>From the level speed, 0, to the top speed, 1, over the share of the way.</summary>
    public Curve speedCurvel = Curve.Ease(0, 1);

    public float startPlaceCionLength = 200, stopPlaceCionLength = 600, coinDistance = 80;

    public bool canJump;
    public float curvedJumpHeight = 60, curvedJumpLength = 120, startJumpLength = 10, stopJumpLength = 800;

    /// <summary>Where along the way the line of coins leads over a jump.</summary>
    public float[] coinJumps = [];

    public StartAroundDirection aroundDirection;
    public List<CameraChangeNodeConfig> cameraChangeNodes = [];
    public readonly List<TrackObject> coins = [];
    public Spline spline = null!;

    protected override void Awake() => spline = Get<Spline>()!;

    public override void OnActivate() => StartRoutine(CreateCoinsLine());
    public override void OnDeactivate() => ClearCoins();

    /// <summary>The pool takes them back by itself when the runner has left them behind.</summary>
    public void ClearCoins() => coins.Clear();

    /// <summary>How high a jump on this runway leads, so far after its beginning.</summary>
    public float HeightOfJump(float gone) => CurvedRunway.Instance.jumpCurve.Evaluate(gone / curvedJumpLength) * curvedJumpHeight;

    IEnumerator CreateCoinsLine()
    {
        float length = spline.Length, next = startPlaceCionLength;
        for (float way = 0; way < MathF.Min(length, stopPlaceCionLength); way += FinestStep)
        {
            if (way <= next) continue;
            next += coinDistance;
            float share = way / length;
            var place = spline.PositionAt(share) + Vector3.Transform(new(0, CoinHeight, 0), spline.RotationAt(share));
            foreach (float jump in coinJumps) place.Y += HeightOfJump(way - jump);
            // beside the runway, not on it: whoever touches something with a coin takes the coin
            coins.Add(CoinPool.Instance.PlaceCoin(nameof(CurvedCameraConfig), Object.Parent!, place));
        }
        yield return null;
    }
}
