/*
 * Checks flights by jetpack and head start: how they begin, what waits meanwhile, where they land
 * and what they leave behind. Start boots the game to its menu, begins a run and returns once the
 * intro is over; tests that need a certain street use TestRun instead. The short properties reach
 * the singletons of the running game, so one of the two has to come first. Most checks compare a
 * value taken before or during the flight with the same value after it.
 */
namespace LarderLane.Tests;

/// <summary>Jetpack and head starts, in the harbour town.</summary>
public class FlightTests
{
    /// <summary>
    /// Looked up anew at each use and never kept, since each test brings up a game of its own.
    /// </summary>
    static Game Run => Game.Instance;
    static Character Runner => Run.character;
    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Stats => GameStats.Instance;

    /// <param name="best">The best score; with one, the player also has some experience.</param>
    static GameWorld Start(int best = 0)
    {
        // Tutorial, best score and experience are set before StartGame, so the run begins with
        // them. The last step lets one more frame pass after the intro.
        var game = GameWorld.InMenu();
        Player.tutorialCompleted = true;
        TutorialStep.Free.Begin();
        Player.highestScore = best;
        if (best > 0) LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpAllLevl(7));
        Rng.Seed(1);                                                // a street that begins on foot, whatever the menu has drawn
        Run.StartGame();
        game.Until(() => Run.IsInRunningMode && !Run.running.intro);
        game.Step();
        return game;
    }

    [Theory, InlineData(SwipeDir.None), InlineData(SwipeDir.Left), InlineData(SwipeDir.Right)]
    public void A_flight_lands_on_free_road_and_what_works_on_the_ground_waits_for_it(SwipeDir way)
    {
        using var game = Start();
        Run.attachment.Add(SuperShoes.Instance);
        game.Run(0.5f);
        Run.PickupFlypack();
        game.Step();
        // Taken one frame into the flight and compared after the landing: the shoes' time must not
        // run down in the air.
        float left = SuperShoes.Instance.Powerup!.timeLeft;
        game.Until(() => Runner.Transform.Position.Y > 94);
        Run.characterState!.HandleSwipe(way, false);
        // Read after the swipe and before the second head start. An unchanged distance at the end
        // shows that the second flight was refused and did not lengthen the first.
        float landing = Run.flypack.flypackDistance;
        Run.Megaheadstart();                                        // one flight at a time
        int landings = 0;
        Runner.OnLanding += _ => landings++;
        game.Until(() => Run.IsInRunningMode);
        Assert.Equal(landing, Run.flypack.flypackDistance);
        Assert.Equal(left, SuperShoes.Instance.Powerup.timeLeft, 0.1f);
        game.Run(2.5f);                                             // hands off
        // Exactly one landing, and 2.5 seconds without steering that bring neither a stumble nor a
        // death, whichever lane the swipe chose.
        Assert.Equal((1, false), (landings, Run.isDead || Runner.isStumbling));
        Run.PickupFlypack();                                        // the next one finds its road, though the last still lies there
        game.Run(1);
        // Distinct keeps the first of each piece in order, so the two are equal only when no piece
        // is listed twice.
        Assert.Equal(Run.trackController.activeTrackPieces, Run.trackController.activeTrackPieces.Distinct());
    }

    /// <summary>Trams and signs stand below, and nobody steers.</summary>
    [Fact]
    public void Where_a_flight_has_to_end_the_runner_falls_on_free_road()
    {
        using var run = new TestRun(static street => street.EndsFlights(900).Train(Lane.Middle, 930, 2).RollBar(Lane.Middle, 1100));
        Run.PickupFlypack();
        // At 860 he must still be flying, 40 before the place that ends flights; 0.3 seconds later
        // the flight has to be over.
        run.RunTo(860);
        Assert.True(run.Height > 90 && Run.IsInFlypackMode);
        run.Seconds(0.3f);
        Assert.True(Run.IsInRunningMode);
        run.Seconds(1.8f);
        // He must be on the ground, to the nearest whole unit, and alive, although a tram begins
        // at 930 in the very lane he flew along.
        Assert.Equal((0, false), (MathF.Round(run.Height), Run.isDead));
    }

    /// <summary>His body is off meanwhile, so nothing tells him that he has left these places.</summary>
    [Fact]
    public void What_rules_where_a_flight_begins_does_not_follow_the_runner()
    {
        using var run = new TestRun(static street => street.Rule(Tags.Subway, 100, 600, 0, 11).Rule(Tags.Underpass, 100, 600, 0, 11).Sprint(100, 500));
        run.RunTo(300);
        // At 300 he is inside all three stretches. Without this check the test could pass with
        // nothing to carry along.
        Assert.True(Runner.isInsideSubway && Runner.isInsideUnderpass && Run.currentSpeed > Run.currentLevelSpeed + 50);
        Run.Megaheadstart();
        run.Game.Until(static () => Run.IsInRunningMode);
        run.Seconds(1);
        // The camera's limit and the sprint's extra speed have to be gone, and the jump below must
        // work again.
        Assert.Equal((-1, Run.currentLevelSpeed), (CharacterCamera.Instance.MaxCameraHeight, Run.currentSpeed));
        run.Swipe(SwipeDir.Up);
        Assert.True(Runner.isJumping);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_run_that_is_left_in_flight_or_in_a_sprint_leaves_nothing_behind(bool flies)
    {
        using var game = Start();
        if (flies) Run.PickupFlypack();
        else Run.trackController.FastGo();
        // Long enough for the ride to be under way, so that leaving has something to clear up.
        game.Run(1.5f);
        Run.StartTopMenu();
        game.Run(1);
        Run.StartGame();
        game.Until(() => Run.IsInRunningMode && !Run.running.intro);
        // The second run must start with flight and fall collider off, the usual body on, the
        // interface visible and no jetpack piece on the street.
        Assert.False(Run.flypack.isActive || Runner.jetpakFallCollider.Enabled);
        Assert.True(Runner.characterCollider.Enabled && Runner.characterController.DetectCollisions);
        Assert.True(UIScreenController.Instance!.screenAnchor!.Get<Canvas>()!.Enabled);
        Assert.DoesNotContain(Run.trackController.activeTrackPieces, static piece => piece.trackPieceType == TrackPieceType.Jetpack);
    }

    [Fact]
    public void A_free_flight_is_offered_for_five_seconds_and_only_then_the_other_head_starts()
    {
        using var run = new TestRun();
        Player.amountOfCoins = 5000;
        // The limits enclose the five seconds: at 4.5 the free offer must stand alone, and by 7.5
        // at the latest the others must have replaced it.
        run.Seconds(4.5f);
        Assert.Equal((true, false), (run.Game.Shows("Offer"), run.Game.Shows("Multiple")));
        run.Game.Until(() => run.Game.Shows("Multiple"), 3);
        Assert.False(run.Game.Shows("Offer"));
    }

    /// <summary>
    /// Free costs nothing and starts a flight; Gem takes 5 of the 20 gems and skips 10000 ahead in
    /// a sprint instead.
    /// </summary>
    [Theory, InlineData("Free", 0, 0), InlineData("Gem", 5, 10000)]
    public void Experienced_players_choose_between_flight_and_sprint(string choice, int gems, float skipped)
    {
        using var game = Start(500000);
        GameSettings.Current.adverts = "off";
        (Player.amountOfKeys, Player.amountOfCoins) = (20, 5000);
        SlideinPowerupHelper.instance!.HidePowerups();
        game.Run(1.1f);
        SlideinPowerupHelper.instance.ShowPowerups();
        game.Run(0.5f);
        // Half of the best score: 500000 / 2 = 250000.
        Assert.Equal("+250k", game.Says("ScoreNum"));
        game.Tap(choice);
        Assert.Equal(20 - gems, Player.amountOfKeys);
        game.Run(1);
        Assert.Equal(skipped == 0, Run.IsInFlypackMode);
        game.Run(4);
        Assert.True(Runner.z > skipped && !Run.isDead);
        // The bonus less an allowance of an eighth of 10000 metres' worth: with a multiplier of 1
        // that is 250000 - 1250 = 248750. Only the sprint may bring the score above it.
        int bonus = Player.highestScore / 2 - Player.scoreMultiplier * 10000 / 8;
        Assert.Equal(skipped > 0, Stats.score > bonus);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_view_does_not_leap_when_a_ride_begins_in_a_jump(bool jetpack)
    {
        using var run = new TestRun(static street => street.Swing(Lane.Middle, 700));
        run.RunTo(660);
        run.Swipe(SwipeDir.Up);
        run.Seconds(0.1f);
        // Without the jetpack the jump itself, begun at 660, carries him to the rope at 700.
        if (jetpack) PowerUpKind.Jetpack.Begin!(run.Run);
        float height = run.Run.characterCamera.Transform.Position.Y;
        for (int i = 0; i < 60; i++)
        {
            run.Game.Step();
            float now = run.Run.characterCamera.Transform.Position.Y;
            // Compared with the frame before and not with the start: the camera may rise far in
            // these 60 frames, but by no more than 4 in one.
            Assert.Equal(height, now, 4f);
            height = now;
        }
        // Proves that a ride did begin; otherwise the loop would only have watched a jump.
        Assert.False(run.IsRunning);
    }
}
