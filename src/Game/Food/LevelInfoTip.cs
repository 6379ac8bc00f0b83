namespace LarderLane;

/// <summary>The road of levels and what each of them brings.</summary>
public sealed partial class LevelInfoTip : Tip
{
    /// <summary>It has opened by itself, because a level was reached.</summary>
    public bool isUnlockNewScrern;

    public override void Appear(TipContent content)
    {
        Show((bool)content.First!, (int)content.Second!, (int)content.Third!, false);
        content.Action?.Invoke();
    }

    public override void Vanish(SceneObject? button, Action? action)
    {
        Hide();
        action?.Invoke();
    }

    public void Show(bool isLevelUp, int previousLevel, int currentLevel, bool unused) => isUnlockNewScrern = isLevelUp;      // [Later] the road
    public void Hide() => Object.Show(false);
}
