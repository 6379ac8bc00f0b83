using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>
/// The bar is six places wide: the chosen tab takes two, those on its right stand one place further. Clips move tabs and lines between
/// these places; the highlight slides below them.
/// </summary>
static class TabBar
{
    public const float BarHeight = 140;
    const float Place = 120, HighlightWidth = Place * 2 - 4, ClipSeconds = 0.3f;
    const int Tabs = 5, First = 2;

    [Template("UIPrefab/TabBar")]
    internal static SceneObject Make()
    {
        (string Key, string Icon)[] tabs = [("Tab_Shop", "shop"), ("Tab_Characters", "character"), ("Tab_Main", "home"), ("Tab_Map", "map"),
            ("Tab_Rank", "trophy")];
        var bar = new MainButtomButtonCtrl { selectBtnTextKey = [.. tabs.Select(static tab => tab.Key)], scrollBarCurve = Curve.Ease(0, 1) };
        bar.scrollBarVales = [.. tabs.Select(static (_, i) => MainButtomButtonCtrl.LastValue * i / (Tabs - 1))];
        SceneObject row = Ui.Stretched("Tabs"), lines = Ui.Stretched("Lines");
        for (int i = 0; i < Tabs; i++) row.Holding(MakeTab(bar, i, tabs[i].Key, tabs[i].Icon));
        for (int i = 0; i < Tabs - 1; i++) lines.Holding(MakeLine(bar, i));

        (bar.cardOpenLock, bar.cardOpenUnLock) = Lock(0);
        (bar.characterLock, bar.characterUnLock) = Lock(1);
        (bar.dinnerLock, bar.dinnerUnLock) = Lock(3);
        (bar.rankLock, bar.rankUnLock) = Lock(4);
        (bar.CardOpenRedPoint, bar.CharacterRedPoint, bar.DinnerRedPoint) = (Dot(0), Dot(1), Dot(3));
        (bar.CharacterYellow, bar.DinnerYellow) = (Calling("CharacterYellow", -180), Calling("DinnerYellow", 180));

        row.Holding(MakeMasks(bar));
        return Ui.At(new(0.5f, 0), "Lower Edge", 0, 0, 0, 0).Holding(
            Ui.Box("TabBar", 0, BarHeight / 2, Canvas.Width, BarHeight).With(bar, new CanvasGroup(), new Appears { From = 1 }).Holding(
                Ui.Box("Bar", 0, -14, Canvas.Width + 2 * Beside, BarHeight - 20).With(new Image { Sprite = Skins.Bar, FillsWindow = true, TakesTaps = false })
                    .Holding(Quiet(-1), Quiet(1)),
                Ui.Stretched("Under").Holding(bar.CharacterYellow, bar.DinnerYellow, lines, MakeHighlight(bar)),
                row));

        // nothing can be pressed there, so the bar steps back
        static SceneObject Quiet(int side)
        {
            var dusk = Ui.Box("Quiet", side * (Canvas.Width + Beside) / 2, 0, Beside, BarHeight - 20)
                .With(new Image { Sprite = Backdrops.Dusk, Color = new(0.1f, 0.13f, 0.36f, 0.72f), KeepsShape = false, FillsWindow = true, TakesTaps = false });
            dusk.LocalScale = new(side, 1, 1);
            return dusk;
        }

        (Image Closed, Image Open) Lock(int tab)
        {
            Image closed = new() { Sprite = Icons.Get("lock"), TakesTaps = false },
                open = new() { Sprite = Skins.Glow, Alpha = 0.28f, TakesTaps = false };
            var look = Ui.Box("Open", 0, -8, 120, 120).With(open).Holding(
                Picture("Shine", 0, 0, 70, 70, Skins.Glow, new Color(1, 1, 1, 0.2f)));
            var holder = bar.btnAnis[tab].Object.Holding(look, Ui.Box("Lock", 26, -30, 46, 46).With(closed));
            holder.Find("Icon")!.SetLast();
            holder.Find("Lock")!.SetLast();
            return (closed, open);
        }

        SceneObject Dot(int tab)
        {
            var dot = Hidden(RedDot("Dot", 36, 34));
            bar.btnAnis[tab].Object.Holding(dot);
            return dot;
        }

        static SceneObject Calling(string name, float x) => Hidden(Picture(name, x, -10, Place - 8, BarHeight - 34, Skins.Wells[Tones.Yellow]));
    }

    static SceneObject MakeTab(MainButtomButtonCtrl bar, int i, string key, string icon)
    {
        var clips = new BtnClips
        {
            btn_leftIn = TabClip(i, "btn_leftIn", i - 1, i), btn_leftIn_2 = TabClip(i, "btn_leftIn_2", i - 1, i + 1),
            btn_RightIn = TabClip(i, "btn_RightIn", i + 1, i), btn_RightIn_2 = TabClip(i, "btn_RightIn_2", i + 1, i - 1),
            btn_leftOut = TabClip(i, "btn_leftOut", i, i - 1), btn_RightOut = TabClip(i, "btn_RightOut", i, i + 1),
        };
        var player = new ClipPlayer
        {
            Clips = [clips.btn_leftIn, clips.btn_leftIn_2, clips.btn_RightIn, clips.btn_RightIn_2, clips.btn_leftOut, clips.btn_RightOut],
            RealTime = true
        };
        if (i == First) player.AddClip(TabClip(i, "UIMenuBtn_Start", i, i));
        var tab = Ui.Box(key, PlaceOf(i, First), 0, Place, BarHeight).With(player).Holding(
            Ui.Stretched("Area").With(new Image(), new Button { Clicked = () => bar.OnTap(i), Sound = "sfx_ui_tab" }),
            Picture("Icon", 0, IconHeight(i == First), 74, 74, Icons.Get(icon)));
        tab.Find("Icon")!.LocalScale = new(IconSize(i == First));
        bar.btnAnis.Add(player);
        bar.btnClips.Add(clips);
        return tab;
    }

    /// <summary>The line between a tab and the next one.</summary>
    static SceneObject MakeLine(MainButtomButtonCtrl bar, int i)
    {
        var clips = new BtnClips { btn_leftOut = LineClip("line_left", i, i, i + 1), btn_RightOut = LineClip("line_right", i, i + 1, i) };
        var player = new ClipPlayer { Clips = [clips.btn_leftOut, clips.btn_RightOut], RealTime = true };
        bar.lineAnis.Add(player);
        bar.lineClips.Add(clips);
        return Ui.Box("Line", LinePlace(i, First), -10, 3, 74)
            .With(new Image { Sprite = Backdrops.Plain, Color = new Color(0.05f, 0.2f, 0.5f, 0.35f), KeepsShape = false, TakesTaps = false }, player);
    }

    // ---- what darkens the bar while a lesson leads to one of its tabs

    /// <summary>One mask for the menu's tab, which rises above the bar, and one for each place of the others.</summary>
    static SceneObject[] MakeMasks(MainButtomButtonCtrl bar)
    {
        var whole = Ui.Box("Mask", 0, 0, Canvas.Width + 8, BarHeight).With(new Image()).Holding(
            Shadow("Left", -Place * 2 - 2, Place * 2 + 4), Picture("Chosen", 0, 2, HighlightWidth, BarHeight + 10, Skins.ChosenTab, shade),
            Shadow("Right", Place * 2 + 2, Place * 2 + 4), FarShadow(-1), FarShadow(1));
        var masks = Ui.Stretched("Masks").With(new Image { TakesTaps = false });
        for (int i = 0; i < Tabs + 1; i++)
        {
            var mask = Shadow("Mask" + i, (i - Tabs / 2f) * Place, Place);
            if (i is 0 or Tabs) mask.Holding(Ui.Box("Up", 0, 17, 0, 0).Holding(FarShadow(i == 0 ? -1 : 1, (i - Tabs / 2f) * Place)));
            bar.toturailDinnerMasks.Add(mask.Get<Image>()!);
            masks.Holding(Hidden(mask));
        }
        (bar.toturailMask, bar.toturailDinnerMask) = (whole.Get<Image>(), masks.Get<Image>());
        return [Hidden(whole), Hidden(masks)];
    }

    /// <summary>On the bar beside the tabs, seen from their middle.</summary>
    static SceneObject FarShadow(int side, float middle = 0)
    {
        var shadow = Shadow("Far", side * (Canvas.Width + Beside) / 2 - middle, Beside);
        shadow.Get<Image>()!.FillsWindow = true;
        return shadow;
    }

    static SceneObject Shadow(string name, float x, float width) => Ui.Box(name, x, -17, width, BarHeight - 14)
        .With(new Image { Sprite = Backdrops.Plain, Color = shade, KeepsShape = false });

    static readonly Color shade = new(0.11f, 0.08f, 0.2f, 0.62f);

    /// <summary>The middle of a tab while another one, or itself, is the chosen one.</summary>
    static float PlaceOf(int tab, int chosen) => (tab + (tab < chosen ? 0.5f : tab == chosen ? 1 : 1.5f) - 3) * Place;
    static float LinePlace(int line, int chosen) => (line + (chosen <= line ? 2 : 1) - 3) * Place;
    static float IconHeight(bool chosen) => chosen ? 20 : -6;
    static float IconSize(bool chosen) => chosen ? 1.28f : 1;

    /// <summary>How a tab moves when the chosen one changes.</summary>
    static Clip TabClip(int tab, string name, int before, int after) => new Clip(name, ClipSeconds)
        .Move("", Easing.OutBack, (0, new(PlaceOf(tab, before), 0, 0)), (ClipSeconds, new(PlaceOf(tab, after), 0, 0)))
        .Move("Icon", Easing.OutBack, (0, new(0, IconHeight(tab == before), 0)), (ClipSeconds, new(0, IconHeight(tab == after), 0)))
        .Scale("Icon", Easing.OutBack, (0, IconSize(tab == before)), (ClipSeconds, IconSize(tab == after)));

    static Clip LineClip(string name, int line, int before, int after) => new Clip(name, ClipSeconds)
        .Move("", (0, new(LinePlace(line, before), -10, 0)), (ClipSeconds, new(LinePlace(line, after), -10, 0)));

    /// <summary>The raised field of the chosen tab, with its name. Its track reaches further than the last tab, as the last value is not 1.</summary>
    static SceneObject MakeHighlight(MainButtomButtonCtrl bar)
    {
        const float width = Place * 2, way = (Canvas.Width - width) / MainButtomButtonCtrl.LastValue;
        var fill = new Image { Sprite = Skins.ChosenTab, TakesTaps = false };
        SceneObject left = Picture("Left", -width / 2 + 20, 18, 22, 30, Skins.TabArrow),
            right = Picture("Right", width / 2 - 20, 18, 22, 30, Skins.TabArrow);
        left.LocalScale = new(-1, 1, 1);
        bar.selectBtnText = new Text { Style = Lettering.Label with { Size = 25 } };
        (bar.sliderFillImg, bar.sliderLeftArrowImg, bar.sliderRightArrowImg) = (fill, left.Get<Image>(), right.Get<Image>());
        (bar.blueFill, bar.blueLeftArrow, bar.blueRightArrow) = (Skins.ChosenTab, Skins.TabArrow, Skins.TabArrow);
        (bar.yellowFill, bar.yellowLeftArrow, bar.yellowRightArrow) = (Skins.CallingTab, Skins.CallingTabArrow, Skins.CallingTabArrow);
        bar.openBoxColor = "FFF6D0";
        bar.lightMove = Gleam(width, BarHeight);
        var handle = Ui.At(new(0, 0.5f), "Chosen", 0, 0, HighlightWidth, BarHeight + 10).With(fill).Holding(
            bar.lightMove, left, right, Ui.Box("Name", 0, -40, width - 40, 36).With(bar.selectBtnText, new LanguageLocal()));
        bar.scrollbar = new Slider { Handle = (RectTransform)handle.Transform, Value = bar.scrollBarVales[First] };
        return Ui.Box("Highlight", -Canvas.Width / 2 + width / 2 + way / 2, 2, way, BarHeight).With(bar.scrollbar).Holding(handle);
    }
}
