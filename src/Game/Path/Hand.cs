namespace LarderLane;

/// <summary>A button at which the hand points, and the side from which its arrow does.</summary>
public sealed record Hand(string Button, TutorialArrowDir Side = TutorialArrowDir.Dir_up);
