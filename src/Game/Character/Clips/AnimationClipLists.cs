/*
 * Names the motions that make up a character's ordinary clips and passes them to RunClips, whose
 * indexer then yields the clip list for each motion. OfRunning is spread into that list and is
 * also public, so the motions exchanged by rides are a part of the full set. The properties are
 * shorthands that look their list up at each read.
 */
namespace LarderLane;

/// <summary>A character's ordinary clips.</summary>
public sealed class AnimationClipLists() : RunClips(
[
    .. OfRunning, Motion.BackRun, Motion.SuperRun, Motion.FallWater, Motion.DeathFire, Motion.Intro, Motion.GetCardBag, Motion.GetFoodBasket,
    Motion.SpeedDownEndless, Motion.UFOAttack,
    Motion.CurvedRun, Motion.CurvedJump, Motion.CurvedFly, Motion.CurvedLand, Motion.CurvedHangTime, Motion.CurvedFlyToHang,
    Motion.CurvedRoll, Motion.CurvedSprint,
    Motion.CurvedRollToRun,
])
{
    /// <summary>What rides exchange, and running puts back.</summary>
    public static readonly Motion[] OfRunning = [.. Steps, .. Stumbles, .. Hits, Motion.StumbleMix, Motion.SpeedUpEndless];

    public List<Clip> backRun => this[Motion.BackRun];
    public List<Clip> superRun => this[Motion.SuperRun];
    public List<Clip> fallWater => this[Motion.FallWater];
    /// <summary>
    /// This motion reaches the constructor through OfRunning, so taking it out there also takes it
    /// out of the full set.
    /// </summary>
    public List<Clip> stumbleMix => this[Motion.StumbleMix];
    public List<Clip> Intro => this[Motion.Intro];
    public List<Clip> GetCardBag => this[Motion.GetCardBag];
    public List<Clip> GetFoodBasket => this[Motion.GetFoodBasket];
    /// <summary>
    /// Belongs to OfRunning, while SpeedDownEndless is named in the constructor's own list.
    /// </summary>
    public List<Clip> speedUpEndless => this[Motion.SpeedUpEndless];
    public List<Clip> speedDownEndless => this[Motion.SpeedDownEndless];
    public List<Clip> deathFire => this[Motion.DeathFire];
    public List<Clip> attackUfo => this[Motion.UFOAttack];
    /// <summary>
    /// The curved motions are likewise named beside OfRunning and not in its own additions.
    /// </summary>
    public List<Clip> curvedRun => this[Motion.CurvedRun];
    public List<Clip> curvedJump => this[Motion.CurvedJump];
    public List<Clip> curvedFly => this[Motion.CurvedFly];
    public List<Clip> curvedLanding => this[Motion.CurvedLand];
    public List<Clip> curvedHangtime => this[Motion.CurvedHangTime];
    public List<Clip> curvedFlyToHang => this[Motion.CurvedFlyToHang];
    public List<Clip> curvedRoll => this[Motion.CurvedRoll];
    public List<Clip> curvedSprint => this[Motion.CurvedSprint];
    public List<Clip> curvedRollToRun => this[Motion.CurvedRollToRun];
}
