namespace LarderLane;

/// <summary>A step of the guided path, and what is there from now on.</summary>
public sealed record Lesson(TutorialStep Step, params Opens[] Brings)
{
    /// <summary>The tab where it takes place: the bar below leads there, and keeps the player.</summary>
    public Hand? Tab { get; init; }

    /// <summary>The buttons at which the hand points, each in its own screen.</summary>
    public Hand[] Hands { get; init; } = [];

    /// <summary>The step to which each deed leads.</summary>
    public Dictionary<Deed, TutorialStep> Ends { get; } = [];
}
