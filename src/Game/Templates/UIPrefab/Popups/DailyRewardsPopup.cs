using static LarderLane.Widgets;

namespace LarderLane;

static class DailyRewardsPopup
{
    const float Width = 680, Height = 1030, ListWidth = 620, Spacing = 8, SlotSize = 106;
    const int Slots = 2;

    [Template("UIPrefab/Popups/DailyRewardsPopup")]
    static SceneObject Make()
    {
        const float bannerHeight = 186, bannerPlace = Height / 2 - 66 - bannerHeight / 2, listHeight = DailyLandingPopup.RowStep * 5 + 40;
        var popup = new DailyLandingPopup();
        var list = List("Days", 0, 34 - Height / 2 + listHeight / 2, ListWidth + 8, listHeight, Day(), Spacing);
        popup.dailyScroollRect = list.Get<LoopList>()!;
        var box = Prop("Gift", 0, 4, 230, 230, "gift", "idle");
        popup.gift = box.Get<PropView>()!;
        popup.takeIt = Saying("TakeIt", 110, 0, 350, 120, Lettering.Button, "Daily_Take");
        popup.comeBack = Saying("ComeBack", 110, 0, 350, 120, Lettering.Button, "Daily_ComeBack");
        var whole = TallPopup(popup, Width, Height, "Menu_SignIn",
            Stage(0, bannerPlace, ListWidth, bannerHeight, Tones.Violet, Ui.Box("Words", 0, 0, 0, 0).Holding(popup.takeIt, popup.comeBack)), list,
            Ui.Box("GiftPlace", -196, bannerPlace, 0, 0).With(new Appears { From = 0, Delay = 0.12f, Seconds = 0.4f }).Holding(box));
        popup.closeKeys = whole.Find("Panel/Close")!.Get<AnswersKeys>()!;
        return whole;
    }

    static SceneObject Day()
    {
        const float height = DailyLandingPopup.RowStep - Spacing, leaf = 112, right = 196, rightPlace = ListWidth / 2 - right / 2 - 12;
        var day = Saying("Text", 0, 2, leaf - 12, height - 50, Lettering.Label with { Size = 27 }, "");
        var time = Countdown("Countdown", rightPlace, 2, right - 14, 50);
        var cell = new DailyLandingHelp { day = day.Get<Text>()!, ToNextTime = time.Find("Text")!.Get<Text>()! };
        var card = Card("Day", 0, 0, ListWidth, height).With(cell).Holding(
            cell.light = Ui.Stretched("Light", 6, 10, 6, 6).With(new Image { Sprite = Skins.Wells[Tones.Yellow], TakesTaps = false, Alpha = 0.55f }),
            Picture("Leaf", -ListWidth / 2 + 14 + leaf / 2, 3, leaf, height - 28, Skins.Wells[Tones.Violet]).Holding(day));
        for (int i = 0; i < Slots; i++)
        {
            var slot = Goods("Reward" + i, -ListWidth / 2 + leaf + 28 + (SlotSize + 8) * (i + 0.5f), 3, SlotSize);
            var goods = slot.Get<GoodsCell>()!;
            goods.Amount.Style = Lettering.Count with { Size = 24 };
            cell.rewardObj.Add(slot);
            cell.rewardImg.Add(goods.Icon);
            cell.rewardNum.Add(goods.Amount);
            card.Holding(slot);
        }
        cell.claimBtn = Button("ClaimDay", rightPlace, 2, right, 84, Skins.GreenButton, cell.OnClickClaimReward, "Result_Claim")
            .With(new Breathes { Depth = 0.03f }, new AnswersKeys());
        cell.getSign = Tick("Signed", rightPlace, 2, 84).With(new Appears { From = 2.2f });
        cell.wrapped = Picture("Wrapped", rightPlace, 2, 68, 68, Icons.Get("gift"), new Color(1, 1, 1, 0.3f));
        return card.Holding(cell.wrapped, cell.claimBtn, cell.getSign, time);
    }
}
