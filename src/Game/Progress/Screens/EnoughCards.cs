namespace LarderLane;

/// <summary>
/// Somebody's card beside what he costs, seen while there are enough of them to unlock him for a few coins. It leads to where that is done.
/// </summary>
public sealed class EnoughCards : Component
{
    public CharacterCardItem Card = null!;

    public void Show(CharacterType who, int skin)
    {
        Object.Active = PlayerInfo.Instance.HasCardsFor(who, skin);
        if (!Object.Active) return;
        Card.curCardSymbolData = new() { characterType = who, characterThemIndex = skin, symbolType = PlayerInfo.Instance.GetSymbolByCTThemeIdx(who, skin) };
        Card.InitCardItemInfo();
        Card.shownTip.Active = Card.levelBadge.Active = false;
        Card.head.Color = Color.White;
    }

    /// <summary>Away from wherever he is sold, to the one on the stage.</summary>
    public void Open()
    {
        UIScreenController.Instance?.CloseAllPopups();
        if (CharacterScreen.instance is not { isActive: true }) MainButtomButtonCtrl.instance?.OnClickButtonByIndexNow(MainButtomButtonCtrl.Characters);
        if (CharacterScreen.instance is { isActive: true } stage) stage.OnClickCharacterCard(Card.curCardSymbolData, false);
    }
}
