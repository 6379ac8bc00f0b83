namespace LarderLane;

/// <summary>Characters, skins and helmets. Skin 0 is a character's own look, skin i its i-th extra one.</summary>
public sealed partial class PlayerInfo
{
    public static readonly Stored<int> TraitLevel = new("CharacterUpgradeNum");

    public event Action<CharacterType>? OnCharacterOutfitUnlocked;
    public event Action<Helmets.HelmType>? OnHelmUnlocked;

    int _currentCharacter;
    Dictionary<CharacterType, int> _lastSelectedThemes = [];
    Dictionary<CharacterType, List<int>> _characterThemesUnlocked = [], _characterThemesSeen = [];
    Dictionary<CharacterType, bool> _hasCharacterBeenSeen = [];
    Dictionary<Helmets.HelmType, bool> _helmetUnlockStatus = [], _hasHelmetBeenSeen = [];

    /// <summary>A <see cref="CharacterType"/>.</summary>
    public int currentCharacter { get => _currentCharacter; set => Change(ref _currentCharacter, value); }

    public int currentThemeIndex
    {
        get => GetIndexForLastSelectedTheme((CharacterType)_currentCharacter);
        set => SetLastSelectedTheme((CharacterType)_currentCharacter, value);
    }

    /// <summary>A gift of the look that is worn: however often he stumbles, he runs on.</summary>
    public bool IsNeverDizzy =>
        GlobalData.Instance.GetThemeData((CharacterType)currentCharacter, currentThemeIndex - 1)?.m_themeSkill == ThemeSkill.Nodizzy;

    public int GetIndexForLastSelectedTheme(CharacterType character) =>
        _lastSelectedThemes.TryGetValue(character, out int skin) && CharacterThemes.TryGetCustomThemesForChar(character) is { } skins && skin >= 0
            && skin <= skins.Count ? skin : 0;

    public void SetLastSelectedTheme(CharacterType character, int skin)
    {
        _lastSelectedThemes[character] = skin;
        MarkDirty();
    }

    // ---- what is owned

    public IReadOnlyDictionary<CharacterType, List<int>> AllUnLockCharacters => _characterThemesUnlocked;

    /// <summary>Whether a base character is owned; skins have marks of their own.</summary>
    public bool IsCollectionComplete(CharacterType character, int skin) =>
        character == CharacterType.Quillo || skin != 0 || LocalDB.GetCharacterUnlockedState(character);

    public bool IsThemeUnlockedForCharacter(CharacterType character, int skin) =>
        skin == 0 ? IsCollectionComplete(character, 0) : _characterThemesUnlocked.TryGetValue(character, out var skins) && skins.Contains(skin);

    public void UnlockTheme(CharacterType character, int skin)
    {
        if (!_characterThemesUnlocked.TryGetValue(character, out var skins)) _characterThemesUnlocked[character] = skins = [];
        if (skins.Contains(skin)) return;
        skins.Add(skin);
        MarkDirty();
        NoteGain();
        OnCharacterOutfitUnlocked?.Invoke(character);
    }

    public void LockCharacterAllTheme(CharacterType character) => _characterThemesUnlocked.Remove(character);

    /// <summary>Every skin counts, and seven looks for each owned character, six for the others.</summary>
    public int HasThemeUnlockedForCharactersNum()
    {
        if (_characterThemesUnlocked.Count == 0) return 0;
        int count = _characterThemesUnlocked.Values.Sum(static skins => skins.Count);
        foreach (var character in Characters.characterData.Keys)
            for (int skin = 0; skin < 7; skin++)
                if (IsCollectionComplete(character, skin)) count++;
        return count;
    }

    public bool isCharacterActive(CharacterType character) => true;
    public bool IsSymbolUseful(CharacterType character, int skin) => false;

    public void ThemeSeen(CharacterType character, int skin)
    {
        if (!_characterThemesSeen.TryGetValue(character, out var skins)) _characterThemesSeen[character] = skins = [];
        if (!skins.Contains(skin)) skins.Add(skin);
        MarkDirty();
    }

    public bool IsThemeSeenForCharacter(CharacterType character, int skin) =>
        skin != 0 && _characterThemesSeen.TryGetValue(character, out var skins) && skins.Contains(skin);

    // ---- what the catalogue says of a character or skin

    public static RosterEntry Row(CharacterType character, int skin) =>
        (skin == 0 ? GlobalData.Instance.GetCharacterData(character) : (RosterEntry?)GlobalData.Instance.GetThemeData(character, skin - 1))
        ?? throw new ArgumentException($"{character} has no skin {skin}.");

    /// <summary>The shard that unlocks it.</summary>
    public SymbolType GetSymbolByCTThemeIdx(CharacterType character, int skin) => Row(character, skin).neededCharacterSymbolList[0].symbolType;
    public int GetSymbolByCTThemeIdxPrice(CharacterType character, int skin) => Row(character, skin).neededCharacterSymbolList[0].needCount;
    /// <summary>He isn't here yet, but enough of his cards are.</summary>
    public bool HasCardsFor(CharacterType character, int skin) => !IsThemeUnlockedForCharacter(character, skin)
        && GetCharacterCurTraitSkillLevelInfo(character, skin, 0).upgradeNeedSymbol is var need && LocalDB.GetSymbolCount(need.symbolType) >= need.needCount;

    public SymbolType GetSymbolByThemeIdx(CelebrationReward reward) => GetSymbolByCTThemeIdx(reward.characterType, reward.characterThemeIndex);

    public AttributeType GetCharacterAttributeTypeByCTThemeIdx(CharacterType character, int skin) =>
        Row(character, skin).characterTraitSkillUpgradeInfos[0].characterTraitSkill.attributeType;

    public CharacterTraitSkillUpgradeInfo GetCharacterCurTraitSkillLevelInfo(CharacterType character, int skin, int level)
    {
        var levels = Row(character, skin).characterTraitSkillUpgradeInfos;
        return levels[Math.Clamp(level, 0, levels.Count - 1)];
    }

    /// <summary>What the chosen character in the chosen skin is good at, as far as it has been trained.</summary>
    public CharacterTraitSkillUpgradeInfo GetCurrentTraitSkill() => GetTraitSkill((CharacterType)currentCharacter, currentThemeIndex);

    CharacterTraitSkillUpgradeInfo GetTraitSkill(CharacterType character, int skin) =>
        GetCharacterCurTraitSkillLevelInfo(character, skin, TraitLevel[character, skin] - 1);

    public CharacterAbilities? GetAbilities(CharacterType character, int skin, CharacterAbility ability) =>
        Row(character, skin).CharacterAbilities.Find(entry => entry.ability == ability);

    public AllLevelOfSkill? GetAllLevelOfThisSkill(CharacterType character, int skin, AttributeType attribute) =>
        Row(character, skin).AllSkillLevelList.Find(entry => entry.attributeType == attribute);

    public UnlockCondition? GetUnlockConditionInfo(CharacterType character, int skin)
    {
        var conditions = Row(character, skin).TheUnlockCondition;
        if (conditions.Count == 0) return null;
        int campaign = conditions[0].way switch
        {
            TheWayOfUnlockCharacter.Activity_deer => 0,
            TheWayOfUnlockCharacter.Activity_diver => 1,
            TheWayOfUnlockCharacter.Activity_vampire => 2,
            _ => -1,
        };
        bool isOpen = campaign < 0 || Campaigns.Collects == campaign;
        return isOpen || conditions.Count == 1 ? conditions[0] : conditions[1];
    }

    public void CollectSymbol(SymbolType symbol, int amount)
    {
        LocalDB.UpdateSymbolCount(symbol, amount);
        MarkDirty();
        OnSymbolCollected?.Invoke();
    }

    public int GetCollectedSymbols(SymbolType symbol) => LocalDB.GetSymbolCount(symbol);

    // ---- helmets

    public void UnlockHelmet(Helmets.HelmType helmet)
    {
        _helmetUnlockStatus[helmet] = true;
        OnHelmUnlocked?.Invoke(helmet);
        MarkDirty();
        NoteGain();
    }

    public void LockHelm(Helmets.HelmType helmet)
    {
        if (!_helmetUnlockStatus.ContainsKey(helmet)) return;
        _helmetUnlockStatus[helmet] = false;
        MarkDirty();
    }

    public bool IsHelmetUnlocked(Helmets.HelmType helmet) => _helmetUnlockStatus.GetValueOrDefault(helmet);

    public void MarkHelmetAsSeen(Helmets.HelmType helmet)
    {
        _hasHelmetBeenSeen[helmet] = true;
        MarkDirty();
    }

    public bool HasHelmetBeenSeen(Helmets.HelmType helmet) => _hasHelmetBeenSeen.GetValueOrDefault(helmet);
}
