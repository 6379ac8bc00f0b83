namespace LarderLane;

/// <summary>
/// For what is tall and stands across a lane, such as a bar to roll under or a tram: once the runner has passed it, it would fill the
/// picture of the camera behind him, so it fades away. The board of a bar hides what follows in its lane, so whoever rolls towards it
/// sees through it.
/// </summary>
public sealed class SeeThrough : Component
{
    const float SecondsToFade = 0.1f, SecondsOfRoll = 0.65f, AlphaForRoller = 0.25f;
    const float FirstPassed = 1, LastPassed = 60;

    /// <summary>How steeply the camera looks down at the runner, or a little less.</summary>
    const float LineOfSight = 0.7f;

    /// <summary>Where it ends, seen from its own place; the runner has passed it there.</summary>
    public float length;

    /// <summary>Only hides who runs in its own lane.</summary>
    public bool ownLaneOnly;

    /// <summary>How much of it is seen, from 0 to 1.</summary>
    public float Alpha { get; private set; } = 1;

    MeshRenderer _renderer = null!;
    Fader _fader;

    protected override void Start()
    {
        _renderer = Get<MeshRenderer>()!;
        _fader = new(_renderer);
    }

    protected override void Update()
    {
        float wanted = Game.Instance.IsInGame ? WantedAlpha() : 1;
        if (wanted == Alpha) return;
        Alpha = Maths.MoveTowards(Alpha, wanted, Time.Delta / SecondsToFade);
        _fader.Show(Alpha);
    }

    float WantedAlpha()
    {
        var runner = Character.Instance;
        float passed = runner.z - Transform.Position.Z - length;
        if (passed is > FirstPassed and < LastPassed) return ownLaneOnly && (!IsInLane(runner) || IsSeenAbove(runner, passed)) ? 1 : 0;
        bool rollsTowards = runner.IsRolling && passed <= FirstPassed && passed > -Game.Instance.currentSpeed * SecondsOfRoll;
        return rollsTowards && !ownLaneOnly && IsInLane(runner) ? AlphaForRoller : 1;
    }

    /// <summary>A door stands in all lanes. Who is about to step behind a tram would vanish there before it has faded.</summary>
    bool IsInLane(Character runner) =>
        Covers(runner.x - Track.LaneWidth) || ownLaneOnly && Covers((runner.trackIndexTarget - 1) * Track.LaneWidth);

    /// <summary>Who runs off a tram's roof is seen above its end. As glass it would look hollow below his feet.</summary>
    bool IsSeenAbove(Character runner, float passed) => runner.Transform.Position.Y + passed * LineOfSight > _renderer.Bounds.Max.Y;

    bool Covers(float x) => _renderer.Bounds is var box && x > box.Min.X && x < box.Max.X;
}
