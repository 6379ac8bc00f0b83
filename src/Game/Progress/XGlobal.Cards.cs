/*
 * Draws cards by weight, books them and turns them into goods. OpenCardBag, OpenSymbolBoxBag and
 * OpenSymbolCard first narrow down the candidates and then leave the choice to PickByWeight, which
 * gives null when no weight is left. Drawing books nothing: a drawn card reaches the player's
 * stock through ReceiveCardReward. Bought packs go another way, as OnFinish converts them with
 * ToGoods for the reward tip and has held bags opened afterwards.
 */
namespace LarderLane;

/// <summary>Drawing cards from bags and boxes.</summary>
public sealed partial class XGlobal
{
    /// <summary>
    /// Takes the place of the listed weight whenever an entry is replaced, so a replacement may be
    /// more or less likely than what it stands for.
    /// </summary>
    const int ReplacementWeight = 10;

    /// <summary>One of the candidates by weight; none when nothing has any.</summary>
    public static T? PickByWeight<T>(IReadOnlyList<T> candidates, Func<T, int> weight) where T : class
    {
        int sum = 0;
        foreach (var candidate in candidates) sum += weight(candidate);
        // Weights 2, 0 and 3 give a roll from 0 to 4. A roll of 1 falls to -1 at the first
        // candidate; a roll of 3 goes to 1, stays 1 and falls to -2 at the third. A weight of 0 is
        // never drawn.
        int roll = Rng.Range(0, sum);
        foreach (var candidate in candidates)
            if ((roll -= weight(candidate)) < 0) return candidate;
        // Reached when the list is empty or its weights are all zero.
        return null;
    }

    /// <summary>Draws a card. One of ten bags that are opened at once is sure to hold one of the good ones.</summary>
    public Card? OpenCardBag(CardBagType type, bool isPromised)
    {
        if (GlobalData.Instance.GetCardBag(type) is not { } bag) return null;
        // Only CardBag1 leaves out ingredients that are still locked; other bags draw from their
        // full list.
        var cards = bag.cardList.FindAll(card =>
            type != CardBagType.CardBag1 || card.type != CardType.Ingredient || GlobalData.Instance.CheckIngredientIsUnlock(card.ingredientType));
        // A promised draw ignores the weights, and each good card is equally likely. If the bag
        // has none, the normal draw follows.
        if (isPromised && cards.FindAll(static card => card.canTenHit) is { Count: > 0 } good) return good[Rng.Range(0, good.Count)];
        return PickByWeight(cards, static card => card.percentNum);
    }

    public void ReceiveCardReward(Card? card)
    {
        // A null card, or a type without a case here, books nothing, yet the game data is still
        // sent.
        switch (card?.type)
        {
            case CardType.Gem: PlayerInfo.Instance.amountOfKeys += card.rewardNum; break;
            case CardType.Coin: PlayerInfo.Instance.amountOfCoins += card.rewardNum; break;
            case CardType.Ingredient: LocalDB.UpdateIngredientCount(card.ingredientType, card.rewardNum); break;
            case CardType.CharSymbol: PlayerInfo.Instance.CollectSymbol(card.characterSymbolType, card.rewardNum); break;
        }
        GameCloudDataManager.Instance.SendLocalGameData(false);
    }

    /// <summary>Draws from one open step of a shard box. What the player cannot use any more becomes gems.</summary>
    public BoxBag? OpenSymbolBoxBag(CardBagType type, int openIndex)
    {
        var steps = BoxBags.boxBagDict[type].bagDatas;
        int level = GetPlayerCurLevel();
        // An index past the last step falls back to the first: with three steps, index 5 opens
        // step 0. The level is checked on the listed entry, before Replace swaps it.
        var entries = steps[openIndex < steps.Length ? openIndex : 0].bags.Where(entry => entry.getLevel <= level).Select(Replace).ToArray();
        return PickByWeight(entries, static entry => entry.percentNum);

        // Gives back a new entry and leaves the listed one untouched, since boxBagDict is shared
        // by later draws. A B_dianwan shard, for example, becomes 5 to 10 gems once Bexel has skin
        // 1.
        static BoxBag Replace(BoxBag entry) => entry switch
        {
            { characterSymbolType: SymbolType.B_dianwan } when PlayerInfo.Instance.IsThemeUnlockedForCharacter(CharacterType.Bexel, 1) =>
                Of(CardType.Gem, 5, 10),
            { characterSymbolType: SymbolType.Q_jianke } when PlayerInfo.Instance.IsThemeUnlockedForCharacter(CharacterType.Quillo, 5) =>
                Of(CardType.Gem, 5, 10),
            { cardType: CardType.HeadMultiple } when !Opens.Everything => Of(CardType.HeadSprint, 2, 2),
            _ => entry,
        };

        static BoxBag Of(CardType type, int least, int most) =>
            new() { cardType = type, percentNum = ReplacementWeight, getMin = least, getMax = most };
    }

    /// <summary>
    /// A bag opened by level checks both the card's level and its index, one opened by index only
    /// the index, and a bag with neither flag lets every card take part. The type has to have a
    /// bag.
    /// </summary>
    public Card? OpenSymbolCard(CardBagType type, int openIndex)
    {
        var bag = GlobalData.Instance.GetCardBag(type)!;
        int level = GetPlayerCurLevel();
        return PickByWeight(bag.cardList.FindAll(card =>
            (!bag.openByLevel || card.getLevel <= level) && (!(bag.openByLevel || bag.openByIndex) || card.openCardIndex == openIndex)),
                static card => card.percentNum);
    }

    /// <summary>Shows the contents of a pack that was paid for; the reward popup hands them out.</summary>
    public void OnFinish(List<Card> cards, int billingId)
    {
        if (IsInSuperSaleFromCloseShop) LocalDB.SetPayedSuperSaleToday();
        bool holdsBags = cards.Exists(static card => card.type == CardType.CardBag);
        // The follow-up is handed over only when a bag is among the cards.
        TipManager.ShowTip(TipMode.ClaimReward, cards.ConvertAll(ToGoods), GoodsRewardPos.None, false, holdsBags ? OpenBoughtBags : null);
    }

    /// <summary>As soon as the icons of the reward have flown.</summary>
    static void OpenBoughtBags() => DelayInvoke.delayDo(static () => AfterRun.Do(static () => Game.OpenHeldBags()), 1, true);

    /// <summary>
    /// Finds the goods id through the name of the enumeration member, so the names have to match.
    /// Types that are not listed give empty goods.
    /// </summary>
    public static GoodsData ToGoods(Card card) => card.type switch
    {
        CardType.Gem => new(GoodsType.Money, GoodsId.Gem, card.rewardNum),
        CardType.Coin => new(GoodsType.Money, GoodsId.Coin, card.rewardNum),
        CardType.Ingredient => new(GoodsType.Ingredient, GetGoodsIdByName(card.ingredientType.ToString()), card.rewardNum),
        CardType.CharSymbol => new(GoodsType.Symbol, GetGoodsIdByName(card.characterSymbolType.ToString()), card.rewardNum),
        CardType.CardBag => new(GoodsType.CardBag, GetGoodsIdByName(card.cardbagtype.ToString()), card.rewardNum),
        CardType.BuildIngredient => new(GoodsType.BuildIngredient, GoodsId.BuildIngredient, card.rewardNum),
        CardType.HeadSprint => new(GoodsType.HeadSprint, GoodsId.HeadSprint, card.rewardNum),
        CardType.HeadMultiple => new(GoodsType.HeadMultiple, GoodsId.HeadMultiple, card.rewardNum),
        CardType.HeadCoinToBag => new(GoodsType.HeadCointoBag, GoodsId.HeadCointoBag, card.rewardNum),
        _ => new(),
    };
}
