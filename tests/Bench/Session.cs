using System.Diagnostics;

namespace LarderLane.Bench;

/// <summary>The real game in an empty folder of its own, from its start to the menu, and somebody who runs through its cities.</summary>
sealed class Session : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("larder-lane-bench-").FullName;
    readonly Bots.Bot bot = new();

    public World World { get; }

    public Session(Window? window)
    {
        World = new(new() { Content = typeof(Program).Assembly, DataFolder = folder, HasWindow = window != null, InRealTime = true });
        window?.Fit();
        Storage.SetInt("BornUser", 2000);           // somebody who has told his age and got his presents before
        Storage.SetInt("GetVIPCharShow", 1);
        Storage.SetInt("OlderPlayerUpdate_2021_4", 1);
        Exception? fault = null;
        World.UnhandledException += exception => fault ??= exception;
        World.Scenes.Load(Program.FirstScene);
        float seconds = 1 / 60f;
        while (!LoadScene.finished)
        {
            if (fault != null) throw new InvalidOperationException("The game does not load.", fault);
            long begin = Stopwatch.GetTimestamp();
            World.Step(seconds);
            window?.Show();
            if (Stopwatch.GetElapsedTime(begin).TotalSeconds < 1 / 60f) Thread.Sleep(TimeSpan.FromSeconds(1 / 60f) - Stopwatch.GetElapsedTime(begin));
            seconds = (float)Stopwatch.GetElapsedTime(begin).TotalSeconds;
        }
    }

    /// <summary>To the menu, as somebody who knows the game, and into the first run.</summary>
    public void StartRunning()
    {
        Rng.Seed(7);                                // the same streets each time
        PlayerInfo.Instance.tutorialCompleted = true;
        TutorialStep.Free.Begin();
        Reach(() => Game.Instance is { IsInTopMenu.Value: true }, "its menu");
        KeepRunning();
    }

    /// <summary>Call it before each step: it plays, and after a crash it starts the next run and goes on until that is well under way.</summary>
    public void KeepRunning()
    {
        var game = Game.Instance;
        bot.Play();
        if (!game.isDead && !game.IsInTopMenu.Value) return;
        Reach(() => game.IsInTopMenu.Value, "its menu");
        UIScreenController.Instance!.CloseAllPopups();              // the bags that were found
        World.Run(0.5f);
        game.StartGame();
        Reach(() => game.IsInRunningMode, "the run");
        for (int i = 0; i < 600; i++)
        {
            World.Step(1 / 60f);
            bot.Play();
        }
    }

    void Reach(Func<bool> there, string place)
    {
        if (!World.RunUntil(there)) throw new InvalidOperationException($"The game does not come to {place}.");
    }

    public void Dispose()
    {
        World.Quit();
        World.Dispose();
        Directory.Delete(folder, true);
    }
}
