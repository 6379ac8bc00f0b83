namespace LarderLane;

/// <summary>Moments at which a screen ends a lesson's hint.</summary>
public enum TutorialStepType
{
    None, CloseLevelInfo = 13,
}
