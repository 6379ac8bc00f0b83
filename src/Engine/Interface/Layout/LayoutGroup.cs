using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Places the active children of its object. It does so by itself whenever something has changed.</summary>
public abstract class LayoutGroup : Component
{
    public float Left { get; set; }
    public float Right { get; set; }
    public float Top { get; set; }
    public float Bottom { get; set; }

    /// <summary>The free room along all four edges.</summary>
    public float Padding { set => Left = Right = Top = Bottom = value; }

    public Align AlignX { get; set; } = Align.Center;
    public Align AlignY { get; set; } = Align.Center;

    /// <summary>The size that the children need, with padding.</summary>
    public abstract Vector2 PreferredSize { get; }

    /// <summary>Places the children now, for code that needs their places in the same call.</summary>
    public abstract void Arrange();
}
