namespace LarderLane;

/// <summary>The start of a curved runway: its way, its coins, and how the camera goes along.</summary>
public partial class CurvedCameraConfig : BaseO
{
    /// <summary>What the rider does from a camera node on.</summary>
    public enum NodeCharPose
    {
        CurvedNormal, CurvedJump, CurvedFly, CurvedFlyToHang, CurvedHangTime, CurvedLanding, CurvedRoll, CurvedRollToRun,
        CurvedSprint, None,
    }

    /// <summary>The side to which the camera starts to circle.</summary>
    public enum StartAroundDirection { Left, Right }

    const float CoinHeight = 6;

    /// <summary>The top speed. The camera's times are those of a ride at 220.</summary>
    public float currentSpeed = 220;

    /// <summary>From 0, the speed at which the runner comes, to 1, the top speed, over the whole way.</summary>
    public Curve speedCurvel = new((0, 0), (0.2f, 1), (1, 1));

    // ---- places along the way

    public float startPlaceCionLength = 200, stopPlaceCionLength = 600, coinDistance = 80;
    public bool canJump;
    public float curvedJumpHeight = 60, curvedJumpLength = 120, startJumpLength = 10, stopJumpLength = 800;

    public List<CameraChangeNodeConfig> cameraChangeNodes = [];
    public StartAroundDirection aroundDirection;
    public Spline? spline;
    public List<TrackObject> coins = [];

    protected override void Awake()
    {
        base.Awake();
        spline = Get<Spline>();
    }

    public override void OnActivate()
    {
        if (spline == null) return;
        float end = MathF.Min(stopPlaceCionLength, spline.Length);
        for (float way = startPlaceCionLength; way < end; way += coinDistance)
        {
            float share = way / spline.Length;
            var above = Vector3.Transform(new(0, CoinHeight, 0), Maths.LookRotation(spline.DirectionAt(share), Vector3.UnitY));
            coins.Add(CoinPool.Instance.PlaceCoin(nameof(CurvedCameraConfig), CoinPool.Instance.Object, spline.PositionAt(share) + above));
        }
    }

    public override void OnDeactivate() => ClearCoins();

    /// <summary>They go back by themselves once they lie far behind.</summary>
    public void ClearCoins() => coins.Clear();
}
