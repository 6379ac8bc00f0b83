namespace LarderLane;

static class BgMask
{
    /// <summary>The sheet that fades over everything.</summary>
    [Template("UIPrefab/Popups/BgMask")]
    static SceneObject Make() => Ui.Stretched("BgMask").With(new Image { Sprite = Backdrops.Plain, KeepsShape = false });
}
