namespace LarderLane;

/// <summary>A state of the run of which the scene holds one.</summary>
public abstract class RunMode<T> : CharacterState where T : RunMode<T>
{
    static readonly Scoped<T?> instance = new();

    /// <summary>None outside the run scene.</summary>
    public static T Instance => (instance.Value ??= World.Current.Find<T>(true))!;

    protected override void Awake()
    {
        instance.Value = (T)this;
        base.Awake();
    }

    protected override void OnDestroy()
    {
        if (instance.Value == this) instance.Value = null;
    }

    /// <summary>A routine that ends the mode at once: the runner goes on running.</summary>
    protected static IEnumerator BackToRunning()
    {
        Game.Instance.ChangeState(Running.Instance);
        yield break;
    }
}
