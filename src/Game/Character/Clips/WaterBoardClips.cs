namespace LarderLane;

/// <summary>Riding a water board.</summary>
public sealed class WaterBoardClips() : RunClips(Motion.Run);
