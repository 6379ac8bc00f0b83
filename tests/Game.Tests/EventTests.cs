/*
 * Follows limited events and packs from the service's answer to the menu button, the exchange and
 * the end of the offer. Menu starts a world at a given date, optionally with a prepared campaign
 * answer, and returns once the server's time is known and the campaign was asked for. Several
 * tests begin one minute before a weekly change, so that the end of an event comes within a short
 * run. Found things are counted in LocalDB.CollectionItems, with one entry for each kind of event.
 */
namespace LarderLane.Tests;

/// <summary>What the account service offers for a while.</summary>
public sealed class EventTests
{
    const string Campaign = "/api/campaign/getCampaignInfo";

    /// <summary>Mondays begin a new event, of shells on the 5th and of lanterns on the 12th.</summary>
    static readonly DateTime lastMinute = new DateTime(2026, 1, 11, 23, 59, 0, DateTimeKind.Utc).ToLocalTime();

    static GameWorld Menu(DateTime date, string? answer = null)
    {
        var game = GameWorld.InMenu(date: date, prepare: () => ServiceStandIn.Current.Instead = path => path == Campaign ? answer : null);
        XGlobal.AllowPushDailyReward = false;
        TutorialStep.Complete.Begin();
        game.Until(() => LocalDB.getAppStartServiceTime && ServiceStandIn.Current.Count(Campaign) > 0);
        game.Run(0.5f);
        MainScreen.instance!.Show();
        game.Run(0.5f);
        return game;
    }

    /// <summary>
    /// Looks for the button inside a named place, since a name such as Exchange occurs in more than
    /// one row. A button that cannot be tapped fails the test at once.
    /// </summary>
    static void Tap(GameWorld game, string place, string button)
    {
        Assert.True(game.World.Interface.Tap(game.Object(place).Find(button)!));
        game.Run(0.1f);
    }

    [Fact]
    public void An_event_lets_the_player_exchange_what_he_finds_until_it_ends()
    {
        using var game = Menu(lastMinute);
        Assert.True(game.Shows("activebtn"));
        // The first goods cost 60 pieces and give 3 gems, so 75 leave 15. That is too little for a
        // second exchange, which must change neither figure.
        for (int i = 0; i < 75; i++) Game.Instance.PickCollection(1);
        game.Tap("activebtn");
        game.Run(0.5f);
        int gems = PlayerInfo.Instance.amountOfKeys;
        Tap(game, "Goods1", "Exchange");
        Assert.Equal((gems + 3, 15), (PlayerInfo.Instance.amountOfKeys, LocalDB.CollectionItems[1].Value));
        Tap(game, "Goods1", "Exchange");
        Assert.True(game.Shows("NotEnough"));
        Assert.Equal((gems + 3, 15), (PlayerInfo.Instance.amountOfKeys, LocalDB.CollectionItems[1].Value));

        // Set directly to afford the look. Once it is owned, its row disappears from the screen.
        LocalDB.CollectionItems[1].Value = 300;
        Tap(game, "Look", "Exchange");
        Assert.True(PlayerInfo.Instance.IsThemeUnlockedForCharacter(CharacterType.Quillo, 10));
        UIScreenController.Instance!.ClosePopup();
        game.Run(0.3f);
        Assert.False(game.Shows("Look"));

        // Seven pieces are left over when midnight passes. They must be gone when the screen shows
        // collection 2, and the change may ask the service only once.
        LocalDB.CollectionItems[1].Value = 7;
        int asked = ServiceStandIn.Current.Count(Campaign);
        game.Until(static () => ActivityScreen.instance!.collectionId == 2, 90);
        Assert.Equal((0, asked + 1), (LocalDB.CollectionItems[1].Value, ServiceStandIn.Current.Count(Campaign)));
        Tap(game, "Event", "Close");
        Assert.False(ActiveBtnInMain.IsOutActive);
        Assert.Equal(2, ActiveBtnInMain.collectionId);

        // who comes back to another event finds the old one's things gone, but keeps what he has found since
        LocalDB.CollectionItems[2].Value = 9;
        game.Restart(daysLater: 7);
        game.Until(static () => LocalDB.getCampaignData);
        Assert.Equal(0, LocalDB.CollectionItems[2].Value);
        // A restart on the same day stays within the same event, so these nine must survive; only
        // a change of event clears.
        LocalDB.CollectionItems[0].Value = 9;
        game.Restart();
        game.Until(static () => LocalDB.getCampaignData);
        Assert.Equal(9, LocalDB.CollectionItems[0].Value);
    }

    [Fact]
    public void What_an_event_collects_can_be_exchanged_until_its_end_though_nobody_answers()
    {
        using var game = Menu(lastMinute);
        static TheWayOfUnlockCharacter Way() => PlayerInfo.Instance.GetUnlockConditionInfo(CharacterType.Quillo, 10)!.way;
        // The first start has received the campaign and the second gets no answer to anything. The
        // look must still be had through the event until its stored end, and for gems afterwards.
        game.Restart(prepare: static () => ServiceStandIn.Current.Instead = static _ => "");
        game.Run(5);
        Assert.False(LocalDB.getCampaignData);
        Assert.Equal(TheWayOfUnlockCharacter.Activity_diver, Way());
        game.Until(static () => Way() == TheWayOfUnlockCharacter.Diamond, 90);
    }

    [Fact]
    public void A_pack_is_sold_once_in_every_campaign()
    {
        using var game = Menu(lastMinute);
        game.Tap("MainBtn");
        game.Run(0.5f);
        game.Tap("FoodBtn");
        game.Run(0.5f);
        // With less than an hour left both figures are zero, though the pack is still on sale.
        Assert.Equal("0D0H", game.Says("Time"));
        // After cancelling and after a failure the offer must still be open, or Buy could not be
        // tapped again. Only the third round buys.
        foreach (string end in (string[])["StoreCancel", "StoreFail", "StoreBuy"])
        {
            game.Tap("Buy");
            game.Tap(end);
        }
        game.Run(0.5f);
        // Taken after the purchase but before the claim, which is what adds the goods. The
        // variable meat holds the count of cereal.
        int gems = PlayerInfo.Instance.amountOfKeys, meat = LocalDB.GetIngredientCount(IngredientType.Cereal);
        game.Tap("ClaimReward");
        game.Run(2);
        Assert.Equal((gems + 60, meat + 20), (PlayerInfo.Instance.amountOfKeys, LocalDB.GetIngredientCount(IngredientType.Cereal)));
        Assert.False(game.Shows("FoodBtn") || UIScreenController.Instance!.isShowingPopup);
        MainScreen.instance!.OnClickCampaignFood();                 // somebody was quicker than the menu
        Assert.False(UIScreenController.Instance.isShowingPopup);
        // Selling the food pack must not block the other one.
        UIScreenController.Instance.QueuePopup(nameof(UITypeName.CampaignRolePop));
        Assert.True(game.Shows("CampaignRolePop"));

        game.Until(() => game.Shows("FoodBtn"), 90);                // the next week brings another
    }

    /// <summary>
    /// The answers are an empty text, data that is no list, an event with the number 7, one that
    /// has ended, and one whose goods are partly unusable. In the last, the goods with id 99 and
    /// those with the amount -5 drop out, so the event is shown with one offer of three.
    /// </summary>
    [Theory]
    [InlineData("", -1, 0)]
    [InlineData("""{ "status": 1, "msg": "success", "data": "none" }""", -1, 0)]
    [InlineData("""{ "status": 1, "msg": "success", "data": [{ "title": "Activitynew", "cgid": "7", "end_time": "9999999999999" }] }""", -1, 0)]
    [InlineData("""{ "status": 1, "msg": "success", "data": [{ "title": "Activitynew", "cgid": "1", "end_time": "1000" }] }""", -1, 0)]
    [InlineData("""
        { "status": 1, "msg": "success", "data": [{ "title": "Activitynew", "cgid": "1", "end_time": "9999999999999", "goods": [
            { "goods_type": "1", "goods_id": "99", "goods_num": "5" }, { "goods_type": "1", "goods_id": "2", "goods_num": "-5" },
            { "goods_type": "1", "goods_id": "2", "goods_num": "5" }] }] }
        """, 1, 1)]
    public void A_service_that_talks_nonsense_offers_nothing(string answer, int kind, int offers)
    {
        using var game = Menu(lastMinute, answer);
        Assert.Equal(kind >= 0, game.Shows("activebtn"));
        // Called directly, because without an event there is no button to tap. The screen must
        // then open with the notice that nothing is on.
        MainScreen.instance!.onclickActivity();
        game.Run(0.5f);
        Assert.Equal(kind < 0, game.Shows("NoEvent"));
        var screen = ActivityScreen.instance!;
        // Counts only rows that are visible, since the list may hold hidden ones as well.
        Assert.Equal((kind, offers), (screen.collectionId, screen.activityItems.Count(static item => item.Object.IsActiveInHierarchy)));
        game.Tap("Close");
    }
}
