namespace LarderLane;

/// <summary>Single icons that many screens share.</summary>
public sealed partial class GlobalData
{
    /// <summary>Flags, their names begin with the country code.</summary>
    public IReadOnlyList<Sprite> countrySprites => _flags ??= [.. Icons.In("Flags")];
    List<Sprite>? _flags;

    public Sprite? defAvatarSprite => Icons.Get("character");
    public Sprite? def_Bubble_Sprite => Icons.Get("FriendGift");
    public Sprite? def_EXP_Sprite => Icons.Get("Experience");
    public Sprite? globalCountryTexture => Icons.Get("map");
    public Sprite? cardRewardCoinSprite => Icons.Get("coins");
    public Sprite? cardRewardGemSprite => Icons.Get("gem");
    public Sprite? EpicBoxKeySprite => Icons.Get("EpicKey");
    public Sprite? LegendBoxKeySprite => Icons.Get("LegendKey");
    public Sprite? missionCoinSprite => Icons.Get("coin");
    public Sprite? missionGemSprite => Icons.Get("gem");
    public Sprite? buildIngredientSprite => Icons.Get("BuildIngredient");
    public Sprite? dailyRewardCoinSprite => Icons.Get("coins");
    public Sprite? dailyRewardGemSprite => Icons.Get("gem");
    public Sprite? EpicBoxSprite => Icons.Get("BoxPurple");
    public Sprite? LegendBoxSprite => Icons.Get("BoxLegend");
    public Sprite? activityCoinSprite => Icons.Get("coin");
    public Sprite? activityGemSprite => Icons.Get("gem");

    /// <summary>The place of a country's flag, -1 when it has none.</summary>
    public int GetCountryIconIdx(string? country)
    {
        if (!string.IsNullOrEmpty(country))
            for (int i = 0; i < countrySprites.Count; i++)
                if (countrySprites[i].Name.StartsWith(country, StringComparison.Ordinal)) return i;
        return -1;
    }

    public Sprite? GetCountryIcon(string? country) => GetCountryIconIdx(country) is >= 0 and var index ? countrySprites[index] : globalCountryTexture;
}
