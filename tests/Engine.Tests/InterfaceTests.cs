/*
 * Checks layout, tapping, scrolling, text and widgets on one root canvas that the constructor adds
 * to a World; xUnit makes a new instance for each test case. Put hangs objects below that canvas,
 * and Board makes boxes that take taps. Gestures go through Input and show their effect after
 * World.Step, while Interface.Tap and TopmostAt answer at once. The canvas is 720 x 1280 units for
 * a 9 to 16 picture and stands in the world at half that size, so many expected values are halved.
 */
namespace LarderLane.Tests;

public sealed class InterfaceTests : IDisposable
{
    readonly World _world = new();
    readonly SceneObject _canvas;

    public InterfaceTests()
    {
        Log.Silent.Value = true;
        _canvas = _world.Add(new SceneObject("Canvas", new RectTransform()) { Components = [new Canvas()] });
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Passing false keeps the child's placement relative to its new parent. SetParent without it
    /// keeps the place in the world instead, as the end of Rectangles_hang_by_their_anchors shows.
    /// </summary>
    SceneObject Put(SceneObject child, SceneObject? parent = null)
    {
        child.SetParent(parent ?? _canvas, false);
        return child;
    }

    static SceneObject Board(string name, float x, float y, float w, float h, params Component[] components)
    {
        var board = Ui.Box(name, x, y, w, h);
        // A plain Ui.Box is not found by taps; the blocker is what makes this one catch them.
        board.Add(new TapBlocker());
        foreach (var component in components) board.Add(component);
        return board;
    }

    static RectTransform Rect(SceneObject of) => (RectTransform)of.Transform;
    static Vector2 Pixel(Vector3 world) => InterfaceSystem.ToScreen(world);

    /// <summary>
    /// Both from and way are in world units, so a way of 50 crosses 100 canvas units. The press
    /// gets a frame of its own before the first move, and the release another after the last. With
    /// no way and one frame this is a plain click.
    /// </summary>
    void Drag(Vector3 from, Vector3 way, int frames = 10, bool letGo = true)
    {
        Input.Press(Pixel(from));
        _world.Step(1 / 60f);
        for (int i = 1; i <= frames; i++)
        {
            Input.Move(Pixel(from + way * i / frames));
            _world.Step(1 / 60f);
        }
        if (!letGo) return;
        Input.Release(Pixel(from + way));
        _world.Step(1 / 60f);
    }

    /// <summary>
    /// The size is the parent's size times the span of the anchors, plus SizeDelta; the local
    /// position counts from the parent's centre. In the last row the width is 400 * 1 - 40 = 360.
    /// Its pivot of 0.25 picks the point a quarter along the anchors, -200 + 100 = -100, and the
    /// lower edge gives y = -100 + 8 = -92.
    /// </summary>
    [Theory]
    // anchors, pivot, position, size      → size, local position in a parent of 400 x 200
    [InlineData(0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 10, 20, 100, 50, 100, 50, 10, 20)]
    [InlineData(0, 0, 1, 1, 0.5f, 0.5f, 0, 0, 0, 0, 400, 200, 0, 0)]
    [InlineData(0, 0, 1, 1, 0.5f, 0.5f, 5, 0, -20, -40, 380, 160, 5, 0)]
    [InlineData(0, 1, 0, 1, 0, 1, 10, -10, 60, 30, 60, 30, -190, 90)]
    [InlineData(0, 0, 1, 0, 0.25f, 0, 0, 8, -40, 20, 360, 20, -100, -92)]
    public void Rectangles_hang_by_their_anchors(float ax, float ay, float bx, float by, float px, float py, float x, float y, float w, float h,
        float width, float height, float localX, float localY)
    {
        var parent = Put(Ui.Box("parent", 0, 0, 400, 200));
        var rect = Rect(Put(new SceneObject("child",
            new RectTransform
            {
                AnchorMin = new(ax, ay), AnchorMax = new(bx, by), Pivot = new(px, py), AnchoredPosition = new(x, y), SizeDelta = new(w, h)
            }), parent));
        Assert.Equal(new Vector2(width, height), rect.Size);
        Assert.Equal(new Vector3(localX, localY, 0), rect.LocalPosition);

        // every form of writing agrees with every form of reading
        var (min, max) = (rect.OffsetMin, rect.OffsetMax);
        // Moving one corner must leave the opposite one where it was, so the size changes along
        // with the position.
        rect.OffsetMin += new Vector2(7, 3);
        Assert.Equal(max, rect.OffsetMax);
        rect.OffsetMin = min;
        rect.LocalPosition = new(1, 2, 0);
        rect.Position += new Vector3(5, 0, 0);                      // the canvas shows everything half as large
        // Five world units are ten local ones, so the local x is now 1 + 10 = 11. The anchored
        // position shifts by as much as the local one: in the first row 10 + 11 - 10 = 11.
        Assert.Equal(new Vector2(x + 11 - localX, y + 2 - localY), rect.AnchoredPosition);
        rect.LocalPosition = new(localX, localY, 0);

        Rect(parent).Size = new(800, 200);
        // The parent grew by 400, and the child takes the share its anchors span: all of it from 0
        // to 1, nothing when both anchors coincide.
        Assert.Equal(width + 400 * (bx - ax), rect.Width);
        Rect(parent).Size = new(400, 200);
        Assert.Equal(width, rect.Width);
        var place = rect.Position;
        // Here the world position has to survive, although the new parent has another size and the
        // anchors now refer to that.
        rect.Object.SetParent(_canvas);
        Assert.True(Vector3.Distance(place, rect.Position) < 1e-3f);
    }

    [Fact]
    public void Taps_reach_what_is_seen_on_top()
    {
        var clicks = new List<string>();
        SceneObject Button(string name, float x, float w) => Board(name, x, 0, w, 100, new Button { Clicked = () => clicks.Add(name) });
        // Low spans -150 to 150 and high -30 to 70, so the point tested, the middle of high at 20,
        // lies on both and their order alone decides.
        var low = Put(Button("low", 0, 300));
        var high = Put(Button("high", 20, 100));
        var at = high.Position;
        string? Top() => _world.Interface.TopmostAt(at)?.Name;

        Assert.Equal("high", Top());
        low.SetLast();
        Assert.Equal("low", Top());
        // A canvas of its own with a higher order beats the order among siblings. Destroying it
        // must count at once, without a step in between.
        var own = high.Add(new Canvas { Order = 5 });
        Assert.Equal("high", Top());
        own.Destroy();
        Assert.Equal("low", Top());
        // At scale zero low covers no point. Turning a point into a share of it would divide by
        // zero, so the results are checked for NaN as well.
        low.LocalScale = Vector3.Zero;
        Assert.Equal("high", Top());
        Assert.False(float.IsNaN(low.Position.X + Rect(low).ToShare(at).X));
        high.Get<Button>()!.Interactable = false;                  // dead, but still in the way
        low.LocalScale = Vector3.One;
        low.SetFirst();
        // Tap fails for low because high covers it. For high it succeeds although the button is
        // dead: the result tells that the object was reached, not that Clicked ran. The list at
        // the end therefore holds only "low".
        Assert.False(_world.Interface.Tap(low));
        Assert.True(_world.Interface.Tap(high));
        high.Active = false;
        Assert.True(_world.Interface.Tap(low));
        // The mask ends at -150 and low keeps its place when it moves under it, so the part of low
        // at 20 is cut away and cannot be tapped either.
        var mask = Put(Ui.Box("mask", -200, 0, 100, 100));
        mask.Add(new ClipMask());
        low.SetParent(mask);
        Assert.Null(Top());
        _canvas.Get<Canvas>()!.Enabled = false;
        Assert.Null(_world.Interface.TopmostAt(mask.Position));
        Assert.Equal(["low"], clicks);
    }

    [Fact]
    public void Beside_the_picture_only_what_is_drawn_there_takes_taps()
    {
        Picture.Fit(1920, 1080);
        // The canvas reaches from -360 to 360 here, so a board at -500 lies in the free strip
        // beside the picture. FillsWindow is what lets it take taps there.
        var parked = Put(Board("parked", -500, 0, 100, 100));
        Assert.Null(_world.Interface.TopmostAt(parked.Position));
        parked.Get<TapBlocker>()!.FillsWindow = true;
        Assert.Equal(parked, _world.Interface.TopmostAt(parked.Position));
    }

    /// <summary>
    /// The canvas stays 1280 high, so half its width is 1280 * width / height / 2: 640 for a square
    /// window and 1137.8 for 1920 x 1080. For 2560 x 1080 that would be 1517, but the width is
    /// capped at 1137.8.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 360)]
    [InlineData(1080, 1080, 640)]
    [InlineData(1920, 1080, 1137.8f)]
    [InlineData(2560, 1080, 1137.8f)]                             // the corners of a still wider window are too far from the road
    public void A_wide_canvas_takes_its_corners_along_and_what_waits_beside_it_takes_no_taps(int width, int height, float edge)
    {
        var wide = Put(Ui.Stretched("wide"));
        wide.Add(new Canvas { IsWide = true });
        SceneObject sign = Put(Board("sign", 0, 0, 80, 80), wide), parked = Put(Board("parked", 0, 0, 80, 80), wide);
        // Both hang by the right edge. The sign ends 10 units inside it, while the parked board
        // begins 20 units outside and must be out of reach even where the window goes on beyond
        // the canvas.
        Rect(sign).Anchor = Rect(parked).Anchor = new(1, 0.5f);
        (Rect(sign).AnchoredPosition, Rect(parked).AnchoredPosition) = (new(-50, 0), new(60, 0));
        Picture.Fit(width, height);
        _world.Step(0.02f);
        Assert.Equal((edge - 50) * Canvas.RootScale, sign.Position.X, 1f);
        Assert.Equal(sign, _world.Interface.TopmostAt(sign.Position));
        Assert.Null(_world.Interface.TopmostAt(parked.Position));
    }

    [Fact]
    public void What_hangs_by_an_edge_hangs_by_the_windows_edge()
    {
        var top = Put(Ui.At(new(0.5f, 1), "top", 0, -50, 100, 100));
        float usual = top.Position.Y;
        // A picture 720 wide is 1280 high, which leaves 1680 - 1280 = 400, half of it above. The
        // box rises by those 200 units. The wide window has its free strips at the sides, so there
        // the height is as before.
        Picture.Fit(720, 1680);
        _world.Step(0.02f);
        Assert.Equal(usual + 200 * Canvas.RootScale, top.Position.Y, 0.01f);
        Picture.Fit(1920, 1080);
        _world.Step(0.02f);
        Assert.Equal(usual, top.Position.Y, 0.01f);
    }

    /// <summary>
    /// Writes down each pointer call it gets, so a test can compare the whole sequence as one
    /// string. Down and up also carry the finger's id.
    /// </summary>
    sealed class Listener(List<string> log) : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IPointerClick, IDragBegin, IDrag, IDragEnd
    {
        public void OnPointerDown(PointerEvent e) => log.Add("down " + e.Id);
        public void OnPointerUp(PointerEvent e) => log.Add("up " + e.Id);
        public void OnPointerEnter(PointerEvent e) => log.Add("enter");
        public void OnPointerExit(PointerEvent e) => log.Add("exit");
        public void OnPointerClick(PointerEvent e) => log.Add("click");
        public void OnDragBegin(PointerEvent e) => log.Add("begin");
        public void OnDrag(PointerEvent e) => log.Add("drag");
        public void OnDragEnd(PointerEvent e) => log.Add("end");
    }

    [Fact]
    public void A_finger_tells_its_story_in_order()
    {
        var log = new List<string>();
        var board = Put(Board("board", 0, 0, 200, 200, new Listener(log)));
        // Press and release are queued together, so the run has to span several frames for the
        // finger to begin, end and leave.
        Input.Press(Pixel(board.Position), 3);
        Input.Release(Pixel(board.Position), 3);
        _world.Run(0.1f);
        Assert.Equal("enter, down 3, up 3, click, exit", string.Join(", ", log));
        log.Clear();
        // The board reaches 50 world units from its middle. The first move, to 40, starts the drag
        // inside; the second, to 80, leaves the board, and the drag goes on there. A gesture that
        // became a drag gives no click.
        Drag(board.Position, new(80, 0, 0), 2);
        Assert.Equal("enter, down 0, begin, drag, exit, drag, up 0, end", string.Join(", ", log));
    }

    /// <summary>As when a double click on a heap of gems would also press "Buy" in the question that opens there.</summary>
    [Fact]
    public void The_second_half_of_a_double_click_presses_nothing_new()
    {
        int bought = 0;
        var buy = Board("buy", 0, 0, 100, 100, new Button { Clicked = () => bought++ });
        var gems = Put(Board("gems", 0, 0, 100, 100, new Button { Clicked = () => buy.Active = true }));
        Put(buy).Active = false;
        // The first click opens "buy" above the gems. The second lands on it too soon after it
        // appeared and buys nothing; the third, after half a second, counts.
        foreach (var (pause, expected) in (ReadOnlySpan<(float, int)>)[(0, 0), (0.15f, 0), (0.5f, 1)])
        {
            _world.Run(pause);
            Drag(gems.Position, default, 1);
            Assert.Equal((true, expected), (buy.Active, bought));
        }
    }

    [Fact]
    public void Lists_scroll_by_their_axis_and_let_buttons_be()
    {
        int clicks = 0;
        ScrollView Scroll(Axis axis, SceneObject content) =>
            new() { Content = Rect(content), Horizontal = axis == Axis.Horizontal, Vertical = axis == Axis.Vertical };
        // The page can travel 1200 - 400 = 800 units and the row 900 - 400 = 500. These are the
        // lengths that turn a drag into a change of position between 0 and 1.
        SceneObject page = Ui.Box("page", 0, 0, 400, 1200), row = Ui.Box("row", 0, 0, 900, 100);
        var outer = Scroll(Axis.Vertical, page);
        var inner = Scroll(Axis.Horizontal, row);
        Put(page, Put(Board("outer", 0, 0, 400, 400, outer)));
        Put(row, Put(Board("inner", 0, 0, 400, 100, inner), page));
        var button = Put(Board("button", 0, 0, 400, 90, new Button { Clicked = () => clicks++ }), row);
        outer.VerticalPosition = inner.HorizontalPosition = 0.5f;
        var middle = button.Position;

        // 50 to the left are 100 units, or 100 / 500 = 0.2 of the row's travel. The 4 upwards must
        // not leak into the outer list.
        Drag(middle, new(-50, 4, 0));
        Assert.Equal(0.5f + 100 / 500f, inner.HorizontalPosition, 1);
        Assert.Equal(0.5f, outer.VerticalPosition, 3);
        // Whatever glide is left has to die away before the next drag is judged.
        _world.Run(2);
        // An upward drag that starts on the inner list is passed to the outer one. 30 are 60
        // units, 60 / 800 = 0.075, so about 0.425 is expected; 1 is the top and 0 the bottom. The
        // button under the finger stays unclicked in both drags.
        Drag(middle, new(0, 30, 0));
        Assert.True(outer.VerticalPosition < 0.47f);
        Assert.Equal(0, clicks);

        outer.VerticalPosition = 0.5f;                              // the wheel, beside the column
        // 60 world units are 120 canvas units above the middle, clear of the inner list, which
        // reaches only 50 up, but still level with the outer one.
        Input.Move(InterfaceSystem.ToScreen(middle + new Vector3(0, 60, 0)) with { X = -50 });
        Input.Scroll(-1);
        _world.Run(1);
        Assert.InRange(outer.VerticalPosition, 0, 0.49f);

        outer.VerticalPosition = 1.4f;                              // beyond its end: it stands there, then comes back
        Assert.Equal(1.4f, outer.VerticalPosition, 3);
        _world.Run(1);
        Assert.Equal(1, outer.VerticalPosition, 3);
    }

    [Fact]
    public void Long_lists_fill_only_what_is_seen()
    {
        var filled = new List<int>();
        var cell = Ui.Box("cell", 0, 0, 300, 100);
        cell.Add(new TapBlocker());
        var list = new LoopList
        {
            Cell = cell, Count = 5000, Fill = (cell, row) =>
            {
                filled.Add(row);
                cell.Name = "row " + row;
                Rect(cell).Height = row % 2 == 0 ? 50 : 150;        // not what the template promised
            },
        };
        var board = Put(Board("list", 0, 0, 300, 600, list));
        list.Refill();
        // Rows 0 to 5 take 3 * 50 + 3 * 150 = 600, the whole board, and row 6 is filled as well.
        // The order of filling is left open, hence the sorting.
        Assert.Equal([0, 1, 2, 3, 4, 5, 6], filled.Order());
        Assert.Equal(board.Position.Y + 150 - 12.5f, list.CellOf(0)!.Position.Y, 2);

        list.Refill(3000);
        Assert.Equal(3000, list.FirstRow);
        Assert.Equal(board.Position.Y + 150, TopOf(list.CellOf(3000)!), 1);
        float place = TopOf(list.CellOf(3001)!);
        // 400 units are 200 in the world. Rows above 3000 get their true heights only when filled,
        // and the row already seen must move by exactly the distance scrolled all the same.
        list.ScrollBy(-400);                                        // upwards into rows of unknown height: nothing may jump
        Assert.Equal(place - 200, TopOf(list.CellOf(3001)!), 1);
        // Cells are used again for other rows, so their number follows the height of the board and
        // not the 5000 rows.
        Assert.True(board.FindDeep("Content")!.Children.Count < 16);

        list.Padding = 10;                                          // some of the row before is seen, and lower than it seemed
        list.Refill(2001);
        Assert.Equal(board.Position.Y + 150 - 5, TopOf(list.CellOf(2001)!), 1);
        list.Padding = 0;

        // Farther than the whole list, about 5000 * 100 units, so the scrolling has to stop at the
        // last row.
        list.ScrollBy(1e6f);
        Assert.NotNull(list.CellOf(4999));
        // The list still stands at its old end. Two rows do not fill the board, so Refresh must
        // bring it back to row 0 at the top.
        list.Count = 2;
        list.Refresh();
        Assert.Equal(board.Position.Y + 150, TopOf(list.CellOf(0)!), 1);
        Assert.Null(list.CellOf(2));
        list.Clear();
        Assert.Null(list.CellOf(0));

        // Half the height reaches from the centre to the top, and the canvas halves it again,
        // hence the quarter.
        static float TopOf(SceneObject cell) => cell.Position.Y + Rect(cell).Height / 4;
    }

    [Fact]
    public void Wheels_come_to_rest_on_one_cell()
    {
        var chosen = new List<int>();
        var wheel = new SnapList { Count = 20, Selected = chosen.Add, DragLength = 50 };
        var board = Put(Board("wheel", 0, 0, 200, 400, wheel));
        wheel.JumpTo(5);
        Drag(board.Position, new(0, 120, 0), 40);
        _world.Run(1);
        // The drag may end on 7 or 8, but Position must equal the whole Index, so the wheel does
        // not rest between two cells.
        Assert.Equal(wheel.Index, wheel.Position);
        Assert.InRange(wheel.Index, 7, 8);
        // 99 is past the end and is held to the last index, 19. The glide passes at least ten
        // cells, yet three calls of Selected are all there are, so cells on the way are not
        // reported one by one.
        wheel.GlideTo(99);
        _world.Run(2);
        Assert.Equal(19, chosen[^1]);
        Assert.Equal(3, chosen.Count);
    }

    /// <summary>
    /// Chinese and Thai have no spaces between words and must still break: 16 signs of about 30
    /// each need 480, three lines of 200. Colour tags take no width, and a line feed starts a new
    /// line.
    /// </summary>
    [Theory]
    [InlineData("Collect coins", 400, 1)]
    [InlineData("Collect coins and open a card bag", 300, 2)]
    [InlineData("<color=#FF0000>Collect</color> coins\nagain", 400, 2)]
    [InlineData("在一次奔跑中收集金币打开新的卡包", 200, 3)]
    [InlineData("เก็บเหรียญในการวิ่งครั้งเดียวแล้วเปิดซองการ์ดใหม่", 400, 2)]
    [InlineData("Donaudampfschifffahrtsgesellschaft", 300, 1)]     // no place to break: it shrinks
    public void Texts_wrap_and_shrink_into_their_box(string value, float width, int lines)
    {
        var text = new Text { Value = value, Size = 30 };
        Put(Ui.Box("text", 0, 0, width, 120)).Add(text);
        Assert.Equal(lines, text.Fitted.Lines);
        Assert.Equal(value.StartsWith("Donau"), text.Fitted.Size < 30);
        Assert.True(text.Measure(width).Y >= lines * 30);
        // The second argument goes in front, and the groups of thousands are held together by
        // no-break spaces, so a number is not torn at a line end.
        text.SetNumber(1234567, "x");
        Assert.Equal("x1\u00A0234\u00A0567", text.Value);
    }

    [Fact]
    public void Arabic_runs_to_the_left_and_its_numbers_to_the_right()
    {
        const string value = "اجمع <color=#FFD84A>25\u00A0007 عملة</color> الآن";             // the groups of a number stay in their order
        var text = new Text { Value = value, Language = "ar", AlignX = Align.Start };
        Put(Ui.Box("text", 0, 0, 600, 60)).Add(text);
        // Finds a letter's place through Cluster, the index of the character in the source text
        // that a glyph was made from.
        float At(char c)
        {
            foreach (var glyph in text.Layout.Glyphs)
                if (text.Layout.Source!.Text[glyph.Cluster] == c) return glyph.X;
            return float.NaN;
        }
        // Listed from right to left. Within the number 2 stands leftmost, because digits run to
        // the right even here, so its characters appear in reverse.
        float[] places = [At('ج'), At('7'), At('\u00A0'), At('5'), At('2'), At('ع'), At('آ')];
        Assert.Equal(places.OrderDescending(), places);
        Assert.InRange(places[0], 500, 600);                        // its start is on the right
    }

    [Fact]
    public void Cards_grow_with_their_text()
    {
        var text = new Text { Value = "short", Size = 20 };
        var line = Ui.Box("line", 0, 0, 10, 10);
        line.Add(text);
        var card = Put(Ui.Box("card", 0, 0, 200, 10));
        card.Add(new ColumnLayout { Padding = 10, Spacing = 5, SizesAlong = true, FillsAcross = true });
        card.Add(new ContentFitter());
        Put(line, card);
        Put(Ui.Box("foot", 0, 0, 50, 30), card);
        _world.Step(0.02f);
        float low = Rect(card).Height;
        // Padding, one line of 24 for size 20, spacing, foot, padding: 79 in all. The line's own
        // height of 10 is replaced by what its text needs, and its width becomes 200 - 2 * 10 =
        // 180.
        Assert.Equal(10 + 24 + 5 + 30 + 10, low, 1);
        Assert.Equal(180, Rect(line).Width);
        text.Value = "a text that needs several lines of this narrow card";
        _world.Step(0.02f);
        Assert.Equal(low + 24 * (text.Fitted.Lines - 1), Rect(card).Height, 1);
        Assert.True(text.Fitted.Lines > 1);
    }

    [Fact]
    public void Typed_text_arrives_and_one_toggle_is_on()
    {
        string ended = "", changed = "";
        var field = new TextField { MaxLength = 6, Changed = text => changed = text, EditEnded = text => ended = text };
        var board = Put(Board("field", 0, 0, 200, 50, field));
        field.Value = "ab";
        Assert.Equal("ab", changed);
        _world.Interface.Tap(board);
        // The tab is dropped and the six places fill up as "ab寿司cd"; "ef" finds no room. Backspace
        // then takes the d.
        Input.Type("寿司\tcdef");
        _world.Step(0.02f);
        Input.KeyPress(Key.Backspace);
        _world.Step(0.02f);
        Assert.Equal(("ab寿司c", ""), (changed, ended));
        Put(Board("elsewhere", 0, 200, 100, 100, new Button()));
        _world.Interface.Tap(_canvas.Find("elsewhere")!);
        Assert.Equal("ab寿司c", ended);
        // The tap elsewhere ended the edit, so SelectAll must also make the field take typing
        // again. The selected text is replaced, not added to.
        field.SelectAll();
        Input.Type("new");
        _world.Step(0.02f);
        Assert.Equal("new", field.Value);
        // Cleared so that it shows whether Escape calls EditEnded. It must not: the field goes
        // back to the text from before this edit and loses the focus.
        ended = "";
        Input.KeyPress(Key.Escape);
        _world.Step(0.02f);
        Assert.Equal(("ab寿司c", "", false), (field.Value, ended, field.IsFocused));

        var group = Put(Ui.Box("group", 0, -200, 300, 100));
        group.Add(new ToggleGroup());
        var told = new List<string>();
        int clicked = 0;
        _world.Interface.Clicked = _ => clicked++;
        Toggle Make(string name, float x, bool on) =>
            Put(Board(name, x, 0, 90, 90), group).Add(new Toggle { IsOn = on, Changed = t => told.Add(t.Name + t.IsOn) });
        Toggle a = Make("a", -100, true), b = Make("b", 0, false);
        Assert.True(_world.Interface.Tap(b.Object));
        // The toggle that is on stays on when tapped again, so this tap changes nothing and is not
        // counted as a click. In the first, a is told that it went off before b that it came on.
        _world.Interface.Tap(b.Object);
        Assert.Equal((false, true, "aFalse, bTrue", 1), (a.IsOn, b.IsOn, string.Join(", ", told), clicked));

        foreach (var (over, hovered) in ((SceneObject, bool)[])[(a.Object, true), (b.Object, false)])        // the mouse, without a press
        {
            Input.Move(InterfaceSystem.ToScreen(over.Position));
            _world.Step(0.02f);
            Assert.Equal(hovered, a.IsHovered);
        }
    }

    [Fact]
    public void A_sheet_of_paper_turns_around_its_left_edge_until_nothing_is_left_of_it()
    {
        var sheet = new PaperSheet();
        Put(Ui.Box("page", 0, 0, 200, 300)).Add(sheet);
        float last = 101;
        foreach (float turn in (float[])[0.001f, 0.3f, 0.6f, 0.8f, 1])
        {
            // Bend rewrites the quads it is given, so each turn starts from a new flat page
            // reaching from -100 to 100.
            var quads = new QuadBuffer();
            quads.BeginLayer();
            quads.Add(Matrix3x2.Identity, -100, -150, 200, 300, default, ~0u, ~0u, ClipArea.None, false);
            sheet.Turn = turn;
            sheet.Bend(quads, 0, Matrix3x2.Identity);
            float left = float.MaxValue, right = float.MinValue;
            foreach (var corner in quads.Vertices) (left, right) = (MathF.Min(left, corner.X), MathF.Max(right, corner.X));
            // Bending changes the number of quads, and the draw command must cover exactly those
            // now in the buffer.
            Assert.Equal(quads.Count, quads.Commands[0].Count);
            Assert.InRange(left, -100.5f, -99.5f);
            Assert.InRange(right, -101, last);
            last = right;
        }
        Assert.InRange(last, -101, -98);
    }

    [Fact]
    public void A_counting_screen_allocates_nothing()
    {
        var text = new Text();
        Put(Ui.Box("score", 0, 0, 200, 50)).Add(text);
        Put(Ui.Box("row", 0, 0, 200, 50)).Add(new RowLayout());
        _world.Run(1);
        void Count(int from)
        {
            for (int i = from; i < from + 200; i++)
            {
                text.SetNumber(i * 977, digits: 6);
                _ = text.Fitted;
                _world.Step(1 / 60f);
            }
        }
        // A first round lets one-time costs such as compiling and growing buffers happen before
        // the measurement. The second starts at 1000 * 977 = 977000, beyond the 194423 where the
        // first ended, so it shows numbers not formatted before.
        Count(0);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Count(1000);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
