/*
 * Shows one character and skin on a card and handles the buttons that unlock, upgrade or choose
 * him. ShowCardCharacterInfo stores the pair and fills the card from it, including two cached
 * trait infos; the button handlers take price and cards from that cache, so a card must have been
 * shown before a button is pressed. CanPay only checks, while RaiseLevel books the level and takes
 * the coins. After an upgrade the card is drawn again, which loads the price and need of the
 * following level.
 */
namespace LarderLane;

/// <summary>
/// The card of a character or look: what he is good at, what he will be good at, and what the next level takes. Cards and coins unlock
/// him and make him better.
/// </summary>
public sealed class CharacterUpgradeCardInfo : Component
{
    static readonly Stored<int> _levels = PlayerInfo.TraitLevel;

    /// <summary>
    /// The first card to awake is kept: Awake assigns only while this is null.
    /// </summary>
    public static CharacterUpgradeCardInfo? instance { get; private set; }

    // ---- who he is
    public Text characterNameTitle = null!, curUpgradeLevel = null!, nextUpgradeLevel = null!, traitLevel = null!;
    public Image qualityBg_image = null!, sliderHeadIcon = null!, attributeIcon = null!, nextAttributeIcon = null!;
    public SceneObject curLevelLocked = null!, qualityLevelBg_image = null!, nextLevelBlock = null!;

    // ---- what he can do
    public Text curLevelTimeText = null!, nextUpgradeLevelAdd = null!;
    public LanguageLocal languageLocalCurrent = null!, languageLocalNext = null!, languageLocalNext_2 = null!;
    public SceneObject toNextArrowObj = null!, toUnLockTip = null!;

    // ---- what the next level takes
    public Gauge characterSymbolSlider = null!;
    /// <summary>
    /// The bar's own label, so a gauge without one leaves nothing to write the count on.
    /// </summary>
    public Text symbolSliderText => characterSymbolSlider.Label!;
    public Text priceCoinText = null!, priceCoinTextUnlock = null!;
    public SceneObject upgradeBtn = null!, getCardBtn = null!, selectBtn = null!, UnlockBtn = null!, LockedBtn = null!;

    /// <summary>Greets who has just been unlocked.</summary>
    public SceneObject Tip_2_Panel = null!;
    public LanguageLocal welcome = null!;
    public SceneObject tutorialMask = null!;

    /// <summary>
    /// Null until the first ShowCardCharacterInfo. Who, Skin, Level and IsOwned read it unchecked,
    /// so none of them may be used earlier.
    /// </summary>
    public CharacterSymbolData? curCharacterSymbolData;
    /// <summary>
    /// The first describes the level he has, the second the step to the next. At level 3 they come
    /// from indices 2 and 3; at level 0 both come from index 0.
    /// </summary>
    public CharacterTraitSkillUpgradeInfo characterTraitSkillUpgradeInfo = new(), upgradeSkillInfo = new();

    static PlayerInfo Player => PlayerInfo.Instance;
    CharacterType Who => curCharacterSymbolData!.characterType;
    int Skin => curCharacterSymbolData!.characterThemIndex;
    /// <summary>
    /// Asked afresh at each use, which lets OnClikUnLockCharacter compare before and after the
    /// purchase.
    /// </summary>
    bool IsOwned => Player.IsThemeUnlockedForCharacter(Who, Skin);
    Stored<int> Level => _levels[Who, Skin];

    protected override void Awake() => instance ??= this;
    /// <summary>
    /// A greeting left open when the card was last hidden must not come back with it.
    /// </summary>
    protected override void OnEnable() => Tip_2_Panel.Active = false;

    /// <summary>
    /// Draws the same pair again after something about him has changed; does nothing while no card
    /// has been shown.
    /// </summary>
    public void RefreshBySelectCharacter()
    {
        if (curCharacterSymbolData != null) ShowCardCharacterInfo(curCharacterSymbolData, false);
    }

    /// <summary>
    /// With isShowTipTwo set, the upgrade animation plays and the buttons change 0.2 seconds later
    /// instead of without delay.
    /// </summary>
    public void ShowCardCharacterInfo(CharacterSymbolData data, bool isShowTipTwo)
    {
        // Has to be stored first, because everything below reads the pair through Who and Skin.
        curCharacterSymbolData = data;
        if (isShowTipTwo) UIModelController.Instance?.MainCharacterNew?.CharacterScreenUpgradeAnimation();
        ShowLesson();
        bool isOwned = IsOwned;
        int level = Level;
        var steps = PlayerInfo.Row(Who, Skin).characterTraitSkillUpgradeInfos;
        // The list counts from 0, so the entry at the current level is the next step: with 5
        // steps, level 3 gives the fourth, and level 5 gives null, which means that nothing is
        // left to reach.
        var next = level < steps.Count ? steps[level] : null;
        characterTraitSkillUpgradeInfo = Player.GetCharacterCurTraitSkillLevelInfo(Who, Skin, Math.Max(level - 1, 0));
        upgradeSkillInfo = Player.GetCharacterCurTraitSkillLevelInfo(Who, Skin, level);

        SetCurrentCharacterNickName(Who, Skin);
        Unlocking.WriteTitle(welcome, Skin);
        sliderHeadIcon.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(data.symbolType);
        qualityBg_image.Sprite = Skins.Wells[CharacterCardItem.ToneOf(GlobalData.Instance.GetSymbolQualityByType(data.symbolType))];
        // Somebody still locked has level 0 but is shown with level 1, the one that unlocking
        // gives him.
        curUpgradeLevel.SetNumber(Math.Max(1, level));
        traitLevel.SetNumber(Math.Max(1, level));
        qualityLevelBg_image.Active = isOwned;
        curLevelLocked.Active = toUnLockTip.Active = !isOwned;
        nextUpgradeLevel.SetNumber(level + 1);
        ShowTraits(next != null && isOwned ? next.characterTraitSkill : null);

        var need = upgradeSkillInfo.upgradeNeedSymbol;
        int held = LocalDB.GetSymbolCount(need.symbolType);
        // Full at the highest level, and also when no cards are needed, which avoids a division by
        // zero. The cast keeps the fraction: 3 of 10 cards give 0.3, not 0.
        characterSymbolSlider.Show(next == null || need.needCount == 0 ? 1 : held / (float)need.needCount);
        symbolSliderText.Object.Active = next != null;
        symbolSliderText.Value = $"{held}/{need.needCount}";
        priceCoinText.SetNumber(upgradeSkillInfo.upgradeCoin);
        priceCoinTextUnlock.SetNumber(upgradeSkillInfo.upgradeCoin);

        // Worked out now and captured, so the delayed switch below uses the state of this call.
        bool isChosen = Player.currentCharacter == (int)Who && Player.currentThemeIndex == Skin, isEnough = held >= need.needCount;
        DelayInvoke.delayDo(() =>
        {
            // Several buttons can be on together: an owned character who isn't chosen and has
            // enough cards shows both selectBtn and upgradeBtn. When cards are missing, getCardBtn
            // appears whether he is owned or not.
            selectBtn.Active = isOwned && !isChosen;
            upgradeBtn.Active = isOwned && next != null && isEnough;
            getCardBtn.Active = next != null && !isEnough;
            UnlockBtn.Active = !isOwned && isEnough;
            // In spite of its name this marks the character who is chosen for the run, not one who
            // is still locked.
            LockedBtn.Active = isChosen;
        }, isShowTipTwo ? 0.2f : 0, true);
    }

    void ShowLesson()
    {
        // The mask is on only while the guided path has a target inside this card.
        tutorialMask.Active = GuidedPath.TargetIn(Object) != null;
        if (tutorialMask.Active) DelayInvoke.delayDo(() => GuidedPath.PointIn(Object), 0.4f, true);
    }

    /// <summary>What he can do now, and at the next level if that is known.</summary>
    void ShowTraits(CharacterTraitSkill? next)
    {
        var now = characterTraitSkillUpgradeInfo.characterTraitSkill;
        // Both icons keep their former picture when no sprite is found for the attribute.
        if (GlobalData.Instance.GetPropSprite(XGlobal.ConvertAttributeTypeToPropType(now.attributeType)) is { } icon)
            attributeIcon.Sprite = nextAttributeIcon.Sprite = icon;
        // The kind of trait is read from the current level and used for the next one as well, so
        // only the value differs between the texts. It relies on a character keeping one kind of
        // trait through his levels.
        string key = GetLanguageKeyByTraitType(now.traitType);
        languageLocalCurrent.ReplaceText(key, Measures.Percent(now.traitValue));
        languageLocalNext_2.ReplaceText(key, Measures.Percent(now.traitValue));
        ShowSeconds(curLevelTimeText, now);
        toNextArrowObj.Active = nextLevelBlock.Active = next != null;
        // The texts of the next level keep their old content here, as their block has just been
        // hidden.
        if (next == null) return;
        languageLocalNext.ReplaceText(key, Measures.Percent(next.traitValue));
        ShowSeconds(nextUpgradeLevelAdd, next);
    }

    /// <summary>Super shoes last as long for everybody.</summary>
    static void ShowSeconds(Text label, CharacterTraitSkill skill)
    {
        // A trait without a duration, meaning 0 or less, hides its label.
        label.Object.Active = skill.attributeValue > 0;
        label.Value = Measures.Seconds(skill.attributeValue);
    }

    /// <summary>
    /// The key contains the name of the enum member, so renaming a member changes the key that is
    /// looked up.
    /// </summary>
    public static string GetLanguageKeyByTraitType(TraitType trait) => "Trait_" + trait;

    /// <summary>
    /// Without a nickname for the pair the title stays as it was.
    /// </summary>
    public void SetCurrentCharacterNickName(CharacterType character, int themIndex) =>
        characterNameTitle.Value = GlobalData.Instance.GetNickName(character, themIndex) ?? characterNameTitle.Value;

    // ---- the buttons

    public void OnClikUnLockCharacter()
    {
        if (IsOwned || !CanPay()) return;
        // Drawing the card overwrites both fields, so they are copied before the purchase gets a
        // chance to cause that.
        var (data, coins) = (curCharacterSymbolData!, upgradeSkillInfo.upgradeCoin);
        CharacterScreenManager.Instance.PurchaseCharacter(CharacterPurchaseInitiator.characterScreen, Who, Skin, CharacterScreen.instance);
        // PurchaseCharacter's outcome is read from the ownership: still not owned means that it
        // failed, and neither level nor coins are touched.
        if (!IsOwned) return;
        RaiseLevel(coins);
        CharacterScreen.instance?.OnClickCharacterCard(data, true);
    }

    /// <summary>Spends cards and coins for the next level.</summary>
    public void OnClickUpgradeBtn()
    {
        var steps = PlayerInfo.Row(Who, Skin).characterTraitSkillUpgradeInfos;
        // The level is checked before the price, so at the highest level no coins are asked for.
        if (!IsOwned || Level >= steps.Count || !CanPay()) return;
        var need = upgradeSkillInfo.upgradeNeedSymbol;
        LocalDB.UpdateSymbolCount(need.symbolType, -need.needCount);
        RaiseLevel(upgradeSkillInfo.upgradeCoin);
        // Level is read after the raise: going from 4 to 5 of 5 steps plays the sound for the
        // highest level.
        XAudioPlayer.Instance.playSound(Level == steps.Count ? "sfx_ui_character_prop_levelmax" : "sfx_ui_character_prop_levelup");
        UIModelController.Instance?.MainCharacterNew?.CharacterScreenUpgradeAnimation();
        // Loads the following step into upgradeSkillInfo, so the next press is priced for the new
        // level.
        RefreshBySelectCharacter();
    }

    /// <summary>Cards are seen on the bar; without enough coins the popup opens that sells them.</summary>
    bool CanPay()
    {
        var need = upgradeSkillInfo.upgradeNeedSymbol;
        // The cards are checked first, and only when they suffice are the coins asked about, so
        // missing cards alone don't open the coin popup.
        return LocalDB.GetSymbolCount(need.symbolType) >= need.needCount && XGlobal.Affords(PriceType.coins, upgradeSkillInfo.upgradeCoin);
    }

    /// <summary>
    /// Expects that CanPay has passed, since it doesn't check the price again.
    /// </summary>
    void RaiseLevel(int coins)
    {
        LocalDB.AddToStock(Level, 1);
        XGlobal.PayForCharacter(PriceType.coins, coins);
        // The mission advances by the number of coins spent, not by one for each upgrade.
        TasksManager.Instance.PlayerDidThis(MissionType.UpgradePropCoin, coins);
    }

    public void OnClickSelect()
    {
        CharacterScreen.instance?.OnSelectCharacter();
        // Drawn after the choice, because being chosen is what switches between selectBtn and
        // LockedBtn.
        RefreshBySelectCharacter();
    }

    public void OnClickGetCard() => UIScreenController.Instance?.PushPopup(nameof(UITypeName.CardOpenScreen));

    public void OnClickPanelTwoClose()
    {
        LocalDB.AdvanceFunnel(6, 33, 34);
        Tip_2_Panel.Active = false;
        CharacterScreen.instance?.UpdateCharacterState();
        LocalDB.AdvanceFunnel(6, 34, 35);
    }

    public void OnClickClose()
    {
        PutAway();
        UIScreenController.Instance?.ClosePopup();
    }

    /// <summary>Closing the popup does the same as the card's own cross.</summary>
    public void PutAway()
    {
        // On a card that is already hidden nothing happens, so the steps below run once even when
        // the cross and the closing popup both come here.
        if (!Object.Active) return;
        LocalDB.AdvanceFunnel(6, 35, 36);
        UIModelController.Instance?.SetCardCharacterToCur();
        Object.Active = false;
    }
}
