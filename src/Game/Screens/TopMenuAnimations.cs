namespace LarderLane;

/// <summary>
/// The characters who walk about in the menu, and clear the stage for a run. The run's intro ends when the player's stop event is
/// raised: without it nobody can steer.
/// </summary>
public sealed partial class TopMenuAnimations : Component
{
    event Action? _playerStopped;

    public void AddPlayerOnStopEvent(Action action) => _playerStopped += action;
    public void RemovePlayerOnStopEvent(Action action) => _playerStopped -= action;

    public void OnNewGameStart() { }                                // [Later] breaks the walkers' idle loops
    public void StopPlayIdleRummagesAnimation() { }                 // [Later]
    public void ResetIdelLoop() { }                                 // [Later]
    public void StartPlayIdleRummagesAnimation()                    // [Later] lets them walk
    {
        if (Character.Instance is { } runner) runner.Transform.Position = Vector3.Zero;
    }
    public void Continue() => _playerStopped?.Invoke();             // [Later] when the runner has walked to his place
}
