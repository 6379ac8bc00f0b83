namespace LarderLane;

partial class CharacterRendering
{
    /// <summary>
    /// The names of a character's clips, a list for each movement. Who asks for a movement gets one of them by chance, so a special way of
    /// running only has to exchange lists.
    /// </summary>
    public sealed class Animations
    {
        public List<string>
            RUN = ["Run1"], BACKRUN = ["run_Rotation"], SUPERRUN = ["run"], START_WALLRUN_LEFT = ["startWallRun"], WALLRUN_LEFT = ["wallRun"],
            END_WALLRUN_LEFT = ["endWallRun"], START_WALLRUN_RIGHT = ["run_side_R_UP"], WALLRUN_RIGHT = ["run_side_R"], END_WALLRUN_RIGHT = ["run_side_R_DOWN"],
            LAND = ["landing"], JUMP = ["jump", "jump2", "jump_salto"], HANGTIME = ["hangtime"], ROLL = ["roll"], DODGE_LEFT = ["dodgeLeft"],
            DODGE_RIGHT = ["dodgeRight"], TURBO_HEADSTART = ["dodgeRight"], HIT_MID = ["hitMid"], HIT_UPPER = ["hitUpper"], HIT_LOWER = ["hitLower"],
            HIT_MOVING = ["hitMoving"], FALLWATER = ["intoWater"], STUMBLE_MIX = ["stumble"], STUMBLE_LEFT_SIDE = ["stumbleLeftSide"],
            STUMBLE_RIGHT_SIDE = ["stumbleRightSide"], STUMBLE_LEFT_CORNER = ["stumbleLeftCorner"], STUMBLE_RIGHT_CORNER = ["stumbleRightCorner"],
            Intro = ["Show_idle1"], JetpackLanding = ["Prop_Jetpack_Landing"], GetCardBag = [""], GetFoodBasket = [""], GRIND = ["run"], GET_ON = ["run"],
            STUMBLE = ["stumble"], STUMBLE_Death = ["stumble"], CURVEDRUN = [""], CURVEDJUMP = [""], CURVEDFLY = [""], CURVEDLAND = [""], CURVEDHANGTIME = [""],
            CURVEDFLYTOHANG = [""], CURVEDROLL = [""], CURVEDSPRINT = [""], CURVEDROLLTORUN = [""], SPEEDUPENDLESS = [""], SPEEDDOWNENDLESS = [""],
            FALLING = [""],
            FALLINGLANDING = [""], MINEFALLING = [""], SHARKSTART = [""], SHARKEND = [""], SHARKEXIT = [""], UFOSTART = [""], UFOATTACK = [""],
            DEATHFIRE = [""], FLYUP = [""], FLYDOWN = [""];

        /// <summary>What a helmet or raft plays when it has no clip of the runner's name.</summary>
        public string? DEFAULT_ANIMATION;

        public string Run => GetRandomAnimationName(RUN);
        public string BackRun => GetRandomAnimationName(BACKRUN);
        public string SuperRun => GetRandomAnimationName(SUPERRUN);
        public string Land => GetRandomAnimationName(LAND);
        public string Hangtime => GetRandomAnimationName(HANGTIME);
        public string Roll => GetRandomAnimationName(ROLL);
        public string DodgeLeft => GetRandomAnimationName(DODGE_LEFT);
        public string DodgeRight => GetRandomAnimationName(DODGE_RIGHT);
        public string HitMid => GetRandomAnimationName(HIT_MID);
        public string HitUpper => GetRandomAnimationName(HIT_UPPER);
        public string HitLower => GetRandomAnimationName(HIT_LOWER);
        public string HitMoving => GetRandomAnimationName(HIT_MOVING);
        public string FallWater => GetRandomAnimationName(FALLWATER);
        public string StumbleMix => GetRandomAnimationName(STUMBLE_MIX);
        public string StumbleLeftSide => GetRandomAnimationName(STUMBLE_LEFT_SIDE);
        public string StumbleRightSide => GetRandomAnimationName(STUMBLE_RIGHT_SIDE);
        public string StumbleLeftCorner => GetRandomAnimationName(STUMBLE_LEFT_CORNER);
        public string StumbleRightCorner => GetRandomAnimationName(STUMBLE_RIGHT_CORNER);
        public string GetCardBagAni => GetRandomAnimationName(GetCardBag);
        public string GetFoodBasketAni => GetRandomAnimationName(GetFoodBasket);
        public string Grind => GetRandomAnimationName(GRIND);
        public string GetOn => GetRandomAnimationName(GET_ON);
        public string Stumble => GetRandomAnimationName(STUMBLE);
        public string CurvedRun => GetRandomAnimationName(CURVEDRUN);
        public string CurvedJump => GetRandomAnimationName(CURVEDJUMP);
        public string CurvedFly => GetRandomAnimationName(CURVEDFLY);
        public string CurvedLand => GetRandomAnimationName(CURVEDLAND);
        public string CurvedHangTime => GetRandomAnimationName(CURVEDHANGTIME);
        public string CurvedFlyToHang => GetRandomAnimationName(CURVEDFLYTOHANG);
        public string CurvedRoll => GetRandomAnimationName(CURVEDROLL);
        public string CurvedSprint => GetRandomAnimationName(CURVEDSPRINT);
        public string CurvedRollToRun => GetRandomAnimationName(CURVEDROLLTORUN);
        public string SpeedUpEndless => GetRandomAnimationName(SPEEDUPENDLESS);
        public string SpeedDownEndless => GetRandomAnimationName(SPEEDDOWNENDLESS);
        public string Falling => GetRandomAnimationName(FALLING);
        public string FallingLanding => GetRandomAnimationName(FALLINGLANDING);
        public string MineFalling => GetRandomAnimationName(MINEFALLING);
        public string SharkStart => GetRandomAnimationName(SHARKSTART);
        public string SharkEnd => GetRandomAnimationName(SHARKEND);
        public string SharkExit => GetRandomAnimationName(SHARKEXIT);
        public string UFOStart => GetRandomAnimationName(UFOSTART);
        public string UFOAttack => GetRandomAnimationName(UFOATTACK);
        public string DeathFire => GetRandomAnimationName(DEATHFIRE);
        public string FlyUp => GetRandomAnimationName(FLYUP);
        public string FlyDown => GetRandomAnimationName(FLYDOWN);

        /// <summary>Never the same jump twice running.</summary>
        public string Jump => GetRandomAnimationNameOnlyJump(JUMP);

        // walls have one clip each
        public string StartWallRunLeft => "run_side_L_UP";
        public string WallRunLeft => "run_side_L";
        public string EndWallRunLeft => "run_side_L_DOWN";
        public string StartWallRunRight => "run_side_R_UP";
        public string WallRunRight => "run_side_R";
        public string EndWallRunRight => "run_side_R_DOWN";

        public static string GetRandomAnimationName(List<string> names) => ClipNames.AnyOf(names);

        public static string GetRandomAnimationNameOnlyJump(List<string> names)
        {
            if (names.Count == 0) return "";
            int index = Rng.Range(0, names.Count);
            while (names.Count >= 2 && index == OldJumpId) index = Rng.Range(0, names.Count);
            OldJumpId = index;
            return names[index];
        }

        /// <summary>A jump and the hang time that belongs to it.</summary>
        public static List<string> GetRandomHoverJumps(List<string> helmetJump, List<string> helmetHangtime)
        {
            if (helmetJump.Count != helmetHangtime.Count)
                GlobalInit.LogWarning($"helmetJump.Length ({helmetJump.Count}) != ({helmetHangtime.Count}) helmetHangtime.Length");
            int index = Rng.Range(0, Math.Min(helmetJump.Count, helmetHangtime.Count));
            return [helmetJump[index], helmetHangtime[index]];
        }
    }
}
