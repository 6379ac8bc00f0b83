using System.Diagnostics;

namespace LarderLane.Bench;

/// <summary>How long the real game takes from the start of its process to the menu, how much memory it then has used, and what a run costs.</summary>
static class Start
{
    public const string Argument = "--start";

    /// <summary>Runs in a process of its own, or the rest of the measurements would have warmed it up.</summary>
    public static void Measure(bool window)
    {
        using var child = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, window ? [Argument, "--window"] : [Argument]))!;
        child.WaitForExit();
    }

    public static void Run(Window? window)
    {
        using var game = new Session(window);
        using var self = Process.GetCurrentProcess();
        Figures.Print("startup_ms", (DateTime.Now - self.StartTime).TotalMilliseconds, "ms");
        Figures.Print("startup_work_ms", Environment.CpuUsage.TotalTime.TotalMilliseconds, "ms");
        MeasureCarousel(game.World);
        MeasureRun(game, window);
        self.Refresh();
        Figures.Print("peak_mb", self.PeakWorkingSet64 / 1048576.0, "MB");
        Figures.Print("managed_mb", GC.GetTotalMemory(false) / 1048576.0, "MB");
    }

    /// <summary>Once around all looks of the character screen, each dressed for the first time.</summary>
    static void MeasureCarousel(World world)
    {
        const int framesPerTurn = 60;
        var looks = Hero.All.Sum(static hero => hero.Outfits.Length);
        var steps = new double[looks * framesPerTurn];
        TutorialStep.Free.Begin();
        MainButtomButtonCtrl.instance!.OnClickButtonByIndex(MainButtomButtonCtrl.Characters);
        world.Run(2);
        for (int i = 0; i < steps.Length; i++)
        {
            long begin = Stopwatch.GetTimestamp();
            if (i % framesPerTurn == 0) CharacterScreen.instance!.OnRightArrowClick();
            world.Step(1 / 60f);
            steps[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }
        Figures.Print("carousel_step_ms_median", Figures.At(steps, 0.5), "ms");
        Figures.Print("carousel_step_ms_longest", Figures.At(steps, 1), "ms");
        MainButtomButtonCtrl.GoHome();
        world.Run(2);
    }

    /// <summary>A minute of running through the city, played by the bot, and half a minute that is drawn as well.</summary>
    static void MeasureRun(Session game, Window? window)
    {
        game.StartRunning();
        Figures.PrintFrames("run_", () => game.World.Step(1 / 60f), game.KeepRunning);
        if (window != null) MeasurePictures(window, () =>
        {
            game.KeepRunning();
            game.World.Step(1 / 60f);
        });
        Figures.Print("run_metres", GameStats.Instance.meters, "m");
    }

    /// <summary>Time until each picture is on the screen, and that of all processors, which other programs on the machine change less.</summary>
    static void MeasurePictures(Window window, Action step)
    {
        const int Pictures = 900, StepsEach = 2, Warmup = 30;
        if (!Drawing.Shadows) Drawing.Quality = Quality.Low;              // or a busy machine would give up pixels on the way
        var (times, work) = (new double[Pictures], new double[Pictures]);
        long triangles = 0, calls = 0;
        for (int i = -Warmup; i < Pictures; i++)            // nothing was drawn for a minute, and the first picture sends all that is new by now
        {
            for (int n = 0; n < StepsEach; n++) step();
            long begin = Stopwatch.GetTimestamp();
            var before = Environment.CpuUsage.TotalTime;
            window.Show();
            if (i < 0) continue;
            times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
            work[i] = (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
            triangles += Drawing.Counts.Triangles;
            calls += Drawing.Counts.Calls;
        }
        Figures.Print("run_picture_ms_median", Figures.At(times, 0.5), "ms");
        Figures.Print("run_picture_ms_p99", Figures.At(times, 0.99), "ms");
        Figures.Print("run_picture_ms_longest", Figures.At(times, 1), "ms");
        Figures.Print("run_picture_work_ms", work.Average(), "ms");
        Figures.Print("run_triangles", triangles / (double)Pictures, "triangles");
        Figures.Print("run_draw_calls", calls / (double)Pictures, "calls");
    }
}
