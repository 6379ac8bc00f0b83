using static LarderLane.Widgets;

namespace LarderLane;

partial class MailPopup
{
    const float Width = 680, Height = 1030, LetterWidth = 620, LetterHeight = 286, GoodsSize = 114;

    [Template("UIPrefab/Popups/MailPopup")]
    static SceneObject Make()
    {
        var popup = new MailPopup();
        var list = List("Letters", 0, -22, LetterWidth + 12, Height - 118, Letter(), 10);
        popup.mailVerticalScrollRect = list.Get<LoopList>()!;
        popup.mailbox = Picture("Mailbox", 0, 158 - Height / 2, 240, 240, Icons.Get("mailbox"));
        popup.letters = Ui.Box("Table", 0, 0, 0, 0).Holding(popup.mailbox, list);
        popup.loadingObj = News("Loading", "Mail_Loading", Picture("Letter", 0, 0, 230, 230, Icons.Get("mail")).With(new Breathes { Depth = 0.06f }));
        popup.emptyBox = News("Empty", "Mail_Empty", Picture("Mailbox", 0, 0, 340, 340, Icons.Get("mailbox")));
        popup.lateMail = News("Late", "Mail_Failed", Picture("Letter", 0, 0, 250, 250, Icons.Get("mail")).Holding(Picture("Clock", 100, -58, 124, 124, Icons.Get("clock"))));
        popup.loadFailedObj = Ui.Box("NoLetters", 0, 0, 0, 0).Holding(popup.emptyBox, popup.lateMail);
        popup.NoNetObj = News("NoNet", "Mail_NoNet", Picture("NoNetwork", 0, 0, 230, 230, Icons.Get("NoNetwork")));
        return TallPopup(popup, Width, Height, "Menu_Mail", popup.loadingObj, popup.loadFailedObj, popup.NoNetObj, popup.letters);
    }

    /// <summary>In place of letters.</summary>
    static SceneObject News(string name, string key, SceneObject picture) => Hidden(Ui.Box(name, 0, 0, LetterWidth, 600)).Holding(
        Stage(0, 90, 590, 430, Tones.Sky, picture), Saying("Text", 0, -200, 560, 110, Lettering.Head with { Size = 33 }, key));

    static SceneObject Letter()
    {
        const float left = 34 - LetterWidth / 2, right = LetterWidth / 2 - 34, words = 410, button = 200;
        var item = new MailItem { prizeStamp = (Skins.PrizeStamp, Icons.Get("trophy")), plainStamp = (Skins.PlainStamp, Icons.Get("heart")) };
        item.anim = new StateAnimator
        {
            States = [new("Rest"), new("Arriving", new Clip("Arriving", 0.42f, WrapMode.Hold)
                .Move("Letter", Easing.OutBack, (0, new(0, 150, 0)), (0.36f, default))
                .Turn("Letter", Easing.OutBack, (0, new(0, 0, -7)), (0.42f, default))
                .Fade("Letter", (0, 0), (0.12f, 1)))],
        };
        item.nameText = Written(Lettering.Head with { Size = 30 }, Align.Center);
        item.rewardInfo_Text = Written(Lettering.Body, Align.Start);
        item.NoticeInfo_Text = Written(Lettering.Body with { Size = 24 }, Align.Start);
        (item.stamp, item.stampIcon) = (new Image { TakesTaps = false }, new Image { TakesTaps = false });

        var goods = Goods("Goods", 0, 0, GoodsSize);
        var cell = goods.Get<GoodsCell>()!;
        cell.Amount.Style = Lettering.Count with { Size = 22 };
        goods.With(new MailRewardItem { cell = cell });
        item.RewardList_Obj = List("Rewards", left + 165, -57, 330, GoodsSize + 20, goods, 8, Axis.Horizontal);
        item.mailrewardVerticalScrollRect = item.RewardList_Obj.Get<LoopList>()!;

        item.infoNoReward_Obj = Ui.Box("Notice", left + words / 2, 10, words, 128).With(item.NoticeInfo_Text);
        item.ClaimBtn_Obj = Button("ClaimMail", right - button / 2, -64, button, 86, Skins.GreenButton, item.OnClickClaimWeekReward, "Result_Claim")
            .With(new Breathes { Depth = 0.025f });
        item.HaveReadBtn_Obj = Button("ReadMail", right - button / 2, -64, button, 80, Skins.BlueButton, item.OnClickHasRead, "Mail_Read");
        item.ClaimedBtn_Obj = Tick("Claimed", right - button / 2, -62, 92).With(new Appears { From = 2.2f });
        item.ClaimedBtn_Mask_Obj = Hidden(Ui.Box("Waiting", right - button / 2, -64, button, 86)).With(new Image { Sprite = Skins.GreyButton })
            .Holding(LoadingWheel("Icon", 0, 4, 54));
        var stamp = Ui.Box("Stamp", right - 44, 68, 96, 108).With(item.stamp)
            .Holding(Ui.Box("Icon", 0, 0, 62, 62).With(item.stampIcon));
        stamp.LocalAngles = new(0, 0, -4);
        return Ui.Box("Mail", 0, 0, LetterWidth, LetterHeight).With(item, item.anim).Holding(
            Ui.Box("Letter", 0, 0, LetterWidth, LetterHeight).With(new Image { Sprite = Skins.Letter, TakesTaps = false }, new CanvasGroup()).Holding(
                stamp, Picture("Postmark", right - 78, 38, 108, 74, Skins.Postmark),
                Ui.Box("Title", left + words / 2, 96, words, 44).With(item.nameText), Ui.Box("Text", left + words / 2, 42, words, 64).With(item.rewardInfo_Text),
                item.infoNoReward_Obj, item.RewardList_Obj, item.ClaimBtn_Obj, item.HaveReadBtn_Obj, item.ClaimedBtn_Obj, item.ClaimedBtn_Mask_Obj));

        static Text Written(TextStyle style, Align height) => new() { Style = style, AlignX = Align.Start, AlignY = height, ReadsMarks = false };
    }
}
