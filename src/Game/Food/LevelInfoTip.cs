namespace LarderLane;

/// <summary>The road of levels and what each of them brings.</summary>
public sealed partial class LevelInfoTip : Component
{
    public void Show(bool isLevelUp, int previousLevel, int currentLevel, bool unused) { }      // [Later] the road
    public void Hide() => Object.Show(false);
}
