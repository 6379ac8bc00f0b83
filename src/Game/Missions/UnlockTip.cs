namespace LarderLane;

/// <summary>A new level, and what it opens.</summary>
public sealed partial class UnlockTip : Component
{
    public void Show(int level, int character) { }      // [Later] the level's gifts
}
