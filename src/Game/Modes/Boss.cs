namespace LarderLane;

/// <summary>The guard who runs after the player.</summary>
public sealed partial class Boss : Component
{
    static readonly Scoped<Boss?> instance = new();
    public static Boss? Instance => instance.Value;

    protected override void Awake() => instance.Value = this;       // [Later] runs
}
