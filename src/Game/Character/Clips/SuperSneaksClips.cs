namespace LarderLane;

/// <summary>Running in super shoes.</summary>
public sealed class SuperSneaksClips() : RunClips(Motion.Run);
