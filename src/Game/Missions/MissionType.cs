namespace LarderLane;

/// <summary>Everything that missions count. The names are parts of stored keys.</summary>
public enum MissionType
{
    None, JumpBarriers, RollUnderBarriers, DodgeBarriers, JumpSmallCar, JumpTrain, PickUpPowerJumpers, Score,
    NoCoinsWithoutScore, NoJumpsWithoutScore, NoRollsWithoutScore, EarnCoin, CoinsWithMagnet, Dizzy, JetpackSecond,
    SuperSneakersSecond, DoubleMultiplierSecond, MagnetSecond, Headstart, OpenCardBag, CoinsWithJetpack, Powerups,
    RunMeter, QuilloRunMeter, BexelRunMeter, TamsyRunMeter, SneakerRunMeter, RunMeterOnWestworld, RunMeterOnVenice,
    CookFood, CookFoodFast, QuilloEat, BexelEat, TamsyEat, PlayerLevel, UpgradePropCoin, ThemeUnlocked,
    QuilloThemeUnlocked, BexelThemeUnlocked, TamsyThemeUnlocked, RunMeterOnTrain, QuilloEatCannelloni, FallIntoWaterDie,
    LandOnTrain, ReachTaskSet, SpendCoin, Jump, Roll, RollLeft, RollCenter, RollRight, DieToTrain, Raft, Jetpack,
    SuperSneakers, Magnets, Chestes, DailyQuests, Symbols, CrashBarriers, CrashTrains, BuyMysterybox, TimeDeath, BumpTrain,
    BumpBush, BumpLightSignal, BumpBarrier, Helmet, HelmetExpire, DoubleMultiplier, GuardJump, HaveUpgrades,
    HaveHeadStartLarge, HaveCharacters, ChestGrandPrize, TaskSetSingleRun, TaskSet, ActivePowerups, StayInOneLane,
    DailyQuestInRow, NoPowerUpsWithoutScore, OneOfEachPowerup, ScoreBooster, BeatOwnHighscore, SkipTask, PickupKeys,
    SpendKeys, ScoreWithScorebooster, EarnCoinWithoutTouchingGround, CollectCoinsLeftLane, CollectCoinsCenterLane,
    CollectCoinsRightLane, GetExactlyAmountOfCoins, PickUpPowerJumpersSingleRun, CollectCoinsWithPowerJumper,
    JumpWithSuperShoes, UseSaveMe, DoubleCoins, GetBattlePassReward, WatchVideo, PickFoodBasket, QuilloRunTimes,
    BexelRunTimes, TamsyRunTimes, RunMeterOnRemains, ScoreTask, QuilloEatTask, BexelEatTask, TamsyEatTask, EarnCoinTask,
    BuildingRoom, GetBox, UpdateCharacter, RunMeterOnGreatWall, BuildingRoomTask, OpenBox, RunMeterOnBangOk,
    DailySpendCoin,
}
