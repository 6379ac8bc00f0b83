/*
 * Names the values of the player's profile, as an enum nested in PlayerInfo. Some members carry
 * explicit numbers, and those after them count on from there, which leaves gaps in the numbering.
 */
namespace LarderLane;

public partial class PlayerInfo
{
    /// <summary>Every value of the profile file. The file stores the names: renaming one loses data.</summary>
    public enum Key
    {
        /// <summary>
        /// Here the first two are 0 and 1, and CurrentCharacter after the explicit 6 is 7. A member
        /// inserted within a row shifts those behind it up to the next explicit number; one added
        /// at the end gets 69 and shifts nothing.
        /// </summary>
        AmountOfCoins, HighestScore, DailyLandingPayedOut = 6, CurrentCharacter, CurrentMissionSet, CurrentMissionSetProgress,
        CollectedCharacterTokens, AmountOfMysteryBoxesOpened, TutorialCompleted, NewPendingTopRunList, UnlockedTrophies,
        DoubleCoins, DailyLandingInRow = 17, MissionCompletedSum, NumberOfRunsSinceLastGuideline, HasShownHelmetPopup,
        WeeklyHighestScore, HasShownPlayerMenuPopup, ShouldShownPlayerMenuPopup, ShouldShowHelmetPopup, HasShownMission1Popup,
        ShouldShowMission1Popup, ShouldShowMission2Popup, DailyLandingLastPayoutDayOfYear = 29,
        AmountOfSuperMysteryBoxesOpened, HasHelmetsBeenSeen, UnlockedHelmetTypes, UnreportedGames = 34,
        UnreportedGamesTimestamp, HistoryOfInapp, HasCharacterBeenSeen, AmountOfKeys = 39, HasFirstMBKey, HasFirstSMBKey,
        HasShownKeysPopup, CharacterThemesUnlocked, CharacterLastSelectedThemes, CharacterThemesSeen, PendingRewards,
        RemoteNotificationsEnabled, NumberOfRuns, Stats, FirstInstallDate = 51, LastShowWatchVideoPopupDate,
        AmountOfMiniMysteryBoxesOpened, LotteryRemainCount, LotteryLastDateTime, LastShowHelmetPopupDate,
        LastShowFreeUpgradeDate, FreeUpgradeCount, MenuSliderShow, TopRunData, AchievementProgress, AchievementRewardPayedOut,
        LastEnterSpaceDate, ShowNeedIngredientVideoTime, LastOpenCardDate, LastFirstOpenBoxDate, BattlePassMeter = 68,
    }
}
