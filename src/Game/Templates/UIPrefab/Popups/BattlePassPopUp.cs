/*
 * Builds the battle pass popup: a season banner on top, and below it two coloured tracks behind a
 * list of levels. Make lays out the panel and calls Banner for the upper part and Row for the
 * list's row, which in turn is put together by Road and Reward. Each builder creates its
 * components, stores them in the fields of the popup, the row item or its road, and returns the
 * scene object that carries them. Which of the overlapping states is seen is not decided here,
 * apart from the season picture, which starts hidden.
 */
using static LarderLane.Widgets;

namespace LarderLane;

partial class BattlePassPopUp
{
    /// <summary>
    /// A track spans 191 - 120 = 71 to 191 + 120 = 311 units from the middle. That stays inside
    /// half the list's width, 314, and leaves 142 units between the tracks for the road, which is
    /// 140 wide.
    /// </summary>
    const float PanelWidth = 680, PanelHeight = 1030, ListWidth = 628, BannerHeight = 232, TrackPlace = 191, TrackWidth = 240;

    [Template("UIPrefab/Popups/BattlePassPopUp")]
    static SceneObject Make()
    {
        // These sizes give top = 453, listTop = 213 and listHeight = 698: the list starts 8 units
        // under the banner and ends 30 above the panel's lower edge at -515.
        const float top = PanelHeight / 2 - 62, listTop = top - BannerHeight - 8, listHeight = listTop + PanelHeight / 2 - 30;
        var popup = new BattlePassPopUp();
        var list = List("Levels", 0, listTop - listHeight / 2, ListWidth, listHeight, Row(), 0);
        popup.scrollRect = list.Get<LoopList>()!;
        popup.scrollRect.Padding = 0;
        // The waiting view is kept apart from the season list, which gathers the tracks and the
        // banner's scene, so that the two sets can be switched separately. They cover the same
        // area.
        popup.waiting = Ui.Box("Waiting", 0, 0, ListWidth, PanelHeight).Holding(
            Picture("Ticket", 0, top - BannerHeight / 2, 190, 190, Icons.Get("PassTicket")).With(new Breathes { Depth = 0.04f, Speed = 3 }),
            LoadingWheel("Icon", 0, 10, 110),
            Saying("Text", 0, -120, 500, 100, Lettering.Head, "Pass_Waiting"));

        var tracks = Ui.Box("Tracks", 0, listTop - listHeight / 2, ListWidth, listHeight).Holding(
            Track(-TrackPlace, Tones.Sky), Track(TrackPlace, Tones.Violet));
        popup.season.Add(tracks);
        var whole = TallPopup(popup, PanelWidth, PanelHeight, "Menu_Pass", Banner(popup, top - BannerHeight / 2), tracks, list, popup.waiting);
        // The path depends on the names TallPopup gives to its parts. If one of them changes, Find
        // no longer gets the text and building the popup fails here.
        popup.seasonIndexText = whole.Find("Panel/Title/Text")!.Get<Text>()!;
        return whole;

        SceneObject Track(float x, Tone tone) =>
            Picture("Track", x, 0, TrackWidth, listHeight, Skins.Wells[tone], new Color(1, 1, 1, 0.5f));
    }

    /// <summary>The season's picture, how long it still takes, and the way to the next level.</summary>
    static SceneObject Banner(BattlePassPopUp popup, float y)
    {
        const float width = 620, foot = 82;
        popup.seasonImg = new Image { TakesTaps = false };
        var time = Countdown("Remains", 166, BannerHeight / 2 - 34, 260, 44);
        // The foot strip is 82 high at the bottom of the banner, so its middle is 41 - 116 = -75;
        // the bar sits 2 above that and the badge 4.
        var progress = ProgressBar("Progress", 42, foot / 2 - BannerHeight / 2 + 2, 470, 44, "FFC83D");
        var level = Label("Level", 0, 3, 70, 60, Lettering.Big);
        popup.seasonRemainsText = time.Find("Text")!.Get<Text>()!;
        (popup.medalSlider, popup.medalLevel) = (progress.Get<Gauge>()!, level.Get<Text>()!);
        popup.toNextMedalMeter = popup.medalSlider.Label!;
        foreach (var text in (Text[])[popup.seasonRemainsText, popup.toNextMedalMeter]) text.Object.With(new LanguageLocal());
        var scene = Ui.Stretched("Scene");
        var picture = Ui.Stretched("Season").With(popup.seasonImg, new CanvasGroup(), new Appears { From = 1.06f, Seconds = 0.5f });
        // Scene wraps the picture, countdown, bar and badge, so this one entry stands for them
        // all. The Stage around it is not in the list.
        popup.season.Add(scene);
        return Stage(0, y, width, BannerHeight, Tones.Berry, scene.Holding(
            Ui.Stretched("Picture").With(new ClipMask { Radius = 16 }).Holding(Hidden(picture)),
            time,
            Ui.Box("Foot", 0, (foot - BannerHeight) / 2, width, foot).With(new Image { Sprite = Skins.Plate, TakesTaps = false }),
            progress,
            Picture("Badge", 50 - width / 2, foot / 2 - BannerHeight / 2 + 4, 104, 104, Skins.Badge).Holding(level)));
    }

    /// <summary>
    /// Builds the row that Make hands to the list. It holds two alternatives, a head with the
    /// column titles and a level with road and rewards, and lists them separately in TopObj and
    /// InfoObj. The road is created together with the item because Road fills its fields, and the
    /// same instance must then be attached to the row.
    /// </summary>
    static SceneObject Row()
    {
        var item = new BattlePassRewardItem { road = new BattlePassRoad() };
        var head = Ui.Box("Head", 0, 0, ListWidth, BattlePassRewardItem.HeadHeight).Holding(
            HeadOf("Prizes", -TrackPlace, Skins.BlueButton, "Pass_Prizes"), HeadOf("Medals", TrackPlace, Skins.VioletButton, "Pass_Medals"),
            Picture("Start", 0, 12, 62, 62, Icons.Get("shoes")));
        var level = Ui.Box("Level", 0, 0, ListWidth, RowStep).Holding(Road(item), Reward(item, false), Reward(item, true));
        item.TopObj.Add(head);
        item.InfoObj.Add(level);
        return Ui.Box("Row", 0, 0, ListWidth, RowStep).With(item, item.road).Holding(head, level);

        static SceneObject HeadOf(string name, float x, Sprite skin, string key) =>
            Picture(name, x, 0, TrackWidth - 12, 62, skin)
                .Holding(Saying("Text", 0, 4, TrackWidth - 48, 46, Lettering.Label with { Size = 27 }, key));
    }

    /// <summary>The level's badge on the road that leads from the last level to the next.</summary>
    static SceneObject Road(BattlePassRewardItem item)
    {
        // Measured from the row's middle, lower is the upper end of the Onward bed, which stands
        // on the row's bottom edge at -edge and is Below high.
        const float width = 30, edge = RowStep / 2, lower = BattlePassRoad.Below - edge;
        var road = item.road;
        SceneObject above = Lit("Above"), below = Lit("Below"), number = Label("Number", 0, 3, 62, 50, Lettering.Big with { Size = 38 }),
            distance = Label("Distance", 0, -59, 118, 30, Lettering.Head with { Size = 22 }).With(new LanguageLocal());
        (road.above, road.below, road.face) = ((RectTransform)above.Transform, (RectTransform)below.Transform, new Image { TakesTaps = false });
        (item.medalLevel, item.distance) = (number.Get<Text>()!, distance.Get<Text>()!);
        road.onward = Bed("Onward", lower - BattlePassRoad.Below / 2, BattlePassRoad.Below).Holding(below);
        road.runner = Picture("Runner", 0, 0, 68, 68, Skins.Rounds[Tones.Yellow]).With(new Breathes { Depth = 0.06f })
            .Holding(Ui.Box("Face", 0, 3, 50, 50).With(road.face));
        var badge = Picture("Badge", 0, 2, 96, 96, Skins.Badge).Holding(number);
        road.badge = badge.Get<Image>()!;
        // Way hangs from the row's top edge and is Above high, while Onward reaches the bottom
        // edge, so the beds of neighbouring rows meet. Changing Above or Below moves the inner
        // ends only.
        return Ui.Box("Road", 0, 0, 140, RowStep).Holding(
            Bed("Way", edge - BattlePassRoad.Above / 2, BattlePassRoad.Above).Holding(above), road.onward,
            badge, distance, road.runner);

        static SceneObject Bed(string name, float y, float height) => Plain(name, y, width, height, "453B66");

        static SceneObject Plain(string name, float y, float width, float height, Color color) =>
            Ui.Box(name, 0, y, width, height).With(new Image { Sprite = Backdrops.Plain, Color = color, KeepsShape = false, TakesTaps = false });

        // Makes a lit strip that starts with no height. Anchor and pivot are both at the top
        // centre of its bed, so a height of 40 lights the upper 40 units and more height grows
        // downwards.
        static SceneObject Lit(string name)
        {
            var lit = Plain(name, 0, width - 12, 0, "FFC83D");
            var rect = (RectTransform)lit.Transform;
            (rect.Anchor, rect.Pivot, rect.AnchoredPosition) = (new(0.5f, 1), new(0.5f, 1), default);
            return lit;
        }
    }

    /// <summary>A card with a picture of the reward, and below it a lock, a button or a tick.</summary>
    static SceneObject Reward(BattlePassRewardItem item, bool isMedal)
    {
        // Coin, food and symbol are stacked on the same spot, fieldPlace, as only one kind of
        // reward is pictured at a time. The field's upper edge lies 11 below the card's.
        const float width = TrackWidth - 14, height = RowStep - 14, field = 122, icon = 96;
        const float fieldPlace = height / 2 - field / 2 - 11, foot = 38 - height / 2;
        Image coin = new() { TakesTaps = false }, food = new() { TakesTaps = false }, symbolIcon = new() { TakesTaps = false };
        Image light = new() { Sprite = Skins.Wells[Tones.Yellow], TakesTaps = false }, back = new();
        var symbol = Ui.Box("Symbol", 0, fieldPlace, icon, icon).With(symbolIcon);
        var number = Label("Amount", 48, fieldPlace - 42, 100, 36, Lettering.Count);
        var glow = Button(isMedal ? "ClaimMedal" : "ClaimPrize", 0, foot, width - 32, 56, Skins.GreenButton,
            isMedal ? item.OnClickGetMedalReward : item.OnClickGetFreeReward, "Result_Claim").With(new Breathes { Depth = 0.025f });
        // The tick and the lock share the claim button's place at the card's foot. All three are
        // built visible, so the item has to hide those that don't match the level's state.
        SceneObject taken = Tick("Taken", 0, foot, 56).With(new Appears { From = 2.2f }),
            locked = Picture("Locked", 0, foot + 2, 44, 44, Icons.Get("lock"), new Color(1, 1, 1, 0.55f));
        // Aligned to its end, the number keeps its right edge at 48 + 50 = 98, inside the field's
        // half width of 102, and longer amounts grow to the left.
        number.Get<Text>()!.AlignX = Align.End;
        // The item has a parallel set of fields for each side. Names and values are paired by
        // position, and several have the same type, so a swapped pair would compile and show the
        // wrong picture.
        if (isMedal)
            (item.medalCoinRewardImg, item.medalFoodRewardImg, item.medalSymbolObj, item.medalSymbolRewardImg, item.medalRewardNum, item.medalAni,
                item.medalLight, item.medalBg, item.medalBgSprite, item.medalRewardClaimed, item.medalRewardLocked)
                = (coin, food, symbol, symbolIcon, number.Get<Text>()!, glow, light, back, [Skins.Card], taken, locked);
        else
            (item.normalCoinRewardImg, item.normalFoodRewardImg, item.normalSymbolObj, item.normalSymbolRewardImg, item.normalRewardNum,
                item.normalAni, item.normalLight, item.normalBg, item.normalBgSprite, item.normalRewardClaimed, item.normalRewardLocked)
                = (coin, food, symbol, symbolIcon, number.Get<Text>()!, glow, light, back, [Skins.Card], taken, locked);
        return Ui.Box(isMedal ? "Medal" : "Prize", isMedal ? TrackPlace : -TrackPlace, 0, width, height).With(back).Holding(
            Picture("Field", 0, fieldPlace, width - 22, field, Skins.Wells[isMedal ? Tones.Violet : Tones.Sky]),
            Ui.Box("Light", 0, fieldPlace, width - 22, field).With(light),
            Picture("Glow", 0, fieldPlace, field, field, Skins.Glow, new Color(1, 1, 1, 0.5f)),
            Ui.Box("Coin", 0, fieldPlace, icon, icon).With(coin), Ui.Box("Food", 0, fieldPlace, icon, icon).With(food), symbol,
            number, locked, taken, glow);
    }
}
