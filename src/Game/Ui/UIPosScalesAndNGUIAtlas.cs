namespace LarderLane;

/// <summary>Amounts that screens show. One in the scene may hold others.</summary>
public sealed class UIPosScalesAndNGUIAtlas : Component
{
    public static UIPosScalesAndNGUIAtlas Instance => field ??= World.Current.Find<UIPosScalesAndNGUIAtlas>() ?? new();

    /// <summary>What a free video brings.</summary>
    public int freeViewCoinReward = 400, freeViewGemReward = 4;
}
