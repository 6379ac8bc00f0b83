/*
 * Charges shards, coins and gems for purchases and upgrades, and raises the level of what was
 * bought. A purchase checks the balance and takes the price, then Bought runs the callback,
 * refreshes the numbers and sends the game data to the cloud. When coins or gems fall short,
 * Affords opens the popup through ShowNotEnough, which notes the currency in the shared field
 * missing. BuyUpgrade finds the price list and hands it to DoBuyUpgrade, which checks the whole
 * list before it takes anything.
 */
namespace LarderLane;

/// <summary>Spending. Whoever cannot pay is led to the popup that sells what is missing.</summary>
public sealed partial class XGlobal
{
    /// <summary>What ran out, for the popups and the shop; never more than one.</summary>
    static PriceType? missing;

    /// <summary>
    /// Null clears the note. Naming a currency also resets isMainScreenPushShop when a game exists;
    /// the property setters go through Mark and leave that flag alone.
    /// </summary>
    public static void SetMissing(PriceType? currency)
    {
        missing = currency;
        if (currency != null && Game.Instance is { } game) game.isMainScreenPushShop = false;
    }

    public static bool gemNotEnough { get => missing == PriceType.gems; set => Mark(PriceType.gems, value); }
    public static bool coinNotEnough { get => missing == PriceType.coins; set => Mark(PriceType.coins, value); }
    public static bool symbolNotEnough { get => missing == PriceType.symbols; set => Mark(PriceType.symbols, value); }
    public static bool buildNotEnough { get => missing == PriceType.buildIngredient; set => Mark(PriceType.buildIngredient, value); }

    // shards and ingredients are both in bags
    public static bool ingredientNotEnough { get => symbolNotEnough; set => symbolNotEnough = value; }
    public static bool NotEnoughSymbolToShop => symbolNotEnough;

    /// <summary>
    /// True replaces whatever was noted; false clears the note if it names this currency. With gems
    /// noted, coinNotEnough = false changes nothing, while coinNotEnough = true makes gemNotEnough
    /// read false.
    /// </summary>
    static void Mark(PriceType currency, bool isMissing) => missing = isMissing ? currency : missing == currency ? null : missing;

    /// <summary>Charges a price and says how it went. Real money answers later, over the message bus.</summary>
    public void DoBuy(PriceType type, int amount, Action? success, Action? failure, SymbolType shard = SymbolType.None)
    {
        switch (type)
        {
            case PriceType.free:
                break;
            case PriceType.symbols:
                // Too few shards end in failure alone; for coins and gems Affords opens a popup as
                // well.
                if (LocalDB.GetSymbolCount(shard) < amount) { failure?.Invoke(); return; }
                LocalDB.UpdateSymbolCount(shard, -amount);
                break;
            case PriceType.coins:
                if (!Affords(type, amount, failure)) return;
                SpendCoins(amount);
                break;
            case PriceType.gems:
                if (!Affords(type, amount, failure)) return;
                SpendGems(amount);
                break;
            case PriceType.money:
                DoBilling(amount, false);
                // The outcome of the billing is not known yet, so nothing is granted here: failure
                // runs at once, and success is not called from this method.
                failure?.Invoke();
                return;
            default:
                failure?.Invoke();
                return;
        }
        Bought(success);
    }

    /// <summary>Asks whether a price could be paid. Only shards are really taken.</summary>
    public void IfHaveMoneyToSpend(PriceType type, int amount, Action? success, Action? failure, SymbolType shard = SymbolType.None)
    {
        // Coins and gems are compared but not deducted, so charging them stays with the caller.
        // Real money and unlisted kinds count as not enough, and a shortage opens no popup.
        bool isEnough = type switch
        {
            PriceType.free => true,
            PriceType.symbols => LocalDB.GetSymbolCount(shard) >= amount,
            PriceType.coins => PlayerInfo.Instance.amountOfCoins >= amount,
            PriceType.gems => PlayerInfo.Instance.amountOfKeys >= amount,
            _ => false,
        };
        if (!isEnough) { failure?.Invoke(); return; }
        if (type == PriceType.symbols) LocalDB.UpdateSymbolCount(shard, -amount);
        success?.Invoke();
        MsgFacade.sendMsg(MsgType.UpdateNums);
    }

    static void Bought(Action? success)
    {
        // The callback runs first, so that what it grants is in place when the numbers are
        // refreshed and the data is sent.
        success?.Invoke();
        MsgFacade.sendMsg(MsgType.UpdateNums);
        GameCloudDataManager.Instance.SendLocalGameData(false);
    }

    /// <summary>Takes what something costs; the missions count all that is spent.</summary>
    public static void SpendCoins(int amount)
    {
        PlayerInfo.Instance.amountOfCoins -= amount;
        ReportCoins(amount);
    }

    /// <summary>
    /// Feeds the general and the daily mission without touching the balance; SpendCoins makes the
    /// deduction itself.
    /// </summary>
    static void ReportCoins(int amount, int taskToIgnore = -1)
    {
        TasksManager.Instance.PlayerDidThis(MissionType.SpendCoin, amount, taskToIgnore);
        TasksManager.Instance.PlayerDidThis(MissionType.DailySpendCoin, amount, taskToIgnore);
    }

    public static void SpendGems(int amount)
    {
        PlayerInfo.Instance.amountOfKeys -= amount;
        TasksManager.Instance.PlayerDidThis(MissionType.SpendKeys, amount);
    }

    /// <summary>Takes coins or gems for unlocking or training a character; without enough the popup opens that sells the rest.</summary>
    public static bool PayForCharacter(PriceType money, int amount)
    {
        // Pass coins or gems, nothing else: Affords takes any kind but coins for gems, while the
        // payment below takes any kind but gems for coins.
        if (!Affords(money, amount, null)) return false;
        string name = money == PriceType.gems ? "GemCost_Upgrade" : "CoinCost_Upgrade";
        NexoCloud.Instance.Report(name, amount);
        if (money == PriceType.gems) SpendGems(amount);
        else SpendCoins(amount);
        MsgFacade.sendMsg(MsgType.UpdateNums);
        return true;
    }

    /// <summary>Whether there are enough coins or gems; if not, the popup that sells the rest opens.</summary>
    public static bool Affords(PriceType type, int amount, Action? failure = null)
    {
        // Gems are held as amountOfKeys. Holding exactly the price is enough; with 300 coins and a
        // price of 500 the popup is told 200, and failure runs after that.
        int held = type == PriceType.coins ? PlayerInfo.Instance.amountOfCoins : PlayerInfo.Instance.amountOfKeys;
        if (held >= amount) return true;
        ShowNotEnough(type, amount - held);
        failure?.Invoke();
        return false;
    }

    /// <summary>Opens the popup that sells what is missing, and tells the shop which shelf to show.</summary>
    public static void ShowNotEnough(PriceType type, int missing)
    {
        // The parameter hides the field of the same name, so the currency is noted through
        // SetMissing. The popup is pushed before SetInfo because the amount goes to its instance;
        // without one the amount is dropped.
        SetMissing(type);
        UIScreenController.Instance?.PushPopup(nameof(UITypeName.NotEnoughCoinKeyPopup));
        NotEnoughMoneyPopUp.instance?.SetInfo(missing);
        if (type is PriceType.coins or PriceType.gems)
            MsgFacade.sendMsg(MsgType.Inshopbyself, type == PriceType.coins ? InShopType.AutoInCoin : InShopType.AutoInGem);
    }

    // ---- upgrades

    /// <summary>Pays a list of prices, all or nothing.</summary>
    public void DoBuyUpgrade(IReadOnlyList<PriceInfo> prices, Action? success, Action? failure, SymbolType shard)
    {
        // A kind is handled once, however many prices use it: coin prices of 100 and 50 become one
        // payment of 150. Kinds outside these four are left out, and if none remains the purchase
        // ends in failure.
        PriceType[] kinds = [.. prices.Select(price => price.priceType).Distinct()
            .Where(kind => kind is PriceType.free or PriceType.symbols or PriceType.coins or PriceType.gems)];
        int coins = Sum(PriceType.coins), gems = Sum(PriceType.gems), shards = Sum(PriceType.symbols);
        // whoever learns to buy gets it for whatever he has
        if (TutorialStep.Purchase.IsNow) coins = Math.Min(coins, PlayerInfo.Instance.amountOfCoins);
        // This pass checks and the next one takes. In a single pass, coins could already be gone
        // when the shards turn out to be too few.
        foreach (var kind in kinds)
        {
            if (kind == PriceType.symbols && LocalDB.GetSymbolCount(shard) < shards)
            {
                SetMissing(kind);
                UIScreenController.Instance?.PushPopup(nameof(UITypeName.ShopPopup));
                failure?.Invoke();
                return;
            }
            if (kind is PriceType.coins or PriceType.gems && !Affords(kind, kind == PriceType.coins ? coins : gems, failure)) return;
        }
        // A free price has no case because there is nothing to take, but it still counts in kinds,
        // so a free upgrade reaches success.
        foreach (var kind in kinds)
            switch (kind)
            {
                case PriceType.gems:
                    SpendGems(gems);
                    NexoCloud.Instance.Statistics("GemCost_props", gems);
                    break;
                case PriceType.coins:
                    SpendCoins(coins);
                    NexoCloud.Instance.Statistics("CoinCost_props", coins);
                    break;
                case PriceType.symbols:
                    LocalDB.UpdateSymbolCount(shard, -shards);
                    break;
            }
        if (kinds.Length > 0) Bought(success);
        else failure?.Invoke();

        int Sum(PriceType kind) => prices.Where(price => price.priceType == kind).Sum(price => price.priceNum);
    }

    /// <summary>Raises the level of a power-up of one character or skin; the price follows from how well he is trained.</summary>
    public void BuyUpgrade(CharacterType character, int skin, PropType prop, Action? success, Action? failure)
    {
        // The trait level, counted from one, picks the price row: level 3 reads row 2. Trait level
        // 0 gives row -1 and is refused, as are a row past the table and a power-up already at its
        // highest level.
        int level = LocalDB.GetCharacterPropLevel(character, skin, prop), row = PlayerInfo.TraitLevel[character, skin] - 1;
        if (row < 0 || row >= GlobalData.Instance.newUpgradeCharPrices.Count || level >= XReadOnly.CHARACTER_PROP_MAX_LEVEL)
        {
            GlobalInit.LogError(prop + " Upgrade data is NULL");
            failure?.Invoke();
            return;
        }
        var prices = GlobalData.Instance.GetNewUpgradePriceInfo(row);
        // The first entry alone serves for the mission counts; DoBuyUpgrade charges the whole
        // list.
        int price = prices.Length > 0 ? prices[0].priceNum : 0;
        // The shards are those of the character's first outfit, whichever skin is upgraded.
        var shard = character == CharacterType.None ? SymbolType.None : Hero.Of(character).Outfits[0].Shard;
        switch (prop)
        {
            case PropType.helmet or PropType.headstart500 or PropType.headstart2000 or PropType.scorebooster:
                DoBuyUpgrade(prices, () =>
                {
                    BuyUpgradeFree(character, skin, prop);
                    success?.Invoke();
                }, failure, shard);
                break;
            case PropType.chest:
                RewardManager.AddRewardToUnlock(CelebrationRewardOrigin.Chest);
                ReportCoins(price);
                TasksManager.Instance.PlayerDidThis(MissionType.BuyMysterybox);
                break;
            case PropType.skiptask1 or PropType.skiptask2 or PropType.skiptask3:
                ReportCoins(price, taskToIgnore: 0);
                break;
            // The letters stand for no attribute, so the conversion gives None for them and they
            // need a label of their own.
            case PropType.letters:
            case var _ when ConvertPropTypeToAttributeType(prop) != AttributeType.None:
                PlayerInfo.Instance.curSpend_itemName = prop.ToString();
                DoBuyUpgrade(prices, () =>
                {
                    LocalDB.UpdateCharacterPropLevel(character, skin, prop, level + 1);
                    TasksManager.Instance.PlayerDidThis(MissionType.UpgradePropCoin, price);
                    success?.Invoke();
                }, failure, shard);
                break;
        }
    }

    /// <summary>
    /// Takes no payment and checks no highest level; BuyUpgrade sees to both before it calls this.
    /// </summary>
    public void BuyUpgradeFree(CharacterType character, int skin, PropType prop)
    {
        MissionType report = prop switch
        {
            PropType.flypack or PropType.supershoes or PropType.coinmagnet or PropType.letters or PropType.doubleMultiplier =>
                MissionType.HaveUpgrades,
            PropType.headstart2000 => MissionType.HaveHeadStartLarge,
            PropType.chest => MissionType.BuyMysterybox,
            _ => MissionType.None,
        };
        // None covers two cases: helmet, headstart500 and scorebooster gain a level without a
        // mission, and other unlisted props are ignored. A chest counts for its mission but gains
        // no level.
        if (report == MissionType.None && prop is not (PropType.helmet or PropType.headstart500 or PropType.scorebooster)) return;
        if (prop != PropType.chest) LocalDB.UpdateCharacterPropLevel(character, skin, prop, LocalDB.GetCharacterPropLevel(character, skin, prop) + 1);
        if (report != MissionType.None) TasksManager.Instance.PlayerDidThis(report);
    }

    /// <summary>What raises each attribute, in the order of <see cref="AttributeType"/>.</summary>
    static readonly PropType[] propOfAttribute =
    [
        PropType.flypack, PropType.coinmagnet, PropType.supershoes, PropType.doubleMultiplier, PropType.doubleCoins, PropType.addExp,
        PropType.addCoins, PropType.addScore,
    ];

    /// <summary>
    /// The place in propOfAttribute is the attribute's number: coinmagnet stands at 1 and gives
    /// (AttributeType)1. A new attribute must enter the enum and the table at the same place.
    /// </summary>
    public static AttributeType ConvertPropTypeToAttributeType(PropType prop) =>
        Array.IndexOf(propOfAttribute, prop) is >= 0 and var attribute ? (AttributeType)attribute : AttributeType.None;

    /// <summary>
    /// None has to come after the real attributes, since whatever lies below it is used as an index
    /// into the table.
    /// </summary>
    public static PropType ConvertAttributeTypeToPropType(AttributeType attribute) =>
        attribute < AttributeType.None ? propOfAttribute[(int)attribute] : PropType.none;
}
