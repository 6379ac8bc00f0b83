namespace LarderLane.Engine;

/// <summary>Shows a value from 0 to 1: a progress bar, or a mark that stands somewhere along a line.</summary>
public sealed class Slider : InterfacePart
{
    float _value;

    public float Value
    {
        get => _value;
        set
        {
            value = float.IsNaN(value) ? 0 : Maths.Clamp01(value);
            if (_value == value) return;
            _value = value;
            Show();
        }
    }

    /// <summary>Reaches from the left end of its parent to the value; a stretching part keeps its round ends.</summary>
    public RectTransform? Fill { get; set; }

    /// <summary>Stands at the value, between the ends of its parent.</summary>
    public RectTransform? Handle { get; set; }

    protected internal override void OnEnable() => Show();

    void Show()
    {
        if (Fill != null)
        {
            Fill.AnchorMax = Fill.AnchorMax with { X = _value };
            Fill.Object?.SetActive(_value > 0);
        }
        if (Handle != null)
        {
            Handle.AnchorMin = Handle.AnchorMin with { X = _value };
            Handle.AnchorMax = Handle.AnchorMax with { X = _value };
        }
        InterfaceSystem.MarkChanged();
    }
}
