using System.Numerics;

namespace LarderLane.Engine;

/// <summary>A fountain of small pictures. All settings may change while it plays; those of a particle are drawn at its birth.</summary>
public sealed class ParticleSystem : EffectRenderer
{
    struct Particle
    {
        public Vector3 Position, Velocity;
        public float Age, Life, Size, Angle, Spin;
        public Color Color;
    }

    // ---- what is born
    public bool PlaysOnAwake { get; set; } = true;
    public bool Loops { get; set; } = true;
    /// <summary>Seconds of one round of emission.</summary>
    public float Duration { get; set; } = 1;
    public float Delay { get; set; }
    /// <summary>Particles a second.</summary>
    public float Emission { get; set; } = 20;
    /// <summary>Particles at once at the begin of each round.</summary>
    public int Burst { get; set; }
    public int MaxParticles { get; set; } = 64;
    public EmitFrom From { get; set; } = EmitFrom.Point;
    public Vector3 FromSize { get; set; } = Vector3.One;
    /// <summary>Half the opening of a cone, in degrees; it opens along the object's forward axis.</summary>
    public float ConeAngle { get; set; } = 25;

    // ---- ranges from which each particle draws its own
    public (float Min, float Max) Lifetime { get; set; } = (0.5f, 1);
    public (float Min, float Max) Speed { get; set; } = (3, 6);
    public (float Min, float Max) Size { get; set; } = (0.6f, 1.2f);
    /// <summary>Degrees.</summary>
    public (float Min, float Max) Turn { get; set; } = (0, 360);
    /// <summary>Degrees a second.</summary>
    public (float Min, float Max) Spin { get; set; }
    public Color StartColor { get; set; } = Color.White;
    /// <summary>Every particle is somewhere between this and the start colour, when there is one.</summary>
    public Color? OtherColor { get; set; }

    // ---- life
    /// <summary>Multiplied with the particle's colour towards the end of its life.</summary>
    public Color EndColor { get; set; } = Color.Clear;
    /// <summary>Shares of the particle's size at its birth and its end.</summary>
    public (float Start, float End) Growth { get; set; } = (1, 1);
    public Vector3 Gravity { get; set; }
    /// <summary>Share of the speed lost in a second.</summary>
    public float Drag { get; set; }
    public ParticleShape Shape { get; set; } = ParticleShape.Soft;
    /// <summary>Length for each unit of width.</summary>
    public float Stretch { get; set; } = 1;
    /// <summary>Adds to the picture like light instead of covering it; from 0 to 1.</summary>
    public float Glow { get; set; }
    /// <summary>Particles stay behind when the object moves.</summary>
    public bool InWorldSpace { get; set; } = true;
    public float PlaybackSpeed { get; set; } = 1;
    /// <summary>Goes on while the game stands still.</summary>
    public bool InRealTime { get; set; }

    Particle[] _particles = [];
    float _time, _due;

    public bool IsPlaying { get; private set; }
    public int Count { get; private set; }
    public bool IsAlive => IsPlaying || Count > 0;

    /// <summary>Begins a round, also for all systems below this object.</summary>
    public void Play(bool withChildren = true)
    {
        if (withChildren) ForAllBelow(static s => s.Play(false));
        if (IsPlaying) return;
        IsPlaying = true;
        _time = -Delay;
        _due = 0;
    }

    /// <summary>Ends the emission; what is in the air lives on.</summary>
    public void Stop(bool withChildren = true)
    {
        if (withChildren) ForAllBelow(static s => s.Stop(false));
        IsPlaying = false;
    }

    /// <summary>Switches it on together with its object, or off with all that is in the air.</summary>
    public void Show(bool on)
    {
        Object.Active = on;
        if (on) Play();
        else Stop();
    }

    public void Clear(bool withChildren = true)
    {
        if (withChildren) ForAllBelow(static s => s.Clear(false));
        Count = 0;
    }

    /// <summary>Lets some particles out at once, playing or not.</summary>
    public void Emit(int count)
    {
        int most = Math.Min(Count + count, MaxParticles);
        if (_particles.Length < most)           // few ever let out as many as they may
        {
            int usual = Math.Max(16, Burst + (int)(Emission * Lifetime.Max) + 2);
            Array.Resize(ref _particles, Math.Clamp(Math.Max(2 * _particles.Length, usual), most, MaxParticles));
        }
        for (; count > 0 && Count < MaxParticles; count--) _particles[Count++] = NewParticle();
    }

    public override Bounds Bounds
    {
        get
        {
            var box = new Bounds(Transform.Position, Transform.Position);
            for (int i = 0; i < Count; i++) box = box.With(Place(_particles[i].Position));
            return box;
        }
    }

    void ForAllBelow(Action<ParticleSystem> act)
    {
        Visit(Object, act);

        static void Visit(SceneObject at, Action<ParticleSystem> act)
        {
            foreach (var child in at.ChildList)
            {
                if (child.Get<ParticleSystem>() is { } system) act(system);
                Visit(child, act);
            }
        }
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        if (PlaysOnAwake) Play(false);
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        IsPlaying = false;
        Count = 0;
    }

    protected internal override void LateUpdate()
    {
        if (!IsAlive) return;
        float seconds = (InRealTime ? Time.UnscaledDelta : Time.Delta) * PlaybackSpeed;
        if (seconds > 0) Advance(seconds);
    }

    /// <summary>Goes on by some seconds now, as if they had passed.</summary>
    public void Simulate(float seconds)
    {
        const float step = 1 / 30f;
        for (; seconds > 0; seconds -= step) Advance(MathF.Min(step, seconds));
    }

    void Advance(float seconds)
    {
        Age(seconds);
        if (IsPlaying) EmitFor(seconds);
    }

    void Age(float seconds)
    {
        float kept = MathF.Pow(1 - Math.Clamp(Drag, 0, 0.999f), seconds);
        for (int i = 0; i < Count; i++)
        {
            ref var p = ref _particles[i];
            p.Age += seconds;
            if (p.Age >= p.Life)
            {
                p = _particles[--Count];
                i--;
                continue;
            }
            p.Velocity = (p.Velocity + Gravity * seconds) * kept;
            p.Position += p.Velocity * seconds;
            p.Angle += p.Spin * seconds;
        }
    }

    void EmitFor(float seconds)
    {
        float before = _time;
        _time += seconds;
        if (_time < 0) return;
        if (before <= 0 && Burst > 0 && _time > 0) Emit(Burst);
        _due += Emission * MathF.Min(seconds, _time);
        int whole = (int)_due;
        _due -= whole;
        if (whole > 0) Emit(whole);
        if (_time < Duration) return;
        if (Loops) _time = 0;
        else IsPlaying = false;
    }

    Particle NewParticle()
    {
        Vector3 at = default, way;
        switch (From)
        {
            case EmitFrom.Ball:
                way = AnyDirection();
                at = way * FromSize * MathF.Cbrt(Rng.Looks.Value);
                break;
            case EmitFrom.Box:
                at = new Vector3(Rng.Looks.Range(-0.5f, 0.5f), Rng.Looks.Range(-0.5f, 0.5f), Rng.Looks.Range(-0.5f, 0.5f)) * FromSize;
                way = AnyDirection();
                break;
            case EmitFrom.Circle:
                var (sine, cosine) = MathF.SinCos(Rng.Looks.Range(0, MathF.Tau));
                way = new(cosine, 0, sine);
                at = way * FromSize;
                break;
            case EmitFrom.Cone:
                var (s, c) = MathF.SinCos(Rng.Looks.Range(0, MathF.Tau));
                float wide = MathF.Sqrt(Rng.Looks.Value);
                at = new Vector3(c, s, 0) * wide * FromSize;
                way = Vector3.Normalize(new Vector3(c * wide * MathF.Tan(ConeAngle * Maths.Radians), s * wide * MathF.Tan(ConeAngle * Maths.Radians), 1));
                break;
            default:
                way = AnyDirection();
                break;
        }
        var velocity = way * Between(Speed);
        if (InWorldSpace)
        {
            at = Transform.ToWorld(at);
            velocity = Vector3.TransformNormal(velocity, Transform.Matrix);
        }
        return new Particle
        {
            Position = at, Velocity = velocity, Life = MathF.Max(0.01f, Between(Lifetime)), Size = Between(Size),
            Angle = Between(Turn) * Maths.Radians, Spin = Between(Spin) * Maths.Radians,
            Color = OtherColor is { } other ? Color.Lerp(StartColor, other, Rng.Looks.Value) : StartColor,
        };
    }

    static float Between((float Min, float Max) range) => Rng.Looks.Range(range.Min, range.Max);

    static Vector3 AnyDirection()
    {
        float y = Rng.Looks.Range(-1f, 1f), wide = MathF.Sqrt(1 - y * y);
        var (sine, cosine) = MathF.SinCos(Rng.Looks.Range(0, MathF.Tau));
        return new(cosine * wide, y, sine * wide);
    }

    Vector3 Place(Vector3 at) => InWorldSpace ? at : Transform.ToWorld(at);

    internal override void Collect(Effects into)
    {
        var tint = (Vector4)Tint * Material.Tint;
        float scale = Pieces.Size(Transform.Matrix);
        for (int i = 0; i < Count; i++)
        {
            ref readonly var p = ref _particles[i];
            float t = p.Age / p.Life;
            // colours leave late, so that a puff stays a puff until it is nearly gone
            var color = (Vector4)p.Color * Vector4.Lerp(Vector4.One, EndColor, t * t * t) * tint;
            var at = Place(p.Position);
            float size = p.Size * scale * Maths.Lerp(Growth.Start, Growth.End, t) / 2;
            if (Shape == ParticleShape.Streak)
                into.AddStreak(at, InWorldSpace ? p.Velocity : Vector3.TransformNormal(p.Velocity, Transform.Matrix), size, color, Stretch, Glow);
            else into.AddParticle(at, size, color, Shape, p.Angle, Stretch, Glow);
        }
    }
}
