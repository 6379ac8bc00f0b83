namespace LarderLane;

/// <summary>The gold plate of the dinner table.</summary>
public sealed partial class Dinner_GoldPlate_ctl
{
    public static DinnerScreen.PlateState curPlateState;
}
