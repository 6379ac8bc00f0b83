namespace LarderLane;

/// <summary>Keeps a copy of the progress with the account service.</summary>
public sealed partial class GameCloudDataManager
{
    public static GameCloudDataManager Instance => field ??= new();

    public void SendLocalGameData(bool force) { }
}
