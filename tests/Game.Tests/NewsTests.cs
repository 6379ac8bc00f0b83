namespace LarderLane.Tests;

/// <summary>What the service tells all players, and what friends send.</summary>
public sealed class NewsTests
{
    [Fact]
    public void Offers_come_in_the_players_language()
    {
        using var game = GameWorld.Empty();
        var hub = XGlobal.instance;
        hub.Init();
        int done = 0;
        hub.RequestActivityData(() => done++);
        hub.RequestActivityData(() => done++);              // the first answer belongs to a list that nobody has any more
        game.Step(3);
        var offer = hub.GetActivityDataByBillingId(XGlobal.XReadOnly.CampaignFood)!;
        Assert.Equal((2, 2, "Feast", 0), (done, hub.activityDataList.Count, offer.title, offer.goodsList.Count));
        Assert.Matches(@"^\d{4}/\d\d/\d\d$", offer.endDate);
        Assert.Null(hub.GetActivityDataByBillingId(99));
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("""{"status":0,"data":{"1":{}}}""", "")]
    [InlineData("""{"status":1,"data":[]}""", "")]
    [InlineData("""{"status":1,"data":{"7":{"big_title":"A","content":"B","saedate":"1.5. - 9.5."},"8":{"big_title":"C"},"9":{}}}""",
        "7 A B 1.5. 00:00 9.5. 23:59|8 C   ")]
    public void Notices_are_read_from_any_answer(string answer, string notices)
    {
        using var game = GameWorld.Empty(prepare: () => ServiceStandIn.Current.Instead = _ => answer);
        var hub = XGlobal.instance;
        bool isDone = false;
        hub.RequestNoticeData(() => isDone = true);
        game.Step(3);
        Assert.True(isDone);
        Assert.Equal(notices, string.Join('|', hub.noticeDataList.Select(static n => $"{n.noticeId} {n.bigTitle} {n.content} {n.startDate} {n.endDate}")));
    }
}
