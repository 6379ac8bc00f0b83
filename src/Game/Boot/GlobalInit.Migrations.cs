namespace LarderLane;

// Progress of older versions is carried over once. A new installation goes through the same steps and finds nothing to do.
public sealed partial class GlobalInit
{
    /// <summary>The curve of experience became steeper: everybody keeps the level and the share of it that was done.</summary>
    static void ResetCharacterLevel()
    {
        if (!LocalDB.Once("ResetCharacterLevel_2") || TutorialStep.Now < TutorialStep.Purchase) return;
        var hub = XGlobal.instance;
        int level = hub.GetOlderPlayerLevel();
        float olderFrom = hub.CalcOlderExpAllLevel(level), olderTo = hub.CalcOlderExpAllLevel(level + 1);
        int from = hub.CalcExpAllLevl(level), to = hub.CalcExpAllLevl(level + 1);
        LocalDB.UpdateOlderToNewCharExp(from + (int)((LocalDB.GetCharacterExp() - olderFrom) / (olderTo - olderFrom) * (to - from)));
    }

    /// <summary>Characters used to be upgraded skin by skin: what was paid for that comes back as shards, and all begin anew.</summary>
    static void InitNewCharUpgradeNum()
    {
        if (!LocalDB.Once("ResetCharacterUpdateGameVersion_1")) return;
        if (TutorialStep.Now >= TutorialStep.Purchase) TutorialStep.Basket.Begin();
        var player = PlayerInfo.Instance;
        foreach (var character in Characters.characterData.Keys)
        {
            bool isLead = character == CharacterType.Quillo;
            bool wasOwned = player.IsCollectionComplete(character, 0);
            PlayerInfo.TraitLevel[character, 0].Value = isLead ? 1 : 0;
            if (!isLead && wasOwned)
            {
                LocalDB.UpdateCharacterUnlockedState(character, false);
                Refund(character, 0);
            }
            int skins = CharacterThemes.TryGetCustomThemesForChar(character)?.Count ?? 0;
            for (int skin = 1; skin <= skins; skin++)
            {
                PlayerInfo.TraitLevel[character, skin].Value = 0;
                if (player.IsThemeUnlockedForCharacter(character, skin)) Refund(character, skin);
            }
            player.LockCharacterAllTheme(character);
        }
        player.currentCharacter = player.currentThemeIndex = 0;

        void Refund(CharacterType character, int skin)
        {
            if (player.GetCharacterCurTraitSkillLevelInfo(character, skin, 0) is { } first)
                LocalDB.UpdateSymbolCount(player.GetSymbolByCTThemeIdx(character, skin), first.upgradeNeedSymbol.needCount);
        }
    }

    /// <summary>Rooms of the cities got levels, and new cities are announced. All steps can be due on the same start.</summary>
    static void CheckBuildRoom()
    {
        bool isFirst = LocalDB.Once("CheckBuildRoom");
        if (isFirst && XGlobal.instance.GetPlayerCurLevel() >= 2)
        {
            PlayerPrefsSelfSelf.SetInt("CheckBuildRoom", 2);
            BuildRoomsByLevel();
        }
        if (LocalDB.Once("CheckBuildRoom_2")) FinishRewardedCities();
        if (isFirst) CheckUnLockNewScreen();
    }

    /// <summary>Every level has paid for one step of building, city by city.</summary>
    static void BuildRoomsByLevel()
    {
        int level = XGlobal.instance.GetPlayerCurLevel(), step = 0;
        foreach (var city in GlobalData.Instance.cityRoomPriceInfos)
            for (int room = 1; room <= city.roomPrices.Count; room++)
                foreach (var _ in city.roomPrices[room - 1].prices)
                    if (level >= ++step + 1) LocalDB.SetCityMapRoomInfo(city.cityType, room);
    }

    static void FinishRewardedCities()
    {
        foreach (var city in (ReadOnlySpan<CityTransitionType>)[CityTransitionType.MainCity_Enter, CityTransitionType.WestCity_Enter,
            CityTransitionType.WaterCity_Enter, CityTransitionType.FallingCity_Enter])
        {
            if (!LocalDB.CityReward[city]) continue;
            int rooms = GlobalData.Instance.GetBuildRoomInfo(city)?.Count ?? 0;
            for (int room = 1; room <= rooms; room++)
            {
                LocalDB.SetCityMapRoomInfo(city, room);
                LocalDB.UpdateCharacterExp(XGlobal.instance.CalcExpOneLevel(XGlobal.instance.GetPlayerCurLevel() + 1));
            }
        }
    }

    /// <summary>Who has lived near a city since before cities were announced needn't hear of it; later ones are news.</summary>
    static void CheckUnLockNewScreen()
    {
        foreach (var city in Atlas.BehindGates)
        {
            if (city is not { IsOpen: true, IsAnnounced: false }) continue;
            city.IsAnnounced = true;
            return;
        }
    }
}
