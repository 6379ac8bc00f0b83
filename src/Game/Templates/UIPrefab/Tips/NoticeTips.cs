using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>What goes by itself.</summary>
static class NoticeTips
{
    const string NoticeState = "GameTip_Task", BonusState = "GameTip_Bouns", MenuState = "GameTip_Menu", OffRoadState = "GameTip_OffRoad";
    const float Seconds = 3, OverRoad = 396, InMenu = 272, OffRoad = 476, SizeOverRoad = 0.8f, SizeOffRoad = 0.9f;

    /// <summary>Right above the menu's large button.</summary>
    const float ToastPlace = -274;

    internal static SceneObject DinnerReady() => Card("DinnerFinishTip", "pot", "Tip_DinnerReady", Tones.Orange, new()
    {
        mode = TipMode.DinnerFoodTip, TakesItsTime = true, Sound = nameof(XGlobal.GameSound.sfx_ui_cook_meal),
    });

    internal static SceneObject TaskDone() => Card("TaskTip", "tasks", "Tip_TaskDone", Tones.Sky, new()
    {
        mode = TipMode.TaskCompleteTip, IsPatient = true, Sound = nameof(XGlobal.GameSound.sfx_ui_ding),
        Fill = static (notice, content) =>
        {
            var missions = content.First switch
            {
                MissionContentType.Task => GlobalData.Instance.dailyTaskDataList,
                MissionContentType.Achieve => GlobalData.Instance.achievementDataList,
                _ => [],
            };
            SetIcon(notice, missions.ElementAtOrDefault((int)content.Third!)?.missionIcon);
        },
    });

    internal static SceneObject AchievementDone() => Card("AchieveTip", "trophy", "Tip_AchievementDone", Tones.Violet, new()
    {
        mode = TipMode.AchieveCompleteTip, IsPatient = true,
        Fill = static (notice, content) =>
            SetIcon(notice, GlobalData.Instance.achievementDataList.FindLast(mission => mission.type == (MissionType)content.Second!)?.missionIcon),
    });

    internal static SceneObject CardUnlocked() => Card("UnlockCharacterTip", "cards", "Tip_CardUnlocked", Tones.Coral, new()
    {
        mode = TipMode.UnlockCharacter, IsPatient = true, Sound = nameof(XGlobal.GameSound.sfx_ui_ding),
        Fill = static (notice, content) => SetIcon(notice, GlobalData.Instance.GetCharacterSymbolHeadIconSprite((SymbolType)content.First!)),
    });

    static void SetIcon(SceneObject notice, Sprite? icon)
    {
        if (icon != null) notice.Find("Image")!.Get<Image>()!.Sprite = icon;
    }

    internal static SceneObject Bonus()
    {
        string[] icons = ["BounsBox", "BounsCoin", "BounsGem"];
        return Falling("BounsCardBagTip", 300, BonusState, new()
        {
            mode = TipMode.BounsCardBagTip,
            Fill = (notice, content) =>
            {
                notice.Find("Text")!.Get<Text>()!.SetNumber((int)content.Second!, "x");
                if ((int)content.First! is not (>= 0 and <= 2 and var kind)) return;
                for (int i = 0; i < icons.Length; i++) notice.Find(icons[i])!.Active = i == kind;
            },
        }).Holding(
            Picture("Field", -84, 4, 102, 98, Skins.Wells[Tones.Sky]),
            Picture(icons[0], -84, 4, 90, 90, Icons.Get("BoxGold")),
            Picture(icons[1], -84, 4, 84, 84, Icons.Get("coin")),
            Picture(icons[2], -84, 4, 84, 84, Icons.Get("gem")),
            Label("Text", 54, 4, 160, 80, Lettering.Title),
            Sparks(-84));
    }

    internal static SceneObject NetError() => Hint("NetErrorTip", 60, "NoNetwork", "Tip_NetError", TipMode.NetError, 1);

    /// <summary>In the sky, since the road already brings what he has to see.</summary>
    internal static SceneObject WallWalk() => Hint("WallWalkTip", OverRoad, "star", "Tip_WallWalk", TipMode.WallWalkNewTip, 2);

    internal static SceneObject Toast() =>
        Ui.Box("NormalTip", 0, ToastPlace, 600, 92)
            .With(new Toast { mode = TipMode.Normal }, new Image { Sprite = Skins.Plate, TakesTaps = false }, new CanvasGroup(),
                Passing(LarderLane.Toast.State, LarderLane.Toast.Seconds, ToastPlace, -70, realTime: false))
            .Holding(Label("Text", 0, 2, 540, 78, Lettering.Count));

    // ---- their looks

    static SceneObject Hint(string name, float y, string icon, string key, TipMode mode, float seconds) =>
        Ui.Box(name, 0, y, 600, 120)
            .With(new Notice { mode = mode, Seconds = seconds, IsHint = true }, new Image { Sprite = Skins.Plate, TakesTaps = false },
                new CanvasGroup(), new Appears())
            .Holding(Picture("Icon", -236, 2, 84, 84, Icons.Get(icon)), Saying("Text", 44, 2, 460, 96, Lettering.Big, key));

    static SceneObject Card(string name, string icon, string key, Tone tone, Notice notice) =>
        Falling(name, 520, NoticeState, notice).Holding(
            Picture("Field", -194, 4, 102, 98, Skins.Wells[tone]),
            Picture("Image", -194, 4, 86, 86, Icons.Get(icon)),
            Saying("Text", 54, 4, 370, 92, Lettering.Head with { Size = 34 }, key),
            Sparks(-194));

    /// <summary>A card that drops in from above.</summary>
    static SceneObject Falling(string name, float width, string state, Notice notice)
    {
        (notice.State, notice.StateInMenu, notice.StateOffRoad, notice.Seconds) = (state, MenuState, OffRoadState, Seconds);
        var passing = Passing(state, Seconds, OverRoad, 280, SizeOverRoad);
        passing.States.AddRange([Passing(MenuState, Seconds, InMenu, 60, SizeOverRoad).States[0],
            Passing(OffRoadState, Seconds, OffRoad, 200, SizeOffRoad).States[0]]);
        return Ui.Box(name, 0, OffRoad, width, 124)
            .With(notice, new Image { Sprite = Skins.Card, TakesTaps = false }, new CanvasGroup(), passing);
    }

    /// <summary>It comes from some units above or below its place, and fades.</summary>
    static StateAnimator Passing(string state, float seconds, float place, float from, float size = 1, bool realTime = true) => new()
    {
        RealTime = realTime,
        States = [new(state, new Clip(state, seconds).Scale("", (0, size))
            .Move("", Easing.OutBack, (0, new(0, place + from, 0)), (0.35f, new(0, place, 0)), (seconds, new(0, place, 0)))
            .Fade("", (0, 0), (0.12f, 1), (seconds - 0.25f, 1), (seconds, 0)))],
    };

    static SceneObject Sparks(float x) => Ui.Box(Notice.Sparks, x, 0, 60, 60).With(new InterfaceParticles
    {
        Sprites = [Skins.Spark, Icons.Get("star")!], Colors = ["FFFFFF", "FFE08A", "FFB0D8"], Burst = 26, Emission = 0, Loops = false,
        Duration = 0.1f, PlaysOnEnable = false,
        Life = (0.5f, 1.1f), Speed = (120, 420), Size = (16, 40), Drag = 1.8f, Gravity = 260,
    });
}
