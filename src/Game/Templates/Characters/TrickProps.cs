namespace LarderLane;

/// <summary>What the characters do tricks with in the menus. Each thing is hidden until its clip plays, and moves by a clip of its own.</summary>
static class TrickProps
{
    public static void Give(MenuFigure figure, SceneObject set, CharacterType who)
    {
        var sockets = Json.Parse(Resources.Load<string>(Wardrobe.PathOf(who)))!["sockets"]!;
        SceneObject right = Gear.SocketOf(set, sockets, "hand"), left = Gear.SocketOf(set, sockets, "hand_L");
        if (who != CharacterType.Bexel && figure.MaskEarKwillo == null) GiveEars(figure, set);
        switch (who)
        {
            case CharacterType.Quillo:
                if (figure is CharacterModel runner)
                {
                    // eaten in two bites, and in one gulp before a run
                    runner.Quillo_Food = Prop(right, "Props/dish_doughnut", 0.3f,
                        Bites("snack", (0.3f, 0.3f), (1.15f, 0.3f), (1.25f, 0.2f), (2.05f, 0.2f), (2.15f, 0))).Object;
                    runner.Quillo_Dish = Prop(right, "Props/dish_doughnut", 0.34f, Bites("gulp", (0.02f, 0.34f), (0.36f, 0.34f), (0.46f, 0))).Object;
                    runner.Quillo_Food.LocalAngles = runner.Quillo_Dish.LocalAngles = new(135, 0, 0);         // level in a bent arm
                }
                figure.Quillo_spacemanother = Prop(set, "Props/coin_star", 0.5f, Circle("orbit", 4, 3.4f, 10)).Object;
                figure.NewYearidle1 = Prop(set, "Relic/kick_drum", 1,
                    new Clip("Show_idle1_newyear_other", 3.6f).Move("", (0, new(0, 2.6f, 3)), (3.6f, new(0, 2.6f, 3)))
                        .Scale("", (0, 0f), (0.2f, 0.5f), (3.4f, 0.5f), (3.6f, 0f)));
                figure.NewYearidle2 = Prop(set, "Relic/kick_lantern", 0.8f, Circle("Show_idle2_newyear_other", 3.2f, 4, 8));
                figure.QuillaChristmas = Prop(set, "Props/gift", 0.3f,
                    new Clip("Quillo_christmas_other", 3.6f)
                        .Move("", (0, new(0, 3.4f, 2.8f)), (1.8f, new(0, 4, 2.8f)), (2.4f, new(0, 13, 1.5f)), (3, new(0, 4, 2.8f)),
                            (3.6f, new(0, 3.4f, 2.8f))).Turn("", (1.8f, default), (3, new(0, 360, 0))));
                (figure.NewYearidle1_effect, figure.NewYearidle1_effect_main) = (Sparks(set, Particles.Confetti()),
                    Sparks(set, Particles.Confetti()));
                (figure.NewYearidle2_effect, figure.NewYearidle2_effect_main) = (Sparks(set, Particles.Sparkles()),
                    Sparks(set, Particles.Sparkles()));
                figure.QuilloCharistmasEffect = Sparks(set, Particles.Snow());
                break;
            case CharacterType.Bexel:
                figure.Clownball1 = Prop(set, "Relic/kick_ball", 0.55f, Juggle("Show_Idle1_clown_Ball", 3.6f, 6));
                figure.Clownball2 = Prop(set, "Relic/kick_ball", 0.7f,
                    new Clip("Show_Idle2_clown_Ball", 3.6f)
                        .Move("", (0, new(1.2f, 0, 3)), (0.7f, new(1.2f, 2, 3.2f)), (2.1f, new(1.2f, 2, 3.2f)), (2.6f, new(1.2f, 0, 3)),
                            (3.6f, new(1.2f, 0, 3))).Turn("", Easing.Linear, (0, default), (3.6f, new(0, 0, -720))));
                (figure.ArmourBot_Idle1_Hand, figure.ArmourBot_Idle1_Hand_Screen) = (Sparks(right, Particles.Sparkles()),
                    Sparks(left, Particles.Glow()));
                (figure.ArmourBot_Idle2_Hand_left, figure.ArmourBot_Idle2_Hand_right,
                    figure.ArmourBot_Idle2_Hand_atk) = (Sparks(left, Particles.Glow()), Sparks(right, Particles.Glow()),
                        Sparks(set, Particles.Stars()));
                break;
            case CharacterType.Tamsy:
                figure.TamsyMirrorLeft = Prop(left, "Props/hand_mirror", 0.38f,
                    new Clip("intro_run_other", 3.8f).Scale("", (0, 0f), (0.3f, 0.38f), (3.2f, 0.38f), (3.6f, 0f))
                        .Turn("", (0, new(-100, 180, 0)), (3.8f, new(-100, 180, 0))));
                figure.TamsyChristmas1 = Prop(set, "Props/gift", 0.26f,
                    new Clip("Show_idle1_christmas_other", 3.6f).Move("", (0, new(0, 3, 2.4f)), (0.9f, new(0, 4, 2.7f)), (3.6f, new(0, 3.4f, 2.7f))));
                figure.TamsyChristmas2 = Prop(set, "Props/gift", 0.26f, Circle("Show_idle2_christmas_other", 3.4f, 3.6f, 7));
                break;
        }
    }

    /// <summary>Ears that twitch by themselves, for skins that listen around.</summary>
    static void GiveEars(MenuFigure figure, SceneObject set)
    {
        (figure.maskEar_L, figure.maskEar_R) = (set.FindDeep("ear_L")!.Transform, set.FindDeep("ear_R")!.Transform);
        figure.MaskEarKwillo = new ClipPlayer { DefaultClip = EarTwitch(set), PlaysDefault = false };
        new SceneObject("Ears") { Components = [figure.MaskEarKwillo] }.SetParent(set, false);
    }

    public static Clip EarTwitch(SceneObject set)
    {
        var twitch = new Clip("ears", 3.2f, WrapMode.Loop);
        Listen("ear_L", 0.3f, -1);
        Listen("ear_R", 1.7f, 1);
        return twitch;

        void Listen(string ear, float when, int side)
        {
            Vector3 rest = set.FindDeep(ear)!.LocalAngles, turned = rest + new Vector3(-6, 0, side * 16);
            twitch.Turn(ear, (0, rest), (when, rest), (when + 0.12f, turned), (when + 0.26f, rest), (when + 0.38f, turned), (when + 0.7f, rest),
                (3.2f, rest));
        }
    }

    static ClipPlayer Prop(SceneObject on, string model, float size, Clip clip)
    {
        var player = new ClipPlayer { DefaultClip = clip };
        new SceneObject(clip.Name)
        {
            Active = false, LocalScale = new(size),
            Components = [player, new MeshRenderer { Model = Resources.Load<Model>("Models/" + model), KeepsColor = true }]
        }.SetParent(on, false);
        return player;
    }

    static ParticleSystem Sparks(SceneObject on, ParticleSystem particles)
    {
        new SceneObject("Sparks")
        {
            Active = false, LocalPosition = on.Parent == null ? new(0, 6, 1) : default, Components = [particles]
        }.SetParent(on, false);
        return particles;
    }

    static Clip Bites(string name, params (float Time, float Size)[] sizes) =>
        new Clip(name, sizes[^1].Time, WrapMode.Hold).Scale("", [(0, 0), .. sizes]);

    /// <summary>Once around the figure, at the height of its head.</summary>
    static Clip Circle(string name, float seconds, float radius, float height)
    {
        const int steps = 16;
        var places = new (float, Vector3)[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            var (x, z) = MathF.SinCos(MathF.Tau * i / steps);
            places[i] = (seconds * i / steps, new(x * radius, height, z * radius));
        }
        return new Clip(name, seconds, WrapMode.Loop).Move("", Easing.Linear, places)
            .Turn("", Easing.Linear, (0, default), (seconds, new(0, 720, 0)));
    }

    /// <summary>Thrown from hand to hand.</summary>
    static Clip Juggle(string name, float seconds, int throws)
    {
        var places = new (float, Vector3)[throws * 2 + 1];
        for (int i = 0; i < places.Length; i++) places[i] = (seconds * i / (throws * 2),
            i % 2 == 1 ? new(0, 11, 2.6f) : new(i % 4 == 0 ? 2 : -2, 4, 2.8f));
        return new Clip(name, seconds).Move("", places);
    }
}
