namespace LarderLane.Engine;

/// <summary>Goes to a state, from anywhere, at the moment when a parameter is set to a value.</summary>
public sealed record AnimatorTransition(string Parameter, int Value, string To);
