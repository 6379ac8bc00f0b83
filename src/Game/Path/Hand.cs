namespace LarderLane;

/// <summary>
/// A button at which the hand points, the side from which its arrow does, and the key of a few words about it. They stand where the lessons
/// of the run have theirs, unless something there has to stay in sight.
/// </summary>
public sealed record Hand(string Button, TutorialArrowDir Side = TutorialArrowDir.Dir_up, string? Says = null, float WordsAt = 322);
