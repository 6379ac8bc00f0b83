/*
 * A row of the ingredient catalogue, which GlobalData finds by type and counts as unlocked from
 * the player level in unlockLevel on.
 */
namespace LarderLane;

public sealed class Ingredient
{
    public string name = "";
    public IngredientType type = IngredientType.None;

    /// <summary>What one missing unit costs.</summary>
    public PriceType priceType = PriceType.gems;
    public int priceNum = 1;
    public string icon = "";
    public Sprite? sprite => Icons.Get(icon);
    public int unlockLevel = 1;
    public string Title = "", Descripe = "";
    public string LanguageKey_Title = "", LanguageKey_Descripe = "";
}
