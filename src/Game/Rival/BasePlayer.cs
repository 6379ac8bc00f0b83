namespace LarderLane;

/// <summary>
/// Somebody who runs in the three lanes without being steered by the player, at a speed of his own.
/// </summary>
public abstract class BasePlayer : LaneRunner
{
    public Speed speed = null!;

    /// <summary>Once; he keeps listening while he is hidden.</summary>
    protected virtual void Initialize()
    {
        characterModel = GetInChildren<CharacterModel>()!;
        speed ??= Get<Speed>()!;
        TakeBody();
        Get<RacePlayerRendering>()?.Initialize();
    }

    public virtual void Restart()
    {
        StopAllRoutines();
        StandAtStart();
        characterRotation = 0;
        IsGrounded.Value = false;
        Transform.Position = track.GetPosition(x, 0) + Vector3.UnitY * SettleDown;
        characterController.Teleported();
        StepOntoGround();
        speed.Intro();
    }

    public void MoveForward() => Advance(z + speed.currentSpeed * Time.Delta, verticalSpeed * Time.Delta);

    /// <param name="transitionFromHeight">He drops like a stone.</param>
    public void Roll(bool transitionFromHeight)
    {
        if (isRolling) return;
        Duck(transitionFromHeight);
        NotifyOnRoll();
    }

    /// <param name="movement">-1 to the left, +1 to the right.</param>
    /// <param name="duration">Seconds for a whole lane.</param>
    public void ForceChangeTrack(int movement, float duration) => StartRoutine(ChangeTrackCoroutine(movement, duration));

    protected virtual IEnumerator ChangeTrackCoroutine(int move, float duration)
    {
        trackMovement = move;
        trackMovementNext = 0;
        int newLane = trackIndexTarget + move;
        if (newLane < 0 || newLane >= track.numberOfTracks) yield break;
        yield return GoToLane(newLane, duration, true);
        trackMovement = 0;
        trackIndex = newLane;
    }
}
