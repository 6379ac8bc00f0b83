namespace LarderLane.Engine;

/// <summary>
/// A layer of the interface with its own place in the drawing order; taps reach the highest one first. Switched off it is
/// neither drawn nor hit. One that hangs below no other rectangle covers the picture: 720 x 1280 units, half as large in the
/// world, where all canvases share one space with its middle at (0, 0).
/// </summary>
public sealed class Canvas : Component, IPicture
{
    public const float Width = 720, Height = 1280, RootScale = 0.5f;

    int? _order;

    /// <summary>Higher canvases cover lower ones, and cameras with a lower number. One without an own order stays in its place in the tree.</summary>
    public new int Order
    {
        get => _order ?? Above?.Order ?? 0;
        set
        {
            _order = value;
            InterfaceSystem.MarkChanged();
        }
    }

    internal bool HasOwnOrder => _order != null;

    /// <summary>Drawn for itself, not as a part of the canvas above.</summary>
    internal bool IsLayer => HasOwnOrder || Above == null;
    internal int FirstCommand { get; set; }
    internal int LastCommand { get; set; }

    Canvas? Above => Object?.Parent?.GetInParents<Canvas>();

    void IPicture.Draw(in PictureArea area)
    {
        if (IsLayer) World.Current.Interface.Draw(this, area);
    }

    protected internal override void Awake()
    {
        if (Transform is not RectTransform rect)
        {
            Log.Error($"The canvas on {Object.Path} has no rectangle: its object needs a RectTransform.");
            return;
        }
        if (rect.Parent is RectTransform) return;
        rect.Anchor = rect.Pivot = new(0.5f);
        rect.SizeDelta = new(Width, Height);
        if (rect.Parent == null) rect.LocalScale = new(RootScale);
    }

    protected internal override void OnEnable() => World.Current.Interface.Add(this);
    protected internal override void OnDisable() => World.Current.Interface.Remove(this);
}
