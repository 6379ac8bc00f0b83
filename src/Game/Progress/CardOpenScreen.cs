namespace LarderLane;

/// <summary>The screen of the four box slots.</summary>
public sealed class CardOpenScreen
{
    public static CardOpenScreen? instance => null;             // [Later] the screen itself

    public void InitAllCardItem() { }
}
