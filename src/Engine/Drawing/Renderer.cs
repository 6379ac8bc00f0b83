namespace LarderLane.Engine;

/// <summary>A component that is seen by cameras whose layer mask holds its object's layer.</summary>
public abstract class Renderer : Component
{
    public Material Material { get; set; } = Material.Default;

    /// <summary>Multiplied with the colours of the surface, for this object alone.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>The box around everything that is drawn, in the world. Also answers without a window.</summary>
    public abstract Bounds Bounds { get; }
}
