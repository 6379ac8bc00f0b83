namespace LarderLane.Engine;

/// <summary>A state of a <see cref="StateAnimator"/>: a clip under a name, or nothing but a name.</summary>
public sealed class AnimatorState(string name, Clip? clip = null)
{
    public string Name { get; } = name;
    public Clip? Clip { get; } = clip;

    /// <summary>The state that follows when the clip has ended.</summary>
    public string? Next { get; init; }

    public float Length => Clip?.Length ?? 0;
}
