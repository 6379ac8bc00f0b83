namespace LarderLane;

/// <summary>A kind of character shard.</summary>
public sealed class Symbol
{
    public string name = "";
    public SymbolType type;
    public string icon = "";
    public Sprite? headIcon => Icons.Get(icon);
    public Sprite? cardTexture => Icons.Get(icon);
    public string Title = "", Descripe = "";
    public string LanguageKey_Title = "", LanguageKey_Descripe = "";
    public SymbolQuality Qualitytype;

    /// <summary>The player level from which it can be won.</summary>
    public int GetLevel;
}
