namespace LarderLane.Engine;

/// <summary>A value between two ends: a progress bar, or with a handle something to pull.</summary>
public sealed class Slider : Component
{
    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public float Value { get; set; }
    public bool Interactable { get; set; } = true;

    /// <summary>Its width grows with the value, between the ends of its parent.</summary>
    public RectTransform? Fill { get; set; }
    public RectTransform? Handle { get; set; }
    public Action<float>? Changed { get; set; }
}
