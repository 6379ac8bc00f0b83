/*
 * Builds the popup that lists missing ingredients and offers them at a price.
 */
using static LarderLane.Widgets;

namespace LarderLane;

partial class NotEnoughIngredientPopUp
{
    [Template("UIPrefab/Popups/NotEnoughIngredientPopUp")]
    static SceneObject Make()
    {
        const float width = 620, height = 740;
        // The list must exist before Popup's arguments are evaluated: MissingThings receives it,
        // and PayButton's out argument writes into its priceTxt.
        var popup = new NotEnoughIngredientPopUp { list = new() };
        return Popup(popup, width, height, "Lack_Title",
            Saying("Text", 0, 254, width - 90, 70, Lettering.Head, "Lack_Text"),
            LackTip.MissingThings(0, 36, popup.list),
            PayButton("Buy", 0, -250, "Book_Missing", popup.OnBuy, out popup.list.priceTxt).With(new AnswersKeys())).With(popup.list);
    }
}
