namespace LarderLane;

/// <summary>Where the tutorial's hand points.</summary>
public enum TutorialArrowDir
{
    None, Dir_left, Dir_right, Dir_up, Dir_down,
}
