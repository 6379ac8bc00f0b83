/*
 * Searches the heroes' outfits for the first one with this shard; when none matches, the result
 * holds the symbol alone, with character and skin at their defaults.
 */
namespace LarderLane;

public sealed partial class XGlobal
{
    /// <summary>The character and skin that a shard unlocks.</summary>
    public static CharacterSymbolData GetCharacterTypeThemIndexBySymbolType(SymbolType symbol)
    {
        foreach (var hero in Hero.All)
            if (Array.FindIndex(hero.Outfits, outfit => outfit.Shard == symbol) is >= 0 and var skin)
                return new() { characterType = hero.Type, characterThemIndex = skin, symbolType = symbol };
        return new() { symbolType = symbol };
    }
}
