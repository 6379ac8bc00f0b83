namespace LarderLane;

/// <summary>Marks a list that shall stand on whole pixels; the painter sees to that by itself.</summary>
public sealed class ScrollPanelPixelPerfect : Component
{
    public float _pixelFactor = 1;
    public Transform? _transform;
    public ScrollView? dragPanel;
}
