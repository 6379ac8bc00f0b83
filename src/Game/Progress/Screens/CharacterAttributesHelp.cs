namespace LarderLane;

/// <summary>All power-ups of whoever is on the stage, and their upgrading.</summary>
public sealed class CharacterAttributesHelp : Component
{
    public SceneObject? upgradeMaskBtn;
    public CharacterAttributeCell[] attributeCells = [];
    public CharacterScreen? curScreen;

    static CharacterScreenManager Shown => CharacterScreenManager.Instance;

    /// <summary>What a character or one of his skins can level; none, and a line in the log, when the tables don't know him.</summary>
    public static CharacterAttribute[]? AttributesOf(CharacterType who, int skin)
    {
        if (skin == 0 && Characters.characterData.TryGetValue(who, out var model)) return model.attributes;
        if (skin > 0 && CharacterThemes.GetThemeForCharacter(who, skin) is { } theme) return theme.attributes;
        GlobalInit.LogError(who + (skin == 0 ? " data is NULL" : " Theme is NULL"));
        return null;
    }

    public void UpdateState()
    {
        foreach (var cell in attributeCells) cell.UpdateState();
        var (who, skin) = (Shown.CurrentShowCharacter, Shown.CurrentShowThemeIdx);
        var behind = (AttributesOf(who, skin) ?? [])
            .Select(each => (each.type, Left: each.max - LocalDB.GetCharacterPropLevel(who, skin, XGlobal.ConvertAttributeTypeToPropType(each.type))))
            .DefaultIfEmpty().MaxBy(static each => each.Left);
        var next = behind.Left > 0 ? behind.type : AttributeType.None;
        foreach (var cell in attributeCells) cell.NextUpgradeShowInfo(next);
        upgradeMaskBtn?.SetActive(!PlayerInfo.Instance.IsThemeUnlockedForCharacter(who, skin));
    }

    public void OnUpgrade(CharacterAttributeCell? cell)
    {
        if (cell == null) return;
        XGlobal.instance.BuyUpgrade(Shown.CurrentShowCharacter, Shown.CurrentShowThemeIdx, XGlobal.ConvertAttributeTypeToPropType(cell.type), () =>
        {
            cell.UpdateState();
            XAudioPlayer.Instance.stopSound("sfx_ui_character_prop_levelmax");
            XAudioPlayer.Instance.playSound(cell.Level == cell.Highest ? "sfx_ui_character_prop_levelmax" : "sfx_ui_character_prop_levelup");
        }, null);
    }
}
