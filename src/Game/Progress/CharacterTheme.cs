namespace LarderLane;

/// <summary>One extra skin as a run needs it.</summary>
public sealed class CharacterTheme
{
    public string title = "", description = "";
    public CharacterAttribute[] attributes = [];
    public UnlockCondition unlockCharacterWay = new();
    public CharacterAbility ability;
    public int reviveCount;
    public string abilityDescription = "";
}
