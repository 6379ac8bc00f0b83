namespace LarderLane;

/// <summary>The choice of characters.</summary>
public sealed partial class CharacterScreenManager : Component, ISole<CharacterScreenManager>
{
    public static CharacterScreenManager? Instance => ISole<CharacterScreenManager>.Instance;

    public void SelectCharacter(CharacterType charType, int themeIndex)
    {
        PlayerInfo.Instance.currentCharacter = (int)charType;
        PlayerInfo.Instance.currentThemeIndex = themeIndex;
        CharacterRendering.Instance?.characterModel.ChangeCharacterOfPlayByPlayerInfo();
    }
}
