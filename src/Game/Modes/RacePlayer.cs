namespace LarderLane;

/// <summary>The rival who runs beside the player.</summary>
public sealed partial class RacePlayer : Component
{
    static readonly Scoped<RacePlayer?> _instance = new();
    public static RacePlayer? Instance => _instance.Value;

    public void StopRun(bool show) => Object.Active = show;             // [Later] he runs

    protected override void Awake() => _instance.Value ??= this;
}
