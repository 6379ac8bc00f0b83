namespace LarderLane;

/// <summary>The picture of a power-up or consumable.</summary>
public sealed class Prop
{
    public string name = "";
    public PropType type;
    public string icon = "";
    public Sprite? sprite => Icons.Get(icon);
}
