namespace LarderLane;

/// <summary>The faster the run, the quicker the steps, or the feet would slide over the ground.</summary>
public sealed class RunnerAnimation : Component
{
    public static bool addedListeners;

    /// <summary>Share of the additional speed that the steps take over; the rest makes them longer.</summary>
    public float AnimationSpeedUpFactor = 0.5f;

    static readonly string[] stepping =
        ["Run1", "run", "speed_up", "shoes_run", "run_side_L", "run_side_R", "fall_run", "curved_run", "curved_sprint"];

    /// <summary>The clips that step.</summary>
    public List<Clip> steps = [];

    ClipPlayer player = null!;

    float Pace => Game.Instance is { IsInGame.Value: true } game ? (game.NormalizedGameSpeed - 1) * AnimationSpeedUpFactor + 1 : 1;

    /// <summary>Every round of a run is two steps.</summary>
    public RunnerAnimation Learn(Clip[] clips)
    {
        foreach (var clip in clips)
            if (stepping.Contains(clip.Name))
            {
                steps.Add(clip);
                if (clip.Events.Count == 0) clip.AddEvent(0, nameof(Footsteps.Step)).AddEvent(clip.Length / 2, nameof(Footsteps.Step));
            }
            else if (clip is { Name: "landing", Events.Count: 0 }) clip.AddEvent(0, nameof(Footsteps.Land));
        return this;
    }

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
