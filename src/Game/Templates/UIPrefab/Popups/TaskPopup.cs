using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The missions: two lists behind two tabs, and the reward for a whole day at the foot of the first.</summary>
static class TaskPopup
{
    const float Width = 680, Height = 1030, ListWidth = 620, RowHeight = 129, TabsPlace = 409, AllTasksHeight = 148, AllTasksPlace = 108 - Height / 2;

    [Template("UIPrefab/Popups/TaskPopup")]
    static SceneObject Make()
    {
        var popup = new MissionPopup();
        popup.taskList = Missions("Tasks", 22, RowHeight * 5 + 48);
        popup.achieveList = Missions("Achievements", -62, Height - 186);
        (popup.taskToggleBtn, popup.achieveToggleBtn) = (new(), new());
        (popup.taskRedPointObj, popup.achieveRedPointObj) = (RedDot("Dot", 129, 24), RedDot("Dot", 129, 24));
        popup.taskRewardPanel = AllTasks(popup);
        popup.untilTomorrow = Ui.Box("UntilTomorrow", 0, AllTasksPlace, ListWidth, AllTasksHeight).Holding(
            Picture("Icon", -220, 4, 96, 96, Icons.Get("calendar")), Saying("Text", 54, 4, 430, 90, Lettering.Head, "Mission_Tomorrow"));
        return TallPopup(popup, Width, Height, "Menu_Tasks",
            Ui.Box("Tabs", 0, TabsPlace, 592, 76).With(new Image { Sprite = Skins.Groove }, new ToggleGroup()).Holding(
                TabSwitch("TaskTab", -145, 286, 64, "Mission_Today", popup.taskToggleBtn, popup.OnTaskToggleValueChange)
                    .Holding(popup.taskRedPointObj),
                TabSwitch("AchieveTab", 145, 286, 64, "Mission_Achievements", popup.achieveToggleBtn, popup.OnAchieveToggleValueChange)
                    .Holding(popup.achieveRedPointObj)),
            popup.taskList.Object, popup.achieveList.Object, popup.taskRewardPanel, popup.untilTomorrow);
    }

    static LoopList Missions(string name, float y, float height) =>
        List(name, 0, y, ListWidth + 8, height, Cell(), 8).Get<LoopList>()!;

    static SceneObject Cell()
    {
        var item = new MissionItem
        {
            itemAnimDelayTime = 0.045f,
            anim = new StateAnimator
            {
                RealTime = true,
                States = [new("Rest"), new("Arriving", new Clip("Arriving", 0.32f, WrapMode.Hold).Scale("", Easing.OutBack, (0, 0.7f), (0.32f, 1))
                    .Fade("", (0, 0), (0.12f, 1)))],
            },
        };
        var card = MissionCard(out item.Iconimage, out item.descriptionTxt, out item.progressSlider, out item.coinRewardPanel);
        item.progressTxt = item.progressSlider.Label!;
        var (bar, badge) = ((RectTransform)item.progressSlider.Transform, item.coinRewardPanel.LocalPosition);
        item.light = Ui.Stretched("Light", 6, 10, 6, 6).With(new Image { Sprite = Skins.Wells[Tones.Yellow], TakesTaps = false, Alpha = 0.55f });
        item.claimBtn = Button("Claim", bar.LocalPosition.X, -25, bar.Width, 56, Skins.GreenButton, item.OnClaimReward, "Result_Claim")
            .With(new Breathes { Depth = 0.02f });
        item.claimedTipObj = Tick("Claimed", badge.X, badge.Y, 78).With(new Appears { From = 0.3f });
        card.With(item, item.anim, new CanvasGroup()).Holding(item.light, item.claimBtn, item.claimedTipObj);
        item.light.SetFirst();
        return card;
    }

    /// <summary>A mission as all screens show it: what is to do, how much of it is done, and what it brings.</summary>
    internal static SceneObject MissionCard(out Image icon, out Text description, out Gauge progress, out SceneObject reward)
    {
        const float field = RowHeight - 30, left = field + 32, right = 116, text = ListWidth - left - right - 12;
        const float x = -ListWidth / 2 + left + text / 2, fieldPlace = -ListWidth / 2 + 14 + field / 2;
        var picture = Picture("Icon", fieldPlace, 3, field * 0.78f, field * 0.78f, null);
        var bar = ProgressBar("Progress", x, -32, text, 34, "4DB8FF");
        icon = picture.Get<Image>()!;
        description = new Text { Style = Lettering.Head with { Size = 25 }, AlignX = Align.Start };
        progress = bar.Get<Gauge>()!;
        reward = Goods("Reward", ListWidth / 2 - right / 2 - 6, 2, right - 8);
        reward.Get<GoodsCell>()!.Amount.Style = Lettering.Count with { Size = 25 };
        return Card("Mission", 0, 0, ListWidth, RowHeight).Holding(
            Picture("Field", fieldPlace, 3, field, field, Skins.Wells[Tones.Sky]), picture, Ui.Box("Description", x, 30, text, 54).With(description),
            bar, reward);
    }

    /// <summary>What waits for whoever does them all.</summary>
    static SceneObject AllTasks(MissionPopup popup)
    {
        const float text = 366, x = -16;
        var bar = ProgressBar("Progress", x, -28, text, 40, "FFC83D");
        popup.totalTaskProcessSlider = bar.Get<Gauge>()!;
        popup.totalTaskProcessTxt = popup.totalTaskProcessSlider.Label!;
        popup.taskRewardClaim = HeroButton("ClaimAll", x, -26, text, 82, popup.OnGetTaskCompleteAchieveReward, "Result_Claim");
        var all = Label("Text", x, 32, text, 52, Lettering.Label with { Size = 26 });
        popup.allTasksTxt = all.Get<Text>()!;
        SceneObject picture = Picture("Icon", 0, 12, 92, 92, null), amount = Label("Amount", 0, -42, 120, 36, Lettering.Count);
        (popup.TotalRewardImg, popup.TotalRewardText) = (picture.Get<Image>()!, amount.Get<Text>()!);
        popup.taskRewardBadge = Ui.Box("Reward", ListWidth / 2 - 78, 4, 120, 120).Holding(
            Picture("Glow", 0, 8, 170, 170, Skins.Glow, new Color(1, 1, 1, 0.5f)), picture, amount);
        popup.taskRewardTaken = Tick("Claimed", ListWidth / 2 - 78, 4, 78);
        return Picture("AllTasks", 0, AllTasksPlace, ListWidth, AllTasksHeight, Skins.VioletButton).Holding(
            Picture("Gift", -ListWidth / 2 + 52, 4, 100, 100, Icons.Get("gift")),
            all, bar, popup.taskRewardClaim, popup.taskRewardBadge, popup.taskRewardTaken);
    }
}
