namespace LarderLane;

/// <summary>The level of one power-up of whoever is on the stage, what it gives, and how much more the next one would.</summary>
public sealed class CharacterAttributeCell : Component
{
    const int MostLevels = 10;

    public AttributeType type = AttributeType.None;
    public SceneObject? maxIcon, upgradeBtn, toNextArrow;
    public Slider? upgradeSlider;
    public Text? curLevelUpgradeNum, nextLevelUpgradeNum;

    /// <summary>What the shown character or skin can reach; none when it has no such attribute.</summary>
    public CharacterAttribute? Range { get; private set; }
    public int Level { get; private set; }
    public int Highest { get; private set; }

    public void UpdateState()
    {
        if (type == AttributeType.None)
        {
            GlobalInit.LogError("Unassigns Prop Upgrade Type");
            return;
        }
        var shown = CharacterScreenManager.Instance;
        var (who, skin) = (shown.CurrentShowCharacter, shown.CurrentShowThemeIdx);
        if (CharacterAttributesHelp.AttributesOf(who, skin) is not { } attributes) return;
        Range = Array.Find(attributes, each => each.type == type);
        Object.Active = Range != null;
        if (Range == null) return;
        var prop = XGlobal.ConvertAttributeTypeToPropType(type);
        Level = LocalDB.GetCharacterPropLevel(who, skin, prop);
        Highest = Math.Max(Math.Clamp(Range.max, 0, MostLevels), Math.Clamp(Range.min, 0, MostLevels));
        if (upgradeSlider != null) upgradeSlider.Value = Highest == 0 ? 1 : Level / (float)Highest;
        upgradeBtn?.SetActive(false);
        bool isDone = Level >= Highest;
        maxIcon?.SetActive(isDone);
        toNextArrow?.SetActive(!isDone);
        nextLevelUpgradeNum?.Object.SetActive(!isDone);
        ShowValues(who, prop);
        if (isDone) MsgFacade.sendMsg(MsgType.CharUpgradeComplete);
    }

    void ShowValues(CharacterType who, PropType prop)
    {
        var steps = GlobalData.Instance.GetAttaributePriceInfoByType(type)?.attributePriceInfos ?? [];
        if (Level < Highest && Level >= steps.Length)
        {
            GlobalInit.LogError(prop + " Upgrade data is NULL");
            return;
        }
        if (Level == 0) return;
        bool isShare = prop is PropType.addCoins or PropType.addScore;
        float now = ValueOf(Math.Min(Level, Highest) - 1);
        if (curLevelUpgradeNum != null) curLevelUpgradeNum.Value = Write(now);
        if (Level < Highest && nextLevelUpgradeNum != null) nextLevelUpgradeNum.Value = "+" + Write(ValueOf(Level) - now);

        string Write(float value) => isShare ? Measures.Percent(value / 100) : prop == PropType.addExp ? $"{value:0.##} " : Measures.Seconds(value);

        float ValueOf(int level)
        {
            var step = steps[level];
            float value = who switch
            {
                CharacterType.Quillo => step.quilloAddition,
                CharacterType.Bexel => step.bexelAddition,
                _ => step.tamsyAddition,
            };
            return isShare ? MathF.Round(value * 100) : value;
        }
    }

    /// <summary>Only the one that is farthest behind points to its next level.</summary>
    public void NextUpgradeShowInfo(AttributeType next)
    {
        if (type == AttributeType.DoubleMulti) return;
        toNextArrow?.SetActive(type == next);
        nextLevelUpgradeNum?.Object.SetActive(type == next);
    }
}
