/*
 * Builds the box screen: a large first slot for the box in turn, a row of three waiting slots, and
 * three shop cards with free, epic and legend boxes. Make calls FirstSlot, NextSlot and ShopBox,
 * and each stores its parts in a CardOpenItem or hands them back for the screen's fields.
 * Alternative buttons and slot states lie on top of each other, mostly all visible at first, so
 * the screen and its items must choose between them before they make sense to a player.
 */
using static LarderLane.Widgets;

namespace LarderLane;

partial class CardOpenScreen
{
    const float PanelWidth = 692, PanelHeight = 1104;

    [Template("UIPrefab/Popups/CardOpenScreen")]
    static SceneObject Make()
    {
        var screen = new CardOpenScreen();
        // FirstSlot has to run before the loop: each builder appends to cardOpenItems, and only
        // this order makes the list index equal the slot number. The row fits exactly, 3 * 204 + 2
        // * 14 = 640.
        SceneObject stage = FirstSlot(screen), row = Ui.Box("Slots", 0, 62, 640, 150).With(new RowLayout { Spacing = 14 });
        for (int slot = 1; slot < 4; slot++) row.Holding(NextSlot(screen, slot));

        // With two kinds the free card ends its ranges at -71 - 16 = -87, which leaves room for
        // the countdown from -99 down. A third range would run into it.
        var free = ShopBox("Free", -212, "box_blue", "Box_Free", Tones.Sky, out var gifts, 2);
        (screen.freeBlue, screen.freePurple) = (gifts[0], gifts[1]);
        // The free button and the video button share one rectangle, so only one of them can be
        // shown at a time.
        screen.Free_btn = Button("FreeBtn", 0, -178, 184, 76, Skins.GreenButton, screen.OpenShopBox_firstFree, "SaveMe_Free");
        screen.FirstVideoBtn = Button("VideoBtn", 0, -178, 184, 76, Skins.BlueButton, screen.OpenShopBox_first, "", Icons.Get("video")).ForVideo();
        var left = Countdown("Left", 0, -118, 170, 38);
        screen.FirstTimeCD = left.Find("Text")!.Get<Text>()!;
        free.Holding(screen.Free_btn, screen.FirstVideoBtn, left);

        // The call replaces the gifts array, so the free card's texts had to be copied to their
        // fields before it. The same holds for the next card.
        var epic = ShopBox("Epic", 0, "box_purple", "Box_Epic", Tones.Violet, out gifts, 3);
        (screen.sliveBlue, screen.slivePurple, screen.sliveGold) = (gifts[0], gifts[1], gifts[2]);
        screen.box_1_Coin = PriceButton("Coins", 0, -178, 184, 76, PriceType.coins, EpicPrice, screen.OpenShopBox_sceond);
        // The key button covers the coin button exactly; they are two ways to pay for the same
        // box.
        screen.box_1_Key = Key("Key", "EpicKey", screen.OpenShopBox_sceond_ByKey, out screen.box_1_KeyNum);

        var legend = ShopBox("Legend", 212, "box_legend", "Box_Legend", Tones.Yellow, out gifts, 3);
        (screen.goldBlue, screen.goldPurple, screen.goldGold) = (gifts[0], gifts[1], gifts[2]);
        screen.box_2_Coin = PriceButton("Gems", 0, -178, 184, 76, PriceType.gems, LegendPrice, screen.OpenShopBox_third);
        screen.box_2_Key = Key("Key", "LegendKey", screen.OpenShopBox_third_ByKey, out screen.box_2_KeyNum);

        screen.TutorialMask = Hidden(Guard("TutorialMask"));
        // The stage comes last, after the tutorial mask, so the first slot stays above the mask
        // when it is shown while the rest of the panel lies under it.
        var panel = Panel("Panel", 0, -58, PanelWidth, PanelHeight, "Menu_Box").Holding(
            row, free, epic.Holding(screen.box_1_Coin, screen.box_1_Key), legend.Holding(screen.box_2_Coin, screen.box_2_Key),
            RoundButton("Info", -PanelWidth / 2 + 40, PanelHeight / 2 - 26, 66, Tones.Sky, Icons.Get("info"), screen.OnClickShowBoxInfo),
            CloseButton(PanelWidth, PanelHeight, screen.OnClose), screen.TutorialMask, stage);
        return Ui.Stretched("CardOpenScreen").With(screen).Holding(Shade(alpha: 0.8f), panel, TopBar(screen));
    }

    /// <summary>The box whose turn it is, with all that can be done to it.</summary>
    static SceneObject FirstSlot(CardOpenScreen screen)
    {
        // The box stands on the left at -150, and every set of controls is centred at side on the
        // right, where the sets overlap.
        const float side = 156, width = 292;
        var box = Prop("Box", -150, 0, 330, 310, "box_wood", "idle", 16);
        var slot = new CardOpenItem { screen = screen, look = box.Get<PropView>()! };
        screen.cardOpenItems.Add(slot);

        var wait = Countdown("Wait", 0, 102, 236, 58);
        slot.waitTime = wait.Find("Text")!.Get<Text>()!;
        slot.waitTime.Style = Lettering.Button;
        // The skip button spans -126 to -42, below both the start and the video button, so it can
        // be shown with either. The 24 is only the first price; gemCost gives access to the tag.
        var skip = PriceButton("Skip", 0, -84, width, 84, PriceType.gems, 24, slot.OnClickOpenByGem);
        slot.gemCost = skip.GetInChildren<PriceTag>();
        slot.gem_obj = Ui.Box("Gems", side, 0, width, 300).Holding(skip);
        slot.video_obj = Button("Video", side, 12, width, 76, Skins.BlueButton, slot.OnClickOpenByVideo, "Box_Now", Icons.Get("video")).ForVideo();
        var need = Saying("Need", 0, 84, width, 64, Lettering.Label with { Size = 27 }, "Box_screen_time");
        slot.locallanguage = need.Get<LanguageLocal>();
        // The start button spans -36 to 52 and the video button -26 to 50, so these two must not
        // be visible together.
        slot.box_no_open = Ui.Box("Start", side, 0, width, 300).Holding(need,
            Button("StartBtn", 0, 8, width, 88, Skins.BlueButton, slot.OnClickOpenCard, "Box_Start").With(new AnswersKeys()));
        slot.box_opening = Ui.Box("Opening", side, 0, width, 300).Holding(wait);
        slot.box_open = Ui.Box("Ready", side, 0, width, 130).Holding(MainButton("OpenBtn", 0, 0, width, slot.OnClickOpenCardBtn, "Box_Open"));
        // It has the same caption as the button in Ready but calls OnClickOpenCard, as StartBtn
        // does, and not OnClickOpenCardBtn.
        slot.box_openTutorial = MainButton("First", side, 0, width, slot.OnClickOpenCard, "Box_Open");
        slot.key = Picture("Key", -252, -104, 84, 84, Icons.Get("BoxKey")).With(new Breathes());
        // Full and Empty fill the same stage and both start visible; the item has to show one of
        // them, depending on whether the slot has a box.
        slot.has_box = Ui.Stretched("Full").Holding(
            box, slot.key, slot.box_no_open, slot.box_opening, slot.box_open, slot.box_openTutorial, slot.gem_obj, slot.video_obj);
        slot.no_box = Ui.Stretched("Empty").Holding(
            Picture("Picture", -150, 6, 220, 220, Icons.Get("BoxWood"), new Color(1, 1, 1, 0.45f)),
            Saying("Text", side, 62, width, 130, Lettering.Label with { Size = 27 }, "Box_None"),
            PriceButton("Buy", side, -64, width, 88, PriceType.coins, CardOpenItem.BoxPrice, slot.OnClickBuyBox));
        return Stage(0, 318, 640, 330, Tones.Orange, Ui.Stretched("Slot0").With(slot).Holding(slot.has_box, slot.no_box));
    }

    /// <summary>A box that waits for the first slot.</summary>
    static SceneObject NextSlot(CardOpenScreen screen, int index)
    {
        var box = Prop("Box", -22, 8, 140, 128, "box_wood", "idle", 16);
        var wait = Countdown("Wait", 0, -52, 156, 36);
        // Unlike the first slot, this one sets its index and has no buttons. The countdown and the
        // queue tag share the place at -52, so one of them at most should show.
        var slot = new CardOpenItem
        {
            screen = screen, curCardIndex = index, look = box.Get<PropView>()!, waitTime = wait.Find("Text")!.Get<Text>(),
            queued = Tag("Queued", 0, -52, 170, "Box_Queue", 0), has_box = Ui.Stretched("Full"),
            no_box = Picture("Empty", 0, 2, 92, 92, Icons.Get("BoxWood"), new Color(1, 1, 1, 0.25f)),
        };
        // This position replaces the -22 given to Prop, so the box ends up centred; move it here
        // and not above.
        box.LocalPosition = new(0, 8, 0);
        screen.cardOpenItems.Add(slot);
        slot.has_box.Holding(box, wait, slot.queued);
        return Picture("Slot" + index, 0, 0, 204, 146, Skins.Wells[Tones.Sky]).With(slot).Holding(slot.no_box, slot.has_box);
    }

    /// <summary>A box of the shop with the cards that it can hold, rarest last.</summary>
    static SceneObject ShopBox(string name, float x, string model, string key, Tone tone, out Text[] ranges, int kinds)
    {
        var card = Card(name, x, -276, 204, 474).Holding(
            Ui.Stretched("Field", 9, 226, 9, 9).With(new Image { Sprite = Skins.Wells[tone], TakesTaps = false }),
            Prop("Box", 0, 112, 190, 200, model, "idle", 16), Saying("Title", 0, 212, 184, 44, Lettering.Label with { Size = 26 }, key));
        // The array gets one text per kind in the order of rarity, which the caller relies on when
        // it assigns blue, purple and gold by index. Rows go down by 37: -34, -71, -108.
        ranges = new Text[kinds];
        for (int i = 0; i < kinds; i++)
        {
            var range = Label("Range", 28, -34 - 37 * i, 116, 32, Lettering.Head with { Size = 23 });
            ranges[i] = range.Get<Text>()!;
            card.Holding(ShardMark(-58, -34 - 37 * i, i), range);
        }
        return card;
    }

    /// <summary>A star on the colour of a card's rarity.</summary>
    public static SceneObject ShardMark(float x, float y, int quality)
    {
        // The quality is an index into these three tones, so anything outside 0 to 2 throws.
        Tone[] tones = [Tones.Sky, Tones.Violet, Tones.Yellow];
        return Picture("Mark", x, y, 38, 38, Skins.Rounds[tones[quality]]).Holding(Picture("Star", 0, 1, 22, 22, Icons.Get("star")));
    }

    /// <summary>
    /// Builds a button that shows a key icon and a count in place of a price. The count's text goes
    /// out through number, so that the screen can update it later.
    /// </summary>
    static SceneObject Key(string name, string icon, Action clicked, out Text number)
    {
        var count = Label("Number", 34, 4, 80, 60, Lettering.Button);
        number = count.Get<Text>()!;
        return Ui.Box(name, 0, -178, 184, 76).With(new Image { Sprite = Skins.GreenButton }, new Button { Clicked = clicked })
            .Holding(Picture("Icon", -40, 4, 62, 62, Icons.Get(icon)), count);
    }
}
