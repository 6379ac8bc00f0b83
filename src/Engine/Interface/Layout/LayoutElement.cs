namespace LarderLane.Engine;

/// <summary>What a row, column or fitter should know about its object. Values below 0 are left to the object itself.</summary>
public sealed class LayoutElement : Component
{
    public float Width { get; set; } = -1;
    public float Height { get; set; } = -1;

    /// <summary>Its share of the room that is left over along the row or column.</summary>
    public float Flexible { get; set; }
}
