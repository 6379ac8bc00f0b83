namespace LarderLane;

/// <summary>The clock of a running power-up.</summary>
public sealed record ActiveProp
{
    public PropType type;

    /// <summary>Seconds; below 0 while the helmet cools down.</summary>
    public float timeLeft;
    public float timeActivated;
}
