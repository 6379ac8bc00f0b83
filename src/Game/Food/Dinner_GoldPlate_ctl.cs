namespace LarderLane;

/// <summary>The gold plate of the dinner table.</summary>
public sealed partial class Dinner_GoldPlate_ctl
{
    static readonly Scoped<DinnerScreen.PlateState> plate = new();
    public static DinnerScreen.PlateState curPlateState { get => plate.Value; set => plate.Value = value; }
}
