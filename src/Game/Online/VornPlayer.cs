namespace LarderLane;

/// <summary>A player as the account service knows him.</summary>
public sealed class VornPlayer
{
    public int rankIdx => -1;                                       // [Later] the place in the week's ranking
    public void SaveUserCharacterIndex(int character, Action? done) { }     // [Later] tells the service
    public void SaveUserLevel(int level, Action? done) { }          // [Later] tells the service
}
