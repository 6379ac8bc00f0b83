/*
 * Builds the recipe book: a cover, a home page with all dishes, and two recipe pages, showPage and
 * nextPage, so that one can be turned while the other lies beneath. Make assembles the layers from
 * back to front and gives the book an animator with clips for opening and closing. MakePage and
 * MakeHomePage both go through MakeSheet, which supplies the paper, the holes and the turning
 * clips. The number of dishes and ingredients comes from GlobalData while the home page is built,
 * so its lists must be filled by then.
 */
using static LarderLane.Widgets;

namespace LarderLane;

partial class RecipePopup
{
    /// <summary>
    /// PageX shifts the pages right to leave room for the rings: they span -291 to 331 in a book
    /// from -352 to 352, a margin of 61 on the left and 21 on the right.
    /// </summary>
    const float BookWidth = 704, BookHeight = 1130, PageWidth = 622, PageHeight = 1072, PageX = 20;
    const int Rings = 8;

    static readonly TextStyle heading = Lettering.Head with { Size = 46 }, subheading = Lettering.Head with { Size = 30 };

    [Template("UIPrefab/Popups/RecipePopup")]
    internal static SceneObject Make()
    {
        // The Motion parameter selects the clip, Opening or Closing, and the clips find their
        // targets by the names Body and Cover, so renaming those objects would leave the clips
        // without them.
        var book = new RecipePopup
        {
            recipeAnim = new StateAnimator
            {
                RealTime = true,
                States = [new("Open", OpensBook()), new("Close", ClosesBook())],
                Transitions = [new(Motion, Opening, "Open"), new(Motion, Closing, "Close")],
            },
            maskBg = Shade(),
        };
        (book.showPage, book.nextPage) = (MakePage(book, "ShowPage"), MakePage(book, "NextPage"));
        // MakeHomePage sets book.HomePage, which the bookmark and the close button use next, so it
        // must run before them.
        var home = MakeHomePage(book);
        var ribbon = book.HomePage.GoToHomePage = new Button { Clicked = book.HomePage.GoHomePage, Sound = "sfx_ui_cook_pagedown" };
        // A box without size that groups the bookmark and the close button, so the book can switch
        // both through one object.
        book.btngroup_Mask = Ui.Box("btngroup_Mask", 0, 0, 0, 0).Holding(
            Ui.Box("GoToHomePage", -210, BookHeight / 2 - 34, 74, 118)
                .With(new Image { Sprite = Skins.Bookmark }, ribbon, new Appears { From = 1, Shift = new(0, 60) })
                .Holding(Picture("Icon", 0, 10, 46, 46, Icons.Get("menu"))),
            CloseButton(BookWidth, BookHeight, book.OnClose).With(book.HomePage.closeKeys));

        // The order sets what covers what: showPage lies over nextPage, and the home page over
        // both.
        var pages = Ui.Box("Pages", PageX, 0, PageWidth, PageHeight)
            .Holding(book.nextPage.Object, book.showPage.Object, home);
        var cover = MakeCover();
        // Within the body the cover comes after the pages, to hide them while the book is shut,
        // and the rings come after the cover, so they stay visible in front of it.
        return Screen(book, book.maskBg,
            Ui.Box("Book", 0, -46, BookWidth, BookHeight)
                .With(book.recipeAnim, new Image(), new UIActiveSound { activeSoundNames = ["sfx_ui_cook_pagedown"] }).Holding(
                Ui.Box("Body", 0, 0, BookWidth, BookHeight).Holding(
                    Picture("Back", 0, 0, BookWidth, BookHeight, Skins.BookCover),
                    Picture("Block", PageX + 5, -5, PageWidth + 10, PageHeight + 12, Skins.BookBlock),
                    pages, cover, MakeRings(Skins.BookRing, "Rings", PageX - PageWidth / 2 - 12, 56), book.btngroup_Mask)));
    }

    static SceneObject MakeCover()
    {
        const float x = 20, y = 70;
        // The PaperSheet lets the opening and closing clips turn the cover like a page.
        var cover = Picture("Cover", 0, 0, BookWidth, BookHeight, Skins.BookCover).With(new PaperSheet()).Holding(
            Picture("Light", x, y, 700, 700, Skins.Rays, new Color(1, 0.8f, 0.5f, 0.35f)),
            Picture("Plate", x, y, 470, 470, Skins.BookPlate),
            Picture("Dish", x - 104, y + 66, 210, 210, Icons.Get("Paella")),
            Picture("Dish", x + 112, y + 60, 210, 210, Icons.Get("EggTart")),
            Picture("Dish", x, y - 46, 290, 290, Icons.Get("Hamburger")),
            Ribbon("Title", x, -226, 560, 128, "Book_Title"));
        // Ribbon sets its own style, so the title's is replaced afterwards; the path relies on the
        // ribbon being named Title and having a child named Text.
        cover.Find("Title/Text")!.Get<Text>()!.Style = Lettering.Title with { Size = 70 };
        return cover;
    }

    /// <summary>
    /// The body rises from -420 until 0.28, while the cover waits until 0.16 and then turns until
    /// 0.48. It is hidden at 0.5, when it is already fully turned.
    /// </summary>
    static Clip OpensBook() => new Clip("Open", 0.5f, WrapMode.Hold)
        .Move("Body", Easing.OutBack, (0, new(0, -420, 0)), (0.28f, default))
        .Show("Cover", (0, true), (0.5f, false))
        .Turns("Cover", Easing.Smooth, (0, 0), (0.16f, 0), (0.48f, 1));

    /// <summary>
    /// Runs the other way, but first shows the cover again, since opening left it hidden. The cover
    /// is shut at 0.26, and only from 0.3 does the body drop, to be 1500 lower at 0.68.
    /// </summary>
    static Clip ClosesBook() => new Clip("Close", 1, WrapMode.Hold)
        .Show("Cover", (0, true))
        .Turns("Cover", Easing.InCubic, (0, 1), (0.26f, 0))
        .Move("Body", Easing.InBack, (0, default), (0.3f, default), (0.68f, new(0, -1500, 0)));

    /// <summary>Whatever holds the pages stands in a column at their left.</summary>
    static SceneObject MakeRings(Sprite sprite, string name, float x, float width)
    {
        // Spreads the rings evenly about the middle: with 8 of them the step is 962 / 7, about
        // 137.4, and they run from -481 to 481. Rings must be at least 2, or the division is by
        // zero. The rings of the book and the holes of the pages both come from here, so their
        // heights agree.
        var column = Ui.Box(name, x, 0, 0, 0);
        for (int i = 0; i < Rings; i++)
            column.Holding(Picture("Ring", 0, (i - (Rings - 1) / 2f) * (PageHeight - 110) / (Rings - 1), width, width, sprite));
        return column;
    }

    static SceneObject MakeSheet(string name, BookPage page)
    {
        // Next turns the sheet from 0 to 1 and Prev from 1 back to 0, chosen by State 0 or 1. The
        // animator starts disabled, so a new page lies still instead of turning at once.
        page.pageAnim = new StateAnimator
        {
            States = [new("RecipePage_Next", Turn("RecipePage_Next", 0, 1)), new("RecipePage_Prev", Turn("RecipePage_Prev", 1, 0))],
            Transitions = [new("State", 0, "RecipePage_Next"), new("State", 1, "RecipePage_Prev")], Enabled = false,
        };
        // The holes are centred at -289 on the page, which is -269 in the book. The rings, 56 wide
        // at -303, reach to -275 and so just overlap the holes' left edge at -279.
        return Ui.Box(name, 0, 0, PageWidth, PageHeight).With(page, page.pageAnim, new PaperSheet(), new Image { Sprite = Skins.BookPage })
            .Holding(MakeRings(Skins.BookHole, "Holes", 22 - PageWidth / 2, 20));

        // The clip's length and its last key use the same BookPage constant, so the turn fills the
        // whole clip whatever its value.
        static Clip Turn(string name, float from, float to) =>
            new Clip(name, BookPage.TURN_PAGE_TIME, WrapMode.Hold).Turns("", Easing.Smooth, (0, from), (BookPage.TURN_PAGE_TIME, to));
    }

    // ---- a dish

    static RecipePage MakePage(RecipePopup book, string name)
    {
        const float x = 14;             // the middle of what the rings leave free
        SceneObject title = Label("Name", x, 482, 460, 70, heading), text = Label("Description", x, 46, 510, 84, Lettering.Body with { Size = 28 }),
            dish = Picture("Dish", 0, 16, 314, 314, null), experience = Label("Amount", 28, 2, 78, 44, Lettering.Count),
            bonus = Label("Bonus", 4, 42, 120, 30, Lettering.Small), reward = Label("Amount", 26, 2, 60, 44, Lettering.Count);
        // The labels and pictures are made first, so the page can take their components here; the
        // layout below then places those same objects.
        var page = new RecipePage
        {
            recipe = book, foodNameTxt = title.Get<Text>()!, descriptionTxt = text.Get<Text>()!, foodImg = dish.Get<Image>()!,
            expTxt = experience.Get<Text>()!, addExpText = bonus.Get<Text>()!, unlockrewardTxt = reward.Get<Text>()!,
        };
        var needs = Picture("Needs", x, -168, 540, 206, Skins.Wells[Tones.Yellow]).With(new RowLayout { Spacing = 4 });
        // Runs from Cereal up to, but not including, None, so a new ingredient must be placed
        // between them in the enum to get a box.
        for (var type = IngredientType.Cereal; type < IngredientType.None; type++) needs.Holding(MakeNeed(page, type));

        // The cook and buy buttons lie on the same spot, so the page should show one at a time.
        // Each writes its price text into a field of its own.
        page.resetDinnerMissionBtn = PayButton("CookBtn", x, -416, "Level_Cook", page.Cook, out page.priceTxt).With(new AnswersKeys());
        page.buyIngredientBtn = PayButton("BuyBtn", x, -416, "Book_Missing", page.OnClickBuy, out page.priceButIngredientTxt).With(new AnswersKeys());
        // The right arrow is the left one's picture turned by 180. At -238 and 266 they stand 252
        // to either side of the page's middle at 14.
        SceneObject left = Arrow("Left", -238, 0, Key.Left, book.OnLeft), right = Arrow("Right", 266, 180, Key.Right, book.OnRight);
        var first = Arrow("First", -238, 0, Key.Home, book.OnGoToFirstPage, "first", -322, 64);
        (page.leftBtn, page.rightBtn, page.firstPageBtn) = (left.Get<Button>()!, right.Get<Button>()!, first.Get<Button>()!);

        var photo = Picture("Photo", x, 266, 520, 316, Skins.DishPhoto).Holding(
            Picture("Tape", -234, 144, 100, 31, Skins.StickyTape), Picture("TapeRight", 234, 144, 100, 31, Skins.StickyTape),
            dish,
            Picture("Experience", -190, -136, 146, 56, Skins.Counter)
                .Holding(Picture("Icon", -48, 2, 62, 62, Icons.Get("Experience")), experience, bonus),
            Picture("FirstTime", 200, -136, 130, 56, Skins.Counter).Holding(Picture("Icon", -42, 2, 58, 58, Icons.Get("gem")), reward));
        (photo.Find("Tape")!.LocalAngles, photo.Find("TapeRight")!.LocalAngles) = (new(0, 0, 38), new(0, 0, -38));
        photo.LocalAngles = new(0, 0, 1.6f);
        // MakeSheet attaches the page to its box, so the result need not be kept: Make reaches the
        // box through page.Object.
        MakeSheet(name, page).Holding(title, photo, text, Saying("Ingredients", x, -36, 420, 44, subheading, "Book_Ingredients"), needs,
            page.resetDinnerMissionBtn, page.buyIngredientBtn, first, left, right);
        return page;

        static SceneObject Arrow(string name, float x, float degrees, Key key, Action clicked, string icon = "back", float y = -416, float size = 88)
        {
            // Ties the button to one key, so that the arrow keys and Home turn pages as a tap
            // does.
            var arrow = RoundButton(name, x, y, size, Tones.Sky, Icons.Get(icon), clicked).With(new AnswersKeys { Keys = [key] });
            arrow.Get<Button>()!.Sound = "sfx_ui_cook_pagedown";
            arrow.Get<Button>()!.GreysOut = false;
            // Only the icon is turned; turning the whole button would tilt its background with it.
            arrow.Find("Icon")!.LocalAngles = new(0, 0, degrees);
            return arrow;
        }
    }

    static SceneObject MakeNeed(RecipePage page, IngredientType type)
    {
        SceneObject number = Label("Amount", 0, -68, 124, 46, Lettering.Head with { Size = 34 }),
            tick = Tick("Enough", 42, -12, 42);
        // The item joins the page's list in enum order and keeps its type, so it can be matched
        // with a recipe's needs.
        var item = new IngredientItem { ingredientType = type, numTxt = number.Get<Text>()!, finishedObj = tick };
        page.ingredientItemList.Add(item);
        // The icon's name is the enum name in small letters, Cereal giving "cereal", so each type
        // needs an icon of that name. The invariant form keeps this the same in every system
        // language; Turkish, for one, has a different small I.
        return Ui.Box(type.ToString(), 0, 0, 128, 190).With(item)
            .Holding(Picture("Icon", 0, 24, 108, 108, Icons.Get(type.ToString().ToLowerInvariant())), tick, number);
    }

    // ---- all dishes

    static SceneObject MakeHomePage(RecipePopup book)
    {
        // The grid shows through a window 824 high, so about four and a half rows of 184 are seen
        // at once and the rest is scrolled to.
        const float x = 14, cell = 184, height = 824;
        var home = book.HomePage = new EatHomePageCtl { m_recipePop = book };
        var larder = Ui.Box("Larder", x, 392, 560, 84).With(new RowLayout { Spacing = 4 });
        var ingredients = GlobalData.Instance.ingredientList;
        // Entry i belongs to ingredientList[i]. The array and the boxes are made once, so the list
        // must keep its order and length while the book exists.
        home.ingredientNum = new Text[ingredients.Count];
        for (int i = 0; i < ingredients.Count; i++)
        {
            var number = Label("Amount", 0, -30, 84, 32, Lettering.Count with { Size = 26 });
            home.ingredientNum[i] = number.Get<Text>()!;
            larder.Holding(Ui.Box(ingredients[i].name, 0, 0, 88, 84).Holding(Picture("Icon", 0, 10, 64, 64, ingredients[i].sprite), number));
        }

        // Adding 2 rounds the division up: 6 dishes give 2 rows, 7 give 3, and none gives 0.
        int dishes = GlobalData.Instance.foodList.Count, rows = (dishes + 2) / 3;
        // The grid hangs from the top of the window, its centre half its height below. With 3 rows
        // it is 552 high and centred at -276, so its top edge meets the window's.
        var grid = Ui.At(new(0.5f, 1), "GridGroup", 0, -rows * cell / 2, cell * 3, rows * cell)
            .With(new GridLayout { Columns = 3, CellSize = new(cell) });
        for (int i = 0; i < dishes; i++) grid.Holding(MakeDish(home, i, cell));
        // Created before the window that carries it, but its content is the grid held inside that
        // window, so dragging the window moves the grid.
        home.grid = new ScrollView { Content = (RectTransform)grid.Transform };
        return MakeSheet("HomePage", home).Holding(
            Saying("Title", x, 478, 480, 70, heading with { Size = 54 }, "Book_Title"),
            Picture("Shelf", x, 392, 560, 100, Skins.Wells[Tones.Yellow]), larder,
            Ui.Box("Mask", x, -96, cell * 3 + 8, height).With(new Image(), new ClipMask { Radius = 16, Softness = 8 }, home.grid).Holding(grid));
    }

    static SceneObject MakeDish(EatHomePageCtl home, int index, float cell)
    {
        // The picture starts without a sprite, to be filled in for its dish. The level text is a
        // child of the padlock, so both disappear together when the dish is unlocked.
        SceneObject picture = Picture("Dish", 0, 6, 142, 142, null),
            level = Saying("Level", 0, -44, cell - 40, 30, Lettering.Body, "CodeText_FoodUnlockTip"),
            padlock = Ui.Box("Lock", 0, 0, 0, 0).Holding(Picture("Icon", 0, 14, 54, 54, Icons.Get("lock")), level),
            isNew = RedDot("New", 66, 64, "!"), wanted = Picture("Wanted", 62, 60, 44, 44, Icons.Get("heart"));
        // The index is the dish's place in foodList and also its place in home.itemList. The
        // btnImg made here becomes the card's background below.
        var item = new EatFoodItmeinHomePage
        {
            foodidx = index, m_HomePage = home, foodImgGrey = picture.Get<Image>()!, lockObj = padlock, unlockTipTxt = level.Get<LanguageLocal>()!,
            newPointObj = isNew, redPointObj = wanted, btnImg = new Image(),
        };
        // Made after the item, because the button's action is the item's own OnClick.
        item.btn = new Button { Clicked = item.OnClick, Sound = "sfx_ui_cook_pagedown", GreysOut = false };
        home.itemList.Add(item);
        return Ui.Box("Dish" + index, 0, 0, cell, cell).With(item, item.btn).Holding(
            Ui.Stretched("Card", 5, 5, 5, 5).With(item.btnImg), picture, padlock, isNew, wanted);
    }
}
