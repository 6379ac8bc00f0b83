namespace LarderLane.Tests;

/// <summary>The game without a window, in a data folder of its own that vanishes afterwards.</summary>
sealed class TestWorld : IDisposable
{
    readonly string _folder;
    readonly bool _isOurs;

    /// <summary>Tests that start the game several times pass the folder on themselves.</summary>
    public TestWorld(string? folder = null)
    {
        _isOurs = folder == null;
        _folder = folder ?? NewFolder();
        World = new World(new WorldOptions { Content = typeof(XGlobal).Assembly, DataFolder = _folder });
        Log.Silent.Value = true;
    }

    public World World { get; }

    public static string NewFolder() => Directory.CreateTempSubdirectory("larder-lane-test-").FullName;

    public void Dispose()
    {
        World.Dispose();
        if (_isOurs) Directory.Delete(_folder, true);
    }
}
