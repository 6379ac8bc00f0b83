/*
 * Builds a plain sheet whose negated margins stretch it beyond its parent by Widgets.Beside on all
 * four sides.
 */
namespace LarderLane;

static class BgMask
{
    /// <summary>The sheet that fades over everything.</summary>
    [Template("UIPrefab/Popups/BgMask")]
    static SceneObject Make() => Ui.Stretched("BgMask", -Widgets.Beside, -Widgets.Beside, -Widgets.Beside, -Widgets.Beside)
        .With(new Image { Sprite = Backdrops.Plain, KeepsShape = false, FillsWindow = true });
}
