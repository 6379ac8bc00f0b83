namespace LarderLane.Engine;

/// <summary>Toggles of which at most one is on. It finds those below its object; others name it as their group.</summary>
public sealed class ToggleGroup : Component
{
    public bool MayBeEmpty { get; set; }

    internal void SwitchOthersOff(Toggle chosen) { }
}
