namespace LarderLane;

public sealed class CharacterTraitSkill
{
    /// <summary>The power-up that the skill belongs to.</summary>
    public AttributeType attributeType;

    /// <summary>In seconds.</summary>
    public float attributeValue;
    public TraitType traitType;

    /// <summary>As a fraction.</summary>
    public float traitValue;
}
