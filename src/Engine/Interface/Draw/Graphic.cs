namespace LarderLane.Engine;

/// <summary>Something that is seen in the interface and can stop a tap.</summary>
public abstract class Graphic : InterfacePart
{
    Color _color = Color.White;
    bool _grey;
    Settler _scale;

    public Color Color { get => _color; set => Change(ref _color, value); }
    public float Alpha { get => _color.A; set => Color = _color.WithAlpha(value); }

    /// <summary>Drawn without colours, as things are that can't be had yet.</summary>
    public bool Grey { get => _grey; set => Change(ref _grey, value); }

    /// <summary>Whether taps end here instead of reaching what lies behind.</summary>
    public bool TakesTaps { get; set; } = true;

    /// <summary>Is also seen beside the 9:16 picture, where it reaches so far and the window has room. Everything else ends at its edges.</summary>
    public bool FillsWindow { get; set; }

    /// <summary>Shows it; only called when it can be seen.</summary>
    private protected virtual void OnPaint(Painter painter, float pixelsPerUnit) { }

    internal void Paint(Painter painter)
    {
        float scale = _scale.Next(painter.Scale, painter.PixelsPerUnit, painter);
        painter.Use(scale);
        OnPaint(painter, scale);
    }
}
