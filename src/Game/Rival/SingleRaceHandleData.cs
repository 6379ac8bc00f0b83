namespace LarderLane;

public sealed class SingleRaceHandleData
{
    /// <summary>Commands to the rival runner.</summary>
    public enum Type
    {
        SwipeUp, SwipeDown, SwipeLeft, SwipeRight, StartSprint, EndSprint, StartSpeedup, EndSpeedup, StartSpeeddown,
        EndSpeeddown, OnHalo, Over, Doubleleft, Doubleright, LeftDown, LeftUp, RightDown, RightUp, DoubleleftDown,
        DoublerightDown, DoublerightUp, DoubleleftUp,
    }
}
