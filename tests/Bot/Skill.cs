namespace LarderLane.Bots;

/// <summary>How well somebody plays: times in seconds, mistakes as shares of his decisions.</summary>
public sealed record Skill(string Name)
{
    /// <summary>From seeing a thing to knowing what to do about it, and how much that varies; each further thing takes its own moment.</summary>
    public float Reaction { get; init; }
    public float Unsteadiness { get; init; }
    public float PerThing { get; init; }

    /// <summary>How far ahead he looks.</summary>
    public float Ahead { get; init; }

    /// <summary>How much later than meant his finger moves, and how long it rests after a gesture.</summary>
    public float Clumsiness { get; init; }
    public float Pause { get; init; }

    public float Wrong { get; init; }
    public float Late { get; init; }

    public static readonly Skill[] All =
    [
        new("beginner") { Reaction = 0.4f, Unsteadiness = 0.07f, PerThing = 0.09f, Ahead = 1.5f, Clumsiness = 0.07f, Pause = 0.28f, Wrong = 0.035f, Late = 0.03f },
        new("regular") { Reaction = 0.32f, Unsteadiness = 0.05f, PerThing = 0.06f, Ahead = 1.9f, Clumsiness = 0.05f, Pause = 0.2f, Wrong = 0.015f, Late = 0.012f },
        new("expert") { Reaction = 0.25f, Unsteadiness = 0.035f, PerThing = 0.04f, Ahead = 2.3f, Clumsiness = 0.03f, Pause = 0.14f, Wrong = 0.004f, Late = 0.005f },
    ];

    /// <summary>Around zero, mostly within one.</summary>
    public static float Scatter(Random chance) => MathF.Sqrt(-2 * MathF.Log(1 - chance.NextSingle())) * MathF.Cos(MathF.Tau * chance.NextSingle());
}
