namespace LarderLane;

/// <summary>The light around a runner with a power-up: the same for all kinds, in the colour of each.</summary>
static class PowerLights
{
    public static SceneObject Make()
    {
        var lights = new PowerGlow();
        var around = new SceneObject("Power Lights") { LocalPosition = new(0, 6, 0), Components = [lights] };
        foreach (var kind in PowerUpKind.OnTrack)
        {
            if (kind.Light is not { } color) continue;
            ParticleSystem wave = Wave(color, (5, 7), (0.6f, 3.4f)), last = Wave(color, (9, 10), (1.6f, 0.1f));
            var stars = new ParticleSystem
            {
                PlaysOnAwake = false, Loops = false, InWorldSpace = false, Emission = 0, Burst = 16, Duration = 0.1f, Lifetime = (0.35f, 0.6f),
                Speed = (16, 30), Drag = 0.85f, Size = (1.2f, 2.4f), Growth = (1, 0.2f), Spin = (-260, 260), StartColor = color,
                OtherColor = Color.White, Shape = ParticleShape.Star, Glow = 0.5f,
            };
            var sparks = new ParticleSystem
            {
                PlaysOnAwake = false, InWorldSpace = false, Emission = 20, MaxParticles = 24, From = EmitFrom.Circle, FromSize = new(4, 4, 2.5f),
                Lifetime = (0.4f, 0.8f), Speed = (0.2f, 1.5f), Gravity = new(0, 26, 0), Size = (1.3f, 2.5f), Growth = (1, 0.1f), Spin = (-200, 200),
                StartColor = color, Shape = ParticleShape.Star, Glow = 0.3f,
            };
            var haze = new ParticleSystem
            {
                PlaysOnAwake = false, InWorldSpace = false, Emission = 4, MaxParticles = 6, Lifetime = (0.6f, 0.8f),
                Speed = (0, 0.1f), Size = (13, 15),
                Growth = (0.7f, 1), StartColor = color with { A = 0.28f }, Shape = ParticleShape.Soft, Glow = 0.5f,
            };
            new SceneObject("Wave") { Components = [wave], Children = [new("Stars") { Components = [stars] }] }.SetParent(around, false);
            // high enough that the road cuts neither, and the haze so far ahead that his head doesn't
            var ahead = new SceneObject("Haze") { LocalPosition = new(0, -4, 1), Components = [haze] };
            new SceneObject("Sparks") { LocalPosition = new(0, -2, 0), LocalAngles = new(-90, 0, 0), Components = [sparks], Children = [ahead] }.SetParent(around, false);
            new SceneObject("Last Wave") { Components = [last] }.SetParent(around, false);
            lights.glows.Add(new(kind.Type, wave, sparks, last));
        }
        return around;

        static ParticleSystem Wave(Color color, (float, float) size, (float, float) growth) => new()
        {
            PlaysOnAwake = false, Loops = false, InWorldSpace = false, Emission = 0, Burst = 2, Duration = 0.1f, Lifetime = (0.3f, 0.45f),
            Speed = (0, 0), Size = size, Growth = growth, StartColor = color, Shape = ParticleShape.Ring, Glow = 0.5f,
        };
    }
}
