namespace LarderLane;

/// <summary>Decides where power-ups lie on the track.</summary>
public sealed partial class SpawnUpgradeManager
{
    static readonly Scoped<SpawnUpgradeManager> instance = new(() => new SpawnUpgradeManager());
    public static SpawnUpgradeManager Instance => instance.Value;

    public void Restart() { }                                       // [Later] forgets what lay on the last track
}
