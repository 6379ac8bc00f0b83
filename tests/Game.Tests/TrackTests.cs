/*
 * Examines the track pieces as data and then in play. Pieces finds them, Layouts sets one
 * arrangement after another, and Lay turns pieces into a Road that the Planner can search for ways
 * through. CourseOf and Likeness use the same Road to compare pieces with each other. The later
 * tests start real runs, with the test itself or a bot at the controls, and check what
 * TrackController has laid.
 */
using LarderLane.Bots;

namespace LarderLane.Tests;

public class TrackTests
{
    /// <summary>
    /// Only these two speeds are tried, so they stand for all others.
    /// </summary>
    static readonly float[] speeds = [110, 220];

    /// <summary>Who has this much time must still find a way: no lane leads into a trap.</summary>
    const float SecondsToSee = 0.5f;

    /// <summary>Pieces that share more of their obstacles than this are one and the same to the player.</summary>
    const float MostAlike = 0.7f;

    static IEnumerable<TrackPiece> Pieces(TrackPieceType? type = null)
    {
        // The method is no iterator, so this happens at the call, while the query below is
        // evaluated only as the caller walks through it. Without a type each piece passes.
        TrackController.Instance.CompleteCities();
        return TrackController.Instance.trackDict.Values.SelectMany(static track => track.subScenes.Values)
            .SelectMany(static scene => scene.trackPieces.Values).SelectMany(static list => list)
            .Where(piece => type == null || piece.trackPieceType == type);
    }

    /// <summary>All ways in which a piece can be laid, one after the other.</summary>
    static IEnumerable<string> Layouts(TrackPiece piece)
    {
        // Each yield leaves the piece standing in that layout, so the caller must examine it
        // before asking for the next one. A piece without a LaneOrder has one layout.
        var order = piece.Object.GetInChildren<LaneOrder>();
        for (int i = 0; i < (order?.Layouts ?? 1); i++)
        {
            if (order != null) order.Always = i;
            Randomizer.Decide(piece.Object);
            yield return $"{piece.Name}, layout {i}";
        }
        // Reached only by a caller who goes through to the end. One who stops early, as First
        // does, leaves Always at the layout he got.
        if (order != null) order.Always = -1;
    }

    /// <summary>The pieces one after the other, as they would be laid.</summary>
    static Road Lay(params IEnumerable<TrackPiece> pieces)
    {
        var road = new Road();
        float z = 0;
        foreach (var piece in pieces)
        {
            // The position comes before Read and the sum of sizes after it: pieces of 300 and 200
            // begin at 0 and 300, and a third would begin at 500. Sorting waits until all are
            // read.
            piece.Object.Position = new(0, 0, z);
            road.Read(piece);
            piece.Hide();
            z += piece.zSize;
        }
        road.Sort();
        return road;
    }

    /// <summary>
    /// Here x counts from lane 0, so lane 2 stands at twice the lane width. CourseOf divides by the
    /// same width to get the lane back.
    /// </summary>
    static Planner.Runner Start(int lane, float z = 0) => new(z, lane * Road.LaneWidth, lane, 0, 0, 0, true);

    [Fact]
    public void Every_piece_has_a_way_through_from_each_lane_at_any_speed_and_its_coins_lie_on_free_ground()
    {
        using var game = GameWorld.InMenu();
        var faults = new List<string>();
        foreach (var piece in Pieces())
            foreach (string name in Layouts(piece))
            {
                var road = Lay(piece);
                var planner = new Planner(road);
                // Starts are tried every 20 units. One inside the piece counts only if the runner
                // could go on without steering for more than half a second, which is 55 units at
                // 110 and 110 units at 220; nearer to an obstacle nobody could react. The start at
                // 0 counts in any case. A null from Next means that no way leads to the end of the
                // piece.
                foreach (float speed in speeds)
                    for (int lane = 0; lane < 3; lane++)
                        for (float z = 0; z < piece.zSize; z += 20)
                            if (planner.Unguided(Start(lane, z), speed, piece.zSize, false) is var free && (z == 0 || free > speed * SecondsToSee)
                                && planner.Next(Start(lane, z), speed, piece.zSize) == null)
                            {
                                faults.Add($"{name}: no way from {z:f0} in lane {lane} at {speed}");
                                // Leaves only the loop over z, so one fault is noted for each lane
                                // and speed, and the other lanes are still tried.
                                break;
                            }
                // Lay put this single piece at 0, so its size is also its end, and the last 20
                // units must stay empty.
                foreach (var thing in road.Things)
                    if (thing.Bounds.Max.Z > piece.zSize - 20)
                        faults.Add($"{name}: {thing.Name} at {thing.Bounds.Min.Z:f0} leaves no room before the next piece");
                foreach (var line in piece.Object.GetAllInChildren<CoinLine>().Where(static line => line.Object.IsActiveInHierarchy && !line.IsBoundJumpline))
                    for (float way = 0; way < line.length; way += line.coinSpacing)
                    {
                        // The coin's place is taken relative to the piece, as the things of the
                        // road are, and raised by 4. A line of length 30 with a spacing of 15 is
                        // tested at 0 and 15, not at 30.
                        var coin = line.Transform.Position - piece.Transform.Position + line.Transform.Forward * way + new Vector3(0, 4, 0);
                        // A coin may lie within the box of a slope as long as it is above the
                        // surface there, hence TopAt. Find returns the default when nothing
                        // matches, and the pattern on Box tells that from a real hit.
                        if (road.Things.Find(thing => thing.Bounds.Contains(coin) && thing.TopAt(coin.Z) > coin.Y) is { Box: not null } thing)
                            faults.Add($"{name}: a coin lies in {thing.Name} at {coin.Z:f0}");
                    }
            }
        // All faults are collected first, so a failure lists every piece to mend and not just the
        // first.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void No_two_pieces_are_alike()
    {
        using var game = GameWorld.InMenu();
        // The inner query is lazy, so CourseOf runs between two yields, while its layout is set.
        // ToArray takes it to the end, which also sets Always back.
        var courses = Pieces(TrackPieceType.Normal)
            .Select(static piece => (City: piece.Object.Parent!.Name, piece.Name, Layouts: Layouts(piece).Select(_ => CourseOf(piece)).ToArray())).ToList();
        var copies = new List<string>();
        // Skipping i + 1 compares each pair once and no piece with itself. The first layout of one
        // piece is held against all layouts of the other, and a share of exactly MostAlike already
        // counts as a copy.
        for (int i = 0; i < courses.Count; i++)
            foreach (var other in courses.Skip(i + 1))
                if (other.Layouts.Max(layout => Likeness(courses[i].Layouts[0], layout)) is >= MostAlike and var alike)
                    copies.Add($"{courses[i].City}: {courses[i].Name} and {other.City}: {other.Name} share {alike:p0} of their obstacles");
        Assert.True(copies.Count == 0, string.Join('\n', copies));
    }

    /// <summary>What stands in the way, lane by lane.</summary>
    static (string Name, int Lane, float Z)[] CourseOf(TrackPiece piece) =>
        [.. Lay(piece).Things.Select(static thing => (thing.Name, (int)MathF.Round(thing.Bounds.Center.X / Road.LaneWidth), thing.Bounds.Min.Z))];

    /// <summary>The share of things that stand in the same place, give or take a step.</summary>
    static float Likeness((string Name, int Lane, float Z)[] course, (string Name, int Lane, float Z)[] other)
    {
        const float step = 12;
        int same = course.Count(thing => Array.Exists(other, twin => (twin.Name, twin.Lane) == (thing.Name, thing.Lane) && MathF.Abs(twin.Z - thing.Z) < step));
        // Dividing by the longer course keeps a short one from being called a copy of a long one
        // that contains it: 4 matches out of 4 and 10 things give 0.4. Two empty courses give 0 /
        // 0, which is not a number and fails the comparison with MostAlike.
        return same / (float)Math.Max(course.Length, other.Length);
    }

    [Fact]
    public void Normal_pieces_are_varied_and_dangerous()
    {
        using var game = GameWorld.InMenu();
        var pieces = Pieces(TrackPieceType.Normal).ToList();
        var faults = new List<string>();
        foreach (var piece in pieces)
        {
            // First fetches layout 0 and stops there, so Lay reads exactly that one.
            _ = Layouts(piece).First();                                     // as it is written
            var road = Lay(piece);
            int kinds = road.Things.Select(static thing => thing.Name).Where(static name => name != "Slope").Distinct().Count();
            if (kinds < 3) faults.Add($"{piece.Name}: {kinds} kinds of obstacles");
            if (!road.Things.Exists(static thing => thing.IsRamp)) faults.Add($"{piece.Name}: no way up");
        }
        foreach (var scene in pieces.GroupBy(static piece => (City: piece.Object.Parent!.Name, piece.subscene)))
        {
            // At least a third must move: of 16 pieces 5 are too few, as 15 < 16, and 6 are
            // enough.
            int moving = scene.Count(static piece => piece.Object.GetInChildren<MovingO>() != null);
            if (moving * 3 < scene.Count()) faults.Add($"{scene.Key}: something moves in {moving} of {scene.Count()} pieces");
            if (scene.Count() < 16) faults.Add($"{scene.Key}: fewer than 16 pieces");
            // Only pieces allowed from the very start and without an upper limit are summed up,
            // since they alone are there at any distance.
            if (scene.Where(static piece => piece.zMinimum == 0 && !piece.zMaximumActive).Sum(static piece => piece.zSize) < 4000)
                faults.Add($"{scene.Key}: a run can come to a place where all pieces are in use");
        }

        // who never steers does not get far
        int starts = 0, survived = 0;
        // The fixed seed draws the same roads and starts each time, so the result changes only
        // with the pieces or the planner.
        var chance = new Random(1);
        for (int i = 0; i < 200; i++)
        {
            // ToArray draws the three pieces before the first is laid. The same one may come
            // twice; Lay then moves it and reads it again.
            var planner = new Planner(Lay(Enumerable.Range(0, 3).Select(_ => pieces[chance.Next(pieces.Count)]).ToArray()));
            for (int lane = 0; lane < 3; lane++, starts++)
                if (planner.Unguided(Start(lane, chance.Next(480)), 130, 1200, true) >= 400) survived++;
        }
        // 200 roads with 3 lanes make 600 starts: 60 survivors still pass, 61 do not.
        if (survived * 10 > starts) faults.Add($"{survived} of {starts} who never steer run on for 400 units");
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Runs_begin_on_free_road_and_what_is_cleared_takes_its_coins_along()
    {
        using var game = GameWorld.InMenu();
        // Without these two lines the run would begin on the tutorial track, as the test of the
        // first run shows.
        PlayerInfo.Instance.tutorialCompleted = true;
        TutorialStep.Free.Begin();
        int carried = 0;
        for (int run = 0; run < 5; run++)
        {
            Game.Instance.StartGame();
            game.Until(static () => Game.Instance.IsInRunningMode && TrackController.Instance.activeTrackPieces.Count > 1);
            game.Run(1);
            var road = new Road();
            foreach (var piece in TrackController.Instance.activeTrackPieces) road.Read(piece);
            Assert.NotEmpty(road.Things);
            Assert.DoesNotContain(road.Things, static thing => thing.Bounds.Min.Z < 250);

            // Counted before the clearing and summed over five runs, because a single run may have
            // no raised coins. Without the check for more than 0 at the end, the zero below could
            // be true of an empty road.
            carried += CarriedCoins();
            foreach (var piece in TrackController.Instance.activeTrackPieces) piece.DeactivateObstacles(5000, false);
            Assert.Equal(0, CarriedCoins());
            // The run has to end and the menu to return before StartGame is called again.
            Game.Instance.WillDie();
            game.Until(static () => Game.Instance.IsInTopMenu.Value);
        }
        Assert.True(carried > 0);

        // those over a trampoline stay, as it does
        static int CarriedCoins() => TrackController.Instance.activeTrackPieces.SelectMany(static piece => piece.Object.GetAllInChildren<Coin>())
            .Count(static coin => coin.Object.Parent!.Get<CoinLine>() is not { IsBoundJumpline: true } && coin.Transform.Position.Y > 5);
    }

    [Fact]
    public void The_bot_runs_without_a_fault_and_nothing_is_made_meanwhile()
    {
        using var trial = new Trial(7) { HasPowerUps = true };
        trial.Run(300);
        Assert.True(trial.Faults.Count == 0, string.Join('\n', trial.Faults));
        Assert.Equal(0, trial.PickupsMade);
    }

    [Fact]
    public void The_same_seed_is_the_same_run_whatever_is_heard_meanwhile()
    {
        // The two trials follow each other: the first is disposed when its Run returns. Any
        // influence of the sound on the course of the run would show in the distance, the coins or
        // the pieces.
        Assert.Equal(Run(true), Run(false));

        static string Run(bool sound)
        {
            using var trial = new Trial(7);
            LocalDB.soundOn = sound;
            trial.Run(60);
            // Still a lazy query; the Join below reads it before the trial is disposed.
            var road = TrackController.Instance.activeTrackPieces.Select(static piece => piece.Name);
            return $"{Character.Instance.z}, {GameStats.Instance.coins} coins, {string.Join(", ", road)}";
        }
    }

    [Fact]
    public void The_first_run_teaches_each_movement_and_ends_the_lesson()
    {
        using var game = GameWorld.InMenu();
        var run = Game.Instance;
        run.StartGame();
        game.Until(static () => Game.Instance.IsInRunningMode && !Game.Instance.running.intro);
        Assert.True(TrackController.Instance.IsRunningOnTutorialTrack);
        foreach (var gesture in (SwipeDir[])[SwipeDir.Left, SwipeDir.Right, SwipeDir.Up, SwipeDir.Down])
        {
            game.Until(static () => Game.InTutorialPause);
            float z = run.character.z;
            // A wrong gesture comes first: down where up is wanted, up for the other three. The
            // game must stay paused and the runner at the same z for half a second.
            run.characterState!.HandleSwipe(gesture == SwipeDir.Up ? SwipeDir.Down : SwipeDir.Up, false);
            game.Run(0.5f);
            Assert.Equal((true, z), (Game.InTutorialPause, run.character.z));       // only the right one counts
            run.characterState.HandleSwipe(gesture, false);
            game.Until(static () => !Game.InTutorialPause);
        }
        Assert.Equal(110, run.currentSpeed);
        var bot = new Bot();
        // The condition does work of its own: each time Until asks, the bot plays one move, until
        // the tutorial track lies behind.
        game.Until(() =>
        {
            bot.Play();
            return !TrackController.Instance.IsRunningOnTutorialTrack;
        });
        Assert.Equal((true, true, 1), (PlayerInfo.Instance.tutorialCompleted, XGlobal.AllowBonusTrack, LocalDB.GetCardBagCount(CardBagType.CardBag1, true)));
    }

    /// <summary>There nobody could take the head start that he is offered.</summary>
    [Fact]
    public void No_run_begins_on_a_ride()
    {
        using var ground = new Playground(3);
        foreach (string city in Atlas.Scenes)
            for (int i = 0; i < 12; i++)
            {
                ground.StartRun(city);
                ground.World.Run(0.1f);
                // firstRide counts from the start of its piece, so the position is added: a piece
                // at 400 with a ride after 150 gives 550 and fails.
                Assert.DoesNotContain(TrackController.Instance.activeTrackPieces, static piece => piece.Transform.Position.Z + piece.firstRide < 600);
            }
        Assert.Empty(ground.Faults);
    }
}
