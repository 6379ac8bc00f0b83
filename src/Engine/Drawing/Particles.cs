namespace LarderLane.Engine;

/// <summary>
/// Ready-made particle systems. Change what you need; each call makes a new one. Those with a direction fly along the object's forward axis.
/// </summary>
public static class Particles
{
    /// <summary>Puffs behind running feet.</summary>
    public static ParticleSystem Dust() => new()
    {
        Emission = 22, Lifetime = (0.35f, 0.6f), Speed = (1, 3), Size = (1.4f, 2.6f), Growth = (0.6f, 1.3f), From = EmitFrom.Ball,
        FromSize = new(0.8f, 0.2f, 0.4f),
        Gravity = new(0, 4, 0), StartColor = "FFF6E8D0", Shape = ParticleShape.Smoke,
    };

    /// <summary>Glitter around coins, gems and prizes.</summary>
    public static ParticleSystem Sparkles() => new()
    {
        Emission = 14, Lifetime = (0.4f, 0.9f), Speed = (0.3f, 1.5f), Size = (1.2f, 3), Growth = (0.3f, 1), From = EmitFrom.Ball,
        FromSize = new(3.5f), Turn = (-10, 10), Spin = (-60, 60),
        StartColor = "FFE98A", OtherColor = Color.White, Shape = ParticleShape.Spark, Glow = 0.2f,
    };

    /// <summary>A burst of stars, for something won or picked up.</summary>
    public static ParticleSystem Stars() => new()
    {
        Loops = false, Emission = 0, Burst = 16, Duration = 1, Lifetime = (0.5f, 0.9f), Speed = (12, 20), Drag = 0.9f, Size = (1.4f, 2.6f),
        Growth = (1, 0.4f), Spin = (-240, 240),
        StartColor = "FFD23E", OtherColor = "FFF3A8", Shape = ParticleShape.Star,
    };

    public static ParticleSystem Confetti() => new()
    {
        Loops = false, Emission = 0, Burst = 40, Duration = 2, Lifetime = (1.2f, 2), Speed = (14, 26), Drag = 0.85f, Gravity = new(0, -12, 0),
        Size = (0.7f, 1.2f), Spin = (-500, 500), From = EmitFrom.Cone, ConeAngle = 30,
        FromSize = new(0.5f), StartColor = "FF5C8A", OtherColor = "42D6FF", Shape = ParticleShape.Disc, Stretch = 0.5f,
    };

    public static ParticleSystem Smoke() => new()
    {
        Emission = 12, Lifetime = (0.9f, 1.5f), Speed = (5, 8), Drag = 0.5f, Size = (2.5f, 4), Growth = (0.5f, 1.6f), From = EmitFrom.Cone,
        ConeAngle = 12, FromSize = new(0.5f), Spin = (-30, 30),
        StartColor = "FFFFFFE0", OtherColor = "E4E6F6E0", Shape = ParticleShape.Smoke,
    };

    /// <summary>The tongue of a jetpack or torch.</summary>
    public static ParticleSystem Flame() => new()
    {
        Emission = 60, Lifetime = (0.2f, 0.45f), Speed = (10, 16), Size = (2, 3.4f), Growth = (1, 0.2f), From = EmitFrom.Cone, ConeAngle = 8,
        FromSize = new(0.4f),
        StartColor = "FFC83A", OtherColor = "FF7A2E", EndColor = new(1, 0.35f, 0.3f, 0), Shape = ParticleShape.Soft, Glow = 0.3f,
    };

    /// <summary>Rings that spread from a blow or a landing.</summary>
    public static ParticleSystem Rings() => new()
    {
        Emission = 2.5f, Lifetime = (0.5f, 0.5f), Speed = (0, 0), Size = (7, 7), Growth = (0.2f, 1), StartColor = "FFFFFFD0",
        Shape = ParticleShape.Ring, Glow = 0.3f,
    };

    /// <summary>Streaks of air that pass a fast runner.</summary>
    public static ParticleSystem SpeedLines() => new()
    {
        Emission = 40, Lifetime = (0.2f, 0.4f), Speed = (60, 90), Size = (0.3f, 0.5f), Stretch = 16, From = EmitFrom.Cone, ConeAngle = 2,
        FromSize = new(5, 5, 1), StartColor = "FFFFFFB0", OtherColor = "BFF1FFB0",
        Shape = ParticleShape.Streak, Glow = 0.5f, InWorldSpace = false,
    };

    /// <summary>A breathing halo.</summary>
    public static ParticleSystem Glow() => new()
    {
        Emission = 3, Lifetime = (0.9f, 1.1f), Speed = (0, 0), Size = (9, 11), Growth = (0.7f, 1.1f), StartColor = "FFE08A40",
        Shape = ParticleShape.Soft, Glow = 1, InWorldSpace = false,
    };

    public static ParticleSystem Splash() => new()
    {
        Loops = false, Emission = 0, Burst = 28, Duration = 1, Lifetime = (0.5f, 0.9f), Speed = (14, 24), Gravity = new(0, -50, 0),
        Size = (0.7f, 1.8f), Growth = (1, 0.5f), From = EmitFrom.Cone, ConeAngle = 35, FromSize = new(1.5f),
        StartColor = "EAFBFFE0", OtherColor = "8ADDF7E0", Shape = ParticleShape.Disc,
    };

    public static ParticleSystem Snow() => new()
    {
        Emission = 30, MaxParticles = 200, Duration = 5, Lifetime = (3, 5), Speed = (0.5f, 1.5f), Gravity = new(0, -1.5f, 0), Size = (0.4f, 0.9f),
        From = EmitFrom.Box, FromSize = new(10, 10, 10), StartColor = "FFFFFFE0", Shape = ParticleShape.Soft,
    };

    /// <summary>The runner meets something hard.</summary>
    public static ParticleSystem Hit() => new()
    {
        Loops = false, Emission = 0, Burst = 12, Duration = 0.8f, Lifetime = (0.25f, 0.4f), Speed = (24, 36), Drag = 0.95f, Size = (0.8f, 1.2f),
        Stretch = 4, StartColor = "FFF6C8", OtherColor = "FFB02E", Shape = ParticleShape.Streak, Glow = 0.4f,
    };
}
