namespace LarderLane;

/// <summary>
/// Which bags or which box are opened, as single ones or as packs of ten, how many, and where the last card leads. Whoever wants something
/// opened says all of it at once.
/// </summary>
public record struct BagRequest(CardBagType Kind, int Size = 1, int Count = 1, BagRequest.Way Then = BagRequest.Way.Back)
{
    public enum Way { Back, Result, NextBag }

    /// <summary>The latest one. Its kind is none as soon as the bags are open.</summary>
    public static BagRequest Now;

    public readonly void Open()
    {
        Now = this;
        UIScreenController.Instance?.PushPopup(BoxBags.boxBagDict.ContainsKey(Kind) ? nameof(UITypeName.OpenCard) : nameof(UITypeName.OpenCardPopup));
    }

    public static void Clear() => (Now.Kind, Now.Size) = (CardBagType.None, 0);
}
