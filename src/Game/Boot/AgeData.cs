namespace LarderLane;

/// <summary>One entry of the wheel of birth years.</summary>
public sealed record AgeData(string yearData = "");
