namespace LarderLane;

// What the run tells the rest of the program.
public sealed partial class XGlobal
{
    sealed class RunState
    {
        public float LastSpecialPieceZ = -10000;
        public int FastGoScore;
        public bool AdFailed, UsedHeadFly;
    }

    static readonly Scoped<RunState> run = new(() => new RunState());

    /// <summary>Where the runner was when the last special piece was laid.</summary>
    public static float layZpre { get => run.Value.LastSpecialPieceZ; set => run.Value.LastSpecialPieceZ = value; }
    public static int fastGoScore { get => run.Value.FastGoScore; set => run.Value.FastGoScore = value; }
    public static bool isShowAdFailed { get => run.Value.AdFailed; set => run.Value.AdFailed = value; }
    public static bool IsUseHeadFlyNoWatchVideo { get => run.Value.UsedHeadFly; set => run.Value.UsedHeadFly = value; }
}
