/*
 * Follows prizes from the road or a reward window into the player's possession and onto the
 * screen. The tests either drive a TestRun over a laid-out street or open the menu with
 * GameWorld.InMenu and tap buttons by name, letting time pass in between so that windows can open
 * and coins can fly. What is owned is read from PlayerInfo and LocalDB, what is shown from the
 * game's objects, and the two may differ for a while.
 */
namespace LarderLane.Tests;

/// <summary>What lies on the road, on its way to the player.</summary>
public sealed class PrizeTests
{
    [Fact]
    public void What_was_found_outlives_a_crash_and_is_handed_out_once()
    {
        using var game = GameWorld.InMenu(prepare: static () => Storage.SetInt("OlderPlayerUpdate_2021_4", 1));
        PlayerInfo.Instance.tutorialCompleted = true;
        TutorialStep.Free.Begin();
        PlayerInfo.Instance.Save();
        // Counted before the pickups, so that one gem more is expected whatever the profile began
        // with.
        int gems = PlayerInfo.Instance.amountOfKeys;
        Game.Instance.StartGame();
        game.Until(static () => Game.Instance.IsInRunningMode && !Game.Instance.running.intro);
        foreach (string thing in (string[])[GameNode.Pickup_gem, GameNode.Pickup_Cards, GameNode.Pickup_Basket_effect, GameNode.Pickup_Chest])
        {
            var pickup = GameLogic.EffectGet(thing, true)!.GetInChildren<IPickup>()!;
            // Each thing is activated and handed over directly, without being met on the road.
            // Together the four must give one gem, one bag and one box.
            pickup.Activate();
            pickup.NotifyPickup(Character.Instance.CharacterPickupParticleSystem!);
        }

        // The first restart hands out what was found. The second must find the same numbers, or
        // something was given twice.
        for (int start = 0; start < 2; start++)
        {
            game.Restart(killed: true);
            game.Until(static () => UIScreenController.Instance?.TopScreenName == nameof(UITypeName.FrontUI));
            // Read before anything is tapped: gem, bag and box are his without a claim.
            Assert.Equal((gems + 1, 1, 1), (PlayerInfo.Instance.amountOfKeys, Bags, PlayerInfo.Instance.GetBoxNum()));
            game.Run(0.5f);
            if (start == 0) game.Tap("ClaimReward");                    // the first chest of all
            game.Run(1.5f);
            Assert.False(game.Shows("ClaimReward"));
            Assert.Equal(1000, PlayerInfo.Instance.amountOfCoins);
        }

        // The next run's end leads to the bag.
        Game.Instance.StartGame();
        game.Until(static () => Game.Instance.IsInRunningMode);
        PauseScreen.pause2GameOver = true;
        Game.Instance.WillDie();
        game.Until(static () => UIScreenController.Instance!.CurrentPopupName == "OpenCardPopup");
        Assert.Equal(CardBagType.CardBag1, XGlobal.curReadyCardBagType);
    }

    [Fact]
    public void Only_now_and_then_a_place_for_cards_has_a_bag_a_great_chest_holds_gems_and_a_present_coins()
    {
        // All of it lies in the middle lane, where he runs without a swipe. The stops below lie
        // just before or behind each thing, so each count belongs to one of them.
        using var run = new TestRun(static street => street.Cards(Lane.Middle, 600).Cards(Lane.Middle, 900).GreatChest(Lane.Middle, 1100)
            .Present(Lane.Middle, 1300));
        run.RunTo(570);
        Assert.Equal(0, Bags);
        run.RunTo(640);
        Assert.Equal((1, CardBagType.CardBag1), (Bags, run.Run.hitCardBagtype));
        run.RunTo(1000);
        // The place at 900 was passed and gave no second bag.
        Assert.Equal(1, Bags);
        run.RunTo(1150);
        var prize = Assert.Single(PlayerInfo.Instance.pendingRewards);
        Assert.Equal((1, CelebrationRewardType.keys, 2), (run.Stats.superChestPickups, prize.rewardType, prize.amount));
        run.RunTo(1350);
        // An exact count: anything else on this street that gave coins would break it.
        Assert.Equal(20, run.Stats.coins);
    }

    static int Bags => LocalDB.GetCardBagCount(CardBagType.CardBag1, true);

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(7)]
    public void A_reward_shows_all_its_goods(int kinds)
    {
        using var game = GameWorld.InMenu();
        // The amounts differ as well: three kinds stand for 2, 3 and 4 gems.
        TipManager.ShowTip(TipMode.ClaimReward, Enumerable.Range(0, kinds).Select(static i => new GoodsData(GoodsType.Money, GoodsId.Gem, i + 2)).ToList());
        game.Run(0.5f);
        var row = game.Object("Row");
        var place = ((RectTransform)row.Transform).Size / 2;
        var cells = row.Children.Where(static cell => cell.Active).ToList();
        // Two cells in the same place would count as one position, so fewer than kinds means that
        // some cover others.
        Assert.Equal(kinds, cells.Select(static cell => cell.LocalPosition).Distinct().Count());
        Assert.All(cells, cell =>
        {
            // Half the size as drawn, with the X scale used for both directions. A cell 100 wide
            // at scale 0.8 and X 60 reaches to 60 + 40 = 100, so the row must be at least 200
            // wide.
            var half = ((RectTransform)cell.Transform).Size * cell.LocalScale.X / 2;
            Assert.True(MathF.Abs(cell.LocalPosition.X) + half.X <= place.X + 0.1f && MathF.Abs(cell.LocalPosition.Y) + half.Y <= place.Y + 0.1f);
        });
    }

    [Theory]
    [InlineData("road")]
    [InlineData("mission")]
    [InlineData("gift")]
    public void Coins_are_the_players_at_once_and_counted_when_they_have_landed(string way)
    {
        using var game = GameWorld.InMenu(date: new(2026, 3, 10, 12, 0, 0));
        TutorialStep.Rated.Begin();
        int coins = PlayerInfo.Instance.amountOfCoins;
        string before = Counter();
        // The road needs two taps, and the counter must still be unchanged between them; mission
        // and gift need one.
        switch (way)
        {
            case "road":
                LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(2));
                LevelInfoTip.Open();
                game.Run(1.5f);
                game.Tap("Claim2");
                game.Run(1);
                Assert.Equal(before, Counter());
                game.Tap("ClaimReward");
                break;
            case "mission":
                TasksManager.Instance.PlayerDidThis(MissionType.Jump, 60);
                MainScreen.instance!.OnTask();
                game.Run(2);
                game.Tap("Claim");
                break;
            case "gift":
                FreeRewardManager.Instance.SetFreeRewardType(RewardType.viewcoins, null);
                game.Run(0.5f);
                game.Tap("Get");
                break;
        }
        // Soon after the last tap the profile already has the coins while the counter shows the
        // old number. It must have caught up 2.5 seconds later, so the coins have to land between
        // 0.4 and 2.9 seconds after the tap.
        game.Run(0.4f);
        Assert.True(PlayerInfo.Instance.amountOfCoins > coins);
        Assert.Equal(before, Counter());
        game.Run(2.5f);
        Assert.Equal(Text.Write(PlayerInfo.Instance.amountOfCoins), Counter());

        static string Counter() => UIScreenController.Instance!.GetTopUICoinTxt()!.Value;
    }
}
