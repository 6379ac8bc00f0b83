namespace LarderLane.Engine;

/// <summary>
/// Where a <see cref="StateAnimator"/> is: the state, the length of its clip in seconds, and how much of it has played (1 is the end).
/// </summary>
public readonly record struct AnimatorPlace(string Name, float Length, float NormalizedTime);
