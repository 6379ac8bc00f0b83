namespace LarderLane;

public sealed partial class XGlobal
{
    /// <summary>The character and skin that a shard unlocks. Shards that came later stand at the end of the enumeration.</summary>
    public static CharacterSymbolData GetCharacterTypeThemIndexBySymbolType(SymbolType symbol)
    {
        var (character, skin) = symbol switch
        {
            >= SymbolType.Q_Tovin and <= SymbolType.Q_shizi => (CharacterType.Quillo, symbol - SymbolType.Q_Tovin),
            >= SymbolType.B_Bofu and <= SymbolType.B_feixing => (CharacterType.Bexel, symbol - SymbolType.B_Bofu),
            >= SymbolType.T_Zarl and <= SymbolType.T_shengdan => (CharacterType.Tamsy, symbol - SymbolType.T_Zarl),
            >= SymbolType.Q_shengdan and <= SymbolType.Q_frogman => (CharacterType.Quillo, symbol - SymbolType.Q_shengdan + 8),
            SymbolType.B_Elk => (CharacterType.Bexel, 7),
            _ => (CharacterType.Quillo, 0),
        };
        return new() { characterType = character, characterThemIndex = skin, symbolType = symbol };
    }
}
