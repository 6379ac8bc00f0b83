namespace LarderLane;

/// <summary>Goals of the task templates.</summary>
public enum TaskTarget
{
    None, EarnCoin, SpendCoin, Score, JumpTrain, Jump, Roll, RollLeft, RollCenter, RollRight, RollUnderBarriers,
    JumpBarriers, DieToTrain, Raft, Jetpack, SuperSneakers, Magnets, Chestes, DailyQuests, Symbols, DodgeBarriers,
    CrashBarriers, CrashTrains, Powerups, Headstart, CoinsWithMagnet, BuyMysterybox, TimeDeath, BumpTrain, BumpBush,
    BumpLightSignal, BumpBarrier, Helmet, HelmetExpire, NoCoinsWithoutScore, DoubleMultiplier, ReachTaskSet, GuardJump,
    HaveUpgrades, HaveHeadStartLarge, HaveCharacters, ChestGrandPrize, TaskSetSingleRun, TaskSet, ActivePowerups,
    LandOnTrain, StayInOneLane, DailyQuestInRow, NoJumpsWithoutScore, NoRollsWithoutScore, NoPowerUpsWithoutScore,
    OneOfEachPowerup, ScoreBooster, BeatOwnHighscore, SkipTask, PickupKeys, SpendKeys, CoinsWithJetpack,
    ScoreWithScorebooster, EarnCoinWithoutTouchingGround, CollectCoinsLeftLane, CollectCoinsCenterLane,
    CollectCoinsRightLane, GetExactlyAmountOfCoins, PickUpPowerJumpers, PickUpPowerJumpersSingleRun,
    CollectCoinsWithPowerJumper, DoubleCoins, JumpSmallCar, JetpackSecond, SuperSneakersSecond, DoubleMultiplierSecond,
    MagnetSecond, Dizzy, OpenCardBag, RunMeter, QuilloRunMeter, BexelRunMeter, TamsyRunMeter, SneakerRunMeter,
    RunMeterOnTrain, RunMeterOnWestworld, RunMeterOnVenice, CookFood, CookFoodFast, QuilloEat, BexelEat, TamsyEat,
    PlayerLevel, UpgradePropCoin, ThemeUnlocked, QuilloThemeUnlocked, BexelThemeUnlocked, TamsyThemeUnlocked,
    QuilloEatCannelloni, FallIntoWaterDie,
}
