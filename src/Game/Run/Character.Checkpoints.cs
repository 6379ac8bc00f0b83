namespace LarderLane;

/// <summary>Walls to run on, moves to a checkpoint, and the look back of a runner who has nothing to do.</summary>
partial class Character
{
    const float DeepestFall = -200, AfterDeepestFall = -199;

    /// <summary>Seconds: between two looks back, from the start to the first, and without a lane change or touch before one.</summary>
    public float backRunInterval = 15, backRunStartTime = 10, backRunSameLaneTime = 5;
    public float nextTimeCanBackRun;

    /// <summary>The walls within reach: left, right.</summary>
    public readonly Wall?[] walls = new Wall?[2];

    // ---- walls

    public Wall? CanWallWithSwipeDir(SwipeDir dir) =>
        walls[dir == SwipeDir.Left ? 0 : 1] is { } wall && wall.bounds.Contains(Transform.Position) ? wall : null;

    public void WallEndWithSwipeDir(SwipeDir dir)
    {
        if (dir == SwipeDir.Left) walls[0] = null;
        walls[1] = null;
    }

    public void ResetWalls()
    {
        for (int i = 0; i < walls.Length; i++)
        {
            if (walls[i]?.bCollider is { } box) box.Enabled = true;
            walls[i] = null;
        }
    }

    // ---- checkpoints

    /// <summary>The tutorial takes the runner back to try again.</summary>
    public void SetBackToCheckPoint(float zoomTime)
    {
        float newZ = trackController.GetLastCheckPoint(z);
        trackIndex = trackIndexTarget = initialTrackIndex;
        trackIndexPosition = initialTrackIndex;
        retTrackmovement();
        StartRoutine(MoveCharacterToPosition(trackController.GetTrackX(initialTrackIndex), newZ, zoomTime));
    }

    public IEnumerator MoveCharacterToPosition(float newX, float newZ, float time)
    {
        float oldX = x, oldZ = z, oldY = Transform.Position.Y;
        game.ChangeState(null);
        stopColliding = true;
        characterController.Enabled = false;
        NotifyOnTutorialMoveBackToCheckPoint(time);
        yield return myTween.To(time, t =>
        {
            x = Maths.SmoothStep(oldX, newX, t);
            z = Maths.SmoothStep(oldZ, newZ, t);
            characterController.Transform.Position = trackController.GetPosition(x, z) + Vector3.UnitY * Maths.SmoothStep(oldY, 0, MathF.Sin(MathF.PI / 2 * t));
        });
        characterController.Enabled = true;
        NotifyOnTutorialStartFromCheckPoint();
        stopColliding = false;
        ResetWalls();
        game.ChangeState(running);
    }

    /// <summary>Past water or a great wall, to the next place where one can stand.</summary>
    public void SetFrontToCheckPoint(TrackPiece.TrackCheckPoint? tcp)
    {
        tcp ??= trackController.GetNextCheckPoint(z);
        if (tcp == null) return;
        EndLaneChange();
        retTrackmovement();
        StandInLane(initialTrackIndex);
        z = tcp.Z;
        Transform.Position = trackController.GetPosition(x, z) + Vector3.UnitY * tcp.y;
        characterCamera.Reset(Transform.Position, Quaternion.Identity, true);
    }

    public void HandleRevive()
    {
        StopAllRoutines();
        StopStumble();
        superShoesJump = null;                                  // or the jump in which he died would lift him again
        nextTimeCanBackRun = Time.Now + backRunSameLaneTime;
    }

    // ---- the look back

    protected override void Update()
    {
        if (!XGlobal.EFXLoaded || !game.IsInGame.Value) return;
        if (WantsToLookBack()) HandleBackRun();
        if (Transform.Position.Y < DeepestFall) Transform.Position = Transform.Position with { Y = AfterDeepestFall };
    }

    bool WantsToLookBack() =>
        game.IsInRunningMode && !helmet.IsActive && Time.Now > nextTimeCanBackRun && Time.Now > sameLaneTimeStamp + backRunSameLaneTime &&
        game.SinceLastControllerTime() > backRunSameLaneTime && !MineCar.Instance.InMinCar && !SharkRun.Instance.isActive && !running.Pause;

    public void HandleBackRun()
    {
        ResetCanBackRunTime();
        OnBackRun?.Invoke();
    }

    public void ResetCanBackRunTime() => nextTimeCanBackRun = Time.Now + backRunInterval;
}
