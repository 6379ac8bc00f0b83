/*
 * Plays the city map inside a running game and checks coins, stored room steps, the level, the
 * window on top and the prize for a finished city. OnMap starts a world in the menu, sets the
 * tutorial step and goes to the map through Open. Finish writes steps straight into LocalDB, so a
 * test can begin just before a city is complete. Whatever a test writes past the screen becomes
 * visible there only after Show or SetRoomInfo, which is why these calls follow such writes. The
 * shorthands at the top read static singletons anew at each use and need a running world.
 */
using static LarderLane.CityTransitionType;

namespace LarderLane.Tests;

public sealed class CityTests
{
    static MapPopUI Screen => MapPopUI.instance!;
    static MainButtomButtonCtrl Tabs => MainButtomButtonCtrl.instance!;
    static int Coins => PlayerInfo.Instance.amountOfCoins;
    /// <summary>
    /// Reads the main city whatever city is open, so it is of no use for the forest.
    /// </summary>
    static int Built(int room) => LocalDB.GetCityMapRoomInfo(MainCity_Enter, room);
    static string Top => UIScreenController.Instance!.TopScreenName!;

    /// <summary>
    /// Step, tutorial flag and daily reward switch are set before the main screen is shown, and one
    /// second passes before the map is opened. The caller owns the world and disposes it.
    /// </summary>
    static GameWorld OnMap(CityTransitionType city, TutorialStep step = TutorialStep.Rated, string? folder = null)
    {
        var game = GameWorld.InMenu(folder);
        step.Begin();
        PlayerInfo.Instance.tutorialCompleted = true;
        XGlobal.AllowPushDailyReward = false;
        MainScreen.instance!.Show();
        game.Run(1);
        Open(game, city);
        return game;
    }

    /// <summary>
    /// The tab has to be pressed first, because the map's controller is asked for its city
    /// afterwards. If another city is shown, the change runs over several frames, and the method
    /// returns only when IsChanging has gone back to false.
    /// </summary>
    static void Open(GameWorld game, CityTransitionType city)
    {
        Tabs.OnClickButtonByIndexNow(MainButtomButtonCtrl.Map);
        game.Run(0.6f);
        if (FoodMapController.Instance!.curCityType == city) return;
        FoodMapController.Instance.ChangeCity(city, static () => Screen.Show());
        game.Until(static () => !FoodMapController.Instance!.IsChanging);
    }

    /// <summary>All rooms but for the last steps of one.</summary>
    static void Finish(CityTransitionType city, int stepsLeft)
    {
        // Four steps complete a room. With stepsLeft 1, rooms 1 to 4 end at 4 and room 5 at 3. The
        // count is read again after each write, so the loop ends only because a write raises it;
        // rooms that are already far enough stay as they are.
        for (int room = 1; room <= 5; room++)
            while (LocalDB.GetCityMapRoomInfo(city, room) < (room == 5 ? 4 - stepsLeft : 4)) LocalDB.SetCityMapRoomInfo(city, room);
    }

    [Fact]
    public void A_step_is_paid_once_and_is_worth_a_level()
    {
        using var game = OnMap(MainCity_Enter);
        // The first step costs 50 and leaves 149, one coin short of the 150 that the second step
        // costs.
        PlayerInfo.Instance.amountOfCoins = 199;
        game.Run(0.1f);
        game.Tap("Room1");
        Screen.UpdateRoom(2);                                           // nobody builds twice at a time
        Tabs.OnClickButtonByIndex(MainButtomButtonCtrl.Menu);           // nor leaves
        Screen.OnDinner();
        // Coins, room and level are already booked while the stars still fly; only the label lags
        // behind.
        Assert.Equal((149, 1, 0, 2, nameof(UITypeName.MapPopUI)), (Coins, Built(1), Built(2), XGlobal.instance.GetPlayerCurLevel(), Top));
        string level = Screen.levelHelper!.levelTxt!.Value;
        game.Until(static () => !Screen.isInUpdate, 6);
        Assert.Equal(("x1", "x2"), (level, Screen.levelHelper.levelTxt.Value));        // it rises when the stars have landed
        Assert.False(Tabs.isInCreateMapRoom);
        game.Tap("Room1");                                              // 150 for the next one
        Assert.Equal((149, 1, nameof(UITypeName.NotEnoughCoinKeyPopup)), (Coins, Built(1), UIScreenController.Instance!.CurrentPopupName));
    }

    [Fact]
    public void The_first_room_takes_what_a_new_player_has()
    {
        using var game = OnMap(MainCity_Enter, TutorialStep.Map);
        // Thirty is less than the usual 50. The coins change after the map was drawn, so
        // SetRoomInfo has to run again before the price can read 30.
        PlayerInfo.Instance.amountOfCoins = 30;
        Screen.SetRoomInfo(MainCity_Enter);
        game.Run(0.1f);
        Assert.Equal("30", game.Object("Room1").Find("Price/Amount")!.Get<Text>()!.Value);
        Screen.UpdateRoom(2);                                           // all others have their price
        Assert.Equal((30, 0), (Coins, Built(2)));
        // The purchase takes all 30 coins and moves the tutorial from Map to Basket.
        game.Tap("Room1");
        Assert.Equal((0, 1, TutorialStep.Basket), (Coins, Built(1), TutorialStep.Now));
    }

    [Fact]
    public void What_comes_in_over_the_map_pays_for_the_next_step()
    {
        using var game = OnMap(MainCity_Enter);
        PlayerInfo.Instance.amountOfCoins = 10;
        Screen.Show();
        Sprite? Price() => game.Object("Room1").Get<Image>()!.Sprite;
        Assert.Same(Skins.GreyButton, Price());
        // Just enough experience for level 2, whose present lifts the coins from 10 to 310.
        // Neither Show nor SetRoomInfo is called after that, so the button must turn yellow by
        // itself.
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(2));
        LevelInfoTip.Open();
        game.Run(1.5f);
        game.Tap("Claim2");
        game.Tap("ClaimReward");                                        // 300 coins
        game.Run(3);
        Assert.Same(Skins.YellowButton, Price());
        Open(game, None_Enter);                                         // nothing is to be built there yet
        // There is no assertion here: the test passes if the message gets through without an
        // exception while a city without rooms to build is open.
        MsgFacade.sendMsg(MsgType.UpdateNums);
    }

    [Theory]
    [InlineData(MainCity_Enter, "Menu_Role")]
    [InlineData(MainCity_Enter, "CityCards_MainCity_Enter", true)]      // he is here already
    [InlineData(ForestCity_Enter, "CityCards_ForestCity_Enter")]
    public void The_last_step_gives_the_prize_once_and_frees_the_tabs(CityTransitionType city, string title, bool isHere = false)
    {
        using var game = OnMap(city);
        // If the player owns Bexel beforehand, the popup carries the city's own title instead of
        // Menu_Role, as it does for the forest, which has no character to give.
        if (isHere) Unlocking.Grant(CharacterType.Bexel, 0);
        PlayerInfo.Instance.amountOfCoins = 100_000;
        var shard = GlobalData.Instance.GetBuildCompleteReward(city);
        Finish(city, 1);
        Screen.SetRoomInfo(city);
        game.Run(0.1f);
        game.Tap("Room5");
        game.Until(() => LocalDB.CityReward[city], 3);
        // A second check after the prize was noted: the symbol count must still equal one prize,
        // not two.
        Screen.CheckBuildProgress(city);
        game.Run(3.5f);
        Assert.Equal(shard.rewardSymbolNum, LocalDB.GetSymbolCount(shard.rewardSymbolType));
        Assert.Equal((city == MainCity_Enter, false), (LocalDB.GetCharacterUnlockedState(CharacterType.Bexel), Tabs.isInCreateMapRoom));
        Assert.Equal(nameof(UITypeName.CharacterTipPopup), UIScreenController.Instance!.CurrentPopupName);
        Assert.Equal(title, game.Object("CharacterTipPopup").Find("Title")!.GetInChildren<LanguageLocal>()!.languageKey);
    }

    [Fact]
    public void Who_is_interrupted_in_the_last_build_gets_his_prize_at_the_next_visit()
    {
        using var game = OnMap(MainCity_Enter);
        PlayerInfo.Instance.amountOfCoins = 100_000;
        Finish(MainCity_Enter, 1);
        // The build is saved one second after its start and the game is killed, so the last step
        // is stored but the prize is not. Opening the map later must hand it out without another
        // purchase.
        Screen.UpdateRoom(5);
        game.Run(1);
        Storage.Commit();
        game.Restart(killed: true);
        game.Until(static () => LoadScene.finished && Game.Instance is { IsInTopMenu.Value: true });
        game.Run(1);
        Assert.False(Tabs.isInCreateMapRoom || LocalDB.CityReward[MainCity_Enter]);
        Open(game, MainCity_Enter);
        game.Run(4);
        Assert.True(LocalDB.GetCharacterUnlockedState(CharacterType.Bexel));
        Assert.False(Tabs.isInCreateMapRoom);
    }
}
