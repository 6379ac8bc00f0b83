/*
 * Plays seven days in a row to show that each daily task can be advanced by playing and pays its
 * reward once. A day begins with StayAtHome, which cooks, spends coins, opens a box and visits a
 * room; Run then lets a bot play until each of the day's tasks has moved. After that the tasks are
 * pushed to their goals and ClaimAll collects the rewards. From the second day on, StartNextDay
 * restarts the game first, so progress has to come through the saved data.
 */
using LarderLane.Bots;

namespace LarderLane.Tests;

/// <summary>Somebody plays every day of a week: he cooks, builds, opens a box, runs, and takes what he has earned.</summary>
public sealed class WeekTests
{
    /// <summary>
    /// Both are in seconds of game time; LongestRun ends a run whose tasks don't all advance.
    /// </summary>
    const float LongestRun = 400, SecondsPerPowerUp = 6;

    static readonly PowerUpKind[] powerUps = [PowerUpKind.Shoes, PowerUpKind.Magnet, PowerUpKind.DoubleScore, PowerUpKind.DoubleCoins];

    [Fact]
    public void Every_task_of_a_week_advances_and_is_paid_once()
    {
        using var game = GameWorld.InMenu(prepare: static () => Storage.SetInt("OlderPlayerUpdate_2021_4", 1));
        PlayerInfo.Instance.tutorialCompleted = true;
        TutorialStep.FirstDay.Begin();
        // Gathers the task types over the week. At the end they must match the whole table of
        // daily tasks, so a type that no day has offered fails the test.
        var kinds = new HashSet<MissionType>();
        for (int day = 0; day < 7; day++)
        {
            if (day > 0) StartNextDay(game);
            PlayerInfo.Instance.amountOfCoins = 20_000;
            // The seven days visit the rooms 1, 2, 3, 4, 5, 1 and 2.
            StayAtHome(game, room: 1 + day % 5);
            var today = XGlobal.instance.taskIdxes.ConvertAll(static task => new ShownMission(MissionContentType.Task, task));
            Assert.Equal(GlobalData.Instance.oneDayTaskNum, today.Count);
            Run(game, until: () => today.TrueForAll(static task => task.Done > 0));
            Assert.Empty(today.Where(static task => task.Done == 0).Select(static task => task.Data.type));
            kinds.UnionWith(today.Select(static task => task.Data.type));

            // Adds a whole goal to the progress already made, so each task is complete and even
            // overshoots.
            foreach (var task in today) TasksManager.Instance.PlayerDidThis(task.Data.type, task.Goal);        // more of the same
            ClaimAll(game, today);
        }
        Assert.Equal(GlobalData.Instance.dailyTaskDataList.Select(static task => task.type).Order(), kinds.Order());
    }

    static void StartNextDay(GameWorld game)
    {
        game.Restart(1);
        game.Until(static () => LoadScene.finished && UIScreenController.Instance?.TopScreenName == nameof(UITypeName.FrontUI));
        game.Run(0.5f);
    }

    static void Run(GameWorld game, Func<bool> until)
    {
        var run = Game.Instance;
        UIScreenController.Instance!.CloseAllPopups();                  // the gift of the day
        run.StartGame();
        // The bot may only take over once the intro is done and the run has really begun.
        game.Until(() => run.IsInRunningMode && !run.running.intro);
        var bot = new Bot();
        run.PickupFlypack();
        int given = 0;
        for (float time = 0; time < LongestRun && !run.isDead && !until(); time += 1 / 60f)
        {
            // The first power-up is due after 6 seconds, the next after 12, and so on through the
            // list in turn. If the run is in another mode just then, the gift waits, because given
            // only grows when one is handed out.
            if (time > (given + 1) * SecondsPerPowerUp && run.IsInRunningMode) powerUps[given++ % powerUps.Length].Give(run);
            bot.Play();
            game.Step();
        }
        LocalDB.UpdateCardBagCount(CardBagType.CardBag1, -LocalDB.GetCardBagCount(CardBagType.CardBag1, true), true);
        // A run that stopped because its tasks had advanced or its time was up must still die to
        // reach the game over screen; one that is already dead isn't killed again.
        if (!run.isDead) run.WillDie();
        game.Until(static () => UIScreenController.Instance!.TopScreenName == nameof(UITypeName.GameoverUI));
        UIScreenController.Instance.PushScreen(nameof(UITypeName.FrontUI));
        game.Run(0.5f);
    }

    static void StayAtHome(GameWorld game, int room)
    {
        Kitchen.Serve(GlobalData.Instance.foodList[0]);
        XGlobal.instance.DoBuy(PriceType.coins, 100, null, null);
        GlobalInit.Instance!.OpenBoxPop(CardBagType.CardBagBuleSymbol, 1);
        game.Run(0.5f);
        game.Find<OpenSymbolCardPopUp>().OnClickClose();
        UIScreenController.Instance!.PushScreen(nameof(UITypeName.MapPopUI));
        game.Run(0.5f);
        game.Find<MapPopUI>().UpdateRoom(room);
        UIScreenController.Instance.PushScreen(nameof(UITypeName.FrontUI));
        game.Run(0.5f);
    }

    static void ClaimAll(GameWorld game, List<ShownMission> today)
    {
        UIScreenController.Instance!.CloseAllPopups();
        UIScreenController.Instance.PushPopup(nameof(UITypeName.TaskPopup));
        game.Run(0.5f);
        var popup = game.Find<MissionPopup>();
        for (int row = 0; row < today.Count; row++)
        {
            var reward = today[row].Reward;
            var item = popup.taskList.CellOf(row)!.Get<MissionItem>()!;
            // Read just before the claim, so that earlier rows can't disturb the sum. The reward
            // is claimed twice and may be added only once.
            int held = Held(reward);
            item.OnClaimReward();
            item.OnClaimReward();
            Assert.Equal(held + reward.goodsNum, Held(reward));
        }
        // Rewards can bring up tips of their own. They are closed one after another until none is
        // in front, so that they don't cover the ClaimAll button.
        while (TipManager.instance!.Front is { } news)                  // a new level, a chest from the road
        {
            news.OnBack();
            game.Run(0.5f);
        }
        // Taken after the single rewards and tips, so the difference holds only the reward for the
        // whole day. That is the last entry of the achievement list, and it too is claimed twice.
        int gems = PlayerInfo.Instance.amountOfKeys;
        popup.Show();
        game.Tap("ClaimAll");
        popup.OnGetTaskCompleteAchieveReward();
        game.Run(0.5f);
        game.Tap("ClaimReward");
        game.Run(0.5f);
        Assert.Equal(gems + GlobalData.Instance.achievementDataList[^1].rewardCount, PlayerInfo.Instance.amountOfKeys);
        UIScreenController.Instance.CloseAllPopups();
    }

    /// <summary>
    /// Tells how much the player has of a reward's kind. Ingredients are matched by name, so
    /// GoodsId and IngredientType must spell them alike; what is neither an ingredient nor a gem is
    /// read as coins.
    /// </summary>
    static int Held(GoodsData goods) => goods.goodsType switch
    {
        GoodsType.Ingredient => LocalDB.GetIngredientCount(XGlobal.ConvertEnumType<IngredientType>(goods.goodsId.ToString())),
        GoodsType.BuildIngredient => LocalDB.GetBuildIngredientCount(),
        _ => goods.goodsId == GoodsId.Gem ? PlayerInfo.Instance.amountOfKeys : PlayerInfo.Instance.amountOfCoins,
    };
}
