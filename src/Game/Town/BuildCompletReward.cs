namespace LarderLane;

public sealed class BuildCompletReward
{
    public CharacterType unlockCharacterType;
    public int unlockCharThemIndex;
    public string unlockCharLanguageKey = "", cardsLanguageKey = "";
    public string icon = "";
    public Sprite? unlockCharSprite => Icons.Get(icon);
    public string cityNameKey = "";
    public SymbolType rewardSymbolType;
    public int rewardSymbolNum;
}
