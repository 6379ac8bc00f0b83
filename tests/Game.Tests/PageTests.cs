/*
 * Tests interface parts in small worlds built by hand. Pages go through UIManager, which keeps
 * normal and fixed ones in separate lists, while the menu, the frame rate and the message view are
 * components fastened to scene objects and driven by steps. Their effect is read from the objects
 * themselves: active state, position, text and colour.
 */
namespace LarderLane.Tests;

/// <summary>Small things that work for themselves: pages in layers, a menu that folds, the frame rate.</summary>
public sealed class PageTests
{
    sealed class Leaf : BaseUIPage;

    [Fact]
    public void Pages_cover_each_other_as_their_mode_says()
    {
        using var game = GameWorld.Empty();
        var pages = UIManager.Instance;
        Leaf a = Show("a", UIManager.UIMode.DoNothing), b = Show("b", UIManager.UIMode.HideOther);
        Assert.Equal((false, true), (a.isActive, b.isActive));
        Assert.True(pages.ClosePage());
        // Closing the covering page must bring back the one it had hidden.
        Assert.Equal((true, false), (a.isActive, b.isActive));
        Assert.False(pages.ClosePage());                        // the last one stays

        Show("b2", UIManager.UIMode.DoNothing);
        var c = Show("c", UIManager.UIMode.CloseOther);
        // CloseOther removes the pages below, so closing c would not bring a or b2 back.
        Assert.Equal([c], pages.currentPageNodes);
        Show("bar", UIManager.UIMode.DoNothing, UIManager.UIType.Fixed);
        pages.ClearFixed();
        // The bar lives in the fixed list, so clearing that leaves c alone.
        Assert.Equal((1, 0), (pages.currentPageNodes.Count, pages.currentFixedNodes.Count));
        // This page was already closed by c; closing it again must not throw.
        pages.ClosePage(a);
        Assert.Null(pages.CacheUI("Nowhere"));

        // The page is fastened to its object before it is anchored and shown, since both work on
        // that object.
        Leaf Show(string name, UIManager.UIMode mode, UIManager.UIType type = UIManager.UIType.Normal)
        {
            var page = new Leaf { name = name, mode = mode, type = type };
            _ = Ui.Stretched(name).With(page);
            pages.AnchorUIGameObject(page);
            pages.ShowPage(name, page);
            return page;
        }
    }

    [Fact]
    public void A_menu_folds_and_remembers_it()
    {
        using var game = GameWorld.Empty();
        SceneObject part = new("Part") { LocalPosition = new(10, 20, 0) }, tip = new("Tip");
        var menu = new MenuSlider { tweens = [new() { tween = part.Transform }], menuTip = tip, duration = 0.5f };
        game.World.Add(new SceneObject("Menu").With(menu).Holding(part, tip));
        game.Step();
        Assert.Equal((new Vector3(10, 20, 0), false), (part.LocalPosition, tip.Active));
        menu.Show();
        // Runs a little longer than the 0.5 seconds of the fold, so the part has arrived at zero
        // and not just near it.
        game.Run(0.6f);
        Assert.Equal((Vector3.Zero, true, false), (part.LocalPosition, tip.Active, PlayerInfo.Instance.menuSliderShow));
    }

    [Theory]
    [InlineData(60, "60.00 FPS", "6CCB4B")]
    [InlineData(15, "15.00 FPS", "FFC83D")]
    public void The_frame_rate_is_written_in_its_colour(int rate, string written, string color)
    {
        using var game = GameWorld.Empty();
        var text = new Text();
        game.World.Add(Ui.Box("Rate", 0, 0, 100, 20).With(text, new FPSHUD()));
        // Takes one step more than a second needs, 61 at 60 frames, so that rounding in 1f / rate
        // cannot leave the measured second unfinished.
        for (int i = 0; i <= rate; i++) game.World.Step(1f / rate);
        Assert.Equal((written, (Color)color), (text.Value, text.Color));
    }

    [Fact]
    public void Messages_are_kept_only_while_somebody_reads_them()
    {
        using var game = GameWorld.InMenu();
        var text = new Text();
        game.Object("FrontUI").Holding(Ui.Box("Messages", 0, 0, 400, 400).With(text, new DebugShow()));
        DebugShow.Log("unheard");
        DebugShow.SetWillShowDebugInfoByGUI(true);
        DebugShow.Log("one");
        game.Step();
        // "unheard" was logged before the view was switched on and must be missing, not merely
        // late.
        Assert.Equal("The Messages Below:\nLog:one", text.Value);
        game.Tap("Clear");
        game.Step();
        Assert.Equal("The Messages Below:", text.Value);
    }
}
