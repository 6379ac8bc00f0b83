namespace LarderLane;

/// <summary>Sells what a purchase lacked.</summary>
public sealed class NotEnoughMoneyPopUp
{
    public static NotEnoughMoneyPopUp? instance => null;        // [Later] the popup itself

    public void SetInfo(int missing) { }
}
