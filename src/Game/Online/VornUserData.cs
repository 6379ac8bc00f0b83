namespace LarderLane;

/// <summary>Values of a player's public record. The names are its keys.</summary>
public enum VornUserData
{
    user_id, facebookID, playerName, picturlurl, country, playerLvl, friendList, language, characterindex, score,
}
