namespace LarderLane;

/// <summary>The effects that go with the runner, and those of what he picks up.</summary>
static class RunnerEffects
{
    [Template("Characters/RunnerEffects")]
    static SceneObject Make()
    {
        var fire = Particles.Flame();
        (fire.FromSize, fire.MaxParticles, fire.Emission, fire.Size, fire.Lifetime) = (new(2), 96, 90, (2.6f, 4.6f), (0.3f, 0.6f));
        var slide = Particles.SpeedLines();
        var magnet = Particles.Glow();
        magnet.StartColor = "8FD8FF38";
        var cartMagnet = Particles.Glow();
        cartMagnet.StartColor = magnet.StartColor;
        var boom = Particles.Confetti();
        var puff = Particles.Dust();
        (puff.Loops, puff.Emission, puff.Burst, puff.Speed, puff.PlaysOnAwake) = (false, 0, 14, (6, 12), false);

        var effects = new CharacterRenderingEffects
        {
            xuanyun = Following("Dizzy", MakeDizzyStars()),
            zhaohuo = Following("Fire", fire),
            xiahua = Following("Slide", slide),
            coinMagnet = Following("Magnet", magnet),
            coinMagnetOverEffect = Following("Magnet End", MakeMagnetEnd()),
            coinMineMagnet = Following("Cart Magnet", cartMagnet),
            coinMineMagnetOverEffect = Following("Cart Magnet End", MakeMagnetEnd()),
            flyBoom = boom,
            SuperShoesJumpEffect = puff,
        };
        effects.speedUpEndless = MakeWake("Sprint Wake", false);
        var storm = MakeWind();
        (storm.Emission, storm.MaxParticles, storm.Size, storm.Glow) = (150, 96, (0.3f, 0.65f), 0.6f);
        effects.speedupFollow = Following("Dash", MakeWake("Dash Wake", true));
        new SceneObject("Wind") { LocalPosition = new(0, 8, 40), LocalAngles = new(0, 180, 0), Components = [storm] }
            .SetParent(effects.speedupFollow.Object, false);
        MakeJetStream(effects);
        effects.zhaohuo.Object.LocalAngles = new(-90, 0, 0);            // flames rise, and are seen behind his back
        effects.zhaohuo.offset = new(0, -2, -1.5f);
        var burst = new SceneObject("Jetpack Burst") { Active = false, Components = [boom] };
        var all = new SceneObject("Runner Effects")
        {
            Components = [effects],
            Children =
            [
                effects.xuanyun.Object, effects.zhaohuo.Object, effects.xiahua.Object, effects.coinMagnet.Object,
                effects.coinMineMagnet.Object, effects.coinMagnetOverEffect.Object, effects.coinMineMagnetOverEffect.Object,
                burst, new("Spring Puff") { Components = [puff] }, effects.speedUpEndless, effects.speedupFollow.Object,
                effects.flypackParticles!,
            ],
        };
        all.SetLayer(Layers.Character);                                 // who doesn't show him doesn't show them
        return all;
    }

    static ParticleSystem MakeMagnetEnd()
    {
        var stars = Particles.Stars();
        (stars.StartColor, stars.OtherColor) = ("8FD8FF", Color.White);
        return stars;
    }

    static ParticleSystem MakeWind()
    {
        var wind = Particles.SpeedLines();
        (wind.From, wind.FromSize, wind.Speed, wind.Lifetime) = (EmitFrom.Cone, new(26, 20, 1), (150, 210), (0.3f, 0.5f));
        (wind.Emission, wind.Size, wind.Stretch, wind.Glow) = (60, (0.16f, 0.34f), 60, 0.3f);
        return wind;
    }

    /// <summary>Fire and wind of a flight, and the cough of a jetpack that runs dry.</summary>
    static void MakeJetStream(CharacterRenderingEffects effects)
    {
        var fire = Particles.Flame();
        (fire.InWorldSpace, fire.Emission, fire.MaxParticles, fire.Lifetime, fire.Speed) = (false, 150, 48, (0.08f, 0.2f), (16, 30));
        (fire.FromSize, fire.Size, fire.ConeAngle) = (new(1.5f, 0.3f, 0.3f), (0.9f, 1.7f), 3);
        var cough = Particles.Smoke();
        (cough.InWorldSpace, cough.Emission, cough.Speed, cough.Lifetime, cough.Size) = (false, 16, (16, 26), (0.25f, 0.5f), (0.35f, 0.8f));
        (cough.StartColor, cough.OtherColor) = ("FFFFFFA0", "B8B4C8A0");

        var flying = Following("Jet Fire", fire);
        flying.Object.LocalAngles = new(62, 180, 0);                    // down and back, as the pack points
        flying.offset = new(0, -3.4f, -1.6f);
        var level = Quaternion.Inverse(flying.Object.Transform.LocalRotation);    // the wind comes from ahead, not from above like the fire
        new SceneObject("Wind")
        {
            LocalPosition = Vector3.Transform(new(0, 8, 40), level), LocalAngles = new(-62, 0, 0), Components = [MakeWind()],
        }.SetParent(flying.Object, false);
        var end = Following("Jet Cough", cough);
        end.Object.LocalAngles = new(-75, 180, 0);                      // it hangs in the air while he falls
        end.offset = new(0, 1, -2);
        var cloud = Particles.Smoke();
        (cloud.Loops, cloud.Emission, cloud.Duration, cloud.MaxParticles, cloud.PlaysOnAwake) = (false, 130, 0.4f, 64, false);
        (cloud.Speed, cloud.ConeAngle, cloud.Size, cloud.Lifetime) = ((14, 40), 50, (4, 9), (0.6f, 1.1f));
        var start = Following("Jet Cloud", cloud);
        start.Object.LocalAngles = new(75, 180, 0);                     // he leaves it behind on the ground
        start.offset = new(0, -3, -1);
        (effects.flypackParticleStart, effects.flypackParticleIng, effects.flypackParticleEnd) = (start, flying, end);
        effects.flypackParticles = new("Jet Stream") { Active = false, Children = [start.Object, flying.Object, end.Object] };
    }

    /// <summary>What a long sprint leaves behind. The first system is only the root of the group and is never seen.</summary>
    static SceneObject MakeWake(string name, bool playsAtOnce)
    {
        var sparks = new ParticleSystem
        {
            PlaysOnAwake = playsAtOnce, Emission = 46, MaxParticles = 48, Lifetime = (0.3f, 0.55f), Speed = (2, 8), Size = (0.8f, 1.8f),
            Growth = (1, 0.2f), Spin = (-200, 200),
            FromSize = new(3, 5, 1), StartColor = "FFE27A", OtherColor = Color.White, Shape = ParticleShape.Spark, Glow = 0.5f,
        };
        return new(name)
        {
            Components = [new ParticleSystem { PlaysOnAwake = false, Emission = 0 }],
            Children =
            [
                new("Sparks") { LocalPosition = new(0, 5, -2), Components = [sparks] },
                new("Trail")
                {
                    LocalPosition = new(0, 5, -1),
                    Components = [new TrailRenderer { Time = 0.28f, StartWidth = 3.4f, StartColor = "FFF3B080", EndColor = "FFD23E00" }]
                },
            ],
        };
    }

    static ParticleFollow Following(string name, ParticleSystem particles) =>
        new SceneObject(name) { Active = false, Components = [particles, new ParticleFollow()] }.Get<ParticleFollow>()!;

    static ParticleFollow Following(string name, SceneObject thing) =>
        new SceneObject(name) { Active = false, Components = [new ParticleFollow()], Children = [thing] }.Get<ParticleFollow>()!;

    /// <summary>Stars go round the head like those of a clock.</summary>
    static SceneObject MakeDizzyStars()
    {
        const int stars = 5;
        const float wide = 2.5f;
        var ring = new SceneObject("Ring") { Components = [new AutoRotate { angularSpeed = -260 }] };
        for (int i = 0; i < stars; i++)
        {
            var (x, z) = MathF.SinCos(MathF.Tau * i / stars);
            new SceneObject("Star")
            {
                LocalPosition = new(wide * x, i % 2 * 0.5f, wide * z), LocalScale = new(0.62f),
                Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/Props/dizzy_star"), CastsShadow = false, KeepsColor = true },
                    new AutoRotate { angularSpeed = 420 }],
            }.SetParent(ring, false);
        }
        return ring;
    }

    /// <summary>The helmet flies to pieces; then a wave goes out from the runner that takes all obstacles along.</summary>
    internal static ParticleSystem MakeHelmetBurst()
    {
        const float secondsToWave = 0.42f;
        ParticleSystem blow = Wave(44), wave = Wave(84), smoke = Particles.Smoke(), stars = Particles.Stars(), shards = Particles.Confetti();
        wave.Delay = smoke.Delay = secondsToWave;
        wave.StartColor = "FFFFFF90";
        (smoke.Loops, smoke.Emission, smoke.Burst, smoke.Duration, smoke.Size, smoke.Speed) = (false, 0, 10, 0.5f, (3, 6), (10, 24));
        (smoke.From, smoke.FromSize) = (EmitFrom.Ball, new(10, 4, 4));
        (stars.Size, stars.Speed, stars.InWorldSpace) = ((2, 4), (16, 34), false);
        (shards.StartColor, shards.OtherColor, shards.Size, shards.Speed, shards.InWorldSpace) = ("FF8A2E", Color.White, (1.2f, 2.4f), (16, 34), false);
        shards.From = EmitFrom.Ball;
        return new SceneObject("Helmet Burst")
        {
            Active = false, LocalPosition = new(0, 10, 0), Components = [blow],
            Children = [new("Stars") { Components = [stars] }, new("Shards") { Components = [shards] }, new("Wave") { Components = [wave] },
                new("Smoke") { Components = [smoke] }],
        }.Get<ParticleSystem>()!;

        static ParticleSystem Wave(float size)
        {
            var wave = Particles.Rings();
            (wave.Loops, wave.Emission, wave.Burst, wave.Duration, wave.Size, wave.InWorldSpace) = (false, 0, 1, 0.5f, (size, size), false);
            return wave;
        }
    }

    /// <summary>Who gets up again stands in rings of light, from which stars rise.</summary>
    internal static ParticleSystem MakeRevival()
    {
        ParticleSystem rings = Particles.Rings(), stars = Particles.Sparkles(), burst = Particles.Stars();
        (rings.Loops, rings.Emission, rings.Duration, rings.Lifetime, rings.Size) = (false, 6, 0.5f, (0.5f, 0.5f), (26, 26));
        (rings.StartColor, rings.InWorldSpace, rings.PlaysOnAwake) = ("FFF0A0B0", false, false);
        (stars.Loops, stars.Emission, stars.Duration, stars.MaxParticles, stars.Lifetime) = (false, 80, 0.7f, 64, (0.5f, 1));
        (stars.From, stars.FromSize, stars.Speed, stars.Gravity, stars.Size) = (EmitFrom.Circle, new(6, 1, 6), (0, 2), new(0, 34, 0), (2.4f, 5));
        (stars.InWorldSpace, stars.PlaysOnAwake) = (false, false);
        (burst.Burst, burst.Speed, burst.InWorldSpace, burst.PlaysOnAwake, burst.Delay) = (22, (20, 40), false, false, 0.15f);
        return new SceneObject("Revival")
        {
            Active = false, LocalPosition = new(0, 6, 0), Components = [rings],
            Children = [new("Stars") { LocalPosition = new(0, -5, 0), Components = [stars] }, new("Burst") { Components = [burst] }],
        }.Get<ParticleSystem>()!;
    }

    /// <summary>Sparks where the runner takes something. They stay with him, or he would be gone before one sees them.</summary>
    internal static SceneObject MakePickupParticles()
    {
        var coin = Sparks("FFD23E", "FFF6C0", 90);
        var doubled = Sparks("FF8A3E", "FFE98A", 150);
        var power = Sparks("7BE0FF", Color.White, 170);
        (power.Size, power.Speed) = ((1.4f, 3.2f), (8, 16));
        foreach (var sparks in (ReadOnlySpan<ParticleSystem>)[coin, doubled])      // beside him too, or his back would hide them
            (sparks.From, sparks.FromSize, sparks.Size, sparks.Glow) = (EmitFrom.Ball, new(5), (1.2f, 2.6f), 0.2f);
        var pickups = new PickupParticles
        {
            coinEffect = new() { duration = 0.12f, curParticle = coin },
            doubleCoinEffect = new() { duration = 0.12f, curParticle = doubled },
            powerupEffect = new() { duration = 0.35f, curParticle = power },
            compressCurve = Curve.Linear(0, 1),
        };
        pickups.CoinEFX = new("CoinEFX") { LocalPosition = PickupParticles.coinEfxOffset, Components = [coin] };
        pickups.DoubleCoinEFX = new("DoubleCoinEFX") { LocalPosition = PickupParticles.coinEfxOffset, Components = [doubled] };
        pickups.PowerUpEFX = new("PowerUpEFX") { Components = [power] };
        return new("PickupParticles")
        {
            LocalPosition = new(0, 6, 0), Components = [pickups], Children = [pickups.CoinEFX, pickups.DoubleCoinEFX, pickups.PowerUpEFX]
        };

        static ParticleSystem Sparks(Color color, Color other, float emission) => new()
        {
            PlaysOnAwake = false, InWorldSpace = false, Emission = emission, Lifetime = (0.2f, 0.38f), Speed = (5, 11), Drag = 0.7f,
            Size = (0.9f, 2), Growth = (1, 0.3f), Spin = (-200, 200),
            StartColor = color, OtherColor = other, Shape = ParticleShape.Spark, Glow = 0.5f,
        };
    }
}
