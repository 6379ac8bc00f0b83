namespace LarderLane;

/// <summary>The long jump of the mine cart.</summary>
public sealed class MineBoundJumpClips
{
    public List<Clip> run = [], hangtime = [], dodgeLeft = [], dodgeRight = [];
    public List<string>? run_name, hangtime_name, dodgeLeft_name, dodgeRight_name;

    public List<string> Run => run_name ??= ClipNames.Of(run);
    public List<string> Hangtime => hangtime_name ??= ClipNames.Of(hangtime);
    public List<string> DodgeLeft => dodgeLeft_name ??= ClipNames.Of(dodgeLeft);
    public List<string> DodgeRight => dodgeRight_name ??= ClipNames.Of(dodgeRight);
}
