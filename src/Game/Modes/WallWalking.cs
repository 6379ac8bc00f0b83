namespace LarderLane;

/// <summary>Running along a wall beside the track: up with a swipe towards it, down with any other, or where it ends.</summary>
public sealed class WallWalking : Ride<WallWalking>
{
    const float SecondsToLaneByJump = 0.5f, SecondsToLaneByRoll = 0.05f, Lift = 0.1f;
    const string Steps = "wall_run";

    /// <summary>How far beyond the middle of his lane the runner is on the wall.</summary>
    public float deltaX = 7.2f;

    /// <summary>Seconds of the jump onto the wall, and its height.</summary>
    public float aheadDuration = 0.3f;
    public Curve jumpAC = Curve.Ease(0, 1);

    // ---- this wall

    public SwipeDir lastWallDir;
    public float jumpHeight, endZ = -1;

    public Action<SwipeDir>? OnStartWall, OnJumpAheadStart, OnJumpAheadEnd, OnLeaveWall;

    public WallWalking() => characterChangeTrackLength = 30;

    public void SetData(SwipeDir dir, float height, float endZ) => (lastWallDir, jumpHeight, this.endZ) = (dir, height, endZ);

    public override IEnumerator Begin()
    {
        character.inAirJump = character.IsGrounded.Value = false;
        LeaveGround();
        characterController.DetectCollisions = false;
        isActive = true;
        OnStartWall?.Invoke(lastWallDir);
        float side = lastWallDir == SwipeDir.Left ? -deltaX : deltaX, speed = game.currentLevelSpeed, startY = character.Transform.Position.Y;
        float startX = character.x, endX = trackController.GetTrackX(character.trackIndexTarget) + side;
        float from = character.trackIndexPosition, to = from + side / Track.LaneWidth;
        characterCamera.SetCameraTransition(CameraFollowMode.WallUp, aheadDuration);
        OnJumpAheadStart?.Invoke(lastWallDir);
        for (float time = 0; time < aheadDuration; time += Time.Delta)
        {
            float r = time / aheadDuration;
            character.x = Maths.Lerp(startX, endX, r);
            character.trackIndexPosition = Maths.Lerp(from, to, r);
            Run(character.x, startY + jumpAC.Evaluate(r) * jumpHeight);
            yield return null;
        }
        OnJumpAheadEnd?.Invoke(lastWallDir);
        AudioPlayer.Instance?.PlaySound(Steps, true);
        while (character.z < endZ)
        {
            game.HandleControls();
            if (!isActive) yield break;                             // he has just left it
            Run(endX, startY + jumpHeight);
            yield return null;
        }
        EndWallWalking();
        BackIntoLane(aheadDuration * 2);

        void Run(float x, float height)
        {
            character.z += speed * Time.Delta;
            var place = trackController.GetPosition(x, character.z) + new Vector3(0, height, 0);
            character.Transform.Position = place;
            characterCamera.UpdatePosition(place, Quaternion.Identity, Time.Delta, true);
        }
    }

    public override void Abandon()
    {
        if (isActive) BackIntoLane(SecondsToLaneByJump);
        base.Abandon();
        AudioPlayer.Instance?.StopSound(Steps);
    }

    public void EndWallWalking()
    {
        AudioPlayer.Instance?.StopSound(Steps);
        characterController.DetectCollisions = true;
        isActive = false;
        OnLeaveWall?.Invoke(lastWallDir);
        characterCamera.SetCameraTransition(CameraFollowMode.WallDown, aheadDuration);
        (character.verticalSpeed, character.isJumping, character.isFalling) = (0, false, true);       // the way down begins with a clip of its own
        characterController.Move(new(0, Lift, 0));
        BackToGround();
        endZ = -1;
        character.WallEndWithSwipeDir(lastWallDir);
    }

    static void BackIntoLane(float secondsForLane) => character.ForceChangeTrack(0, secondsForLane, true, false);

    protected override void Steer(SwipeDir swipeDir)
    {
        switch (swipeDir)
        {
            case SwipeDir.Up:
                EndWallWalking();
                BackIntoLane(SecondsToLaneByJump);
                character.Jump();
                break;
            case SwipeDir.Down:
                EndWallWalking();
                BackIntoLane(SecondsToLaneByRoll);
                character.Roll();
                break;
            case SwipeDir.Left when lastWallDir == SwipeDir.Right && character.trackIndex != 0:
            case SwipeDir.Right when lastWallDir == SwipeDir.Left && character.trackIndex != 2:
                EndWallWalking();
                character.Jump();
                base.Steer(swipeDir);
                break;
        }
    }
}
