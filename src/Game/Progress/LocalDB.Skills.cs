namespace LarderLane;

// Levels that every character and every skin has for itself.
public static partial class LocalDB
{
    const int HighestPropLevel = 10;

    static readonly AttributeType[] skills = [AttributeType.FlyPack, AttributeType.CoinMagnet, AttributeType.DoubleCoins, AttributeType.DoubleMulti];

    static readonly Stored<int> propLevel = new("CPL");

    public static void UpdateCharacterPropLevel(CharacterType character, int skin, PropType prop, int level) =>
        propLevel[character, skin, prop].Value = Math.Clamp(level, 0, HighestPropLevel);

    /// <summary>The stored level; where there is none yet, the lowest that the character has, which is stored then.</summary>
    public static int GetCharacterPropLevel(CharacterType character, int skin, PropType prop)
    {
        int level = propLevel[character, skin, prop];
        if (level > 0 || FindAttribute(character, skin, prop) is not { } attribute || level >= attribute.min) return level;
        UpdateCharacterPropLevel(character, skin, prop, attribute.min);
        return attribute.min;
    }

    static CharacterAttribute? FindAttribute(CharacterType character, int skin, PropType prop)
    {
        var type = XGlobal.ConvertPropTypeToAttributeType(prop);
        if (type == AttributeType.None) return null;
        var attributes = skin <= 0 ? Characters.characterData.GetValueOrDefault(character)?.attributes
            : CharacterThemes.GetThemeForCharacter(character, skin)?.attributes;
        return attributes == null ? null : Array.Find(attributes, attribute => attribute.type == type);
    }

    /// <summary>In seconds; 0 when the power-up has no such level.</summary>
    public static float GetCharacterPropDuration(CharacterType character, int skin, PropType prop)
    {
        int level = GetCharacterPropLevel(character, skin, prop);
        return Upgrades.upgrades.TryGetValue(prop, out var row) && level < row.durations.Count ? row.durations[level] : 0;
    }

    public static Price? GetUpgradePriceData(int skin, CharacterType character, PropType prop)
    {
        int level = GetCharacterPropLevel(character, skin, prop);
        if (FindAttribute(character, skin, prop) is not { } attribute || level < attribute.min || level >= attribute.max) return null;
        var price = Upgrades.upgrades.GetValueOrDefault(prop)?.getPrice(level);
        if (price == null) GlobalInit.LogError(prop + " Upgrade data is NULL");
        return price;
    }

    // ---- skills

    static readonly Stored<int> skillLevel = new("SkillLevelNum");

    /// <summary>How far a skill has been trained; nobody begins below what his look brings with it.</summary>
    public static Stored<int> SkillLevel(CharacterType character, int skin, AttributeType skill)
    {
        var level = skillLevel[character, skin, skill];
        int first = PlayerInfo.Instance.GetAllLevelOfThisSkill(character, skin, skill)?.StartLevel ?? 0;
        if (level < first) level.Value = first;
        return level;
    }

    public static bool IsHasAnySkillToUpgrade()
    {
        for (var character = CharacterType.Quillo; character < CharacterType.None; character++)
        {
            if (GetCharacterUnlockedState(character) && HasSkillToUpgrade(character, 0)) return true;
            foreach (int skin in PlayerInfo.Instance.AllUnLockCharacters.GetValueOrDefault(character) ?? [])
                if (HasSkillToUpgrade(character, skin)) return true;
        }
        return false;
    }

    static bool HasSkillToUpgrade(CharacterType character, int skin)
    {
        for (int skill = 0; skill < skills.Length; skill++)
        {
            if (PlayerInfo.Instance.GetAllLevelOfThisSkill(character, skin, skills[skill]) is not { } steps) continue;
            var level = SkillLevel(character, skin, skills[skill]);
            if (level >= steps.skillLevels.Count) continue;
            var next = steps.skillLevels[level];
            if (next.way == TheWayOfUpLevel.Gem && PlayerInfo.Instance.amountOfKeys >= next.ThisLevelCost) return true;
            if (next.way == TheWayOfUpLevel.Coin && PlayerInfo.Instance.amountOfCoins >= next.ThisLevelCost) return true;
        }
        return false;
    }
}
