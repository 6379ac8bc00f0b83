namespace LarderLane.Engine;

/// <summary>A value between two ends: a progress bar, or with a handle something to pull.</summary>
public sealed class Slider : InterfacePart, IPointerDown, IDrag
{
    float _value, _min, _max = 1;

    public float Min { get => _min; set { _min = value; Show(); } }
    public float Max { get => _max; set { _max = value; Show(); } }

    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(float.IsNaN(value) ? _min : value, _min, Math.Max(_min, _max));
            if (_value == value) return;
            _value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    /// <summary>Where the value stands between the ends, from 0 to 1.</summary>
    public float Share { get => Maths.InverseLerp(_min, _max, _value); set => Value = Maths.Lerp(_min, _max, value); }

    public Axis Axis { get; set; }

    /// <summary>Whether the player may pull it.</summary>
    public bool Interactable { get; set; }

    /// <summary>Reaches from the left end of its parent to the value; a stretching part keeps its round ends.</summary>
    public RectTransform? Fill { get; set; }

    /// <summary>Stands at the value, between the ends of its parent.</summary>
    public RectTransform? Handle { get; set; }
    public Action<float>? Changed { get; set; }

    protected internal override void OnEnable() => Show();

    public void OnPointerDown(PointerEvent e) => Pull(e);
    public void OnDrag(PointerEvent e) => Pull(e);

    void Pull(PointerEvent e)
    {
        if (!Interactable || InterfaceSystem.IsLocked(Object)) return;
        var track = Handle?.Parent as RectTransform ?? Rect;
        var share = track.ToShare(e.Position);
        Share = Axis == Axis.Horizontal ? share.X : share.Y;
    }

    void Show()
    {
        float share = Share;
        bool row = Axis == Axis.Horizontal;
        if (Fill != null)
        {
            Fill.AnchorMax = row ? new(share, Fill.AnchorMax.Y) : new(Fill.AnchorMax.X, share);
            Fill.Object?.SetActive(share > 0);
        }
        if (Handle != null)
        {
            Handle.AnchorMin = row ? new(share, Handle.AnchorMin.Y) : new(Handle.AnchorMin.X, share);
            Handle.AnchorMax = row ? new(share, Handle.AnchorMax.Y) : new(Handle.AnchorMax.X, share);
        }
        InterfaceSystem.MarkChanged();
    }
}
