using System.Diagnostics;

namespace LarderLane.Bench;

/// <summary>One figure a line: name, value, unit.</summary>
static class Figures
{
    public static void Print(string name, double value, string unit) =>
        Console.WriteLine($"{name} {value:0.###} {unit}");

    /// <summary>A minute's frames: their time, and what they leave to clear away. What has to happen between them is not counted.</summary>
    public static void PrintFrames(string prefix, Action frame, Action? between = null)
    {
        const int Frames = 3600;
        var times = new double[Frames];
        int collections = 0;
        long bytes = 0;
        for (int i = 0; i < Frames; i++)
        {
            between?.Invoke();
            int collected = GC.CollectionCount(0);
            long before = GC.GetAllocatedBytesForCurrentThread(), begin = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
            bytes += GC.GetAllocatedBytesForCurrentThread() - before;
            collections += GC.CollectionCount(0) - collected;
        }
        Print(prefix + "update_ms_median", At(times, 0.5), "ms");
        Print(prefix + "update_ms_p99", At(times, 0.99), "ms");
        Print(prefix + "alloc_bytes_per_frame", bytes / (double)Frames, "B");
        Print(prefix + "gc_collections", collections, "times");
    }

    /// <summary>The value below which a share of all lies.</summary>
    public static double At(double[] times, double share)
    {
        Array.Sort(times);
        return times[(int)((times.Length - 1) * share)];
    }
}
