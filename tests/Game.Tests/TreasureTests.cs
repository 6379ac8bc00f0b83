/*
 * Checks the way from a card bag or box to the player's stock, and the popups that show it. Opened
 * prepares a game and writes the wanted bag into static fields of XGlobal, a test then pushes a
 * popup by name, and Popup fetches the one in front to press its buttons directly. Stocks are
 * compared right after the tap, before the animations have run, because the goods must already be
 * booked then. Game time moves with Run, while days and hours pass by setting Time's date. The
 * last test covers the general object pools.
 */
namespace LarderLane.Tests;

/// <summary>Card bags and boxes: what is in them belongs to the player before he sees it.</summary>
public sealed class TreasureTests
{
    static PlayerInfo Player => PlayerInfo.Instance;
    static string Front => UIScreenController.Instance!.GetCurrentPopupName();

    static GameWorld Opened(CardBagType type, int size)
    {
        // The bag travels through static fields and not as an argument, so they must be set before
        // the popup is pushed. Tests that open their boxes in another way pass None.
        var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        game.Run(0.5f);
        (XGlobal.curReadyCardBagType, XGlobal.curCardBagReadyOpenTimes) = (type, size);
        return game;
    }

    /// <summary>
    /// The cast doubles as a check, since it throws when a popup of another type is in front.
    /// Screens come from a cache, so a closed popup can return as the same object.
    /// </summary>
    static T Popup<T>() where T : UIBaseScreen => (T)UIScreenController.Instance!.GetScreenFromCache(Front)!;

    /// <summary>
    /// Takes the ten values that follow each other from CardBag1 on. If two of them shared a model,
    /// Distinct would leave fewer than 10.
    /// </summary>
    [Fact]
    public void Each_bag_looks_like_itself() =>
        Assert.Equal(10, Enumerable.Range((int)CardBagType.CardBag1, 10).Select(static kind => CardBag.ModelOf((CardBagType)kind)).Distinct().Count());

    /// <summary>Each line: the kind, the size of a pack, how many are owned, and how many cards must be there at the tap.</summary>
    [Theory]
    [InlineData(CardBagType.CardBag1, 1, 3, 3)]
    [InlineData(CardBagType.CardBag5, 10, 2, 20)]
    [InlineData(CardBagType.CardBag1, 1, 0, 1)]
    public void All_owned_bags_open_at_once(CardBagType type, int size, int owned, int cards)
    {
        using var game = Opened(type, size);
        // The last argument chooses the stock, single bags or packs, and must be the same when the
        // count is read below. Two packs of ten give 20 cards; with none owned, one card is still
        // drawn.
        LocalDB.UpdateCardBagCount(type, owned, size == 1);
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.OpenCardPopup));
        var popup = Popup<OpenCardPopup>();
        game.Run(1.3f);
        // This message makes the screen refresh its numbers, which must not bring the shop button
        // back.
        MsgFacade.sendMsg(MsgType.UpdateNums);
        Assert.False(popup.levelHelper!.shopGemBtn!.Active);            // nobody leaves for the shop before he has opened it
        int before = Riches();
        popup.StartOpenCardBag();
        // The second tap must do nothing: it would otherwise draw more cards than the row expects.
        popup.StartOpenCardBag();
        // The rise in riches must equal the sum on the drawn cards at once, although no card has
        // been shown yet. Whoever quits now loses nothing.
        int drawn = popup.GetCardStackItemList().Sum(static stack => stack.Card.rewardNum), after = Riches();
        Assert.Equal((cards, 0, drawn), (popup.CardStackCount, LocalDB.GetCardBagCount(type, size == 1), after - before));

        popup.OnBack();                                                 // not in the middle of it
        Assert.Equal(nameof(UITypeName.OpenCardPopup), Front);
        game.Run(0.6f);
        popup.OnSkipOpen();
        popup.OnSkipOpen();
        game.Run(2.2f);
        // Skipping only shortens the show, so the riches are the same as right after the tap. The
        // shop button is back, and now OnBack closes the popup.
        Assert.Equal((after, true), (Riches(), popup.levelHelper.shopGemBtn.Active));
        popup.OnBack();
        Assert.Equal("", Front);

        // Sums up every store that a drawn card may fill. A reward kept anywhere else would be
        // missing here and break the comparison with the cards.
        static int Riches() => Player.amountOfCoins + Player.amountOfKeys + Enum.GetValues<IngredientType>().Sum(LocalDB.GetIngredientCount)
            + Enum.GetValues<SymbolType>().Sum(LocalDB.GetSymbolCount);
    }

    [Fact]
    public void Who_leaves_a_bag_half_way_can_open_the_next()
    {
        using var game = Opened(CardBagType.CardBag1, 1);
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.OpenCardPopup));
        var popup = Popup<OpenCardPopup>();
        game.Run(1.3f);
        popup.StartOpenCardBag();
        game.Run(0.7f);
        // Closes the popup 0.7 seconds after the tap, in the middle of the opening.
        UIScreenController.Instance.CloseAllPopups();
        (XGlobal.curReadyCardBagType, XGlobal.curCardBagReadyOpenTimes) = (CardBagType.CardBag10, 1);
        UIScreenController.Instance.PushPopup(nameof(UITypeName.OpenCardPopup));
        // The variable still holds the popup from before, which the cache has brought back. It
        // must have dropped its old cards, and also the mark that it is opening, or the tap below
        // would draw nothing.
        Assert.Equal(0, popup.CardStackCount);
        game.Run(1.3f);
        popup.StartOpenCardBag();
        Assert.Equal(1, popup.CardStackCount);
    }

    [Fact]
    public void Bag_after_bag_opens_to_its_end_by_itself()
    {
        using var game = Opened(CardBagType.CardBag1, 1);
        for (int cards = 3; cards > 0; cards--)
        {
            LocalDB.UpdateCardBagCount(CardBagType.CardBag1, cards, true);
            UIScreenController.Instance!.PushPopup(nameof(UITypeName.OpenCardPopup));
            var popup = Popup<OpenCardPopup>();
            game.Run(1.3f);
            popup.StartOpenCardBag();
            // Nobody taps during these 9 seconds; the bag has to reach its buttons by itself,
            // whether 3, 2 or 1 cards are in it.
            game.Run(9);
            Assert.True(popup.BtnGroup.Object.Active);
            Assert.All(popup.GetCardStackItemList(), static stack => Assert.NotEqual("", stack.cardItemNumTxt.Value));
            popup.OnBack();
            game.Run(1);
        }
    }

    [Fact]
    public void A_box_gives_a_card_for_each_step_and_tells_who_leaves_what_was_in_it()
    {
        using var game = Opened(CardBagType.BoxBagRare, 1);
        LocalDB.UpdateCardBagCount(CardBagType.BoxBagRare, 5, true);
        // The box has three steps, and each takes one from the stock of five.
        GlobalInit.Instance.OpenBoxPop(CardBagType.BoxBagRare, 3);
        var popup = Popup<OpenSymbolCardPopUp>();
        game.Run(1.3f);
        popup.StartOpenCardBag();
        popup.StartOpenCardBag();
        // Two taps count as one: a single step is done and 4 are left.
        Assert.Equal((1, 4), (popup.openIndex, LocalDB.GetCardBagCount(CardBagType.BoxBagRare, true)));
        popup.OnClickGetNextCard();                                     // the first one is still on its way
        game.Run(3);
        Assert.Equal(1, popup.openIndex);
        // Leaving does the two remaining steps at once, so the index goes to 3 and the stock to 5
        // - 3 = 2. The popup stays, to show all three cards.
        popup.OnBack();
        game.Run(0.5f);
        Assert.Equal((3, 2), (popup.openIndex, LocalDB.GetCardBagCount(CardBagType.BoxBagRare, true)));
        Assert.Equal(3, popup.openSymbolCardItems.Count(static item => item.Object.Active));
        popup.OnBack();                                                 // the next held one follows, which takes it from the stock
        Assert.Equal((nameof(UITypeName.OpenCard), 1, 0), (Front, LocalDB.GetCardBagCount(CardBagType.BoxBagRare, true), popup.openIndex));
    }

    /// <summary>Somebody comes back on another day: the day's gift lies over the rest of his box, and so may a bag.</summary>
    [Fact]
    public void A_half_open_box_that_lay_under_something_else_is_as_it_was()
    {
        using var game = Opened(CardBagType.None, 1);
        GlobalInit.Instance.OpenBoxPop(CardBagType.CardBagPurpleSymbol, 3);
        var popup = Popup<OpenSymbolCardPopUp>();
        game.Run(1.3f);
        popup.StartOpenCardBag();
        foreach (int opened in (int[])[1, 2, 3])
        {
            foreach (float seconds in (float[])[0.1f, 3])               // while the card is on its way, and when it has come
            {
                game.Run(seconds);
                UIScreenController.Instance!.PushPopup(nameof(UITypeName.DailyRewardsPopup));
                game.Run(0.5f);
                UIScreenController.Instance.ClosePopup();
                // Asks for a bag of another type on top of the box. The box must keep its own type
                // and step, and not take over what was requested last.
                new BagRequest(CardBagType.CardBag1).Open();
                game.Run(0.5f);
                UIScreenController.Instance.ClosePopup();
                Assert.Equal((nameof(UITypeName.OpenCard), CardBagType.CardBagPurpleSymbol, opened), (Front, popup.curCardBagType, popup.openIndex));
            }
            // After the third card there is no further one; this last call must leave the box
            // ready to be closed.
            popup.OnClickGetNextCard();
        }
        game.Run(2);
        Assert.True(popup.CloseBtn.Active);
        popup.OnBack();
        Assert.Equal("", Front);
    }

    [Fact]
    public void What_is_no_box_never_blocks_the_way()
    {
        using var game = Opened(CardBagType.CardBag3, 1);
        // A CardBag3 is no box, so the popup for boxes must not stay open with nothing to show.
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.OpenCard));
        Assert.Equal("", Front);
        Game.Instance.hitCardBagtype = CardBagType.CardBag3;
        LocalDB.UpdateCardBagCount(CardBagType.CardBag3, 1, true);
        XGlobal.PayToOpenCard = true;                                   // bags were bought once, and left lying
        Game.Instance.ShowCardBag();
        Assert.Equal(nameof(UITypeName.OpenCardPopup), Front);
        // The bag is left unopened, and the way must still lead on to the screen after the run.
        Popup<OpenCardPopup>().OnBack();
        Assert.Equal(nameof(UITypeName.GameoverUI), UIScreenController.Instance.TopScreenName);
    }

    [Fact]
    public void Doubled_goods_arrive_where_the_first_ones_did()
    {
        using var game = GameWorld.Empty();
        (CardType Kind, SymbolType Shard, Func<int> Held)[] cases =
        [
            (CardType.CharSymbol, SymbolType.Q_haidao, static () => LocalDB.GetSymbolCount(SymbolType.Q_haidao)),
            (CardType.CharSymbol, SymbolType.Q_jianke, static () => LocalDB.GetCharCollectNumnew(CharacterType.Quillo, 5)),
            (CardType.BuildIngredient, SymbolType.None, LocalDB.GetBuildIngredientCount),
            (CardType.HeadSprint, SymbolType.None, LocalDB.GetHeadSprintCount),
            (CardType.HeadMultiple, SymbolType.None, LocalDB.GetHeadMultipleCount),
            (CardType.HeadCoinToBag, SymbolType.None, LocalDB.GetCoinToBagCount),
        ];
        // Grant runs twice with 4, as when a reward is doubled, and both must reach the same
        // store, which makes 8. The two shards show why this matters: one goes to the common
        // count, the other to the collection of a character. The kind is in both tuples only to
        // name the case in a failure.
        foreach (var (kind, shard, held) in cases)
        {
            int before = held();
            for (int share = 0; share < 2; share++) OpenSymbolCardPopUp.Grant(kind, shard, 4);
            Assert.Equal((kind, 8), (kind, held() - before));
        }
    }

    [Fact]
    public void Boxes_open_one_after_the_other_also_while_nobody_plays()
    {
        using var game = Opened(CardBagType.None, 1);
        foreach (int kind in (int[])[0, 1]) Player.AddBox(kind);
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.CardOpenScreen));
        var screen = Popup<CardOpenScreen>();
        game.Run(0.5f);
        game.Tap("StartBtn");
        // Only one box counts down at a time; the second is marked to start by itself.
        Assert.Equal((BoxOpenState.Has_Card_CD, BoxOpenState.Has_Card_Auto), (Player.GetBoxState(0), Player.GetBoxState(1)));
        game.Run(0.1f);
        Assert.Equal((24, "05:59:59"), (Price(), screen.cardOpenItems[0].waitTime!.Value));
        // Leaves about 3.6 seconds of the six hours. The price falls with the time from 24, but
        // stays at 1 and does not reach 0 before the box is ready.
        Time.SetDate(Time.Date.AddHours(5.999));
        game.Run(0.1f);
        Assert.Equal(1, Price());

        Time.SetDate(Time.Date.AddHours(1));
        game.Run(1.2f);
        Assert.Equal((BoxOpenState.Has_Card_Open, BoxOpenState.Has_Card_CD), (Player.GetBoxState(0), Player.GetBoxState(1)));
        // Nobody was there when the first box was ready, yet the second counts from that moment
        // and not from when it was noticed: of its 6 hours 1 has passed, so 5 are left.
        Assert.Equal(5, (Player.LastOpenCardDate - Time.UtcDate).TotalHours, 1);
        game.Tap("OpenBtn");
        Assert.Equal((nameof(UITypeName.OpenCard), CardBagType.BoxBagNormal), (Front, Popup<OpenSymbolCardPopUp>().curCardBagType));
        // With the first box gone, the second moves up into slot 0 with its countdown, and slot 1
        // is empty.
        Assert.Equal((BoxOpenState.Has_Card_CD, BoxOpenState.NO_Card), (Player.GetBoxState(0), Player.GetBoxState(1)));

        int Price() => int.Parse(screen.cardOpenItems[0].gemCost!.Amount.Value);
    }

    /// <summary>Golden cards begin at level 26, whatever the box is called.</summary>
    [Theory]
    [InlineData(1, "50-80 Level 4 Level 26")]
    [InlineData(26, "50-80 25-40 8-13")]
    public void A_box_names_what_it_can_hold(int level, string said)
    {
        using var game = Opened(CardBagType.None, 1);
        // Gives the experience that belongs to the level, as the screen works out the level from
        // it. Below the needed level a kind of card shows that level instead of its range.
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(level));
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.CardOpenScreen));
        var screen = Popup<CardOpenScreen>();
        Assert.Equal(said, $"{screen.goldBlue.Value} {screen.goldPurple.Value} {screen.goldGold.Value}");
    }

    [Fact]
    public void A_day_brings_one_key_and_full_slots_take_no_money()
    {
        using var game = Opened(CardBagType.None, 1);
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.CardOpenScreen));
        var screen = Popup<CardOpenScreen>();
        screen.CheckNewDay();
        Assert.Equal(1, XGlobal.EpicBoxKeys.Value);
        // Setting the clock back must not earn a key. From there two days forward is only one day
        // after the first check, which brings the second key.
        Time.SetDate(Time.Date.AddDays(-1));
        screen.CheckNewDay();
        Time.SetDate(Time.Date.AddDays(2));
        screen.CheckNewDay();
        Assert.Equal(2, XGlobal.EpicBoxKeys.Value);

        Player.amountOfCoins = 11_000;
        for (int i = 0; i < 5; i++) screen.cardOpenItems[0].OnClickBuyBox();
        // Four boxes at 2000 leave 3000 of the 11000. That would pay for a fifth, so it is the
        // full slots that refuse it, and nothing is taken.
        Assert.Equal((4, 3000), (Player.GetBoxNum(), Player.amountOfCoins));
    }

    [Fact]
    public void The_first_box_opens_at_once_and_leads_on()
    {
        using var game = Opened(CardBagType.None, 1);
        // Begun after Opened, which has set the step to Free.
        TutorialStep.Boxes.Begin();
        Player.AddBox(0);
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.CardOpenScreen));
        game.Run(0.5f);
        // In this step of the tutorial the way back is closed: the screen stays, and the lesson
        // moves on to opening the box.
        Popup<CardOpenScreen>().OnBack();
        Assert.Equal((nameof(UITypeName.CardOpenScreen), TutorialStep.OpenBox), (Front, TutorialStep.Now));
        game.Tap("First");
        Assert.Equal((nameof(UITypeName.OpenCard), TutorialStep.Characters), (Front, TutorialStep.Now));
        game.Run(1.4f);
        Popup<OpenSymbolCardPopUp>().FastGetReward();
        // The box may or may not hold build ingredients, so both are allowed. A reward given twice
        // would make 6.
        Assert.Contains(LocalDB.GetBuildIngredientCount(), (int[])[0, 3]);
    }

    [Fact]
    public void Pools_grow_and_keep_their_template()
    {
        using var game = GameWorld.Empty();
        var pools = ObjectManager.Instance;
        var template = new SceneObject("Cup");
        SceneObject Take() => pools.GetObjectFromPool("Cups", template, true, 2)!;
        // A first size of 0 makes no pool and gives null. Take asks for 2, so the third and fourth
        // cup exist only if the pool grows.
        Assert.Null(pools.GetObjectFromPool("Cups", template, true, 0));
        var taken = new[] { Take(), Take(), Take(), Take() };
        Assert.Equal(4, taken.Distinct().Count());
        Assert.All(taken, static cup => Assert.True(cup.Active));
        pools.ReturnObjectToPool(taken[1]);
        // Returning a cup twice must store it once: the first Take gets it back, and the next has
        // to get another.
        pools.ReturnObjectToPool(taken[1]);
        Assert.Same(taken[1], Take());
        Assert.NotSame(taken[1], Take());

        pools.InitPool("Plates", template, 1, PoolInflationType.DOUBLE);
        for (int i = 0; i < 4; i++) pools.GetObjectFromPool("Plates", null, false, 0);
        // The 8 fits a pool that doubles as soon as one object is left: from 1 to 2 at the first
        // call, to 4 at the second and to 8 at the fourth. So there is still one to copy, even
        // though the calls pass no template.
        Assert.Equal(8, World.Current.FindObject("PlatesPool")!.Children.Count);
    }
}
