using static LarderLane.Widgets;

namespace LarderLane;

static class LackTip
{
    internal static SceneObject Make()
    {
        const float width = 620, height = 740;
        var tip = new LackIngredientVideoTip { mode = TipMode.LackIngredient, list = new() };
        var buy = PriceButton("Buy", 142, -262, 230, 96, PriceType.gems, 0, tip.OnBuy);
        tip.list.priceTxt = buy.GetInChildren<PriceTag>()!;
        return Ui.Stretched("LackIngredientTip").With(tip, tip.list).Holding(
            Asking("Panel", width, height, "Lack_Title", tip.OnBack,
                Saying("Text", 0, 254, width - 90, 70, Lettering.Head, "Lack_Text"),
                MissingThings(0, 36, tip.list),
                MainButton("Video", -126, -262, 270, tip.OnVideo, "SaveMe_Free", Icons.Get("video")).ForVideo(),
                buy));
    }

    /// <summary>The things stand on a checked cloth.</summary>
    internal static SceneObject MissingThings(float x, float y, ShortageView view)
    {
        const float width = 560, height = 341, cell = 142;
        (view.up, view.down) = (Line("Up"), Line("Down"));
        for (int i = 0; i < 4; i++)
        {
            var slot = Goods("Slot" + i, 0, 0, cell, tone: Tones.Leaf);
            var goods = slot.Get<GoodsCell>()!;
            var item = new LackIngredientVideoItem { ingredientImg = goods.Icon, ingredientNum = goods.Amount };
            goods.Amount.Object.Active = true;
            view.ingredientItemList.Add(item);
            (i < 2 ? view.up : view.down).Holding(slot.With(item));
        }
        return Picture("Cloth", x, y, width, height, Skins.DishPhoto).With(new ColumnLayout { Spacing = 8 }).Holding(view.up, view.down);

        static SceneObject Line(string name) => Ui.Box(name, 0, 0, width - 40, cell * 1.06f).With(new RowLayout { Spacing = 16 });
    }
}
