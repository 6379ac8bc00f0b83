namespace LarderLane;

/// <summary>Amounts that screens show. One in the scene may hold others.</summary>
public sealed class UIPosScalesAndNGUIAtlas : Component, ISole<UIPosScalesAndNGUIAtlas>
{
    public static UIPosScalesAndNGUIAtlas Instance => field ??= ISole<UIPosScalesAndNGUIAtlas>.Instance ?? new();

    /// <summary>What a free video brings.</summary>
    public int freeViewCoinReward = 400, freeViewGemReward = 4;
}
