namespace LarderLane.Engine;

/// <summary>The look of a text. Sizes are in canvas units; outline, drop and weight in shares of the text size.</summary>
public sealed record TextStyle
{
    /// <summary>The game's typeface is heavy; its lighter weight is for longer texts.</summary>
    public bool Light { get; init; }
    public float Size { get; init; } = 28;
    public Color Color { get; init; } = Color.White;

    /// <summary>Colour at the foot of the letters, when it differs from that at their head.</summary>
    public Color? FootColor { get; init; }
    public float Outline { get; init; }

    /// <summary>How far the outline reaches down as a shadow.</summary>
    public float Drop { get; init; }
    public float LineHeight { get; init; } = 1.2f;
}
