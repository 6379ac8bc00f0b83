using static LarderLane.Widgets;

namespace LarderLane;

partial class NotEnoughIngredientPopUp
{
    [Template("UIPrefab/Popups/NotEnoughIngredientPopUp")]
    static SceneObject Make()
    {
        const float width = 620, height = 740, cell = 142;
        var popup = new NotEnoughIngredientPopUp { up = Line("Up"), down = Line("Down") };
        for (int i = 0; i < 4; i++)
        {
            var slot = Goods("Slot" + i, 0, 0, cell, tone: Tones.Leaf);
            var goods = slot.Get<GoodsCell>()!;
            var item = new LackIngredientVideoItem { ingredientImg = goods.Icon, ingredientNum = goods.Amount };
            goods.Amount.Object.Active = true;
            popup.ingredientItemList.Add(item);
            (i < 2 ? popup.up : popup.down).Holding(slot.With(item));
        }
        return Popup(popup, width, height, "Lack_Title",
            Saying("Text", 0, 254, width - 90, 70, Lettering.Head, "Lack_Text"),
            Picture("Cloth", 0, 36, 560, 341, Skins.DishPhoto),
            Ui.Box("Slots", 0, 32, width - 80, 380).With(new ColumnLayout { Spacing = 8 }).Holding(popup.up, popup.down),
            PayButton("Buy", 0, -250, "Book_Missing", popup.OnBuy, out popup.priceTxt).With(new AnswersKeys()));

        static SceneObject Line(string name) => Ui.Box(name, 0, 0, width - 80, cell * 1.06f).With(new RowLayout { Spacing = 16 });
    }
}
