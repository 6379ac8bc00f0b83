namespace LarderLane;

/// <summary>What flies about while a room is built.</summary>
static class MapEffects
{
    public static ParticleSystem Dust() => new()
    {
        PlaysOnAwake = false, Emission = 26, Lifetime = (0.5f, 0.9f), Speed = (3, 9), Size = (5, 10), Growth = (0.5f, 1.5f), From = EmitFrom.Ball,
        FromSize = new(5), Drag = 0.6f, Gravity = new(0, 5, 0), Spin = (-40, 40), StartColor = "FFF6E8D8", OtherColor = "EFD9BCD8",
        Shape = ParticleShape.Smoke,
    };

    public static ParticleSystem Burst() => new()
    {
        PlaysOnAwake = false, Loops = false, Emission = 0, Burst = 46, Duration = 0.2f, Lifetime = (0.3f, 0.75f), Speed = (20, 60), Size = (7, 15),
        Growth = (0.6f, 1.4f), From = EmitFrom.Ball, FromSize = new(14), Drag = 0.95f, Spin = (-40, 40),
        StartColor = "FFFAF0F0", OtherColor = "F3E0C6F0",
        Shape = ParticleShape.Smoke,
    };

    public static ParticleSystem Stars() => new()
    {
        PlaysOnAwake = false, Loops = false, Emission = 0, Burst = 30, Duration = 1, Lifetime = (0.8f, 1.5f), Speed = (24, 52), Drag = 0.8f,
        Gravity = new(0, -30, 0), Size = (3.5f, 7), Growth = (1, 0.4f), Spin = (-240, 240), StartColor = "FFD23E", OtherColor = "FFF3A8",
        Shape = ParticleShape.Star,
    };
}
