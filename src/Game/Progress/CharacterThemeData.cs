namespace LarderLane;

/// <summary>The extra skins of one character; skin 1 comes first.</summary>
public sealed class CharacterThemeData
{
    public CharacterType characterType = CharacterType.None;
    public List<ThemeData> themeDataList = [];
}
