using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Places the active children of its object. It does so by itself whenever something has changed.</summary>
public abstract class LayoutGroup : Component, ILayout
{
    [NotCopied] List<RectTransform>? _children;

    public float Left { get; set; }
    public float Right { get; set; }
    public float Top { get; set; }
    public float Bottom { get; set; }

    /// <summary>The free room along all four edges.</summary>
    public float Padding { set => Left = Right = Top = Bottom = value; }

    /// <summary>Where the children stand in room that they don't fill.</summary>
    public Align AlignX { get; set; } = Align.Center;
    public Align AlignY { get; set; } = Align.Center;

    /// <summary>The size that the children need, with padding.</summary>
    public abstract Vector2 PreferredSize { get; }

    /// <summary>Places the children now, for code that needs their places in the same call.</summary>
    public abstract void Arrange();

    private protected List<RectTransform> Placed
    {
        get
        {
            _children ??= [];
            _children.Clear();
            foreach (var child in Object.ChildList)
                if (child.Active && child.Transform is RectTransform rect) _children.Add(rect);
            return _children;
        }
    }

    /// <summary>Puts the upper left corner of a child at a place counted from this object's upper left corner, y downwards.</summary>
    private protected void Put(RectTransform child, float x, float y)
    {
        Rect own = ((RectTransform)Transform).Rect, rect = child.Rect;
        var scale = child.LocalScale;
        child.LocalPosition = new(own.X + x - rect.X * scale.X, own.Y + own.Height - y - (rect.Y + rect.Height) * scale.Y, child.LocalPosition.Z);
    }

    private protected static float Start(Align align, float room, float size) =>
        align switch { Align.Start => 0, Align.Center => (room - size) / 2, _ => room - size };

    protected internal override void OnEnable() => World.Current.Interface.Layouts.Add(this);
    protected internal override void OnDisable() => World.Current.Interface.Layouts.Remove(this);
}
