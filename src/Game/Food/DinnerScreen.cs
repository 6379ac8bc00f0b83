namespace LarderLane;

/// <summary>The dinner table.</summary>
public sealed partial class DinnerScreen
{
    static readonly Scoped<DinnerScreen?> _instace = new();
    static readonly Scoped<bool> _isGoldCook = new(), _fromLevel = new();

    public static DinnerScreen? instace => _instace.Value;

    /// <summary>Whether the gold plate gets the next dish.</summary>
    public static bool IsGoldCook { get => _isGoldCook.Value; set => _isGoldCook.Value = value; }

    /// <summary>The player comes here to gain levels, and is shown how.</summary>
    public static bool IsfromLevelToshowTip { get => _fromLevel.Value; set => _fromLevel.Value = value; }

    static readonly Scoped<PlateState> plate = new();
    public static PlateState curPlateState { get => plate.Value; set => plate.Value = value; }

    public bool triggleBtn;

    /// <summary>The bag into which ingredients fly.</summary>
    public Transform? BagPostion;
}
