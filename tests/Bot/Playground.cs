namespace LarderLane.Bots;

/// <summary>The real game in an empty folder, as somebody meets it who knows its lessons. One run after the other can begin.</summary>
public sealed class Playground : IDisposable
{
    public const float Frame = 1 / 60f;
    const int ExperienceForAllGates = 10_000_000;

    readonly string _folder = Directory.CreateTempSubdirectory("larder-lane-bot-").FullName;

    public World World { get; }
    public List<string> Faults { get; } = [];

    /// <summary>What the runner runs on.</summary>
    public static TrackPiece? PieceBelow =>
        Game.Instance.trackController.activeTrackPieces.Find(static piece => piece.Transform.Position.Z <= Character.Instance.z && piece.EndZ > Character.Instance.z);

    public Playground(int seed, bool allGates = true)
    {
        World = new World(new() { Content = typeof(LarderLane.Program).Assembly, DataFolder = _folder });
        Log.Silent.Value = true;
        Time.SetDate(new DateTime(2026, 3, 10, 12, 0, 0));
        Rng.Seed(seed);
        World.UnhandledException += fault => Faults.Add(fault.ToString());
        Storage.SetInt("BornUser", 2000);
        World.Scenes.Load(LarderLane.Program.FirstScene);
        if (!World.RunUntil(static () => LoadScene.finished, 60)) Faults.Add("The game did not load.");
        TrackController.Instance.CompleteCities();
        World.Run(1);
        PlayerInfo.Instance.tutorialCompleted = true;
        TutorialStep.Free.Begin();
        if (allGates) LocalDB.UpdateOlderToNewCharExp(ExperienceForAllGates);
    }

    /// <summary>In the main city, or in the named one.</summary>
    public void StartRun(string city)
    {
        if (city != "") MainScreen.instance!.SetForceScene(TrackController.Instance.trackDict[city].City.order);
        for (int slot = 0; slot < 4; slot++) PlayerInfo.Instance.SetBoxState(slot, BoxOpenState.NO_Card);       // who is full finds no more
        Game.Instance.StartGame();                                  // takes all pickups back
    }

    /// <summary>Until he runs by himself.</summary>
    public bool ReachRoad()
    {
        var game = Game.Instance;
        bool isThere = World.RunUntil(() => game.characterState == game.running && !game.running.intro, 20);
        if (!isThere) Faults.Add("A run did not begin.");
        return isThere;
    }

    public void ReturnToMenu()
    {
        if (!Game.Instance.isDead) Game.Instance.WillDie();
        if (!World.RunUntil(static () => Game.Instance.IsInTopMenu.Value, 40)) Faults.Add("A run did not end in the menu.");
        UIScreenController.Instance!.CloseAllPopups();              // the bags that were found
        World.Run(0.5f);
    }

    public void Dispose()
    {
        World.Dispose();
        Directory.Delete(_folder, true);
    }
}
