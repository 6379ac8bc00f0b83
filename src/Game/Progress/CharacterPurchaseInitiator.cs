namespace LarderLane;

/// <summary>Who started a character purchase.</summary>
public enum CharacterPurchaseInitiator
{
    none, characterScreen, characterNameEvent,
}
