/*
 * Adds further lists of clips to those of RunClips, one for each movement; they start empty, not
 * null, so code that picks from one must allow for zero clips.
 */
namespace LarderLane;

/// <summary>A character's ordinary clips.</summary>
public sealed class AnimationClipLists : RunClips
{
    public List<Clip> backRun = [], superRun = [], fallWater = [], stumbleMix = [], Intro = [], GetCardBag = [], GetFoodBasket = [], speedUpEndless = [],
        speedDownEndless = [], deathFire = [], attackUfo = [], curvedRun = [], curvedJump = [], curvedFly = [], curvedLanding = [], curvedHangtime = [],
        curvedFlyToHang = [], curvedRoll = [], curvedSprint = [], curvedRollToRun = [];
}
