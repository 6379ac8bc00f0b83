namespace LarderLane;

/// <summary>
/// An authored stretch of track with all that stands on it. Each exists once: it is moved to the end of the laid track, and left
/// behind the runner until it is wanted again.
/// </summary>
public sealed partial class TrackPiece : Component
{
    /// <summary>Where unused pieces and cleared obstacles wait.</summary>
    public const float Hidden = -20000;

    /// <summary>A place where the runner can be put: height, and way from the piece's start.</summary>
    public sealed record TrackCheckPoint(float y, float Z);

    public int subscene;
    public TrackRemoteConfigType curRemoteConfigType;
    public TrackRemote_SubsceneConfigType curRemote_Subscene_ConfigType = TrackRemote_SubsceneConfigType.A;
    public TrackPieceType trackPieceType;
    public float zSize = 40;

    /// <summary>Way from the piece's start to what first carries the runner off.</summary>
    public float firstRide = float.PositiveInfinity;

    /// <summary>The weight in the draw.</summary>
    public int probability = 1;

    /// <summary>The first time ever that it could come, it does.</summary>
    public bool zMinimumActiveOnce;

    /// <summary>Where it may begin to appear, and where it may no more.</summary>
    public float zMinimum, zMaximum;
    public bool zMaximumActive;

    public List<TrackCheckPoint> CheckPoints = [];
    public readonly Dictionary<Transform, Vector3> hiddenObstacles = [];

    /// <summary>What wants to know when the piece is laid and cleared.</summary>
    public TrackObject[] objects = [];

    /// <summary>Switched with the piece. Ground and ramps are not among them: they are solid at once.</summary>
    public Collider[] trackAllColliders = [];
    public Component[] trackUpdateFuncScript = [];
    public ParticleSystem[] trackAllParticles = [];
    public Randomizer[] trackAllRandomizer = [];

    /// <summary>Drawn at most once a visit to the city.</summary>
    public bool cityOnce;

    /// <summary>What would be in the way of a flight.</summary>
    public List<SceneObject> HideInflyMesh = [];

    /// <summary>What stands in its place then.</summary>
    public List<SceneObject> ShowInFlight = [];

    public float EndZ => Transform.Position.Z + zSize;

    protected override int Order => -100;

    protected override void Awake()
    {
        if (!zMaximumActive) zMaximum = float.MaxValue;
        GetInParents<Track>()?.AddToChunks(this);
        foreach (var randomizer in trackAllRandomizer) randomizer.InitializeRandomizer();
        CheckPoints.Sort(static (a, b) => a.Z.CompareTo(b.Z));
        UpdateTrackFuncState(false);
    }

    public void UpdateTrackFuncState(bool enable)
    {
        foreach (var collider in trackAllColliders)
            if (collider.Object.IsActiveInHierarchy) collider.Enabled = enable;
        foreach (var script in trackUpdateFuncScript)
            if (script.Object.IsActiveInHierarchy) script.Enabled = enable;
        foreach (var particles in trackAllParticles)
        {
            if (!particles.Object.IsActiveInHierarchy) continue;
            if (enable) particles.Play();
            else particles.Stop();
        }
    }

    /// <summary>The piece is complete. One that was still being laid when a flight began lies in its way, too.</summary>
    public void OnActive() => SetALLHideInflyObj(!Flypack.Instance.isActive || trackPieceType is TrackPieceType.Jetpack or TrackPieceType.Jetpacklanding);

    public void SetALLHideInflyObj(bool Isshow)
    {
        foreach (var rock in ShowInFlight) rock.Active = !Isshow;
        foreach (var tall in HideInflyMesh)
        {
            var scenery = tall.Get<TallScenery>()!;
            if (!Isshow)
            {
                scenery.Vanish();
                continue;
            }
            scenery.Appear();
            for (int i = 0; i < tall.Children.Count; i++) tall.Children[i].Active = true;
        }
    }

    /// <summary>Whoever jumps through garlands tears them, or they would hang before the camera a moment later.</summary>
    public void TearStrings(float fromZ, float toZ)
    {
        foreach (var tall in HideInflyMesh)
            for (int i = 0; i < tall.Children.Count; i++)
                if (tall.Children[i] is { Active: true } line && line.Position.Z > fromZ && line.Position.Z <= toZ) line.Active = false;
    }

    public void Deactivate()
    {
        foreach (var item in objects) item.Deactivate();
        UpdateTrackFuncState(false);
    }

    public void Hide()
    {
        if (Transform.LocalPosition.Y != Hidden) Object.Position = Object.Position with { Y = Hidden };
    }

    // ---- obstacles out of the way

    /// <summary>Takes away every marked obstacle that begins before a place on the track.</summary>
    public void DeactivateObstacles(float maxZ, bool isBoomFly)
    {
        foreach (var child in Object.Children) DeactivateObstacle(child, maxZ, isBoomFly);
    }

    void DeactivateObstacle(SceneObject target, float maxZ, bool isBoomFly)
    {
        if (target.Get<FlagObject>() == null)
        {
            foreach (var child in target.Children) DeactivateObstacle(child, maxZ, isBoomFly);
            return;
        }
        float z = target.Get<Collider>()?.Bounds.Min.Z ?? target.Position.Z;
        if (z >= maxZ || target.Layer == Layers.Fixed || isBoomFly && target.Get<TransltionPickup>() != null) return;
        hiddenObstacles.TryAdd(target.Transform, target.LocalPosition);
        target.LocalPosition = target.LocalPosition with { Y = Hidden };
        target.Get<TriggerFishMoveingAnimation>()?.DeactiveParticle();
    }

    public void RestoreHiddenObstacles()
    {
        foreach (var (obstacle, place) in hiddenObstacles)
            if (!obstacle.Object.IsDestroyed) obstacle.LocalPosition = place;
        hiddenObstacles.Clear();
    }

    // ---- places to go on from

    /// <summary>The last checkpoint before a way from the piece's start, or the first of all.</summary>
    public float GetLastCheckPoint(float characterZ)
    {
        for (int i = CheckPoints.Count - 1; i >= 0; i--)
            if (CheckPoints[i].Z <= characterZ) return CheckPoints[i].Z;
        return CheckPoints.Count > 0 ? CheckPoints[0].Z : 0;
    }

    /// <summary>The first checkpoint from a place on the track on, with its own place on the track.</summary>
    public TrackCheckPoint? GetNextCheckPoint(float characterZ)
    {
        float start = Transform.Position.Z;
        foreach (var point in CheckPoints)
            if (point.Z + start >= characterZ) return point with { Z = point.Z + start };
        return null;
    }
}
