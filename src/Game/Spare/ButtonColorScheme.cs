namespace LarderLane;

/// <summary>The colours of a kind of buttons, as far as it has any.</summary>
public sealed record ButtonColorScheme(Color? light, Color? selected, Color? unavailable, Color? original);
