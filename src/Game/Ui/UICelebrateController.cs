namespace LarderLane;

/// <summary>The place of celebrations.</summary>
public sealed class UICelebrateController : Component
{
    static readonly Scoped<UICelebrateController?> _instance = new();
    public static UICelebrateController? Instance => _instance.Value;

    protected override void Awake() => _instance.Value = this;
}
