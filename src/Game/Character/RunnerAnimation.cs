namespace LarderLane;

/// <summary>The faster the run, the quicker the steps, or the feet would slide over the ground.</summary>
public sealed class RunnerAnimation : Component
{
    static readonly Scoped<bool> _addedListeners = new();
    public static bool addedListeners { get => _addedListeners.Value; set => _addedListeners.Value = value; }

    /// <summary>Share of the additional speed that the steps take over; the rest makes them longer.</summary>
    public float AnimationSpeedUpFactor = 0.5f;

    /// <summary>The clips that step.</summary>
    public List<Clip> steps = [];

    ClipPlayer player = null!;

    float Pace => Game.Instance is { IsInGame.Value: true } game ? (game.NormalizedGameSpeed - 1) * AnimationSpeedUpFactor + 1 : 1;

    protected override void Awake() => player = Get<ClipPlayer>()!;

    protected override void Update()
    {
        float pace = Pace;
        for (int i = 0; i < player.States.Count; i++)
            if (player.States[i] is { Enabled: true } state && steps.Contains(state.Clip)) state.Pace = pace;
    }

    /// <summary>For the events of clips. Only the first one of all has an effect.</summary>
    public void SetAnimationSpeedEvent(string clip)
    {
        if (addedListeners) return;
        addedListeners = true;
        if (player[clip] is { } state) state.Speed = Pace;
    }
}
