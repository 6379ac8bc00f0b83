/*
 * Plays the dinner table with cards, two plates, the recipe book and the guest who is fed by
 * dragging. AtTable stores two cards and some money and then opens the screen; Stock sets the
 * pantry and redraws the cards, and Feed imitates a finger on a plate. A dish goes from the order
 * through Cooking to Open and back to None once it is eaten, separately for the normal and the
 * gold plate. The plate states are static, so the Plates shorthand can be compared without holding
 * on to a screen.
 */
using PlateState = LarderLane.DinnerScreen.PlateState;

namespace LarderLane.Tests;

/// <summary>The dinner table, from the card to the mouth.</summary>
public sealed class DinnerTests
{
    static PlayerInfo Player => PlayerInfo.Instance;
    static DinnerScreen Table => DinnerScreen.instace!;
    static DinnerMissionItem LeftCard => Table.DinnerMissionTabel.dinnerMissionItems[0];
    /// <summary>
    /// The normal plate comes first, the gold one second.
    /// </summary>
    static (PlateState, PlateState) Plates => (DinnerScreen.curPlateState, Dinner_GoldPlate_ctl.curPlateState);
    static Food Dish(FoodType type) => GlobalData.Instance.GetFoodData(type)!;

    /// <summary>
    /// The cards are stored by name before the table opens, since the screen takes them from
    /// storage then. Bread lies on the right, and the card under test on the left.
    /// </summary>
    static GameWorld AtTable(FoodType card = FoodType.Pancake)
    {
        var game = GameWorld.InMenu();
        TutorialStep.FirstDay.Begin();
        Player.tutorialCompleted = true;
        (Player.amountOfCoins, Player.amountOfKeys) = (200, 20);
        foreach (var (key, dish) in new[] { (DinnerMissionController.LeftCard, card), (DinnerMissionController.RightCard, FoodType.Bread) })
            Storage.SetText(key, dish.ToString());
        Open(game);
        return game;
    }

    static void Open(GameWorld game)
    {
        UIScreenController.Instance!.PushScreen(nameof(UITypeName.DinnerScreen));
        game.Run(1);
    }

    static void Stock(params (IngredientType Type, int Count)[] goods)
    {
        // The counts given are final amounts, while LocalDB takes differences. A new world with
        // Cereal 3 gets +3, and a second call with 1 would take 2 away.
        foreach (var (type, count) in goods) LocalDB.UpdateIngredientCount(type, count - LocalDB.GetIngredientCount(type));
        Table.DinnerMissionTabel.ShowDinnerMissionInfo();
    }

    /// <summary>Drags the dish as a finger would, into the guest's mouth or only halfway.</summary>
    static void Feed(GameWorld game, ServingPlate plate, bool intoMouth = true)
    {
        // Both ends are worked out once, before the press, because the dish moves with the finger
        // afterwards. Without intoMouth the finger stops after a quarter of the way.
        Vector2 from = Pixel(plate.foodDragger!.foodTrans.Position), to = Pixel(plate.foodDragger.mouthRTrans!.Position);
        if (!intoMouth) to = Vector2.Lerp(from, to, 0.25f);
        Input.Press(from);
        // Twenty small moves with a frame before each let the dragger follow the finger; one jump
        // would not be a drag. The last move ends exactly at the target, and one more frame passes
        // before the release there.
        for (int i = 1; i <= 20; i++)
        {
            game.Step();
            Input.Move(Vector2.Lerp(from, to, i / 20f));
        }
        game.Step();
        Input.Release(to);
        game.Step(2);
    }

    /// <summary>
    /// Canvas units are divided by the canvas size to give a fraction, which is then scaled to the
    /// picture: a point at half the canvas width lies at half the picture width, whatever the two
    /// sizes are.
    /// </summary>
    static Vector2 Pixel(Vector3 place) => CharEatingManager.FromCanvas(place) / new Vector2(Canvas.Width, Canvas.Height) * Picture.Size;

    [Theory, InlineData(0, Food.NeverCooked), InlineData(1, Food.Celebrated)]
    public void First_tastings_are_celebrated_but_not_again_for_who_sat_here_before_there_were_celebrations(int sat, int known)
    {
        using var game = GameWorld.InMenu();
        TutorialStep.FirstDay.Begin();
        // Written before the table opens, because the opening decides. With 0 the dishes stay
        // NeverCooked, with 1 they count as Celebrated already.
        Storage.SetInt("InitDinnerMission", sat);
        Open(game);
        Assert.Equal(known, Dish(FoodType.Bread).FirstCook);
    }

    [Fact]
    public void A_card_cooks_for_both_plates_and_the_dish_is_eaten_twice()
    {
        using var game = AtTable();
        // The pancake takes one of each, so 3 and 1 become 2 and 0. A second payment would show in
        // the cereal, of which enough is left.
        Stock((IngredientType.Cereal, 3), (IngredientType.Dairy, 1));
        var dish = Dish(FoodType.Pancake);
        LeftCard.OnClickMakeFood();
        LeftCard.OnClickMakeFood();                             // a nervous finger pays only once
        Assert.Equal((200 - dish.priceNum, 2, 0), (Player.amountOfCoins, LocalDB.GetIngredientCount(IngredientType.Cereal),
            LocalDB.GetIngredientCount(IngredientType.Dairy)));
        // One click fills both plates with the same dish and marks it Cooked; Celebrated comes
        // only with the eating.
        Assert.Equal((dish.Index, dish.Index, Food.Cooked), (LocalDB.GetCurCookFoodIdx(), LocalDB.GetCurCookFoodIdx_Glod(), dish.FirstCook));
        UIScreenController.Instance!.PushPopup(nameof(UITypeName.BagPopup));
        game.Step(2);
        UIScreenController.Instance.ClosePopup();               // a look into the bag keeps nobody from serving
        game.Until(static () => Plates == (PlateState.Open, PlateState.Open), 4);

        Feed(game, Table.plate, intoMouth: false);
        // A dish let go on the way stays on its open plate and brings no experience.
        Assert.Equal((PlateState.Open, 0), (Plates.Item1, LocalDB.GetCharacterExp()));
        UIScreenController.Instance.PushPopup(nameof(UITypeName.BagPopup));
        // Called directly while the popup covers the table: the bite must still count, clear the
        // normal plate and add its experience once.
        Table.EatSuccess();                                     // something has opened over the table before the finger let go
        UIScreenController.Instance.ClosePopup();
        Assert.Equal((PlateState.None, dish.addExp, -1), (Plates.Item1, LocalDB.GetCharacterExp(), LocalDB.GetCurCookFoodIdx()));
        game.Run(1);
        Assert.True(Table.plate.orderBtn!.Active);
        Feed(game, Table.glodPlatectl);
        game.Run(1);
        // The gold plate brings the same experience again, hence twice addExp in all.
        Assert.Equal(((PlateState.None, PlateState.None), dish.addExp * 2, Food.Celebrated), (Plates, LocalDB.GetCharacterExp(), dish.FirstCook));

        game.Until(static () => TipManager.instance!.Front is UnlockNewFoodTip, 5);
        game.Tap("TakeGems");
        Assert.Equal(20 + dish.rewardGemNum, Player.amountOfKeys);
    }

    [Fact]
    public void An_ordered_dish_cooks_on_while_the_game_is_closed_and_time_can_be_bought()
    {
        using var game = AtTable();
        var dish = Dish(FoodType.Waffle);
        int number = dish.Index;
        Order(gold: false);
        Assert.Equal((PlateState.Cooking, true), (Plates.Item1, game.Shows("GemFinish")));
        // Half of the cooking time passes here and the rest must go on counting over the restart.
        game.Run(dish.finishSecoinds / 2);
        game.Restart();
        game.Until(static () => LoadScene.finished && Game.Instance is { IsInTopMenu.Value: true });
        Open(game);
        // The lower bound allows up to 20 seconds for the restart and the way back to the table.
        // The upper bound fails if the clock began anew.
        Assert.InRange(Table.plate.remainCookSeconds, dish.finishSecoinds / 2 - 20, dish.finishSecoinds / 2);
        float left = Table.plate.remainCookSeconds;
        // One single frame of five seconds must take off the full five, not a shortened step.
        game.World.Step(5);                                     // somebody looks into another window
        Assert.Equal(left - 5, Table.plate.remainCookSeconds, 0.01f);
        game.Until(static () => Plates.Item1 == PlateState.Open, dish.finishSecoinds / 2 + 3);

        Order(gold: true);
        Assert.Equal(PlateState.Cooking, Plates.Item2);
        // Noted before the tap. The check that it is above zero keeps the comparison with 20 -
        // price from passing for a gift.
        int price = Table.glodPlatectl.SpeedupCooking;
        game.Tap("GemFinish");
        game.Run(2);
        Assert.Equal((PlateState.Open, 20 - price, true), (Plates.Item2, Player.amountOfKeys, price > 0));

        // the table closes before a cover opens: it opens once, later
        Table.OnClose();
        game.Run(1);
        Assert.False(MainButtomButtonCtrl.instance!.isInMove);

        void Order(bool gold)
        {
            // Does by hand what a click on an order does: the plate is chosen, the dish stored and
            // the message sent, and then the table takes focus to read the new state.
            DinnerScreen.IsGoldCook = gold;
            if (gold) LocalDB.StartCookFood_Glod(number);
            else LocalDB.StartCookFood(number);
            MsgFacade.sendMsg(MsgType.DinnerOrdered, number);
            Table.GainFocus();
        }
    }

    [Fact]
    public void While_a_dish_cooks_no_hand_points_at_another_and_the_book_says_why_it_refuses()
    {
        using var game = AtTable(FoodType.Bread);
        Stock((IngredientType.Cereal, 9));
        game.Step(2);
        Assert.True(game.Shows("CookHand"));
        // Only the normal plate is taken, and there is still cereal for another bread, so the hand
        // disappears because of the cooking and not for want of goods.
        Kitchen.Order(Dish(FoodType.Bread), gold: false);
        Table.GainFocus();
        game.Step(2);
        Assert.False(game.Shows("CookHand"));
        Table.OnOpenRecipe();
        game.Run(0.7f);
        // The book closes without cooking and leads back to the table, where the tip explains what
        // has to be done first.
        RecipePopup.instance!.showPage.OnClickCook();
        game.Until(static () => Table.hasFocus, 2);
        game.Step(2);
        Assert.True(game.Shows("EatTip"));
    }

    [Fact]
    public void Cards_keep_to_the_newest_dishes_without_repeating_themselves()
    {
        using var game = AtTable();
        var cards = Table.DinnerMissionTabel;
        // At level 9 dishes of several unlock levels can be cooked. The list of levels is sorted,
        // so its last two entries are the newest.
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(9));
        int[] levels = [.. GlobalData.Instance.GetCanMakeDinnerFood().Select(static dish => dish.unlockNum).Distinct().Order()];
        var seen = new List<Food>();
        // Forty draws are enough that both of the newest levels turn up, while an older one would
        // show up as a third entry.
        for (int i = 0; i < 40; i++) seen.Add(cards.GetDinnerMission(0, false));
        Assert.Equal(levels[^2..], seen.Select(static dish => dish.unlockNum).Distinct().Order());
        // The list of dishes in use must not grow with every draw: after 40 it holds eight at the
        // most.
        Assert.InRange(cards.usingMissionFoods.Count, 1, 8);

        // who asks for another dish gets one that he can cook, while there is one
        cards.usingMissionFoods.Clear();
        var wish = GlobalData.Instance.foodList.Last(dish => dish.unlockNum == levels[^1]);
        Stock([.. wish.foodIngredientList.Select(static part => (part.ingredientType, part.needCount))]);
        // Stock has redrawn the cards in between, so the list is emptied once more; a dish noted
        // there as used could not be drawn.
        cards.usingMissionFoods.Clear();
        Assert.Equal(wish, cards.GetDinnerMission(0, true));
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void A_bubble_offers_a_few_missing_pieces(int missing, bool offered)
    {
        using var game = AtTable(FoodType.DeviledEgg);          // needs one vegetable, one dairy and four eggs
        // Eggs make up the difference: with 5 missing there is one egg, and three eggs, the
        // vegetable and the dairy are lacking. With no egg all six pieces are missing, and the
        // bubble stays away.
        Stock((IngredientType.Egg, 6 - missing));
        game.Step(2);
        Assert.Equal(offered, game.Shows("LackBubble"));
    }
}
