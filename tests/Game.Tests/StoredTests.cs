namespace LarderLane.Tests;

/// <summary>Players bring their store along from version to version, so what stands in it never changes its form.</summary>
public sealed class StoredTests
{
    [Fact]
    public void Values_keep_the_form_that_older_versions_read()
    {
        using var game = GameWorld.Empty(date: new DateTime(2026, 2, 1, 9, 0, 0));
        new Stored<int>("Map")[CityTransitionType.WestCity_Enter, 2].Value++;
        new Stored<bool>("Flag").Value = true;
        new Stored<long>("Seconds").Value = 5_000_000_000;
        new Stored<DateTime>("Date").Value = Time.Date;
        Assert.Equal((1, 1, "5000000000", "02/01/2026 09:00:00"),
            (Storage.GetInt("MapWestCity_Enter2"), Storage.GetInt("Flag"), Storage.GetText("Seconds"), Storage.GetText("Date")));

        Storage.SetText("Seconds", "soon");
        Assert.Equal((-1, 7), (new Stored<long>("Seconds", -1).Value, new Stored<int>("Missing", 7).Value));
        Assert.True(new Stored<int>("Flag") == new Stored<int>("MapWestCity_Enter2"));
    }

    [Fact]
    public void A_daily_limit_ends_with_its_day_and_a_pause_with_its_time()
    {
        using var game = GameWorld.Empty(date: new DateTime(2026, 2, 1, 9, 0, 0));
        var gifts = new DailyCount("Gifts", LocalDB.YearThenDay, limit: 2, last: new("LastGift"), secondsBetween: 60);
        Storage.SetText("Gifts", "202631-9");                       // yesterday
        Assert.True(gifts.MayHappen);
        gifts.Happened();
        Assert.False(gifts.MayHappen);
        Time.SetDate(Time.Date.AddSeconds(60));
        Assert.True(gifts.MayHappen);
        gifts.Happened();
        Time.SetDate(Time.Date.AddHours(5));
        Assert.Equal((false, 2, "202632-2"), (gifts.MayHappen, gifts.Times, Storage.GetText("Gifts")));
        Time.SetDate(Time.Date.AddDays(1));
        Assert.Equal((true, 0, 2), (gifts.MayHappen, gifts.Times, gifts.LastTimes));
    }
}
