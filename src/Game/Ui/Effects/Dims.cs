namespace LarderLane;

/// <summary>
/// The dark sheet behind a popup. It fades in, and out again while another popup lies above: however many there are, it is dark only once.
/// </summary>
public sealed class Dims : Component
{
    const float Seconds = 0.22f;

    public float Depth = 0.62f;

    Image _sheet = null!;
    UIBaseScreen? _popup;

    protected override void Awake()
    {
        _sheet = Get<Image>()!;
        _popup = GetInParents<UIBaseScreen>();
    }

    protected override void OnEnable() => _sheet.Alpha = 0;

    protected override void LateUpdate()
    {
        float aim = _popup is { hasFocus: false } ? 0 : Depth, way = aim - _sheet.Alpha, step = Time.UnscaledDelta * Depth / Seconds;
        if (way != 0) _sheet.Alpha = MathF.Abs(way) <= step ? aim : _sheet.Alpha + MathF.Sign(way) * step;
    }
}
