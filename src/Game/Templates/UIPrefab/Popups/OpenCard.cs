/*
 * Builds the screen on which a box is opened and its rewards are turned up one after another. Make
 * creates the OpenSymbolCardPopUp, fills its fields with the parts it controls, and then hands
 * those parts to Treasury.Make, which returns the room and the Stage. Caption makes a line of text
 * for a kind of reward, and Item makes a small card for the row; both are grouped in RewardPanels,
 * so a kind is chosen the same way in either place. Much of it starts hidden, to be shown by the
 * popup as the opening proceeds.
 */
using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>The popup in which boxes open.</summary>
static class OpenCard
{
    /// <summary>
    /// The number of small cards built in the row, and so the length of openSymbolCardItems; an
    /// opening that needs more would find no card for them.
    /// </summary>
    const int MostSteps = 5;
    const float CardWidth = 330, CardHeight = 471, ItemSize = 172;

    [Template("UIPrefab/Popups/OpenCard")]
    static SceneObject Make()
    {
        var popup = new OpenSymbolCardPopUp();
        popup.Body = new();
        // The body is both a component of the card and a field of the popup; its View can only be
        // set at the end, once the stage exists.
        popup.cardTransform = Hidden(Ui.Box("Card", 0, 0, CardWidth, CardHeight).With(popup.Body));
        // The keys stay at 0 until 0.46, pass the goal with 1.06 at 0.86 and come back to 1, so
        // the card waits, overshoots a little and settles.
        popup.cardMoveCurve = new((0, 0), (0.46f, 0), (0.66f, 0.62f), (0.86f, 1.06f), (1, 1));
        (popup.cardMoveSpeed, popup.CtlCardMove) = (1.2f, new(0.3f, 1, -190, 170));

        // One hidden caption for each kind of reward. They share one place, so the popup should
        // show one at a time.
        var captions = new RewardPanels
        {
            charSymbolPanel = Caption("Name_Quillo0"), coinPanel = Caption("Box_Coins"), gemPanel = Caption("Box_Gems"),
            buildIngredietnPanel = Caption("Box_Bricks"), headSprintPanel = Caption("Box_Sprint"), headMultiplePanel = Caption("Box_Multiple"),
            headCointoBagPanel = Caption("Box_CoinBag"),
        };
        popup.Panels = captions;
        // The character's caption doubles as the nickname text, so its first wording can be
        // replaced with another name.
        popup.symbolCharNickName = captions.charSymbolPanel.Get<Text>()!;
        var amount = Label("Amount", 0, -112, 300, 90, Lettering.Huge);
        popup.rewardNum = amount.Get<Text>()!;
        var count = Label("Number", 10, 9, 60, 54, Lettering.Big);
        popup.openCountText = count.Get<Text>()!;
        popup.up = Picture("Up", 10, 8, 70, 92, Skins.Card);
        popup.down = Picture("Down", -8, -4, 70, 92, Skins.Card);
        // The two cards are tilted opposite ways, so that both can be made out in the small pile.
        popup.up.LocalAngles = new(0, 0, -9);
        popup.down.LocalAngles = new(0, 0, 8);

        popup.openCardBtn = Treasury.Prompt("OpenCardBtn", popup.StartOpenCardBag);
        popup.openArea = new() { symbolCardPopup = popup };
        popup.GetNextBtn = Hidden(Ui.Stretched("Next")
            .With(new Image(), new Button { Clicked = popup.OnClickGetNextCard, Sound = "" }, new AnswersKeys())
            .Holding(Saying("Text", 0, -460, 500, 60, Lettering.Big, "Box_NextCard").With(new Breathes())));
        popup.FastBtn = Hidden(Button("Fast", 0, -548, 330, 96, Skins.BlueButton, popup.FastGetReward, "Box_All"));
        popup.CloseBtn = Hidden(MainButton("Close", 0, -440, 320, popup.OnClickClose, "Result_Claim"));
        popup.doubleBtn = Button("Double", 0, -300, 320, 96, Skins.BlueButton, popup.GetDoubleReward, "Box_Double", Icons.Get("video")).ForVideo();
        // The double button is not hidden itself; it appears with the sum panel that holds it.
        popup.rewardSumPanel = Hidden(Ui.Stretched("Sum").Holding(Ribbon("Title", 0, 330, 620, 104, "Box_Sum"), popup.doubleBtn));
        var row = popup.itemRow = Ui.Box("Row", 0, 0, 680, 240).With(new RowLayout { Spacing = 16 });
        // Item also appends to popup.openSymbolCardItems, so the list has the same order as the
        // row from its first card to its last.
        for (int i = 0; i < MostSteps; i++) row.Holding(Item(popup));
        popup.hurryArea = Guard("Hurry").With(new Button { Clicked = popup.OnHurry, Sound = "" }, new AnswersKeys());

        // The box can be opened through the prompt, the button on the box or its openArea; the
        // first two call StartOpenCardBag directly, while openArea holds the popup itself.
        var room = Treasury.Make("OpenCard", popup, out popup.Stage,
            popup.cardTransform, Hidden(Ui.Box("Captions", 0, -185, 640, 60).With(captions, new CanvasGroup(), new Appears()).Holding(
                captions.charSymbolPanel, captions.coinPanel, captions.gemPanel, captions.buildIngredietnPanel, captions.headSprintPanel,
                captions.headMultiplePanel, captions.headCointoBagPanel)), amount,
            Hidden(Ui.Box("Left", 270, -330, 80, 100).With(new CanvasGroup(), new Appears()).Holding(popup.down, popup.up, count)),
            row, popup.openCardBtn, Ui.Box("Box", 0, -160, 560, 620).With(new Image(), popup.openArea,
                new Button { Clicked = popup.StartOpenCardBag, Sound = "" }, new AnswersKeys()), popup.hurryArea, popup.GetNextBtn,
            popup.FastBtn, popup.rewardSumPanel, popup.CloseBtn);
        // Treasury.Make supplies the Stage through its out argument, so this line cannot move
        // above that call.
        popup.Body.View = popup.Stage.View;
        return room;
    }

    static SceneObject Caption(string key) => Hidden(Saying(key, 0, 0, 640, 60, Lettering.Big, key));

    /// <summary>A small card of the row: one picture for each kind, of which one is shown.</summary>
    static SceneObject Item(OpenSymbolCardPopUp popup)
    {
        // Each picture is named after its icon and has a child named Icon, which is looked up
        // below for the character's head.
        SceneObject Thing(string icon, Tone tone) => Ui.Stretched(icon).Holding(
            Ui.Stretched("Field", 9, 15, 9, 9).With(new Image { Sprite = Skins.Wells[tone], TakesTaps = false }),
            Picture("Icon", 0, 10, ItemSize * 0.66f, ItemSize * 0.66f, Icons.Get(icon)));

        var panels = new RewardPanels
        {
            charSymbolPanel = Thing("Head_quillo", Tones.Coral), coinPanel = Thing("coins", Tones.Yellow), gemPanel = Thing("gem", Tones.Violet),
            buildIngredietnPanel = Thing("BuildIngredient", Tones.Sky), headSprintPanel = Thing("HeadStart", Tones.Teal),
            headMultiplePanel = Thing("ScoreBooster", Tones.Teal), headCointoBagPanel = Thing("CoinsToBag", Tones.Teal),
        };
        // With an ItemSize of 172 the card is 189.2 high and the amount is centred 68.8 below its
        // middle, so the number reaches slightly over the lower edge.
        var amount = Label("Amount", 0, -ItemSize * 0.4f, ItemSize, 60, Lettering.Big);
        var name = Saying("Name", 0, ItemSize * 0.39f, ItemSize - 20, 40, Lettering.Small, "Name_Quillo0");
        // The name belongs to the character panel and vanishes with it, while the amount is a
        // child of the card and serves all kinds.
        panels.charSymbolPanel.Holding(name);
        // The text curve begins and ends at 0, with a peak of 0.7 at 0.12 and a smaller one of
        // 0.34 at 0.42, which gives two pulses.
        var item = new OpenSymbolCardItem
        {
            Panels = panels, rewardNum = amount.Get<Text>()!, symbolHeadIcon = panels.charSymbolPanel.Find("Icon")!.Get<Image>()!,
            symbolCharNickName = name.Get<LanguageLocal>()!,
            textScaleCurve = new((0, 0), (0.12f, 0.7f), (0.3f, 0.2f), (0.42f, 0.34f), (0.7f, 0)),
        };
        popup.openSymbolCardItems.Add(item);
        return Hidden(Ui.Box("Item", 0, 0, ItemSize, ItemSize * 1.1f)
            .With(new Image { Sprite = Skins.Card, TakesTaps = false }, panels, item, new CanvasGroup(), new Appears { From = 0.3f, Seconds = 0.4f })
            .Holding(panels.charSymbolPanel, panels.coinPanel, panels.gemPanel, panels.buildIngredietnPanel, panels.headSprintPanel,
                panels.headMultiplePanel, panels.headCointoBagPanel, amount));
    }
}
