namespace LarderLane;

// The screen's shape, and how fast this machine draws.
public sealed partial class XGlobal
{
    static readonly float[] ratios = [2.1f, 16 / 9f, 1.6f, 1.5f, 4 / 3f];

    public static DeviceType curDeviceType;
    public static ScreenRatio curScreenRatio { get; private set; } = ScreenRatio.Config16_9;

    /// <summary>The shape nearest to the picture's.</summary>
    public void DetectDeviceRatio()
    {
        float shape = Picture.Width / (float)Picture.Height, nearest = 999;
        for (int i = 0; i < ratios.Length; i++)
        {
            if (MathF.Abs(shape - ratios[i]) >= nearest) continue;
            nearest = MathF.Abs(shape - ratios[i]);
            curScreenRatio = (ScreenRatio)i;
        }
    }

    public static bool IsPad(float aspect) => aspect is 0.75f or 0.625f;

    bool fpsChecked = true;
    float accum, fps = 30;
    int frames;

    void checkFps()
    {
        if (fpsChecked || Time.UnscaledDelta <= 0 || Time.Scale <= 0) return;
        accum += 1 / Time.UnscaledDelta;
        frames++;
    }

    /// <summary>Measures for half a minute how fast the game runs here, and draws a coarser picture where it is too slow.</summary>
    public void StartCheckFps(float delay)
    {
        const float secondsOfMeasuring = 30;
        StartRoutine(DelayInvoke.start(() =>
        {
            fpsChecked = false;
            StartRoutine(DelayInvoke.start(Judge, secondsOfMeasuring));
        }, delay));

        void Judge()
        {
            fpsChecked = true;
            fps = accum / frames;
            GlobalInit.Log($"::::::::::checked fps:::::::::: {fps}");
            // the window stays as the player has made it: only the picture inside gets coarser, and never finer than it was
            (float scale, Time.TargetFrameRate) = fps < 25 ? (0.5f, 30) : fps < 40 ? (0.8f, 45) : (1f, 60);
            Picture.RenderScale = MathF.Min(Picture.RenderScale, scale);
        }
    }
}
