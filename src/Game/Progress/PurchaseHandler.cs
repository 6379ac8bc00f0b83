namespace LarderLane;

/// <summary>Buys characters, looks and helmets, and tells whoever asked how it went.</summary>
public sealed class PurchaseHandler
{
    public static PurchaseHandler Instance => field ??= new();

    static PlayerInfo Player => PlayerInfo.Instance;

    // ---- characters and looks

    public void PurchaseCharacter(CharacterType character, int skin, CharacterScreen? screen)
    {
        var row = PlayerInfo.Row(character, skin);
        var shard = row.unlockType == PriceType.symbols ? Player.GetSymbolByCTThemeIdx(character, skin) : SymbolType.None;
        int price = Player.GetCharacterCurTraitSkillLevelInfo(character, skin, 0).upgradeNeedSymbol.needCount;
        Player.curSpend_itemName = nameof(PurchaseCharacter);
        XGlobal.instance.DoBuy(row.unlockType, price, () =>
        {
            if (row.unlockType == PriceType.gems) NexoCloud.Instance.Statistics("GemCost_role", price);
            Give(character, skin);
        }, () =>
        {
            CharacterScreenManager.Instance.CharacterPurchaseFailure();
            if (row.unlockType == PriceType.symbols) TipManager.ShowTip(TipMode.NoSymbolTip, shard);
        }, shard);
    }

    /// <summary>A character or look that has been paid for with real money.</summary>
    public void PurchaseCharacterSuccessful(CharacterType character, int skin, CharacterScreen? screen)
    {
        if (Player.IsThemeUnlockedForCharacter(character, skin)) return;
        Player.curSpend_itemName = nameof(PurchaseCharacter);
        Give(character, skin);
    }

    static void Give(CharacterType character, int skin)
    {
        Unlocking.Grant(character, skin);
        AudioPlayer.Instance?.PlaySound(skin > 0 ? "sfx_ui_character_costume_unlock" : "sfx_ui_character_char_unlock", true);
        CharacterScreenManager.Instance.CharacterPurchaseSuccessful(character, skin);
    }

    // ---- power-ups

    event Action? onUpgradePurchase;

    public void AddOnUpgradePurchase(Action listener) => onUpgradePurchase += listener;
    public void RemoveOnUpgradePurchase(Action listener) => onUpgradePurchase -= listener;

    public void PurchaseUpgrade(PropType prop, BuyButtonIngame button)
    {
        var row = Upgrades.upgrades[prop];
        int price = row.GetPrice(row.numberOfTiers == 0 ? 0 : Player.GetCurrentTier(prop) + 1);
        if (!XGlobal.Affords(PriceType.coins, price, button.PurchaseFailure)) return;
        XGlobal.SpendCoins(price);
        button.PurchaseSuccessful();
        PurchaseUpgradeFree(prop);
    }

    /// <summary>One level more, or one piece.</summary>
    public void PurchaseUpgradeFree(PropType prop)
    {
        switch (prop)
        {
            case PropType.flypack or PropType.supershoes or PropType.coinmagnet or PropType.letters or PropType.doubleMultiplier:
                Player.IncreasePowerupTier(prop);
                break;
            case PropType.helmet or PropType.headstart500 or PropType.headstart2000 or PropType.scorebooster:
                Player.IncreaseUpgradeAmount(prop, 1);
                break;
            case PropType.chest:
                RewardManager.AddRewardToUnlock(CelebrationRewardOrigin.Chest);
                break;
        }
        onUpgradePurchase?.Invoke();
    }

    public void PurchaseCoinsIfNeeded(int amount) => XGlobal.Affords(PriceType.coins, amount, null);
    public void PurchaseKeysIfNeeded(int amount) => XGlobal.Affords(PriceType.gems, amount, null);

    // ---- helmets

    /// <summary>Some more helmets to put on.</summary>
    public void PurchaseHelmet(BuyHelmetButton button)
    {
        if (!XGlobal.Affords(PriceType.coins, button.Price, button.PurchaseFailure)) return;
        XGlobal.SpendCoins(button.Price);
        button.PurchaseSuccessful();
    }

    /// <summary>Another design.</summary>
    public void PurchaseHelmetTheme(Helmets.HelmType helmet, HelmetSelectButton button)
    {
        var row = Helmets.helmData[helmet];
        if (row.unlockType is not (Helmets.UnlockType.coins or Helmets.UnlockType.keys))
        {
            GlobalInit.LogWarning("Cannot buy helmet with unlocktype: " + row.unlockType);
            button.PurchaseHelmetFailure();
            return;
        }
        bool isForCoins = row.unlockType == Helmets.UnlockType.coins;
        if (!XGlobal.Affords(isForCoins ? PriceType.coins : PriceType.gems, row.price, button.PurchaseHelmetFailure)) return;
        if (isForCoins) XGlobal.SpendCoins(row.price);
        else XGlobal.SpendGems(row.price);
        Player.UnlockHelmet(helmet);
        button.PurchaseHelmetSuccess();
    }
}
