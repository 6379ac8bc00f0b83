using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>A road that leads up past a milestone for each level that brings something.</summary>
static class LevelRoad
{
    const float Width = 690, Height = 1060, RowWidth = 628, RowHeight = 262, Beginning = 100, MilestoneBelowTop = 50;

    internal static SceneObject Make()
    {
        var tip = new LevelInfoTip { mode = TipMode.LevelInfo };
        return Ui.Stretched("LevelInfo").With(tip).Holding(Asking("Panel", Width, Height, "Road_Title", tip.OnClose));
    }

    /// <summary>The road itself, which nobody needs before he looks at it.</summary>
    public static void Lay(LevelInfoTip tip)
    {
        float all = tip.hasRewardLevels.Length * RowHeight + Beginning;
        tip.levelExpSlider = new Image { Sprite = Skins.Juice, Color = "FFB02E", Fill = FillMode.Vertical, FillAmount = 0, TakesTaps = false };
        var way = Ui.At(new(0.5f, 1), "Way", -RowWidth / 2 + 58, -all / 2 - MilestoneBelowTop, 34, all)
            .With(new Image { Sprite = Skins.Track, TakesTaps = false }).Holding(Ui.Stretched("Done", 5, 6, 5, 6).With(tip.levelExpSlider));
        for (int i = 0; i < tip.hasRewardLevels.Length; i++) tip.levelInfoItemObjs.Add(Row(tip, i));
        var road = ScrollArea("Road", 0, -24, RowWidth, Height - 120, all, [way, .. tip.levelInfoItemObjs]);
        tip.levelScrollRect = road.Get<ScrollView>()!;
        tip.Object.Find("Panel")!.Holding(road);
    }

    static SceneObject Row(LevelInfoTip tip, int index)
    {
        const float cardX = 52, cardWidth = 512, cardHeight = RowHeight - 26, slot = 88, cell = 96;
        const int foods = 5, rewards = 3;
        var item = new LevelInfoFoodItem { levelTipPopUp = tip, curIndex = index };
        const float stoneX = -RowWidth / 2 + 58, stoneY = RowHeight / 2 - MilestoneBelowTop;
        SceneObject number = Label("Number", 0, 2, 66, 50, Lettering.Button), score = Label("Score", 0, 1, 62, 30, Lettering.Small),
            stone = Picture("Stone", stoneX, stoneY, 100, 100, Skins.Badge).Holding(number),
            sign = Picture("Sign", stoneX, stoneY - 62, 78, 36, Skins.Tag).Holding(score);
        (item.levelNum, item.scoreMultipleText) = (number.Get<Text>()!, score.Get<Text>()!);
        var card = Card("Card", cardX, 0, cardWidth, cardHeight);
        for (int i = 0; i < foods; i++)
        {
            var picture = Picture("Icon", 0, 5, slot - 20, slot - 20, null);
            var worth = Label("Worth", 0, -slot / 2 + 4, slot * 1.5f, 26, Lettering.Small);   // long names reach under the neighbours
            var field = Picture("Dish", -cardWidth / 2 + 62 + i * (slot + 6), 52, slot, slot, null).Holding(picture, worth);
            item.unlockFoodBg.Add(field.Get<Image>()!);
            item.unlockFoodImage.Add(picture.Get<Image>()!);
            item.unlockFoodLevel.Add(worth.Get<Text>()!);
            card.Holding(field);
        }
        item.unlockScreenImg = new Image { TakesTaps = false };
        item.unlockScreen = Postcard("City", cardWidth / 2 - 98, 54, 140, item.unlockScreenImg);
        for (int i = 0; i < rewards; i++)
        {
            var goods = Goods("Goods", -cardWidth / 2 + 62 + i * (cell + 4), -58, cell);
            item.unlockReward.Add(goods.Get<GoodsCell>()!);
            card.Holding(goods);
        }
        string claim = "Claim" + tip.hasRewardLevels[index];
        item.getRewardBtn = Button(claim, cardWidth / 2 - 92, -58, 158, 78, Skins.GreenButton, item.OnClaimReward, "Result_Claim")
            .With(new Breathes());
        var mark = Picture("Mark", cardWidth / 2 - 92, -58, 60, 60, null);
        item.mark = mark.Get<Image>()!;
        card.Holding(item.unlockScreen);
        if (index == tip.hasRewardLevels.Length - 1)
        {
            // over everything but the first reward
            var mask = Shade("TutorialMask", 0.4f);
            tip.tutrialMask = mask.Get<Image>()!;
            card.Holding(Hidden(mask));
        }
        card.Holding(item.getRewardBtn, mark);
        item.levelLook = [stone.Get<Image>()!, sign.Get<Image>()!, item.unlockScreenImg, item.mark, .. item.unlockFoodBg, .. item.unlockFoodImage,
            .. item.unlockReward.SelectMany(static goods => (Graphic[])[goods.Field, goods.Icon])];
        return Ui.At(new(0.5f, 1), "Level", 0, -RowHeight * (index + 0.5f), RowWidth, RowHeight).With(item).Holding(card, stone, sign);
    }
}
