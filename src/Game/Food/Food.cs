namespace LarderLane;

/// <summary>A dish. Stored plates name it by its place in the catalogue's list, so that order never changes.</summary>
public sealed class Food
{
    /// <summary>Also the key that remembers its first cooking.</summary>
    public string name = "";
    public FoodType type = FoodType.None;
    public int finishSecoinds = 100;
    public PriceType skipPriceType = PriceType.gems;
    public int skipPriceNum = 2;
    public int addExp = 10;
    public PriceType unlockType = PriceType.free;
    public int unlockNum;
    public PriceType priceType = PriceType.coins;
    public int priceNum;
    public int rewardGemNum = 1;
    public string icon = "";
    public Sprite? sprite => Icons.Get(icon);
    public string description = "";
    public List<FoodIngredient> foodIngredientList = [];
    public FoodLikeListInCharacter foodLikeListInCharacter = new();
    public string LanguageKey = "";
    public string LanguageKey_Name = "";
}
