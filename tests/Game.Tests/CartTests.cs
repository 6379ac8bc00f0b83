/*
 * Follows the runner through mine carts: getting in, leaping over a gap, reviving and leaving at
 * the last station. Ride lays out the usual street, and each test moves along it by distance and
 * then waits for a state rather than a fixed time. MineCar and MineBoundJump are shared instances
 * that outlive a run, so the tests also look for what is left in them afterwards.
 */
using static LarderLane.Lane;

namespace LarderLane.Tests;

/// <summary>Riding through the mine.</summary>
public class CartTests
{
    static MineCar Cart => MineCar.Instance;

    /// <summary>A ride from 300 to 1500 with a leap over a gap at 700.</summary>
    static TestRun Ride() => new(static street => street.Carts(300).CartJump(700, 300, Middle).EndOfRide(1500));

    static bool IsShown(Renderer? thing) => thing!.Enabled && thing.Object.IsActiveInHierarchy;
    /// <summary>
    /// Being in the cart and seeing it are separate states, and a ride is right only when both
    /// hold.
    /// </summary>
    static bool Rides => Cart.InMinCar && IsShown(Character.Instance.characterModel.meshMineCar);

    [Theory, InlineData(false), InlineData(true)]
    public void A_ride_leads_from_cart_to_cart_and_the_magnet_rides_along(bool jumpsOntoThePad)
    {
        using var run = Ride();
        var model = run.Runner.characterModel;
        PowerUpKind.Magnet.Give(run.Run);
        run.RunTo(280);
        run.Swipe(SwipeDir.Up);                                      // whoever jumps lands in a cart as well
        run.Game.Until(() => Cart.InMinCar);
        run.Seconds(1);
        Assert.True(AudioPlayer.Instance!.GetAudioSource("mine_loop")!.IsPlaying);
        // In the cart the magnet is drawn by a mesh of its own, and the one on the runner must be
        // hidden meanwhile.
        Assert.True(IsShown(model.meshMineCar) && IsShown(model.mineMeshCoinMagnet) && !model.meshCoinMagnet!.Enabled);

        float highest = 0;
        int coins = run.Stats.coins;
        // Stops 40 short of the pad at 700, which leaves room for the optional jump onto it.
        run.RunTo(660);
        if (jumpsOntoThePad) run.Swipe(SwipeDir.Up);
        run.Game.Until(() => MineBoundJump.Instance.isActive);
        run.Game.Step();
        run.Swipe(SwipeDir.Left);                                    // nobody steers up there
        Assert.False(Cart.InMinCar || IsShown(model.meshMineCar));
        run.Game.Until(() =>
        {
            highest = MathF.Max(highest, run.Height);
            return run.IsRunning;
        });
        // The leap covers 300 from 700 and so ends near 1000, with its top at about 47. The swipe
        // made in the air must not count, hence the middle track below.
        Assert.Equal(1000, run.Runner.z, 12f);
        Assert.Equal(47, highest, 1f);
        Assert.True(run.Runner.trackIndex == 1 && Cart.InMinCar && run.Stats.coins > coins + 10);
        run.Seconds(0.3f);
        Assert.True(run.Height < 0.5f && IsShown(model.meshMineCar) && !run.Run.isDead);

        run.Game.Until(() => !Cart.InMinCar);
        // The cart that is left behind is shown for a moment; this waits until it is gone as well.
        run.Seconds(1.5f);
        Assert.False(IsShown(model.meshMineCar) || model.leaveMineCar!.IsActiveInHierarchy || run.Run.attachment.IsActive(Cart));
        Assert.False(AudioPlayer.Instance!.GetAudioSource("mine_loop")!.IsPlaying);
    }

    public static TheoryData<string, float> Ends => new() { { "revive", 500 }, { "menu", 500 }, { "revive", 760 }, { "menu", 760 } };

    /// <summary>On the rails and in the middle of the leap.</summary>
    [Theory, MemberData(nameof(Ends))]
    public void A_revive_goes_on_in_the_cart_and_the_next_run_begins_on_foot(string end, float z)
    {
        using var run = Ride();
        run.RunTo(z);
        // 500 is on the rails and 760 inside the leap from 700 to 1000, which this confirms before
        // the fall.
        bool leaps = MineBoundJump.Instance.isActive;
        Assert.Equal(z > 700, leaps);
        run.Run.WillDie();
        if (end == "revive")
        {
            run.Seconds(1);
            Revive.Instance.SendRevive();
            run.Game.Until(() => run.IsRunning, 1);
            run.Seconds(1);
            // A revive on the rails puts him back into the cart at once. One in the leap ends it
            // and leaves him on foot until the next cart.
            Assert.Equal((false, false, !leaps), (run.Run.isDead, MineBoundJump.Instance.isActive, Rides));
            run.RunTo(1100);                                         // who fell out of the leap finds the next cart
            Assert.True(Cart.InMinCar && run.Height < 0.5f);
            run.Run.WillDie();
        }
        // Nobody revives him this time, so the run ends in the menu and the next one must start
        // without cart or leap.
        run.Game.Until(() => run.Run.IsInTopMenu);
        run.Start();
        run.Seconds(0.5f);
        Assert.False(Cart.InMinCar || IsShown(run.Runner.characterModel.meshMineCar) || run.Run.attachment.IsActive(Cart));
        Assert.False(MineBoundJump.Instance.isActive);
    }

    /// <summary>From far away, and so late that he is still climbing there.</summary>
    [Theory, InlineData(0, false), InlineData(290, false), InlineData(1000, true), InlineData(1485, true)]
    public void Who_flies_past_the_first_carts_lands_in_one_and_past_the_last_station_on_foot(float z, bool hasEnd)
    {
        using var run = new TestRun(street =>
        {
            // The carts begin at 300, and without an end the ride is still open wherever he lands.
            // With the end at 1500 the flights from 1000 and 1485 come down behind it.
            street.Carts(300);
            if (hasEnd) street.EndOfRide(1500);
        });
        run.RunTo(z);
        run.Run.PickupFlypack();
        // Gives the flight time to begin, so that the wait for running ends with the landing and
        // not before the start.
        run.Seconds(1);
        run.Game.Until(() => run.IsRunning);
        run.Seconds(0.5f);
        Assert.Equal(!hasEnd, Rides);
        Assert.False(run.Runner.isJumping || run.Run.isDead);
    }
}
