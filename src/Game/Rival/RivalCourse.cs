using Command = LarderLane.SingleRaceHandleData.Type;

namespace LarderLane;

/// <summary>
/// Stands along the first few hundred units of a run and tells the rival what to do. The street is another each time, so its handles
/// are set down when the run begins, in front of what lies in his way.
/// </summary>
public sealed class RivalCourse : Component
{
    const float SpeedUp = 24, SlowDown = 400, End = 900;

    /// <summary>Seconds from a handle to the obstacle: the middle of a jump, the beginning of a roll.</summary>
    const float JumpAhead = 0.4f, RollAhead = 0.12f, DodgeAhead = 0.45f;

    /// <summary>Bars hang higher than this, and barriers are lower.</summary>
    const float EyeHeight = 9, HighestJump = 16;

    const float LeastGap = 12, LaneChange = 40;

    /// <summary>Whoever of the two overtakes the other in his lane: the rival is at the top of a leap meanwhile.</summary>
    const float SecondsToTop = 0.45f;

    public List<RacePlayerColliderHandle> handles = [];
    readonly List<RayHit> _seen = [];
    int _laid;

    protected override void Start() => Game.Instance.OnGameStarted += Lay;

    protected override void OnDestroy()
    {
        if (Game.Instance is { } game) game.OnGameStarted -= Lay;
    }

    protected override void Update()
    {
        if (RacePlayer.Instance is not { IsActive: true, isJumping: false } rival || Game.Instance is not { isDead: false } game) return;
        var player = game.character;
        float seconds = (player.z - rival.z) / (rival.speed.currentSpeed - game.currentSpeed);
        if (seconds is < 0 or > SecondsToTop || MathF.Abs(player.x - rival.x) > Track.LaneWidth / 2) return;
        Set(handles[^1], Command.SwipeUp, rival.trackIndexTarget, rival.z);
    }

    void Lay()
    {
        if (RacePlayer.Instance is not { } rival) return;
        foreach (var handle in handles) handle.Object.Active = false;
        _laid = 0;
        Put(Command.StartSpeedup, rival.initialTrackIndex, SpeedUp);
        int lane = rival.initialTrackIndex;
        bool slow = false;
        for (float z = SpeedUp + LeastGap; z < End && _laid < handles.Count - 1;)
        {
            float speed = Speed.Effort * (slow ? SpeedManager.Instance.lowSpeed : SpeedManager.Instance.highSpeed).max;
            var ahead = Next(lane, z + LeastGap);
            float front = ahead?.Min.Z ?? End;
            if (!slow && front - speed * DodgeAhead > SlowDown)
            {
                Put(Command.StartSpeeddown, lane, z = MathF.Max(z + LeastGap, SlowDown));
                slow = true;
                continue;
            }
            if (ahead is not { } thing) return;
            if (thing.Min.Y > 1) Put(Command.SwipeDown, lane, z = MathF.Max(z + LeastGap, front - speed * RollAhead));
            else if (thing.Max.Y < HighestJump || !Dodge(ref lane, front - speed * DodgeAhead))
                Put(Command.SwipeUp, lane, z = MathF.Max(z + LeastGap, front - speed * JumpAhead));
            else
            {
                z = front;
                continue;
            }
            z = MathF.Max(z, thing.Max.Z);
        }
    }

    /// <summary>Goes over to the neighbouring lane that stays free for longer.</summary>
    bool Dodge(ref int lane, float z)
    {
        int best = lane;
        float free = z + 2 * LaneChange;
        foreach (int side in (ReadOnlySpan<int>)[lane - 1, lane + 1])
        {
            if (side is < 0 or > 2) continue;
            float until = Next(side, z - LaneChange / 2)?.Min.Z ?? End;
            if (until <= free) continue;
            (best, free) = (side, until);
        }
        if (best == lane) return false;
        Put(best < lane ? Command.SwipeLeft : Command.SwipeRight, lane, z);
        lane = best;
        return true;
    }

    Bounds? Next(int lane, float z)
    {
        var from = new Vector3(Track.LaneWidth * (lane - 1), EyeHeight, z);
        Physics.RaycastAll(from, Vector3.UnitZ, End - z, _seen, Engine.Layers.Mask(Layers.Obstacle));
        return _seen.Count > 0 ? _seen[0].Collider.Bounds : null;
    }

    void Put(Command command, int lane, float z)
    {
        if (_laid < handles.Count - 1) Set(handles[_laid++], command, lane, z);
    }

    static void Set(RacePlayerColliderHandle handle, Command command, int lane, float z)
    {
        handle.curType = command;
        handle.Object.Position = new(Track.LaneWidth * (lane - 1), 0, z);
        handle.Object.Active = true;
        Physics.Teleported(handle.Object);
    }
}
