namespace LarderLane;

/// <summary>The characters who act in the cut-scenes on the roofs.</summary>
public sealed partial class TimeLineCharacter : Component
{
    static readonly Scoped<TimeLineCharacter?> _instance = new();
    public static TimeLineCharacter? instance => _instance.Value;

    public SceneObject? quilloObj, bexelObj, tamsyObj;

    protected override void Awake() => _instance.Value = this;
}
