/*
 * Reads the command line and then takes one of three ways: the portraits alone, which need no
 * window, a tour of a city, or the gallery sets. For each chosen set it makes a new world, lets
 * the set build its scene, steps the world 45 times and saves the next frame shown. With --time,
 * Measure then steps and draws that same world to report medians and allocations.
 */
using System.Diagnostics;
using LarderLane.Gallery;

// Saves pictures of scenery, characters, effects and the interface: Gallery FOLDER [NAME… | city:MainCity PIECE… | portraits] [--size 540x960] [--plain] [--time]
string folder = "pictures";
int width = 540, height = 960;
bool shadows = true, timed = false;
var names = new List<string>();
// What is no option is collected in order, and the first such word becomes the folder.
for (int i = 0; i < args.Length; i++)
{
    if (args[i] == "--plain") shadows = false;
    else if (args[i] == "--time") timed = true;
    else if (args[i] == "--size" && i + 1 < args.Length && args[++i].Split('x') is [var w, var h]) (width, height) = (int.Parse(w), int.Parse(h));
    else names.Add(args[i]);
}
if (names.Count > 0)
{
    folder = names[0];
    names.RemoveAt(0);
}
Directory.CreateDirectory(folder);
if (names is ["portraits"])
{
    using var world = new World(new() { Content = typeof(LarderLane.Game).Assembly });
    Portraits.Save(folder);
    return 0;
}
using var window = Window.Open("Gallery", width, height, out string? problem);
if (window == null)
{
    Console.Error.WriteLine(problem);
    return 1;
}
if (names.Find(static name => name.StartsWith("city:", StringComparison.Ordinal)) is { } city)
{
    names.Remove(city);
    CityTour.Take(city[5..], names, window, folder);
    return 0;
}
foreach (var (name, set) in Sets.All.Concat(CharacterSets.All).Concat(DrawingSets.All).Concat(InterfaceSets.All).Concat(WordSets.All))
{
    if (names.Count > 0 && !names.Contains(name)) continue;
    using var world = new World(new() { HasWindow = true, Content = typeof(LarderLane.Game).Assembly });
    Drawing.Quality = shadows ? Quality.High : Quality.Low;
    window.Feed();
    set();
    // 45 steps make 0.75 seconds of the scene; frames are shown from the 22nd step on.
    for (int i = 0; i < 45; i++)
    {
        world.Step(1 / 60f);
        if (i > 20) window.Show();      // what is painted for its final size comes with the first pictures
    }
    // SaveNext only asks for the picture; the Show after it delivers the frame.
    window.SaveNext(Path.Combine(folder, name + ".png"));
    window.Show();
    Console.WriteLine($"{name}: {Drawing.Counts.Calls} calls, {Drawing.Counts.Pieces} pieces, {Drawing.Counts.Triangles} triangles");
    if (timed) Measure(world);
}
return 0;

void Measure(World world)
{
    const int Frames = 60;
    var (steps, draws) = (new double[Frames], new double[Frames]);
    long stepBytes = 0, drawBytes = 0;
    TimeSpan processor = default;
    // The 20 rounds below zero warm up; at 0 the sums start afresh, and processor holds the
    // starting time until it is turned into a difference below.
    for (int i = -20; i < Frames; i++)
    {
        if (i == 0) (stepBytes, drawBytes, processor) = (0, 0, Environment.CpuUsage.TotalTime);
        long before = GC.GetAllocatedBytesForCurrentThread(), begin = Stopwatch.GetTimestamp();
        world.Step(1 / 60f);
        long middle = Stopwatch.GetTimestamp(), between = GC.GetAllocatedBytesForCurrentThread();
        Drawing.DrawFrame();
        stepBytes += between - before;
        drawBytes += GC.GetAllocatedBytesForCurrentThread() - between;
        if (i >= 0) (steps[i], draws[i]) = (Stopwatch.GetElapsedTime(begin, middle).TotalMilliseconds, Stopwatch.GetElapsedTime(middle).TotalMilliseconds);
        // Stays outside the times above, so waiting for the screen does not count as drawing.
        Raylib_cs.Raylib.EndDrawing();
    }
    processor = Environment.CpuUsage.TotalTime - processor;
    Array.Sort(steps);
    Array.Sort(draws);
    Console.WriteLine($"  step {steps[Frames / 2]:0.000} ms, draw {draws[Frames / 2]:0.000} ms (medians), {processor.TotalMilliseconds / Frames:0.0} ms on all processors; bytes a frame: step {stepBytes / (double)Frames:0.0}, draw {drawBytes / (double)Frames:0.0}");
}
