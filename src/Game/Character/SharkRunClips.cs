namespace LarderLane;

/// <summary>Towed by a shark.</summary>
public sealed class SharkRunClips
{
    public List<Clip> run = [], jump = [], hangtime = [], roll = [], landing = [], dodgeLeft = [], dodgeRight = [], sharkStart = [], sharkExit = [], sharkEnd = [],
        hitMid = [], hitUpper = [], hitLower = [], hitMoving = [], stumbleLeftCorner = [], stumbleRightCorner = [], stumbleDeath = [], stumbleMix = [];
    public List<string>? run_name, jump_name, hangtime_name, roll_name, landing_name, dodgeLeft_name, dodgeRight_name, sharkStart_name, sharkExit_name, sharkEnd_name,
        hitMid_name, hitUpper_name, hitLower_name, hitMoving_name, stumbleLeftCorner_name, stumbleRightCorner_name, stumbleDeath_name, stumbleMix_name;

    public List<string> Run => run_name ??= ClipNames.Of(run);
    public List<string> Jump => jump_name ??= ClipNames.Of(jump);
    public List<string> Hangtime => hangtime_name ??= ClipNames.Of(hangtime);
    public List<string> Roll => roll_name ??= ClipNames.Of(roll);
    public List<string> Landing => landing_name ??= ClipNames.Of(landing);
    public List<string> DodgeLeft => dodgeLeft_name ??= ClipNames.Of(dodgeLeft);
    public List<string> DodgeRight => dodgeRight_name ??= ClipNames.Of(dodgeRight);
    public List<string> SharkStart => sharkStart_name ??= ClipNames.Of(sharkStart);
    public List<string> SharkExit => sharkExit_name ??= ClipNames.Of(sharkExit);
    public List<string> SharkEnd => sharkEnd_name ??= ClipNames.Of(sharkEnd);
    public List<string> HitMid => hitMid_name ??= ClipNames.Of(hitMid);
    public List<string> HitUpper => hitUpper_name ??= ClipNames.Of(hitUpper);
    public List<string> HitLower => hitLower_name ??= ClipNames.Of(hitLower);
    public List<string> HitMoving => hitMoving_name ??= ClipNames.Of(hitMoving);
    public List<string> StumbleLeftCorner => stumbleLeftCorner_name ??= ClipNames.Of(stumbleLeftCorner);
    public List<string> StumbleRightCorner => stumbleRightCorner_name ??= ClipNames.Of(stumbleRightCorner);
    public List<string> StumbleDeath => stumbleDeath_name ??= ClipNames.Of(stumbleDeath);
    public List<string> StumbleMix => stumbleMix_name ??= ClipNames.Of(stumbleMix);
}
