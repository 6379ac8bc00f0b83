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
        string folder = Directory.CreateTempSubdirectory("larder-lane-bench-").FullName;
        using var world = new World(new() { Content = typeof(Program).Assembly, DataFolder = folder, HasWindow = window != null });
        window?.Fit();
        Storage.SetInt("BornUser", 2000);           // somebody who has told his age before
        world.Scenes.Load(Program.FirstScene);
        float seconds = 1 / 60f;
        while (!LoadScene.finished)
        {
            long begin = Stopwatch.GetTimestamp();
            world.Step(seconds);
            window?.Show();
            if (Stopwatch.GetElapsedTime(begin).TotalSeconds < 1 / 60f) Thread.Sleep(TimeSpan.FromSeconds(1 / 60f) - Stopwatch.GetElapsedTime(begin));
            seconds = (float)Stopwatch.GetElapsedTime(begin).TotalSeconds;
        }
        using var self = Process.GetCurrentProcess();
        Figures.Print("startup_ms", (DateTime.Now - self.StartTime).TotalMilliseconds, "ms");
        world.Run(1);
        window?.Show();
        self.Refresh();
        Figures.Print("peak_mb", self.PeakWorkingSet64 / 1048576.0, "MB");
        MeasureRun(world);
        world.Quit();
        Directory.Delete(folder, true);
    }

    /// <summary>A minute of running through the city, played by the bot.</summary>
    static void MeasureRun(World world)
    {
        PlayerInfo.Instance.tutorialCompleted = true;
        TutorialStep.Free.Begin();
        var game = Game.Instance;
        var bot = new Bots.Bot();
        KeepRunning();
        Figures.PrintFrames("run_", () => world.Step(1 / 60f), KeepRunning);
        Figures.Print("run_metres", GameStats.Instance.meters, "m");

        void KeepRunning()
        {
            bot.Play();
            if (game.IsInRunningMode) return;
            if (!world.RunUntil(() => game.IsInTopMenu)) throw new InvalidOperationException("The run does not end in the menu.");
            game.StartGame();
            if (!world.RunUntil(() => game.IsInRunningMode)) throw new InvalidOperationException("The run does not start.");
            for (int i = 0; i < 600; i++)
            {
                world.Step(1 / 60f);
                bot.Play();
            }
        }
    }
}
