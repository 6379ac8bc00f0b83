/*
 * Checks the portrait download, the stored ranking of the day and the two ways of numbering weeks.
 * The download tests put their own answers into ServiceStandIn and use Download to turn the
 * callback into a plain result. Restarting the game separates what is held in memory from what is
 * on disk. The last two tests are pure date calculations and need no game.
 */
using SkiaSharp;

namespace LarderLane.Tests;

/// <summary>What the rankings keep on disk, and how they count weeks.</summary>
public sealed class RankingStoreTests
{
    const string Portrait = "http://localhost/portraits/07.jpg";

    /// <summary>
    /// Waits for the callback and not for a picture, because a refused or failed download also
    /// answers, with null as its picture.
    /// </summary>
    static (string File, Texture? Picture) Download(GameWorld game, string address)
    {
        (string, Texture?)? answer = null;
        AsyncImageDownload.Instance.DownloadImage(address, (file, picture) => answer = (file, picture), 128, 128);
        game.Until(() => answer != null);
        return answer!.Value;
    }

    [Fact]
    public void A_portrait_is_downloaded_once()
    {
        using var game = GameWorld.InMenu();
        var (file, picture) = Download(game, Portrait);
        Assert.Equal((128, 128), (picture!.Width, picture.Height));
        // The same object comes back, so the second request is served from memory.
        Assert.Same(picture, Download(game, Portrait).Picture);
        Assert.True(AsyncImageDownload.Instance.imageDownloaded(Portrait));
        game.Restart();
        // After the restart the service has only empty answers, so the picture can come from
        // nowhere but the file.
        ServiceStandIn.Current.Instead = static _ => "";
        Assert.Equal(file, Download(game, Portrait).File);
        Assert.NotNull(Download(game, Portrait).Picture);

        // a file that was damaged is fetched again
        game.Restart();
        File.WriteAllBytes(file, new byte[500]);
        ServiceStandIn.Current.Instead = static _ => null;
        Assert.NotNull(Download(game, Portrait).Picture);
    }

    [Fact]
    public void Other_players_addresses_lead_nowhere_else()
    {
        using var game = GameWorld.InMenu();
        // A real picture in the game's own folder, so that a null result shows the address was
        // refused and not that the file was missing or unreadable.
        string secret = Path.Combine(DataFiles.Folder, "picture.png");
        using (var bitmap = new SKBitmap(64, 64))
        using (var stream = File.Create(secret)) bitmap.Encode(stream, SKEncodedImageFormat.Png, 100);
        foreach (string address in (string[])["file://" + secret, secret, @"\\server\share\a.png", "http://example.com/a.jpg", "ftp://localhost/a.jpg", "?"])
            Assert.Null(Download(game, address).Picture);
        Assert.DoesNotContain(ServiceStandIn.Current.Asked, static asked => asked.Path.EndsWith("a.jpg", StringComparison.Ordinal));

        // Short text, long text and nothing at all: none may count as downloaded, or the portrait
        // would not be asked for again.
        foreach (string answer in (string[])[new string('x', 80), new string('x', 5000), ""])
        {
            ServiceStandIn.Current.Instead = _ => answer;
            Assert.Null(Download(game, Portrait).Picture);
            Assert.False(AsyncImageDownload.Instance.imageDownloaded(Portrait));
        }
    }

    [Fact]
    public void The_first_ranking_of_a_day_is_kept()
    {
        using var game = GameWorld.InMenu();
        // The flag is static and is cleared here so that the test does not depend on earlier ones.
        Cache.IsCacheVipRank = false;
        // An empty ranking is not kept and leaves the day open for the first real one.
        Cache.Instance.WriteVipRank("[]");
        Assert.False(Cache.IsCacheVipRank);
        Cache.Instance.WriteVipRank("first");
        Cache.Instance.WriteVipRank("second");
        Assert.True(Cache.IsCacheVipRank);
        string? read = null;
        Cache.Instance.ReadVipRank(text => read = text);
        game.Until(() => read != null);
        Assert.Equal("first", read);
    }

    [Fact]
    public void Who_waits_for_the_date_hears_once()
    {
        using var game = GameWorld.InMenu(date: new DateTime(2025, 6, 15));
        int heard = 0;
        DateManager.AddServerTimeCallBack("PullList", _ => heard++);
        DateManager.SetRankWeekString(0, true);
        game.Until(() => heard > 0);
        // The week is worked out again, but the waiting callback has already been used, so the
        // count stays at 1.
        DateManager.SetRankWeekString(0, false);
        Assert.Equal((1, "202524"), (heard, DateManager.RankWeekString));
    }

    /// <summary>
    /// Week 1 is the one that holds January 1, however short, and each Monday begins another. 2024
    /// began on a Monday, so 52 full weeks end on December 29 and December 31 falls in week 53.
    /// </summary>
    [Theory]
    [InlineData("2025-01-01", 1)]
    [InlineData("2025-01-05", 1)]
    [InlineData("2025-01-06", 2)]
    [InlineData("2024-12-31", 53)]
    [InlineData("2023-01-01", 1)]
    public void Weeks_are_counted_from_Mondays(string date, int week) =>
        Assert.Equal(week, DateManager.CalcWeekOfYear(DateTime.Parse(date)));

    /// <summary>
    /// A week belongs wholly to one year: Monday, December 29, 2025 already counts as week 1 of
    /// 2026. The number is not padded, hence "20261".
    /// </summary>
    [Theory]
    [InlineData("2025-06-15", "202524")]
    [InlineData("2025-12-28", "202552")]
    [InlineData("2025-12-29", "20261")]
    [InlineData("2026-01-04", "20261")]
    public void The_older_ranking_begins_its_year_with_a_whole_week(string date, string week) =>
        Assert.Equal(week, DateManager.CalcWeekRankString(DateTime.Parse(date)));
}
