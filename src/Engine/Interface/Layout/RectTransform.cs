using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A rectangle of the interface. It hangs by its anchors (shares of the parent's rectangle) and its pivot (a share of its own);
/// place and size can be read and written in every form, and all forms agree.
/// </summary>
public class RectTransform : Transform
{
    Vector2 _anchorMin = new(0.5f), _anchorMax = new(0.5f), _pivot = new(0.5f), _anchored, _sizeDelta = new(100);
    Vector2 _size;
    float _z;
    bool _sizeKnown;

    public Vector2 AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value); }
    public Vector2 AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value); }
    public Vector2 Pivot { get => _pivot; set => Set(ref _pivot, value); }

    /// <summary>Both anchors at once: one point of the parent.</summary>
    public Vector2 Anchor { get => _anchorMin; set { AnchorMin = value; AnchorMax = value; } }

    /// <summary>Place of the pivot seen from the anchors.</summary>
    public Vector2 AnchoredPosition { get => _anchored; set => Set(ref _anchored, value); }

    /// <summary>Size beyond what the anchors span; the size itself when they are one point.</summary>
    public Vector2 SizeDelta { get => _sizeDelta; set => Set(ref _sizeDelta, value); }

    /// <summary>The size as it is drawn, before scaling.</summary>
    public Vector2 Size
    {
        get
        {
            if (_sizeKnown) return _size;
            _ = Matrix;                     // once the matrix is clean, any change above is passed down to here
            _size = ParentRect.Size * (_anchorMax - _anchorMin) + _sizeDelta;
            _sizeKnown = Object != null;
            return _size;
        }
        set => SizeDelta = value - ParentRect.Size * (_anchorMax - _anchorMin);
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    /// <summary>The lower left corner seen from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _anchored - _sizeDelta * _pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - _pivot);
        }
    }

    /// <summary>The upper right corner seen from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => _anchored + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * _pivot;
        }
    }

    /// <summary>The rectangle in its own space, where the pivot is zero.</summary>
    public Rect Rect
    {
        get
        {
            var size = Size;
            return new(-_pivot.X * size.X, -_pivot.Y * size.Y, size.X, size.Y);
        }
    }

    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + _anchored, _z);
        set
        {
            if (_z != value.Z)
            {
                _z = value.Z;
                Touch();
            }
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;
        }
    }

    /// <summary>Fills the parent, leaving the given margins free.</summary>
    public RectTransform Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new(left, bottom);
        OffsetMax = new(-right, -top);
        return this;
    }

    /// <summary>A world point in shares of this rectangle: (0, 0) lower left, (1, 1) upper right.</summary>
    public Vector2 ToShare(Vector3 world)
    {
        var local = ToLocal(world);
        var rect = Rect;
        return new(rect.Width == 0 ? 0 : (local.X - rect.X) / rect.Width, rect.Height == 0 ? 0 : (local.Y - rect.Y) / rect.Height);
    }

    Rect ParentRect => Parent is RectTransform parent ? parent.Rect : default;

    Vector2 AnchorPoint
    {
        get
        {
            var parent = ParentRect;
            return parent.Min + parent.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot);
        }
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Touch();
    }

    protected override void OnTouched()
    {
        _sizeKnown = false;
        if (Object.IsLive) InterfaceSystem.MarkChanged();
    }
}
