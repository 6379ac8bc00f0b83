namespace LarderLane;

/// <summary>The dash over a speed strip: along the ground, past everything, until its time is over.</summary>
public sealed class SpeedUp : Ride<SpeedUp>
{
    public float maxSpeed = 130, speedupAheadDuration = 0.8f, totalDuration = 1.8f;

    /// <summary>What is left of the extra speed over the whole time.</summary>
    public Curve speedCurve = new((0, 1), (0.45f, 1), (1, 0));

    public Action? OnStart, OnStop;

    public SpeedUp() => characterChangeTrackLength = 30;

    public override bool PauseActiveModifiers => false;
    public void NotifyOnStart() => OnStart?.Invoke();
    public void NotifyOnStop() => OnStop?.Invoke();

    public override IEnumerator Begin()
    {
        isActive = true;
        character.characterModel.HideBlobShadow();
        character.inAirJump = character.IsGrounded.Value = false;
        if (character.isStumbling) character.StopStumble();
        OnStart?.Invoke();
        float speed = maxSpeed + game.currentSpeed, t = 0;
        characterCamera.SetCameraTransition(CameraFollowMode.SpeedUp, speedupAheadDuration);
        for (; character.isInspeedup || t < speedupAheadDuration; t += Time.Delta)
        {
            Place(MoveAhead(speed));
            yield return null;
        }
        characterCamera.SetCameraTransition(CameraFollowMode.SpeedDown, totalDuration - speedupAheadDuration);
        for (; t < totalDuration; t += Time.Delta)
        {
            Place(MoveAhead(speedCurve.Evaluate(t / totalDuration) * maxSpeed + game.currentSpeed));
            yield return null;
        }
        isActive = false;
        OnStop?.Invoke();
        game.ChangeState(Running.Instance);
    }

    public override void Abandon()
    {
        if (isActive) OnStop?.Invoke();
        base.Abandon();
    }
}
