using static LarderLane.Widgets;

namespace LarderLane;

partial class SaveMePopup
{
    [Template("UIPrefab/Popups/SaveMePopup")]
    static SceneObject Make()
    {
        const float width = 600, height = 540;
        var popup = new SaveMePopup();
        popup.cancelSaveMeBtn = new SaveMeCancelButton { saveMePopup = popup };
        SaveMeButton video = new() { saveMePopup = popup, cancleBtn = popup.cancelSaveMeBtn },
            keys = new() { saveMePopup = popup, cancleBtn = popup.cancelSaveMeBtn },
            free = new() { saveMePopup = popup, cancleBtn = popup.cancelSaveMeBtn };

        var ring = Picture("Ring", 0, 0, 192, 192, Skins.Ring, "FFB02E");
        var seconds = Label("Seconds", 0, 4, 120, 110, Lettering.Huge);
        popup.saveMeAnimateClock = new SaveMeAnimateClock { clockSprite = ring.Get<Image>(), timeLabel = seconds.Get<Text>() };
        popup.saveMeAnimateClock.clockSprite!.Fill = FillMode.Radial;

        var left = Label("Left", 0, 1, 44, 40, Lettering.Count);
        popup.saveMeNum = left.Get<Text>()!;
        popup.WatchVideoBtn = MainButton("WatchVideoBtn", 0, 0, 440, video.WatchVideoOnClick, "SaveMe_Free", Icons.Get("video")).With(video)
            .Holding(Picture("LeftField", 204, 44, 56, 56, Skins.Rounds[Tones.Coral]).Holding(left), video.videoLoadingMaskObj = LoadingCover()).ForVideo();
        var price = Price("Price", 0, 4, 280, 80, Lettering.Big, PriceType.gems, 0);
        keys.saveMePrice = price.Get<PriceTag>()!.Amount;
        popup.UseKeysBtn = Button("UseKeysBtn", 0, 0, 340, 96, Skins.VioletButton, keys.OnClick).With(keys).Holding(price);
        popup.SkillFreeBtn = MainButton("SkillFreeBtn", 0, 0, 440, free.OnClickSkillFree, "SaveMe_Free", Icons.Get("heart")).With(free);
        popup.SkillFreeBtn.Active = false;

        popup.ui_Ani = new StateAnimator
        {
            RealTime = true,
            States = [new("SaveMe_Open", Arrival(0.5f)), new("SaveMe_Open_Banner", Arrival(0.6f))],
        };
        SceneObject score = Sum("Score", 118, 134, 264, "star", out var points), coins = Sum("Coins", 118, 50, 264, "coin", out var money);
        return Ui.Stretched("SaveMePopup").With(popup, popup.ui_Ani).Holding(
            Shade(alpha: 0.45f),
            Panel("Panel", 0, 20, width, height, "SaveMe_Title").Holding(
                Ui.Box("Sums", 0, 0, 0, 0).With(new RunSums { score = points, coins = money }).Holding(score, coins),
                Ui.Box("Clock", -152, 92, 230, 230).With(popup.saveMeAnimateClock).Holding(
                    Picture("Back", 0, 0, 206, 206, Skins.RingBack),
                    ring,
                    seconds),
                Ui.Box("Ways", 0, -128, 480, 220).With(new ColumnLayout { Spacing = 6 })
                    .Holding(popup.WatchVideoBtn, popup.SkillFreeBtn, popup.UseKeysBtn),
                RoundButton("Cancel", width / 2 - 26, height / 2 - 26, 76, Tones.Coral, Icons.Get("close"), popup.OnBack)
                    .With(popup.cancelSaveMeBtn, new Appears { From = 0, Delay = SaveMeCancelButton.SecondsUntilItWorks })));

        static Clip Arrival(float seconds) => new Clip("", seconds, WrapMode.Hold).Scale("Clock", Easing.OutElastic, (0, 0.4f), (seconds, 1f));
    }
}
