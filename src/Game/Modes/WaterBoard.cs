namespace LarderLane;

/// <summary>A board that carries the runner over the water in one lane.</summary>
public sealed partial class WaterBoard : BaseO, ITouchByCharacter
{
    static readonly Scoped<Action<int>?> getOn = new(), getOff = new();

    /// <summary>Told with the lane, 0 to 2.</summary>
    public static event Action<int>? GetOnWaterBoard { add => getOn.Value += value; remove => getOn.Value -= value; }
    public static event Action<int>? GetOffWaterBoard { add => getOff.Value += value; remove => getOff.Value -= value; }

    public bool BeTouched() => false;                               // [Later] the ride
}
