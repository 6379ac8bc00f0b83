namespace LarderLane;

/// <summary>Flying with the jetpack.</summary>
public sealed class JetpackClips() : RunClips(Motion.Run, Motion.DodgeLeft, Motion.DodgeRight, Motion.FlyUp, Motion.FlyDown, Motion.JetpackLanding)
{
    public List<Clip> flyUp => this[Motion.FlyUp];
    public List<Clip> flyDown => this[Motion.FlyDown];
    public List<Clip> jetpackLanding => this[Motion.JetpackLanding];
}
