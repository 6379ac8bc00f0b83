using static LarderLane.TheWayOfUnlockCharacter;

namespace LarderLane;

// What the menus mark as ready to be cooked, unlocked or opened, and the skins that unlock by themselves.
public static partial class LocalDB
{
    public static bool IsHasAnyCardToOpen() => GlobalData.Instance.cardBagList.Exists(static bag =>
        bag.type != CardBagType.VideoBag && (GetCardBagCount(bag.type, true) > 0 || GetCardBagCount(bag.type, false) > 0));

    /// <summary>The dishes are ordered by level: the first locked one ends the search.</summary>
    public static bool IsHasAnyFoodToCook()
    {
        foreach (var dish in GlobalData.Instance.foodList)
        {
            if (!dish.IsUnlocked) return false;
            if (dish.IsInStock) return true;
        }
        return false;
    }

    /// <summary>Whether an ingredient that was just won can be cooked at once.</summary>
    public static bool IsHasFoodToCook(Card card) => GlobalData.Instance.foodList.Exists(dish =>
        dish.foodIngredientList.Exists(part => part.ingredientType == card.ingredientType) && dish.IsInStock);

    // ---- characters and skins

    public static bool IsHasAnyCharacterToUnlock() =>
        GlobalData.Instance.characterDataList.Exists(static character =>
            !PlayerInfo.Instance.IsCollectionComplete(character.type, 0) && CanUnlock(character.type, 0))
        || AllSkins().Any(static skin => !PlayerInfo.Instance.IsThemeUnlockedForCharacter(skin.Character, skin.Index) && CanUnlock(skin.Character, skin.Index));

    static bool CanUnlock(CharacterType character, int skin)
    {
        if (PlayerInfo.Instance.GetUnlockConditionInfo(character, skin) is not { } condition) return false;
        int? held = condition.way switch
        {
            TheWayOfUnlockCharacter.Coin => PlayerInfo.Instance.amountOfCoins,
            Diamond => PlayerInfo.Instance.amountOfKeys,
            Activity_vampire => CollectionItems[2],
            Activity_diver => CollectionItems[1],
            Activity_deer => CollectionItems[0],
            puzzle => GetCharCollectNumnew(character, skin),
            _ => null,
        };
        return held >= condition.num;
    }

    /// <summary>Whether a card that was just won makes a character or skin affordable.</summary>
    public static bool IsHasCharacterToUnlocked(Card card)
    {
        var player = PlayerInfo.Instance;
        return GlobalData.Instance.characterDataList.Exists(row => !player.IsCollectionComplete(row.type, 0) && IsAffordable(row))
            || AllSkins().Any(skin => !player.IsThemeUnlockedForCharacter(skin.Character, skin.Index) && IsAffordable(skin.Row));

        bool IsAffordable(RosterEntry row) => (card.type, row.unlockType) switch
        {
            (CardType.Gem, PriceType.gems) => player.amountOfKeys >= row.priceNum,
            (CardType.Coin, PriceType.coins) => player.amountOfCoins >= row.priceNum,
            (CardType.CharSymbol, PriceType.symbols) =>
                row.neededCharacterSymbolList[0] is var need && need.symbolType == card.characterSymbolType
                && GetSymbolCount(need.symbolType) >= need.needCount,
            _ => false,
        };
    }

    static IEnumerable<(CharacterType Character, int Index, ThemeData Row)> AllSkins() =>
        GlobalData.Instance.characterThemeDataList.SelectMany(static row => row.themeDataList.Select((skin, i) => (row.characterType, i + 1, skin)));

    /// <summary>The first skin with a condition of one way for which something holds.</summary>
    static (CharacterType Character, int Index, UnlockCondition Condition)? FindSkin(TheWayOfUnlockCharacter way,
        Func<CharacterType, int, UnlockCondition, bool> holds)
    {
        foreach (var (character, index, row) in AllSkins())
            foreach (var condition in row.TheUnlockCondition)
                if (condition.way == way && holds(character, index, condition)) return (character, index, condition);
        return null;
    }

    /// <summary>Unlocks one skin that the player's level has reached.</summary>
    public static void CheckPlayerLevelUnlock()
    {
        int level = XGlobal.instance.GetPlayerCurLevel();
        if (FindSkin(PlayerLevel,
            (character, skin, condition) =>
                !PlayerInfo.Instance.IsThemeUnlockedForCharacter(character, skin) && level >= condition.num) is not { } found) return;
        Unlocking.Grant(found.Character, found.Index);
        Unlocking.Celebrate(found.Character, found.Index, "Unlock_Level", found.Condition.num);
    }

    /// <summary>Pays one skin with its puzzle pieces when there are enough.</summary>
    public static void CheckPlayerCollectionUnlock()
    {
        if (FindSkin(puzzle, static (character, skin, condition) =>
            !PlayerInfo.Instance.IsThemeUnlockedForCharacter(character, skin)
                && GetCharCollectNumnew(character, skin) >= condition.num) is not { } found) return;
        UpdateCharCollectNumnew(found.Character, found.Index, -found.Condition.num);
        Unlocking.Grant(found.Character, found.Index);
        Unlocking.Celebrate(found.Character, found.Index, "Unlock_Pieces");
    }

    /// <summary>Gives the one skin that every player gets as a present, unless his cards have brought it already.</summary>
    public static void CheckPlayerVIPUnlock()
    {
        if (FindSkin(vip, static (character, skin, _) => !PlayerInfo.Instance.IsThemeUnlockedForCharacter(character, skin)) is not { } found
            || !Once("GetVIPCharShow")) return;
        Unlocking.Grant(found.Character, found.Index);
        Unlocking.Celebrate(found.Character, found.Index, "Unlock_Lessons");
    }
}
