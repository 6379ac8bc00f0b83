using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Children one after the other along an axis.</summary>
public abstract class LineLayout : LayoutGroup
{
    public float Spacing { get; set; }

    /// <summary>Gives children the length that they need along the line, and flexible ones a share of the room left over.</summary>
    public bool SizesAlong { get; set; }

    /// <summary>Makes children as wide as the line itself.</summary>
    public bool FillsAcross { get; set; }

    private protected abstract Axis Axis { get; }
    Axis Across => Axis == Axis.Horizontal ? Axis.Vertical : Axis.Horizontal;

    public override Vector2 PreferredSize
    {
        get
        {
            var children = Placed;
            float along = Math.Max(0, children.Count - 1) * Spacing, across = 0;
            foreach (var child in children)
            {
                along += Length(child);
                across = Math.Max(across, FillsAcross ? LayoutSystem.Preferred(child, Across) : LayoutSystem.Size(child, Across) * ScaleOf(child, Across));
            }
            return (Axis == Axis.Horizontal ? new Vector2(along, across) : new(across, along)) + new Vector2(Left + Right, Top + Bottom);
        }
    }

    public override void Arrange()
    {
        var own = ((RectTransform)Transform).Size - new Vector2(Left + Right, Top + Bottom);
        bool row = Axis == Axis.Horizontal;
        float room = row ? own.X : own.Y, width = row ? own.Y : own.X, used = 0, flexible = 0;
        var children = Placed;
        foreach (var child in children)
        {
            used += Length(child) + Spacing;
            if (SizesAlong) flexible += child.Object.Get<LayoutElement>()?.Flexible ?? 0;
        }
        used -= Spacing;
        float left = Math.Max(0, room - used), at = flexible > 0 ? 0 : Start(row ? AlignX : AlignY, room, used);
        foreach (var child in children)
        {
            float length = Length(child);
            if (flexible > 0) length += left * (child.Object.Get<LayoutElement>()?.Flexible ?? 0) / flexible;
            float across = FillsAcross ? width : LayoutSystem.Size(child, Across) * ScaleOf(child, Across);
            if (SizesAlong || FillsAcross)
            {
                float a = SizesAlong ? length : row ? child.Width : child.Height, b = FillsAcross ? width : row ? child.Height : child.Width;
                child.Size = row ? new(a, b) : new(b, a);
            }
            float offset = Start(row ? AlignY : AlignX, width, across);
            Put(child, Left + (row ? at : offset), Top + (row ? offset : at));
            at += length + Spacing;
        }
    }

    float Length(RectTransform child) => SizesAlong ? LayoutSystem.Preferred(child, Axis) : LayoutSystem.Size(child, Axis) * ScaleOf(child, Axis);
    static float ScaleOf(RectTransform child, Axis axis) => axis == Axis.Horizontal ? child.LocalScale.X : child.LocalScale.Y;
}
