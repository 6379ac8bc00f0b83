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

    /// <summary>How it stands on a plate.</summary>
    public Model? Body => Resources.Load<Model>("Models/Props/dish_" + type.ToString().ToLowerInvariant());
    public string description = "";
    public List<FoodIngredient> foodIngredientList = [];
    public FoodLikeListInCharacter foodLikeListInCharacter = new();
    public string LanguageKey = "";
    public string LanguageKey_Name = "";

    /// <summary>Its place in the catalogue.</summary>
    public int Index => GlobalData.Instance.foodList.IndexOf(this);

    public bool IsUnlocked =>
        unlockType == PriceType.free || unlockType == PriceType.playerLevel && unlockNum <= XGlobal.instance.GetPlayerCurLevel();

    /// <summary>Whether there are enough ingredients to cook it.</summary>
    public bool IsInStock => foodIngredientList.Count > 0 && foodIngredientList.TrueForAll(static part => part.Missing == 0);

    /// <summary>How many pieces of all ingredients are missing.</summary>
    public int Missing => foodIngredientList.Sum(static part => part.Missing);

    // ---- what is remembered of its first cooking

    public const int NeverCooked = 0, Cooked = 1, Celebrated = 2;

    public Stored<int> FirstCook => new(name);

    // ---- what it gives to whom

    /// <summary>The share by which the player's character gets more out of any dish.</summary>
    public static float ExperienceBonus =>
        PlayerInfo.Instance.GetCurrentTraitSkill().characterTraitSkill is { traitType: TraitType.FeedExpAdd } trait ? trait.traitValue : 0;

    /// <summary>The experience that the player's character gets out of it.</summary>
    public int Experience => (int)(addExp * (1 + ExperienceBonus));
}
