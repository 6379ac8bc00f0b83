namespace LarderLane;

/// <summary>A character or look in the roster: his level, and how many of the cards there are that the next one takes.</summary>
public sealed class CharacterCardItem : ScrollCellCallBack
{
    public CharacterSymbolData curCardSymbolData = new();
    public SceneObject selectedTip = null!, shownTip = null!, levelBadge = null!, maxLevelObj = null!, upLevelObj = null!, lockObj = null!;
    public Text characterName = null!, characterLV = null!, characterSymbolSliderNum = null!;
    public Slider characterSymbolSlider = null!;
    public Image head = null!, floorImage = null!, symbolSliderFillImage = null!;

    public bool curCardIsUnlock;
    public int needSymbolamount;
    public CharacterTraitSkillUpgradeInfo? characterTraitSkillUpgradeInfo;

    public override void ScrollCellIndex(int row)
    {
        curCardSymbolData = CharacterScreen.instance!.characterSymbolDatas[row];
        InitCardItemInfo();
    }

    public void RefreshCardItemInfo() => InitCardItemInfo();

    public void InitCardItemInfo()
    {
        var (who, skin, shard) = (curCardSymbolData.characterType, curCardSymbolData.characterThemIndex, curCardSymbolData.symbolType);
        var player = PlayerInfo.Instance;
        curCardIsUnlock = player.IsThemeUnlockedForCharacter(who, skin);
        var level = PlayerInfo.TraitLevel[who, skin];
        if (curCardIsUnlock && level == 0) level.Value = 1;

        bool hasNext = level < PlayerInfo.Row(who, skin).characterTraitSkillUpgradeInfos.Count;
        characterTraitSkillUpgradeInfo = player.GetCharacterCurTraitSkillLevelInfo(who, skin, level);
        needSymbolamount = characterTraitSkillUpgradeInfo.upgradeNeedSymbol.needCount;
        int held = LocalDB.GetSymbolCount(shard);
        bool isComplete = held >= needSymbolamount;

        selectedTip.Active = player.currentCharacter == (int)who && player.currentThemeIndex == skin;
        shownTip.Active = CharacterScreen.instance is { } screen && (screen.CurrentCharacterType, screen.CurrentThemeIndex) == (who, skin);
        levelBadge.Active = curCardIsUnlock || isComplete;
        characterLV.SetNumber(Math.Max(1, level));
        lockObj.Active = !curCardIsUnlock && !isComplete;
        maxLevelObj.Active = !hasNext;
        upLevelObj.Active = hasNext && isComplete;
        characterName.Value = GlobalData.Instance.GetNickName(who, skin) ?? "";
        head.Sprite = GlobalData.Instance.GetCharacterSymbolHeadIconSprite(shard);
        head.Color = curCardIsUnlock ? Color.White : new Color(0.7f, 0.68f, 0.8f);
        floorImage.Sprite = Skins.Wells[ToneOf(GlobalData.Instance.GetSymbolQualityByType(shard))];
        characterSymbolSlider.Object.Active = hasNext;
        characterSymbolSlider.Value = needSymbolamount == 0 ? 1 : Maths.Clamp01(held / (float)needSymbolamount);
        characterSymbolSliderNum.Value = $"{held}/{needSymbolamount}";
        symbolSliderFillImage.Color = isComplete ? "6CCB4B" : "4DB8FF";
    }

    /// <summary>The colour by which players know how rare someone is.</summary>
    public static Tone ToneOf(SymbolQuality quality) => quality switch
    {
        SymbolQuality.purple => Tones.Violet,
        SymbolQuality.orange => Tones.Orange,
        _ => Tones.Sky
    };

    public void OnClickUnShowHeadIcon()
    {
        GlobalInit.LogError("curCardSymbolData==" + curCardSymbolData.symbolType);
        CharacterScreen.instance?.OnClickCharacterCard(curCardSymbolData, false);
    }

    public void OnClickCardInfo() => MsgFacade.sendMsg(MsgType.characterCardInfoClick, curCardSymbolData);
    public void OnClickUseCard() => MsgFacade.sendMsg(MsgType.characterCardInfoClick, curCardSymbolData);
}
