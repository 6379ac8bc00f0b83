namespace LarderLane;

/// <summary>Lets a clip's event fit the clip's speed to that of the run. Only the first event of all does so.</summary>
public sealed class RunnerAnimation : Component
{
    static readonly Scoped<bool> _addedListeners = new();
    public static bool addedListeners { get => _addedListeners.Value; set => _addedListeners.Value = value; }

    public float AnimationSpeedUpFactor = 0.5f;

    public void SetAnimationSpeedEvent(string clip)
    {
        if (addedListeners) return;
        addedListeners = true;
        if (Get<ClipPlayer>()?[clip] is { } state) state.Speed = (Game.Instance.NormalizedGameSpeed - 1) * AnimationSpeedUpFactor + 1;
    }
}
