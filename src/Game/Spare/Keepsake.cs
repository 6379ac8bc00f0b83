namespace LarderLane;

/// <summary>A souvenir of a city, and how it is earned.</summary>
public sealed class Keepsake
{
    public string sakeName = "", iconName = "", city = "", tip = "";
    public ICondition? condition;

    public bool IfMeet() => condition?.IfMeet() == true;
}
