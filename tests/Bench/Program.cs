using System.Diagnostics;
using LarderLane.Bench;
using Raylib_cs;
using Camera = LarderLane.Engine.Camera;

// Measures a street that is as full as the game ever gets, and the start of the real game: Bench [--window]
bool wantsWindow = args.Contains("--window");
string? problem = null;
using var window = wantsWindow ? Window.Open("Bench", 540, 960, out problem) : null;
if (problem != null)
{
    Console.Error.WriteLine(problem);
    return 1;
}
if (window != null) Raylib.ClearWindowState(ConfigFlags.VSyncHint);
if (args.Contains(Start.Argument))
{
    Start.Run(window);
    return 0;
}

using (var world = new World(new() { HasWindow = window != null }))
{
    window?.Fit();
    var street = world.Add(Street.Make());
    Street.AddContacts(street);
    world.Add(Panel.Make());
    var camera = world.Add(new SceneObject("Camera") { LocalPosition = new(0, 26, 20), LocalAngles = new(14, 0, 0), Components = [new Camera { Far = 700 }] }).Get<Camera>()!;
    MeasureUpdates(world);
    if (window != null) MeasurePictures(world, window, street, camera);
}
Start.Measure(wantsWindow);
return 0;

void MeasureUpdates(World world)
{
    const int Warmup = 600, Frames = 3600;
    for (int i = 0; i < Warmup; i++) world.Step(1 / 60f);
    var times = new double[Frames];
    int collections = GC.CollectionCount(0);
    long bytes = GC.GetAllocatedBytesForCurrentThread();
    for (int i = 0; i < Frames; i++)
    {
        long begin = Stopwatch.GetTimestamp();
        world.Step(1 / 60f);
        times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
    }
    bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
    Figures.Print("update_ms_median", Figures.At(times, 0.5), "ms");
    Figures.Print("update_ms_p99", Figures.At(times, 0.99), "ms");
    Figures.Print("alloc_bytes_per_frame", bytes / (double)Frames, "B");
    Figures.Print("gc_collections", GC.CollectionCount(0) - collections, "times");
}

void MeasurePictures(World world, Window window, SceneObject street, Camera camera)
{
    const int Warmup = 20, Frames = 100;
    Drawing.Quality = Quality.Low;              // both sides without shadows, and every pixel drawn
    Picture.RenderScale = 1;
    var (submits, ours, bare) = (new double[Frames], new double[Frames], new double[Frames]);
    for (int i = -Warmup; i < Frames; i++)
    {
        world.Step(1 / 60f);
        Raylib.BeginDrawing();
        Picture.Fit(45, 80);                    // hardly a pixel: what remains is the cost of saying what to draw
        long begin = Stopwatch.GetTimestamp();
        Drawing.DrawFrame();
        if (i >= 0) submits[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        Raylib.EndDrawing();
    }
    Figures.Print("submit_ms_median", Figures.At(submits, 0.5), "ms");
    Figures.Print("draw_calls", Drawing.Counts.Calls, "calls");

    for (int i = -Warmup; i < Frames; i++)
    {
        long begin = Stopwatch.GetTimestamp();
        world.Step(1 / 60f);
        window.Show();
        if (i >= 0) ours[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
    }
    window.SaveNext(Path.Combine(Path.GetTempPath(), "larder-lane-bench.png"));
    window.Show();
    var loop = new BareStreet(street, camera);
    for (int i = -Warmup; i < Frames; i++)
    {
        long begin = Stopwatch.GetTimestamp();
        loop.Show(camera);
        if (i >= 0) bare[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
    }
    Figures.Print("frame_vs_bare_ratio", Figures.At(bare, 0.5) / Figures.At(ours, 0.5), "x");
}
