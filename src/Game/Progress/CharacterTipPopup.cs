namespace LarderLane;

/// <summary>Celebrates a character or skin that has just been unlocked.</summary>
public sealed class CharacterTipPopup
{
    public static CharacterTipPopup? instance => null;          // [Later] the popup itself

    public void ShowUnlockCharacter(CharacterType character, int skin) { }
}
