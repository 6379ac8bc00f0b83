/*
 * Checks the spending and play-time limits by planting past payments, ages and days in Storage and
 * then letting the game decide. Each test opens its own GameWorld, and Storage carries all that
 * the tests set and most of what they read back. Values must be written before the tip, the
 * purchase or the restart that is to judge them.
 */
namespace LarderLane.Tests;

/// <summary>What visitors and minors may spend, and when it begins anew.</summary>
public class MinorTests
{
    /// <summary>The smallest gem pack costs 0.99, the third coin pack 3.99.</summary>
    [Theory]
    [InlineData(true, 0, 0f, 0f, 1, false)]
    [InlineData(false, 6, 0f, 0f, 1, false)]
    [InlineData(false, 12, 49.01f, 150f, 1, true)]              // exactly as much as is left
    [InlineData(false, 12, 49.02f, 150f, 1, false)]
    [InlineData(false, 12, 0f, 197f, 9, false)]
    [InlineData(false, 17, 49.02f, 197f, 9, true)]
    [InlineData(false, 17, 97f, 197f, 9, false)]
    [InlineData(false, 18, 5000f, 5000f, 9, true)]
    public void A_minor_buys_only_within_his_limits(bool isVisitor, int age, float today, float month, int billingId, bool mayBuy)
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        Storage.SetInt("PlayerRealAge", age);
        Storage.SetFloat("YoungDayAllPay", today);
        Storage.SetFloat("YoungMonthAllPay", month);
        // The sum after the purchase decides. At 12, 49.01 + 0.99 = 50.00 still passes for the
        // day, 50.01 does not, and 197 + 3.99 = 200.99 is too much for the month. At 17 the same
        // sums pass, but 97 + 3.99 = 100.99 in a day does not.
        TipManager.ShowTip(TipMode.VisitorAndYoungPayTip, isVisitor, age, billingId);
        game.Run(0.5f);
        if (age == 12) Assert.True(game.Shows("From8") && !game.Shows("From16"));
        game.Tap("Ok");
        // The tip closes after Ok either way, so only the store tells a yes from a no.
        Assert.Equal((false, mayBuy), (game.Shows("PocketMoneyTip"), game.Shows("StoreBuy")));
    }

    [Fact]
    public void Payments_add_up_for_a_day_and_a_month()
    {
        using var game = GameWorld.InMenu();
        TutorialStep.Free.Begin();
        // Days count from the previous row: a new day resets the first sum while the month grows
        // to 2.97, and thirty days later both begin again at 0.99.
        foreach (var (day, paid) in new[] { (0, "0.99 0.99"), (0, "1.98 1.98"), (1, "0.99 2.97"), (30, "0.99 0.99") })
        {
            Time.SetDate(Time.Date.AddDays(day));
            XGlobal.instance.DoBilling(1);
            game.Step(2);
            game.Tap("StoreBuy");
            Assert.Equal((day, paid), (day, $"{Storage.GetFloat("YoungDayAllPay")} {Storage.GetFloat("YoungMonthAllPay")}"));
        }
    }

    /// <summary>
    /// Stamps are year_day-of-year and today is 2026_69. Day 53 lies sixteen days back, one too
    /// many, and the same day number of 2025 does not count as today.
    /// </summary>
    [Theory]
    [InlineData("", "2026_69", false)]
    [InlineData("2026_54", "2026_69", true)]                    // fifteen days
    [InlineData("2026_53", "2026_68", false)]
    [InlineData("2025_69", "2025_69", false)]
    public void Play_time_is_forgotten_when_its_days_are_over(string visitorSince, string minorSince, bool visitorKeeps)
    {
        using var game = GameWorld.InMenu();
        Storage.SetText("VisitorStartDay", visitorSince);
        Storage.SetText("LastYoungPlayDay", minorSince);
        foreach (string played in (string[])["VisitorAllPlayTime", "YoungAllPlayTime"]) Storage.SetFloat(played, 60);
        game.Restart();
        Assert.Equal((visitorKeeps ? 60 : 0, minorSince == "2026_69" ? 60 : 0),
            (Storage.GetFloat("VisitorAllPlayTime"), Storage.GetFloat("YoungAllPlayTime")));
        // Only the row that has just kept its 60 can show that a changed device id clears the
        // visitor's time.
        Storage.SetText("CurDeviceUnique", "another one");
        game.Restart();
        Assert.Equal(0, Storage.GetFloat("VisitorAllPlayTime"));
    }
}
