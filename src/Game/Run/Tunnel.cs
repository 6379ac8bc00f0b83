namespace LarderLane;

/// <summary>Where tunnels, stairs and the mine's exit begin and end: the camera changes its framing, the light fades.</summary>
public sealed class Tunnel : Component
{
    const int FramesBetweenFades = 5;

    public TunnelType type;
    public Transform? start, end, fadeInOut;
    public float tunnelLength, slope = 1, fadeDistance, startZ, startnewTunnelLength = 180;
    public bool inTunnel;

    static Game game => Game.Instance;

    protected override void Awake()
    {
        if (start == null || end == null) tunnelLength = Get<BoxCollider>()?.Bounds.Size.Z ?? 0;
        else
        {
            tunnelLength = end.Position.Z - start.Position.Z;
            slope = (end.Position.Y - start.Position.Y) / tunnelLength;
        }
    }

    public float GetYFromZ(float z) => z < tunnelLength ? slope * z + (start?.Position.Y ?? 0) : GetEndY();
    public float GetDeltaY(float deltaZ) => slope * deltaZ;
    public float GetEndY() => end?.Position.Y ?? 0;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!IsRunner(other)) return;
        bool rival = other.Object.Parent?.Name == "EnemiesOther";
        inTunnel = true;
        switch (type)
        {
            case TunnelType.Tunnel:
                game.running.StartTunnel(tunnelLength);
                break;
            case TunnelType.Upstair:
                game.running.StartUpstair(tunnelLength, slope);
                FadeTowards(end);
                StartRoutine(FadeInOut());
                break;
            case TunnelType.Downstair:
                game.running.StartDownstair(tunnelLength, slope);
                game.character.FallOntoStairs(tunnelLength, GetEndY());
                FadeFrom(start, fadeInOut);
                StartRoutine(FadeInOut());
                break;
            case TunnelType.StartTunnel when !rival:
                tunnelLength = startnewTunnelLength;
                game.running.StartTunnel(tunnelLength);
                break;
            case TunnelType.EndTunnel when !rival:
                inTunnel = false;
                break;
            case TunnelType.FallingUpTunnel:
                game.fallingRun.StartUpstair(tunnelLength, slope);
                FadeTowards(end);
                break;
            case TunnelType.FallingEndUpTunnel:
                game.fallingRun.StartEndUpstair(tunnelLength, slope);
                FadeTowards(end);
                break;
            case TunnelType.MineExitTunnel:
                FadeFrom(start, end);
                StartRoutine(FadeInOutMine());
                break;
        }
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!IsRunner(other)) return;
        switch (type)
        {
            case TunnelType.StartTunnel: return;
            case TunnelType.Upstair: game.running.EndUpstair(); break;
            case TunnelType.Downstair: game.running.EndDownstair(); break;
            case TunnelType.FallingUpTunnel or TunnelType.FallingEndUpTunnel: game.fallingRun.EndUpstair(); break;
            case TunnelType.MineExitTunnel: InitAssets.Instance.SetWestWorldCityShader(1, false); break;
        }
        inTunnel = false;
    }

    static bool IsRunner(Collider other) => Character.IsBody(other) && !Flypack.Instance.isActive;

    void FadeTowards(Transform? last) => FadeFrom(fadeInOut, last);

    void FadeFrom(Transform? first, Transform? last)
    {
        startZ = first?.Position.Z ?? Transform.Position.Z;
        fadeDistance = (last?.Position.Z ?? startZ) - startZ;
    }

    /// <summary>The share of the way through the fade; all of it once the runner has left.</summary>
    float FadeShare => inTunnel && fadeDistance > 0 ? (game.character.z - startZ) / fadeDistance : 1;

    IEnumerator FadeInOut()
    {
        while (game.character.z < startZ) yield return null;
        float share;
        do
        {
            share = FadeShare;
            InitAssets.Instance.PauseResumCityShader(1);
            for (int i = 0; i < FramesBetweenFades; i++) yield return null;
        }
        while (share < 1);
    }

    IEnumerator FadeInOutMine()
    {
        while (game.character.z < startZ) yield return null;
        float share;
        do
        {
            share = FadeShare;
            InitAssets.Instance.SetWestMineToWorldCityShader(Maths.SmoothStep(0, 1, share));
            for (int i = 0; i < FramesBetweenFades; i++) yield return null;
        }
        while (share < 1);
    }
}
