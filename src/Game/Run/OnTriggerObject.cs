namespace LarderLane;

/// <summary>Hands on what enters and leaves the trigger of its object.</summary>
public sealed class OnTriggerObject : Component
{
    public Action<Collider>? OnEnter, OnExit;

    /// <summary>Switches the trigger on, for one listener in place of any other.</summary>
    public void Watch(Action<Collider> entered)
    {
        OnEnter = entered;
        Get<Collider>()!.Enabled = true;
    }

    public void Unwatch() => Get<Collider>()!.Enabled = false;

    protected override void OnTriggerEnter(Collider other) => OnEnter?.Invoke(other);
    protected override void OnTriggerExit(Collider other) => OnExit?.Invoke(other);
}
