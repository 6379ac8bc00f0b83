namespace LarderLane;

/// <summary>The road of levels and what each of them brings.</summary>
public sealed partial class LevelInfoTip : Component
{
    /// <summary>It has opened by itself, because a level was reached.</summary>
    public bool isUnlockNewScrern;

    public void Show(bool isLevelUp, int previousLevel, int currentLevel, bool unused) => isUnlockNewScrern = isLevelUp;      // [Later] the road
    public void Hide() => Object.Show(false);
}
