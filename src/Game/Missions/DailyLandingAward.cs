namespace LarderLane;

/// <summary>One award of a sign-in day.</summary>
public sealed class DailyLandingAward
{
    public DailyLandingRewardType type;
    public IngredientType ingredientType;
    public SymbolType symbolType = SymbolType.Q_Tovin;
    public int Amount = 1;
    public Chest.Type chestType;

    /// <summary>Reads a kind, an amount and a chest; unknown names keep the defaults.</summary>
    public DailyLandingAward Parse(string text)
    {
        if (Json.Parse(text) is not JsonObject award) return this;
        ReadName(award["type"], ref type);
        if (award["Amount"] is { } amount) Amount = (int)amount;
        ReadName(award["chestType"], ref chestType);
        return this;

        void ReadName<T>(JsonNode? name, ref T value) where T : struct, Enum
        {
            if (name == null) return;
            if (Enum.TryParse(name.ToString(), out T known)) value = known;
            else GlobalInit.Log(text + "Parse Error.");
        }
    }
}
