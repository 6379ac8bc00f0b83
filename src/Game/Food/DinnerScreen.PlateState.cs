namespace LarderLane;

public partial class DinnerScreen
{
    /// <summary>What a plate is doing.</summary>
    public enum PlateState
    {
        None, Cooking, CookFinish, Open, Close,
    }
}
