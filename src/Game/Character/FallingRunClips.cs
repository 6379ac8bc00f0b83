namespace LarderLane;

/// <summary>Falling through the tunnel, and running on at its end.</summary>
public sealed class FallingRunClips
{
    public List<Clip> falling = [], fallingLanding = [], run = [], jump = [], hangtime = [], roll = [], landing = [], dodgeLeft = [], dodgeRight = [], stumble = [],
        stumbleLeftSide = [], stumbleRightSide = [], stumbleLeftCorner = [], stumbleRightCorner = [], stumbleDeath = [];
    public List<string>? falling_name, fallingLanding_name, run_name, jump_name, hangtime_name, roll_name, landing_name, dodgeLeft_name, dodgeRight_name, stumble_name,
        stumbleLeftSide_name, stumbleRightSide_name, stumbleLeftCorner_name, stumbleRightCorner_name, stumbleDeath_name;

    public List<string> Falling => falling_name ??= ClipNames.Of(falling);
    public List<string> FallingLanding => fallingLanding_name ??= ClipNames.Of(fallingLanding);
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
}
