namespace LarderLane;

/// <summary>How an active power-up is asked to end.</summary>
public enum StopFlag
{
    DONT_STOP, STOP, STOP_NO_ENDING,
}
