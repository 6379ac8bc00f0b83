namespace LarderLane;

/// <summary>What a character and a skin have in common: how it is unlocked, and what it can do.</summary>
public abstract class RosterEntry
{
    /// <summary>The first holds, unless it belongs to a campaign that is not running.</summary>
    public List<UnlockCondition> TheUnlockCondition = [];
    public List<AllLevelOfSkill> AllSkillLevelList = [];
    public List<CharacterAbilities> CharacterAbilities = [];
    public PriceType unlockType;
    public int priceNum;
    public List<LanguageLocalize> nickName = [];

    /// <summary>The first entry is the shard that unlocks it.</summary>
    public List<CharacterSymbol> neededCharacterSymbolList = [];

    /// <summary>Entry i holds the price of level i + 1 and the skill at that level.</summary>
    public List<CharacterTraitSkillUpgradeInfo> characterTraitSkillUpgradeInfos = [];
}
