namespace LarderLane;

/// <summary>Brings all services up in their one order when the first scene is made, and stays as long as the program.</summary>
public sealed partial class GlobalInit : Component
{
    static readonly Scoped<GlobalInit?> _instance = new();
    public static GlobalInit Instance => _instance.Value!;

    /// <summary>Whole seconds after the start at which the server told its time.</summary>
    public long StartGetServiceTime;
}
