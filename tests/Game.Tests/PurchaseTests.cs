namespace LarderLane.Tests;

/// <summary>What is paid for with real money arrives, once, whatever happens in between.</summary>
public sealed class PurchaseTests
{
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// Between two writes nothing changes on the disk, so a copy of the folder after each of them is what a program leaves behind that
    /// is killed at any moment from the payment to the claimed reward.
    /// </summary>
    [Theory]
    [InlineData(XGlobal.XReadOnly.BuyGem480, "480 gems")]
    [InlineData(XGlobal.XReadOnly.BuyCoin44000, "44000 coins")]
    [InlineData(XGlobal.XReadOnly.BuyBuildFood, "60 gems, 8000 coins, 20 bricks")]
    [InlineData(XGlobal.XReadOnly.BuyNewTamsyChar, "a look")]
    public void A_purchase_survives_a_kill_at_any_moment(int billingId, string goods)
    {
        string root = Directory.CreateTempSubdirectory("larder-lane-test-").FullName;
        int moments = 0;
        using (var game = GameWorld.InMenu())
        {
            TutorialStep.Free.Begin();
            Player.SaveWithStore();
            Keep();                                                         // nobody has paid yet
            XGlobal.instance.DoBilling(billingId);
            game.Step(2);
            DataFiles.Written = Keep;
            game.Tap("StoreBuy");
            ClaimAll(game);
            game.Run(1);

            void Keep()
            {
                string copy = Directory.CreateDirectory(Path.Combine(root, moments++.ToString())).FullName;
                foreach (string file in Directory.GetFiles(game.Folder)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
            }
        }
        Assert.True(moments > 3, "Nothing was written between the payment and its goods.");
        (int Gems, int Coins, int Bricks, int Looks) before = default;
        for (int i = 0; i < moments; i++)
        {
            using var game = GameWorld.InMenu(Path.Combine(root, i.ToString()));
            ClaimAll(game);
            if (i == 1)
            {
                game.Restart();                                             // a further start brings nothing more
                game.Until(static () => LoadScene.finished && Game.Instance is { IsInTopMenu.Value: true });
                ClaimAll(game);
            }
            var now = (Player.amountOfKeys, Player.amountOfCoins, LocalDB.GetBuildIngredientCount(),
                Player.IsThemeUnlockedForCharacter(CharacterType.Tamsy, 6) ? 1 : 0);
            if (i == 0) before = now;
            else Assert.Equal($"{i}: {goods}", $"{i}: " + Tell(now.Item1 - before.Gems, now.Item2 - before.Coins, now.Item3 - before.Bricks, now.Item4 - before.Looks));
        }
        Directory.Delete(root, true);

        static string Tell(int gems, int coins, int bricks, int looks) => string.Join(", ", new[]
        {
            gems != 0 ? gems + " gems" : "", coins != 0 ? coins + " coins" : "", bricks != 0 ? bricks + " bricks" : "", looks != 0 ? "a look" : ""
        }.Where(static part => part != ""));
    }

    static void ClaimAll(GameWorld game)
    {
        for (game.Run(0.3f); TipManager.instance?.claimRewardTip is { IsShown: true } tip; game.Run(0.6f)) tip.OnClaimReward();
    }
}
