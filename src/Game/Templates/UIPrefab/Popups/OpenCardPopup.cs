/*
 * Builds the screen on which bags of cards are opened and the cards are then browsed. Make creates
 * the popup, wires its buttons and areas to its methods, and passes everything to Treasury.Make,
 * which supplies the Stage. Stack builds a hidden stack with a hidden card inside, kept in
 * originCardStackItem and originCardItem as the patterns for those shown. The clips made in Stack
 * bring a stack out of the bag, move it past the eye while browsing and lay out its cards, and the
 * events in the first clip call CardStackItem methods on the way.
 */
using static LarderLane.Widgets;

namespace LarderLane;

partial class OpenCardPopup
{
    const float CardWidth = 330, CardHeight = 471;

    [Template("UIPrefab/Popups/OpenCardPopup")]
    static SceneObject Make()
    {
        var popup = new OpenCardPopup();
        // Position is left at 0, 0 because the RowLayout of the Buttons box places these buttons;
        // only the width varies.
        SceneObject Way(string name, float width, Sprite skin, Action clicked, string key, Sprite? icon = null) =>
            Button(name, 0, 0, width, 104, skin, clicked, key, icon, Lettering.Big);

        popup.btnOnebuy = Again("OneBuy", popup.OnBuyOneCard);
        popup.btnTenbuy = Again("TenBuy", popup.OnBuyTenCard);
        popup.btnVideoBuy = Way("VideoBuy", 360, Skins.VioletButton, popup.OnVideoBuyCard, "Card_VideoBag", Icons.Get("video")).ForVideo();
        // The red dot is stored in the popup and added to this button in the same expression, so
        // it moves and hides with the button.
        popup.btnGameoverVideoBuy = Way("GameoverVideoBuy", 360, Skins.VioletButton, popup.OnVideoBuyCard, "Card_VideoBag", Icons.Get("video"))
            .ForVideo().Holding(popup.videoCardRedPoint = RedDot("Dot", 168, 44));
        popup.btnGameoverClose = Way("GameoverClose", 250, Skins.GreenButton, popup.OnClose, "Level_Next").With(new AnswersKeys());
        popup.btnBack = Way("Back", 230, Skins.GreenButton, popup.OnClose, "Card_Back").With(new AnswersKeys());
        // The state's name is ButtonsShow without its first 11 characters, the length of "Base
        // Layer.". The prefix is measured and not checked, so ButtonsShow must begin with it. The
        // clip ends at y -450, the same height at which the Buttons box is placed below.
        popup.BtnGroup = new()
        {
            States = [new(ButtonsShow["Base Layer.".Length..], new Clip("Show", 0.4f, WrapMode.Hold)
                .Fade("", (0, 0), (0.2f, 1))
                .Move("", Easing.OutBack, (0, new(0, -560, 0)), (0.4f, new(0, -450, 0))))],
        };
        // An empty box that only marks a place: the left stack position is shrunk to 0.34 and
        // tilted by 8, while the right one keeps its full scale.
        popup.leftCardStackPos = Ui.Box("Left", -262, 330, 0, 0);
        popup.leftCardStackPos.LocalScale = new(0.34f);
        popup.leftCardStackPos.LocalAngles = new(0, 0, 8);
        popup.rightCardStackPos = Ui.Box("Right", 262, 330, 0, 0);
        // Stack reads nothing from the popup but stores a reference to it, so it may run before
        // the remaining fields are set.
        popup.originCardStackItem = Stack(popup);
        popup.cardStackPanel = Ui.Stretched("Stacks").Holding(popup.originCardStackItem);
        popup.dragOpenArea = new() { cardPopup = popup };
        popup.startOpenBtn = Treasury.Prompt("StartOpen", popup.OnStartOpen);
        popup.openingMaskBtn = Guard("OpeningMask");
        popup.tapSkipObj = Guard("TapSkip").With(new Button { Clicked = popup.OnSkipOpen, Sound = "" }, new AnswersKeys());
        // The same SnapList is a component of the Browse box and the scrollPositionController of
        // the draggable panel, so both work with one scroll position.
        var list = new SnapList { Axis = Axis.Horizontal, Interval = 0.2f, DragLength = 110 };
        popup.draggableCardStackPanel = new() { cardPopup = popup, scrollPositionController = list };
        // The tip brings its own shade and stays hidden. NeverAgain hands its toggle to the popup
        // through showVideoToggle, where the choice can be read.
        popup.firstCheckShowVideoTip = Hidden(Ui.Stretched("VideoTip").Holding(Shade(), Asking("Panel", 600, 460, "Card_VideoBag",
            popup.OnCloseTipCheckVideoBuy,
            Saying("Text", 0, 70, 480, 130, Lettering.Body with { Size = 28 }, "Card_VideoInfo"), NeverAgain(0, -40, out popup.showVideoToggle),
            MainButton("Watch", 0, -130, 320, popup.TipCheckVideoBuy, "Tip_Watch", Icons.Get("video")).ForVideo())));

        // Browse and Bag are separate areas: the first carries the list for swiping between
        // stacks, the second opens the bag by a tap or through dragOpenArea.
        var room = Treasury.Make("OpenCardPopup", popup, out popup.Stage,
            popup.leftCardStackPos, popup.rightCardStackPos, popup.cardStackPanel,
            Ui.Box("Browse", 0, 90, Canvas.Width, 700).With(new Image(), list, popup.draggableCardStackPanel),
            popup.startOpenBtn, Ui.Box("Bag", 0, -160, 560, 620).With(new Image(), popup.dragOpenArea,
                new Button { Clicked = popup.OnStartOpen, Sound = "" }, new AnswersKeys()),
            popup.openingMaskBtn, popup.tapSkipObj,
            Hidden(Ui.Box("Buttons", 0, -450, 680, 120).With(new CanvasGroup(), popup.BtnGroup, new RowLayout { Spacing = 14 }).Holding(
                popup.btnBack, popup.btnOnebuy, popup.btnTenbuy, popup.btnVideoBuy, popup.btnGameoverVideoBuy, popup.btnGameoverClose)),
            popup.firstCheckShowVideoTip);
        // The SolidCard sits on the hidden pattern card inside the stack. It gets its View here
        // because the Stage comes out of Treasury.Make.
        popup.originCardStackItem.GetInChildren<SolidCard>()!.View = popup.Stage.View;
        return room;
    }

    /// <summary>Another bag, for its price or from the player's own.</summary>
    static SceneObject Again(string name, Action clicked)
    {
        var button = PriceButton(name, 0, 0, 360, 104, PriceType.coins, 0, clicked);
        var price = button.Find("Price")!;
        // The price, 170 wide at 84, spans -1 to 169, and "Again", 166 wide at -82, spans -165 to
        // 1, so the two share the button side by side. "Next" is centred over both places and is
        // meant to be seen instead of them.
        price.LocalPosition = new(84, 4, 0);
        ((RectTransform)price.Transform).Width = 170;
        return button.Holding(Saying("Again", -82, 4, 166, 84, Lettering.Button, "Card_Again"),
            Saying("Next", 0, 4, 320, 84, Lettering.Big, "Card_Next"));
    }

    static SceneObject Stack(OpenCardPopup popup)
    {
        // A negative depth lies nearer the eye; Rise and Scroll use the same value, so a stack is
        // equally near after coming out and when chosen.
        const int near = -300;
        // Offsets count from the card's edge: half of 471 is 235.5, which puts the count at -269.5
        // and the title below it at -327.5.
        var count = Label("Count", 0, -CardHeight / 2 - 34, 260, 84, Lettering.Huge);
        var title = Saying("Title", 0, -CardHeight / 2 - 92, 420, 50, Lettering.Big, "Box_Coins");
        var hint = Saying("Text", 0, 4, 304, 46, Lettering.Label with { Size = 34 }, "Card_Cook");
        var body = new SolidCard();
        // Both animators, this one and the stack's, start disabled, so no clip plays until one is
        // enabled.
        var card = new CardItem { Body = body, cardAnim = new() { Enabled = false, States = [new("Show", Follow())] } };
        var stack = new CardStackItem
        {
            cardPopup = popup, cardItemNumTxt = count.Get<Text>()!, unlockTip = hint.Get<Text>()!, title = title.Get<LanguageLocal>()!, stopedPos = new(0, 190),
            originCardItem = Hidden(Ui.Box("Card", 0, 0, CardWidth, CardHeight).With(body, card, card.cardAnim)),
            cardItemPanel = Ui.Box("Cards", 0, 0, CardWidth, CardHeight),
            stackAnim = new() { Enabled = false, States = [new("Show", Rise()), new("Scroll", Scroll())] },
        };
        // The stack and its animator must be on the same object, because the clips set
        // CardStackItem.Turned and name that type's methods in their events.
        return Hidden(Ui.Box("Stack", 0, 0, CardWidth, CardHeight).With(stack, stack.stackAnim).Holding(
            stack.originCardItem, stack.cardItemPanel, count, title, Picture("Hint", 0, CardHeight / 2 + 36, 340, 58, Skins.Tag).Holding(hint)));

        // Out of the bag's mouth, up, towards the eye, and round.
        static Clip Rise() => Turned(new Clip("Show", 0.95f, WrapMode.Hold)
            .Move("", (0, new(0, -170, 0)), (0.2f, new(0, 50, 0)), (0.44f, new(0, 212, near)), (0.6f, new(0, 190, near)))
            .Scale("", (0, 0.34f), (0.2f, 0.5f), (0.44f, 1.1f), (0.6f, 1))
            .Turn("", (0, new(0, 0, -16)), (0.25f, new(0, 0, 9)), (0.5f, Vector3.Zero)), (0.22f, 0), (0.86f, 1))
            .AddEvent(0, nameof(CardStackItem.OnMoveLastCardStackLeft))
            .AddEvent(0.4f, nameof(CardStackItem.OnTurn)).AddEvent(0.58f, nameof(CardStackItem.OnReadyShowNextCardStack))
            .AddEvent(0.62f, nameof(CardStackItem.OnReadyShowCardItems));

        // From left to right past the eye, one after the other; the chosen one is in the middle of the time.
        static Clip Scroll() => Turned(new Clip("Scroll", 1, WrapMode.Hold)
            .Move("", (0, new(-620, 90, 200)), (0.3f, new(-252, 100, 0)), (0.5f, new(0, 110, near)), (0.7f, new(252, 100, 0)), (1, new(620, 90, 200)))
            .Scale("", (0.3f, 0.55f), (0.5f, 1.12f), (0.7f, 0.55f))
            .Turn("", (0.3f, new(0, -28, 0)), (0.5f, Vector3.Zero), (0.7f, new(0, 28, 0))), (0, 1));

        // Drives CardStackItem.Turned in a straight line between the keys. In Rise it stays 0
        // until 0.22 and reaches 1 at 0.86, so it is 0.5 at 0.54; in Scroll it equals the time, so
        // the chosen stack in the middle is at 0.5.
        static Clip Turned(Clip clip, params ReadOnlySpan<(float, float)> keys) =>
            clip.Animate<CardStackItem>("", static s => s.Turned, static (s, v) => s.Turned = v, Easing.Linear, keys);

        // Each lies on those before it, so its depth stays as it is.
        static Clip Follow() => new Clip("Show", 0.5f, WrapMode.Hold)
            .Animate<SceneObject>("", static o => new(o.LocalPosition, 0), static (o, v) => o.LocalPosition = new(v.X, v.Y, o.LocalPosition.Z),
                Easing.OutCubic, (0, new Vector4(-50, -300, 0, 0)), (0.4f, default))
            .Turn("", Easing.OutCubic, (0, new(0, 0, 20)), (0.4f, Vector3.Zero)).Scale("", Easing.OutCubic, (0, 0.3f), (0.3f, 1));
    }
}
