namespace LarderLane;

/// <summary>
/// Which clips show which moves, in plain running and on every ride. A move that a ride doesn't name looks as usual. Clips that stand in no
/// list, such as the swing's, are played by their name.
/// </summary>
static class ClipLists
{
    public static void OfRunning(ChangeCharModel to)
    {
        Show(to, to.defaultAnimations,
            ("Run1", [Motion.Run]), ("run_Rotation", [Motion.BackRun]), ("run", [Motion.SuperRun]), ("jump", [Motion.Jump]), ("jump2", [Motion.Jump]),
            ("jump_salto", [Motion.Jump]), ("hangtime", [Motion.Hangtime]), ("landing", [Motion.Land]), ("roll", [Motion.Roll]),
            ("dodgeLeft", [Motion.DodgeLeft]), ("dodgeRight", [Motion.DodgeRight]), ("hitMid", [Motion.HitMid]), ("hitUpper", [Motion.HitUpper]),
            ("hitLower", [Motion.HitLower]), ("hitMoving", [Motion.HitMoving]), ("intoWater", [Motion.FallWater]), ("death_fire", [Motion.DeathFire]),
            ("stumble_run", [Motion.Stumble]), ("stumble_mix", [Motion.StumbleMix]), ("stumble_death", [Motion.StumbleDeath]),
            ("stumbleLeftSide", [Motion.StumbleLeftSide]), ("stumbleRightSide", [Motion.StumbleRightSide]),
            ("stumbleLeftCorner", [Motion.StumbleLeftCorner]), ("stumbleRightCorner", [Motion.StumbleRightCorner]), ("Show_idle1", [Motion.Intro]),
            ("get_bag", [Motion.GetCardBag]), ("get_basket", [Motion.GetFoodBasket]), ("speed_up", [Motion.SpeedUpEndless]),
            ("speed_down", [Motion.SpeedDownEndless]));
        Show(to, to.SuperShoesAnimations,
            ("shoes_run", [Motion.Run]));
    }

    public static void OfRides(ChangeCharModel to)
    {
        Show(to, to.defaultAnimations,
            ("curved_run", [Motion.CurvedRun]), ("curved_jump", [Motion.CurvedJump]),
            ("curved_fly", [Motion.CurvedFly]), ("curved_fly_to_hang", [Motion.CurvedFlyToHang]), ("curved_hang", [Motion.CurvedHangTime]),
            ("curved_landing", [Motion.CurvedLand]), ("curved_roll", [Motion.CurvedRoll]), ("curved_roll_to_run", [Motion.CurvedRollToRun]),
            ("curved_sprint", [Motion.CurvedSprint]));
        Show(to, to.jetpackAnimations,
            ("jet_glide", [Motion.Run]), ("jet_run", [Motion.Run]), ("jet_up", [Motion.FlyUp]), ("jet_down", [Motion.FlyDown]),
            ("jet_left", [Motion.DodgeLeft]), ("jet_right", [Motion.DodgeRight]), ("Prop_Jetpack_Landing", [Motion.JetpackLanding]));
        Show(to, to.pogostickClips,
            ("pogo_run", [Motion.Run]), ("pogo_hang", [Motion.Hangtime]), ("pogo_left", [Motion.DodgeLeft]), ("pogo_right", [Motion.DodgeRight]));
        Show(to, to.MineCarRunAnimations,
            ("cart_run", [Motion.Run]), ("cart_jump", [Motion.Jump]), ("cart_hang", [Motion.Hangtime]), ("cart_landing", [Motion.Land]),
            ("cart_roll", [Motion.Roll]), ("cart_left", [Motion.DodgeLeft]), ("cart_right", [Motion.DodgeRight]),
            ("cart_stumble", [Motion.Stumble, Motion.StumbleLeftSide, Motion.StumbleRightSide, Motion.StumbleLeftCorner, Motion.StumbleRightCorner]),
            ("cart_crash", [Motion.StumbleDeath, Motion.HitMid, Motion.HitUpper, Motion.HitLower]), ("cart_speedup", [Motion.SpeedUpEndless]),
            ("cart_fall", [Motion.MineFalling]));
        Show(to, to.MineBoundJumpAnimations,
            ("minejump_run", [Motion.Run]));
        Show(to, to.SharkRunAnimations,
            ("ski_run", [Motion.Run]), ("ski_jump", [Motion.Jump]), ("ski_hang", [Motion.Hangtime]), ("ski_landing", [Motion.Land]),
            ("ski_roll", [Motion.Roll]), ("ski_left", [Motion.DodgeLeft]), ("ski_right", [Motion.DodgeRight]),
            ("ski_stumble", [Motion.StumbleMix, Motion.StumbleLeftCorner, Motion.StumbleRightCorner]),
            ("WaterSkiing_death_egg", [Motion.StumbleDeath, Motion.HitMid, Motion.HitUpper, Motion.HitLower]), ("ski_start", [Motion.SharkStart]),
            ("ski_exit", [Motion.SharkExit, Motion.SharkEnd]));
        Show(to, to.WaterBoardAnimations,
            ("board_run", [Motion.Run]));
        Show(to, to.FallingRunAnimations,
            ("fall_fall", [Motion.Falling]), ("fall_land", [Motion.FallingLanding]), ("fall_run", [Motion.Run]), ("fall_stumble", [Motion.Stumble]));
    }

    /// <summary>The runner in a helmet. What is not named looks as usual.</summary>
    public static HelmetRendering.AnimationList OfHelmet(ClipPlayer runner, ClipPlayer helmet) => new()
    {
        defaultHelmetAnimation = helmet.DefaultClip, getOnHelmAnimations = Pairs(runner, helmet, "helmet_on"),
        grindAnimations = Pairs(runner, helmet, "board_run"), grindLandAnimations = Pairs(runner, helmet, "board_run_land"),
    };

    public static HelmetRendering.AnimationList OfRaft(ClipPlayer runner, ClipPlayer raft) => new()
    {
        defaultHelmetAnimation = raft.DefaultClip, getOnHelmAnimations = Pairs(runner, raft, "raft_on"),
        runAnimations = Pairs(runner, raft, "raft_run"), landAnimations = Pairs(runner, raft, "raft_run_land"),
        jumpAnimations = Pairs(runner, raft, "raft_jump"), hangtimeAnimations = Pairs(runner, raft, "raft_hang"),
        rollAnimations = Pairs(runner, raft, "raft_roll"), dodgeLeftAnimations = Pairs(runner, raft, "raft_left"),
        dodgeRightAnimations = Pairs(runner, raft, "raft_right"),
        grindAnimations = Pairs(runner, raft, "raft_run"), grindLandAnimations = Pairs(runner, raft, "raft_run_land"),
    };

    static List<AnimationPair> Pairs(ClipPlayer runner, ClipPlayer companion, string name) =>
        [new() { characterAnimationClip = runner.GetClip(name)!, helmetAnimationClip = companion.GetClip(name) }];

    public static List<Clip> ClipsOf(Model model, params ReadOnlySpan<string> names)
    {
        var clips = new List<Clip>(names.Length);
        foreach (string name in names)
            if (model.Clip(name) is { } clip) clips.Add(clip);
            else Log.Error($"{model.Name} has no clip \"{name}\".");
        return clips;
    }

    static void Show(ChangeCharModel to, RunClips way, params ReadOnlySpan<(string Clip, Motion[] Moves)> shown)
    {
        foreach (var (name, moves) in shown)
            if (to.characterAnimation.GetClip(name) is { } clip) way.Show(clip, moves);
            else Log.Error($"The runner has no clip \"{name}\".");
        way.FillFrom(to.defaultAnimations);
    }
}
