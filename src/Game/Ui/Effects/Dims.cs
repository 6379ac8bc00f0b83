namespace LarderLane;

/// <summary>
/// The dark sheet behind a popup. It fades in, and out again while another popup lies above: however many there are, it is dark only once,
/// and never lighter than the darkest of them wants it.
/// </summary>
public sealed class Dims : Component
{
    public const float Usual = 0.62f;
    const float Seconds = 0.22f;

    public float Depth = Usual;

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
        float behind = MathF.Max(0, 1 - (1 - Depth) / (1 - Usual)), aim = _popup is { hasFocus: false } ? behind : Depth;
        float way = aim - _sheet.Alpha, step = Time.UnscaledDelta * Depth / Seconds;
        if (way != 0) _sheet.Alpha = MathF.Abs(way) <= step ? aim : _sheet.Alpha + MathF.Sign(way) * step;
    }
}
