/*
 * Keeps the lists of power-ups, bags, shards, characters and skins, and finds a row by searching
 * its list for the type. The sprite getters build on the row getters, so a type without a row
 * gives null. propList is filled from an enum, while the other lists start empty and must be
 * loaded before anything indexes them directly. Skin 0 is a character's own look, and extra skin n
 * lies at position n - 1.
 */
namespace LarderLane;

/// <summary>Power-ups, card bags, shards, characters and skins.</summary>
public sealed partial class GlobalData
{
    /// <summary>
    /// One row for each value from helmet to countType, both included. The range goes by the enum's
    /// numbers, so a value moved outside it loses its row.
    /// </summary>
    public List<Prop> propList = [.. Enum.GetValues<PropType>().Where(static type => type is >= PropType.helmet and <= PropType.countType)
        .Select(static type => new Prop { type = type, name = type.ToString() })];
    public List<CardBag> cardBagList = [];
    public List<Symbol> symbolList = [];
    public List<CharacterData> characterDataList = [];
    public List<CharacterThemeData> characterThemeDataList = [];
    public List<OneSkillLevelValue> oneSkillLevelValues = [];
    public List<AttributeUpgradeInfo> attributeUpgradeInfos = [];
    public List<NewUpgradeCharPrice> newUpgradeCharPrices = [];

    /// <summary>
    /// Seconds are looked for only in this many rows at the head of oneSkillLevelValues, so the
    /// order of that table matters.
    /// </summary>
    const int AttributesWithSkills = 4;
    const float SuperShoeSeconds = 15;

    public Prop? GetPropData(PropType type) => propList.Find(row => row.type == type);
    public Sprite? GetPropSprite(PropType type) => GetPropData(type)?.sprite;
    public Sprite? GetPropTexture_card(PropType type) => GetPropSprite(type);

    public CardBag? GetCardBag(CardBagType type) => cardBagList.Find(row => row.type == type);
    public Sprite? GetCardBagTexture(CardBagType type) => GetCardBag(type)?.texture;

    /// <summary>The look of a bag that lies on the track.</summary>
    public Material KabaoMatInGame = new(Shading.Plain, "Card Bag");

    public void SetGameInCardBagMat(CardBagType type)
    {
        // The material is shared, so its users change together. A bag without a picture leaves the
        // last texture on it.
        if (GetCardBagTexture(type) is { } picture) KabaoMatInGame.Texture = picture.Texture;
    }

    // ---- shards

    public Symbol? GetCharacterSymbolData(SymbolType type) => symbolList.Find(row => row.type == type);
    public Sprite? GetCharacterSymbolHeadIconSprite(SymbolType type) => GetCharacterSymbolData(type)?.headIcon;
    public Sprite? GetCharacterSymbolCardTexture(SymbolType type) => GetCharacterSymbolData(type)?.cardTexture;
    /// <summary>
    /// Of several rows with one type the last counts here, while GetCharacterSymbolData takes the
    /// first.
    /// </summary>
    public SymbolQuality GetSymbolQualityByType(SymbolType type) => symbolList.FindLast(row => row.type == type)?.Qualitytype ?? SymbolQuality.None;

    public List<Symbol> GetCanGetSymbolList()
    {
        int level = PlayerLevel;
        // The limit is inclusive: a shard with GetLevel 5 is in the list from level 5 on.
        return symbolList.FindAll(row => row.GetLevel <= level);
    }

    // ---- characters and skins

    public CharacterData? GetCharacterData(CharacterType type) => characterDataList.Find(row => row.type == type);
    public Sprite? GetCharacterHeadicon(CharacterType type) => GetCharacterData(type)?.hightScoreHeadIcon;
    public Sprite? GetCharacterAvatarSprite(CharacterType type) => GetCharacterData(type)?.avatarSprite;
    public Sprite? GetCharacterLeveHelperHeadicon(CharacterType type) => GetCharacterData(type)?.useheadIcon;
    /// <summary>
    /// The remainder folds the random number into a position in the list. At least one character
    /// must be loaded, as a remainder by zero throws.
    /// </summary>
    public Sprite? GetCharacterHeadiconByRandom() => characterDataList[Rng.Range(0, 100) % characterDataList.Count].hightScoreHeadIcon;

    public CharacterThemeData? GetCharacterInThemeData(CharacterType type) => characterThemeDataList.Find(row => row.characterType == type);
    /// <summary>
    /// No row for the character gives -1, which callers can tell from 0, a row without skins.
    /// </summary>
    public int GetCharacterThemeDataCount(CharacterType type) => GetCharacterInThemeData(type)?.themeDataList.Count ?? -1;

    /// <summary>An extra skin by its place in the list: that of skin 1 is 0.</summary>
    public ThemeData? GetThemeData(CharacterType type, int index) =>
        index < 0 ? null : characterThemeDataList.Find(row => row.characterType == type && row.themeDataList.Count > index)?.themeDataList[index];

    /// <summary>Where nothing is sold for money, skins that cost money cost gems.</summary>
    public void SetMoneyCharacterToGemInChina()
    {
        const int price = 200;
        foreach (var skin in characterThemeDataList.SelectMany(static row => row.themeDataList))
        {
            // The price stands both on the skin and in its conditions, so both are changed. A
            // second call finds no money prices left and changes nothing.
            if (skin.unlockType == PriceType.money) (skin.unlockType, skin.priceNum) = (PriceType.gems, price);
            foreach (var condition in skin.TheUnlockCondition)
                if (condition.way == TheWayOfUnlockCharacter.Money) (condition.way, condition.num) = (TheWayOfUnlockCharacter.Diamond, price);
        }
    }

    /// <summary>What a character is called in a skin, in the player's language; none when that is missing.</summary>
    public string? GetNickName(CharacterType type, int skin)
    {
        // Skin 2, for example, is read at position 1 of the extra skins. A skin that isn't there
        // gives a null row, and then no name.
        RosterEntry? row = skin == 0 ? GetCharacterData(type) : GetThemeData(type, skin - 1);
        string language = LocalDB.GetLocalLanguage();
        return row?.nickName.FindLast(name => LanguageManager.NameOf(name.mlanguage) == language)?.nickName;
    }

    // ---- skills

    public AttributeUpgradeInfo? GetAttaributePriceInfoByType(AttributeType type) => attributeUpgradeInfos.Find(row => row.attributeType == type);
    /// <summary>
    /// The index is a position in the list and isn't checked; one out of range throws.
    /// </summary>
    public PriceInfo[] GetNewUpgradePriceInfo(int index) => newUpgradeCharPrices[index].priceinfos;

    /// <summary>The seconds of a power-up at the skill level that a character has reached in this skin.</summary>
    public float GetAttaributrAddtionInfo(CharacterType character, int skin, PropType prop)
    {
        var attribute = XGlobal.ConvertPropTypeToAttributeType(prop);
        // This power-up lasts a fixed time, whatever the character's skill, so it leaves before
        // the table is searched.
        if (attribute == AttributeType.SuperShoe) return SuperShoeSeconds;
        for (int i = 0; i < Math.Min(AttributesWithSkills, oneSkillLevelValues.Count); i++)
        {
            if (oneSkillLevelValues[i].attribute != attribute) continue;
            float[] values = oneSkillLevelValues[i].value;
            // A level outside the table takes the nearest end: with 6 values, level 9 reads
            // position 5. Each row needs at least one value, since Clamp throws when its upper
            // bound is -1.
            return values[Math.Clamp(LocalDB.SkillLevel(character, skin, attribute), 0, values.Length - 1)];
        }
        // Reached when none of the searched rows has the attribute.
        return 0;
    }
}
