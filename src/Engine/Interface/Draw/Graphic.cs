namespace LarderLane.Engine;

/// <summary>Something that is seen in the interface and can stop a tap.</summary>
public abstract class Graphic : Component
{
    Color _color = Color.White;
    bool _grey;

    public Color Color { get => _color; set => Change(ref _color, value); }
    public float Alpha { get => _color.A; set => Color = _color.WithAlpha(value); }

    /// <summary>Drawn without colours, as things are that can't be had yet.</summary>
    public bool Grey { get => _grey; set => Change(ref _grey, value); }

    /// <summary>Whether taps end here instead of reaching what lies behind.</summary>
    public bool TakesTaps { get; set; } = true;

    public RectTransform Rect => (RectTransform)Transform;

    protected internal override void OnEnable() => InterfaceSystem.MarkChanged();
    protected internal override void OnDisable() => InterfaceSystem.MarkChanged();

    private protected static void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        InterfaceSystem.MarkChanged();
    }
}
