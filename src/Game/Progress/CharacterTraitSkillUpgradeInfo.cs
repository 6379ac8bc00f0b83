namespace LarderLane;

/// <summary>The price of one trait level, and the skill that the character has from then on.</summary>
public sealed class CharacterTraitSkillUpgradeInfo
{
    public CharacterSymbol upgradeNeedSymbol = new();
    public int upgradeCoin;
    public CharacterTraitSkill characterTraitSkill = new();
}
