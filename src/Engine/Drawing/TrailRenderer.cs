using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A ribbon that its object draws behind itself.</summary>
public sealed class TrailRenderer : EffectRenderer
{
    const int MaxKnots = 64;
    const float Step = 1;                   // way between two points

    readonly (Vector3 Place, float Born)[] _knots = new (Vector3, float)[MaxKnots];
    int _first, _count;

    /// <summary>Seconds until a point of the trail has vanished; 0 draws none.</summary>
    public float Time { get; set; } = 0.5f;
    public float StartWidth { get; set; } = 1;
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.Clear;
    public bool Emitting { get; set; } = true;

    public void Clear() => _count = 0;

    public override Bounds Bounds
    {
        get
        {
            var box = new Bounds(Transform.Position, Transform.Position);
            for (int i = 0; i < _count; i++) box = box.With(At(i).Place);
            return box;
        }
    }

    ref (Vector3 Place, float Born) At(int index) => ref _knots[(_first + index) % MaxKnots];

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Clear();
    }

    protected internal override void LateUpdate()
    {
        float now = Engine.Time.Now;
        while (_count > 0 && now - At(0).Born > Time) DropOldest();
        if (!Emitting || Time <= 0) return;
        var here = Transform.Position;
        if (_count > 0 && Vector3.DistanceSquared(At(_count - 1).Place, here) < Step * Step) return;
        if (_count == MaxKnots) DropOldest();
        _count++;
        At(_count - 1) = (here, now);
    }

    void DropOldest()
    {
        _first = (_first + 1) % MaxKnots;
        _count--;
    }

    internal override void Collect(Effects into)
    {
        if (_count == 0) return;
        Span<Effects.Knot> knots = stackalloc Effects.Knot[_count + 1];
        float now = Engine.Time.Now;
        var tint = Tint * (Color)Material.Tint;
        for (int i = 0; i <= _count; i++)
        {
            bool head = i == _count;
            if (head && !Emitting) { knots = knots[..i]; break; }
            float age = head ? 0 : Maths.Clamp01((now - At(i).Born) / Time);
            knots[i] = new(head ? Transform.Position : At(i).Place, StartWidth * (1 - age), Color.Lerp(StartColor, EndColor, age) * tint);
        }
        into.AddRibbon(knots);
    }
}
