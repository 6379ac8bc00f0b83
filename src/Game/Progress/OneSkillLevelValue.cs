namespace LarderLane;

/// <summary>How long a power-up lasts at each skill level.</summary>
public sealed class OneSkillLevelValue
{
    public AttributeType attribute;
    public float[] value = [];
}
