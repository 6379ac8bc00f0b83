namespace LarderLane;

/// <summary>High jumps off springs and trampolines.</summary>
public sealed class PogostickClips() : RunClips(Motion.Run, Motion.Hangtime, Motion.DodgeLeft, Motion.DodgeRight);
