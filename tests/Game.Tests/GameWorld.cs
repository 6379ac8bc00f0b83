namespace LarderLane.Tests;

/// <summary>
/// The real game without a window, on a data folder of its own. A test steps it, taps things by name and looks at what has become of
/// them: <c>using var game = GameWorld.InMenu(); game.Tap("GoBtn");</c>
/// </summary>
public sealed class GameWorld : IDisposable
{
    readonly string _folder;
    readonly bool _ownsFolder;
    readonly ServiceStandIn _accounts = new();
    World _world = null!;

    GameWorld(string? folder, DateTime? date, Action? prepare)
    {
        _ownsFolder = folder == null;
        _folder = folder ?? Directory.CreateTempSubdirectory("larder-lane-test-").FullName;
        Begin(date ?? new DateTime(2026, 3, 10, 12, 0, 0), prepare);
    }

    public World World => _world;
    public string Folder => _folder;

    /// <summary>Faults that the game itself has let escape. They fail the next step; who expects some steps the world itself.</summary>
    public List<Exception> Faults { get; } = [];

    /// <summary>A world without any scene, for parts of the game that need none. "prepare" runs before anything is awake.</summary>
    public static GameWorld Empty(string? folder = null, DateTime? date = null, Action? prepare = null) => new(folder, date, prepare);

    /// <summary>The game as it is started.</summary>
    public static GameWorld Boot(string? folder = null, DateTime? date = null, Action? prepare = null)
    {
        var game = new GameWorld(folder, date, prepare);
        game.LoadFirstScene();
        return game;
    }

    /// <summary>The game with everything loaded, as somebody meets it who has told his age and got his present long ago.</summary>
    public static GameWorld InMenu(string? folder = null, DateTime? date = null, Action? prepare = null)
    {
        var game = Boot(folder, date, () =>
        {
            if (!Storage.Has("BornUser")) Storage.SetInt("BornUser", 2000);
            Storage.SetInt("GetVIPCharShow", 1);
            prepare?.Invoke();
        });
        game.Until(static () => LoadScene.finished && Game.Instance is { IsInTopMenu.Value: true });
        game.Run(0.5f);
        return game;
    }

    void Begin(DateTime date, Action? prepare)
    {
        if (World.Exists) World.Current.Dispose();              // left over from a test that failed while it was being set up
        _world = new World(new() { Content = typeof(Program).Assembly, DataFolder = _folder });
        Log.Silent.Value = true;
        Time.SetDate(date);
        Rng.Seed(1);
        Http.Handler.Value = _accounts;
        TrackController.BuildsAhead = false;
        _world.UnhandledException += Faults.Add;
        prepare?.Invoke();
        GameSettings.Current.network = "online";                // whatever machine the tests run on
        GameSettings.Current.accountServer = "http://localhost";
    }

    void LoadFirstScene()
    {
        var load = _world.Scenes.Load(Program.FirstScene);
        Until(() => load.IsDone);
        Step();
    }

    /// <summary>Closes the game and starts it again on the same data, perhaps some days later. A killed game closes nothing.</summary>
    public void Restart(int daysLater = 0, bool killed = false, Action? prepare = null)
    {
        var date = Time.Date.AddDays(daysLater);
        if (!killed) _world.Quit();
        _world.Dispose();
        Begin(date, prepare);
        LoadFirstScene();
    }

    public void Step(int frames = 1)
    {
        for (; frames > 0; frames--) _world.Step(1 / 60f);
        ThrowFault();
    }

    public void Run(float seconds)
    {
        _world.Run(seconds);
        ThrowFault();
    }

    void ThrowFault()
    {
        if (Faults.Count > 0) throw new Xunit.Sdk.XunitException($"The game failed with {Faults[0]}");
    }

    /// <summary>Goes on until something holds, and fails when it doesn't in time.</summary>
    public void Until(Func<bool> condition, float seconds = 30, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(condition))] string what = "")
    {
        bool happened = _world.RunUntil(() => Faults.Count > 0 || condition(), seconds);
        ThrowFault();
        Assert.True(happened, $"It did not happen within {seconds} s: {what}\n{string.Join('\n', Log.Recent.TakeLast(15))}");
    }

    /// <summary>Taps the active object of a name as a finger would; fails when it isn't there or something covers it.</summary>
    public void Tap(string name)
    {
        var target = Object(name);
        Assert.True(_world.Interface.Tap(target), $"\"{target.Path}\" can't be tapped.");
        Step(2);
    }

    public SceneObject Object(string name)
    {
        var found = _world.FindObject(name);
        Assert.True(found != null, $"There is no active \"{name}\".");
        return found;
    }

    public bool Shows(string name) => _world.FindObject(name) != null;

    /// <summary>What the text on or below the object of a name says.</summary>
    public string Says(string name) => Object(name).GetInChildren<Text>()?.Value ?? "";

    public T Find<T>() where T : class => _world.Find<T>() ?? throw new InvalidOperationException($"There is no active {typeof(T).Name}.");

    public void Dispose()
    {
        _world.Dispose();
        _accounts.Dispose();
        if (_ownsFolder) Directory.Delete(_folder, true);
    }
}
