namespace LarderLane;

/// <summary>The long jump of the mine cart.</summary>
public sealed class MineBoundJumpClips() : RunClips(Motion.Run, Motion.Hangtime, Motion.DodgeLeft, Motion.DodgeRight);
