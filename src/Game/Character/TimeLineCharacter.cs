namespace LarderLane;

/// <summary>The characters who act in the cut-scenes on the roofs.</summary>
public sealed partial class TimeLineCharacter : Component, ISole<TimeLineCharacter>
{
    public static TimeLineCharacter? instance => ISole<TimeLineCharacter>.Instance;

    public SceneObject? quilloObj, bexelObj, tamsyObj;
}
