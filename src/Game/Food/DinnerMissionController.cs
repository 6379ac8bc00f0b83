/*
 * Chooses the dishes for the cards and remembers recent ones in two lists. ShowDinnerMissionInfo
 * lays the table the first time and later only redraws it, also when ingredient counts change.
 * ResetMissionInfo replaces one card's dish through GetDinnerMission, which records what it picks,
 * so every call to it changes the lists.
 */
namespace LarderLane;

/// <summary>
/// The two cards that propose a dish. They keep to the dishes of the player's newest levels and repeat none too soon; who asks for another
/// dish rather gets one that he can cook.
/// </summary>
public sealed class DinnerMissionController : Component, ISole<DinnerMissionController>, MsgMediator
{
    public const string LeftCard = "DinnerMissionItem1", RightCard = "DinnerMissionItem2";
    const int MostInUse = 7, MostRefreshed = 3;

    public static DinnerMissionController? instance => ISole<DinnerMissionController>.Instance;

    /// <summary>The table has been laid once.</summary>
    internal static readonly Stored<bool> Filled = new("InitDinnerMission");

    public DinnerMissionItem[] dinnerMissionItems = [];

    /// <summary>What was lately on the cards, and what lately came instead of another dish; the oldest first.</summary>
    public List<Food> usingMissionFoods = [], usingRefreshFoods = [];

    protected override void Awake() => MsgFacade.registorMediator(this);
    protected override void OnDestroy() => MsgFacade.removeMediator(this);

    public void handleMsg(MsgType type, object? body, Action? first, Action? second)
    {
        // Registration lasts until OnDestroy, so messages also arrive while the object is hidden;
        // the cards are then left as they are.
        if (type == MsgType.UpdateIngredientNums && Object.IsActiveInHierarchy) ShowDinnerMissionInfo();
    }

    public void ShowDinnerMissionInfo()
    {
        if (!Filled && Opens.Dishes) InitDinnerMission();
        else RefreshMissinItemInfo();
    }

    public void InitDinnerMission()
    {
        usingMissionFoods.Clear();
        // Each pick is recorded at once, so the next card gets a different dish as long as fresh
        // ones remain.
        foreach (var card in dinnerMissionItems) card.InitCurMissionFood(GetDinnerMission(0, false));
        Filled.Value = true;
    }

    public void RefreshMissinItemInfo()
    {
        foreach (var card in dinnerMissionItems) card.ShowCurMissionItem();
    }

    /// <summary>Gives a card its next dish.</summary>
    public void ResetMissionInfo(int card, bool refresh) => ResetMissionSelectFood(card, GetDinnerMission(card, refresh));

    public void ResetMissionSelectFood(int card, Food dish)
    {
        dinnerMissionItems[card].RestCurMissionFood(dish);
        RefreshMissinItemInfo();
    }

    public void CheckItemGuidShow(bool shown)
    {
        foreach (var card in dinnerMissionItems) card.ShowGuide(shown);
    }

    // ---- the choice

    public Food GetDinnerMission(int card, bool refresh)
    {
        var unlocked = GlobalData.Instance.GetCanMakeDinnerFood();
        int[] levels = [.. unlocked.Select(static dish => dish.unlockNum).Distinct().Order()];
        // Needs at least one unlocked dish, as levels would otherwise have no last entry. With
        // levels 1, 2 and 5, newest holds the dishes of 5 and before those of 2; with fewer than
        // three levels both are the same.
        var newest = unlocked.FindAll(dish => dish.unlockNum == levels[^1]);
        var before = levels.Length < 3 ? newest : unlocked.FindAll(dish => dish.unlockNum == levels[^2]);
        List<Food> freshNew = newest.FindAll(IsFresh), freshBefore = before.FindAll(IsFresh);
        var candidates = freshNew.Count > 0 ? freshNew : freshBefore;
        var first = DinnerMissionItem.DishOf(LeftCard);
        // Nothing is fresh, so the memory starts over with the left card's dish and, if the newest
        // level has one, a different dish beside it.
        if (candidates.Count == 0)
        {
            var other = newest.Find(dish => dish != first) ?? first ?? newest[0];
            usingMissionFoods = first == null || first == other ? [other] : [first, other];
            return other;
        }
        var pick = candidates[Rng.Range(0, candidates.Count)];
        // With 6 dishes unlocked the limit is min(7, 4) = 4, so the list settles at 5. The oldest
        // leaves first, but never the dish on the left card.
        if (usingMissionFoods.Count > Math.Min(MostInUse, unlocked.Count - 2) && usingMissionFoods.Find(dish => dish != first) is { } oldest)
            usingMissionFoods.Remove(oldest);
        usingMissionFoods.Add(pick);
        // A refresh prefers a fresh dish in stock that wasn't lately given as a replacement, the
        // newest level first. The random pick stays recorded even when such a dish goes out
        // instead.
        if (!refresh || freshNew.Concat(freshBefore).FirstOrDefault(dish => dish.IsInStock && !usingRefreshFoods.Contains(dish)) is not { } cookable)
            return pick;
        usingRefreshFoods.Add(cookable);
        if (usingRefreshFoods.Count > MostRefreshed) usingRefreshFoods.RemoveAt(0);
        return cookable;

        bool IsFresh(Food dish) => !usingMissionFoods.Contains(dish);
    }
}
