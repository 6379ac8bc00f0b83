namespace LarderLane;

/// <summary>A ride on a raft.</summary>
public sealed partial class Raft : CharacterAttachment<Raft>
{
    public bool IsActive;

    public event Action? _OnEndRaft;
    public event Action<SceneObject>? OnSwitchToRoft;

    public void OnEndRaft() => _OnEndRaft?.Invoke();

    public override bool ShouldPauseInFlypack => true;

    public override IEnumerator Begain()
    {
        yield break;                                                // [Later] the power-up itself
    }
}
