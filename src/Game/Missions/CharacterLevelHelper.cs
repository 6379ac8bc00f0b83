namespace LarderLane;

/// <summary>The player's level in the bar at the top; experience flies to the picture beside it.</summary>
public sealed class CharacterLevelHelper : Component
{
    static readonly Scoped<int> _lastLevel = new();

    /// <summary>The level that any bar has shown last.</summary>
    public static int lastLevel { get => _lastLevel.Value; set => _lastLevel.Value = value; }

    public Text? levelTxt, coinAmount, GemAmout;
    public Image? characterImg;
    public Gauge? levelGauge;
    public SceneObject? shopCoinBtn, shopGemBtn;

    /// <summary>Refreshes the bar; from any place but (1, 1, 1) experience flies to it first.</summary>
    public void UpdateState(Vector3 source, bool showNewFood, int newFoodGems)
    {
        ShowShopButtons();
        if (levelTxt == null) return;
        if (source == Vector3.One) UpdateStateCompelet(false);
        else if (showNewFood)
        {
            PlayGetEXpUnlockNewFood();
            Fly(source, null);
        }
        else Fly(source, PlayGetEXpEffect);                     // [Later] on the city map it waits for the building's effect
    }

    void Fly(Vector3 source, Action? arrived) => CoinsAnimation.Play(fly_type.Exp, source, Target, 8, 0.03f, null, true, arrived);

    Vector3 Target => characterImg?.Transform.Position ?? Transform.Position;

    public void UpdateStateCompelet(bool unused)
    {
        if (levelTxt == null) return;
        int level = XGlobal.instance.GetPlayerCurLevel();
        if (level > lastLevel && lastLevel >= 1)
        {
            XAudioPlayer.Instance.playSound(nameof(XGlobal.GameSound.sfx_ui_cook_levelup));
            XGlobal.newPlayerLevel = true;                      // [Later] the label leaps on the city map
        }
        lastLevel = level;
        levelTxt.SetNumber(level, "x");
        levelGauge?.Show(XGlobal.instance.GetPlayerCurLevelUpPercent(level));
        if (characterImg != null && GlobalData.Instance.GetCharacterData((CharacterType)PlayerInfo.Instance.currentCharacter)?.avatarSprite is { } face) characterImg.Sprite = face;
    }

    public void PlayGetEXpUnlockNewFood()
    {
        if (UIEffectsManage.Instance?.GetCoin_Get(fly_type.Exp) is not { } sparks) return;
        sparks.Object.Position = Target;
        sparks.Play();
    }

    public void PlayGetEXpEffect()
    {
        PlayGetEXpUnlockNewFood();
        UpdateStateCompelet(false);
    }

    public void DinnerGetNewFoodUpdateState() => PlayGetEXpEffect();

    void ShowShopButtons()
    {
        var screens = UIScreenController.Instance;
        bool shown = screens?.TopScreenName is not (nameof(UITypeName.GameoverUI) or nameof(UITypeName.IngameUI))
            && screens?.GetCurrentPopupName() != nameof(UITypeName.OpenCard) && LocalDB.GetTutorialStep() > 17;
        shopCoinBtn?.SetActive(shown);
        shopGemBtn?.SetActive(shown);
    }
}
