using System.Reflection;

namespace LarderLane.Engine;

/// <summary>The program around the world: command line, window, sound device and the loop at true speed.</summary>
public static class App
{
    /// <summary>So long the game goes on although nobody looks: its menu is there when somebody comes, and no empty window.</summary>
    const double SecondsToBegin = 10;

    /// <summary>Plays the game until its window closes. Answers the exit code: 0 well, 1 impossible here, 2 wrong arguments.</summary>
    public static int Run(string title, string folderName, Assembly content, string firstScene, string[] arguments)
    {
        AppDomain.CurrentDomain.UnhandledException += (_, fault) =>
            Desktop.Tell(title,
                $"Oops! Something broke, and the game had to stop. Please start it again!\n\nFor grown-ups: {((Exception)fault.ExceptionObject).Message}");
        if (LaunchOptions.Read(arguments, folderName, out string? message) is not { } options)
        {
            Desktop.Tell(title, message!);
            return message == LaunchOptions.Usage ? 0 : 2;
        }
        using var claim = Claim(options.DataFolder, out string? problem);
        using var window = claim == null ? null : Window.Open(title, options.Width, options.Height, out problem);
        if (window == null)
        {
            Desktop.Tell(title, $"The game can't start. {problem}");
            return 1;
        }
        using var sound = options.Silent ? null : SoundDevice.Open();
        using var end = new EndRequest();
        using var world = new World(new() { Content = content, DataFolder = options.DataFolder, HasWindow = true, InRealTime = true });
        sound?.Play(world);
        window.Fit();
        world.Scenes.Load(firstScene);
        Loop(world, window, end, options.AlwaysFocused);
        world.Sounds.IsPaused = true;                   // it falls silent before the device is closed
        world.Quit();
        return 0;
    }

    /// <summary>Two games that write the same data would undo each other's.</summary>
    static FileStream? Claim(string folder, out string? problem)
    {
        problem = null;
        try
        {
            Directory.CreateDirectory(folder);
            return new(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            const int taken = unchecked((int)0x80070020), takenOnLinux = 11, takenOnMac = 35;
            problem = fault.HResult is taken or takenOnLinux or takenOnMac ? "It is already running."
                : $"The folder for the player's data can't be written: {fault.Message}";
            return null;
        }
    }

    static void Loop(World world, Window window, EndRequest end, bool alwaysFocused)
    {
        var clock = new FrameClock(window.RefreshRate, TimeProvider.System);
        bool focused = true, minimised = false;
        float seconds = 1 / 60f;
        while (!end.IsMade && !window.IsCloseWanted && !world.QuitRequested)
        {
            if (!alwaysFocused && focused != window.IsFocused)
            {
                focused = !focused;
                if (!focused) window.LetGo();
                world.NotifyFocus(focused);
            }
            if (!alwaysFocused && minimised != window.IsMinimised)
            {
                minimised = !minimised;
                world.NotifyPause(minimised);
            }
            world.Sounds.IsPaused = !focused || minimised;
            if (world.Sounds.IsPaused && Time.RealNow > SecondsToBegin)
            {
                window.Rest();                  // it may be moved, uncovered or resized meanwhile
                Thread.Sleep(50);
                continue;
            }
            window.Feed();
            world.Step(seconds);
            window.Show();
            seconds = clock.Next(Time.TargetFrameRate);        // after standing still this is all the time away
        }
    }
}
