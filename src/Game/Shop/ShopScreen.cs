namespace LarderLane;

/// <summary>The shop.</summary>
public sealed partial class ShopScreen
{
    static readonly Scoped<ShopScreen?> _instance = new();
    public static ShopScreen? instance => _instance.Value;

    /// <summary>Where coins and gems fly to while it is open.</summary>
    public Transform? coinFlyPos, gemFlyPos;
}
