using Fly = LarderLane.fly_type;

namespace LarderLane;

/// <summary>What flies and sparkles in the interface, and the puffs at the runner's feet.</summary>
static class InterfaceEffects
{
    const float FlyingIconSize = 68;

    public static SceneObject Make()
    {
        var layer = Ui.Box("Flying", 0, 0, 0, 0).With(new Canvas { Order = CanvasOrder.Flying, IsWide = true });
        layer.LocalScale = new(Canvas.RootScale);
        var flights = new CoinsAnimation
        {
            mMoveSpeedCurve = new((0, 0.02f), (0.5f, 0.12f), (0.85f, 0.6f), (1, 3)),
            mMoveCoinScaleCurve = new((0, 1), (0.3f, 1.15f), (1, 0.7f)),
            mMoveCoinBombSpeedCurve = new((0, 4.2f), (0.5f, 1.6f), (1, 0)),
        };
        var effects = new UIEffectsManage
        {
            m_coinsani = flights, flyingLayer = layer,
            mCoinPrefab_move = [Icon(Fly.Coin, "coin"), Icon(Fly.Gem, "gem"), Icon(Fly.Exp, "Experience"), Icon(Fly.EpicBoxKey, "EpicKey"),
                Icon(Fly.LegendBoxKey, "LegendKey"), Icon(Fly.BuildIngredient, "BuildIngredient"), Icon(Fly.Cereal, "cereal"), Icon(Fly.Meat, "meat"),
                Icon(Fly.Vegetable, "vegetable"), Icon(Fly.Dairy, "dairy"), Icon(Fly.Seafood, "seafood"), Icon(Fly.Egg, "egg")],
            mCoinPrefab_Get = [Sparkle(Fly.Coin, "FFE27A", "FFB92E"), Sparkle(Fly.Gem, "C9B5FF", "FF9AF0"), Sparkle(Fly.Exp, "9FE0FF", "BDF07C")],
            mCoinPrefab_Pay = [Sparkle(Fly.Coin, "FFE27A", "FFB92E"), Sparkle(Fly.Gem, "C9B5FF", "FF9AF0")],
            mVFX_Char_Dodge = Puff(4, 0.3f, 3), mVFX_Char_Jump = Puff(9, 0.45f, 6), mVFX_Char_Slide = Puff(12, 0.5f, 5),
            mVFX_Char_FallInWater = Splash(),
            mVFX_UI__Prop_levelUp = Burst("LevelUp", 28, "FFE27A", "BDF07C"), mVFX_UI_Char_Unlock = Burst("Unlock", 60, "FFE27A", "FF9AF0"),
            mVFX_UI_Char_UpgradePower = Burst("Power", 36, "9FE0FF", "FFFFFF"),
        };
        return new("UIEffectsManage") { Components = [effects, flights], Children = [layer] };

        static CoinFly Icon(fly_type type, string icon) =>
            new() { mflytype = type, icon = Widgets.Picture(type.ToString(), 0, 0, FlyingIconSize, FlyingIconSize, Icons.Get(icon)) };
        static CoinFly Sparkle(fly_type type, Color light, Color dark) => new() { mflytype = type, ps = Burst("Sparks", 14, light, dark) };
    }

    /// <summary>Sparks in all directions, once.</summary>
    static InterfaceParticles Burst(string name, int count, Color light, Color dark)
    {
        var sparks = new InterfaceParticles
        {
            Sprites = [Skins.Spark, Skins.Glow], Colors = [light, dark, Color.White], Burst = count, Emission = 0, Loops = false, Duration = 0.1f,
            PlaysOnEnable = false, Life = (0.35f, 0.8f), Speed = (90, 330), Size = (18, 44), Drag = 2.4f, Glows = true,
        };
        Ui.Box(name, 0, 0, 24, 24).With(sparks);
        return sparks;
    }

    static CharEffect Puff(int count, float life, float speed) => new()
    {
        ps = Particles(new()
        {
            From = EmitFrom.Circle, FromSize = new(2), Burst = count, Emission = 0, Loops = false, Duration = 0.1f, Lifetime = (life * 0.6f, life),
            Speed = (speed * 0.5f, speed), Size = (1.6f, 3.2f), Growth = (0.6f, 1.5f), StartColor = "FFF6E2C0", EndColor = "FFF6E200", Drag = 2,
        }),
    };

    static CharEffect Splash() => new()
    {
        ps = Particles(new()
        {
            Burst = 26, Emission = 0, Loops = false, Duration = 0.1f, ConeAngle = 38, Lifetime = (0.5f, 0.9f), Speed = (18, 42), Size = (0.8f, 2),
            Gravity = new(0, -70, 0), StartColor = "C8F1FFE0", OtherColor = "FFFFFFFF", EndColor = "9FE0FF00",
        }, -90),
    };

    static ParticleSystem Particles(ParticleSystem system, float pitch = 0)
    {
        system.PlaysOnAwake = false;
        _ = new SceneObject("Puff") { LocalAngles = new(pitch, 0, 0), Components = [system] };
        return system;
    }
}
