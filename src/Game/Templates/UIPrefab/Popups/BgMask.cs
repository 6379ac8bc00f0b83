namespace LarderLane;

static partial class Templates
{
    /// <summary>The sheet that fades over everything.</summary>
    [Template("UIPrefab/Popups/BgMask")]
    static SceneObject MakeBgMask() => Engine.Ui.Stretched("BgMask").With(new Image { Sprite = Backdrops.Plain, KeepsShape = false });
}
