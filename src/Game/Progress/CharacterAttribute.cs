namespace LarderLane;

/// <summary>The levels that one attribute of a character or skin can take.</summary>
public sealed class CharacterAttribute
{
    public AttributeType type = AttributeType.None;
    public int min, max;
    public string description = "";
}
