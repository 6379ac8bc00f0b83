namespace LarderLane;

/// <summary>The choice of characters.</summary>
public sealed partial class CharacterScreenManager : Component
{
    static readonly Scoped<CharacterScreenManager?> instance = new();
    public static CharacterScreenManager? Instance => instance.Value;

    public void SelectCharacter(CharacterType charType, int themeIndex)
    {
        PlayerInfo.Instance.currentCharacter = (int)charType;
        PlayerInfo.Instance.currentThemeIndex = themeIndex;
        CharacterRendering.Instance?.characterModel.ChangeCharacterOfPlayByPlayerInfo();
    }

    protected override void Awake() => instance.Value = this;
}
