using System.Diagnostics;

namespace LarderLane.Tour;

/// <summary>The running game, its window if it has one, and the time that passes for both.</summary>
sealed class Stage : IDisposable
{
    const int FramesPerPicture = 12;                // a hurried window is a peep show; drawing is what takes the time there
    static readonly TimeSpan longestFrame = TimeSpan.FromMinutes(2);

    readonly Window? _window;
    readonly bool _hurried, _log;
    readonly Timer _watchdog;
    readonly FrameTimes _frames = new();
    World? _world;
    Exception? _fault;
    DateTime _date = new(2026, 1, 5, 10, 0, 0);
    string? _ownFolder;
    int _starts;
    float _away;
    bool _unfocused, _wantsAccounts;
    long _lastFrame;

    Stage(Window? window, bool hurried, bool log)
    {
        (_window, _hurried, _log) = (window, hurried, log);
        _watchdog = new(_ =>
        {
            Console.Error.WriteLine($"{Where}: the game has been stuck in one frame for {longestFrame.TotalMinutes} minutes.");
            Environment.Exit(1);
        });
    }

    public static Stage Open(bool window, bool fast, bool log)
    {
        string? problem = null;
        var opened = window ? Window.Open("Larder Lane", 540, 960, out problem) : null;
        return problem == null ? new(opened, opened == null || fast, log) : throw new TourException(problem);
    }

    /// <summary>The step being played, for the report of a game that never comes back.</summary>
    public string Where { get; set; } = "";
    public string? DataFolder { get; set; }

    /// <summary>Done before every start of the game, when its world is still empty.</summary>
    public Action? Prepare { get; set; }

    /// <summary>Who plays the runs, when the steps ask for it.</summary>
    public Bots.Bot? Bot { get; set; }

    /// <summary>Who writes down what is heard.</summary>
    public Recorder? Recorder { get; set; }

    /// <summary>The account service, when it is to run beside the game.</summary>
    public AccountProcess? Accounts { get; private set; }
    public bool HasWindow => _window != null;
    public bool IsLogged => _log;
    public bool IsRunning => _world != null;

    /// <summary>The game; it begins when the first step needs it.</summary>
    public World World => _world ?? Begin();

    /// <summary>Without these the game brings its own service along.</summary>
    public void WantAccounts()
    {
        if (Accounts != null) Accounts.Start();
        else if (IsRunning) throw new TourException("the game has found another service already");
        else _wantsAccounts = true;
    }

    World Begin()
    {
        DataFolder ??= _ownFolder = Directory.CreateTempSubdirectory("larder-lane-tour-").FullName;
        _world = new World(new() { Content = typeof(LarderLane.Program).Assembly, DataFolder = DataFolder, HasWindow = _window != null, InRealTime = !_hurried });
        Log.Silent.Value = !_log;
        Recorder?.Listen(_world);
        _world.UnhandledException += fault => _fault ??= fault;
        _window?.Fit();
        Time.SetDate(_date);
        Rng.Seed(Seed + ++_starts);
        if (_wantsAccounts)
        {
            LumoSdk.Instance.Init();                            // it knows by which name the game signs
            GameSettings.Current.accountServer = (Accounts ??= new(DataFolder, AccountHost.Options("", static () => Time.UtcDate))).Address;
        }
        Prepare?.Invoke();
        _world.Scenes.Load(LarderLane.Program.FirstScene);
        _lastFrame = Stopwatch.GetTimestamp();
        return _world;
    }

    public void SetDate(DateTime date)
    {
        _date = date;
        if (IsRunning) Time.SetDate(date);
    }

    public int Seed { get; private set; } = 1;

    public void SetSeed(int seed)
    {
        Seed = seed;
        if (IsRunning) Rng.Seed(seed);
    }

    /// <summary>Ends the game and begins it anew on the same data, perhaps some time later.</summary>
    public void Restart(bool properly, TimeSpan away = default)
    {
        _date = Time.Date + away;
        if (properly) World.Quit();
        World.Dispose();
        _world = null;
        _unfocused = false;
        Begin();
        ThrowFault();
    }

    /// <summary>What lies in the way of a new store keeps it from being written, as a full disk would.</summary>
    public void FillDisk(bool isFull)
    {
        string inTheWay = Path.Combine(DataFolder!, "store.new");
        if (isFull) Directory.CreateDirectory(inTheWay);
        else Directory.Delete(inTheWay);
    }

    public void Focus(bool gained)
    {
        if (gained != _unfocused) return;
        _unfocused = !gained;
        World.NotifyFocus(gained);
        ThrowFault();
    }

    /// <summary>One frame. A game without focus stands still, and learns afterwards how long.</summary>
    /// <param name="order">Done from outside at its beginning.</param>
    public void Step(Action? order = null)
    {
        var world = World;
        Bot?.Play();
        float seconds = 1 / 60f;
        if (!_hurried)
        {
            while (Stopwatch.GetElapsedTime(_lastFrame).TotalSeconds < 0.9 / 60) Thread.Sleep(1);
            seconds = (float)Stopwatch.GetElapsedTime(_lastFrame).TotalSeconds;
            _lastFrame = Stopwatch.GetTimestamp();
        }
        else if (Http.Pending > 0) Thread.Sleep(5);     // a late answer takes real time
        _frames.Begin();
        order?.Invoke();
        if (_unfocused)
        {
            _away += seconds;
            return;
        }
        _watchdog.Change(longestFrame, Timeout.InfiniteTimeSpan);
        world.Step(seconds + _away);
        _frames.EndGame();
        Recorder?.Write(seconds);
        _away = 0;
        if (_window != null && (!_hurried || Time.Frame % FramesPerPicture == 0)) _window.Show();
        _frames.EndPicture();
        _watchdog.Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        ThrowFault();
        if (world.QuitRequested) throw new TourException("the game has closed itself");
        if (_window is { IsCloseWanted: true }) throw new TourException("the window was closed");
    }

    public string TellFrames() => _frames.Tell();

    public void Run(float seconds)
    {
        double end = Time.RealNow + seconds - 1e-4;
        double passed = 0;
        while (_unfocused ? (passed += 1 / 60.0) < seconds : Time.RealNow < end) Step();
    }

    public void Resize(int width, int height)
    {
        _window?.Resize(width, height);
        for (int i = 0; i < 3; i++) _window?.Show();        // the window manager answers a little later
        _ = World;
    }

    public void Shoot(string file)
    {
        _ = World;
        _window!.SaveNext(file);
        _window.Show();
    }

    void ThrowFault()
    {
        if (_fault is not { } fault) return;
        _fault = null;
        throw new TourException($"the game let an exception escape: {fault}");
    }

    public void Dispose()
    {
        _world?.Quit();
        _world?.Dispose();
        Accounts?.Dispose();
        if (_ownFolder != null) Directory.Delete(_ownFolder, recursive: true);
        _watchdog.Dispose();
        _window?.Dispose();
    }
}
