namespace LarderLane;

// What the run tells the rest of the program.
public sealed partial class XGlobal
{
    /// <summary>Where the runner was when the last special piece was laid.</summary>
    public static float layZpre = -10000;
    public static int fastGoScore;
    public static bool isShowAdFailed;
    public static bool IsUseHeadFlyNoWatchVideo;
}
