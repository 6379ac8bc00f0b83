namespace LarderLane;

/// <summary>Power-ups and consumables. The names are parts of stored keys.</summary>
public enum PropType
{
    none, helmet, headstart500, headstart2000, chest, reserved5, flypack, supershoes, coinmagnet, letters,
    doubleMultiplier, skiptask1, skiptask2, skiptask3, doubleCoins, scorebooster, reserved16, gem, springJump,
    reserved19, headstartLong, headstart, reserved22, reserved23, reserved24, reserved25, coin, reserved27, cardbag,
    addExp, addCoins, addScore, countType, headcointobag,
}
