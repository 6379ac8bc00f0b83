namespace LarderLane;

// The list of all cards below the stage, and what a card opens.
public sealed partial class CharacterScreen
{
    public List<CharacterSymbolData> characterSymbolDatas = [];
    public CharacterSymbolData? selectCharacterSymbolData;
    public LoopList roster = null!;

    public void getAllCharacterSymbolData()
    {
        characterSymbolDatas.Clear();
        foreach (var who in Characters.characterOrder)
            for (int skin = 0; skin <= (CharacterThemes.TryGetCustomThemesForChar(who)?.Count ?? 0); skin++)
                characterSymbolDatas.Add(new()
                {
                    characterType = who, characterThemIndex = skin,
                    symbolType = Hero.Of(who).Outfits.ElementAtOrDefault(skin)?.Shard ?? SymbolType.None
                });
    }

    /// <summary>The one on the stage is in sight.</summary>
    void ShowRoster()
    {
        if (characterSymbolDatas.Count == 0) return;
        roster.Count = characterSymbolDatas.Count;
        if (roster.CellOf(PlaceOfShown) is not { } card)
        {
            roster.Refill(Math.Max(0, PlaceOfShown - 2));
            return;
        }
        roster.Refresh();
        roster.Reveal((RectTransform)card.Transform);
    }

    int PlaceOfShown => characterSymbolDatas.FindIndex(
        row => row.characterType == CurrentCharacterType && row.characterThemIndex == CurrentThemeIndex);

    /// <summary>Brings him onto the stage and opens his card.</summary>
    public void OnClickCharacterCard(CharacterSymbolData data, bool isUnlock)
    {
        const float seconds = 0.01f;
        OnClickSymbolOpenToCharacter(data);
        InitCharacter(data.characterType, data.characterThemIndex);
        DelayInvoke.delayDo(() =>
        {
            if (UIScreenController.Instance is not { } screens || screens.TopScreenName == nameof(UITypeName.ShopPopup)) return;
            screens.PushPopup(nameof(UITypeName.CharacterBufferPopup));
            if (CharacterUpgradeCardInfo.instance is not { } card) return;
            card.Object.Active = true;
            card.ShowCardCharacterInfo(data, isUnlock);
            card.Tip_2_Panel.Active = isUnlock;
            GlobalInit.Instance.GameAwakeTrackEvent();
        }, seconds, true);
    }

    public void OnClickSymbolOpenToCharacter(CharacterSymbolData data)
    {
        selectCharacterSymbolData = data;
        _characterScreenManager.Show(data.characterType, data.characterThemIndex);
    }

    public void OnClickSymbolUpgradeToCharacter(CharacterSymbolData data) => OnClickSymbolOpenToCharacter(data);

    /// <summary>From one character to another, who comes in what he wore last.</summary>
    public void OnChangeCharacter(int place)
    {
        if (UIModelController.Instance is not { } models || models.IsInTurning() || place == (int)CurrentCharacterType) return;
        var who = Characters.characterOrder[place];
        InitCharacter(who, PlayerInfo.Instance.GetIndexForLastSelectedTheme(who));
    }
}
