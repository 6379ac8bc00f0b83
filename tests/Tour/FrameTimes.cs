using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;

namespace LarderLane.Tour;

/// <summary>
/// How long the frames took, and what the longest one was busy with. Its own work counts: what other programs on the machine do, and the
/// waiting for them, makes no frame worse.
/// </summary>
sealed class FrameTimes
{
    readonly record struct Frame(double Game, double Picture, double All, double Compiling, int Methods, int Collections, long Bytes)
    {
        public double Work => Game + Picture;
    }

    readonly List<Frame> _frames = [];
    long _begin;
    double _before, _middle, _compiling;
    int _methods, _collections;
    long _bytes;

    public void Begin()
    {
        (_methods, _compiling) = ((int)JitInfo.GetCompiledMethodCount(true), JitInfo.GetCompilationTime(true).TotalMilliseconds);
        (_collections, _bytes) = (GC.CollectionCount(0), GC.GetAllocatedBytesForCurrentThread());
        (_begin, _before) = (Stopwatch.GetTimestamp(), OwnMilliseconds());
    }

    public void EndGame() => _middle = OwnMilliseconds();

    public void EndPicture() => _frames.Add(new(_middle - _before, OwnMilliseconds() - _middle, Stopwatch.GetElapsedTime(_begin).TotalMilliseconds,
        JitInfo.GetCompilationTime(true).TotalMilliseconds - _compiling, (int)JitInfo.GetCompiledMethodCount(true) - _methods,
        GC.CollectionCount(0) - _collections, GC.GetAllocatedBytesForCurrentThread() - _bytes));

    /// <summary>All frames since this was last asked.</summary>
    public string Tell()
    {
        if (_frames.Count == 0) return "none";
        var longest = _frames.MaxBy(static frame => frame.Work);
        string told = $"{_frames.Count}, median {Median(static f => f.Game):0.0} ms game, {Median(static f => f.Picture):0.0} ms picture; longest "
            + $"{longest.Work:0.0} ms ({longest.All:0.0} ms with all waiting), number {_frames.IndexOf(longest) + 1}: "
            + $"game {longest.Game:0.0}, picture {longest.Picture:0.0}; "
            + $"{longest.Methods} methods compiled in {longest.Compiling:0.0} ms, {longest.Collections} collections, {longest.Bytes >> 10} KB; "
            + $"{_frames.Average(static frame => frame.Bytes):0} bytes allocated a frame";
        _frames.Clear();
        return told;

        double Median(Func<Frame, double> part) => _frames.Select(part).Order().ElementAt(_frames.Count / 2);
    }

    /// <summary>The processor's time that this thread has used.</summary>
    static unsafe double OwnMilliseconds()
    {
        const int OwnThread = 3;
        if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
        nint* time = stackalloc nint[2];
        clock_gettime(OwnThread, time);
        return time[0] * 1000.0 + time[1] / 1e6;                // seconds and nanoseconds

        [DllImport("libc")] static extern int clock_gettime(int clock, nint* time);
    }
}
