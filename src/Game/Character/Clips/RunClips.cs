namespace LarderLane;

/// <summary>The clips of one way of running, several for a move where there is a choice: <c>clips[Motion.Jump]</c>.</summary>
/// <param name="moves">What looks different than usual; the rest of the runner's moves stays as it is.</param>
public abstract class RunClips(params Motion[] moves)
{
    protected static readonly Motion[]
        Steps = [Motion.Run, Motion.Jump, Motion.Hangtime, Motion.Land, Motion.Roll, Motion.DodgeLeft, Motion.DodgeRight],
        Stumbles = [Motion.Stumble, Motion.StumbleLeftSide, Motion.StumbleRightSide, Motion.StumbleLeftCorner, Motion.StumbleRightCorner, Motion.StumbleDeath],
        Hits = [Motion.HitMid, Motion.HitUpper, Motion.HitLower, Motion.HitMoving];

    readonly Dictionary<Motion, List<Clip>> clips = moves.ToDictionary(static move => move, static _ => new List<Clip>());
    readonly Dictionary<Motion, List<string>> names = [];

    public Motion[] Moves { get; } = moves;

    public List<Clip> this[Motion move] => clips[move];

    /// <summary>Always the same list, so that exchanging lists costs nothing.</summary>
    public List<string> Names(Motion move) => names.TryGetValue(move, out var known) ? known : names[move] = ClipNames.Of(clips[move]);

    public void Show(Clip clip, params ReadOnlySpan<Motion> moves)
    {
        foreach (var move in moves)
        {
            if (clips[move].Contains(clip)) continue;
            clips[move].Add(clip);
            names.Remove(move);
        }
    }

    /// <summary>What no clip shows looks as usual.</summary>
    public void FillFrom(RunClips usual)
    {
        foreach (var move in Moves)
            if (clips[move].Count == 0 && usual.clips.TryGetValue(move, out var known)) clips[move].AddRange(known);
    }

    // ---- by name; a way has those of its moves only

    public List<Clip> run => this[Motion.Run];
    public List<Clip> jump => this[Motion.Jump];
    public List<Clip> hangtime => this[Motion.Hangtime];
    public List<Clip> landing => this[Motion.Land];
    public List<Clip> roll => this[Motion.Roll];
    public List<Clip> dodgeLeft => this[Motion.DodgeLeft];
    public List<Clip> dodgeRight => this[Motion.DodgeRight];
    public List<Clip> stumble => this[Motion.Stumble];
    public List<Clip> stumbleLeftSide => this[Motion.StumbleLeftSide];
    public List<Clip> stumbleRightSide => this[Motion.StumbleRightSide];
    public List<Clip> stumbleLeftCorner => this[Motion.StumbleLeftCorner];
    public List<Clip> stumbleRightCorner => this[Motion.StumbleRightCorner];
    public List<Clip> stumbleDeath => this[Motion.StumbleDeath];
    public List<Clip> hitMid => this[Motion.HitMid];
    public List<Clip> hitUpper => this[Motion.HitUpper];
    public List<Clip> hitLower => this[Motion.HitLower];
    public List<Clip> hitMoving => this[Motion.HitMoving];
}
