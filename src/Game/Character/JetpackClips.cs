namespace LarderLane;

/// <summary>Flying with the jetpack.</summary>
public sealed class JetpackClips : RunClips
{
    public List<Clip> flyUp = [], flyDown = [], jetpackLanding = [];
    public List<string>? flyUp_name, flyDown_name, jetpackLanding_name;

    public List<string> FlyUp => flyUp_name ??= ClipNames.Of(flyUp);
    public List<string> FlyDown => flyDown_name ??= ClipNames.Of(flyDown);
    public List<string> JetpackLanding => jetpackLanding_name ??= ClipNames.Of(jetpackLanding);

    public override IEnumerable<List<Clip>> Lists => [.. base.Lists, flyUp, flyDown, jetpackLanding];
}
