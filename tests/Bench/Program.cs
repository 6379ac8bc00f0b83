using System.Diagnostics;
using LarderLane.Bench;

// What a frame costs without drawing, on one core: dotnet run -c Release --project tests/Bench
Console.WriteLine($"{"",-48}{"µs a frame",12}{"bytes a frame",16}");
foreach (var (name, prepare) in Cases.All)
{
    using var world = new World(new() { Content = typeof(LarderLane.Game).Assembly });
    Log.Silent.Value = true;
    var frame = prepare(world);
    const int Frames = 2000;
    for (int round = 0; ; round++)                  // the first rounds warm up
    {
        long bytes = GC.GetAllocatedBytesForCurrentThread(), begin = Stopwatch.GetTimestamp();
        for (int i = 0; i < Frames; i++)
        {
            frame();
            world.Step(1 / 60f);
        }
        double microseconds = Stopwatch.GetElapsedTime(begin).TotalMicroseconds / Frames;
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        if (round < 2) { Thread.Sleep(100); continue; }     // the compiler works on the side
        Console.WriteLine($"{name,-48}{microseconds,12:f1}{(double)bytes / Frames,16:f1}");
        break;
    }
}
