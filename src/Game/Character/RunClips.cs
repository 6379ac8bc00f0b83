namespace LarderLane;

/// <summary>The clips of one way of running, several for a movement where there is a choice. Most ways have some of these lists only.</summary>
public abstract class RunClips
{
    public List<Clip> run = [], jump = [], hangtime = [], landing = [], dodgeLeft = [], dodgeRight = [], roll = [], stumble = [], stumbleDeath = [],
        stumbleLeftSide = [], stumbleRightSide = [], stumbleLeftCorner = [], stumbleRightCorner = [], hitMid = [], hitUpper = [], hitLower = [], hitMoving = [];
    public List<string>? run_name, jump_name, hangtime_name, roll_name, landing_name, dodgeLeft_name, dodgeRight_name, stumble_name, stumbleLeftSide_name,
        stumbleRightSide_name, stumbleLeftCorner_name, stumbleRightCorner_name, stumbleDeath_name, hitMid_name, hitUpper_name, hitLower_name, hitMoving_name;

    public List<string> Run => run_name ??= ClipNames.Of(run);
    public List<string> Jump => jump_name ??= ClipNames.Of(jump);
    public List<string> Hangtime => hangtime_name ??= ClipNames.Of(hangtime);
    public List<string> Roll => roll_name ??= ClipNames.Of(roll);
    public List<string> Landing => landing_name ??= ClipNames.Of(landing);
    public List<string> DodgeLeft => dodgeLeft_name ??= ClipNames.Of(dodgeLeft);
    public List<string> DodgeRight => dodgeRight_name ??= ClipNames.Of(dodgeRight);
    public List<string> Stumble => stumble_name ??= ClipNames.Of(stumble);
    public List<string> StumbleLeftSide => stumbleLeftSide_name ??= ClipNames.Of(stumbleLeftSide);
    public List<string> StumbleRightSide => stumbleRightSide_name ??= ClipNames.Of(stumbleRightSide);
    public List<string> StumbleLeftCorner => stumbleLeftCorner_name ??= ClipNames.Of(stumbleLeftCorner);
    public List<string> StumbleRightCorner => stumbleRightCorner_name ??= ClipNames.Of(stumbleRightCorner);
    public List<string> StumbleDeath => stumbleDeath_name ??= ClipNames.Of(stumbleDeath);
    public List<string> HitMid => hitMid_name ??= ClipNames.Of(hitMid);
    public List<string> HitUpper => hitUpper_name ??= ClipNames.Of(hitUpper);
    public List<string> HitLower => hitLower_name ??= ClipNames.Of(hitLower);
    public List<string> HitMoving => hitMoving_name ??= ClipNames.Of(hitMoving);

    /// <summary>All clips, for the player that shall know them.</summary>
    public virtual IEnumerable<List<Clip>> Lists =>
    [
        run, jump, hangtime, roll, landing, dodgeLeft, dodgeRight, stumble, stumbleLeftSide, stumbleRightSide, stumbleLeftCorner, stumbleRightCorner,
        stumbleDeath, hitMid, hitMoving, hitUpper, hitLower,
    ];
}
