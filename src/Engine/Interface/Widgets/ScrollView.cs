using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A window on something larger, moved by dragging and by the wheel. Put a <see cref="ClipMask"/> beside it.</summary>
public class ScrollView : Component
{
    /// <summary>What moves; a child of this object.</summary>
    public RectTransform? Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Goes on for a while after a throw.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Can be pulled a little beyond its ends and comes back.</summary>
    public bool Elastic { get; set; } = true;

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Called with the normalized position after every move.</summary>
    public Action<Vector2>? Moved { get; set; }

    /// <summary>From (0, 0), left and bottom, to (1, 1), right and top. Values beyond are possible.</summary>
    public Vector2 NormalizedPosition { get; set; }
    public float HorizontalPosition { get => NormalizedPosition.X; set => NormalizedPosition = new(value, NormalizedPosition.Y); }
    public float VerticalPosition { get => NormalizedPosition.Y; set => NormalizedPosition = new(NormalizedPosition.X, value); }

    /// <summary>Moves the content by canvas units, not beyond its ends.</summary>
    public virtual void ScrollBy(Vector2 offset) { }

    /// <summary>Glides until a part of the content is in view.</summary>
    public void Reveal(RectTransform part, bool atOnce = false) { }
    public void Stop() => Velocity = default;
}
