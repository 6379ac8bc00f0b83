namespace LarderLane;

/// <summary>How the runner falls through a tunnel.</summary>
public enum CharacterPose
{
    normal, stumble, falling,
}
