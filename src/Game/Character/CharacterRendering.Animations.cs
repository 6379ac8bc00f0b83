/*
 * Stores the clip names of a character as one list for each Motion and answers a name for a move.
 * The constructor fills in the usual names; Take and the indexer then exchange whole lists. The
 * string properties look into the list at the moment of the call and draw through ClipNames.AnyOf,
 * except for Jump, which avoids a repeat, and the wall runs, whose names are fixed.
 */
namespace LarderLane;

partial class CharacterRendering
{
    /// <summary>
    /// The names of a character's clips, a list for each move. Who asks for a move gets one of them by chance, so a special way of
    /// running only has to exchange lists.
    /// </summary>
    public sealed partial class Animations
    {
        /// <summary>
        /// Common to all instances. The constructor copies each array into a new list, so changes
        /// to one character's lists don't reach this table.
        /// </summary>
        static readonly (Motion, string[])[] usual =
        [
            (Motion.Run, ["Run1"]), (Motion.BackRun, ["run_Rotation"]), (Motion.SuperRun, ["run"]), (Motion.StartWallRunLeft, ["startWallRun"]),
            (Motion.WallRunLeft, ["wallRun"]), (Motion.EndWallRunLeft, ["endWallRun"]), (Motion.StartWallRunRight, ["run_side_R_UP"]),
            (Motion.WallRunRight, ["run_side_R"]), (Motion.EndWallRunRight, ["run_side_R_DOWN"]), (Motion.Land, ["landing"]),
            (Motion.Jump, ["jump", "jump2", "jump_salto"]), (Motion.Hangtime, ["hangtime"]), (Motion.Roll, ["roll"]),
            (Motion.DodgeLeft, ["dodgeLeft"]),
            (Motion.DodgeRight, ["dodgeRight"]), (Motion.TurboHeadstart, ["dodgeRight"]), (Motion.HitMid, ["hitMid"]),
            (Motion.HitUpper, ["hitUpper"]),
            (Motion.HitLower, ["hitLower"]), (Motion.HitMoving, ["hitMoving"]), (Motion.FallWater, ["intoWater"]), (Motion.StumbleMix, ["stumble"]),
            (Motion.StumbleLeftSide, ["stumbleLeftSide"]), (Motion.StumbleRightSide, ["stumbleRightSide"]),
            (Motion.StumbleLeftCorner, ["stumbleLeftCorner"]), (Motion.StumbleRightCorner, ["stumbleRightCorner"]), (Motion.Intro, ["Show_idle1"]),
            (Motion.JetpackLanding, ["Prop_Jetpack_Landing"]), (Motion.Grind, ["run"]), (Motion.GetOn, ["run"]), (Motion.Stumble, ["stumble"]),
            (Motion.StumbleDeath, ["stumble"]),
        ];

        /// <summary>
        /// A Motion's number is its index here, which works only while the values run from 0
        /// without gaps.
        /// </summary>
        readonly List<string>[] lists = new List<string>[Enum.GetValues<Motion>().Length];

        public Animations()
        {
            // Fill puts one and the same list into all slots, and the loop below then gives the
            // usual moves their own. A move left out, such as CurvedRun, so has an empty name
            // instead of null.
            Array.Fill(lists, [""]);
            foreach (var (move, names) in usual) this[move] = [.. names];
        }

        /// <summary>
        /// Being a reference, this can be assigned to, and a caller who keeps it by ref sees later
        /// exchanges too.
        /// </summary>
        public ref List<string> this[Motion move] => ref lists[(int)move];

        /// <summary>From now on the runner looks like this: in all that the clips show, or in these moves only.</summary>
        public void Take(RunClips clips, params ReadOnlySpan<Motion> moves)
        {
            // Moves that aren't named keep their lists. When a flight ends, ChangeCharModel passes
            // only Motion.JetpackLanding, so one list changes and the rest of the jetpack clips
            // stay.
            foreach (var move in moves.IsEmpty ? clips.Moves : moves) this[move] = clips.Names(move);
        }

        /// <summary>What a helmet or raft plays when it has no clip of the runner's name.</summary>
        public string? DEFAULT_ANIMATION;

        /// <summary>
        /// Each read draws again, here and in the properties below that use AnyOf. Two reads may
        /// differ, so keep the result if the same name is needed twice.
        /// </summary>
        public string Run => AnyOf(Motion.Run);
        public string BackRun => AnyOf(Motion.BackRun);
        public string SuperRun => AnyOf(Motion.SuperRun);
        public string Land => AnyOf(Motion.Land);
        public string Hangtime => AnyOf(Motion.Hangtime);
        public string Roll => AnyOf(Motion.Roll);
        public string DodgeLeft => AnyOf(Motion.DodgeLeft);
        public string DodgeRight => AnyOf(Motion.DodgeRight);
        public string HitMid => AnyOf(Motion.HitMid);
        public string HitUpper => AnyOf(Motion.HitUpper);
        public string HitLower => AnyOf(Motion.HitLower);
        public string HitMoving => AnyOf(Motion.HitMoving);
        public string FallWater => AnyOf(Motion.FallWater);
        public string StumbleMix => AnyOf(Motion.StumbleMix);
        public string StumbleLeftSide => AnyOf(Motion.StumbleLeftSide);
        public string StumbleRightSide => AnyOf(Motion.StumbleRightSide);
        public string StumbleLeftCorner => AnyOf(Motion.StumbleLeftCorner);
        public string StumbleRightCorner => AnyOf(Motion.StumbleRightCorner);
        public string GetCardBagAni => AnyOf(Motion.GetCardBag);
        public string GetFoodBasketAni => AnyOf(Motion.GetFoodBasket);
        public string Grind => AnyOf(Motion.Grind);
        public string GetOn => AnyOf(Motion.GetOn);
        public string Stumble => AnyOf(Motion.Stumble);
        public string CurvedRun => AnyOf(Motion.CurvedRun);
        public string CurvedJump => AnyOf(Motion.CurvedJump);
        public string CurvedFly => AnyOf(Motion.CurvedFly);
        public string CurvedLand => AnyOf(Motion.CurvedLand);
        public string CurvedHangTime => AnyOf(Motion.CurvedHangTime);
        public string CurvedFlyToHang => AnyOf(Motion.CurvedFlyToHang);
        public string CurvedRoll => AnyOf(Motion.CurvedRoll);
        public string CurvedSprint => AnyOf(Motion.CurvedSprint);
        public string CurvedRollToRun => AnyOf(Motion.CurvedRollToRun);
        public string SpeedUpEndless => AnyOf(Motion.SpeedUpEndless);
        public string SpeedDownEndless => AnyOf(Motion.SpeedDownEndless);
        public string Falling => AnyOf(Motion.Falling);
        public string FallingLanding => AnyOf(Motion.FallingLanding);
        public string MineFalling => AnyOf(Motion.MineFalling);
        public string SharkStart => AnyOf(Motion.SharkStart);
        public string SharkEnd => AnyOf(Motion.SharkEnd);
        public string SharkExit => AnyOf(Motion.SharkExit);
        public string UFOStart => AnyOf(Motion.UFOStart);
        public string UFOAttack => AnyOf(Motion.UFOAttack);
        public string DeathFire => AnyOf(Motion.DeathFire);
        public string FlyUp => AnyOf(Motion.FlyUp);
        public string FlyDown => AnyOf(Motion.FlyDown);

        /// <summary>Never the same jump twice running.</summary>
        public string Jump => GetRandomAnimationNameOnlyJump(this[Motion.Jump]);

        // walls have one clip each
        public string StartWallRunLeft => "run_side_L_UP";
        public string WallRunLeft => "run_side_L";
        public string EndWallRunLeft => "run_side_L_DOWN";
        public string StartWallRunRight => "run_side_R_UP";
        public string WallRunRight => "run_side_R";
        public string EndWallRunRight => "run_side_R_DOWN";

        string AnyOf(Motion move) => GetRandomAnimationName(this[move]);

        public static string GetRandomAnimationName(List<string> names) => ClipNames.AnyOf(names);

        /// <summary>
        /// OldJumpId is shared by all characters and holds an index, not a name. After an exchange
        /// of lists it is the same position that is avoided, not the same clip.
        /// </summary>
        public static string GetRandomAnimationNameOnlyJump(List<string> names)
        {
            // An empty list leaves OldJumpId as it was.
            if (names.Count == 0) return "";
            // Counts on Range leaving out its upper bound. With three names and OldJumpId 1, the
            // loop draws until it gets 0 or 2. A single name skips the loop, which could otherwise
            // never end.
            int index = Rng.Looks.Range(0, names.Count);
            while (names.Count >= 2 && index == OldJumpId) index = Rng.Looks.Range(0, names.Count);
            OldJumpId = index;
            return names[index];
        }

        /// <summary>A jump and the hang time that belongs to it.</summary>
        public static List<string> GetRandomHoverJumps(List<string> helmetJump, List<string> helmetHangtime)
        {
            // The lists are paired by position, so different lengths leave some entries without a
            // partner. That brings a warning, and the draw goes on.
            if (helmetJump.Count != helmetHangtime.Count)
                GlobalInit.LogWarning($"helmetJump.Length ({helmetJump.Count}) != ({helmetHangtime.Count}) helmetHangtime.Length");
            // With three jumps and two hang times only 0 or 1 can come up, and the third jump is
            // never used. If either list is empty there is no pair to take, and the indexing below
            // throws.
            int index = Rng.Looks.Range(0, Math.Min(helmetJump.Count, helmetHangtime.Count));
            // The jump comes first and the hang time second. OldJumpId plays no part here, so the
            // same pair may come twice running.
            return [helmetJump[index], helmetHangtime[index]];
        }
    }
}
