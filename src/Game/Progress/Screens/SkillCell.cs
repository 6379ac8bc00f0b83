/*
 * Shows and sells the levels of one power-up for the character on the stage. initSkillCelll takes
 * the pair from the stage, loads its steps and redraws slots, duration and price; OnClickUpLevel
 * relies on what it loaded and calls it again after each raise. A level counts the steps already
 * taken, so it is also the index of the next one.
 */
namespace LarderLane;

/// <summary>How long one power-up lasts for the character on the stage: its level, and the price of the next one.</summary>
public sealed class SkillCell : Component
{
    public AttributeType attribute;

    /// <summary>One a level; its children mark it as reached.</summary>
    public SceneObject[] slots = [];
    public SceneObject UpLevelButton = null!, OverImg = null!;
    public PriceTag Cost = null!;
    public Text CostText => Cost.Amount;

    /// <summary>Stands there instead of a price of 0.</summary>
    public SceneObject Free = null!;

    /// <summary>Seconds that the power-up lasts now.</summary>
    public Text Seconds = null!;

    /// <summary>
    /// Null when there are no steps for this pair and attribute; then nothing can be bought.
    /// </summary>
    public AllLevelOfSkill? allLevelOfSkill;
    public CharacterType CurrentCharacterType;
    public int CurrentThemeIndex;

    /// <summary>
    /// Depends on the pair and attribute, so it is only meaningful once initSkillCelll has set the
    /// pair.
    /// </summary>
    Stored<int> Level => LocalDB.SkillLevel(CurrentCharacterType, CurrentThemeIndex, attribute);

    /// <summary>The first lesson is free.</summary>
    bool IsGift => attribute == AttributeType.FlyPack && !Opens.Everything;

    public void initSkillCelll()
    {
        var shown = CharacterScreenManager.Instance;
        (CurrentCharacterType, CurrentThemeIndex) = (shown.CurrentShowCharacter, shown.CurrentShowThemeIdx);
        allLevelOfSkill = PlayerInfo.Instance.GetAllLevelOfThisSkill(CurrentCharacterType, CurrentThemeIndex, attribute);
        // Without steps all slots are shown, with none marked.
        int highest = allLevelOfSkill?.skillLevels.Count ?? slots.Length;
        int level = allLevelOfSkill == null ? 0 : Level;
        for (int i = 0; i < slots.Length; i++)
        {
            // With 3 steps, level 2 and 5 slots, the first three slots are seen and the first two
            // are marked.
            slots[i].Active = i < highest;
            foreach (var mark in slots[i].Children) mark.Active = i < level;
        }
        Seconds.Value = Measures.Seconds(PlayerInfo.Instance.GetPowerupDuration(XGlobal.ConvertAttributeTypeToPropType(attribute),
            CurrentCharacterType, CurrentThemeIndex));
        OverImg.Active = level >= highest;
        UpLevelButton.Active = allLevelOfSkill != null && level < highest;
        // Past this point a next step is certain to exist, so the index below stays in range.
        if (!UpLevelButton.Active) return;
        var next = allLevelOfSkill!.skillLevels[level];
        Cost.Show(MoneyOf(next), IsGift ? 0 : next.ThisLevelCost);
        Free.Active = IsGift;
        Cost.Object.Active = !IsGift;
    }

    /// <summary>
    /// Gem steps cost gems; any other way is paid in coins.
    /// </summary>
    static PriceType MoneyOf(SkillLevel step) => step.way == TheWayOfUpLevel.Gem ? PriceType.gems : PriceType.coins;

    public void OnClickUpLevel()
    {
        if (allLevelOfSkill == null || Level >= allLevelOfSkill.skillLevels.Count) return;
        // Taken before the raise, because afterwards Level points to the following step.
        var step = allLevelOfSkill.skillLevels[Level];
        if (IsGift)
        {
            LocalDB.AddToStock(Level, 1);
            GuidedPath.Did(Deed.Trained);
            CharacterScreen.instance?.RefreshScreenToturailStep();
        }
        else
        {
            // Payment comes first, so when it fails the level stays as it was.
            if (!XGlobal.PayForCharacter(MoneyOf(step), step.ThisLevelCost)) return;
            LocalDB.AddToStock(Level, 1);
            // Only steps paid with coins advance the mission, and by their cost.
            if (step.way == TheWayOfUpLevel.Coin) TasksManager.Instance.PlayerDidThis(MissionType.UpgradePropCoin, step.ThisLevelCost);
        }
        // Level is read again after the raise: 3 of 3 steps gives the sound for the highest level.
        bool isHighest = Level == allLevelOfSkill.skillLevels.Count;
        XAudioPlayer.Instance.playSound(isHighest ? "sfx_ui_character_prop_levelmax" : "sfx_ui_character_prop_levelup");
        UIModelController.Instance?.MainCharacterNew?.CharacterScreenUpgradeAnimation();
        initSkillCelll();
        Seconds.Object.Active = false;                  // what he has paid for jumps into sight
        Seconds.Object.Active = true;
    }
}
