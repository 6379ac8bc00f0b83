namespace LarderLane;

public sealed class CharacterAbilities
{
    public CharacterAbility ability;
    public int value = 1;
    public string description = "";
}
