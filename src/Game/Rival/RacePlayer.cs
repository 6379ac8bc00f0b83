/*
 * Runs the rival from his start to his exit. Update waits until raceplayer reaches z = 0, then
 * calls Restart and from there on steps the running routine itself. Colliders tagged
 * RacePlayerHandle carry commands, which the trigger methods pass to HandleCtroller. The race ends
 * in StopRun: by the Over command, by a deep fall, or six seconds after the first command obeyed
 * on entry.
 */
using Command = LarderLane.SingleRaceHandleData.Type;

namespace LarderLane;

/// <summary>
/// The rival. He waits beside the menu's street, sets out with the player, overtakes him, shows off and falls behind. He has no mind of
/// his own: what stands on the track tells him what to do.
/// </summary>
public sealed class RacePlayer : BasePlayer, ISole<RacePlayer>
{
    const float SecondsOfRace = 6, DeepestFall = -100, LaneChangeLength = 30, AboveObstacle = 1, ClimbSpeed = 90;

    public static RacePlayer? Instance => ISole<RacePlayer>.Instance;

    /// <summary>Whose place starts and ends the race: his own, unless the scene names another.</summary>
    public Transform raceplayer = null!;
    public IEnumerator? running;
    public bool IsBeginRunning, IsBlackCatStart, Isenter;
    public float blackCatTime;
    public int nextId;

    public bool IsActive { get; set; }

    protected override void Awake() => raceplayer ??= Transform;

    protected override void Start()
    {
        // The model is set by Initialize, so its presence shows that the setup has already been
        // done.
        if (characterModel == null) Initialize();
    }

    protected override void Initialize()
    {
        base.Initialize();
        nextId = 0;
        IsActive = false;
    }

    public void StopRun(bool show)
    {
        Get<RacePlayerRunning>()!.StopAllRoutines();
        StopAllRoutines();
        IsActive = IsBeginRunning = IsBlackCatStart = false;
        // StopRun may come before Initialize, when there is no model to straighten yet.
        if (characterModel != null) characterRoot.LocalRotation = Quaternion.Identity;
        Get<RacePlayerRendering>()!.runEffect?.Stop();
        Object.SetActive(show);
    }

    public override void Restart()
    {
        base.Restart();
        IsBlackCatStart = Isenter = false;
        // Height left over from an obstacle in the last race must not carry into this one.
        stillToRise = 0;
        IsActive = true;
    }

    protected override void Update()
    {
        if (raceplayer.Position.Y < DeepestFall) StopRun(false);
        if (IsBlackCatStart && (blackCatTime += Time.Delta) > SecondsOfRace) StopRun(false);
        // StopRun(false) above switches the object off, and a stopped rival must not start again
        // within the same frame.
        if (!Object.Active) return;
        if (raceplayer.Position.Z >= 0 && !IsBeginRunning)
        {
            // The flag keeps the start to once a race; StopRun clears it. Restart sets IsActive,
            // and running is filled right after it, before the step below needs it.
            IsBeginRunning = true;
            Restart();
            running = Get<RacePlayerRunning>()!.Begin();
        }
        if (!IsActive) return;
        speed.OnUpdate(1);
        // The speed is updated first, so that this step already moves with it.
        running!.MoveNext();
        ShowRise(ClimbSpeed);
    }

    // ---- what he meets

    /// <summary>Nothing stops him: what is solid carries him.</summary>
    public override void OnCharacterColliderEnter(Collider other)
    {
        if (!IsActive || !game.IsInGame.Value || stopColliding || other.Object.Layer == Layers.KeepOnHelmet) return;
        if (other.IsTrigger)
        {
            if (other.Object.Layer == Layers.Default && characterController.IsGrounded) IsGrounded.Value = true;
            return;
        }
        // The lift brings him one unit above the obstacle's top: with the top at 5 and his height
        // at 2 it is 4. At zero or less he is high enough already.
        float lift = other.Bounds.Max.Y + AboveObstacle - Transform.Position.Y;
        if (lift <= 0) return;
        stillToRise += lift;
        Transform.Position += Vector3.UnitY * lift;
        ShowRise(ClimbSpeed);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag != Tags.RacePlayerHandle || !IsActive) return;
        // Noted so that leaving the same collider does not carry out its command a second time.
        Isenter = true;
        HandleCtroller(other.Get<RacePlayerColliderHandle>()!.curType);
        if (IsBlackCatStart) return;
        IsBlackCatStart = true;
        // The clock starts with the first handle he enters; later ones do not extend the race.
        blackCatTime = 0;
    }

    /// <summary>Who has missed the entry obeys at the exit.</summary>
    protected override void OnTriggerExit(Collider other)
    {
        if (other.Tag != Tags.RacePlayerHandle || !IsActive) return;
        if (!Isenter) HandleCtroller(other.Get<RacePlayerColliderHandle>()!.curType);
        Isenter = false;
    }

    public void HandleCtroller(Command type)
    {
        switch (type)
        {
            case Command.SwipeUp: Jump(true); break;
            case Command.SwipeDown: Roll(true); break;
            // The time shrinks as he gets faster, so a change takes about 30 units of track: at a
            // speed of 60 it lasts half a second.
            case Command.SwipeLeft: ForceChangeTrack(-1, LaneChangeLength / speed.currentSpeed); break;
            case Command.SwipeRight: ForceChangeTrack(1, LaneChangeLength / speed.currentSpeed); break;
            case Command.StartSprint: speed.ActivateSprintSpeed(); break;
            case Command.EndSprint: speed.DeactivateSprintSpeed(null); break;
            case Command.StartSpeedup: speed.ActivateHighSpeedInfo(false); break;
            case Command.EndSpeedup: speed.DeactivateHighSpeedInfo(null); break;
            case Command.StartSpeeddown: speed.ActivateLowSpeedInfo(); break;
            case Command.EndSpeeddown: speed.DeactivateLowSpeedInfo(); break;
            case Command.Over: StopRun(false); break;
        }
    }
}
