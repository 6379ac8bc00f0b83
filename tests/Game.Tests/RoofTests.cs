/*
 * Follows a run onto the roofs and down again, where a cut-scene replaces the runner with a
 * double. Running.Instance.Pause marks the scene: the tests wait for it to become true, look at
 * the double, and wait for it to become false before they check the runner. One test plays both
 * scenes for three characters, the others leave or die around the first one.
 */
using static LarderLane.Lane;

namespace LarderLane.Tests;

/// <summary>The cut-scenes that lead onto the roofs and down again.</summary>
public class RoofTests
{
    const float Start = 500, Roof = 29;

    static void Build(Stretch street) => street.Roofs(Start, 6, static top => top.JumpBarrier(Left, 800));

    /// <summary>
    /// Both halves are needed: the runner's camera is on and the one of the cut-scene is off.
    /// </summary>
    static bool IsShownByRun => CharacterCamera.Instance.Camera.Enabled && !TimeLineController.instance!.otherCamera.Active;

    [Theory]
    [InlineData(CharacterType.Quillo, 9)]
    [InlineData(CharacterType.Bexel, 0)]
    [InlineData(CharacterType.Tamsy, 2)]
    public void A_double_in_the_runners_skin_climbs_up_and_leaps_down_and_the_run_goes_on_where_he_stands(CharacterType who, int skin)
    {
        using var run = new TestRun(who, Build);
        // Chosen before the scene begins, because the double has to wear the same skin.
        PlayerInfo.Instance.currentThemeIndex = skin;
        TimeLineCharacter doubles = TimeLineCharacter.instance!;
        run.RunTo(Start - 45);
        run.Swipe(SwipeDir.Up);                                     // neither a jump nor a lane change gets in the way
        run.Swipe(SwipeDir.Right);
        run.Game.Until(static () => Running.Instance.Pause);
        Assert.True(!IsShownByRun && TimeLineController.IsInRoof && TrackController.Instance.showRoof);
        // Exactly one mesh of the double may be visible; a second would show two skins at once.
        var seen = Assert.Single(doubles.Of((int)who)!.GetAllInChildren<SkinnedRenderer>(), static mesh => mesh.Object.IsActiveInHierarchy);
        // The array follows the numbers of CharacterType, so the cast picks the right wardrobe.
        Assert.Same(seen, new[] { doubles.quilloCustomize, doubles.bexelCustomize, doubles.tamsyCustomize }[(int)who].Skins[skin]);

        run.Run.TriggerPause(true);                                      // a popup: nobody moves
        var waits = doubles.Of((int)who)!.Position;
        for (int i = 0; i < 20; i++) run.Game.Step();
        Assert.Equal(waits, doubles.Of((int)who)!.Position);
        run.Run.TriggerPause(false);

        run.Game.Until(static () => !Running.Instance.Pause);
        // The runner takes over where the double stopped, within 4 units, so the change of figures
        // is no visible jump.
        Assert.Equal(doubles.Of((int)who)!.Position.Z, run.Runner.z, 4f);
        Assert.True(IsShownByRun);
        run.Seconds(0.3f);
        Assert.Equal(Roof, run.Height, 0.3f);
        // The right lane lies at x = 20: the swipe made just before the scene still counts after
        // it.
        Assert.Equal(20, run.Runner.Transform.Position.X, 0.3f);
        run.Swipe(SwipeDir.Left);
        run.Seconds(0.4f);
        Assert.Equal(1, run.Runner.trackIndex);

        // The second pause is the way down.
        run.Game.Until(static () => Running.Instance.Pause);
        run.Game.Until(static () => !Running.Instance.Pause);
        run.Seconds(0.2f);
        Assert.True(run.Height < 1 && !TimeLineController.IsInRoof && IsShownByRun && !run.Run.isDead);
    }

    [Fact]
    public void Who_leaves_in_the_middle_of_a_scene_finds_menu_and_next_run_as_ever()
    {
        using var run = new TestRun(Build);
        run.Game.Until(static () => Running.Instance.Pause);
        // One second in, the scene is still playing when he leaves.
        run.Seconds(1);
        UIScreenController.Instance!.GoToMainMenuFromGame(run.Run);
        run.Game.Until(static () => Game.Instance.IsInTopMenu.Value);
        // Long enough to notice an abandoned scene that goes on in the menu and reports its end
        // there.
        run.Seconds(5);
        Assert.True(IsShownByRun && !Running.Instance.Pause && !TimeLineController.instance!.isTimeLineEnd);
        run.Start();
        run.Seconds(1);
        Assert.True(run.Runner.z > 50 && run.Height < 1 && !TimeLineController.IsInRoof);
        // The next run must get its own climb, untouched by the one broken off.
        run.Game.Until(static () => Running.Instance.Pause);
    }

    [Fact]
    public void Who_dies_at_the_foot_of_the_halls_climbs_up_when_he_goes_on()
    {
        using var run = new TestRun(Build);
        // One unit before the halls, so the death comes before the runner has reached the roofs.
        run.RunTo(Start - 1);
        run.Run.WillDie();
        run.Seconds(1);
        Revive.Instance.SendRevive();
        // The pause shows that the climb starts after the revival; ten seconds are the limit for
        // it.
        run.Game.Until(static () => Running.Instance.Pause, 10);
    }
}
