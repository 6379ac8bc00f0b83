namespace LarderLane;

/// <summary>The shop.</summary>
public sealed partial class ShopScreen
{
    public static ShopScreen? instance { get; private set; }

    /// <summary>Where coins and gems fly to while it is open.</summary>
    public Transform? coinFlyPos, gemFlyPos;
}
