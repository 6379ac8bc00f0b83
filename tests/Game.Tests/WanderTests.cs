namespace LarderLane.Tests;

/// <summary>
/// Somebody taps whatever can be tapped, for days and without any plan. Wherever he gets to, nothing fails, he finds home again, the
/// counters say what he has, and he keeps it when the game is closed or killed.
/// </summary>
public sealed class WanderTests
{
    /// <summary>These begin a run, and runs have tests of their own.</summary>
    static readonly HashSet<string> runs = ["GoBtn", "Go", "TryPlay"];

    static UIScreenController Screens => UIScreenController.Instance!;
    static PlayerInfo Player => PlayerInfo.Instance;

    static bool IsHome => Screens.TopScreenName == nameof(UITypeName.FrontUI) && string.IsNullOrEmpty(Screens.GetCurrentPopupName())
        && !TipManager.instance!.FindTipShown() && Overlay.Front == null;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Nobody_gets_lost_in_the_menu(int seed)
    {
        var chance = new Random(seed);
        var way = new List<string>();
        using var game = GameWorld.InMenu(date: new DateTime(2026, 1, 1).AddHours(chance.Next(9000)), prepare: static () => Storage.SetInt("PExp", 2000));
        TutorialStep.Free.Begin();
        Player.tutorialCompleted = true;
        for (int day = 0; day < 3; day++)
        {
            Player.amountOfCoins += 5000;
            Player.amountOfKeys += 50;
            MainScreen.instance!.Show();
            for (int i = 0; i < 50; i++)
            {
                TapAnything();
                if (chance.Next(10) == 0) Input.KeyPress(Key.Escape);
                game.Run(chance.NextSingle() * 2);
            }
            for (int i = 0; i < 40 && !IsHome; i++)
            {
                if (i % 2 == 0) Input.KeyPress(Key.Escape);
                else if (Screens.GetCurrentPopupName() == nameof(UITypeName.OpenCardPopup)) TapAnything();      // bags want to be opened
                game.Run(1);
            }
            Assert.True(IsHome, $"There is no way home.\n{Way()}");
            game.Run(5);
            Assert.True(MainScreen.instance!.coinAmount!.Value == Text.Write(Player.amountOfCoins)
                && MainScreen.instance.GemAmout!.Value == Text.Write(Player.amountOfKeys), $"The counters are wrong.\n{Way()}");

            var before = Progress();
            game.Restart(chance.Next(9), killed: chance.Next(2) == 0);
            Assert.Empty(before.Except(Progress()));
            game.Until(static () => LoadScene.finished && Game.Instance is { IsInTopMenu.Value: true });
        }

        void TapAnything()
        {
            var buttons = game.World.Roots.SelectMany(static root => root.GetAllInChildren<Pressable>())
                .Where(static button => button.Interactable && button.Object.IsActiveInHierarchy && !runs.Contains(button.Object.Name)).ToArray();
            chance.Shuffle(buttons);
            if (Array.Find(buttons, button => game.World.Interface.Tap(button.Object)) is { } tapped) way.Add(tapped.Object.Path);
        }

        string Way() => string.Join('\n', way.TakeLast(20));
    }

    /// <summary>All that other devices would be told, but for the reward of a day's tasks, which ends with the day.</summary>
    static Dictionary<string, string> Progress()
    {
        var record = new Dictionary<string, string>();
        ProgressRecord.Write(record);
        record.Remove($"{GameDataType.Achievement}_{GlobalData.Instance.achievementDataList.Count - 1}");
        return record;
    }
}
