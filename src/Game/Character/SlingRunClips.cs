namespace LarderLane;

/// <summary>Swinging on a sling.</summary>
public sealed class SlingRunClips
{
    public List<Clip> run = [], slingmoxing = [], hangtime = [], dodgeLeft = [], dodgeRight = [];
    public List<string>? run_name, slingmoxing_name, hangtime_name, dodgeLeft_name, dodgeRight_name;

    public List<string> Run => run_name ??= ClipNames.Of(run);
    public List<string> Slingmoxing => slingmoxing_name ??= ClipNames.Of(slingmoxing);
    public List<string> Hangtime => hangtime_name ??= ClipNames.Of(hangtime);
    public List<string> DodgeLeft => dodgeLeft_name ??= ClipNames.Of(dodgeLeft);
    public List<string> DodgeRight => dodgeRight_name ??= ClipNames.Of(dodgeRight);
}
