namespace LarderLane.Bots;

/// <summary>What everybody does on rides, where nothing can go wrong: he follows the coins.</summary>
static class Passenger
{
    const int FramesPerAim = 32;

    public static bool IsOnFeet(Game game) =>
        game.IsInRunningMode || game.characterState is SharkRun { isInStart: false } or FallingRun { canController: true };

    /// <summary>Where there is a wall to run on.</summary>
    public static SwipeDir? WallBeside(Game game)
    {
        foreach (var side in (ReadOnlySpan<SwipeDir>)[SwipeDir.Left, SwipeDir.Right])
            if (game.character.CanWallWithSwipeDir(side) != null) return side;
        return null;
    }

    public static void Play(Game game)
    {
        if (game.IsInFlypackMode) FollowCoins(game);
        if (game.IsInSpringJumpMode) AimAtReward(game);
        if (game.characterState is CurvedRunway { charCanJump: true } ride) JumpWithCoins(ride);
    }

    static void JumpWithCoins(CurvedRunway ride)
    {
        const float early = 8;
        if (Array.Exists(ride.curvedCameraConfig!.coinJumps, jump => MathF.Abs(jump - ride.lastRunMeters) < early))
            ride.HandleSwipe(SwipeDir.Up, false);
    }

    static void AimAtReward(Game game)
    {
        var body = game.character;
        if (body.x != game.trackController.GetTrackX(body.trackIndexTarget) || Time.Frame % FramesPerAim != 0) return;
        foreach (var reward in SpringJump.Instance.pickupPropList)
            if (reward.canPickup && reward.Transform.Position.X - body.x + Road.LaneWidth is var aside && MathF.Abs(aside) > 1)
                game.characterState!.HandleSwipe(aside < 0 ? SwipeDir.Left : SwipeDir.Right, false);
    }

    /// <summary>In flight he goes where the next coins are, no sooner than their trail does.</summary>
    static void FollowCoins(Game game)
    {
        const float from = 30, to = 60;
        var body = game.character;
        if (body.x != game.trackController.GetTrackX(body.trackIndexTarget)) return;
        float nearest = body.z + to, aside = 0;
        foreach (var coin in CoinPool.Instance.Object.Children)
            if (coin.Active && coin.Position is var at && at.Y > body.Transform.Position.Y - Road.LaneWidth && at.Z > body.z + from && at.Z < nearest)
                (nearest, aside) = (at.Z, at.X - body.Transform.Position.X);
        if (MathF.Abs(aside) > Road.LaneWidth / 2) game.characterState!.HandleSwipe(aside < 0 ? SwipeDir.Left : SwipeDir.Right, false);
    }
}
