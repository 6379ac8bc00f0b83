namespace LarderLane;

/// <summary>Recognised gestures.</summary>
public enum SwipeDir
{
    Up, Down, Left, Right, None, Doubleleft, Doubleright, LeftDown, LeftUp, RightDown, RightUp, DoubleleftDown,
    DoublerightDown, DoublerightUp, DoubleleftUp,
}
