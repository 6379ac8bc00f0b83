using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>A fair at night: the boards hang below the pennants, and the player's own row always stands at their foot.</summary>
static class LeaderboardScreen
{
    const float HeadHeight = 104, Margin = 12, Width = Canvas.Width - 2 * Margin;

    // Seen from the upper edge of the body.
    const float TabsPlace = -42, PlayerPlace = -118, BoardTop = 190;
    const float OwnHeight = RankRow.Height + 28;

    [Template("UIPrefab/Popups/LeaderboardScreen")]
    static SceneObject Make()
    {
        var popup = new LeaderboardPopup();
        popup.Global = new() { Screen = popup };
        popup.Second = new() { Screen = popup, Tag = XGlobal.XReadOnly.VIP_GLOBAL_RANK_TAG };
        popup.Friends = new() { Screen = popup };
        var pages = Ui.Stretched("Pages", 6, OwnHeight, 6, 62).Holding(
            Page(popup.Global, LeaderboardType.NormalGlobal), Page(popup.Second, LeaderboardType.SecondGlobal),
            Page(popup.Friends, LeaderboardType.FBFriend));
        popup.Global.Panel.Holding(Climb(popup));

        popup.loadingObj = LoadingWheel("Loading", 0, 40, 110);
        popup.loadFailedObj = Hidden(Ui.Box("Failed", 0, 40, 540, 320).With(new Appears()).Holding(
            Picture("Icon", 0, 70, 150, 150, Icons.Get("NoNetwork")), Saying("Text", 0, -70, 520, 110, Lettering.Head, "Leaderboard_Failed")));

        var own = RankRow.Make(LeaderboardType.None);
        popup.myInfoItem = own.Get<LeaderboardItem>()!;
        var foot = Ui.At(new(0.5f, 0), "Own", 0, OwnHeight / 2 + 10, Width - 32, OwnHeight - 20)
            .With(new Image { Sprite = Skins.Soft, Color = "5B3FA8" }).Holding(own);

        var board = Ui.Stretched("Board", Margin, 12, Margin, BoardTop).With(new Image { Sprite = Skins.Panel }).Holding(
            Ui.Stretched("Inside", 16, 22, 16, 16).With(new Image { Sprite = Skins.Paper, TakesTaps = false }),
            pages, popup.loadingObj, popup.loadFailedObj, foot, Week(popup));

        var player = RankPlayer.Make(popup, Width - 16, PlayerPlace);
        var body = Ui.Stretched("Body", 0, 0, 0, HeadHeight).Holding(Tabs(popup), player, board);
        popup.Body = (RectTransform)body.Transform;

        var whole = Screen(popup, Fair(), Frieze("Bunting", 140, Skins.Bunting), body)
            .With(popup.Global, popup.Second, popup.Friends);
        popup.Cross = LeaveButton(popup, popup.OnClose).With(new AnswersKeys());
        return whole;
    }

    static SceneObject Page(WeekBoard board, LeaderboardType type)
    {
        board.List = new LoopList
        {
            Cell = RankRow.Make(type), Spacing = RankRow.Gap, Padding = 14,
            Fill = static (cell, row) => cell.Get<LeaderboardItem>()!.ScrollCellIndex(row)
        };
        board.Panel = Hidden(Ui.Stretched(type.ToString()).With(new ClipMask { Radius = 18, Softness = 6 }).Holding(
            Ui.Stretched("List").With(new Image(), new CanvasGroup(), board.List)));
        return board.Panel;
    }

    static SceneObject Fair()
    {
        const float ground = 128;
        return Backdrop(Backdrops.Fair,
            Aside(Fairground.Balloon, 610, 800), Aside(Fairground.Balloon, -1250, 690, 0.7f),
            Aside(Fairground.Tent, -1290, ground, 0.9f), Aside(Fairground.Tent, 1330, ground, 0.8f), Aside(Fairground.Wheel, -790, ground),
            Aside(Fairground.Wheel, 1730, ground, 0.7f), Aside(Fairground.BigTent, -1760, ground), Aside(Fairground.BigTent, 860, ground),
            Aside(Fairground.Tent, -460, ground), Aside(Fairground.Tent, 470, ground, 0.75f), Aside(Fairground.Tent, -1060, ground, 0.7f));
    }

    /// <summary>Enough rows for the tallest window, and the player's.</summary>
    static SceneObject Climb(LeaderboardPopup popup)
    {
        const int rows = 16;
        var climb = popup.Climb = new() { boardPopup = popup, loopNoramlList = popup.Global.List };
        var stage = Hidden(Ui.Stretched("Climb").With(new Image(), climb));
        for (int i = 0; i <= rows; i++)
        {
            var row = RankRow.Make<LeaderboardItem_Animation>(LeaderboardType.NormalGlobal);
            climb.animationlist.Add(row.Get<LeaderboardItem_Animation>()!);
            stage.Holding(row);
        }
        climb.Sparks = new()
        {
            Sprites = [Skins.Spark], Colors = ["FFF0B0", "FFD24A"], Burst = 34, Emission = 0, Loops = false, Duration = 0.1f, PlaysOnEnable = false,
            Speed = (120, 420), Size = (20, 52), Life = (0.4f, 0.9f), Drag = 2.4f, Glows = true,
        };
        return stage.Holding(Ui.Box("Sparks", 0, 0, RankRow.Width, RankRow.Height).With(climb.Sparks));
    }

    static SceneObject Week(LeaderboardPopup popup)
    {
        SceneObject week = Ribbon("Week", -150, 0, 360, 76, ""), left = Countdown("TimeLeft", 178, 0, 300, 50);
        popup.WeekOfYear = week.GetInChildren<LanguageLocal>()!;
        popup.WeekRewardLeftTime = new() { languageKey = "Leaderboard_LeftTime" };
        popup.TimeLeft = left;
        left.Find("Text")!.With(popup.WeekRewardLeftTime);
        return Ui.At(new(0.5f, 1), "WeekLine", 0, -8, Width, 76).Holding(left, week);
    }

    static SceneObject Tabs(LeaderboardPopup popup)
    {
        var row = Ui.At(new(0.5f, 1), "Tabs", 0, TabsPlace, Width, 72)
            .With(new Image { Sprite = Skins.Groove }, new ToggleGroup(), new RowLayout { Spacing = 2, Padding = 6 },
                new ContentFitter { Horizontal = true, Vertical = false });
        return row.Holding(Tab(popup.Global, "Leaderboard_Cup", "trophy", popup.OnGlobalToggleValueChange),
            Tab(popup.Second, "Leaderboard_World", "world", popup.OnVipToggleValueChange),
            Tab(popup.Friends, "Leaderboard_Friends", "friends", popup.OnFriendToggleValueChange));

        static SceneObject Tab(WeekBoard board, string key, string icon, Action<bool> changed) =>
            TabSwitch(key, 0, 224, 60, key, board.Tab = new(), changed, icon);
    }
}
