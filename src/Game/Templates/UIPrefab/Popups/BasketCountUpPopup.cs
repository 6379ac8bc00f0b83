/*
 * Builds the screen that counts ingredients into a basket. Make first creates the popup with its
 * flying image, particle burst and basket clips, then one cell per entry of GlobalData's
 * ingredientList, and at last attaches those same components to scene objects. Popup and scene
 * therefore share each instance, and a component that is set on the popup but not attached would
 * not show. Neither the clips nor the burst start by themselves.
 */
using static LarderLane.Widgets;

namespace LarderLane;

static class BasketCountUpPopup
{
    [Template("UIPrefab/Popups/BasketCountUpPopup")]
    static SceneObject Make()
    {
        const float cell = 176, basketY = -210;
        var popup = new BasketCoutUpPopUp
        {
            flyingIcon = new Image { TakesTaps = false },
            basketParticle = new InterfaceParticles
            {
                Sprites = [Skins.Spark], Colors = ["FFF0B0", "FFD65E"], Burst = 12, Emission = 0, Loops = false, Duration = 0.1f,
                PlaysOnEnable = false,
                Speed = (120, 320), Size = (20, 50), Life = (0.4f, 0.8f), Drag = 2, Glows = true,
            },
            basketAni = new ClipPlayer
            {
                PlaysDefault = false,
                Clips = [
                    new Clip(BasketCoutUpPopUp.Opens, 0.55f).Scale("", Easing.OutElastic, (0, 0.2f), (0.5f, 1f)),
                    new Clip(BasketCoutUpPopUp.Throws, 0.6f)
                        .Scale("", (0, Vector3.One), (0.14f, new(1.12f, 0.84f, 1)), (0.28f, new(0.93f, 1.14f, 1)), (0.42f, Vector3.One)),
                ],
            },
        };
        // One player serves the whole grid: each item gets this instance, and it is attached to
        // the root beside the popup.
        var sound = new ScoreCounterSoundPlayer { scoreSound = Resources.Load<AudioClip>("Sounds/score_tick") };
        // Three columns take 3 * 176 + 2 * 14 = 556 of 568 units, and two rows take about 387 of
        // 412, so a seventh ingredient would need a row for which the box has no height.
        var frames = Ui.Box("Frames", 0, 190, cell * 3 + 40, cell * 2 + 60).With(new GridLayout
        {
            Columns = 3, CellSize = new(cell, cell * 1.06f), Spacing = new(14), CentresLastRow = true,
        });
        for (int i = 0; i < GlobalData.Instance.ingredientList.Count; i++)
        {
            var goods = Goods("Item", 0, 0, cell, tone: Tones.Leaf);
            var shown = goods.Get<GoodsCell>()!;
            var item = new RunCollectIngredientItem { foodIcon = shown.Icon, foodNum = shown.Amount, scoreCounterSoundPlayer = sound };
            popup.collectIngredientItems.Add(item);
            frames.Holding(Ui.Box("Frame" + i, 0, 0, cell, cell).Holding(
                Picture("Hollow", 0, 4, cell - 8, cell - 8, Skins.Soft, new Color(1, 1, 1, 0.22f)),
                Hidden(goods.With(item, new Appears { From = 0.6f }))));
        }
        // The clips sit on the picture, so their scaling leaves the splendour at its own size.
        popup.basketObj = Ui.Box("Basket", 0, basketY, 0, 0).Holding(
            Splendour("Splendour", 0, 0, 800), Picture("Picture", 0, 0, 330, 330, Icons.Get("basket")).With(popup.basketAni));
        // The mouth lies 40 above the basket's centre, at y = -170, and is both the source of the
        // burst and the popup's collectIconsPos.
        var mouth = Ui.Box("Mouth", 0, basketY + 40, 10, 10).With(popup.basketParticle);
        popup.collectIconsPos = mouth.Transform;
        popup.basketFoodBag = Feature("FoodBag", 0, -500, Tones.Leaf, "basket", "Dinner_Bag", popup.OnBack).With(new AnswersKeys());
        popup.basketFoodBag.LocalScale = new(1.3f);
        return Ui.Stretched("BasketCountUpPopup").With(popup, sound).Holding(
            Shade(alpha: 0.72f),
            Ribbon("Title", 0, 470, 640, 100, "Basket_Title"),
            frames, popup.basketFoodBag, popup.basketObj, mouth, Hidden(Ui.Box("Flying", 0, 0, 130, 130).With(popup.flyingIcon)));
    }
}
