namespace LarderLane;

/// <summary>Real time from frame to frame, for what moves while the game is paused. A long halt counts as one second.</summary>
public sealed class RealTimeTracker : Component
{
    static RealTimeTracker mInst => field ??= Kept.Make<RealTimeTracker>("_RealTimeTracker");

    double mRealTime = Time.RealNow;
    float mRealDelta;

    public static float time => (float)mInst.mRealTime;
    public static float deltaTime => mInst.mRealDelta;

    protected override void Update()
    {
        mRealDelta = (float)Math.Clamp(Time.RealNow - mRealTime, 0, 1);
        mRealTime = Time.RealNow;
    }
}
