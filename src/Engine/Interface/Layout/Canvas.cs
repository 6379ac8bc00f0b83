using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A layer of the interface with its own place in the drawing order; taps reach the highest one first. Switched off it is
/// neither drawn nor hit. One that hangs below no other rectangle covers the picture: 720 x 1280 units, half as large in the
/// world, where all canvases share one space with its middle at (0, 0).
/// </summary>
public sealed class Canvas : Component, IPicture
{
    public const float Width = 720, Height = 1280, RootScale = 0.5f;
    const float Widest = Height * 16 / 9;

    /// <summary>
    /// The window in canvas units. A tall one makes the canvases higher, so what hangs by their edges hangs by the window's; in a wide one
    /// they stay a column in its middle, and <see cref="Graphic.FillsWindow"/> and <see cref="Image.GoesOn"/> fill the rest.
    /// </summary>
    public static Vector2 Room => Picture.WindowSize / Picture.Size * new Vector2(Width, Height);

    /// <summary>
    /// It is as broad as the window, at most one of 16 : 9, and takes along what hangs by its sides. What slides over its edges is seen in
    /// the whole window.
    /// </summary>
    public bool IsWide { get; init; }

    internal float Breadth => IsWide ? Math.Clamp(Room.X, Width, Widest) : Width;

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
        if (rect.Parent is not RectTransform) rect.Anchor = rect.Pivot = new(0.5f);
        else if (IsWide) (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { X = 0.5f }, rect.AnchorMax with { X = 0.5f });
        if (rect.Parent == null) rect.LocalScale = new(RootScale);
    }

    /// <summary>Takes the height that the window has, and a wide one its width.</summary>
    internal void Fit()
    {
        if (Transform is not RectTransform rect) return;
        if (rect.Parent is not RectTransform) rect.SizeDelta = new(Breadth, Room.Y);
        else if (IsWide) rect.SizeDelta = rect.SizeDelta with { X = Breadth };
    }

    protected internal override void OnEnable()
    {
        Fit();
        World.Current.Interface.Add(this);
    }

    protected internal override void OnDisable() => World.Current.Interface.Remove(this);
}
