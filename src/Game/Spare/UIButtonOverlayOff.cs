namespace LarderLane;

/// <summary>Says of which kind a button is, and so which colours it has.</summary>
public sealed class UIButtonOverlayOff : Component
{
    public enum ButtonType { Custom, Primary, Tertiary, Footer_shop }

    public ButtonType buttonType;
}
