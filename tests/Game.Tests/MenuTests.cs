/*
 * Walks through the menu as a player would and checks what opens, in which order, and what waits
 * for something else. Most tests start from AfterTheLessons, a menu with the tutorial behind it,
 * and change experience or push notices before calling MainScreen.Show, which looks again at what
 * is due. The screens, tips and cities are singletons shared with the game, so a test reads its
 * results from them after letting some time pass.
 */
namespace LarderLane.Tests;

public sealed class MenuTests
{
    static StartScenesCtl Cities => StartScenesCtl.Instance;

    /// <summary>
    /// Builds the menu for a player who has finished the tutorial. The settings come first and Show
    /// is called again after them, because the first showing took place without them.
    /// </summary>
    static GameWorld AfterTheLessons()
    {
        var game = GameWorld.InMenu();
        TutorialStep.Rated.Begin();
        PlayerInfo.Instance.tutorialCompleted = true;
        Storage.SetInt("CanDailyLoading", 0);
        XGlobal.AllowPushDailyReward = false;
        // The pattern also covers a main screen that does not exist yet: null simply does not
        // match, and the waiting goes on.
        game.Until(() => MainScreen.instance is { hasFocus: true });
        MainScreen.instance!.Show();
        game.Run(1);
        return game;
    }

    [Fact]
    public void Notices_wait_for_one_another_and_what_was_found_comes_first()
    {
        using var game = AfterTheLessons();
        var tips = TipManager.instance!;
        TipManager.ShowTip(TipMode.DinnerFoodTip);
        TipManager.ShowTip(TipMode.DinnerFoodTip);                  // two plates, but one dinner
        game.Run(4.5f);
        // Two dinner notices one after the other would still be visible after 4.5 seconds; the
        // second has been merged into the first.
        Assert.False(tips.dinnerFinishTip!.Object.Active);
        TipManager.ShowTip(TipMode.TaskCompleteTip, MissionContentType.Task, MissionType.Jump, 2);
        TipManager.ShowTip(TipMode.AchieveCompleteTip, MissionContentType.Achieve, MissionType.Jump, 0);
        game.Run(1.2f);
        Assert.Equal("task", Shown());
        // Queued last, 1.2 seconds after the others, yet shown next: it interrupts the task, which
        // then gets its turn again before the achievement.
        TipManager.ShowTip(TipMode.BounsCardBagTip, 0, 1);
        game.Run(2.8f);
        Assert.Equal("found", Shown());
        game.Run(1);
        Assert.Equal("task", Shown());                              // hardly anybody had read it
        game.Run(3.5f);
        Assert.Equal("achievement", Shown());

        // Names whatever is visible, joined by a plus. Two notices at once would give "task+found"
        // and fail the comparison.
        string Shown() => string.Join('+', new[] { (tips.taskTip, "task"), (tips.achieveTip, "achievement"), (tips.bounsCardBagTip, "found") }
            .Where(static notice => notice.Item1!.Object.Active).Select(static notice => notice.Item2));
    }

    [Fact]
    public void Enter_presses_the_main_button_unless_something_lies_over_it()
    {
        using var game = GameWorld.InMenu();
        game.Tap("SettingsBtn");
        game.Run(1);
        // With the settings open, the key must not reach the button beneath them.
        Enter(Key.Enter);
        Assert.False(Game.Instance.IsInGame);
        UIScreenController.Instance!.ClosePopup();
        game.Run(1);
        Enter(Key.Enter);
        Assert.True(Game.Instance.IsInGame);
        game.Run(4);
        UIScreenController.Instance.PushPopup(nameof(UITypeName.PausePopup));
        game.Run(1);
        // Here the window on top has a main button of its own, so the key continues the run and
        // the window goes away.
        Enter(Key.Space);
        Assert.False(game.Shows("ContinueBtn"));

        void Enter(Key key)
        {
            Input.KeyPress(key);
            game.Run(1);
        }
    }

    [Fact]
    public void Locked_cities_can_be_looked_at_but_no_run_begins_there()
    {
        using var game = AfterTheLessons();
        var seen = new List<(int City, float Strip, bool Go, bool Locked)>();
        for (int i = 0; i < 6; i++)
        {
            seen.Add((Cities.StartScene, Cities.Object.LocalPosition.Z, game.Shows("GoBtn"), game.Shows("LockTEXT")));
            // There are six cities but only five steps between them, so the last one is noted
            // without going on.
            if (i == 5) break;
            game.Tap("next");
            game.Run(2);
        }
        // The ids have gaps, 1 and 5 being absent, whereas the strip moves by 540 for each place:
        // the sixth lies at 5 times -540, which is -2700.
        Assert.Equal([(0, 0, true, false), (2, -540, false, true), (3, -1080, false, true), (4, -1620, false, true), (6, -2160, false, true), (7, -2700, false, true)], seen);
        Assert.False(MainScreen.instance!.nextScene!.Active);
        Assert.Equal("Coming soon!", game.Says("LockTEXT"));

        game.Find<OpenShop>().OnOpenShop();
        game.Run(1);
        Assert.True(game.Shows("Tab_Main"));                            // the shop has no other way back
        MainScreen.instance!.Show();
        // Looking at locked cities was not remembered: the menu is back at the first one, and the
        // stored choice is 0.
        Assert.Equal((0, 0f, 0), (Cities.StartScene, Cities.Object.LocalPosition.Z, Storage.GetInt("StartScene")));
    }

    [Fact]
    public void A_city_opens_once_with_its_announcement()
    {
        using var game = AfterTheLessons();
        var west = Cities.Places[1];
        // Passes the difference to the present experience, so that the total lands exactly on the
        // level of the city.
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(west.City.Level) - LocalDB.GetCharacterExp());
        MainScreen.instance!.Show();
        // The menu has moved to the new city by itself, but a run cannot begin there until the
        // announcement has been confirmed.
        Assert.Equal((2, true, false), (Cities.StartScene, MainScreen.instance.forceToNewScreen, game.Shows("GoBtn")));
        Unlocking.Celebrate(CharacterType.Quillo, 1);                          // the same level may bring a look
        game.Run(5);
        // The look comes first, and the city's announcement follows only after this window has
        // been closed.
        Assert.Equal("CharacterTipPopup", UIScreenController.Instance!.GetCurrentPopupName());
        UIScreenController.Instance.ClosePopup();
        game.Run(0.5f);
        Assert.False(game.Shows("SuperSaleBtn"));
        game.Until(() => UIScreenController.Instance!.GetCurrentPopupName() == "UnlockNewScreenPopup");
        game.Run(1);
        game.Tap("Ok");
        game.Run(1);
        Assert.Equal((2, false, true), (Cities.StartScene, MainScreen.instance.forceToNewScreen, game.Shows("GoBtn")));
        game.Tap("GoBtn");
        game.Until(() => Game.Instance.characterState != null);
        // Exactly one city may have its scenery switched on, and it is the one the menu shows.
        Assert.Equal(Cities.Shown, Assert.Single(Cities.Places, static city => city.Scenery.Active));
        Assert.NotEmpty(Game.Instance.trackController.activeTrackPieces);       // the run has ground under it
    }

    [Fact]
    public void The_game_begins_under_the_sky_of_the_city_that_the_menu_shows()
    {
        using var game = AfterTheLessons();
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(Atlas.West.Level));
        // Chosen before the restart, so the sky has to come from the stored choice and not from a
        // visit in the menu.
        Cities.StartScene = Cities.Places[1].Id;
        game.Restart();
        game.Until(static () => LoadScene.finished);
        game.Run(0.1f);
        Assert.Equal((Atlas.West, Atlas.West.Sky.look), (Cities.Shown!.City, Drawing.Look));
    }

    [Fact]
    public void Of_two_cities_that_open_at_once_the_second_waits_until_he_is_back_from_the_first()
    {
        using var game = AfterTheLessons();
        // Enough for the third city, which opens the second along with it.
        LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(Cities.Places[2].City.Level) - LocalDB.GetCharacterExp());
        MainScreen.instance!.Show();
        game.Until(() => UIScreenController.Instance!.GetCurrentPopupName() == "UnlockNewScreenPopup");
        game.Run(1);
        game.Tap("Go");
        game.Until(() => Game.Instance.characterState != null);
        // The run takes place in the second city: the track's city bears the same number as the
        // place.
        Assert.Equal((Cities.Places[1], Cities.Places[1].Id), (Cities.Shown, TrackController.Instance.currentTrack!.city.order));
        Game.Instance.StartTopMenu();
        game.Run(0.5f);
        MainScreen.instance.Show();
        // Only this return to the menu brings up the third city.
        Assert.Equal(Cities.Places[2], Cities.Shown);
    }

    [Fact]
    public void What_opens_by_itself_waits_until_the_runner_is_back()
    {
        using var game = AfterTheLessons();
        var screens = UIScreenController.Instance!;
        Game.Instance.StartGame();
        game.Until(static () => Game.Instance.IsInRunningMode);
        // The window and both notices are asked for in the middle of a run, where none of them may
        // appear. They are kept, not dropped: the window and the reward turn up once the menu is
        // shown again.
        screens.PushPopup(nameof(UITypeName.CharacterTipPopup));
        TipManager.ShowTip(TipMode.ClaimReward, new List<GoodsData> { new(GoodsType.Money, GoodsId.Gem, 1) });
        TipManager.ShowTip(TipMode.NoSymbolTip, SymbolType.None);
        game.Run(1);
        Assert.Equal(("", false), (screens.CurrentPopupName, TipManager.instance!.FindTipShown()));
        Game.Instance.StartTopMenu();
        game.Run(0.5f);
        MainScreen.instance!.Show();
        Assert.Equal((nameof(UITypeName.CharacterTipPopup), true), (screens.CurrentPopupName, game.Shows("ClaimReward")));
    }

    [Fact]
    public void The_carousel_walks_through_all_26_and_lends_three_of_each_at_most()
    {
        using var game = AfterTheLessons();
        UIScreenController.Instance!.PushScreen("CharacterScreen");
        var models = UIModelController.Instance!;
        // X is the character and Y the look.
        var pair = Vector2.Zero;
        var walked = new HashSet<Vector2>();
        models.ShowMenuCharacterModel(CharacterType.Quillo, 0);
        for (int i = 0; i < 26; i++)
        {
            // Add gives false for a pair that was there before. With the return to zero at the
            // end, this proves one closed circle of exactly 26.
            Assert.True(walked.Add(pair));
            Assert.True(models.Turn());
            pair = models.GetNextIdx(pair);
            models.ShowMenuCharacterModel((CharacterType)(int)pair.X, (int)pair.Y);
            // The next turn may start only when this one has ended.
            game.Until(() => !models.IsInTurning());
            Assert.Equal(((int)pair.X, (int)pair.Y), ((int)models.curCharacter!.charactertype, models.curCharacter.curThemeIdx));
            // The neighbour that comes next must be loaded already, before anybody turns to it.
            var next = models.GetNextIdx(pair);
            Assert.Equal(((int)next.X, (int)next.Y), ((int)models.nextCharacter!.charactertype, models.nextCharacter.curThemeIdx));
        }
        Assert.Equal(Vector2.Zero, pair);
        // Going back from the first pair leads to the last one, so the circle is closed in this
        // direction too.
        Assert.Equal(new(2, 6), models.GetPreIdx(Vector2.Zero));
    }

    [Theory]
    [InlineData("0 0 0", 0, "1 2 -")]
    [InlineData("2 0 2", 0, "2 0 2 0")]
    [InlineData("2", 0, "0 0")]
    [InlineData("1 0 1 0", 0, "2 -")]
    [InlineData("0 -1 0 -1", 1, "3 -")]
    public void A_walker_follows_groups_of_steps(string groups, int from, string way)
    {
        using var game = GameWorld.InMenu();
        // One number is the group of one point, in the order of the way. From point 0 in "1 0 1 0"
        // the walker skips point 1, which belongs to another group, reaches point 2 and is
        // finished.
        var list = new PointList { wayPoints = [.. groups.Split(' ').Select(static group => new MoveTo { group = int.Parse(group) })], currentPointId = from };
        // Next moves the walker on, so the order of the calls is the way itself. A dash stands for
        // -1, the end; group 2 does not end but starts over, and a single point of that group
        // leads to itself.
        foreach (string next in way.Split(' ')) Assert.Equal(next == "-" ? -1 : int.Parse(next), list.Next());
    }

    [Fact]
    public void Whoever_waits_breathes_between_his_tricks_and_repeats_none()
    {
        using var game = AfterTheLessons();
        var idle = Game.Instance.curMainPlayer!;
        var shown = new List<string>();
        for (int i = 0; i < 12; i++)
        {
            bool was = idle.IsIdle;
            // Waits for the state to flip, so breathing and tricks alternate in the list and
            // twelve entries hold six of each.
            game.Until(() => idle.IsIdle != was);
            shown.Add(idle.IsIdle ? "breath" : idle.clip);
        }
        Assert.Equal(6, shown.Count(static clip => clip == "breath"));
        var tricks = shown.Where(static clip => clip != "breath").ToArray();
        // Only neighbours are compared: a trick may come back later, but not straight after
        // itself.
        for (int i = 1; i < tricks.Length; i++) Assert.NotEqual(tricks[i - 1], tricks[i]);
    }

    [Fact]
    public void The_shark_of_the_canals_comes_once()
    {
        using var game = AfterTheLessons();
        // Loaded twice on purpose; the second call must not hang another shark on the runner.
        for (int i = 0; i < 2; i++) Cities.LoadShark();
        Assert.Single(Character.Instance.Object.GetAllInChildren<SharkController>());
    }

    [Fact]
    public void The_wheel_of_years_goes_round()
    {
        // The date is set because the wheel takes its latest year from it.
        using var game = GameWorld.InMenu(date: new(2026, 3, 1));
        game.World.Instantiate(Resources.Load<SceneObject>("UIPrefab/AgeWheel")!, MainScreen.instance!.Object);
        game.Run(0.1f);
        var wheel = game.Find<AgeScrollView>();
        var seen = new List<string> { Chosen() };
        foreach (string way in (string[])["YearUp", "YearDown", "YearDown", "YearDown"])
        {
            game.Tap(way);
            game.Run(0.1f);
            seen.Add(Chosen());
        }
        // One step up from "--" is 2025 and one step down is 2026; a further step down leads to
        // 1926, where the wheel closes.
        Assert.Equal(["--", "2025", "--", "2026", "1926"], seen);

        // The chosen entry is recognised by its size, being the one that is drawn largest.
        string Chosen() => wheel.Object.GetAllInChildren<AgeItem>().MaxBy(static item => item.Object.LocalScale.X)!.yearData;
    }
}
