namespace LarderLane;

/// <summary>The dinner table.</summary>
public sealed partial class DinnerScreen
{
    public static DinnerScreen? instace { get; private set; }

    /// <summary>Whether the gold plate gets the next dish.</summary>
    public static bool IsGoldCook;

    /// <summary>The player comes here to gain levels, and is shown how.</summary>
    public static bool IsfromLevelToshowTip;

    /// <summary>The recipe book was opened by its own button, not to order for one plate.</summary>
    public static bool recipeOrder;

    public static PlateState curPlateState;

    public bool triggleBtn;

    /// <summary>The bag into which ingredients fly.</summary>
    public Transform? BagPostion;
}
