namespace LarderLane;

/// <summary>Where an exception was caught; the name travels in the report.</summary>
public enum ExceptionID
{
    UnHandled, StartNewRun, Intro1, Intro2, Intro3, ExceptionGoGameOver,
}
