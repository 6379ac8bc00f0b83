namespace LarderLane;

/// <summary>What happens to the runner at a place on his way into the falls.</summary>
public enum CharacterPose
{
    normal, stumble, falling,
}
