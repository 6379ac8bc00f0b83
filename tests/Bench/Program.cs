using System.Diagnostics;
using LarderLane.Bench;
using Raylib_cs;
using Camera = LarderLane.Engine.Camera;

if (args is ["balance"])
{
    Balance.Report();
    return 0;
}

if (args is ["first-hour"])
{
    Balance.ReportFirstHours();
    return 0;
}

if (args is ["accounts"])
{
    await AccountLoad.Measure();
    return 0;
}

// Follows runner and camera frame by frame: Bench motion [minutes in each city] [city | all] [seed] [file for all frames]
if (args is [Motion.Argument, .. var wanted])
{
    Motion.Measure(wanted is [var minutes, ..] ? float.Parse(minutes) : 3, wanted.ElementAtOrDefault(1), wanted is [_, _, var seed, ..] ? int.Parse(seed) : 7, wanted.ElementAtOrDefault(3));
    return 0;
}

// Measures a street that is as full as the game ever gets, and the start of the real game: Bench [--window]
// Measures the memory and the pictures of an hour in all cities, or in one: Bench hour [--window] [Forest]
// ./play compiles the game ahead; published with -p:PublishReadyToRun=true this program starts as fast.
if (args.Contains(Start.Argument) || args is [Hour.Argument, ..]) LarderLane.Program.ReadAhead();           // as the game's own program does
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
if (args is [Hour.Argument, ..])
{
    Hour.Measure(window, 60, args.Skip(1).FirstOrDefault(static word => word != "--window"));
    return 0;
}

using (var world = new World(new() { HasWindow = window != null }))
{
    var (street, camera) = Build(world, Street.Make());
    Street.AddContacts(street);
    world.Run(10);
    Figures.PrintFrames("", () => world.Step(1 / 60f));
    if (window != null) MeasurePictures(world, window, street, camera);
}
if (window != null)
{
    using var world = new World(new() { HasWindow = true });
    var street = Street.Make();
    Outline.Replace(street);
    Build(world, street);
    MeasureSubmits(world);
}
Start.Measure(wantsWindow);
return 0;

(SceneObject Street, Camera Camera) Build(World world, SceneObject street)
{
    window?.Fit();
    world.Add(street);
    world.Add(Panel.Make());
    return (street,
        world.Add(new SceneObject("Camera") { LocalPosition = new(0, 26, 20), LocalAngles = new(14, 0, 0), Components = [new Camera { Far = 700 }] })
            .Get<Camera>()!);
}

void MeasurePictures(World world, Window window, SceneObject street, Camera camera)
{
    Drawing.Quality = Quality.Low;              // both sides without shadows, and every pixel drawn
    Picture.RenderScale = 1;
    var bare = new BareStreet(street, camera);
    double[] ours = new double[150], theirs = new double[150];
    for (int i = -30; i < ours.Length; i++)         // by turns: whatever else the machine does slows both
    {
        long begin = Stopwatch.GetTimestamp();
        world.Step(1 / 60f);
        window.Show();
        long middle = Stopwatch.GetTimestamp();
        bare.Show(camera);
        if (i >= 0)
            (ours[i], theirs[i]) = (Stopwatch.GetElapsedTime(begin, middle).TotalMilliseconds, Stopwatch.GetElapsedTime(middle).TotalMilliseconds);
    }
    Figures.Print("frame_vs_bare_ratio", Figures.At(theirs, 0.5) / Figures.At(ours, 0.5), "x");
}

void MeasureSubmits(World world)
{
    Drawing.Quality = Quality.Low;              // clearing a shadow map is filling, too
    long bytes = 0;
    double submit = Median(() =>
    {
        Picture.Fit(45, 80);                    // hardly a pixel to fill
        long before = GC.GetAllocatedBytesForCurrentThread();
        Drawing.DrawFrame();
        bytes = GC.GetAllocatedBytesForCurrentThread() - before;
    }, () =>
    {
        Raylib.EndDrawing();
        world.Step(1 / 60f);
    });
    Figures.Print("submit_ms_median", submit, "ms");
    Figures.Print("submit_alloc_bytes", bytes, "B");
    Figures.Print("draw_calls", Drawing.Counts.Calls, "calls");
}

double Median(Action measured, Action? between = null)
{
    const int Warmup = 30, Frames = 150;
    var times = new double[Frames];
    for (int i = -Warmup; i < Frames; i++)
    {
        long begin = Stopwatch.GetTimestamp();
        measured();
        if (i >= 0) times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        between?.Invoke();
    }
    return Figures.At(times, 0.5);
}
