namespace LarderLane;

/// <summary>How the runner falls through a tunnel.</summary>
public enum CharacterPose   // [Later] the falls
{
    normal, stumble, falling,
}
