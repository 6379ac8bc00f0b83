namespace LarderLane;

/// <summary>Hands on what enters and leaves the trigger of its object.</summary>
public sealed class OnTriggerObject : Component
{
    public event Action<Collider>? OnEnter, OnExit;

    protected override void OnTriggerEnter(Collider other) => OnEnter?.Invoke(other);
    protected override void OnTriggerExit(Collider other) => OnExit?.Invoke(other);
}
