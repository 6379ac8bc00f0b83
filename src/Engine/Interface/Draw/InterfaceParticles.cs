using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// A fountain of small sprites inside the interface: sparks, confetti, steam. They are born anywhere in its rectangle and are drawn in
/// its place in the tree. Lengths are canvas units, times seconds, angles degrees.
/// </summary>
public sealed class InterfaceParticles : Graphic
{
    struct Particle
    {
        public Vector2 Place, Speed;
        public float Age, Life, Size, Turn, Spin;
        public int Look;
    }

    [NotCopied] Particle[]? _particles;
    float _due, _played;
    int _count;

    public InterfaceParticles() => TakesTaps = false;

    /// <summary>Each particle is one of these, in one of the colours.</summary>
    public Sprite[] Sprites { get; set; } = [];
    public Color[] Colors { get; set; } = [Color.White];

    public bool PlaysOnEnable { get; set; } = true;
    public bool Loops { get; set; } = true;
    public float Duration { get; set; } = 1;
    public float Emission { get; set; } = 20;

    /// <summary>Particles at once at the beginning of each round.</summary>
    public int Burst { get; set; }
    public int Most { get; set; } = 80;

    public (float Min, float Max) Life { get; set; } = (0.6f, 1.2f);
    public (float Min, float Max) Speed { get; set; } = (60, 160);
    public (float Min, float Max) Size { get; set; } = (16, 32);
    /// <summary>Degrees at birth.</summary>
    public (float Min, float Max) Turn { get; set; } = (0, 360);
    public (float Min, float Max) Spin { get; set; } = (-90, 90);

    /// <summary>Where they fly, 0 upwards and clockwise from there, and how far they stray to each side.</summary>
    public float Direction { get; set; }
    public float Spread { get; set; } = 180;

    /// <summary>Downwards speed gained each second.</summary>
    public float Gravity { get; set; }

    /// <summary>Share of the speed lost in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Size at birth and at death, as shares of the particle's own.</summary>
    public (float Start, float End) Growth { get; set; } = (1, 0.3f);

    /// <summary>Adds light to what lies below.</summary>
    public bool Glows { get; set; }

    public bool IsPlaying { get; private set; }
    public bool IsAlive => IsPlaying || _count > 0;

    public void Play()
    {
        IsPlaying = true;
        (_played, _due) = (0, Burst);
    }

    /// <summary>Ends the birth of new ones; what is in the air lives on.</summary>
    public void Stop() => IsPlaying = false;

    public void Clear() => _count = 0;

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Clear();
        if (PlaysOnEnable) Play();
    }

    protected internal override void LateUpdate()
    {
        if (!IsAlive) return;
        float seconds = Time.UnscaledDelta;            // they go on while the game stands still
        var particles = _particles ??= new Particle[Most];
        for (int i = _count - 1; i >= 0; i--)
        {
            ref var p = ref particles[i];
            p.Age += seconds;
            if (p.Age >= p.Life)
            {
                p = particles[--_count];
                continue;
            }
            p.Speed = p.Speed * MathF.Max(0, 1 - Drag * seconds) - new Vector2(0, Gravity * seconds);
            p.Place += p.Speed * seconds;
            p.Turn += p.Spin * seconds;
        }
        if (IsPlaying) Emit(particles, seconds);
        InterfaceSystem.MarkChanged();
    }

    void Emit(Particle[] particles, float seconds)
    {
        _played += seconds;
        _due += Emission * seconds;
        for (; _due >= 1; _due--)
            if (_count < particles.Length && Sprites.Length > 0) particles[_count++] = Born();
        if (_played < Duration) return;
        if (Loops) Play();
        else Stop();
    }

    Particle Born()
    {
        var area = Rect.Rect;
        float angle = (Direction + Random(-Spread, Spread)) * Maths.Radians;
        return new()
        {
            Place = area.Min + area.Size * new Vector2(Random(0, 1), Random(0, 1)),
            Speed = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * Random(Speed.Min, Speed.Max),
            Life = Random(Life.Min, Life.Max), Size = Random(Size.Min, Size.Max), Spin = Random(Spin.Min, Spin.Max),
            Turn = Random(Turn.Min, Turn.Max),
            Look = System.Random.Shared.Next(1 << 20),
        };
    }

    // The game's own random numbers are left alone: what is seen must not change what happens.
    static float Random(float low, float high) => low + (high - low) * System.Random.Shared.NextSingle();

    private protected override void OnPaint(Painter painter, float zoom)
    {
        for (int i = 0; i < _count; i++)
        {
            ref readonly var p = ref _particles![i];
            var sprite = Sprites[p.Look % Sprites.Length];
            float age = p.Age / p.Life, width = p.Size * zoom * Maths.Lerp(Growth.Start, Growth.End, age);
            float alpha = MathF.Min(1, MathF.Min(age * 8, (1 - age) * 3));
            uint color = painter.Pack(Colors[p.Look / 7 % Colors.Length] * Color.WithAlpha(Color.A * alpha), Glows);
            painter.Turned(sprite, p.Place.X * zoom, -p.Place.Y * zoom, width, Size.Max * zoom, p.Turn, color);
        }
    }
}
