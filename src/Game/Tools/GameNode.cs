/*
 * Collects resource paths as constants and keeps one shared scene object under which pooled things
 * can be parked. The constants need no set-up; the parent object is added to the current world on
 * the first read of m_PoolParent and reused while it lives.
 */
namespace LarderLane;

/// <summary>Where pooled things wait, and what can be pooled.</summary>
public static class GameNode
{
    public const string
        FX_Tovin_yanwu = "Effect/Particle/Prefabs/Tovin/FX_Tovin_yanwu",
        FX_Tovin_lizi = "Effect/Particle/Prefabs/Tovin/FX_Tovin_lizi",
        Pickup_Coin = "Prefabs/RandomPickup/Prop_Coin",
        Pickup_Basket_effect = "Prefabs/RandomPickup/prop_Basket",
        Pickup_CardBag = "Prefabs/RandomPickup/Coin_bag",
        Pickup_Cards = "Prefabs/RandomPickup/Card_bag",
        Pickup_Chest = "Prefabs/RandomPickup/Chest",
        Pickup_doubleCoin = "Prefabs/RandomPickup/doubleCoin",
        Pickup_doubleScoreMultiplier = "Prefabs/RandomPickup/doubleScoreMultiplier",
        Pickup_flypack = "Prefabs/RandomPickup/flypack pickup",
        Pickup_raft = "Prefabs/RandomPickup/raft",
        Pickup_gem = "Prefabs/RandomPickup/gem",
        Pickup_magnetBooster = "Prefabs/RandomPickup/magnetBooster",
        Pickup_superShoes = "Prefabs/RandomPickup/superShoes",
        Pickup_Activity_0 = "Prefabs/RandomPickup/Prop_Collection_0",
        Pickup_Activity_1 = "Prefabs/RandomPickup/Prop_Collection_1",
        Pickup_Activity_2 = "Prefabs/RandomPickup/Prop_Collection_2";

    /// <summary>
    /// Outlives scenes because it is static, so it can still refer to an object that is already
    /// destroyed. The getter therefore tests IsDestroyed as well as null; read it through
    /// m_PoolParent, not directly.
    /// </summary>
    static Transform? m_PoolParentP;

    /// <summary>Made anew when it was taken away with its scene.</summary>
    public static Transform m_PoolParent => m_PoolParentP is { Object.IsDestroyed: false } parent ? parent
        : m_PoolParentP = World.Current.Add(new SceneObject("PoolParent")).Transform;
}
