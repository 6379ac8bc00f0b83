namespace LarderLane;

/// <summary>
/// For what is tall and stands across a lane, such as a bar to roll under or a tram: once the runner has passed it, it would fill the
/// picture of the camera behind him, so it fades away.
/// </summary>
public sealed class SeeThrough : Component
{
    const float SecondsToFade = 0.1f, ShareBefore = 0.7f;
    const float FirstPassed = 1, LastPassed = 60;

    /// <summary>Where it ends, seen from its own place; the runner has passed it there.</summary>
    public float length;

    /// <summary>Only hides who runs in its own lane.</summary>
    public bool ownLaneOnly;

    /// <summary>How much of it is seen, from 0 to 1.</summary>
    public float Alpha { get; private set; } = 1;

    static readonly Material glass = new(Shading.Glass, "see-through");

    MeshRenderer _renderer = null!;
    Material _solid = null!;

    protected override void Start()
    {
        _renderer = Get<MeshRenderer>()!;
        _solid = _renderer.Material;
    }

    protected override void Update()
    {
        var runner = Character.Instance;
        var at = Transform.Position;
        // who rolls has got past a bar as good as surely, and would be hidden below its sign
        float early = runner.IsRolling && !ownLaneOnly ? Game.Instance.currentSpeed * SecondsToFade * ShareBefore : 0;
        bool between = runner.z - at.Z - length + early is > FirstPassed and < LastPassed && Game.Instance.IsInGame
            && (!ownLaneOnly || MathF.Abs(runner.x - Track.LaneWidth - at.X) < Track.LaneWidth / 2);
        if (!between && Alpha == 1) return;
        Alpha = between ? Maths.MoveTowards(Alpha, 0, Time.Delta / SecondsToFade) : 1;
        _renderer.Material = Alpha < 1 ? glass : _solid;
        _renderer.Enabled = Alpha > 0;
        _renderer.Tint = _renderer.Tint.WithAlpha(Alpha);
    }
}
