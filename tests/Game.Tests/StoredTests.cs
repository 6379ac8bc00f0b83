/*
 * Guards what is kept between two sessions: the written form of values, the counts that belong to
 * a day, and times noted under a wrong clock. Values are written through the typed helpers and
 * read back as raw storage, or the other way round, so that a change of form on either side shows.
 * The last test hands one folder through three worlds, which must follow each other in this order,
 * each saving what the next one reads.
 */
namespace LarderLane.Tests;

/// <summary>Players bring their store along from version to version, so what stands in it never changes its form.</summary>
public sealed class StoredTests
{
    [Fact]
    public void Values_keep_the_form_that_older_versions_read()
    {
        using var game = GameWorld.Empty(date: new DateTime(2026, 2, 1, 9, 0, 0));
        // The parts in brackets are appended to the name, which gives the key MapWestCity_Enter2.
        // A missing number counts as 0, so the increment stores 1.
        new Stored<int>("Map")[CityTransitionType.WestCity_Enter, 2].Value++;
        new Stored<bool>("Flag").Value = true;
        // Beyond the range of an int, which ends at 2147483647, so it is read back as text below.
        new Stored<long>("Seconds").Value = 5_000_000_000;
        new Stored<DateTime>("Date").Value = Time.Date;
        Assert.Equal((1, 1, "5000000000", "02/01/2026 09:00:00"),
            (Storage.GetInt("MapWestCity_Enter2"), Storage.GetInt("Flag"), Storage.GetText("Seconds"), Storage.GetText("Date")));

        Storage.SetText("Seconds", "soon");
        // Text that is no number gives the default just as a missing key does.
        Assert.Equal((-1, 7), (new Stored<long>("Seconds", -1).Value, new Stored<int>("Missing", 7).Value));
        // Both keys hold 1, one of them written as a bool: the comparison goes by the values and
        // not by the names.
        Assert.True(new Stored<int>("Flag") == new Stored<int>("MapWestCity_Enter2"));
    }

    [Fact]
    public void A_daily_limit_ends_with_its_day_and_a_pause_with_its_time()
    {
        using var game = GameWorld.Empty(date: new DateTime(2026, 2, 1, 9, 0, 0));
        var gifts = new DailyCount("Gifts", LocalDB.YearThenDay, limit: 2, last: new("LastGift"), secondsBetween: 60);
        // Year 2026, day 31, nine times. Today, the first of February, is day 32, so the nine no
        // longer count although they are far over the limit of 2.
        Storage.SetText("Gifts", "202631-9");                       // yesterday
        Assert.True(gifts.MayHappen);
        gifts.Happened();
        // Only one of two is used up; it is the pause of 60 seconds that forbids the next one.
        // Exactly 60 seconds later it is allowed.
        Assert.False(gifts.MayHappen);
        Time.SetDate(Time.Date.AddSeconds(60));
        Assert.True(gifts.MayHappen);
        gifts.Happened();
        // Still the same day and long after the pause, so now the limit itself says no.
        Time.SetDate(Time.Date.AddHours(5));
        Assert.Equal((false, 2, "202632-2"), (gifts.MayHappen, gifts.Times, Storage.GetText("Gifts")));
        // A new day starts at 0 and keeps the count of the day before as LastTimes.
        Time.SetDate(Time.Date.AddDays(1));
        Assert.Equal((true, 0, 2), (gifts.MayHappen, gifts.Times, gifts.LastTimes));
    }

    /// <summary>Everything is begun while the machine's clock is a year ahead. It is put right; a day later the game knows nothing of it any more.</summary>
    [Fact]
    public void A_clock_that_was_a_year_ahead_leaves_no_long_wait_and_no_year_without_a_day()
    {
        const RemoteConfigVideoAndBilling video = RemoteConfigVideoAndBilling.Video_GameOver_Enable;
        var right = new DateTime(2026, 3, 12, 9, 0, 0);
        var key = new LastDay("LastGetBoxKeyDate");
        string folder = Directory.CreateTempSubdirectory("larder-lane-test-").FullName;
        // The clock stands at 11 March 2027, 364 days ahead of the second world, so everything
        // noted here lies in that world's future.
        using (GameWorld.Empty(folder, right.AddYears(1).AddDays(-1)))
        {
            LocalDB.Init();
            LocalDB.UpdateLoginReward(false);
            LocalDB.UpdateDailyRewardContinuedays();
            key.Note(Time.Date);
            var player = PlayerInfo.Instance;
            // The 6 and the 4 are hours, as the minutes expected in the second world show.
            player.ResetLastOpenCardDate(6);
            player.ResetFirstOpenBoxDate(4);
            player.ShowNeedIngredientTime = Time.UtcDate.AddMinutes(2);
            player.UseFreeUpgrade();
            LocalDB.StartCookFood(3);
            LocalDB.StartCookFood_Glod(3);
            LocalDB.SetFinishDinnerMissionTime("Left");
            LocalDB.StartFreeGemAdTime();
            LocalDB.StartFreeCoinAdTime();
            LocalDB.StartFreeCardAdTime();
            LocalDB.StartFreeBubbleAdTime();
            LocalDB.StartGetShowRemoteConfig(video);
            player.SaveWithStore();
        }
        using (GameWorld.Empty(folder, right))
        {
            LocalDB.Init();
            var player = PlayerInfo.Instance;
            // Each end is brought back to one full wait from now, 360, 240 and 2 minutes, instead
            // of almost a year. Rounding swallows the moments that pass in between.
            Assert.Equal([6 * 60, 4 * 60, 2], new[] { player.LastOpenCardDate, player.LastFirstOpenBoxDate, player.ShowNeedIngredientTime }
                .Select(static end => Math.Round((end - Time.UtcDate).TotalMinutes)));
            long now = LocalDB.GetCurTimeSeconds();
            // A start in the future is moved to now. For the video only the end can be asked, so
            // its length is taken off to get the start.
            Assert.All([LocalDB.GetCookFoodStartTime(), LocalDB.GetCookFoodStartTime_Glod(), LocalDB.GetFinishDinnerMissionTime("Left"),
                LocalDB.GetFreeGemAdStartTime(), LocalDB.GetFreeCoinAdStartTime(), LocalDB.GetFreeCardAdStartTime(), LocalDB.GetFreeBubbleAdStartTime(),
                LocalDB.GetFreeGemAdEndTime(video) - XGlobal.Get_ShowRemoteConfig_byindex(video, 2)], begin => Assert.Equal(now, begin));
            // What was received under the wrong clock counts as today's: no second reward and no
            // second key on this day.
            Assert.Equal((false, false, true, false),
                (LocalDB.isNewDay, LocalDB.hasLoginReward, LocalDB.TodayIsRewarded(), key.IsBefore(Time.Date)));
            // The upgrade that was used stays used today; the count rises from 2 to 3 only in the
            // third world.
            player.CheckIfFreeUpgrade();
            Assert.Equal(2, player.freeUpgradeCount);
            // Saves the corrected times, so that the next world starts from them.
            player.SaveWithStore();
        }
        using (GameWorld.Empty(folder, right.AddDays(1)))
        {
            LocalDB.Init();
            // A day later everything is open again, and the series of daily rewards goes on
            // unbroken.
            Assert.Equal((true, true, false, true, true),
                (LocalDB.isNewDay, LocalDB.hasLoginReward, LocalDB.TodayIsRewarded(), LocalDB.IsContinuedays(), key.IsBefore(Time.Date)));
            PlayerInfo.Instance.CheckIfFreeUpgrade();
            Assert.Equal(3, PlayerInfo.Instance.freeUpgradeCount);
        }
        Directory.Delete(folder, true);
    }
}
