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

    // ---- helmets

    /// <summary>Some more helmets to put on.</summary>
    public void PurchaseHelmet(BuyHelmetButton button)
    {
        int price = button.Price;
        if (Player.amountOfCoins < price)
        {
            button.PurchaseFailure();
            XGlobal.ShowNotEnough(PriceType.coins, price - Player.amountOfCoins);
            return;
        }
        Player.amountOfCoins -= price;
        button.PurchaseSuccessful();
    }

    /// <summary>Another design.</summary>
    public void PurchaseHelmetTheme(Helmets.HelmType helmet, HelmetSelectButton button)
    {
        var row = Helmets.helmData[helmet];
        var money = row.unlockType switch
        {
            Helmets.UnlockType.coins => PriceType.coins,
            Helmets.UnlockType.keys => PriceType.gems,
            _ => PriceType.free,
        };
        if (money == PriceType.free) GlobalInit.LogWarning("Cannot buy helmet with unlocktype: " + row.unlockType);
        int held = money == PriceType.coins ? Player.amountOfCoins : Player.amountOfKeys;
        if (money == PriceType.free || held < row.price)
        {
            button.PurchaseHelmetFailure();
            if (money != PriceType.free) XGlobal.ShowNotEnough(money, row.price - held);
            return;
        }
        if (money == PriceType.coins) Player.amountOfCoins -= row.price;
        else Player.amountOfKeys -= row.price;
        Player.UnlockHelmet(helmet);
        button.PurchaseHelmetSuccess();
    }
}
