namespace LarderLane;

/// <summary>Frames per second, as the mean of an interval.</summary>
public struct FrameCount
{
    public float updateInterval = 0.5f, accum, timeleft = 0.5f;
    public int frames;

    public FrameCount() { }

    /// <summary>To be called every frame; answers at the end of each interval.</summary>
    public float? Next()
    {
        if (Time.Delta <= 0) return null;
        timeleft -= Time.Delta;
        accum += Time.Scale / Time.Delta;
        frames++;
        if (timeleft > 0) return null;
        float mean = accum / frames;
        (timeleft, accum, frames) = (updateInterval, 0, 0);
        return mean;
    }
}
