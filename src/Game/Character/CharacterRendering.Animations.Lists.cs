/*
 * Gives lists of clip names in Animations a property each. A property returns a reference to the
 * array slot that the indexer finds for its Motion and stores nothing itself. Reading therefore
 * gives the list in place now, and assigning exchanges it for the indexer, Take and the random
 * picks as well.
 */
namespace LarderLane;

partial class CharacterRendering
{
    /// <summary>The lists by name.</summary>
    partial class Animations
    {
        /// <summary>
        /// Assigning swaps this slot only. Calling Add changes the list object itself, and with it
        /// every other place that holds the same list.
        /// </summary>
        public ref List<string> RUN => ref this[Motion.Run];
        public ref List<string> BACKRUN => ref this[Motion.BackRun];
        public ref List<string> SUPERRUN => ref this[Motion.SuperRun];
        /// <summary>
        /// Starts with "startWallRun", but StartWallRunLeft answers a fixed "run_side_L_UP".
        /// Exchanging the wall lists changes what readers of the lists get, not what those
        /// properties answer.
        /// </summary>
        public ref List<string> START_WALLRUN_LEFT => ref this[Motion.StartWallRunLeft];
        public ref List<string> WALLRUN_LEFT => ref this[Motion.WallRunLeft];
        public ref List<string> END_WALLRUN_LEFT => ref this[Motion.EndWallRunLeft];
        public ref List<string> START_WALLRUN_RIGHT => ref this[Motion.StartWallRunRight];
        public ref List<string> WALLRUN_RIGHT => ref this[Motion.WallRunRight];
        public ref List<string> END_WALLRUN_RIGHT => ref this[Motion.EndWallRunRight];
        public ref List<string> LAND => ref this[Motion.Land];
        public ref List<string> JUMP => ref this[Motion.Jump];
        public ref List<string> HANGTIME => ref this[Motion.Hangtime];
        public ref List<string> ROLL => ref this[Motion.Roll];
        public ref List<string> DODGE_LEFT => ref this[Motion.DodgeLeft];
        public ref List<string> DODGE_RIGHT => ref this[Motion.DodgeRight];
        public ref List<string> TURBO_HEADSTART => ref this[Motion.TurboHeadstart];
        public ref List<string> HIT_MID => ref this[Motion.HitMid];
        public ref List<string> HIT_UPPER => ref this[Motion.HitUpper];
        public ref List<string> HIT_LOWER => ref this[Motion.HitLower];
        public ref List<string> HIT_MOVING => ref this[Motion.HitMoving];
        public ref List<string> FALLWATER => ref this[Motion.FallWater];
        /// <summary>
        /// Starts with the same name as STUMBLE and STUMBLE_Death but has a slot of its own, so
        /// ChangeCharModel.Ride can set it back alone.
        /// </summary>
        public ref List<string> STUMBLE_MIX => ref this[Motion.StumbleMix];
        public ref List<string> STUMBLE_LEFT_SIDE => ref this[Motion.StumbleLeftSide];
        public ref List<string> STUMBLE_RIGHT_SIDE => ref this[Motion.StumbleRightSide];
        public ref List<string> STUMBLE_LEFT_CORNER => ref this[Motion.StumbleLeftCorner];
        public ref List<string> STUMBLE_RIGHT_CORNER => ref this[Motion.StumbleRightCorner];
        /// <summary>
        /// This and the next two are lists in spite of their mixed case. Picked names come from
        /// GetCardBagAni and GetFoodBasketAni; JetpackLanding has no such property.
        /// </summary>
        public ref List<string> JetpackLanding => ref this[Motion.JetpackLanding];
        public ref List<string> GetCardBag => ref this[Motion.GetCardBag];
        public ref List<string> GetFoodBasket => ref this[Motion.GetFoodBasket];
        /// <summary>
        /// Like GET_ON, this starts with "run", the clip of SUPERRUN, and not with the "Run1" of
        /// RUN.
        /// </summary>
        public ref List<string> GRIND => ref this[Motion.Grind];
        public ref List<string> GET_ON => ref this[Motion.GetOn];
        public ref List<string> STUMBLE => ref this[Motion.Stumble];
        public ref List<string> STUMBLE_Death => ref this[Motion.StumbleDeath];
        /// <summary>
        /// From here down to FLYDOWN the moves have no usual clips. They start out with one common
        /// list that holds an empty name, so give them a new list instead of adding to the old.
        /// </summary>
        public ref List<string> CURVEDRUN => ref this[Motion.CurvedRun];
        public ref List<string> CURVEDJUMP => ref this[Motion.CurvedJump];
        public ref List<string> CURVEDFLY => ref this[Motion.CurvedFly];
        public ref List<string> CURVEDLAND => ref this[Motion.CurvedLand];
        public ref List<string> CURVEDHANGTIME => ref this[Motion.CurvedHangTime];
        public ref List<string> CURVEDFLYTOHANG => ref this[Motion.CurvedFlyToHang];
        public ref List<string> CURVEDROLL => ref this[Motion.CurvedRoll];
        public ref List<string> CURVEDSPRINT => ref this[Motion.CurvedSprint];
        public ref List<string> CURVEDROLLTORUN => ref this[Motion.CurvedRollToRun];
        public ref List<string> SPEEDUPENDLESS => ref this[Motion.SpeedUpEndless];
        public ref List<string> SPEEDDOWNENDLESS => ref this[Motion.SpeedDownEndless];
        public ref List<string> FALLING => ref this[Motion.Falling];
        public ref List<string> FALLINGLANDING => ref this[Motion.FallingLanding];
        public ref List<string> MINEFALLING => ref this[Motion.MineFalling];
        public ref List<string> SHARKSTART => ref this[Motion.SharkStart];
        public ref List<string> SHARKEND => ref this[Motion.SharkEnd];
        public ref List<string> SHARKEXIT => ref this[Motion.SharkExit];
        public ref List<string> UFOSTART => ref this[Motion.UFOStart];
        public ref List<string> UFOATTACK => ref this[Motion.UFOAttack];
        public ref List<string> DEATHFIRE => ref this[Motion.DeathFire];
        public ref List<string> FLYUP => ref this[Motion.FlyUp];
        public ref List<string> FLYDOWN => ref this[Motion.FlyDown];
    }
}
