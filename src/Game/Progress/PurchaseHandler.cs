namespace LarderLane;

/// <summary>Buys characters, skins and helmets.</summary>
public sealed partial class PurchaseHandler
{
    public static PurchaseHandler Instance => field ??= new();

    public void PurchaseCharacterSuccessful(CharacterType character, int theme, Action? done)
    {
        // [Later] gives the character and celebrates it
        done?.Invoke();
    }
}
