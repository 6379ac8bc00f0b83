namespace LarderLane;

/// <summary>Ways to unlock a character or skin.</summary>
public enum TheWayOfUnlockCharacter
{
    None, Coin, Diamond, Money, Activity_vampire, Activity_diver, Activity_deer, CreateCity, CreateWestWorld,
    CreateWaterCity, CreateRuins, CreateTheGreatWall, PlayerLevel, puzzle, vip,
}
