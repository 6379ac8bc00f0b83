namespace LarderLane;

/// <summary>A player as the account service knows him.</summary>
public sealed class VornPlayer
{
    /// <summary>The place in the week's ranking, from 1 on; -1 without one.</summary>
    public int rankIdx = -1;
    public int score;
    public string avatarUrl = "";

    public void SaveUserCharacterIndex(int character, Action? done) { }     // [Later] tells the service
    public string name = "";

    public void SaveUserName(string name, Action? done) => this.name = name;     // [Later] tells the service
    public void SaveUserLevel(int level, Action? done) { }          // [Later] tells the service

    /// <summary>Tells the service about a run.</summary>
    public void SubUserRunInfo(int seconds, int coins, int level, int revives, int headStart, int doubleCoins, int doubleScores) { }    // [Later]
}
