using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>A row of the boards: place, portrait, name and points, or the prizes of a band.</summary>
static class RankRow
{
    public const float Width = 648, Height = 92, PrizesHeight = 42, Gap = 8;
    static readonly TextStyle tinted = Lettering.Head with { Color = Color.White };

    public static SceneObject Make(LeaderboardType board) => Make<LeaderboardItem>(board);

    public static SceneObject Make<T>(LeaderboardType board) where T : LeaderboardItem, new()
    {
        var item = new T { rankType = board };
        var player = Player(item, board == LeaderboardType.FBFriend && LeaderboardItem.HasGifts ? 84 : 0);
        var row = Ui.Box("Row", 0, 0, Width, Height).With(item, new CanvasGroup()).Holding(player);
        if (board == LeaderboardType.NormalGlobal)
        {
            item.GlobalNormalShowItem = player;
            row.Holding(item.GlobalRewardShowItem = Hidden(Prizes(item)));
        }
        if (board == LeaderboardType.None) return row;
        return row.With(item.anim = new StateAnimator
        {
            RealTime = true,
            States = [new("Rest"), new("Arriving", new Clip("Arriving", 0.3f, WrapMode.Hold)
                .Scale("", Easing.OutBack, (0, 0.8f), (0.3f, 1))
                .Fade("", (0, 0), (0.12f, 1)))],
        });
    }

    static SceneObject Player(LeaderboardItem item, float roomRight)
    {
        const float left = -Width / 2, name = 236, points = 190;
        item.itemBg = new Image { TakesTaps = false };
        item.itemBgSprits = [.. Skins.Podium, Skins.Card];
        item.avatarImg = new Image { TakesTaps = false };
        item.countryRawImg = new Image { TakesTaps = false };
        item.rankNumTxt = Written(Lettering.Head with { Size = 34 }, Align.Center);
        item.playerNameTxt = Written(tinted, Align.Start);
        item.levelTxt = Written(Lettering.Body, Align.Start);
        item.playerScoreTxt = Written(tinted with { Size = 33 }, Align.End);
        item.changeColorTexts = [item.playerNameTxt, item.playerScoreTxt];
        item.changeColors = ["6A3C08", "3C4468", "6A2C14", Lettering.Head.Color];
        item.avatarBg1st = Medal(1);
        item.avatarBg2nd = Medal(2);
        item.avatarBg3rd = Medal(3);
        item.myselfBg = Ui.Stretched("Mine").With(new Image { Sprite = Skins.OwnRim, TakesTaps = false });
        var card = Ui.Box("Player", 0, 0, Width, Height).With(item.itemBg).Holding(
            item.myselfBg, item.avatarBg1st, item.avatarBg2nd, item.avatarBg3rd,
            Ui.Box("Place", left + 52, 3, 80, 46).With(item.rankNumTxt),
            Picture("Frame", left + 132, 3, 74, 74, Skins.Soft, "2B2440"),
            Ui.Box("Portrait", left + 132, 3, 68, 68)
                .With(new Image { Sprite = Skins.Wells[Tones.Sky], TakesTaps = false }, new ClipMask { Radius = 13 })
                .Holding(Ui.Stretched("Picture").With(item.avatarImg)),
            Ui.Box("Name", left + 182 + name / 2, 19, name, 36).With(item.playerNameTxt),
            Ui.Box("Flag", left + 200, -18, 36, 27).With(item.countryRawImg),
            Ui.Box("Level", left + 284, -18, 120, 28).With(item.levelTxt),
            Ui.Box("Points", -left - 24 - points / 2 - roomRight, 3, points, 44).With(item.playerScoreTxt));
        if (roomRight == 0) return card;
        item.sendRewardtoFbFriend = RoundButton("Gift", -left - 54, 3, 72, Tones.Leaf, Icons.Get("gift"), item.SendRewardToFriend);
        return card.Holding(item.sendRewardtoFbFriend);

        static Text Written(TextStyle style, Align align) => new() { Style = style, AlignX = align, KeepsSide = true, Wraps = false, ReadsMarks = false };
        static SceneObject Medal(int place) => Picture("Medal" + place, left + 52, 2, 80, 80, Icons.Get("medal" + place));
    }

    /// <summary>A band's head. Its goods stand side by side at the right.</summary>
    static SceneObject Prizes(LeaderboardItem item)
    {
        const float cellWidth = 142, words = 220;
        var goods = new WeekRewardItem { iconImg = new Image { TakesTaps = false }, numTxt = White() };
        var cell = Ui.Box("Goods", 0, 0, cellWidth, PrizesHeight).With(goods).Holding(
            Ui.Box("Icon", -cellWidth / 2 + 22, 1, 38, 38).With(goods.iconImg), Ui.Box("Amount", 22, 1, cellWidth - 46, 36).With(goods.numTxt));
        item.WeekRewardVerticalScrollRect = new LoopList
        {
            Cell = cell, Axis = Axis.Horizontal, Fill = static (cell, row) => cell.Get<ScrollCellCallBack>()?.ScrollCellIndex(row)
        };
        var list = Ui.At(new(1, 0.5f), "List", -8, 0, 2 * cellWidth, PrizesHeight).With(item.WeekRewardVerticalScrollRect);
        ((RectTransform)list.Transform).Pivot = new(1, 0.5f);
        item.weekshowTip = new() { languageKey = "Leaderboard_Top3Reward" };
        return Ui.Box("Prizes", 0, 0, Width - 8, PrizesHeight).With(new Image { Sprite = Skins.Soft, Color = "6A4CCB", TakesTaps = false }).Holding(
            Picture("Gift", -Width / 2 + 34, 1, 36, 36, Icons.Get("gift")),
            Ui.Box("Band", -Width / 2 + 62 + words / 2, 1, words, 36).With(White(), item.weekshowTip), list);

        static Text White() => new() { Style = Lettering.Count with { Size = 25 }, AlignX = Align.Start, Wraps = false };
    }
}
