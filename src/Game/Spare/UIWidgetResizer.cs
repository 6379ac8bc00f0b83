namespace LarderLane;

/// <summary>Marks a part whose background reaches beyond it.</summary>
public sealed class UIWidgetResizer : Component
{
    public const int _pixelsOutsideTheBackground = 84;
    public Image? _anchorBackground;
}
