using static LarderLane.OpenCardPopup;

namespace LarderLane;

/// <summary>
/// The place where bags and boxes are opened: the thing itself with its clips and their marked moments, the light that breaks out of it,
/// and the light behind it, which tells how rare the next card is.
/// </summary>
public sealed class TreasureStage : Component
{
    const float LowLight = -120, HighLight = 150, Mouth = 9;

    /// <summary>Behind the thing's front, which hides what hasn't come out yet.</summary>
    static readonly Vector3 Inside = new(0, 0, 3.5f);

    static readonly Color calm = "FFC98A";

    /// <summary>The view fills the canvas; what lies on it is placed in canvas units.</summary>
    public PropView View = null!;
    public Image Halo = null!, Rays = null!;

    SkinnedRenderer _shape = null!;
    ParticleSystem _flash = null!, _confetti = null!;

    public StateAnimator Animator { get; private set; } = null!;
    public CardBagAnimEvent Events { get; private set; } = null!;

    /// <summary>Puts a bag or box there, once; <see cref="Wear"/> exchanges its look.</summary>
    public void SetUp(string model)
    {
        var shape = Resources.Load<Model>("Models/Props/" + model)!;
        bool isBag = model.StartsWith("bag", StringComparison.Ordinal);
        _shape = new() { Model = shape };
        Animator = new()
        {
            States = States(name => shape.Clip(name)!, isBag ? "idle_wobble" : "idle", isBag ? "closing" : "end", isBag ? 0.55f : 0.6f),
            Transitions = [.. Enum.GetNames<CardBagState>().Select(static (state, number) => new AnimatorTransition("State", number, state))],
        };
        if (!isBag) Animator.States.Find(static state => state.Name == nameof(CardBagState.Open))!.Clip!.AddEvent(0.17f, nameof(CardBagAnimEvent.OnLidMoves));
        Events = new() { cardBagAnim = Animator };
        View.Stand.Holding(new SceneObject(model)
        {
            Layer = Layers.PopupModels, LocalAngles = new(0, 180, 0),
            Components = [_shape, Animator, Events, new BlobShadow { Size = 6.6f, Ground = View.Stand.Position.Y }],
        });
        AddEffects();
    }

    /// <summary>Another bag with the same bones, or another box.</summary>
    public void Wear(string model) => _shape.Model = Resources.Load<Model>("Models/Props/" + model);

    /// <param name="gone">When the closed thing is sent away, in seconds.</param>
    static List<AnimatorState> States(Func<string, Clip> model, string waiting, string closing, float gone)
    {
        const string Rest = "Rest", Impatient = "Impatient";
        return
        [
            new(nameof(CardBagState.Show), Own(CardBagState.Show, "drop_in").Scale("", (0, 1))
                .AddEvent(0.30f, nameof(CardBagAnimEvent.PlayEffect_boxstar)).AddEvent(1, nameof(CardBagAnimEvent.OnCardBagShowComplete))),
            new(nameof(CardBagState.TipOpen), Own(CardBagState.TipOpen, waiting).Scale("", (0, 1))) { Next = Impatient },
            new(Impatient, model("shake").Copy(Impatient).Scale("", (0, 1))) { Next = nameof(CardBagState.TipOpen) },
            new(nameof(CardBagState.Open), Own(CardBagState.Open, "open").Scale("", (0, 1))
                .AddEvent(0.42f, nameof(CardBagAnimEvent.PlayEffect_boxopen)).AddEvent(0.46f, nameof(CardBagAnimEvent.OnReadyShowFirstCardStack))
                .AddEvent(0.8f, nameof(CardBagAnimEvent.PlayEffect_boxLoop))) { Next = Rest },
            // it gathers itself and spits the next card out
            new(nameof(CardBagState.KeepOpen), Own(CardBagState.KeepOpen, "loop_open")
                .Scale("", (0, Vector3.One), (0.16f, new(1.14f, 0.8f, 1.14f)), (0.3f, new(0.9f, 1.16f, 0.9f)), (0.44f, new(1.05f, 0.95f, 1.05f)),
                    (0.6f, Vector3.One))
                .AddEvent(0.24f, nameof(CardBagAnimEvent.OnReadyShowNextCardStack))) { Next = Rest },
            new(nameof(CardBagState.Close), Own(CardBagState.Close, closing)
                .Scale("", (0, 1), (gone - 0.1f, 1), (gone, 1.08f), (0.8f, 0.001f))
                .AddEvent(0.02f, nameof(CardBagAnimEvent.CloseBoxLoop)).AddEvent(0.8f, nameof(CardBagAnimEvent.PlayEffect_boxend))),
            new(Rest, model("loop_open").Copy(Rest, WrapMode.Loop).Scale("", (0, 1))),
        ];

        Clip Own(CardBagState state, string clip) => model(clip).Copy(state.ToString());
    }

    void AddEffects()
    {
        var dust = Events.boxstar = Effect(Particles.Dust(), 0.6f);
        (dust.Loops, dust.Emission, dust.Burst, dust.Duration) = (false, 0, 30, 0.1f);
        (dust.From, dust.FromSize, dust.Speed, dust.Drag) = (EmitFrom.Circle, new(4, 0.1f, 3), (8, 14), 0.95f);
        (dust.StartColor, dust.Size) = ("E0CCFFB0", (0.8f, 2));

        Events.boxopen = Effect(Particles.Stars(), Mouth - 1);
        (Events.boxopen.Burst, Events.boxopen.Speed) = (34, (14, 30));
        Events.boxopen.Object.LocalPosition += Inside;
        Events.boxend = Effect(Particles.Stars(), Mouth / 2);
        Events.boxLoop = Effect(Particles.Sparkles(), Mouth);
        Events.boxLoop.FromSize = new(5, 4, 2);

        _flash = Effect(Particles.Glow(), Mouth);
        _flash.Object.LocalPosition += Inside;
        (_flash.Lifetime, _flash.Size, _flash.Growth) = ((0.25f, 0.45f), (14, 26), (0.3f, 1.2f));
        _confetti = Effect(Particles.Confetti(), Mouth);
        _confetti.Object.LocalAngles = new(-90, 0, 0);
        (_confetti.Burst, _confetti.Speed, _confetti.Gravity) = (60, (24, 46), new(0, -34, 0));

        ParticleSystem Effect(ParticleSystem particles, float height)
        {
            particles.PlaysOnAwake = false;
            View.Stand.Holding(new SceneObject("Effect")
            {
                Layer = Layers.PopupModels, LocalPosition = new(0, height, -2), Components = [particles],
            });
            return particles;
        }
    }

    // ---- light

    /// <summary>The light behind everything breaks out in the colour of what is coming; without that it is calm, behind the thing itself.</summary>
    public void Announce(SymbolQuality? quality)
    {
        Vector4 from = Halo.Color, soft = new(1, 1, 1, Rays.Alpha / Halo.Alpha);
        Color to = quality switch
        {
            SymbolQuality.orange => "FFC21E",
            SymbolQuality.purple => "D667FF",
            null => calm,
            _ => "46B4FF",
        };
        Tween.StopAll(Halo);
        Tween.Color(from, ((Vector4)to) with { W = from.W }, 0.25f, color => (Halo.Color, Rays.Color) = (color, color * soft), target: Halo);
        LightFrom(quality == null ? LowLight : HighLight);
        if (quality == null) return;
        Tween.Value(0, 1, 0.5f, time => Halo.Object.LocalScale = new(1 + 0.7f * MathF.Sin(MathF.PI * MathF.Sqrt(time))), target: Halo);
        (Events.boxopen!.StartColor, _flash.StartColor) = (to, to);
        _flash.Emit(2);
        if (quality == SymbolQuality.orange) _confetti.Play();
    }

    /// <summary>Puts the light behind something at this height.</summary>
    public void LightFrom(float height)
    {
        Tween.Move(Halo.Object, new(0, height, 0), 0.3f, Easing.OutCubic);
        Tween.Move(Rays.Object, new(0, height, 0), 0.3f, Easing.OutCubic);
    }

    // ---- sounds

    /// <summary>Money rings when it is handed out; it must not give away what comes.</summary>
    public static void Hush()
    {
        XAudioPlayer.Instance.stopSound(nameof(XGlobal.GameSound.sfx_ui_coins));
        XAudioPlayer.Instance.stopSound(nameof(XGlobal.GameSound.sfx_ui_gems));
    }

    public static void Flip() => XAudioPlayer.Instance.playSound("sfx_ui_cardflip");

    /// <summary>A front is seen.</summary>
    public static void Ring(CardType kind)
    {
        string sound = nameof(XGlobal.GameSound.sfx_ui_carditem_show);
        XAudioPlayer.Instance.stopSound(sound);
        XAudioPlayer.Instance.playSound(sound);
        RingMoney(kind);
    }

    public static void RingMoney(CardType kind)
    {
        if (kind == CardType.Coin) XAudioPlayer.Instance.playSound(nameof(XGlobal.GameSound.sfx_ui_coins));
        if (kind == CardType.Gem) XAudioPlayer.Instance.playSound(nameof(XGlobal.GameSound.sfx_ui_gems));
    }
}
