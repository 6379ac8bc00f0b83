/*
 * Builds the bag popup, whose two tabbed, scrolling pages hold ingredient cells and card cells.
 * Make creates the popup object first, because the cells, the tab callback and the detail bubble
 * all hang on it, and then assembles the frame. The local Page function turns an item count into a
 * grid of hidden cells and hands back the Bag that lists them; no cell gets its item here.
 */
using static LarderLane.Widgets;

namespace LarderLane;

static class BagPopup
{
    [Template("UIPrefab/Popups/BagPopup")]
    static SceneObject Make()
    {
        const float width = 664, height = 720, page = 596, inside = 432, pageY = -78;
        var popup = new BagDinnerPopup();
        popup.BagitemInfo = Hidden(Ui.Box("BagitemInfo", 0, 0, 0, 0).Holding(
            Picture("Point", 0, 14, 34, 34, Skins.Soft, "2B2440"),
            Ui.Box("bg", 0, 74, 360, 142).With(new Image { Sprite = Skins.Plate, TakesTaps = false }, new Appears { Seconds = 0.18f }).Holding(
                Label("Title", 0, 38, 320, 42, Lettering.Count), Label("Text", 0, -18, 320, 72, Lettering.Body with { Color = Color.White }))));
        // The turned square reaches about 24 units from its centre at 14, so its lower corner
        // shows below the plate, which ends at 3.
        popup.BagitemInfo.Find("Point")!.LocalAngles = new(0, 0, 45);
        return Popup(popup, width, height, "Dinner_Bag",
            Tabs("Pages", 0, 212, page, 78, popup.OnToggleTap_ingredientBag, "Book_Ingredients", "Bag_Cards"),
            Picture("Lining", 0, pageY, page + 12, inside + 12, Skins.Wells[Tones.Yellow]),
            Page("Ingredients", 3, GlobalData.Instance.ingredientList.Count, out popup.ingredientBag),
            Page("Cards", 4, GlobalData.Instance.symbolList.Count, out popup.symbolBag),
            FreeVideo.Make("FoodVideo", 0, -height / 2 - 66, 300, 104, RewardVideoType.Ingredient, "basket"), popup.BagitemInfo);

        SceneObject Page(string name, int columns, int cells, out Bag bag)
        {
            const float gap = 12;
            // Gaps also stand at both edges, hence columns + 1: four columns give (596 - 60) / 4 =
            // 134.
            float size = (page - gap * (columns + 1)) / columns, high = size * 1.06f;
            // Rounds up to whole rows: 10 cells in 3 columns give 12 / 3 = 4 rows. Zero cells give
            // no rows and a grid one gap high.
            int rows = (cells + columns - 1) / columns;
            bag = new Bag
            {
                nothing = Hidden(Card("Nothing", 0, 0, 440, 130)).Holding(Saying("Text", 0, 2, 400, 100, Lettering.Body with { Size = 26 }, "Bag_Empty")),
            };
            var grid = Ui.Box("Grid", 0, 0, page, rows * (high + gap) + gap)
                .With(new GridLayout { Columns = columns, CellSize = new(size, high), Spacing = new(gap), Padding = gap, AlignY = Align.Start });
            for (int i = 0; i < rows * columns; i++)
            {
                var item = new ItemInBag { bdp = popup };
                // The list can be longer than the item count, since the last row is filled up with
                // cells whose hollow shows while the goods stay hidden.
                bag.gridList.Add(item);
                grid.Holding(Ui.Box("Cell" + i, 0, 0, size, high).Holding(
                    Picture("Hollow", 0, 4, size - 8, size - 8, Skins.Soft, new Color(0.6f, 0.42f, 0.24f, 0.16f)),
                    Hidden(Goods("Item", 0, 0, size).With(item))));
            }
            return ScrollArea(name, 0, pageY, page, inside, ((RectTransform)grid.Transform).Height, grid).With(bag).Holding(bag.nothing);
        }
    }
}
