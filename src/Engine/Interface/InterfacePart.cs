namespace LarderLane.Engine;

/// <summary>A component whose changes are seen in the interface.</summary>
public abstract class InterfacePart : Component
{
    public RectTransform Rect => (RectTransform)Transform;

    protected internal override void OnEnable() => InterfaceSystem.MarkChanged();
    protected internal override void OnDisable() => InterfaceSystem.MarkChanged();

    private protected static bool Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;
        field = value;
        InterfaceSystem.MarkChanged();
        return true;
    }
}
