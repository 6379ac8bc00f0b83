namespace LarderLane;

/// <summary>Keeps a copy of the progress with the account service.</summary>
public sealed partial class GameCloudDataManager
{
    static readonly Scoped<GameCloudDataManager> _instance = new(() => new GameCloudDataManager());
    public static GameCloudDataManager Instance => _instance.Value;

    public void SendLocalGameData(bool force) { }
}
