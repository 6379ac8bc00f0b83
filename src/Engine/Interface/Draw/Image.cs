using System.Numerics;

namespace LarderLane.Engine;

public enum FillMode { Whole, Horizontal, Vertical, Radial }

/// <summary>Shows a sprite in its rectangle. Without one it shows nothing, but still takes taps.</summary>
public sealed class Image : Graphic
{
    Sprite? _sprite;
    FillMode _fill;
    float _amount = 1;

    public Sprite? Sprite { get => _sprite; set => Change(ref _sprite, value); }

    /// <summary>Shows only a share of the picture: a bar from the left or from below, or a pie clockwise from the top.</summary>
    public FillMode Fill { get => _fill; set => Change(ref _fill, value); }
    public float FillAmount { get => _amount; set => Change(ref _amount, Maths.Clamp01(value)); }

    /// <summary>The other end first: from the right, from above, counter-clockwise.</summary>
    public bool FillReversed { get; set; }

    /// <summary>Keeps the picture's own proportions inside the rectangle.</summary>
    public bool KeepsShape { get; set; } = true;

    /// <summary>Adds light to what lies below instead of covering it.</summary>
    public bool Glows { get; set; }

    public void SetNativeSize()
    {
        if (_sprite != null) Rect.Size = _sprite.Size;
    }
}
