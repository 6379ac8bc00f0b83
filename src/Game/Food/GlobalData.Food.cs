/*
 * Holds the food catalogue and answers questions about it. Lookups by type search the lists and
 * return null, or -1 for an index, when no row fits. Queries about what is unlocked compare a
 * row's level with the player's current one, while those about coming dishes take their levels
 * from the caller. The order of foodList matters, since a dish's position is its identity for the
 * plates and the recipe book.
 */
namespace LarderLane;

/// <summary>Ingredients, dishes and dinner missions.</summary>
public sealed partial class GlobalData
{
    // Without tables there is still a row for everything that has a name.
    public List<Ingredient> ingredientList = [.. Enum.GetValues<IngredientType>().Where(static type => type < IngredientType.None)
        .Select(static type => new Ingredient { type = type, name = type.ToString() })];
    /// <summary>
    /// Built in the order of FoodType, without None. Each dish takes one piece each of the first
    /// four ingredients: Cereal, Meat, Vegetable and Dairy.
    /// </summary>
    public List<Food> foodList = [.. Enum.GetValues<FoodType>().Where(static type => type < FoodType.None).Select(static type => new Food
    {
        type = type,
        name = type.ToString(),
        foodIngredientList = [.. Enumerable.Range(0, 4).Select(static i => new FoodIngredient { ingredientType = (IngredientType)i, needCount = 1 })],
    })];
    public List<DinnerMission> dinnerMissions = [];
    public List<FoodsBasketProbability> foodsBasketProbability = [];
    public List<BuyIngredientByNum> buyIngredientByNums = [];

    /// <summary>
    /// The search for the next dish ends here; a dish unlocked at a higher level needs this raised
    /// to be found.
    /// </summary>
    const int HighestLevelWithDish = 150;

    static int PlayerLevel => XGlobal.instance.GetPlayerCurLevel();

    public Ingredient? GetIngredientData(IngredientType type) => ingredientList.Find(row => row.type == type);
    public Sprite? GetIngredientSprite(IngredientType type) => GetIngredientData(type)?.sprite;
    public Sprite? GetIngredientMBSprite(IngredientType type) => GetIngredientData(type)?.sprite;
    public Sprite? GetIngredientTexture_Card(IngredientType type) => GetIngredientData(type)?.sprite;

    public List<Ingredient> GetUnlockFoodIngredients()
    {
        int level = PlayerLevel;
        return ingredientList.FindAll(row => row.unlockLevel <= level);
    }

    public bool CheckIngredientIsUnlock(IngredientType type)
    {
        int level = PlayerLevel;
        // A type without a row counts as locked.
        return ingredientList.Exists(row => row.type == type && row.unlockLevel <= level);
    }

    public List<FoodsBasketProbability> GetUnlockIngredientProbility()
    {
        int level = PlayerLevel;
        return foodsBasketProbability.FindAll(row => row.unlockLevel <= level);
    }

    /// <summary>
    /// Both ends of a row's range count: a row from 3 to 5 answers 3, 4 and 5 with the same price,
    /// not multiplied by the count. The first fitting row wins, and a count outside all ranges
    /// gives 0.
    /// </summary>
    public int GetBuyIngredientPriceByNum(int count) =>
        buyIngredientByNums.Find(row => count >= row.minLackNum && count <= row.maxLackNum)?.curNumNeedPrice ?? 0;

    public Food? GetFoodData(FoodType type) => foodList.Find(row => row.type == type);
    public Food? GetDinnerMissionFoodInfo(FoodType type) => GetFoodData(type);
    public Sprite? GetFoodSprite(FoodType type) => GetFoodData(type)?.sprite;
    public int GetFoodIndexOfFoodList(FoodType type) => foodList.FindIndex(row => row.type == type);

    public List<Food> GetCanMakeDinnerFood()
    {
        int level = PlayerLevel;
        return foodList.FindAll(row => row.unlockNum <= level);
    }

    /// <summary>
    /// Takes dishes that open at exactly this level; free ones never appear.
    /// </summary>
    public List<Food> GetFoodUnlockListAtPlayerLevel(CharacterType character, int level) =>
        foodList.FindAll(row => row.unlockType == PriceType.playerLevel && row.unlockNum == level);

    public List<Food> GetFoodUnlockListOnPlayerCurLevelRange(CharacterType character, int fromLevel, int toLevel)
    {
        var dishes = new List<Food>();
        // The start level is left out and the end level included: from 3 to 5 collects levels 4
        // and 5, and equal levels give an empty list.
        for (int level = fromLevel + 1; level <= toLevel; level++) dishes.AddRange(GetFoodUnlockListAtPlayerLevel(character, level));
        return dishes;
    }

    /// <summary>The dishes of the next level that has any; the level is -1 when none comes.</summary>
    public List<Food> GetFoodUnlockListOnPlayerNextLevelRange(CharacterType character, int currentLevel, out int nextLevel)
    {
        // The out parameter is itself the counter, so on a hit it already holds the level found.
        // From level 150 the loop does not run at all, and the result is -1 with an empty list.
        for (nextLevel = currentLevel + 1; nextLevel <= HighestLevelWithDish; nextLevel++)
            if (GetFoodUnlockListAtPlayerLevel(character, nextLevel) is { Count: > 0 } dishes) return dishes;
        nextLevel = -1;
        return [];
    }

    /// <summary>
    /// Null when the dish has no row or lists no taste for this character, so callers must allow
    /// for both.
    /// </summary>
    public FoodLikeType? GetFoodLikeType(CharacterType character, FoodType food) =>
        GetFoodData(food)?.foodLikeListInCharacter.FoodLikeChar.Find(taste => taste.characterType == character);

    /// <summary>
    /// The first tutorial row wins; null while the list has none.
    /// </summary>
    public DinnerMission? GetTutorialDinnerMision() => dinnerMissions.Find(static row => row.missionType == DinnerMissionType.Tutorial);
    public List<DinnerMission> GetLimitedTimeDinnerMision() => dinnerMissions.FindAll(static row => row.missionType == DinnerMissionType.LimitedTime);
}
