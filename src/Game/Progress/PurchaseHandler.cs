namespace LarderLane;

/// <summary>Buys characters, skins and helmets.</summary>
public sealed partial class PurchaseHandler
{
    static readonly Scoped<PurchaseHandler> _instance = new(() => new PurchaseHandler());
    public static PurchaseHandler Instance => _instance.Value;

    public void PurchaseCharacterSuccessful(CharacterType character, int theme, Action? done)
    {
        // [Later] gives the character and celebrates it
        done?.Invoke();
    }
}
