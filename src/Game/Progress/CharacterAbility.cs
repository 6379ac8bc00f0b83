namespace LarderLane;

/// <summary>Abilities of characters and skins.</summary>
public enum CharacterAbility
{
    AutoRevive, None,
}
