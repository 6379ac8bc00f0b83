using static LarderLane.PlayerInfo.Key;

namespace LarderLane;

/// <summary>The file's texts and the values that they stand for. Every value falls back on its own.</summary>
public sealed partial class PlayerInfo
{
    void ReadValues(Dictionary<Key, string> from)
    {
        var now = Time.UtcDate;
        _amountOfCoins = Math.Max(0, LoadInt(from, AmountOfCoins, 0));
        _amountOfKeys = Math.Max(0, LoadInt(from, AmountOfKeys, 4));
        _highestScore = LoadInt(from, HighestScore, 0);
        _weeklyHighestScore = LoadInt(from, WeeklyHighestScore, 0);
        _battlePassMeter = LoadInt(from, Key.BattlePassMeter, 0);
        _hasDoubleCoins = false;                                // it belongs to one run

        _currentCharacter = Math.Clamp(LoadInt(from, CurrentCharacter, 0), 0, (int)CharacterType.Tamsy);
        _lastSelectedThemes = LoadMap(from, CharacterLastSelectedThemes, Globals.convertStringToEnumIntDictionary<CharacterType>);
        _characterThemesUnlocked = LoadLists(from, CharacterThemesUnlocked);
        _characterThemesSeen = LoadLists(from, CharacterThemesSeen);
        _hasCharacterBeenSeen = LoadMap(from, HasCharacterBeenSeen, Globals.convertStringToEnumBoolDictionary<CharacterType>);
        _hasHelmetBeenSeen = LoadMap(from, HasHelmetsBeenSeen, Globals.convertStringToEnumBoolDictionary<Helmets.HelmType>);
        _helmetUnlockStatus = LoadMap(from, UnlockedHelmetTypes, Globals.convertStringToEnumBoolDictionary<Helmets.HelmType>);

        _currentTaskSet = LoadInt(from, CurrentMissionSet, -1);
        _currentTaskProgress = LoadIntArray(from, CurrentMissionSetProgress, null);
        _taskCompletedSum = LoadInt(from, MissionCompletedSum, 0);
        _achievementProgress = Fit(LoadIntArray(from, AchievementProgress, null));
        _achievementAwardPayedOut = Fit(LoadBoolArray(from, AchievementRewardPayedOut, null));
        _dailyLandingInRow = LoadInt(from, DailyLandingInRow, 0);
        _dailyLandingLastPayoutDayOfYear = LoadInt(from, DailyLandingLastPayoutDayOfYear, 0);
        _dailyLandingPayedOut = LoadBool(from, DailyLandingPayedOut, false);

        amountOfChestesOpened = LoadInt(from, AmountOfMysteryBoxesOpened, 0);
        amountOfSuperChestesOpened = LoadInt(from, AmountOfSuperMysteryBoxesOpened, 0);
        amountOfMiniChestesOpened = LoadInt(from, AmountOfMiniMysteryBoxesOpened, 0);
        hasReceivedFirstMBKey = LoadBool(from, HasFirstMBKey, false);
        hasReceivedFirstSMBKey = LoadBool(from, HasFirstSMBKey, false);

        _numberOfRuns = LoadInt(from, NumberOfRuns, 0);
        _numberOfRunsSinceLastGuideline = LoadInt(from, NumberOfRunsSinceLastGuideline, 0);
        _unreportedGames = LoadInt(from, UnreportedGames, 0);
        _unreportedGamesTimestamp = new DateTime(Math.Clamp(LoadLong(from, UnreportedGamesTimestamp, 0), 0, DateTime.MaxValue.Ticks));
        _inappHistory = LoadMap(from, HistoryOfInapp, Globals.convertStringToStringStringDictionary);

        _tutorialCompleted = LoadBool(from, TutorialCompleted, false);
        _menuSliderShow = LoadBool(from, MenuSliderShow, true);
        _remoteNotificationsEnabled = LoadBool(from, RemoteNotificationsEnabled, true);
        _hasShownHelmetPopup = LoadBool(from, HasShownHelmetPopup, false);
        _shouldShowHelmetPopup = LoadBool(from, ShouldShowHelmetPopup, false);
        _hasShownTask1Popup = LoadBool(from, HasShownMission1Popup, false);
        _shouldShowTask1Popup = LoadBool(from, ShouldShowMission1Popup, false);
        _shouldShowTask2Popup = LoadBool(from, ShouldShowMission2Popup, false);
        _hasShownPlayerMenuPopup = LoadBool(from, HasShownPlayerMenuPopup, false);
        _shouldShowPlayerMenuPopup = LoadBool(from, ShouldShownPlayerMenuPopup, false);
        _hasShownKeysPopup = LoadBool(from, HasShownKeysPopup, false);

        freeUpgradeCount = LoadInt(from, FreeUpgradeCount, 3);
        _lotteryWatchViewRemainCount = LoadInt(from, LotteryRemainCount, 2);
        _firstInstallDate = LoadDateTime(from, FirstInstallDate, now);
        _lastShowWatchVideoPopupDate = LoadDateTime(from, LastShowWatchVideoPopupDate, now);
        _lastShowHelmetPopupDate = LoadDateTime(from, LastShowHelmetPopupDate, now);
        _lastShowFreeUpgradeDate = LoadDateTime(from, LastShowFreeUpgradeDate, now);
        _lastLotteryFreeViewDateTime = LoadDateTime(from, LotteryLastDateTime, now);
        _lastEnterSpaceDate = LoadDateTime(from, Key.LastEnterSpaceDate, now);
        _showNeedIngredientTime = LoadDateTime(from, ShowNeedIngredientVideoTime, now);
        _lastOpenCardDate = LoadDateTime(from, Key.LastOpenCardDate, now);
        _lastFirstOpenBoxDate = LoadDateTime(from, Key.LastFirstOpenBoxDate, now);

        _pendingRewards = GetRewardsFromString(LoadString(from, PendingRewards, ""));
        stats = Statistics.Parse(LoadString(from, Stats, ""));
        if (from.TryGetValue(Key.TopRunData, out string? identity)) TopRunData.Parse(identity);
        if (from.TryGetValue(NewPendingTopRunList, out string? runs)) _pendingTopRun.PopulateFromString(runs);
    }

    /// <summary>The order is that of the file.</summary>
    Dictionary<Key, string> WriteValues()
    {
        var to = new Dictionary<Key, string>(64);
        SaveInt(to, AmountOfCoins, _amountOfCoins);
        SaveInt(to, HighestScore, _highestScore);
        SaveBool(to, DailyLandingPayedOut, _dailyLandingPayedOut);
        SaveInt(to, CurrentCharacter, _currentCharacter);
        SaveInt(to, CurrentMissionSet, _currentTaskSet);
        SaveDateTime(to, LastShowFreeUpgradeDate, _lastShowFreeUpgradeDate);
        SaveDateTime(to, Key.LastOpenCardDate, _lastOpenCardDate);
        SaveDateTime(to, Key.LastFirstOpenBoxDate, _lastFirstOpenBoxDate);
        SaveInt(to, FreeUpgradeCount, freeUpgradeCount);
        SaveInt(to, AmountOfMysteryBoxesOpened, amountOfChestesOpened);
        SaveInt(to, LotteryRemainCount, _lotteryWatchViewRemainCount);
        SaveDateTime(to, LotteryLastDateTime, _lastLotteryFreeViewDateTime);
        SaveDateTime(to, ShowNeedIngredientVideoTime, _showNeedIngredientTime);
        SaveDateTime(to, Key.LastEnterSpaceDate, _lastEnterSpaceDate);
        SaveInt(to, AmountOfSuperMysteryBoxesOpened, amountOfSuperChestesOpened);
        SaveBool(to, HasFirstMBKey, hasReceivedFirstMBKey);
        SaveBool(to, HasFirstSMBKey, hasReceivedFirstSMBKey);
        SaveBool(to, TutorialCompleted, _tutorialCompleted);
        SaveString(to, NewPendingTopRunList, _pendingTopRun.ToString());
        SaveString(to, Key.TopRunData, TopRunData.ToJson());
        SaveBool(to, Key.DoubleCoins, _hasDoubleCoins);
        SaveDateTime(to, FirstInstallDate, _firstInstallDate);
        SaveDateTime(to, LastShowWatchVideoPopupDate, _lastShowWatchVideoPopupDate);
        SaveDateTime(to, LastShowHelmetPopupDate, _lastShowHelmetPopupDate);
        SaveInt(to, NumberOfRunsSinceLastGuideline, _numberOfRunsSinceLastGuideline);
        SaveBool(to, HasShownHelmetPopup, _hasShownHelmetPopup);
        SaveInt(to, WeeklyHighestScore, _weeklyHighestScore);
        SaveInt(to, Key.BattlePassMeter, _battlePassMeter);
        SaveBool(to, MenuSliderShow, _menuSliderShow);
        SaveBool(to, ShouldShowHelmetPopup, _shouldShowHelmetPopup);
        SaveBool(to, HasShownMission1Popup, _hasShownTask1Popup);
        SaveBool(to, ShouldShowMission1Popup, _shouldShowTask1Popup);
        SaveBool(to, ShouldShownPlayerMenuPopup, _shouldShowPlayerMenuPopup);
        SaveBool(to, HasShownPlayerMenuPopup, _hasShownPlayerMenuPopup);
        SaveBool(to, ShouldShowMission2Popup, _shouldShowTask2Popup);
        SaveBool(to, HasShownKeysPopup, _hasShownKeysPopup);
        if (_currentTaskSet >= 0 && _currentTaskProgress != null) SaveIntArray(to, CurrentMissionSetProgress, _currentTaskProgress);
        SaveIntArray(to, AchievementProgress, _achievementProgress);
        SaveBoolArray(to, AchievementRewardPayedOut, _achievementAwardPayedOut);
        SaveInt(to, DailyLandingInRow, _dailyLandingInRow);
        SaveInt(to, DailyLandingLastPayoutDayOfYear, _dailyLandingLastPayoutDayOfYear);
        SaveInt(to, MissionCompletedSum, _taskCompletedSum);
        SaveString(to, HasHelmetsBeenSeen, Globals.convertEnumBoolDictionaryToString(_hasHelmetBeenSeen));
        SaveString(to, UnlockedHelmetTypes, Globals.convertEnumBoolDictionaryToString(_helmetUnlockStatus));
        SaveInt(to, UnreportedGames, _unreportedGames);
        SaveLong(to, UnreportedGamesTimestamp, _unreportedGamesTimestamp.Ticks);
        SaveString(to, HistoryOfInapp, Globals.convertStringStringDictionaryToString(_inappHistory));
        SaveString(to, HasCharacterBeenSeen, Globals.convertEnumBoolDictionaryToString(_hasCharacterBeenSeen));
        SaveInt(to, AmountOfKeys, _amountOfKeys);
        SaveLists(to, CharacterThemesUnlocked, _characterThemesUnlocked);
        SaveString(to, CharacterLastSelectedThemes, Globals.convertEnumIntDictionaryToString(_lastSelectedThemes));
        SaveLists(to, CharacterThemesSeen, _characterThemesSeen);
        SaveString(to, PendingRewards, GetStringFromRewards(_pendingRewards));
        SaveBool(to, RemoteNotificationsEnabled, _remoteNotificationsEnabled);
        SaveInt(to, NumberOfRuns, _numberOfRuns);
        SaveString(to, Stats, stats.ToString());
        SaveInt(to, AmountOfMiniMysteryBoxesOpened, amountOfMiniChestesOpened);
        return to;
    }

    /// <summary>A file may come from a version with another number of achievements.</summary>
    static T[] Fit<T>(T[]? values)
    {
        values ??= [];
        Array.Resize(ref values, Math.Max(AchievementSlots, values.Length));
        return values;
    }
}
