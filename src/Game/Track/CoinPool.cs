namespace LarderLane;

/// <summary>Hands out coins and turns them.</summary>
public sealed partial class CoinPool : Component
{
    static readonly Scoped<CoinPool?> instance = new();
    static readonly Scoped<bool> coinBags = new();
    static readonly Scoped<float> lastBagZ = new();

    public static CoinPool? Instance => instance.Value;

    /// <summary>Bags may lie in place of some coins.</summary>
    public static bool CanChangeToCoinBag { get => coinBags.Value; set => coinBags.Value = value; }
    public static float LastCointiBagZ { get => lastBagZ.Value; set => lastBagZ.Value = value; }

    protected override void Awake() => instance.Value = this;

    public void OpencloseUpdate(bool open) => Enabled = open;       // [Later] takes all coins back
}
