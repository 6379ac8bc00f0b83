namespace LarderLane;

/// <summary>The choice of characters.</summary>
public sealed partial class CharacterScreenManager : Component, ISole<CharacterScreenManager>
{
    public static CharacterScreenManager? Instance => ISole<CharacterScreenManager>.Instance;

    public void SelectCharacter(CharacterType charType, int themeIndex) => UIModelController.Instance?.SelectCharacterForPlay(charType, themeIndex);
}
