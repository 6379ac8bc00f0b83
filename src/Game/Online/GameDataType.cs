namespace LarderLane;

/// <summary>Values of the cloud save. The names are the record's keys.</summary>
public enum GameDataType
{
    FbId, DeviceId, DataVersion, PlayedtotalTime, Coin, Gem, Exp, Ingredient, CharacterSymbol, CardBag, CharacterUnlock,
    CharacterThemeUnlock, JetpackUpgrade, MagnetUpgrade, JumpShoeUpgrade, MultiScoreUpgrade, HighestScore, WeekHighScore,
    LevelRewardClaim, Achievement, TutorialStep, LastPlaytime,
}
