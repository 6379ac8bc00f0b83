/*
 * Builds an age picker from a snapping list and two arrow buttons that call AgeScrollView. A
 * year's height and size both come from one clip, so the place along that clip decides how the
 * cell looks. The list gets one cell as its Cell, with animator, text and AgeItem on the same
 * object.
 */
using static LarderLane.Widgets;

namespace LarderLane;

static class AgeWheel
{
    /// <summary>The years pass a window, largest in its middle, with an arrow above and below. An age gate that wants one holds it.</summary>
    [Template("UIPrefab/AgeWheel")]
    static SceneObject Make()
    {
        const float width = 240, height = 260;
        var year = new AgeItem
        {
            yearTxt = new Text { Style = Lettering.Big },
            itemAnim = new StateAnimator
            {
                RealTime = true,
                States = [new(AgeScrollView.scrollTriggerHash,
                    new Clip(AgeScrollView.scrollTriggerHash, 1).Move("", (0, new(0, height / 2, 0)), (1, new(0, -height / 2, 0)))
                        .Scale("", (0, 0.4f), (0.5f, 1), (1, 0.4f)))],
            },
        };
        // The clip above falls from y 130 to -130 over a length of 1, so 0.25 of it is 65 units,
        // just more than a cell's height of 60.
        var wheel = new AgeScrollView
        {
            scrollPosController = new SnapList { Interval = 0.25f, Cell = Ui.Box("Year", 0, 0, width, 60).With(year.itemAnim, year.yearTxt, year) },
        };
        SceneObject up = RoundButton("YearUp", 0, height / 2 + 40, 64, Tones.Sky, Icons.Get("arrow"), wheel.OnUpAgeBtn),
            down = RoundButton("YearDown", 0, -height / 2 - 40, 64, Tones.Sky, Icons.Get("arrow"), wheel.OnDownAgeBtn);
        down.Find("Icon")!.LocalAngles = new(0, 0, 180);
        return Ui.Box("AgeWheel", 0, 0, width, height + 150).With(wheel).Holding(
            Ui.Box("Years", 0, 0, width, height)
                .With(new Image { Sprite = Skins.Counter }, new ClipMask { Softness = 14 }, wheel.scrollPosController), up, down);
    }
}
