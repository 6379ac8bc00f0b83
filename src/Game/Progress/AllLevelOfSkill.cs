namespace LarderLane;

/// <summary>The steps of one skill; entry k leads from level k to the next.</summary>
public sealed class AllLevelOfSkill
{
    public AttributeType attributeType;
    public int StartLevel;
    public List<SkillLevel> skillLevels = [];
}
