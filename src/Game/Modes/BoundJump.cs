/*
 * Specialises PadJump for the trampoline: the jump ends totalDistance beyond its start, and
 * listeners hear of the stop before the runner's sideways position is reset.
 */
namespace LarderLane;

/// <summary>The long jump off a trampoline.</summary>
public sealed class BoundJump : PadJump<BoundJump>
{
    public Action? OnStart, OnStop;

    protected override float EndZ => startPosition.Z + totalDistance;
    protected override void NotifyOnStart() => OnStart?.Invoke();

    protected override void NotifyOnStop()
    {
        OnStop?.Invoke();
        character.ResetCharPosByX();
    }

    protected override void FollowDown() => characterCamera.SetCameraTransition(CameraFollowMode.SpeedDown, 1);
}
