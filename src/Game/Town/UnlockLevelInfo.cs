namespace LarderLane;

/// <summary>The player level that opens a city.</summary>
public sealed class UnlockLevelInfo
{
    public int unlockcharlevel;
    public string icon = "";
    public Sprite? unlockshowSprite => Icons.Get(icon);
}
