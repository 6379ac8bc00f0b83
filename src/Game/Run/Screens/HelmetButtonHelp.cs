namespace LarderLane;

/// <summary>The button that puts on a helmet. The pie over it tells how long the helmet lasts, and then how long it has to cool down.</summary>
public sealed class HelmetButtonHelp : Component
{
    public enum State
    {
        Normal, Using, ColdDown, None,
    }

    public enum AnimatingState
    {
        _notset, OnScreen, OffScreen, AnimatingIn, AnimatingOut,
    }

    static readonly Color lasts = "A8F06A80", cools = "2A2148C0";

    public Transform target = null!;

    /// <summary>Where the target is when it is shown and when it is hidden.</summary>
    public Vector3 onScreen, offScreen;
    public readonly CanvasGroup shown = new() { Alpha = 0 };
    public Text amountLbl = null!;
    public Image coldDownSprite = null!;

    public State state = State.None;
    public AnimatingState animatingState = AnimatingState.OffScreen;
    public bool isActive;

    float _current, _duration = 0.5f, _seconds;

    static Helmet helmet => Helmet.Instance;
    static int Stock => PlayerInfo.Instance.GetUpgradeAmount(PropType.helmet);

    protected override void OnEnable()
    {
        PlayerInfo.Instance.onPowerupAmountChanged += UpdateLabels;
        helmet.OnEndHelmet += OnEndHelmet;
        helmet.OnSwitchToHelmet += OnSwitchHelmet;
        GameStats.Instance.OnHelmetInCooling += OnHelmetInCooling;
        UpdateLabels();
    }

    protected override void OnDisable()
    {
        PlayerInfo.Instance.onPowerupAmountChanged -= UpdateLabels;
        helmet.OnEndHelmet -= OnEndHelmet;
        helmet.OnSwitchToHelmet -= OnSwitchHelmet;
        GameStats.Instance.OnHelmetInCooling -= OnHelmetInCooling;
    }

    public void Init()
    {
        animatingState = AnimatingState.OffScreen;
        target.LocalPosition = offScreen;
        shown.Alpha = 0;
    }

    /// <summary>When a run begins. Who still learns to run has no helmet.</summary>
    public void Show()
    {
        Object.Active = isActive = PlayerInfo.Instance.tutorialCompleted && Stock > 0;
        if (!isActive) return;
        Model.ReadSoon("Models/Props/" + HelmetManager.Instance.Worn.helmModelName);
        Slide(AnimatingState.AnimatingIn);
        SetState(State.Normal);
    }

    public void OnClick()
    {
        var game = Game.Instance;
        if (game is { IsInRunningMode: true, isDead: false, isPaused: false } && Stock > 0 && !game.attachment.IsActive(helmet))
            game.attachment.Add(helmet);
    }

    public void UpdateLabels()
    {
        amountLbl.SetNumber(Stock, "x");
        if (Stock == 0) Slide(AnimatingState.AnimatingOut);
    }

    public void SetState(State to)
    {
        if (state == to) return;
        state = to;
        coldDownSprite.Object.Active = to is State.Using or State.ColdDown;
        coldDownSprite.FillAmount = 1;
        coldDownSprite.Color = to == State.Using ? lasts : cools;
    }

    void OnEndHelmet() => SetState(State.ColdDown);

    void OnSwitchHelmet(SceneObject model)
    {
        SetState(State.Using);
        _seconds = helmet.Powerup!.timeLeft;
    }

    void OnHelmetInCooling(float rate)
    {
        coldDownSprite.FillAmount = rate;
        if (rate <= 0.001f) SetState(State.Normal);
    }

    // ---- sliding

    /// <summary>From the other side, or back from where it is now.</summary>
    void Slide(AnimatingState way)
    {
        var (opposite, start) = way == AnimatingState.AnimatingIn ? (AnimatingState.AnimatingOut, AnimatingState.OffScreen)
            : (AnimatingState.AnimatingIn, AnimatingState.OnScreen);
        if (animatingState == opposite) _current = _duration - _current;
        else if (animatingState == start) _current = 0;
        else return;
        animatingState = way;
    }

    protected override void Update()
    {
        if (state == State.Using) coldDownSprite.FillAmount = helmet.Powerup!.timeLeft / _seconds;
        if (animatingState is not (AnimatingState.AnimatingIn or AnimatingState.AnimatingOut)) return;
        _current += Time.Delta;
        bool comes = animatingState == AnimatingState.AnimatingIn;
        float way = Maths.Clamp01(_current / _duration);
        shown.Alpha = comes ? way : 1 - way;
        target.LocalPosition = Vector3.Lerp(offScreen, onScreen, Easing.Smooth(shown.Alpha));
        if (way >= 1) animatingState = comes ? AnimatingState.OnScreen : AnimatingState.OffScreen;
    }
}
