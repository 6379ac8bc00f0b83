namespace LarderLane;

/// <summary>
/// The dark sheet behind a popup. It fades in, and out again while another popup lies above: however many there are, it is dark only once.
/// </summary>
public sealed class Dims : Component
{
    const float Seconds = 0.22f;

    public float Depth = 0.62f;

    /// <summary>It stays light for so many seconds.</summary>
    public float Delay;

    float _left;

    Image _sheet = null!;
    UIBaseScreen? _popup;

    protected override void Awake()
    {
        _sheet = Get<Image>()!;
        _popup = GetInParents<UIBaseScreen>();
    }

    protected override void OnEnable() => (_sheet.Alpha, _left) = (0, Delay);

    protected override void LateUpdate()
    {
        if (_left > 0)
        {
            _left -= Time.UnscaledDelta;
            return;
        }
        float aim = _popup is { hasFocus: false } ? 0 : Depth, way = aim - _sheet.Alpha, step = Time.UnscaledDelta * Depth / Seconds;
        if (way != 0) _sheet.Alpha = MathF.Abs(way) <= step ? aim : _sheet.Alpha + MathF.Sign(way) * step;
    }
}
