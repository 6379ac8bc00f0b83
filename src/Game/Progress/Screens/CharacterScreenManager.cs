namespace LarderLane;

/// <summary>
/// The choice of characters. What the screens show may differ from who runs; it follows the latter until a screen says otherwise.
/// </summary>
public sealed class CharacterScreenManager
{
    static CharacterScreenManager? _instance;

    readonly PlayerInfo _playerInfo = PlayerInfo.Instance;
    List<KeyValuePair<CharacterType, Characters.Model>> _characterList = [];
    CharacterPurchaseInitiator _characterPurchaseInitiator;
    CharacterType _currentlyShownCharacter = CharacterType.None;
    int _currentlyShownThemeIndex = -1;
    Action? _onCharacterSelected;
    Action<CharacterType, int>? _onCharacterUnlocked;
    bool _purchaseInProgress;

    public static CharacterScreenManager Instance => _instance ??= new();
    public static bool isInitialized => _instance != null;

    // ---- who is shown

    public CharacterType CurrentShowCharacter
    {
        get => _currentlyShownCharacter != CharacterType.None ? _currentlyShownCharacter
            : _currentlyShownCharacter = (CharacterType)_playerInfo.currentCharacter;
        set => _currentlyShownCharacter = value;
    }

    public int CurrentShowThemeIdx
    {
        get => _currentlyShownThemeIndex >= 0 ? _currentlyShownThemeIndex : _currentlyShownThemeIndex = _playerInfo.currentThemeIndex;
        set => _currentlyShownThemeIndex = value;
    }

    public void Show(CharacterType character, int skin) => (CurrentShowCharacter, CurrentShowThemeIdx) = (character, skin);

    // ---- who runs

    public void SelectCharacter(CharacterType charType, int themeIndex)
    {
        UIModelController.Instance?.SelectCharacterForPlay(charType, themeIndex);
        _onCharacterSelected?.Invoke();
    }

    public CharacterType GetCurrenlySelectedCharacter() => (CharacterType)_playerInfo.currentCharacter;

    public int GetLastSelectedThemeForCharacterType(CharacterType character)
    {
        int skin = _playerInfo.GetIndexForLastSelectedTheme(character);
        return CharacterThemes.GetThemeForCharacter(character, skin) != null ? skin : 0;
    }

    public void InitCharacters() =>
        _characterList = [.. Characters.characterOrder.Where(who => _playerInfo.IsCollectionComplete(who, 0) || _playerInfo.isCharacterActive(who))
            .Select(static who => KeyValuePair.Create(who, Characters.characterData[who]))];

    public List<KeyValuePair<CharacterType, Characters.Model>> GetCharacterList() => _characterList;

    // ---- listeners; each kind has one at most

    public void AddOnCharacterUnlockedListener(Action<CharacterType, int>? listener) => _onCharacterUnlocked = listener ?? _onCharacterUnlocked;
    public void RemoveOnCharacterUnlockedListener() => _onCharacterUnlocked = null;
    public void AddOnShownCharacterSelectedListener(Action? listener) => _onCharacterSelected = listener ?? _onCharacterSelected;
    public void RemoveOnShownCharacterSelectedListener() => _onCharacterSelected = null;

    // ---- buying, one at a time

    public void PurchaseCharacter(CharacterPurchaseInitiator initiator, CharacterType character, int skin, CharacterScreen? screen)
    {
        if (_purchaseInProgress) return;
        _purchaseInProgress = true;
        _characterPurchaseInitiator = initiator;
        PurchaseHandler.Instance.PurchaseCharacter(character, skin, screen);
    }

    public void CharacterPurchaseSuccessful(CharacterType character, int skin)
    {
        if (!_purchaseInProgress) return;
        CharacterPurchaseFailure();
        OnCharacterUnlocked(character, skin);
        UIScreenController.Instance?.ShowUnlockAnimationForCharacter(character, skin);
    }

    public void CharacterPurchaseFailure() => (_purchaseInProgress, _characterPurchaseInitiator) = (false, CharacterPurchaseInitiator.none);

    public void OnCharacterUnlocked(CharacterType character, int version)
    {
        SelectCharacter(character, version);
        _onCharacterUnlocked?.Invoke(character, version);
    }
}
