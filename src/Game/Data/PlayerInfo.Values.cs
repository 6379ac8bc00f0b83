using static LarderLane.PlayerInfo.Key;

namespace LarderLane;

/// <summary>What the profile file holds of the profile.</summary>
public sealed partial class PlayerInfo
{
    /// <summary>Reads or writes every value. The order is that of the file.</summary>
    void Exchange(ProfileTexts file)
    {
        file.Value(AmountOfCoins, ref _amountOfCoins);
        file.Value(HighestScore, ref _highestScore);
        file.Value(DailyLandingPayedOut, ref _dailyLandingPayedOut);
        file.Value(CurrentCharacter, ref _currentCharacter);
        file.Value(CurrentMissionSet, ref _currentTaskSet, -1);
        file.Value(LastShowFreeUpgradeDate, ref _lastShowFreeUpgradeDate);
        file.Value(Key.LastOpenCardDate, ref _lastOpenCardDate);
        file.Value(Key.LastFirstOpenBoxDate, ref _lastFirstOpenBoxDate);
        file.Value(FreeUpgradeCount, ref _freeUpgradeCount, 3);
        file.Value(AmountOfMysteryBoxesOpened, ref amountOfChestesOpened);
        file.Value(LotteryRemainCount, ref _lotteryWatchViewRemainCount, 2);
        file.Value(LotteryLastDateTime, ref _lastLotteryFreeViewDateTime);
        file.Value(ShowNeedIngredientVideoTime, ref _showNeedIngredientTime);
        file.Value(Key.LastEnterSpaceDate, ref _lastEnterSpaceDate);
        file.Value(AmountOfSuperMysteryBoxesOpened, ref amountOfSuperChestesOpened);
        file.Value(HasFirstMBKey, ref hasReceivedFirstMBKey);
        file.Value(HasFirstSMBKey, ref hasReceivedFirstSMBKey);
        file.Value(TutorialCompleted, ref _tutorialCompleted);
        file.Record(NewPendingTopRunList, _pendingTopRun.ToString, _pendingTopRun.PopulateFromString);
        file.Record(Key.TopRunData, TopRunData.ToJson, text => TopRunData.Parse(text));
        file.Value(Key.DoubleCoins, ref _hasDoubleCoins);
        file.Value(FirstInstallDate, ref _firstInstallDate);
        file.Value(LastShowWatchVideoPopupDate, ref _lastShowWatchVideoPopupDate);
        file.Value(LastShowHelmetPopupDate, ref _lastShowHelmetPopupDate);
        file.Value(NumberOfRunsSinceLastGuideline, ref _numberOfRunsSinceLastGuideline);
        file.Value(HasShownHelmetPopup, ref _hasShownHelmetPopup);
        file.Value(WeeklyHighestScore, ref _weeklyHighestScore);
        file.Value(Key.BattlePassMeter, ref _battlePassMeter);
        file.Value(MenuSliderShow, ref _menuSliderShow, true);
        file.Value(ShouldShowHelmetPopup, ref _shouldShowHelmetPopup);
        file.Value(HasShownMission1Popup, ref _hasShownTask1Popup);
        file.Value(ShouldShowMission1Popup, ref _shouldShowTask1Popup);
        file.Value(ShouldShownPlayerMenuPopup, ref _shouldShowPlayerMenuPopup);
        file.Value(HasShownPlayerMenuPopup, ref _hasShownPlayerMenuPopup);
        file.Value(ShouldShowMission2Popup, ref _shouldShowTask2Popup);
        file.Value(HasShownKeysPopup, ref _hasShownKeysPopup);
        if (file.IsReading || _currentTaskSet >= 0) file.Value(CurrentMissionSetProgress, ref _currentTaskProgress);
        file.Value(AchievementProgress, ref _achievementProgress!);
        file.Value(AchievementRewardPayedOut, ref _achievementAwardPayedOut!);
        file.Value(DailyLandingInRow, ref _dailyLandingInRow);
        file.Value(DailyLandingLastPayoutDayOfYear, ref _dailyLandingLastPayoutDayOfYear);
        file.Value(MissionCompletedSum, ref _taskCompletedSum);
        file.Value(HasHelmetsBeenSeen, ref _hasHelmetBeenSeen);
        file.Value(UnlockedHelmetTypes, ref _helmetUnlockStatus);
        file.Value(UnreportedGames, ref _unreportedGames);
        file.Ticks(UnreportedGamesTimestamp, ref _unreportedGamesTimestamp);
        file.Value(HistoryOfInapp, ref _inappHistory, Globals.convertStringStringDictionaryToString, Globals.convertStringToStringStringDictionary);
        file.Value(HasCharacterBeenSeen, ref _hasCharacterBeenSeen);
        file.Value(AmountOfKeys, ref _amountOfKeys, 4);
        file.Value(CharacterThemesUnlocked, ref _characterThemesUnlocked);
        file.Value(CharacterLastSelectedThemes, ref _lastSelectedThemes);
        file.Value(CharacterThemesSeen, ref _characterThemesSeen);
        file.Value(PendingRewards, ref _pendingRewards, GetStringFromRewards, GetRewardsFromString);
        file.Value(RemoteNotificationsEnabled, ref _remoteNotificationsEnabled, true);
        file.Value(NumberOfRuns, ref _numberOfRuns);
        file.Value(Stats, ref _stats, static stats => stats.ToString(), Statistics.Parse);
        file.Value(AmountOfMiniMysteryBoxesOpened, ref amountOfMiniChestesOpened);
        if (file.IsReading) Settle();
    }

    /// <summary>A file may have been changed by hand, or come from a version with another number of achievements.</summary>
    void Settle()
    {
        _amountOfCoins = Math.Max(0, _amountOfCoins);
        _amountOfKeys = Math.Max(0, _amountOfKeys);
        _currentCharacter = Math.Clamp(_currentCharacter, 0, (int)CharacterType.Tamsy);
        _hasDoubleCoins = false;                                // it belongs to one run
        Array.Resize(ref _achievementProgress, Math.Max(Achievements.NUMBER_OF_ACHIEVEMENTS, _achievementProgress?.Length ?? 0));
        Array.Resize(ref _achievementAwardPayedOut, Math.Max(Achievements.NUMBER_OF_ACHIEVEMENTS, _achievementAwardPayedOut?.Length ?? 0));
    }
}
