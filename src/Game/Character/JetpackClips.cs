namespace LarderLane;

/// <summary>Flying with the jetpack.</summary>
public sealed class JetpackClips
{
    public List<Clip> run = [], flyUp = [], flyDown = [], dodgeLeft = [], dodgeRight = [], jetpackLanding = [];
    public List<string>? flyUp_name, flyDown_name, run_name, dodgeLeft_name, dodgeRight_name, jetpackLanding_name;

    public List<string> FlyUp => flyUp_name ??= ClipNames.Of(flyUp);
    public List<string> FlyDown => flyDown_name ??= ClipNames.Of(flyDown);
    public List<string> Run => run_name ??= ClipNames.Of(run);
    public List<string> DodgeLeft => dodgeLeft_name ??= ClipNames.Of(dodgeLeft);
    public List<string> DodgeRight => dodgeRight_name ??= ClipNames.Of(dodgeRight);
    public List<string> JetpackLanding => jetpackLanding_name ??= ClipNames.Of(jetpackLanding);
}
